import type { Clip } from "../kit/clip.ts";

/** What the level scenes call their parts. No scene has them all. */
type Character =
  | ("pemmi1" | "pemmi2" | "pemmi3" | "pemmi4")
  | ("mom" | "mom1" | "mom2" | "mom3" | "momhand")
  | ("crib" | "dad")
  | ("bunny1" | "bunny2");
type Guide = "hint" | "mhint" | "hand" | "bighand";
/** What the pointer can carry; "D" and its name is what it then looks like. */
export type Thing =
  | ("food" | "remote" | "mobile" | "piano" | "milk" | "napkin" | "rattle" | "gloves" | "telphone")
  | ("lighter" | "freshner" | "bow" | "juice")
  | ("brush" | "cucumber" | "wipe" | "mousee" | "petals" | "cake" | "honey" | "fizzi")
  | ("shampoo" | "loofh" | "bodywash" | "facewash" | "towel" | "cloth")
  | ("rope" | "comb" | "band" | "phone" | "doll" | "dolldress" | "cap")
  | ("dress" | "necklase" | "earring" | "shoes");
type Twin = "Dbaby" | "Dmom" | "Dkobbi" | "Dbunny" | `D${Thing}` | "Doil1" | "Dmovehand" | "Dsocks";
/** What stands in the room and is not carried, or not under its own name. */
type Furniture = ("oil" | "candle" | "basket" | "door" | "bed") | ("dryer" | "drawer" | "crown" | "bathrob");
/** Oil on its way to Pemmi's skin. */
type Effects = "oilAnim" | "stomachOil";
/** Unseen areas where a character is picked up, set down or touched. */
type Zone =
  | ("pickboy" | "picklapboy" | "pickpemmiboy" | "hitdadbrother")
  | ("droppemmi1" | "droppemmi2" | "droppemmi3" | "dropmom2" | "dropmom3" | "hitboww")
  | ("hitleft" | "hitright" | "hitleft_hand" | "hitright_hand")
  | ("hitoil_l" | "hitoil_r" | "hitoil_m" | "hitchest" | "hitback" | "hitface")
  | ("droppemmi4" | "dropmom1" | "picklooph")
  | ("bunnyhit" | "hitsocks")
  | ("hit_s1" | "hit_s2" | "hit_s3" | "hit_f1" | "hit_f2" | "hit_h1" | "hit_h2" | "hit_l1" | "hit_l2");

/** What is used in the bathroom without being carried, and what floats on the milk. */
type Bathroom = "cat" | "facepack" | "tap" | "shower" | "radio" | "clock" | "bathtub" | "outpetals" | "outfizzi";
/** Lather and foam on Pemmi, and the water that runs off her. */
type Washing =
  "shampooAct" | "faceAct" | "fm1" | "fm2" | "fm3" | "facefoam1" | "facefoam2" | "spreadwater" | "spreadwater1";

export type ScenePart = Character | Guide | Thing | Twin | Furniture | Effects | Bathroom | Washing | Zone;

/** A level's scene: its parts are reached by name. */
export type Scene = Clip & { readonly [name in ScenePart]: Clip };

import type { Clip } from "../kit/clip.ts";

/** What the level scenes call their parts. No scene has them all. */
type Character =
  "pemmi1" | "pemmi2" | "pemmi3" | "pemmi4" | "mom" | "mom1" | "mom2" | "mom3" | "momhand" | "dad" | "crib";
type Guide = "hint" | "mhint" | "hand" | "bighand";
/** What the pointer can carry; "D" and its name is what it then looks like. */
export type Thing = "food" | "remote" | "mobile" | "piano" | "milk" | "napkin" | "rattle" | "gloves" | "telphone";
type Twin = "Dbaby" | "Dmom" | "Dkobbi" | "Dbunny" | `D${Thing}`;
/** What stays where it is. */
type Fixture = "door";
/** Unseen areas where a character is picked up or set down. */
type Zone = "pickboy" | "picklapboy" | "pickpemmiboy" | "droppemmi2" | "droppemmi3";

/** What the mother and the cat do in the bathroom. */
type Bathroom = "cat" | "shower" | "bathtub" | "petals" | "outpetals" | "honey" | "fizzi" | "outfizzi";

export type ScenePart = Bathroom | Character | Guide | Thing | Twin | Fixture | Zone;

/** A level's scene: its parts are reached by name. */
export type Scene = Clip & { readonly [name in ScenePart]: Clip };

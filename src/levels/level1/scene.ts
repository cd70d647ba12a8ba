import { clip, layer } from "../../kit/definition.ts";
import { topBar } from "../../screens/topbar.ts";
import { zone } from "../../words/props.ts";

/** What the pointer will carry waits at the right of the stage. */
const twins = [
  layer("Baby_p", { name: "Dbaby", x: 1376.2, y: 66, scale: 0.772 }),
  layer("napgvg", { name: "Dnapkin", slot: "wipingCloth", x: 1267.8, y: 307.3 }),
  layer("bighandcursorcopy_1", { x: 1239.5, y: 354, turn: -30.4, still: 4 }),
  layer("milkbottle02copy", { name: "Dmilk", slot: "Milk_bottle1", x: 1113.9, y: 385.8, scale: 1.2 }),
  layer("wendomouseover", { name: "Dkobbi", x: 1182.8, y: 260.5, scale: 1.25 }),
  layer("Cribremotecopy", { name: "Dremote", x: 1127, y: 213.8, scale: 1.181 }),
  layer("Piano_p", { name: "Dpiano", x: 1019.4, y: 422 }),
  layer("Mc_mo_p", { name: "Dmobile", x: 1124.1, y: 334.3, scale: 1.215 }),
  layer("Phone_p", { name: "Dtelphone", x: 1046, y: 357.8 }),
  layer("Rattle_p", { name: "Drattle", x: 1031.9, y: 257.8 }),
  layer("Mask_p", { name: "Dgloves", x: 891.5, y: 379.2 }),
  layer("FFood_p", { name: "Dfood", x: 880.4, y: 307 }),
  layer("Mc_bigball2_p", { name: "ball", x: 966.5, y: 330.9 }),
];

const hands = [
  layer("bighandprog", { name: "bighand", x: 1171.9, y: -87.7, scale: 1.441, turn: 2.5 }),
  layer("Step1hand", { name: "hand", x: 1073.7, y: -99, scale: 1.5 }),
];

const zones = [
  zone("pickpemmiboy", { x: 517, y: 245.5, scale: [0.776, 0.25] }),
  zone("picklapboy", { x: 401.7, y: 229.5, scale: [1.098, 0.442] }),
  zone("pickboy", { x: 226.7, y: 398.3, scale: [1.294, 0.361] }),
  zone("droppemmi3", { x: 88, y: 215, scale: [1.15, 1.1] }),
  zone("droppemmi2", { x: 530, y: 225, scale: [1.05, 0.8] }),
];

const bubbles = [
  layer("hintbubblepemmi", { name: "hint", x: 1170.4, y: 43.3, scale: 0.9 }),
  layer("hintbubble1", { name: "mhint", x: 988.5, y: 93.7, scale: [-0.9, 0.9] }),
];

const swing = [
  layer("Phone", { name: "telphone", slot: "Phone_p", x: 68.3, y: 367.5 }),
  layer("Mc_Babysofa", { name: "pemmi3", x: 85.9, y: 244.6, scale: [-0.383, 0.383], turn: -15.1 }),
  layer("swingstand", { x: 68, y: 228.1, scale: 1.215 }),
];

const mother = { x: 399.5, y: 220.5, scale: [-0.991, 0.991] } as const;

/** The living room: Pemmi at the fish bowl, beside her mother or on the swing, and Kobbi in his crib. */
export const Level1 = clip({
  layers: [
    ...twins,
    ...hands,
    ...topBar,
    ...zones,
    ...bubbles,
    layer("Fishbottul", { name: "food", x: 771.3, y: 383.2 }),
    layer("Mask", { name: "gloves", x: 759.5, y: 440.5, scale: 0.88 }),
    layer("Mc_BabystanStp1", { name: "pemmi1", x: 649.2, y: 322, scale: 0.779 }),
    layer("napkin", { name: "napkin", slot: "wipingCloth", x: 209.9, y: 250 }),
    layer("Mc_Crib", { name: "crib", x: 232.3, y: 409.1, scale: 1.019 }),
    layer("Mc_Momhand", { name: "momhand", ...mother }),
    layer("Mc_Babysitting1", { name: "pemmi2", x: 511.3, y: 234.6, scale: 0.444 }),
    layer("Mc_MomSitting1", { name: "mom", ...mother }),
    layer("Mc_mo", { name: "mobile", slot: "MoSilentcopy3", x: 332.4, y: 252.8, scale: 1.158 }),
    ...swing,
    layer("milkbottle02", { name: "milk", slot: "Milk_bottle1", x: 227.2, y: 209.3, scale: 1.2 }),
    layer("Rattle", { name: "rattle", x: 528.1, y: 456.7 }),
    layer("Piano", { name: "piano", x: 426.4, y: 444.9 }),
    layer("Cribremote", { name: "remote", slot: "Cribremotecopy", x: 185.3, y: 228.3, scale: 1.417 }),
    layer("st1"),
  ],
});

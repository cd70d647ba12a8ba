import { clip, layer } from "../../kit/definition.ts";
import { topBar } from "../../screens/topbar.ts";
import { zone } from "../../words/props.ts";
import { bedInRoom, motherAtBed, pemmiOnBed } from "./places.ts";

/** What the pointer will carry waits beside the stage. */
const twins = [
  layer("Mousehand", { name: "Dmovehand", x: 917.2, y: 203.1 }),
  layer("bighandcursorcopy2_1", { x: 937.3, y: 258.4, turn: 17.4, still: 0 }),
  layer("lighter_p", { name: "Dlighter", x: 1113, y: 278.5, scale: 0.98 }),
  layer("Roomfreshener_p", { name: "Dfreshner", x: 1087, y: 218.5, scale: 0.98 }),
  layer("Massageoil_p", { name: "Doil1", x: 1163.1, y: 230.6, scale: 0.98 }),
  layer("hairbow_p", { name: "Dbow", x: 1067.5, y: 360.7 }),
  layer("Mongojuice_p", { name: "Djuice", slot: "glass", x: 1164.9, y: 359.3 }),
  layer("swimdress_p", { name: "Dcloth", x: 1259.7, y: 285.1, scale: 0.585 }),
  layer("Baby_p", { name: "Dbaby", x: 1446.2, y: 185.1, scale: 0.85 }),
  layer("wendomouseover", { name: "Dkobbi", x: 1276.8, y: 111.5 }),
  layer("Mom_kobbi_p", { name: "Dmom", x: -260.8, y: 24.8, scale: 0.882 }),
];

const hands = [
  layer("bighandprog", { name: "bighand", x: 1233.9, y: -48.7, scale: 1.441, turn: 2.5 }),
  layer("Step2hand", { name: "hand", x: 1135.7, y: -60, scale: 1.5 }),
];

/** Pemmi's skin on the bed, limb by limb and wide enough for a small finger, and where somebody is set down. */
const zones = [
  zone("hitoil_m", { x: 365.9, y: 399.9, scale: [0.5, 0.22] }),
  zone("hitoil_l", { x: 343, y: 370.9, scale: [0.35, 0.2] }),
  zone("hitoil_r", { x: 388, y: 371.1, scale: [0.35, 0.2] }),
  zone("hitdadbrother", { x: 453.4, y: 183.9, scale: [0.707, 0.454] }),
  zone("droppemmi2", { x: 691.2, y: 350, scale: [1.2, 0.85] }),
  zone("droppemmi1", { x: 585.3, y: 317.7, scale: [1.032, 0.701] }),
  zone("droppemmi3", { x: 362, y: 352, scale: [2.2, 1.08] }),
  zone("hitleft", { x: 333.9, y: 437.6, scale: [0.4, 0.36] }),
  zone("hitright", { x: 399.4, y: 442.6, scale: [0.4, 0.36] }),
  zone("hitleft_hand", { x: 317.1, y: 399, scale: [0.4, 0.312], turn: 11 }),
  zone("hitright_hand", { x: 410.2, y: 398.1, scale: [0.4, 0.312], turn: -18.2 }),
  zone("hitchest", { x: 365.7, y: 377.9, scale: [0.6, 0.22] }),
  zone("hitback", { x: 364.3, y: 393.6, scale: [0.617, 0.369] }),
  zone("dropmom2", { x: 592, y: 200, scale: [1.67, 1.25] }),
  zone("dropmom3", { x: 398, y: 256, scale: [1.65, 1.05] }),
  zone("hitface", { x: 364.4, y: 303.9, scale: [0.707, 0.454] }),
];

const bubbles = [
  layer("hintbubble1copy", { name: "mhint", x: 1084.9, y: -55.6, scale: 0.9 }),
  layer("hintbubblepemmicopy", { name: "hint", x: 1061.5, y: 81.1, scale: 0.9 }),
];

/** The bed, with Pemmi on it and her mother behind it. */
const bed = [
  layer("HandOildrop", { name: "oilAnim", x: 488.7, y: 334.4 }),
  layer("conditionerdroping", { name: "stomachOil", x: 364, y: 381, scale: [0.98, 0.879] }),
  layer("Mc_momarm", { name: "momhand", ...motherAtBed }),
  layer("Mc_Babysitting01", { name: "pemmi3", ...pemmiOnBed }),
  layer("Symbol182", { name: "bed", ...bedInRoom }),
  layer("Mc_momstep4table", { name: "mom3", ...motherAtBed }),
];

const frontTable = [
  zone("hitboww", { x: 714.1, y: 450.8, scale: [0.707, 0.454] }),
  layer("hairbow", { name: "bow", slot: "hairbow_p", x: 711.3, y: 444.3 }),
  layer("Mongojuice", { name: "juice", slot: "glass_juicecopy", x: 770.3, y: 396.9 }),
  layer("Mc_BabystanStpfronttable", { name: "pemmi2", x: 679.4, y: 333, scale: 0.697 }),
];

const backTable = [
  layer("lighter1copy", { name: "lighter", x: 158.3, y: 247.2, scale: 0.98 }),
  layer("buket", { name: "basket", x: 91.9, y: 357.2 }),
  layer("Mc_candel", { name: "candle", x: 202.9, y: 241.5, scale: 0.986 }),
  layer("Roomfreshener", { name: "freshner", x: 113.8, y: 214.2, scale: 0.98 }),
  layer("Massageoil", { name: "oil", slot: "massagebottul", x: 153.9, y: 204.3, scale: 0.98 }),
];

const doorSide = [
  layer("Mc_BabystanStp2", { name: "pemmi1", x: 597.2, y: 264.6, scale: 0.539 }),
  layer("Mc_momstep4table", { name: "mom2", x: 537, y: 155.1, scale: [-0.875, 0.875] }),
  layer("Mc_dadinS4", { name: "dad", x: 457, y: 233.6, scale: [-1.361, 1.361] }),
  layer("Door", { name: "door", x: 646.6, y: 182.6, scale: [1.125, 1.045] }),
  layer("wallf", { x: 741.4, y: 228.1, scale: [1.077, 1.036] }),
];

/** The mint room: a massage bed in the middle, oil and candle on the table at the left, roses at the right. */
export const Level2 = clip({
  layers: [
    ...twins,
    ...hands,
    ...topBar,
    ...zones,
    ...bubbles,
    ...bed,
    ...frontTable,
    layer("Mc_MomSitting2", { name: "mom1", x: 317.5, y: 220.8, scale: 0.835 }),
    ...backTable,
    ...doorSide,
    layer("st2"),
    layer("Bitmap48", { x: -14.3, y: -1.8 }),
  ],
});

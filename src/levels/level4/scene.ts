import { clip, layer } from "../../kit/definition.ts";
import { topBar } from "../../screens/topbar.ts";
import { zone } from "../../words/props.ts";

/** What the pointer will carry waits at the right of the stage. */
const twins = [
  layer("skip_p", { name: "Drope", x: 1015, y: 427.8, pivot: [0.7, -0.6] }),
  layer("doll_p", { name: "Ddoll", slot: "doll", x: 922.3, y: 118.2, scale: 0.192 }),
  layer("sockscopy", { name: "Dsocks", x: 1176.7, y: 152.7 }),
  layer("mo_p", { name: "Dphone", slot: "MO1copy2", x: 1134.3, y: 227.8 }),
  layer("necklasecopy", { name: "Dnecklase", x: 1087.1, y: 358.3 }),
  layer("XXZZXZXDmouseover", { name: "Ddress", x: 1046.8, y: 149.6, scale: 0.709 }),
  layer("Babynormaltowel_p", { name: "Dbaby", x: 1249.5, y: 307.3, scale: 0.561, pivot: [0, -0.2] }),
  layer("shose_pcopyaewwe", { name: "Dshoes", x: 1128.9, y: 284.3 }),
  layer("comb_p", { name: "Dcomb", slot: "combtop", x: 1058.9, y: 264.5 }),
  layer("Roserband_P", { name: "Dband", x: 1040.6, y: 304.8, turn: 30.2 }),
  layer("Mc_rabbit_p", { name: "Dbunny", x: 938.1, y: 323.6, scale: 0.492 }),
  layer("earbow_p", { name: "Dearring", x: 856.6, y: 262.5 }),
  layer("dollcap_p", { name: "Dcap", slot: "dollcapcopy", x: 927.4, y: 213 }),
  layer("Dolldress_p", { name: "Ddolldress", slot: "Ddress", x: 852.5, y: 228.9 }),
  layer("mo_p", { name: "Dmobile", slot: "MO1copy2", x: 958.3, y: 253.8 }),
];

const hands = [
  layer("bighandprog", { name: "bighand", x: 1093.9, y: -48.7, scale: 1.441, turn: 2.5 }),
  layer("Step4hand", { name: "hand", x: 995.7, y: -60, scale: 1.5 }),
];

/** The rabbit's place beside Pemmi, the socks in the open drawer, and the place in front of her mother. */
const zones = [
  zone("bunnyhit", { x: 577, y: 420, scale: [1.14, 0.5], pivot: [0.2, 0.2] }),
  zone("hitsocks", { x: 718, y: 240, scale: [0.72, 0.29] }),
  zone("droppemmi2", { x: 461.7, y: 343.6, scale: [0.862, 0.867] }),
];

const bubbles = [
  layer("hintbubblepemmist4", { name: "hint", x: 1183.6, y: 76.4, scale: 0.9 }),
  layer("hintbubble1st4", { name: "mhint", x: 1114.4, y: 64.5, scale: [-0.9, 0.9] }),
];

/** The table in front, with all that the mother needs for Pemmi's hair. */
const table = [
  layer("comb", { name: "comb", slot: "combtop", x: 184, y: 379.7, turn: -13.4 }),
  layer("Roserband", { name: "band", x: 147.1, y: 413.9, turn: 30.2 }),
  layer("earbow", { name: "earring", x: 235.1, y: 382.7, scale: 1.2 }),
  layer("MO", { name: "mobile", slot: "MO1copy2", x: 262.4, y: 356.6, scale: [1.011, 0.807], skew: [-5.6, -10.2] }),
  layer("dryer", { name: "dryer", slot: "drayer", x: 128.3, y: 359.7 }),
  layer("Tableee", { x: 151.2, y: 455.9 }),
];

/** Pemmi in front of her mother, her rabbit beside her; and both at play. */
const people = [
  layer("Mc_Rabbit2", { name: "bunny2", x: 543, y: 417, scale: 0.492 }),
  layer("Mc_BabystanStp4", { name: "pemmi2", x: 462.8, y: 350.4, scale: 0.561 }),
  layer("Mc_mom4", { name: "mom", x: 368.3, y: 169.1, scale: 1.193 }),
  layer("Mc_Rabbit2", { name: "bunny1", x: 721.7, y: 345.8, scale: 0.468 }),
  layer("Mc_BabystanStp4", { name: "pemmi1", x: 560, y: 247, scale: 0.5 }),
];

/** What she will wear, and her doll's things on their ledge. */
const clothes = [
  layer("skip", { name: "rope", x: 665.8, y: 405.6, pivot: [0.7, -0.6] }),
  layer("shosecopygwewe", { name: "shoes", x: 188, y: 304.3 }),
  layer("dollcap", { name: "cap", x: 93.7, y: 210.1 }),
  layer("Dolldress", { name: "dolldress", x: 40.6, y: 227.4 }),
  layer("doll111copy2", { name: "doll", x: 143.9, y: 176.3, scale: 0.152, pivot: [0, 4] }),
  layer("Symbol89", { name: "necklase", x: 232.7, y: 111.4, scale: 0.624, pivot: [0.4, 0.1] }),
  layer("XXZZXZXD", { name: "dress", x: 232.8, y: 132.6, scale: 0.675, pivot: [0.4, 0.1] }),
  layer("huty", { x: 205, y: 52.8, scale: 0.564 }),
];

const furniture = [
  layer("_344", { x: 733.9, y: 122.2, scale: [0.372, 0.371] }),
  layer("_9", { x: 745.5, y: 183.8, scale: [0.157, 0.119] }),
  layer("tbaleback", { name: "drawer", x: 733.1, y: 228.7 }),
  layer("dresst", { name: "bathrob", x: 183.6, y: 140.5, scale: [0.839, 0.772] }),
  layer("uuu", { x: 141.6, y: 85.3, scale: 0.151 }),
];

/** The playroom: a table with combs and ribbons in front, a dress on its rack, a crown on the chest of drawers. */
export const Level4 = clip({
  layers: [
    ...twins,
    ...hands,
    ...topBar,
    ...zones,
    ...bubbles,
    ...table,
    ...people,
    layer("crown", { name: "crown", x: 704.5, y: 184.2 }),
    layer("MO", { name: "phone", slot: "MO1copy2", x: 474, y: 184, scale: 0.6 }),
    ...clothes,
    ...furniture,
    layer("st4"),
  ],
});

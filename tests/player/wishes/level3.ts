import { things, type Wishes } from "./wish.ts";

const tub = { clip: "bathcopy" };
const chair = { clip: "Chairbath" };

export const level3: Wishes = {
  hint: {
    h_brush: { tap: "brush", bring: "facepack" },
    h_askbrush: { bring: "pemmi2" },
    ...things("pemmi2", { h_cucumber: "cucumber", h_wipe: "wipe", h_loofh: "loofh", h_bodywash: "bodywash" }),
    ...things("pemmi3", { h_mousee: "mousee", h_juice: "juice" }),
    h_fizzi: { tap: "pemmi4" },
    h_catchfizzi: { tap: "pemmi4" },
    h_music: { tap: "radio" },
    h_throwmilk: { tap: "pemmi4" },
    h_chair1: { tap: "pemmi4", bring: chair },
    h_shampoo: { tap: "shampoo", bring: ["shampooAct.s1", "shampooAct.s2", "shampooAct.s3"] },
    h_movehand: { rub: ["shampooAct.s11", "shampooAct.s22", "shampooAct.s33"] },
    h_tap: { tap: "tap" },
    h_closetap: { tap: "tap" },
    h_rub: { tap: "pemmi2" },
    h_scrubber: { tap: "pemmi2" },
    h_movelooph: { rub: ["hit_h1", "hit_h2", "hit_l1", "hit_l2"] },
    h_facewash: { tap: "facewash", bring: ["faceAct.fw1", "faceAct.fw2"] },
    h_rubface: { rub: ["faceAct.fw11", "faceAct.fw22"] },
    h_askfloor: { tap: "pemmi2", bring: "spreadwater" },
    h_towel: { tap: "towel" },
    h_movetowel: { rub: "pemmi1" },
    h_cloth: { tap: "cloth", bring: "pemmi1" },
  },
  mhint: {
    h_removeslice: { tap: "pemmi2" },
    h_askpemmi: { tap: "pemmi2", bring: tub },
    h_asktub: { tap: "mom1", bring: tub },
    h_handshower: { tap: "shower" },
    h_askpemmi1: { tap: "pemmi3", bring: tub },
    ...things("mom2", { h_rosepetals: "petals", h_honey: "honey", h_fizzi: "fizzi" }),
    h_cake: { tap: "cake", bring: "pemmi4" },
    h_music: { tap: "radio" },
    h_handshower1: { tap: "shower" },
    h_door: { tap: "mom2", bring: "mom1" },
  },
};

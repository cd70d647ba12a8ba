import { centred, held } from "./held.ts";

// bath-toys
export const fishtoycopy2sdf = held("Bitmap53", { x: -13.4, y: -9.2, scale: 0.344, frames: 21 });
export const Symbol187 = held("Bitmap123");
export const fiziiF = held("_277");
export const lolybcopycopy = held("_278");
export const lolybcopy3copy = held("_279");
export const lolybcopy4copy = held("_280");
export const lolybcopy7copy = held("_281");
export const lolybcopy6copy = held("_282");
export const lolybcopy5_ = held("_283");
export const fffff = held("_286", { x: -13.4, y: -9.2, scale: 0.344 });
export const fishtoy = held("_286", { x: -13.4, y: -9.2, scale: 0.344 });
export const tsfob = held("_287", { x: -6.1, y: -6.8, scale: 0.197 });
export const dfgdfgdfg = held("_288", { x: -8.2, y: -5.6, scale: 0.299 });
export const ocjdjfgh = held("_289", { x: -103.9, y: -88.3, scale: [2.019, 2.025] });
export const dffdf = centred("_290", 0.257);
export const casedgdd = held("_291", { x: -8.4, y: -6.7, scale: 0.297 });
export const melllt = held("_307");

// level3-care
export const loofah = held("_247");
export const facewash = held("_248");
export const capp = held("_251");
export const shampoo = held("_252");
export const Bodywash = held("_253");
export const Symbol128 = held("_262");
export const wipec = held("_265");
export const pack = held("_309");
export const FaceF = held("_310");
export const FaceB = held("_311");

// level3-machines
export const Symbol9 = held("Bitmap1copy5");
export const fgdfgdfg = held("_255");
export const xdfdf = held("_256");
export const minutehand_1_nwatch = held("_336");
export const roundbutton_nwatch = held("_337");

// level3-treats
export const Symbol126 = held("Bitmap108");
export const sssaadd = held("Bitmap109");
export const Symbol185 = held("Bitmap121");
export const spoon_02 = held("_298");
export const moussecopy2sfaee = held("_301");
export const gb = held("_302");
export const jucest = held("_303");
export const fff = held("_305");
export const cakee = held("_306", { x: -29.3, y: -21.6, scale: 0.374 });
export const Symbol161 = held("_312");
export const emptyplates = held("_316", { x: -53.4, y: -21.4, scale: 0.376 });

// level3-water
export const pacth = held("Bitmap100");
export const Symbol10 = held("Bitmap100");
export const Symbol58 = held("Bitmap102", { x: -51.4, y: -53.4, scale: 0.181 });
export const Symbol59 = held("Bitmap105");
export const doorbellringing = held("_245");
export const Mc_Bubble1245 = held("_259");
export const oildropcopy = held("_270");
export const Symbol12 = held("_271", { x: -12.2, y: 0, scale: 0.348 });

// room-3
export const bathcopy = held("Bitmap17");
export const Chairbath = held("ER01");
export const uydkfmdhfudkfmfhuisdfsdhufj = held("_244");
export const Symbol148 = held("_295");
export const frtable = held("_308", { x: -406.7, y: -51.7, scale: [1.315, 1.326] });
export const Symbol61 = held("st3", { x: -4.3, y: 8.8, scale: [1.006, 1.003] });

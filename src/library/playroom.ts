import { centred, held } from "./held.ts";

// level4-dress-up
export const dollcapcopy = held("_10_1", { x: -18.8, y: -14.6, scale: 0.34 });
export const skipingdanda = held("_363", { scale: 0.369 });
export const shoes1copyawe = held("_364", { x: -14.3, y: -11.4, scale: [0.345, 0.342] });
export const shoes1copysawee = held("_364", { x: -14.3, y: -11.4, scale: [0.345, 0.342] });
export const shoescopyaee = held("_364", { x: -14.3, y: -11.4, scale: [0.345, 0.342] });
export const shoescopyaqwe = held("_364", { x: -14.3, y: -11.4, scale: [0.345, 0.342] });
export const Dcap = held("_368", { x: -87.8, y: -58 });
export const Ddress = held("_369", { x: -106, y: -102.7, scale: [1.255, 1.25] });
export const doll111copy = held("_370", { x: -109.8, y: -231.2, scale: [2.511, 2.492] });
export const Symbol36 = centred("_370", 0.42);
export const Symbol38 = centred("_371", 1.2);
export const Symbol37 = centred("_369", 0.45);

// heroine-dressed
export const leaf = held("_382");
export const looseLeaf = held("_3_1");

// level4-table
export const MO1copy2 = held("_385");
export const combtop = held("_406", { x: -27.2, y: -12.7, scale: 0.344 });
export const Symbol2 = held("_7_1", { x: -62.1, y: -67.8, scale: 0.634 });
export const Symbol4 = held("_7_1", { x: -62.1, y: -67.8, scale: 0.634 });
export const Symbol1 = held("_8_1", { x: -24.7, y: -15.4, scale: [0.312, 0.436] });
export const lilcdcopygse = held("gdgt");
export const MO1copy3grr = centred("mghgh", 0.242, { turn: 13 });
export const ss_1 = held("yuy");

// phone-friend
export const vbcvdfgfdg = centred("_386", 3.35);

// room-4
export const crown = held("DFHY");
export const crown_p = held("_1");
export const Tableee = held("_5_1", { x: -181.9, y: -127.6, scale: 1.253 });

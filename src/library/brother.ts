import { centred, held } from "./held.ts";

// brother-face
export const bro_side_baby_lipscopydfd = held("_100", { x: -9.3, y: -18.4, scale: 0.344 });
export const bro_side_baby_lipscopygg = held("_101", { x: -7.9, y: -14.8, scale: [0.336, 0.34] });
export const wtrmouth = held("_107");
export const bro_side_baby_lipscopyaa = held("_108", { x: -6.6, y: -17.9, scale: [0.349, 0.344] });
export const Symbol11 = held("_77", { x: -45.6, y: 35.5, scale: 0.46, skew: [-158, 22] });
export const Symbol29 = held("_77", { x: -43.5, y: 35.9, scale: 0.46, skew: [-158, 22] });
export const Symbol31 = held("_77", { x: -42.1, y: 35.9, scale: 0.46, skew: [-158, 22] });
export const Symbol32 = held("_77", { x: -45.6, y: 35.5, scale: 0.46, skew: [-158, 22] });
export const bro_side_baby_lipscopydddddddd = held("_79", { x: -6.4, y: -17.7, scale: [0.337, 0.343] });
export const bro_side_baby_lipscopydgfd = held("_79", { x: -6.4, y: -17.7, scale: [0.337, 0.343] });

// brother-side
export const bro_side_baby_head_01 = held("_74", { frames: 2 });
export const bro_side_baby_leg_01 = held("_92", { frames: 2, until: 1 });
export const bro_side_baby_leg_02 = held("_93", { frames: 2, until: 1 });
export const bro_side_baby_leg_03 = held("_91", { frames: 2, until: 1 });
export const bro_side_baby_leg_04 = held("_93", { frames: 2, until: 1 });
export const bro_side_baby_foot = held("_95", { frames: 2, until: 1 });
export const Symbol127 = centred("Bitmap37", 0.4);
export const bro_side_baby_plam_02 = held("_80", { x: -14.5, y: 17.3, scale: 0.341, skew: [-175, 5] });
export const newnappy1copy2 = held("_88");
export const newnappy1copy3 = held("_89");
export const Symbol78copy = held("_90");

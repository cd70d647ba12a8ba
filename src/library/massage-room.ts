import { centred, held } from "./held.ts";

// level2-bed
export const Symbol182 = held("Bitmap15");
export const Symbol142 = held("Bitmap47");
export const bedline = held("Bitmap91");
export const Symbol98copy = held("Bitmap92");
export const Symbol55 = held("Bitmap93");
export const Symbol56 = held("Bitmap94");

// level2-massage
export const oildisappear = held("Bitmap1copy3");
export const oilp = held("Bitmap2");
export const oildrop = held("Bitmap99");
export const Symbol133 = held("Glow");
export const Symbol179 = held("Untitled4");

// level2-props
export const glow = centred("Bitmap1copy", 1);
export const literr = held("_172", { x: -23.6, y: -4.3, scale: [0.344, 0.351] });
export const Symbol8 = held("_176");
export const Candel1 = held("_177");
export const Freshener = held("_178", { x: -10.8, y: -41.2, scale: [0.515, 0.512] });
export const Spry = held("_179");
export const smoke = held("_180");
export const massagebottul = held("_184", { x: -10.9, y: -31.3, scale: [0.436, 0.444] });
export const j_t = held("_186");
export const j_b = held("_187");
export const Mcap = held("_200");
export const hairpin01 = held("_232");

// room-2
export const Symbol146 = held("Bitmap49");
export const Symbol147 = held("Bitmap50");
export const Symbol145 = held("_222");

// rose-bowls
export const roses = held("Bitmap110");
export const Symbol186 = held("Bitmap122");
export const Symbol44 = held("Bitmap83", { x: -37, y: -17.3, scale: 0.297 });
export const Symbol46 = held("Bitmap84", { x: -56.5, y: -18.1, scale: 0.386 });
export const jvhjjhj = held("_217", { x: -28, y: -18.4, scale: [0.517, 0.505] });
export const Rosepetal2copy = held("_217", { x: -27.8, y: -18.5, scale: 0.513 });
export const vhmvhjj = held("_217", { x: -27.8, y: -18.5, scale: 0.513 });
export const RbowlF = held("_218");
export const wtr = held("_219");
export const RbowlB = held("_220");
export const ftable = held("_221");
export const rf = held("_273");
export const rb = held("_274");
export const wtrrr = held("_275");
export const Tween9 = held("_276");

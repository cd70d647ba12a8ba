import { centred, held } from "./held.ts";

// level1-crib
export const cribfront = held("A04");
export const cribback = held("A05");
export const criblight = held("A06");
export const Symbol6 = held("Bitmap1");
export const Symbol84 = held("Bitmap29");
export const Symbol7 = held("Bitmap2_1");
export const cribstndb = held("Bitmap69");
export const Playingring1copy = held("Bitmap70");
export const ro = held("Bitmap71");
const ornament = held("Bitmap72");

export { ornament as Symbol };
export const eleepntn = held("_140");
export const hangingtoy_ball1 = held("_141");
export const hangingtoy_ball3 = held("_141");
export const hangingtoy_n = held("_144");
export const onblink = held("_147");
export const offblink = held("_148");
export const spot1 = held("_152");
export const spot2 = held("_152");

// level1-fishbowl
export const cap = held("A01");
export const fishfoodopen = held("A02");
export const fish1 = held("_153");
export const fish6 = held("_154");
export const fish7 = held("_154");
export const fish3 = held("_155");
export const fish5 = held("_155");
export const fish12 = held("_156");
export const fish2 = held("_156");
export const fish4 = held("_156");
export const bowl1 = held("_157");
export const fishfood = held("_164");
export const Browntable = held("a09");

// level1-props
export const Mtoy = held("A07");
export const toy = held("A08");
export const handmsk = held("A103");
export const Mc_bigball2_p = held("Bitmap11");
export const Symbol5 = held("Bitmap1_1");
export const displylight = held("Bitmap22");
export const Phone_p = centred("Bitmap76", 0.287);
export const Symbol103111 = held("_105", { x: 0.9, y: 0, scale: [0.898, 0.909] });
export const Handmask = held("_131");
export const dmsk = held("_132");
export const Mc_music = held("_135");
export const Symbol172 = centred("_3", 0.75);
export const MoSilent = centred("_47", 0.295);
export const Nap = held("_6");
export const Symbol174 = centred("_6", 0.68);
export const Receiver = held("_7");
export const MoSilentcopy = held("_73");
export const Phonebox = held("_8");

import { centred, held } from "./held.ts";

// heroine-swing
export const leaps34copyddddddddddd = centred("_39", 0.341, { frames: 2 });
export const leaps34copysssssss = centred("_39", 0.341, { frames: 2 });
export const Symbol33 = held("Bitmap13");
export const pemmilegs = held("Bitmap19");
export const Baby34Dresstopcopy = held("Bitmap20");
export const swingstand = held("_10");
export const Swi2 = held("_12");
export const hairFromSide = held("_14");
export const baby_face = held("_15");
export const iball3_4 = held("_22");
export const leaps34copyd = centred("_23", 0.343);
export const barmcopyffffffffffff = centred("_26", 0.343);
export const Baby34Dresstop = held("_28");
export const bclbodycopy = held("_29");
export const leaps34copydddd = centred("_40", 0.3);
export const bpawcopyyyyyyyyy = centred("_46", 0.343);

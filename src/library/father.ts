import { held } from "./held.ts";

// father
export const fhand3 = held("_213", { frames: 15, until: 1 });
export const dadhand = held("_212", { frames: 2, until: 1 });
export const dadarm = held("_210", { frames: 2, until: 1 });
export const fathermouthn = held("_209", { frames: 6, until: 1 });
export const Symbol52 = held("Bitmap88");
export const _34dadface = held("_201");
export const dadlarm = held("_210");
export const dadLegOnItsOwn = held("dadLeg");
export const dadArmOnItsOwn = held("dadHangingArm");
export const dadbody = held("_211");
export const dadpant = held("_214");

import { held } from "./held.ts";

// mother-eyes
export const Symbol82 = held("_67", { x: -16, y: -5, scale: 0.25 });

// mother-hands
export const mh2copydfd = held("_69", { x: 10.6, y: 34.5, scale: 0.341, turn: -164.8, frames: 6 });
export const mh2copyggggg = held("_109", { x: -7.1, y: -24.3, scale: 0.443 });
export const mh2copySDSDFDSF = held("_112", { x: -9.5, y: -24.7, scale: [0.364, 0.37] });
export const mh2copyergf = held("_181", { x: -10.2, y: -24, scale: [0.344, 0.341] });
export const mh2copydfg = held("_57", { x: -9.5, y: -24.7, scale: [0.364, 0.37] });
export const mh2copysss = held("_57", { x: -9.5, y: -24.7, scale: [0.364, 0.37] });
export const mh2copydfgui = held("_69", { x: 10.6, y: 34.5, scale: 0.341, turn: -164.8 });
export const mh2copysssssssssss = held("_70", { x: -4.3, y: -17.6, scale: 0.342 });

// mother-sitting
export const Symbol35 = held("Bitmap81");
export const mh5copy = held("_117", { x: -32.8, y: -26.9, scale: 0.445 });
export const motherfacecopy2 = held("_48");
export const mh7copy3 = held("_60");
export const mh3copy = held("_62");
export const motherleg = held("_63");
export const motherfleg = held("_64");

// mother-sitting-eyes
export const Symbol76 = held("A010", { x: -27, y: -8.5, scale: 0.52 });
export const Symbol80 = held("A010", { x: -27, y: -8.5, scale: 0.52 });
export const Symbol77 = held("A011", { x: -25.7, y: -7.5, scale: 0.52 });
export const Symbol79 = held("A011", { x: -25.7, y: -7.5, scale: 0.52 });
export const Symbol78 = held("A012", { x: -26, y: -8.5, scale: 0.52 });
export const Symbol75 = held("A014", { x: -8.9, y: -8.9, scale: 0.185 });
export const Symbol74 = held("A015", { x: -16.6, y: -4.8, scale: 0.25 });

// mother-standing
export const mom_hair_01 = held("_65", {
  x: 72.7,
  y: -98.1,
  scale: [0.903, 0.905],
  skew: [0, 180],
  frames: 16,
  hangs: { from: { x: 0, y: -30 }, most: 5 },
});
export const motherfacecopy = held("Bitmap14", { x: -79.2, y: -98.5, scale: 0.591 });
export const mh1copy = held("Bitmap58", { x: -11.2, y: -38.5, scale: [0.397, 0.372], skew: [0.8, 1] });
export const Symbol49 = held("Bitmap86", { x: -30.9, y: -91.8, scale: 0.299 });
export const mouthmcopy4SDFSDF = held("_110", { x: -21.3, y: -8.9, scale: 0.34 });
export const mh7 = held("_224", { x: -52.2, y: -79.7, scale: [0.906, 0.91] });
export const leftLegOfMom = held("momLegLeft");
export const rightLegOfMom = held("momLegRight");
export const mouthmcopy3 = held("_56", { x: -21.2, y: -8.2, scale: [0.342, 0.339] });
export const mouthmcopy4aa = held("_56", { x: -21.2, y: -8.2, scale: [0.342, 0.339] });
export const mouthmcopy4dfg = held("_56", { x: -21.2, y: -8.2, scale: [0.342, 0.339] });
export const mouthmcopy4sdfsdfvsdf = held("_56", { x: -21.2, y: -8.2, scale: [0.342, 0.339] });
export const mh5 = held("_59", { x: -32.8, y: -26.9, scale: 0.445 });
export const mh6 = held("_59", { x: 36.5, y: -22.8, scale: [0.418, 0.425], skew: [0, 180] });
export const handcopydfgdfg = held("_61", { x: -16.1, y: 17.1, scale: [0.341, 0.3], skew: [-164, 14.5] });
export const mh2copyee = held("_61", { x: -7.5, y: -19.2, scale: 0.343 });
export const Symbol47 = held("_61", { x: 11, y: 9.3, scale: [0.222, 0.174], turn: 159.7 });
export const Symbol48 = held("_61", { x: -6.3, y: 14.1, scale: [0.213, 0.191], skew: [178.1, -2.9] });
export const Symbol51 = held("_61", { x: -7.5, y: -19.2, scale: 0.343 });
export const hairback = held("_65", {
  x: 72.7,
  y: -98.1,
  scale: [0.903, 0.905],
  skew: [0, 180],
  hangs: { from: { x: 0, y: -30 }, most: 5 },
});
export const mouthmcopy4ddfg = held("_66", { x: -22.7, y: -11.7, scale: 0.343 });
export const mouthmcopy4jj = held("_66", { x: -22.7, y: -11.7, scale: 0.343 });
export const mouthmcopy4sdfe = held("_66", { x: -22.7, y: -11.7, scale: 0.343 });
export const mouthmcopy4sdf = held("_68", { x: -14.7, y: -9.4, scale: 0.346 });

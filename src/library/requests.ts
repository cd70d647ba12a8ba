import { clip, layer, shape } from "../kit/definition.ts";
import { centred, held } from "./held.ts";

// level1-requests
export const Symbol34 = held("Bitmap23");
export const Symbol85 = held("Bitmap30");
export const Symbol86 = held("Bitmap32");
export const Symbol87 = held("Bitmap33");
export const Symbol137 = held("Bitmap36");
export const Symbol136 = held("Bitmap42");
export const Symbol138 = held("Bitmap43");
export const Symbol171 = held("Bitmap44");
export const Symbol139 = held("Bitmap45");
export const Symbol140 = held("Bitmap46");

// level2-requests
export const Symbol130 = held("Bitmap38");
export const Symbol131 = held("Bitmap39");
export const Symbol132 = held("Bitmap40");
export const wantedBed = held("Bitmap41");
export const wantedDress = held("Bitmap96");

// level3-requests
export const Symbol144 = held("Bitmap113");
export const Symbol178 = held("Bitmap114");
export const Symbol183 = held("Bitmap115");
export const Symbol184 = held("Bitmap116");
export const Symbol167 = held("Bitmap1DFG");
export const Symbol162 = held("Bitmap54");
export const Symbol163 = held("Bitmap55");
export const Symbol169 = held("BitmapDFGSD");
export const wantedShower = held("Bitmapdfgdfgdfg");

// Things from the rooms, as large as a bubble holds them
/** The lighter, burning. */
export const wantedLighter = clip({
  layers: [layer("Symbol8", { x: -37, y: -14, scale: 1.9 }), layer("literr", { y: 6, scale: 1.9, turn: 27 })],
});

/** The door of the massage room in its frame. */
export const wantedDoor = clip({
  layers: [
    layer("Symbol145", { y: 1.5, scale: 0.28 }),
    layer(shape({ d: "M-17 39V-40H17V39Z", fill: "#FFFFFF", stroke: "#8CCBEA", width: 2 })),
  ],
});

/** The tap over the bath chair. */
export const wantedTap = centred("_272", 0.75);

/** The same tap, running: it shall be closed. */
export const wantedClosedTap = clip({
  layers: [layer("Bitmap57", { x: -24.5, y: 12.5, scale: 0.5 }), layer("wantedTap", { y: -10, scale: 0.8 })],
});

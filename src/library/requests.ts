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
export const Symbol130 = centred("Bitmap38", 0.143);
export const Symbol131 = centred("Bitmap39", 0.181);
export const Symbol132 = centred("Bitmap40", 0.18);

// level3-requests
export const Symbol144 = held("Bitmap113");
export const Symbol178 = held("Bitmap114");
export const Symbol183 = held("Bitmap115");
export const Symbol184 = held("Bitmap116");
export const Symbol167 = held("Bitmap1DFG");
export const Symbol162 = held("Bitmap54");
export const Symbol163 = held("Bitmap55");
export const Symbol169 = held("BitmapDFGSD");

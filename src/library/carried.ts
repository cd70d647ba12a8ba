import { held } from "./held.ts";

// carried-figures
export const Mom_kobbi = held("Bitmap87");
export const Symbol53 = held("Bitmap89");
export const Symbol54 = held("Bitmap90");

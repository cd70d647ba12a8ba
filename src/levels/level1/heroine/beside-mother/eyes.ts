import { frontEyes } from "../../../../rigs/heroine/front-eyes.ts";

/** Calm, straight ahead: beside her mother. */
export const Eyefrontblinknormal01 = frontEyes({
  brows: ["Symbol101", -3.3, -22],
  dips: [{ y: -19.8 }, { y: -17.6 }],
});

/** Cross, straight ahead. */
export const Eyefrontblinktears = frontEyes({
  brows: ["Symbol97", -2.1, -19.9],
  dips: [{ y: -17.7 }, { y: -15.4 }],
  maskFrom: 0,
});

/** A cross look up at her mother, at the left. It ends with closed lids and shows on these frames alone. */
export const EyefrontblinkRsideTense = frontEyes({
  brows: ["Symbol98", -2.1, -19.9],
  dips: [
    { x: -2.4, y: -18.2 },
    { x: -2.6, y: -16.4 },
  ],
  irises: { left: [-22.1, -4.9], right: [8, -4.9] },
  maskFrom: 0,
  only: [[1, 8]],
});

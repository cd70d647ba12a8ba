import { speech } from "../words/lettering.ts";

/** What the father says as he brings Kobbi. */
export const texbmomdcopy = speech([
  {
    rows: ["Kobbi is crying, Mom.", "He'd like a little cuddle!"],
    about: "aboutKobbi",
    bubble: { x: -64.4, y: 23, scale: [1.12, 1.036], skew: [0, 180] },
  },
]);

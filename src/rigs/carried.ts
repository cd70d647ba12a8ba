import { at, clip, gone, layer } from "../kit/definition.ts";
import { stop } from "../words/scripts.ts";
import { lyingBrother } from "./brother/figure.ts";

/** Pemmi as she is carried; the second picture shows her without her dress. Her eyes go on blinking. */
export const Baby_p = clip({
  frames: 2,
  layers: [
    layer("Pemmi1Eyefrontblink", { slot: "eyes", x: 2.4, y: -31.4, scale: 0.764 }, at(1, { y: -42.9 })),
    layer("Bitmap73", { x: -78, y: -112, scale: 0.4 }, gone(1)),
    layer("Bitmap74", at(1, { x: -78, y: -123.5, scale: 0.4 })),
  ],
  scripts: { 0: stop },
});

const cradled = { x: -1.5, y: 16, scale: 0.7 };
const [, eyes] = lyingBrother.slots.upperEye;
const eyesCarried = {
  ...eyes,
  x: cradled.x + cradled.scale * (eyes.x ?? 0),
  y: cradled.y + cradled.scale * (eyes.y ?? 0),
  scale: cradled.scale * Number(eyes.scale),
};

/** Kobbi as he is carried: calm, and crying. */
export const wendomouseover = clip({
  frames: 2,
  layers: [
    layer("bro_side_baby_eye_blink", { ...eyesCarried, slot: "upperEye" }, gone(1)),
    layer("bro_side_baby_eye_blinkcopy", { ...eyesCarried, slot: "lowerEye" }, gone(1)),
    layer("Bitmap75", { x: -80, y: -48, scale: 0.4 }, gone(1)),
    // As large as in his father's arms.
    layer("bro_side_babynewnappycopy2", at(1, { ...cradled, scale: 0.56, turn: 10 })),
  ],
  scripts: { 0: stop },
});

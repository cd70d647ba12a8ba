import { at, clip, gone, layer } from "../kit/definition.ts";
import { dragTwin, prop, tapArea } from "../words/props.ts";
import { stop } from "../words/scripts.ts";
import { lyingBrother } from "./brother/figure.ts";

/** Pemmi as she is carried; the second picture shows her without her dress. Her eyes go on blinking. */
export const Baby_p = clip({
  frames: 2,
  layers: [
    layer("Pemmi1Eyefrontblink", { x: 2.4, y: -31.4, scale: 0.764 }, at(1, { y: -42.9 })),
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
    layer("bro_side_baby_eye_blink", eyesCarried, gone(1)),
    layer("bro_side_baby_eye_blinkcopy", eyesCarried, gone(1)),
    layer("Bitmap75", { x: -80, y: -48, scale: 0.4 }, gone(1)),
    // As large as in his father's arms.
    layer("bro_side_babynewnappycopy2", at(1, { ...cradled, scale: 0.56, turn: 10 })),
  ],
  scripts: { 0: stop },
});

const robe = layer("_254", { x: -37.5, y: -52.5, scale: 0.5 });

/** The bathrobe, in the room and as it is carried. */
export const dresst = prop({ frames: [{ shows: [robe] }, {}] });
export const dresst_p = dragTwin(robe);

/** The remote control of the crib. */
export const Cribremote = prop({
  front: [tapArea(-21, -27, 12.5, 5)],
  frames: [
    {
      shows: [
        layer("_3", { x: -13.6, y: -6.6, scale: 0.227 }),
        layer("_9", { x: -7.7, y: 1, scale: [0.141, 0.157], skew: [0, -10.2] }),
      ],
    },
    {},
  ],
});

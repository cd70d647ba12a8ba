import { at, clip, gone, layer } from "../../kit/definition.ts";
import { stop } from "../../words/scripts.ts";

/** Pemmi as she is carried between chair, tubs and floor: dry, wet from the milk, wet from the chocolate. Her eyes go on blinking. */
export const Babynormal_p = clip({
  frames: 3,
  layers: [
    layer(
      "Pemmi1Eyefrontblink",
      { slot: "eyes", x: 17.5, y: -53.8, scale: 1.286 },
      at(1, { x: 10.8, y: -56.9, scale: 1.387 }),
      at(2, { x: 16.4, y: -52.7, scale: 1.332 }),
    ),
    layer("Bitmap117", { x: -77.9, y: -161.5, scale: 0.252 }, gone(1)),
    layer("Bitmap118", at(1, { x: -87.3, y: -170.6, scale: 0.556 }), gone(2)),
    layer("Bitmap119", at(2, { x: -81.4, y: -165.9, scale: 0.428 })),
  ],
  scripts: { 0: stop },
});

const eyes = { x: 16.6, y: -59, scale: 0.597, turn: 2.9 };

/** Her mother as she is carried. */
export const Mom_normal_p = clip({
  layers: [
    layer("mom_eye_01copy", { ...eyes, slot: "leftEye" }),
    layer("mom_eye_01", { ...eyes, slot: "rightEye" }),
    layer("Bitmap120", { x: -45, y: -112, scale: 0.4 }),
  ],
});

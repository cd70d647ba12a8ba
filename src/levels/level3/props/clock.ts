import { clip, gone, layer, mask, shape, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { stop } from "../../../words/scripts.ts";

/** Frame by frame, where the hand stands: it hurries at both ends of its round. */
const round: readonly (readonly [frame: number, degrees: number])[] = [
  [6, 23],
  [9, 34.8],
  [13, 48.9],
  [24, 71],
  [29, 81.2],
  [31, 84.9],
  [34, 90.2],
  [40, 102],
  [45, 111.5],
  [51, 123.1],
  [54, 128.2],
  [57, 136.4],
  [68, 157.9],
  [74, 168.8],
  [77, 174.2],
  [79, 181],
  [90, 201.5],
  [101, 222.6],
  [112, 246.6],
  [118, 259.2],
  [124, 270],
  [127, 278.7],
  [131, 287.2],
  [137, 299.5],
  [140, 305.8],
  [143, 311.1],
  [148, 320],
  [153, 339.2],
  [156, 350.4],
  [159, 360],
];

const turns = round.map(([frame, turn]) => to(frame, { turn }));

const colour = "rgba(255,196,61,0.72)";
const [rightHalf, leftHalf] = [1, 0].map((side) => mask(`M0 -19.5A22 19.5 0 0 ${side} 0 19.5Z`));
/** Half a disc comes round behind the hand, out of the half of the dial that is covered. */
const first = layer(
  shape({ d: "M0 -30H-30V30H0Z", fill: colour }),
  { mask: rightHalf },
  ...turns.slice(0, 16),
  gone(160),
);
const second = layer(
  shape({ d: "M0 -30H30V30H0Z", fill: colour }),
  { mask: leftHalf },
  ...round.slice(15).map(([frame, turn]) => to(frame, { turn: Math.max(turn - 180, 0) })),
  gone(160),
);

/** The clock's hand goes round once and colours the dial behind it. Then Pemmi's mother comes in. */
export const Mc_clockHand_1_nwatch = clip({
  frames: 161,
  layers: [
    layer("minutehand_1_nwatch", {}, ...turns, gone(160)),
    first,
    second,
    layer("Bitmap111", { x: -26.8, y: -23.9, scale: 0.253 }, gone(160)),
  ],
  scripts: {
    0: stop,
    160: (clip) => {
      clip.stop();
      stopSound(page.clockSND);
      page.appearSND = playSound("AppearSound");
      const { mom1, clock } = page.currentStep;
      mom1.gotoAndStop("comein");
      clock.visible = false;
    },
  },
});

/** The clock that shows how long the cucumber has to stay. */
export const newwatch_nwatch = clip({
  layers: [
    layer("Bitmap112", { x: -25.1, y: -24.6, scale: 0.316 }),
    layer("roundbutton_nwatch", { scale: 1.371 }),
    layer("Mc_clockHand_1_nwatch", { name: "clock1", x: 0.2, y: -0.2, scale: [0.87, 0.985], turn: -0.5 }),
    layer("Bitmap126", { x: -26.4, y: -26.3 }),
  ],
});

import { at, type Layer, type Look, layer, type ShapeDefinition, shape, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { playSound, stopSound } from "../../../../page/sound.ts";
import { pointOf } from "../../../../rigs/heroine/holding.ts";
import { bareLegs, leftBareStep, rightBareStep } from "../../../../rigs/heroine/legs.ts";
import { onlyOn } from "../../../../words/drawings.ts";
import { figure } from "../../../../words/figure.ts";
import { moved, type Point } from "../../../../words/look.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { heard, repeatLoop, type Scripts, together } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { fists, withRope } from "./figures.ts";

const { rope: _, legs: __, ...upperBody } = withRope.slots;
const skipper = figure({ ...upperBody, ...bareLegs.slots });

/** How high she is on each frame: she lands, sinks into her knees, and leaps off after frame 5. */
const heights = [-6, -9, -11, -12, -13, -13, -3, 13, 25, 32, 35, 33, 27, 18, 7, -2];
const frames = heights.length;
const heightOn = (frame: number) => heights[(frame + frames) % frames];

/** The rope turns about her hands: it is down under her feet between frames 10 and 11. */
function ropeOn(frame: number) {
  const turned = ((frame - 10.5) / frames) * 2 * Math.PI;
  return { down: Math.cos(turned), ahead: -Math.sin(turned) };
}

/** The middle of her fist. */
const palm: Point = [4.6, -2.9];

/** How all of her stands on a frame, with the ends of the rope. */
function skips(frame: number) {
  const up = heightOn(frame);
  const { down, ahead } = ropeOn(frame);
  // Her head comes after her body, and the hood's ears after her head.
  const head = (up + heightOn(frame - 1)) / 2;
  const ears = (head + heightOn(frame - 2)) / 2;
  const falls = (up - heightOn(frame + 1)) / 18;
  const shoulder: Point = [0, -up];
  const [elbow, wrist]: Point[] = [
    [65, 69 - up],
    [90 + 3 * ahead, 96 + 8 * down - up],
  ];
  const arms = fists(
    { shoulder, elbow, wrist },
    { shoulder, elbow: [-elbow[0], elbow[1]], wrist: [-wrist[0], wrist[1]] },
  );
  const lifted = Math.max(0, up) * 1.15;
  const step = { hip: [0, -up], ankle: [0, -lifted] } as const;
  const [bent, knee] = [Math.abs(up - lifted) * 0.6, -(up + lifted) / 2];
  const slant = 42 * down;
  const along = (slant * Math.PI) / 180;
  const [x, y] = pointOf(arms.rightHand, palm);
  const move = (slot: keyof typeof upperBody, by: number, more = {}) => moved(upperBody[slot][1], { up: by, ...more });
  const handle = { x: x + 6 * Math.cos(along), y: y + 6 * Math.sin(along) };
  const parts: Record<string, Look> = {
    ...arms,
    ...leftBareStep({ ...step, knee: [-bent, knee], foot: lifted / 2 }),
    ...rightBareStep({ ...step, knee: [bent, knee], foot: -lifted / 2 }),
    rightHandle: { ...handle, turn: slant },
    leftHandle: { ...handle, x: -handle.x, turn: 180 - slant },
    eyes: move("eyes", head),
    mouth: move("mouth", head),
    face: move("face", head),
    hood: move("hood", ears),
    dress: move("dress", up, { scale: [1 + 0.05 * falls, 1 - 0.04 * falls] }),
    torso: move("torso", up),
  };
  const end: Point = [handle.x + 19 * Math.cos(along), handle.y + 19 * Math.sin(along)];
  return { parts, rope: drawn(end, down, ahead) };
}

/** The rope from one end to the other: under her feet, over her head, or somewhere on its way. */
function drawn([x, y]: Point, down: number, ahead: number): ShapeDefinition {
  const lowest = y + (down > 0 ? 252 - y : y + 245) * down + 16 * ahead;
  const wide = x + 38 * Math.abs(down);
  const bend = y + (lowest - y) * 0.75;
  const n = (value: number) => value.toFixed(1);
  const half = (side: 1 | -1) => [n(wide * side), n(bend), n(x * 0.75 * side), n(lowest)].join(" ");
  const d = `M${n(-x)} ${n(y)}C${half(-1)} 0 ${n(lowest)}C${n(x * 0.75)} ${n(lowest)} ${n(wide)} ${n(bend)} ${n(x)} ${n(y)}`;
  return shape({ d, stroke: "#2B4F9B", width: 8 + ahead }, { d, stroke: "#7f9fe4", width: 2.5 });
}

let drawnPasses: ReturnType<typeof skips>[] | undefined;
/** All frames, worked out when she first skips. */
function pass() {
  drawnPasses ??= heights.map((_, frame) => skips(frame));
  return drawnPasses;
}

const ropes = (inFront: boolean): Layer[] =>
  pass().flatMap(({ rope }, frame) =>
    (frame >= 8 && frame <= 10) === inFront ? [onlyOn(layer(rope), frame, frames)] : [],
  );

const shadow = layer(
  "shadow0001",
  { x: 14.5, y: 248, scale: [1, 1.166] },
  at(5, {}),
  to(10, { scale: [0.74, 0.86], alpha: 0.6 }, 0.6),
  to(15, { scale: [1, 1.166], alpha: 1 }, -0.6),
);

const skipping = (scripts: Scripts, ...friends: Layer[]) =>
  skipper.pose({
    frames,
    scripts,
    get front() {
      return [...ropes(true), ...friends];
    },
    get behind() {
      return [...ropes(false), shadow];
    },
    get parts() {
      const [{ parts }] = pass();
      return { ...parts, mouth: { ...parts.mouth, shows: "Babymouth01", still: 7 } };
    },
    get sway() {
      return through(...pass().flatMap(({ parts }, frame) => (frame ? [[frame, parts] as const] : [])));
    },
  });

/** She skips with her rope. After six jumps she would like her rabbit to join in. */
export const Babyskipping = skipping(
  together(
    {
      ...heard("skipSND", "SkippingSound", 5, 15, -1),
    },
    repeatLoop({
      count: "skipCount",
      test: 15,
      times: 6,
      then: () => {
        page.showHint("h_bunny");
        pemmiWaits("Expnormalrope");
      },
    }),
  ),
);

/** Her rabbit jumps with her. After six jumps her mother comes in, and they go on until she is there. */
export const Babyskippingcopy = skipping(
  {
    0: () => {
      page.skipCount++;
    },
    5: () => {
      page.skipwithbunnySND = playSound("SkipWithBunny", -1);
    },
    15: () => {
      stopSound(page.skipwithbunnySND);
      if (page.skipCount !== 6) return;
      page.appearSND = playSound("AppearSound");
      page.currentStep.mom.gotoAndStop("comein");
    },
  },
  layer("Mc_rabbit_jump", { x: -22, y: 196, scale: 0.81, follows: 0 }),
);

import { expect, test } from "vitest";
import type { Clip } from "./clip.ts";
import { at, type ClipOptions, gone, type Key, layer, to } from "./definition.ts";
import { stageWith } from "./fixture.ts";

/** A parent of ten frames with one child of four; what the child shows in each of the parent's first ticks. */
const follow: [string, Key[], (number | undefined)[]][] = [
  ["plays on its own and starts over", [at(0, {})], [0, 1, 2, 3, 0, 1, 2, 3, 0, 1]],
  ["stands still on a frame", [at(0, { still: 2 })], [2, 2, 2, 2, 2, 2, 2, 2, 2, 2]],
  ["stands still on a label", [at(0, { still: "wet" })], [3, 3, 3]],
  ["follows its parent and starts over", [at(0, { follows: 2 })], [2, 3, 0, 1, 2, 3, 0, 1, 2, 3]],
  ["follows once and holds its last frame", [at(0, { follows: 1, once: true })], [1, 2, 3, 3, 3, 3]],
  ["counts anew from each key that sets it", [at(0, { follows: 0 }), at(3, { follows: 1 })], [0, 1, 2, 1, 2, 3, 0]],
  ["counts on over a key that only moves it", [at(0, { follows: 0 }), to(3, { x: 9 })], [0, 1, 2, 3, 0, 1]],
  ["keeps its frame until a step has ended", [at(0, { still: 1 }), to(4, { x: 9, still: 3 })], [1, 1, 1, 1, 3, 3]],
  ["follows only when the step has ended", [at(0, { still: 0 }), to(3, { x: 9, follows: 2 })], [0, 0, 0, 2, 3, 0, 1]],
  ["goes on from where it stood", [at(0, { still: 2 }), at(3, { plays: true })], [2, 2, 2, 3, 0, 1]],
  ["starts at 0 when it comes back", [at(0, {}), gone(3), at(5, {})], [0, 1, 2, undefined, undefined, 0, 1, 2, 3, 0]],
  ["comes on in the middle", [at(2, {})], [undefined, undefined, 0, 1, 2, 3, 0]],
];

test.each(follow)("a child %s", (_, keys, frames) => {
  const { star, tick } = stageWith({
    parent: { frames: 10, layers: [layer("child", keys[0], ...keys.slice(1))] },
    child: { frames: 4, labels: { wet: 3 } },
  });
  const seen = frames.map(() => {
    tick();
    return (star.children[0] as Clip | undefined)?.frame;
  });
  expect(seen).toEqual(frames);
});

test("numbers glide, wrap no angle and reach the key on its frame", () => {
  const { star, tick } = stageWith({
    parent: {
      frames: 9,
      layers: [
        layer(
          "child",
          { x: 0, skew: [-180, 0], pivot: [0, 0] },
          to(4, { x: 8, skew: [180, 0], pivot: [4, 0] }),
          at(6, { x: 100 }),
        ),
      ],
    },
    child: {},
  });
  const seen = Array.from({ length: 7 }, () => {
    tick();
    const { x, skewX, pivotX } = star.children[0].spot;
    return [x, skewX, pivotX];
  });
  expect(seen).toEqual([
    [0, -180, 0],
    [2, -90, 1],
    [4, 0, 2],
    [6, 90, 3],
    [8, 180, 4],
    [8, 180, 4],
    [100, 180, 4],
  ]);
});

test("softly, they rest where they turn back and pass a place in between without a stop", () => {
  const keys = [to(4, { x: 8 }), to(8, { x: 16 }), to(10, { x: 16 }), to(14, { x: 0 }), gone(15)];
  const { star, tick } = stageWith({
    parent: { frames: 16, layers: [{ ...layer("child", { x: 0 }, ...keys), soft: true }] },
    child: {},
  });
  const places = Array.from({ length: 15 }, () => {
    tick();
    return star.children[0].x;
  });
  const steps = places.slice(1).map((place, frame) => place - places[frame]);
  expect([places[4], places[8], places[10], places[14]]).toEqual([8, 16, 16, 0]);
  expect(steps[0]).toBeLessThan(steps[3]);
  expect(steps[3]).toBeCloseTo(steps[4], 0);
  expect(steps[7]).toBeLessThan(steps[4]);
  // It vanishes in its flight.
  expect(steps[13]).toBeLessThan(steps[10]);
});

/** What scripts write down, tick by tick, when clips jump, wrap and stop. */
type Log = (string | number)[];
const scripts: [string, (log: Log) => Record<string, ClipOptions>, Log][] = [
  [
    "a clip without a stop wraps and runs its first frame again",
    (log) => ({ a: { frames: 3, scripts: { 0: () => log.push("start"), 2: () => log.push("end") } } }),
    ["|", "start", "|", "|", "end", "|", "start", "|", "|", "end"],
  ],
  [
    "a jump runs the target's script inside the call, and the frame that jumps is never drawn",
    (log) => ({
      a: {
        frames: 3,
        labels: { again: 1 },
        scripts: {
          1: (clip) => log.push(`at ${clip.frame}`),
          2: (clip) => {
            clip.gotoAndPlay("again");
            log.push("after");
          },
        },
      },
    }),
    ["|", "|", "at 1", "|", "at 1", "after", "|", "at 1", "after", "|", "at 1", "after"],
  ],
  [
    "a jump to a missing label or to the frame shown does nothing",
    (log) => ({
      a: {
        frames: 2,
        labels: { here: 1 },
        scripts: {
          1: (clip) => {
            log.push("here");
            clip.gotoAndStop("nowhere");
            clip.gotoAndStop("here");
          },
        },
      },
    }),
    ["|", "|", "here", "|", "|", "|"],
  ],
  [
    "a clip that stands still or follows runs none of its scripts, but what plays in it goes on",
    (log) => ({
      a: { frames: 4, layers: [layer("b", { still: 1 }), layer("b", { follows: 0 })] },
      b: { frames: 2, scripts: { 0: () => log.push("never"), 1: () => log.push("never") }, layers: [layer("c")] },
      c: { frames: 2, scripts: { 1: () => log.push("inside") } },
    }),
    ["|", "|", "inside", "inside", "|", "|", "inside", "inside"],
  ],
  [
    "a parent's script finds its new children in place, and what it sends them to holds",
    (log) => ({
      a: {
        frames: 1,
        layers: [layer("b", { name: "inner" })],
        scripts: { 0: (clip) => clip.part("inner").gotoAndStop("wet") },
      },
      b: { frames: 2, labels: { wet: 1 }, scripts: { 0: () => log.push("dry"), 1: () => log.push("wet") } },
    }),
    ["|", "wet", "|", "|"],
  ],
  [
    "a child that another one's script has sent off plays no further",
    (log) => ({
      a: { frames: 2, layers: [layer("b"), layer("c", {}, gone(1))], scripts: { 0: (clip) => clip.stop() } },
      b: { frames: 2, scripts: { 1: (clip) => clip.parent?.gotoAndStop(1) } },
      c: { frames: 2, scripts: { 0: () => log.push("there"), 1: () => log.push("still there") } },
    }),
    ["|", "there", "|", "|"],
  ],
];

test.each(scripts)("%s", (_, make, expected) => {
  const log: Log = [];
  const { tick } = stageWith(make(log));
  for (let i = expected.filter((entry) => entry === "|").length; i > 0; i--) {
    log.push("|");
    tick();
  }
  expect(log).toEqual(expected);
});

/** A state clip with two poses, each one label. */
function states(log: Log) {
  return stageWith({
    state: {
      frames: 2,
      labels: { calm: 0, happy: 1 },
      layers: [layer("pose", at(0, {}), gone(1)), layer("other", at(1, {}))],
      scripts: { 0: (clip) => clip.stop() },
    },
    pose: { frames: 5, layers: [layer("face", { name: "skin" })], scripts: { 0: () => log.push("pose") } },
    other: { frames: 5, scripts: { 0: () => log.push("other") } },
    face: { frames: 2, labels: { dry: 0, wet: 1 }, scripts: { 0: (clip) => clip.stop() } },
  });
}

test("a pose starts anew whenever its label is entered, and its parts keep what they were sent to", () => {
  const log: Log = [];
  const { star, tick } = states(log);
  tick(3);
  const pose = star.children[0] as Clip;
  pose.part("skin").gotoAndStop("wet");
  star.gotoAndStop("calm");
  expect(pose.frame).toBe(2);
  star.gotoAndStop("happy");
  star.gotoAndStop("calm");
  expect(pose.frame).toBe(0);
  expect(pose.part("skin").currentLabel).toBe("wet");
  tick(2);
  expect(pose.frame).toBe(1);
  expect(log).toEqual(["pose", "pose"]);
});

test("a pose that a later clip's script brings on runs its first frame before it is drawn", () => {
  const log: Log = [];
  const { stage, star, tick } = states(log);
  tick(2);
  stage.everyTick(() => star.gotoAndStop("happy"));
  tick();
  expect(log).toEqual(["pose", "other"]);
  expect((star.children[0] as Clip).frame).toBe(0);
  tick();
  expect((star.children[0] as Clip).frame).toBe(1);
});

test("the game's own work finds what came on in this tick ready", () => {
  const log: Log = [];
  const { stage, tick } = stageWith({
    room: { layers: [layer("child", { name: "child" }), layer("mother")] },
    child: { frames: 2, layers: [layer("pose", at(1, {}))], scripts: { 0: (clip) => clip.stop() } },
    mother: { frames: 2, scripts: { 1: (clip) => clip.parent?.part("child").gotoAndStop(1) } },
    pose: { scripts: { 0: () => log.push("pose") } },
  });
  stage.everyTick(() => log.push("work"));
  tick(2);
  expect(log).toEqual(["work", "pose", "work"]);
});

test("what code does to a child stays until the timeline itself moves it", () => {
  const { star, tick } = stageWith({
    parent: { frames: 4, layers: [layer("child", { x: 5, name: "prop" }, at(2, { x: 7 }))] },
    child: {},
  });
  tick();
  star.part("prop").x = -300;
  tick();
  expect(star.part("prop").x).toBe(-300);
  tick();
  expect(star.part("prop").x).toBe(7);
});

const faults: [string, Record<string, ClipOptions>, string][] = [
  ["child", { a: { layers: [layer("nobody")] } }, `"a" shows "nobody", which the library does not hold`],
  [
    "label",
    { a: { layers: [layer("b", { still: "wet" })] }, b: {} },
    `"a" holds "b" still on its label "wet", which it lacks`,
  ],
  [
    "frame",
    { a: { layers: [layer("b", { still: 3 })] }, b: { frames: 2 } },
    `"a" holds "b" still on frame 3, but it has only 2 frames`,
  ],
  [
    "key",
    { a: { frames: 5, layers: [layer("b", {}, to(5, { x: 1 }))] }, b: {} },
    `"a" has a key of "b" on frame 5, but only frames 0 to 4`,
  ],
];

test.each(faults)("a missing %s is named", (_, clips, message) => {
  expect(() => stageWith(clips)).toThrow(message);
});

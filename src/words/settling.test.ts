import { expect, it } from "vitest";
import type { Clip } from "../kit/clip.ts";
import { type ClipOptions, layer, shape } from "../kit/definition.ts";
import { stageWith } from "../kit/fixture.ts";
import { apply } from "../kit/spot.ts";
import { figure } from "./figure.ts";
import { settling } from "./settling.ts";
import { stateClip } from "./states.ts";

const drawn = (d: string): ClipOptions => ({ layers: [layer(shape({ d, fill: "red" }))] });
const limb = drawn("M-5 0H5V40H-5Z");
const elbow = { x: 0, y: 40 };

/** Her arm hangs down from 0,0; each piece is 40 long. */
const doll = figure({
  leftHand: ["hand", { y: 80 }],
  leftForearm: ["limb", { y: 40 }],
  leftArm: ["limb", {}],
  face: ["face", { y: -20 }],
});

/** The arm points to the viewer's right, and holds a cup. */
const drinks = doll.pose({
  parts: {
    leftHand: { x: 80, y: 0, turn: -90 },
    leftForearm: { x: 40, y: 0, turn: -90 },
    leftArm: { turn: -90 },
  },
  front: [layer("cup", { x: 85, y: 0 })],
});

function open(look = {}) {
  const states = [{ shows: "rests" }, { shows: "drinks", look }];
  const { stage, star, tick } = stageWith(
    {
      doll: stateClip({ states }),
      rests: doll.pose({}),
      drinks,
      limb,
      hand: drawn("M-5 0H5V10H-5Z"),
      face: drawn("M-20 -20H20V20H-20Z"),
      cup: drawn("M-8 -8H8V8H-8Z"),
    },
    "doll",
  );
  stage.everyTick(settling(stage.root));
  tick();
  star.gotoAndStop(1);
  const pose = star.children[0] as Clip;
  const find = (name: string) => pose.children.find((child) => (child.slot ?? (child as Clip).track.name) === name)!;
  const seenAt = (name: string, point = { x: 0, y: 0 }) => apply(find(name).late ?? find(name).spot.matrix, point);
  return { tick, seenAt };
}

it("swings an arm to its new pose, its joints closed, with what it brings", () => {
  const { tick, seenAt } = open();
  const heights: number[] = [];
  for (let now = 0; now < 4; now++) {
    tick();
    const [wrist, cup] = [seenAt("leftHand"), seenAt("cup")];
    heights.push(Math.round(wrist.y));
    expect(seenAt("leftForearm").x).toBeCloseTo(seenAt("leftArm", elbow).x);
    expect(wrist.y).toBeCloseTo(seenAt("leftForearm", elbow).y);
    expect([cup.x - wrist.x, cup.y - wrist.y].map(Math.round)).toEqual([5, 0]);
  }
  expect(heights).toEqual([65, 31, 8, 0]);
});

it("lets somebody who turns up elsewhere stand there at once", () => {
  const { tick, seenAt } = open({ x: 200 });
  tick();
  expect(seenAt("leftHand")).toMatchObject({ x: 80, y: 0 });
});

import { createCanvas } from "@napi-rs/canvas";
import { expect, test } from "vitest";
import "../../tools/canvas.ts";
import { layer, shape } from "./definition.ts";
import { shadow } from "./effects.ts";
import { stageWith } from "./fixture.ts";

/** Painted only to the left of its own origin, like a letter that would read backwards if it were mirrored. */
const letter = shape({ d: "M-10 -5L0 -5L0 5L-10 5Z", fill: "#000000" });

test.each([
  ["as it is", {}, "left"],
  ["mirrored", { skew: [0, 180] as const }, "left"],
  ["mirrored and tilted", { skew: [4, 184] as const }, "left"],
  ["mirrored, with a shadow", { skew: [0, 180] as const, effects: [shadow("#ffffff", 0, 0, 1)] }, "left"],
  ["upside down", { turn: 180 }, "right"],
])("an upright drawing in a clip that stands %s", (_, look, side) => {
  const { stage } = stageWith({
    outer: { layers: [layer("bubble", { x: 20, y: 20, ...look })] },
    bubble: { layers: [layer(letter, { upright: true })] },
  });
  const canvas = createCanvas(40, 40);
  const context = canvas.getContext("2d");
  stage.draw(context as unknown as CanvasRenderingContext2D);
  const painted = (x: number) => context.getImageData(x, 20, 1, 1).data[3] > 200;
  expect([painted(15), painted(25)]).toEqual(side === "left" ? [true, false] : [false, true]);
});

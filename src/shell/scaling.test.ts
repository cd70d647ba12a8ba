import { expect, test } from "vitest";
import { fitStage } from "./scaling.ts";

test.each([
  // window, stretched?, shown, canvas, scale
  [[1000, 480, 1], false, [800, 480], [800, 480], [1, 1]],
  [[400, 240, 2], false, [400, 240], [800, 480], [1, 1]],
  [[1600, 1000, 1], false, [1600, 960], [1600, 960], [2, 2]],
  [[640, 360, 1], true, [640, 360], [640, 360], [0.8, 0.75]],
  [[915, 412, 2.625], true, [915, 412], [2402, 1082], [3.0023, 2.2531]],
])("a window of %j, stretched: %s", ([width, height, pixelRatio], stretch, shown, canvas, scale) => {
  const fit = fitStage({ width, height, pixelRatio }, stretch);
  expect([fit.width, fit.height]).toEqual(shown);
  expect([fit.canvasWidth, fit.canvasHeight]).toEqual(canvas);
  expect(fit.scaleX).toBeCloseTo(scale[0], 4);
  expect(fit.scaleY).toBeCloseTo(scale[1], 4);
});

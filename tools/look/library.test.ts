import sharp from "sharp";
import { expect, it } from "vitest";
import { buildLibrary } from "../../src/library/library.ts";
import "../canvas.ts";
import { check } from "./check.ts";

it("holds every picture and clip that is shown, and can draw each on every frame", () => {
  const library = buildLibrary();
  expect(check(library)).toEqual([]);
  expect(library.track("Symbol22").bounds).toEqual([-52.4, -52.4, 97.4, 97.4]);
});

it("cuts the picture of all tap zones unseen, but painted everywhere", async () => {
  const { data, info } = await sharp("www/images/Bitmap78.png")
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  expect(info.width * info.height).toBeGreaterThan(1000);
  const opacities = new Set(data.filter((_, index) => index % 4 === 3));
  expect([...opacities]).toEqual([3]);
});

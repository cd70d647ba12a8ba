import { createCanvas } from "@napi-rs/canvas";
import { describe, expect, it, vi } from "vitest";
import "../../tools/canvas.ts";
import { asButton } from "./button.ts";
import { type Clip, createClip } from "./clip.ts";
import { at, type ClipOptions, clip, gone, layer, mask, shape } from "./definition.ts";
import { type Context, draw } from "./draw.ts";
import { blur, type Effect, hue, shadow, tint } from "./effects.ts";
import { isAt, pick } from "./hit.ts";
import { Library } from "./library.ts";
import type { Shown } from "./node.ts";
import { Stage } from "./stage.ts";
import type { Image } from "./surface.ts";

const square = (fill: string, size = 10) => shape({ d: `M0 0H${size}V${size}H0Z`, fill });

/** A clip on a stage, with one picture "dot": 10 by 10, its left half clear. */
function show(definition: ClipOptions, others: Record<string, ClipOptions> = {}) {
  const library = new Library();
  library.add("dot", { kind: "picture", name: "dot", width: 10, height: 10 });
  library.add("shown", clip(definition));
  for (const [name, other] of Object.entries(others)) library.add(name, clip(other));
  const dot = createCanvas(20, 20);
  const ink = dot.getContext("2d");
  ink.fillStyle = "rgba(0, 0, 255, 0.012)";
  ink.fillRect(10, 0, 10, 20);
  const world = { library, images: { dot: dot as unknown as Image } };
  const stage = new Stage(world);
  const shown = createClip(world, "shown");
  stage.root.add(shown);
  return { world, stage, shown };
}

/** Red, green, blue and opacity of points after drawing, at a zoom if a number comes first. */
function colours(shown: Clip, ...wanted: readonly (number | readonly [number, number])[]): number[][] {
  const zoom = typeof wanted[0] === "number" ? wanted[0] : 1;
  const points = wanted.filter((point) => typeof point !== "number");
  const context = createCanvas(60, 60).getContext("2d");
  draw(context as unknown as Context, shown, [zoom, 0, 0, zoom, 0, 0]);
  return points.map(([x, y]) => [...context.getImageData(x, y, 1, 1).data]);
}

const red = [255, 0, 0, 255];
const green = [0, 255, 0, 255];
const clear = [0, 0, 0, 0];

describe("drawing", () => {
  it("puts front layers over others and turns a child about its pivot", () => {
    const { shown } = show({
      layers: [layer(square("#f00"), { x: 20, y: 20, turn: 90, pivot: [10, 0] }), layer(square("#0f0", 30))],
    });
    expect(colours(shown, [11, 11], [19, 19], [21, 19], [19, 21], [31, 5])).toEqual([red, red, green, green, clear]);
  });

  it("multiplies the opacities of parents and children, and draws a fine picture file at the picture's size", () => {
    const { shown } = show(
      { layers: [layer("inner", { alpha: 0.5 })] },
      { inner: { layers: [layer(square("#f00"), { alpha: 0.5 }), layer("dot", { x: 20 })] } },
    );
    const [part, before, picture, after] = colours(shown, [5, 5], [24, 5], [26, 5], [31, 5]);
    expect([part[3], before[3], picture[3] > 0, after[3]]).toEqual([64, 0, true, 0]);
  });

  it("cuts the layers that share a mask, moves the mask, and cuts nothing on frames without one", () => {
    const opening = {
      keys: [
        { frame: 0, d: "M0 0H5V10H0Z" },
        { frame: 2, d: "M0 0H5V10H0Z", look: { x: 4 }, glides: true },
        { frame: 3 },
      ],
    };
    const { shown } = show({
      frames: 4,
      layers: [layer(square("#f00"), { mask: opening }), layer(square("#0f0"), { y: 10 })],
    });
    const seen = [0, 1, 2, 3].map((frame) => {
      shown.gotoAndStop(frame);
      return colours(shown, [1, 5], [6, 5], [8, 5], [8, 15])
        .map(([r, g]) => (r ? "r" : g ? "g" : "-"))
        .join("");
    });
    expect(seen).toEqual(["r--g", "-r-g", "-rrg", "rrrg"]);
  });
});

describe("effects", () => {
  const withEffect = (effect: Effect) => show({ layers: [layer(square("#f00"), { x: 20, y: 20, effects: [effect] })] });

  it("casts a hard shadow that grows with the stage", () => {
    const { shown } = withEffect(shadow("#000", 4, 0));
    expect(colours(shown, [22, 25], [32, 25], [36, 25])).toEqual([red, [0, 0, 0, 255], clear]);
    expect(colours(shown, 1.5, [44, 40], [49, 40], [53, 40])).toEqual([red, [0, 0, 0, 255], clear]);
  });

  it("changes colours, and draws again when the object looks different", () => {
    const { shown } = withEffect(tint([0, 0, 0], [255, 255, 255]));
    expect(colours(shown, [25, 25])).toEqual([[255, 255, 255, 255]]);
    const [[r, g, b]] = colours(withEffect(hue(180)).shown, [25, 25]);
    expect([r < 40, g > 80, b > 80]).toEqual([true, true, true]);
    const moving = show(
      { layers: [layer("inner", { effects: [tint([1, 1, 1], [0, 0, 255])] })] },
      { inner: { frames: 2, layers: [layer(square("#f00"), {}, at(1, { x: 10 }))] } },
    );
    const inner = moving.shown.children[0] as Clip;
    expect(colours(moving.shown, [5, 5], [15, 5])).toEqual([[255, 0, 255, 255], clear]);
    inner.gotoAndStop(1);
    expect(colours(moving.shown, [5, 5], [15, 5])).toEqual([clear, [255, 0, 255, 255]]);
    inner.children[0].scaleY = 2;
    expect(colours(moving.shown, [15, 15])).toEqual([[255, 0, 255, 255]]);
  });

  it("blurs beyond the edge without darkening", () => {
    const [middle, edge, outside, far] = colours(withEffect(blur(6)).shown, [25, 25], [20, 25], [18, 25], [2, 25]);
    expect([middle[3] > edge[3], edge[3] > outside[3], outside[3] > 0, far[3]]).toEqual([true, true, true, 0]);
    expect(outside[0]).toBeGreaterThan(240);
  });

  it("works out a blur on no more pixels on a fine screen", () => {
    const { shown } = withEffect(blur(8));
    const reads = vi.spyOn(Object.getPrototypeOf(createCanvas(1, 1).getContext("2d")), "getImageData");
    draw(createCanvas(60, 60).getContext("2d") as unknown as Context, shown, [4, 0, 0, 4, 0, 0]);
    const [[, , width, height]] = reads.mock.calls as [number, number, number, number][];
    reads.mockRestore();
    expect(width * height).toBeLessThan(36 * 36);
  });
});

describe("taps", () => {
  const scene = () =>
    show(
      {
        layers: [
          layer("dot", { name: "front" }),
          layer("group", { name: "group" }),
          layer(square("#0f0", 40), { name: "back" }),
        ],
      },
      { group: { layers: [layer(square("#f00"), { name: "inside", x: 20, mask: mask("M20 0H25V10H20Z") })] } },
    );
  const part = (shown: Clip, name: string) => (shown as unknown as Record<string, Shown>)[name];

  it.each([
    ["the faintest paint counts", 7, 5, "front"],
    ["a clear pixel lets taps through", 3, 5, "back"],
    ["the topmost part answers", 22, 5, "inside"],
    ["not where a mask hides it", 27, 5, "back"],
    ["nothing is there", 50, 5, undefined],
  ])("%s", (_, x, y, expected) => {
    const { shown } = scene();
    const found = pick(shown, { x, y });
    const names = {
      front: part(shown, "front"),
      back: part(shown, "back"),
      inside: part(part(shown, "group") as Clip, "inside"),
    };
    expect(found).toBe(expected && names[expected as keyof typeof names]);
  });

  it("finds a zone's paint though it is hidden and takes no taps, and lets a clip answer for its parts", () => {
    const { shown } = scene();
    const [front, group] = [part(shown, "front"), part(shown, "group")];
    front.visible = false;
    front.takesTaps = false;
    group.partsTakeTaps = false;
    expect([isAt(front, { x: 7, y: 5 }), isAt(front, { x: 3, y: 5 })]).toEqual([true, false]);
    expect([pick(shown, { x: 7, y: 5 }), pick(shown, { x: 22, y: 5 })]).toEqual([part(shown, "back"), group]);
  });

  it("is a click only where it began, and none if it was taken away", () => {
    const { stage, shown } = scene();
    const { pointer } = stage;
    const clicks: unknown[] = [];
    shown.on("click", ({ target }) => clicks.push(target));
    pointer.press(7, 5);
    pointer.release(22, 5);
    pointer.press(7, 5);
    pointer.cancel();
    pointer.release(7, 5);
    expect(clicks).toEqual([]);
    pointer.press(7, 5);
    pointer.release(7, 5);
    expect(clicks).toEqual([part(shown, "front")]);
  });

  it("finds a layer that is never drawn", () => {
    const { shown } = show({ layers: [layer(square("#f00"), { name: "zone", unseen: true })] });
    expect([colours(shown, [5, 5]), pick(shown, { x: 5, y: 5 })]).toEqual([[clear], part(shown, "zone")]);
  });

  it("shows a button's frames as the pointer comes, presses and goes, over the area of another clip", () => {
    const { world, stage, shown } = show(
      { frames: 3, layers: [layer(square("#f00"), {}, gone(2))] },
      { area: { layers: [layer(square("#000", 30))] } },
    );
    const clicks: number[] = [];
    shown.on("click", () => clicks.push(shown.frame));
    asButton(shown, createClip(world, "area"));
    const { pointer } = stage;
    const frames = [
      () => pointer.move(50, 5),
      () => pointer.move(25, 5),
      () => pointer.press(25, 5),
      () => pointer.release(25, 5),
      () => pointer.move(50, 5),
    ].map((act) => {
      act();
      return shown.frame;
    });
    expect(frames).toEqual([0, 1, 2, 1, 0]);
    expect(clicks).toHaveLength(1);
  });

  it("takes it for a click when a finger slips off, but not when it slides away", () => {
    const { stage, shown } = show({ layers: [layer(square("#f00"))] });
    const { pointer } = stage;
    const tap = (...to: readonly [number, number]) => {
      let clicked = false;
      shown.on("click", () => {
        clicked = true;
      });
      pointer.press(5, 5);
      pointer.release(...to);
      return clicked;
    };
    const mouse = tap(40, 5);
    pointer.finger = true;
    expect([mouse, tap(40, 5), tap(90, 5)]).toEqual([false, true, false]);
  });
});

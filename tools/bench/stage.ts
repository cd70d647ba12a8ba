import { createClip } from "../../src/kit/clip.ts";
import { clip, type Layer, layer, to } from "../../src/kit/definition.ts";
import { Library } from "../../src/kit/library.ts";
import type { Images } from "../../src/kit/node.ts";
import { Stage } from "../../src/kit/stage.ts";

/** 10 figures of 14 limbs that hold 40 pictures: 150 playing clips, 400 pictures, and all of it moves. */
export function fullStage(): Stage {
  const library = new Library();
  const images: Images = {};
  const size = (index: number) => 40 + (index % 8) * 20;
  for (let index = 0; index < 40; index++) {
    library.add(`picture${index}`, { kind: "picture", name: "", width: size(index), height: size(index) });
    images[`picture${index}`] = disc(size(index), index * 9);
  }
  let next = 0;
  const limbs = Array.from({ length: 14 }, (_, limb): Layer => {
    const held = Array.from({ length: limb < 12 ? 3 : 2 }, (_, part) => {
      return layer(`picture${next++}`, { x: part * 8, y: part * 12, turn: part * 20 }, ...swing(30, part));
    });
    library.add(`limb${limb}`, clip({ frames: 24, layers: held }));
    const place = { x: (limb % 4) * 60, y: Math.floor(limb / 4) * 70, scale: 0.7, pivot: [20, 10] } as const;
    return layer(`limb${limb}`, place, ...swing(15, limb));
  });
  library.add("figure", clip({ frames: 24, layers: limbs }));
  const stage = new Stage({ library, images });
  for (let index = 0; index < 10; index++) {
    const figure = createClip({ library, images }, "figure");
    figure.x = (index % 5) * 150 + 10;
    figure.y = Math.floor(index / 5) * 230 + 10;
    figure.scaleX = figure.scaleY = 0.6;
    stage.root.add(figure);
  }
  return stage;
}

const swing = (degrees: number, start: number) => [
  to(12, { turn: start * 20 + degrees, alpha: 0.9 }),
  to(23, { turn: start * 20, alpha: 1 }),
];

function disc(size: number, hue: number): HTMLCanvasElement {
  const canvas = document.createElement("canvas");
  canvas.width = canvas.height = size;
  const context = canvas.getContext("2d")!;
  context.fillStyle = `hsl(${hue} 80% 60%)`;
  context.arc(size / 2, size / 2, size / 2, 0, 7);
  context.fill();
  return canvas;
}

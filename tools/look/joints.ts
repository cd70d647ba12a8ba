import { createCanvas } from "@napi-rs/canvas";
import { nameOf } from "../../src/controller/settling/cast.ts";
import { frameOf } from "../../src/controller/settling/passage.ts";
import { boxOf } from "../../src/kit/bounds.ts";
import { Clip, createClip, type World } from "../../src/kit/clip.ts";
import { type Context, draw } from "../../src/kit/draw.ts";
import type { Library } from "../../src/kit/library.ts";
import type { Shown } from "../../src/kit/node.ts";
import { type Box, emptyBox, include } from "../../src/kit/path.ts";
import { apply } from "../../src/kit/spot.ts";
import { Stage } from "../../src/kit/stage.ts";
import { loadPictures } from "../canvas.ts";
import { muted } from "./quiet.ts";

const pieces = ["hand", "forearm", "upper arm", "body"];
/** The clips that show them, of each character. */
const arms: readonly (readonly RegExp[])[] = [
  [/^c_finger/, /^(hand|handcopy|handcopy2sss)$/, /^(Babyhand01|babyhand02)/, /^(c_body|swimdress0)/],
  [/^bpaw/, /^bhand1/, /^barm/, /^(bclbodycopy|Baby34Dresstop)/],
  [/^(mh2|hand_1|handcopydfgdfg|Symbol47|Symbol48)/, /^(mh1copy|mh3copy)/, /^mh[56]/, /^mh7/],
  [/^fhand/, /^dadhand/, /^dadl?arm/, /^dadbody/],
  [/^bro_side_baby_plam/, /^bro_side_baby_hand/, /^bro_side_baby_(arm1|2)$/, /^bro_side_baby_body/],
];

/** Pictures per pixel of the stage along each side. */
const zoom = 2;

/** The part of a piece that lies on the next one at least where they are joined. */
const least = 0.015;

/** Gaps are measured up to here. */
const farthest = 10;

/** Names the frames on which the pieces of an arm come apart or hardly touch. */
export async function openJoints(library: Library, names: readonly string[]): Promise<string[]> {
  const world: World = { library: muted(library), images: await loadPictures(library.names) };
  return names.flatMap((name) => {
    const wanted = library.get(name).kind === "clip" ? library.wants(name) : [];
    const hasArms = arms.some((arm) => arm.filter((piece) => wanted.some((shown) => piece.test(shown))).length > 1);
    if (!hasArms) return [];
    return [...gapsIn(world, name)].map(([joint, gaps]) => {
      const gap = Math.max(...gaps.values());
      const how = gap ? `up to ${gap.toFixed(1)} pixels from` : "hardly on";
      return `${name}: ${joint.replace(" on ", ` ${how} `)}, frames ${spans([...gaps.keys()])}`;
    });
  });
}

/** The open joints of a clip, and how wide they are on which frames. */
function gapsIn(world: World, name: string): Map<string, Map<number, number>> {
  const found = new Map<string, Map<number, number>>();
  const seen = new Map<string, number>();
  const stage = new Stage(world);
  const clip = createClip(world, name);
  stage.root.add(clip);
  for (let frame = 0; frame < clip.track.frames; frame++) {
    clip.gotoAndStop(frame);
    Clip.settle(stage.root);
    for (const { joint, piece, holders } of jointsOf(clip)) {
      const places = [piece, ...holders].map((child) => [nameOf(child), ...child.spot.matrix, frameOf(child)]);
      const gap = seen.get(places.join()) ?? Math.min(...holders.map((holder) => distance(piece, holder)));
      seen.set(places.join(), gap);
      if (gap < 0) continue;
      found.set(joint, (found.get(joint) ?? new Map()).set(frame, gap));
    }
  }
  return found;
}

/** "3-7, 12" */
function spans(frames: readonly number[]): string {
  const starts = frames.filter((frame) => !frames.includes(frame - 1));
  const ends = frames.filter((frame) => !frames.includes(frame + 1));
  return starts.map((start, index) => (start === ends[index] ? start : `${start}-${ends[index]}`)).join(", ");
}

/** Each piece that is there, with those of which one should hold it. */
function jointsOf({ children }: Clip) {
  const seen = children.filter((child) => child.visible && child.alpha > 0 && Number.isFinite(boxOf(child).left));
  return arms.flatMap((arm) =>
    arm.slice(1).flatMap((next, index) => {
      const holders = seen.filter((child) => next.test(nameOf(child)));
      const held = holders.length ? seen.filter((child) => arm[index].test(nameOf(child))) : [];
      return held.map((piece) => ({
        joint: `${pieces[index]} ${nameOf(piece)} on its ${pieces[index + 1]}`,
        piece,
        holders,
      }));
    }),
  );
}

/** How far two pieces are apart: 0 if they hardly touch, less if they are joined. */
function distance(one: Shown, other: Shown): number {
  const [box, far] = [boxRound(one), boxRound(other)];
  const apart = far.left > box.right || far.right < box.left || far.top > box.bottom || far.bottom < box.top;
  if (apart) return farthest;
  const width = Math.ceil((box.right - box.left) * zoom);
  const [here, there] = [painted(one, box, width), painted(other, box, width)];
  const shared = here.filter((seen, pixel) => seen && there[pixel]).length;
  if (!here.some(Boolean)) return -1;
  if (shared) return shared < least * here.filter(Boolean).length ? 0 : -1;
  const points = (seen: Uint8Array) =>
    Array.from(seen.keys())
      .filter((pixel) => seen[pixel])
      .map((pixel) => [pixel % width, Math.floor(pixel / width)]);
  const goals = points(there);
  let gap = farthest * zoom;
  for (const [x, y] of points(here)) for (const [u, v] of goals) gap = Math.min(gap, Math.hypot(u - x, v - y));
  return gap / zoom;
}

/** What an object covers where it stands, and some room on all sides. */
function boxRound(child: Shown): Box {
  const { left, top, right, bottom } = boxOf(child);
  const box = emptyBox();
  for (const x of [left, right]) {
    for (const y of [top, bottom]) {
      const corner = apply(child.spot.matrix, { x, y });
      include(box, corner.x - farthest / 2, corner.y - farthest / 2);
      include(box, corner.x + farthest / 2, corner.y + farthest / 2);
    }
  }
  return box;
}

/** Which pixels inside a box an object paints, row by row. */
function painted(child: Shown, { left, top, bottom }: Box, width: number): Uint8Array {
  const height = Math.ceil((bottom - top) * zoom);
  const context = createCanvas(width, height).getContext("2d");
  draw(context as unknown as Context, child, [zoom, 0, 0, zoom, -left * zoom, -top * zoom]);
  const { data } = context.getImageData(0, 0, width, height);
  return new Uint8Array(width * height).map((_, pixel) => (data[pixel * 4 + 3] > 100 ? 1 : 0));
}

import type { Clip } from "./clip.ts";
import type { Node, Picture, Shape } from "./node.ts";
import { type Box, pathBox } from "./path.ts";
import { apply, identity, type Matrix, multiply } from "./spot.ts";

const empty = (): Box => ({ left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity });

/** What an object covers as it stands now, in its own coordinates. Nothing drawn: an endless, empty box. */
export function boxOf(node: Node): Box {
  const box = empty();
  measure(node, identity, box);
  return box;
}

function measure(node: Node, matrix: Matrix, box: Box): void {
  if (node.kind === "clip") {
    for (const child of (node as Clip).children) {
      if (!child.visible || child.alpha <= 0) continue;
      const place = multiply(matrix, child.spot.matrix);
      measure(child, place, box);
      // Whether it is turned back depends on who holds it: there is room for both.
      if (child.upright) measure(child, multiply(place, [-1, 0, 0, 1, 0, 0]), box);
    }
  } else if (node.kind === "picture") {
    const { width, height } = (node as Picture).definition;
    include(box, matrix, { left: 0, top: 0, right: width, bottom: height });
  } else {
    for (const { d, stroke, width = 1 } of (node as Shape).definition.outlines) {
      const edge = stroke ? width / 2 : 0;
      const { left, top, right, bottom } = pathBox(d);
      include(box, matrix, { left: left - edge, top: top - edge, right: right + edge, bottom: bottom + edge });
    }
  }
}

function include(box: Box, matrix: Matrix, { left, top, right, bottom }: Box): void {
  for (const x of [left, right]) {
    for (const y of [top, bottom]) {
      const point = apply(matrix, { x, y });
      box.left = Math.min(box.left, point.x);
      box.right = Math.max(box.right, point.x);
      box.top = Math.min(box.top, point.y);
      box.bottom = Math.max(box.bottom, point.y);
    }
  }
}

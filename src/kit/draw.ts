import type { Clip } from "./clip.ts";
import type { Gradient, Outline } from "./definition.ts";
import { drawWithEffects } from "./effects.ts";
import type { Node, Picture, Shape } from "./node.ts";
import type { Matrix } from "./spot.ts";
import { newPath } from "./surface.ts";
import type { Cut } from "./track.ts";

export type Context = CanvasRenderingContext2D;

/** Draws an object and all that it holds; `a` to `f` lead from its parent's coordinates to the canvas. */
export function draw(context: Context, node: Node, [a, b, c, d, e, f]: Matrix, alpha = 1): void {
  paint(context, node, a, b, c, d, e, f, alpha);
}

function paint(
  context: Context,
  node: Node,
  a: number,
  b: number,
  c: number,
  d: number,
  e: number,
  f: number,
  above: number,
): void {
  const { matrix: m, alpha: own } = node.spot;
  const alpha = above * own;
  if (!node.visible || alpha <= 0) return;
  let na = a * m[0] + c * m[1];
  let nb = b * m[0] + d * m[1];
  const nc = a * m[2] + c * m[3];
  const nd = b * m[2] + d * m[3];
  const ne = a * m[4] + c * m[5] + e;
  const nf = b * m[4] + d * m[5] + f;
  if (node.upright && na * nd < nb * nc) [na, nb] = [-na, -nb];
  if (node.effects) {
    drawWithEffects(context, node, [na, nb, nc, nd, ne, nf], alpha);
  } else paintInside(context, node, na, nb, nc, nd, ne, nf, alpha);
}

/** Draws what an object shows, its own place already counted in. */
export function paintInside(
  context: Context,
  node: Node,
  a: number,
  b: number,
  c: number,
  d: number,
  e: number,
  f: number,
  alpha: number,
): void {
  if (node.kind === "clip") {
    let cut: Cut | undefined;
    for (const child of (node as Clip).children) {
      if (child.cut !== cut) {
        if (cut) context.restore();
        cut = child.cut;
        if (cut) clipTo(context, cut, a, b, c, d, e, f);
      }
      paint(context, child, a, b, c, d, e, f, alpha);
    }
    if (cut) context.restore();
    return;
  }
  if (node.kind === "picture") {
    const { image, definition } = node as Picture;
    if (!image) return;
    context.setTransform(a, b, c, d, e, f);
    if (context.globalAlpha !== alpha) context.globalAlpha = alpha;
    // A file may hold more pixels than the picture measures: backgrounds stay sharp on fine screens.
    context.drawImage(image, 0, 0, definition.width, definition.height);
    return;
  }
  context.setTransform(a, b, c, d, e, f);
  context.globalAlpha = alpha;
  for (const outline of (node as Shape).definition.outlines) paintOutline(context, outline);
}

function clipTo(context: Context, cut: Cut, a: number, b: number, c: number, d: number, e: number, f: number): void {
  context.save();
  context.setTransform(a, b, c, d, e, f);
  context.transform(...cut.matrix);
  context.clip(cut.path);
}

const paths = new Map<string, Path2D>();

export function pathOf(d: string): Path2D {
  let path = paths.get(d);
  if (!path) {
    path = newPath(d);
    paths.set(d, path);
  }
  return path;
}

function paintOutline(context: Context, { d, fill, stroke, width = 1, cap = "round", evenOdd }: Outline): void {
  const path = pathOf(d);
  if (fill) {
    context.fillStyle = typeof fill === "string" ? fill : gradientOf(context, fill);
    context.fill(path, evenOdd ? "evenodd" : "nonzero");
  }
  if (!stroke) return;
  context.strokeStyle = stroke;
  context.lineWidth = width;
  context.lineCap = cap;
  context.lineJoin = "round";
  context.stroke(path);
}

function gradientOf(context: Context, { line, circle, stops }: Gradient): CanvasGradient {
  const gradient = line
    ? context.createLinearGradient(...line)
    : context.createRadialGradient(circle![0], circle![1], 0, ...circle!);
  for (const [offset, colour] of stops) gradient.addColorStop(offset, colour);
  return gradient;
}

import type { Gradient, Outline } from "./definition.ts";
import { drawWithEffects } from "./effects.ts";
import type { Shown } from "./node.ts";
import { type Matrix, multiply } from "./spot.ts";
import { newPath } from "./surface.ts";
import type { Cut } from "./track.ts";

export type Context = CanvasRenderingContext2D;

/** What is to be drawn before all others, while a whole stage is drawn. */
let aloft: (() => void)[] | undefined;

/** Draws a whole stage: what flies over it comes last. */
export function drawStage(context: Context, root: Shown, matrix: Matrix): void {
  aloft = [];
  draw(context, root, matrix);
  const flying = aloft;
  aloft = undefined;
  for (const drawIt of flying) drawIt();
}

/** Draws an object and all that it holds; the matrix leads from its parent's coordinates to the canvas. */
export function draw(context: Context, node: Shown, above: Matrix, alpha = 1): void {
  const opacity = alpha * node.spot.alpha;
  if (!node.visible || node.unseen || opacity <= 0) return;
  if (node.aloft && aloft) {
    aloft.push(() => draw(context, node, above, alpha));
    return;
  }
  const place = multiply(above, node.late ?? node.spot.matrix);
  const matrix = node.upright ? upright(place) : place;
  if (node.effects) drawWithEffects(context, node, matrix, opacity);
  else drawInside(context, node, matrix, opacity);
}

/** Letters are turned back where something that holds them is mirrored. */
const upright = (matrix: Matrix): Matrix => {
  const [a, b, c, d, e, f] = matrix;
  return a * d < b * c ? [-a, -b, c, d, e, f] : matrix;
};

/** The same on a canvas of its own, where all has its place. */
export function drawApart(context: Context, node: Shown, matrix: Matrix): void {
  const flying = aloft;
  aloft = undefined;
  drawInside(context, node, matrix, 1);
  aloft = flying;
}

/** Draws what an object shows, its own place already counted in. */
function drawInside(context: Context, node: Shown, matrix: Matrix, alpha: number): void {
  if (node.kind === "clip") {
    drawChildren(context, node.children, matrix, alpha);
    return;
  }
  context.setTransform(matrix[0], matrix[1], matrix[2], matrix[3], matrix[4], matrix[5]);
  if (context.globalAlpha !== alpha) context.globalAlpha = alpha;
  if (node.kind === "picture") {
    const { image, definition } = node;
    // A file may hold more pixels than the picture measures: backgrounds stay sharp on fine screens.
    if (image) context.drawImage(image, 0, 0, definition.width, definition.height);
  } else for (const outline of node.definition.outlines) drawOutline(context, outline);
}

function drawChildren(context: Context, children: readonly Shown[], matrix: Matrix, alpha: number): void {
  let cut: Cut | undefined;
  for (const child of children) {
    if (child.cut !== cut) {
      if (cut) context.restore();
      cut = child.cut;
      if (cut) {
        context.save();
        context.setTransform(...multiply(matrix, cut.matrix));
        context.clip(cut.path);
      }
    }
    draw(context, child, matrix, alpha);
  }
  if (cut) context.restore();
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

function drawOutline(context: Context, { d, fill, stroke, width = 1, evenOdd }: Outline): void {
  const path = pathOf(d);
  if (fill) {
    context.fillStyle = typeof fill === "string" ? fill : gradientOf(context, fill);
    context.fill(path, evenOdd ? "evenodd" : "nonzero");
  }
  if (!stroke) return;
  context.strokeStyle = stroke;
  context.lineWidth = width;
  context.lineCap = "round";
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

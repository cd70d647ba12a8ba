import type { Shown } from "../../kit/node.ts";
import { apply, type Matrix, multiply, type Point } from "../../kit/spot.ts";
import { isIris } from "./cast.ts";

/** How far they go aside, up and down in their eyes. */
const [aside, along] = [3, 1.7];

/** Everybody's eyes follow what a child carries. */
export function gazing() {
  let eager = 0;
  let seen: Point = { x: 400, y: 240 };
  return {
    watch(thing: Point | undefined): void {
      eager += ((thing ? 1 : 0) - eager) * 0.25;
      if (eager < 0.01) eager = 0;
      if (thing) seen = { x: seen.x + (thing.x - seen.x) * 0.4, y: seen.y + (thing.y - seen.y) * 0.4 };
    },
    /** `above` leads from the eye to the scene. */
    turn(child: Shown, above: Matrix): void {
      if (!isIris(child)) return;
      child.late = eager ? multiply([1, 0, 0, 1, ...towards(seen, child, above)], child.spot.matrix) : undefined;
    },
  };

  function towards(thing: Point, child: Shown, above: Matrix): [number, number] {
    const { x, y } = apply(above, child.spot);
    const [right, down] = [thing.x - x, thing.y - y];
    const far = Math.max(60, Math.hypot(right, down));
    const [a, , , d] = above;
    return [(eager * aside * Math.sign(a) * right) / far, (eager * along * Math.sign(d) * down) / far];
  }
}

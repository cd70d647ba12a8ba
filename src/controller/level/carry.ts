import type { Clip } from "../../kit/clip.ts";
import type { Point } from "../../kit/spot.ts";
import { page } from "../../page/record.ts";
import { state } from "../state.ts";

/** The pointer takes a twin, and the guide hand shows where to bring it. */
export function take(twin: Clip, point: Point): void {
  if (hold(twin, point)) page.SetHand();
}

/** A twin follows every move of the pointer from now on, unless something is carried already. */
export function hold(twin: Clip, point: Point): boolean {
  if (state.dragObject) return false;
  state.dragObject = twin;
  twin.takesTaps = false;
  follow(point);
  return true;
}

/** What is carried goes where the pointer is. The scene lies on the stage as it is. */
export function follow({ x, y }: Point): void {
  if (!state.dragObject) return;
  state.dragObject.x = x;
  state.dragObject.y = y;
}

/** The pointer is free again; what it carried waits out of sight. */
export function putDown(): void {
  if (!state.dragObject) return;
  state.dragObject.x = -300;
  state.dragObject = undefined;
  state.showHand = true;
}

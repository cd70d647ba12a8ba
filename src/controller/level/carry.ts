import type { Clip } from "../../kit/clip.ts";
import type { Point } from "../../kit/spot.ts";
import { page } from "../../page/record.ts";
import { state } from "../state.ts";

/** The pointer takes a twin; it follows every move from now on. */
export function take(twin: Clip, point: Point): void {
  if (state.dragObject) return;
  state.dragObject = twin;
  twin.takesTaps = false;
  page.SetHand();
  follow(point);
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

import type { Point } from "../../kit/spot.ts";
import { page } from "../../page/record.ts";
import { moveTo } from "../../words/props.ts";
import { state } from "../state.ts";

/** Where there is a mouse, a big hand takes the cursor's place. After a touch it would stay behind. */
export function movePointerHand({ x, y }: Point, finger: boolean): void {
  if (page.isMobile || !state.showHand) return;
  const { bighand } = page.currentStep;
  if (finger) {
    bighand.visible = false;
    return;
  }
  moveTo(bighand, x, y);
  bighand.takesTaps = false;
  bighand.visible = true;
  page.hideMouse();
}

/** Until the pointer moves and may show it again. */
export function hidePointerHand(): void {
  const { bighand } = page.currentStep;
  bighand.visible = false;
  bighand.x = -500;
  state.showHand = false;
}

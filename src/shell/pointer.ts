import type { Pointer } from "../kit/pointer.ts";
import { stageSize } from "./scaling.ts";

/** Mouse, pen and fingers on the canvas become the stage's one pointer. */
export function followPointer(canvas: HTMLCanvasElement, pointer: Pointer): void {
  // The latest finger counts: a small child's other hand often rests on the screen.
  let leading: number | undefined;
  const onStage = ({ clientX, clientY }: PointerEvent) => {
    const box = canvas.getBoundingClientRect();
    const x = ((clientX - box.left) / box.width) * stageSize.width;
    const y = ((clientY - box.top) / box.height) * stageSize.height;
    return [x, y] as const;
  };
  const isOther = ({ pointerId, pointerType }: PointerEvent) =>
    pointerId !== leading && (leading !== undefined || pointerType === "touch");

  canvas.addEventListener("pointerdown", (event) => {
    if (event.button !== 0) return;
    leading = event.pointerId;
    pointer.finger = event.pointerType === "touch";
    // So the press is followed also where it leaves the stage.
    canvas.setPointerCapture(event.pointerId);
    pointer.press(...onStage(event));
  });
  canvas.addEventListener("pointermove", (event) => {
    if (isOther(event)) return;
    pointer.finger = event.pointerType === "touch";
    pointer.move(...onStage(event));
    canvas.parentElement!.style.cursor = pointer.cursor;
  });
  canvas.addEventListener("pointerup", (event) => {
    // A mouse tells it when its last button is let go, whichever that is.
    if (event.pointerId !== leading) return;
    leading = undefined;
    pointer.release(...onStage(event));
  });
  canvas.addEventListener("pointercancel", (event) => {
    if (event.pointerId !== leading) return;
    leading = undefined;
    pointer.cancel();
  });
}

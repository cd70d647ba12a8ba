import type { Pointer } from "../kit/pointer.ts";
import type { Point } from "../kit/spot.ts";
import { stageSize } from "./scaling.ts";

/** Page pixels that a finger slides and a hand that rests on the screen does not. */
const slide = 40;

/** A finger on the screen: where it was when the lead last changed, and whether it has slid since. */
interface Finger {
  at: Point;
  from: Point;
  slides: boolean;
}

/** Mouse, pen and fingers on the canvas become the stage's one pointer. */
export function followPointer(canvas: HTMLCanvasElement, pointer: Pointer): void {
  // The latest finger counts: a small child's other hand often rests on the screen. Where it comes down while a finger
  // drags something, that finger leads again as soon as it has gone on a little.
  let leading: number | undefined;
  const fingers = new Map<number, Finger>();
  const lead = (pointerId: number | undefined) => {
    leading = pointerId;
    for (const finger of fingers.values()) Object.assign(finger, { from: finger.at, slides: false });
  };
  const slides = (pointerId = -1) => fingers.get(pointerId)?.slides === true;
  const onStage = ({ clientX, clientY }: PointerEvent) => {
    const box = canvas.getBoundingClientRect();
    const x = ((clientX - box.left) / box.width) * stageSize.width;
    const y = ((clientY - box.top) / box.height) * stageSize.height;
    return [x, y] as const;
  };
  const isOther = ({ pointerId, pointerType }: PointerEvent) =>
    pointerId !== leading && (leading !== undefined || pointerType === "touch");

  canvas.addEventListener("pointerdown", (event) => {
    const { pointerId, clientX: x, clientY: y } = event;
    fingers.set(pointerId, { at: { x, y }, from: { x, y }, slides: false });
    lead(pointerId);
    pointer.finger = event.pointerType === "touch";
    // So the press is followed also where it leaves the stage.
    canvas.setPointerCapture(pointerId);
    pointer.press(...onStage(event));
  });
  canvas.addEventListener("pointermove", (event) => {
    const { pointerId, clientX: x, clientY: y } = event;
    const finger = fingers.get(pointerId);
    if (finger) {
      finger.at = { x, y };
      finger.slides ||= Math.hypot(x - finger.from.x, y - finger.from.y) >= slide;
    }
    if (isOther(event)) {
      if (!slides(pointerId) || slides(leading)) return;
      lead(pointerId);
    }
    pointer.finger = event.pointerType === "touch";
    pointer.move(...onStage(event));
    canvas.parentElement!.style.cursor = pointer.cursor;
  });
  // A mouse tells it when its last button is let go, whichever that is.
  const lift = (end: (event: PointerEvent) => void) => (event: PointerEvent) => {
    fingers.delete(event.pointerId);
    if (event.pointerId !== leading) return;
    lead(undefined);
    end(event);
  };
  canvas.addEventListener(
    "pointerup",
    lift((event) => pointer.release(...onStage(event))),
  );
  canvas.addEventListener(
    "pointercancel",
    lift(() => pointer.cancel()),
  );
}

import { pick } from "./hit.ts";
import type { Node } from "./node.ts";
import type { Stage } from "./stage.ts";

export interface PointerEvent {
  /** The topmost object at the pointer that takes taps. */
  target: Node;
  /** In pixels of the stage. */
  x: number;
  y: number;
}

export interface PointerEvents {
  press: PointerEvent;
  /** Pressed and released on the same object; or near the place, if it has moved away under the pointer or a finger has slipped off it. */
  click: PointerEvent;
  /** The pointer moves while this object is pressed. */
  pressmove: PointerEvent;
  over: PointerEvent;
  out: PointerEvent;
  /** On the stage's root only: every move, pressed or not. */
  move: PointerEvent;
  /** A press is over, wherever that is: told to what was pressed, before the click. */
  release: PointerEvent;
}

/** In pixels of the stage: who slips no further has tapped. */
const slip = { mouse: 12, finger: 50 };

/** Turns where the pointer is into what happens to objects. */
export class Pointer {
  x = 0;
  y = 0;
  /** A finger is nowhere between its touches; a mouse always points somewhere. */
  finger = false;
  private readonly stage: Stage;
  private pressed?: Node;
  private pressedAt = { x: 0, y: 0 };
  private under?: Node;

  constructor(stage: Stage) {
    this.stage = stage;
  }

  press(x: number, y: number): void {
    this.goTo(x, y);
    this.pressedAt = { x, y };
    this.pressed = this.find();
    if (this.pressed) this.pressed.emit("press", { target: this.pressed, x, y });
  }

  move(x: number, y: number): void {
    this.goTo(x, y);
    this.stage.root.emit("move", { target: this.stage.root, x, y });
    if (this.pressed) this.pressed.emit("pressmove", { target: this.pressed, x, y });
    else this.look();
  }

  release(x: number, y: number): void {
    this.goTo(x, y);
    const { pressed } = this;
    this.pressed = undefined;
    const target = pressed ?? this.stage.root;
    const slipped = Math.hypot(x - this.pressedAt.x, y - this.pressedAt.y);
    const isClick =
      pressed &&
      (this.find() === pressed || (slipped <= slip[this.finger ? "finger" : "mouse"] && this.canAnswer(pressed)));
    target.emit("release", { target, x, y });
    if (isClick) pressed.emit("click", { target: pressed, x, y });
  }

  /** The touch was taken away: no click comes of it. */
  cancel(): void {
    const { pressed, x, y } = this;
    this.pressed = undefined;
    pressed?.emit("release", { target: pressed, x, y });
  }

  /** The kind of cursor that the object under the pointer asks for. */
  get cursor(): string {
    for (let node = this.under; node; node = node.parent) if (node.cursor) return node.cursor;
    return "";
  }

  private look(): void {
    const before = this.under;
    this.under = this.find();
    if (before === this.under) return;
    const at = { x: this.x, y: this.y };
    before?.emit("out", { target: before, ...at });
    this.under?.emit("over", { target: this.under, ...at });
  }

  private goTo(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }

  private canAnswer(node: Node): boolean {
    if (node === this.stage.root) return true;
    return node.visible && node.takesTaps && node.parent !== undefined && this.canAnswer(node.parent);
  }

  private find(): Node | undefined {
    return pick(this.stage.root, { x: this.x, y: this.y });
  }
}

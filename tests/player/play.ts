import { page } from "../../src/page/record.ts";
import { nextTap } from "./child.ts";
import type { Room } from "./room.ts";

/** Ticks in which a child sees what is asked, and moves. */
const reaction = 12;
/** Longer than any scene between two requests. */
const patience = 24 * 90;

export type Tell = (tick: number, text: string) => void;

/** Plays a level to its end, by taps alone. Answers what was asked, in order. */
export function playLevel(room: Room, tell: Tell = () => {}): string[] {
  const before = room.finished;
  const asked: string[] = [];
  let waited = 0;
  let did = "";
  for (let now = 0; room.finished === before; now += reaction) {
    const intent = nextTap();
    if (intent) {
      const { x, y, request, does } = intent;
      if (asked.at(-1) !== request) {
        asked.push(request);
        waited = 0;
        tell(now, request);
      }
      if (did !== does) tell(now, `  ${does} at ${Math.round(x)},${Math.round(y)}`);
      did = does;
      room.tap(x, y);
    }
    waited += reaction;
    if (waited > patience) throw new Error(`The level stands still after "${asked.at(-1)}". ${whatAllDo()}`);
    room.tick(reaction);
  }
  return asked;
}

/** For the search after a fault. */
function whatAllDo(): string {
  const scene = page.currentStep;
  const people = ["pemmi1", "pemmi2", "pemmi3", "pemmi4", "mom", "mom1", "mom2", "mom3", "crib"] as const;
  return people
    .filter((name) => name in scene)
    .map((name) => `${name}: ${scene[name].currentLabel}`)
    .join(", ");
}

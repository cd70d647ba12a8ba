import { find } from "../../src/controller/level/places.ts";
import type { Place } from "../../src/controller/level/rules.ts";
import { boxOf } from "../../src/kit/bounds.ts";
import type { Clip } from "../../src/kit/clip.ts";
import type { Point } from "../../src/kit/spot.ts";
import type { Game } from "../../src/page/game.ts";
import { page } from "../../src/page/record.ts";
import type { ScenePart } from "../../src/page/scene.ts";
import { wishes } from "./wishes.ts";

export interface Intent extends Point {
  /** What the child is asked for, or the screen that it sees. */
  sees: string;
  does: string;
}

/** On the way to a level: the button that leads on. */
const buttons: Record<string, string> = {
  Welcome: "BtnPlay",
  InstructionScreen: "BtnBack",
  CreditScreen: "BtnBack",
  LevelInstruction: "BtnStart",
  YouWinScreen: "BtnPlayAgain",
};

/** The screen that lies in front. */
export const inFront = ({ root }: Game) => root.children.at(-1) as Clip;

/** Looks at the game as a child does, and says where it would tap next. Nothing is asked: it waits. */
export function nextTap(game: Game): Intent | undefined {
  const screen = inFront(game);
  const { name } = screen.track;
  if (name === "Levelup") return { ...middleOf(screen.part("mc").part("BtnReplay")), sees: name, does: "plays again" };
  const button = buttons[name];
  if (button) return { ...middleOf(screen.part(button)), sees: name, does: `taps ${button}` };
  const holds = carried();
  for (const bubble of ["hint", "mhint"] as const) {
    const request = page.currentStep[bubble].part("hint").currentLabel ?? "";
    const wish = wishes[page.currentLevel][bubble][request];
    // Whoever is carried has stopped asking; the child remembers.
    if (!wish || !(isUp(page.currentStep[bubble]) || (holds && remembered === request))) continue;
    remembered = request;
    const place = holds ? wish.bring : wish.tap;
    const object = place && find(page.currentStep, place);
    if (!object) continue;
    const sees = `${bubble === "hint" ? "Pemmi" : "Her mother"} asks ${request}`;
    return { ...middleOf(object), sees, does: holds ? `brings ${holds.slice(1)} to ${place}` : `taps ${place}` };
  }
  return undefined;
}

let remembered = "";

const isOnStage = ({ x, y }: Clip) => x > 0 && x < 800 && y > 0 && y < 480;
const isUp = (bubble: Clip) => bubble.visible && bubble.currentLabel === "end" && isOnStage(bubble);

/** What the child has in its hand. */
function carried(): ScenePart | undefined {
  const twinOf = (place: Place) => `D${place}` as ScenePart;
  const all = Object.values(wishes[page.currentLevel]).flatMap((bubble) => Object.values(bubble));
  const twins = ["Dbaby", "Dkobbi", ...all.map(({ tap }) => twinOf(tap))] as ScenePart[];
  return twins.find((name) => {
    const twin = find(page.currentStep, name);
    return twin && isOnStage(twin);
  });
}

/** The middle of what is drawn, as far as it lies on the stage. */
export function middleOf(object: Clip): Point {
  const { left, top, right, bottom } = boxOf(object);
  const { x, y } = object.toStage({ x: (left + right) / 2, y: (top + bottom) / 2 });
  return { x: Math.min(Math.max(x, 2), 798), y: Math.min(Math.max(y, 2), 478) };
}

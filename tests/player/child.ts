import { find } from "../../src/controller/level/places.ts";
import type { Place } from "../../src/controller/level/rules.ts";
import { boxOf } from "../../src/kit/bounds.ts";
import type { Clip } from "../../src/kit/clip.ts";
import type { Point } from "../../src/kit/spot.ts";
import { page } from "../../src/page/record.ts";
import type { ScenePart } from "../../src/page/scene.ts";
import { wishes } from "./wishes.ts";

export interface Intent extends Point {
  /** What is asked, and what the child is about to do. */
  request: string;
  does: string;
}

/** Looks at the level as a child does, and says where it would tap next. Nothing is asked: it waits. */
export function nextTap(): Intent | undefined {
  const scene = page.currentStep;
  if (!scene) return undefined;
  for (const name of ["hint", "mhint"] as const) {
    const bubble = scene[name];
    const request = bubble.part("hint").currentLabel ?? "";
    const wish = wishes[page.currentLevel][name][request];
    const holds = carried();
    // While somebody is carried the child remembers what was asked.
    const seen = bubble.visible && bubble.currentLabel === "end" && isOnStage(bubble);
    if (!wish || !(seen || (holds === "Dbaby" && remembered === request))) continue;
    remembered = request;
    const place = holds ? wish.bring : wish.tap;
    if (!place) continue;
    const does = holds ? `brings ${holds.slice(1)} to ${place}` : `taps ${place}`;
    return { ...middleOf(place), request: `${name === "hint" ? "Pemmi" : "Her mother"} asks ${request}`, does };
  }
  return undefined;
}

let remembered = "";

function carried(): ScenePart | undefined {
  const twins = Object.values(wishes[page.currentLevel])
    .flatMap((bubble) => Object.values(bubble))
    .map(({ tap }) => `D${tap}` as ScenePart);
  return (["Dbaby", "Dkobbi", ...twins] as ScenePart[]).find((name) => {
    const twin = find(page.currentStep, name);
    return twin && isOnStage(twin);
  });
}

const isOnStage = ({ x, y }: Clip) => x > 0 && x < 800 && y > 0 && y < 480;

/** Where the picture of something lies, as far as it can be seen. */
function middleOf(place: Place): Point {
  const object = find(page.currentStep, place);
  if (!object) throw new Error(`The child looks for "${place}" and can't find it`);
  const { left, top, right, bottom } = boxOf(object);
  const { x, y } = object.toStage({ x: (left + right) / 2, y: (top + bottom) / 2 });
  return { x: Math.min(Math.max(x, 2), 798), y: Math.min(Math.max(y, 2), 478) };
}

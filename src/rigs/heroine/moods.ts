import type { ClipDefinition, Script } from "../../kit/definition.ts";
import type { Figure, Part, Pose } from "../../words/figure.ts";
import { bobbing, breathing, sobbing, sobbingMouth } from "./moves.ts";

const mouth = (still: number) => ({ shows: "Babymouth01", still });

export interface InMoods extends Omit<Pose<string>, "frames" | "sway"> {
  /** Happens on every frame: so she shows at once what she has just been given. */
  always?: Script;
  /** What she wears or holds, and the part of her with which it moves. */
  along?: Readonly<Record<string, keyof typeof breathing.moves>>;
  /** Her eyes when she is tense, and when she sobs. */
  tense?: Part;
  sobbing?: Part;
  /** How she heaves then, if she does not stand. */
  heaves?: typeof sobbing;
}

/** One look of hers in three moods: calm, tense and sobbing. */
export function inMoods(
  figure: Figure<string>,
  { along = {}, always, tense, sobbing: sobs, heaves = sobbing, parts, ...look }: InMoods = {},
) {
  const pose = (frames: number, sway: typeof breathing, mood: Pose<string>["parts"]): ClipDefinition => {
    const others = Object.entries(along).map(([part, leader]) => [part, sway.moves[leader]]);
    const moves = { ...sway.moves, ...Object.fromEntries(others) };
    const scripts = always && Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, always]));
    return figure.pose({ scripts, ...look, frames, parts: { ...parts, ...mood }, sway: { ...sway, moves } });
  };
  return [
    pose(25, breathing, { mouth: mouth(1) }),
    pose(25, bobbing, { mouth: mouth(0), eyes: tense ?? "Pemmi4st4tense" }),
    pose(19, heaves, { mouth: { ...mouth(0), scale: sobbingMouth }, eyes: sobs ?? "Pemmi5crysobing" }),
  ] as const;
}

import { at, type ClipDefinition } from "../../../kit/definition.ts";
import { seatedHeroine } from "../../../rigs/heroine.ts";
import { bobbing, breathing, heaving, sobbingMouth } from "../../../rigs/heroine-moves.ts";
import { type Figure, figure, type Part, type Pose } from "../../../words/figure.ts";

const { rightHand, rightForearm, leftHand, leftForearm, ...others } = seatedHeroine.slots;
const onChair = figure({ rightHand, rightForearm, leftHand, leftForearm, ...others });

/** On the bath chair, with drops on her from the shower. What she lifts is before her face. */
export const wetOnChair = onChair.with({ face: { still: "wet" }, torso: "c_bodycopy3S" });

/** Without any. */
export const dryOnChair = onChair.with({ face: "Babyface1copy", torso: "c_body" });

/** The middle of her lap, from which foam is placed. */
export const lap = { x: 0, y: 85 };

const mouth = (still: number) => ({ shows: "Babymouth01", still });
const oneBlink: Part = [{ shows: "Babycrysobing", follows: 0, once: true }, at(9, { still: 0 })];

interface Look extends Omit<Pose<string>, "frames" | "sway"> {
  /** What she holds goes up and down with her hands. */
  held?: string;
  /** Her eyes when she sobs, if they do not blink once with each sob. */
  sobbing?: Part;
}

/** One look of hers in three moods: calm, tense and sobbing. */
export function inMoods(figure: Figure<string>, { held, sobbing = oneBlink, parts, ...look }: Look) {
  const pose = (frames: number, sway: typeof breathing, mood: Pose<string>["parts"]): ClipDefinition => {
    const moves = held ? { ...sway.moves, [held]: sway.moves.leftHand } : sway.moves;
    return figure.pose({ ...look, frames, parts: { ...parts, ...mood }, sway: { ...sway, moves } });
  };
  return [
    pose(25, breathing, { mouth: mouth(1) }),
    pose(25, bobbing, { mouth: mouth(0), eyes: "Babyst4tense" }),
    pose(19, heaving, { mouth: { ...mouth(0), scale: sobbingMouth }, eyes: sobbing }),
  ] as const;
}

import { clip, type Look, layer } from "../kit/definition.ts";
import { answersAsOne } from "../words/props.ts";
import { stop, together } from "../words/scripts.ts";
import { stateClip } from "../words/states.ts";

/** A round button. It shrinks towards its origin when it is pressed. */
const roundButton = (icon: string, place: Look, bounds?: readonly [number, number, number, number]) =>
  clip({ bounds, layers: [layer(icon, place)], scripts: { 0: answersAsOne } });

/** Play again. */
export const Symbol20 = roundButton("b7g", { x: -62, y: -62, scale: 0.564 });
/** Play. */
export const Symbol21 = roundButton("b1a", { x: -83.5, y: -83.5, scale: 0.759 });
/** Settings. The buttons that rise from behind it are as far apart as it is high. */
export const Symbol22 = roundButton("b3c", { x: -52.4, y: -52.4, scale: 0.443 }, [-52.4, -52.4, 97.4, 97.4]);
/** How to play. */
export const Symbol23 = roundButton("b2b", { x: -38.2, y: -38.2, scale: 0.348 });
/** Credits. */
export const Symbol24 = roundButton("b4d", { x: -38.2, y: -38.2, scale: 0.348 });
/** Back, from how to play. */
export const Symbol26 = roundButton("b10j", { x: -48.8, y: -46.2, scale: 0.37 });
/** Home. */
export const Symbol27 = roundButton("b8h", { x: -52.9, y: -77, scale: 0.509 });
/** Play the level once more. */
export const Symbol28 = roundButton("b6f", { x: -109.9, y: -30.9, scale: 0.523 });

const arrow = (x: number, y: number) =>
  stateClip({
    states: [{ label: "locked", shows: [layer("b9i", { x, y, scale: 0.503 })] }, { label: "unlocked" }],
    scripts: { 0: answersAsOne },
  });

/** An arrow: on to the next level, and mirrored, back from the credits. */
export const Symbol25 = arrow(-43.8, -23.8);
/** The same about its middle: start the level. */
export const Symbol25copy = arrow(-55.3, -55.3);

/** The sound switch. The rules show one of its faces: sound on, or off. */
export const soundBT = clip({
  layers: [
    layer("Symbol175", { name: "s1", x: -0.1, y: -0.1, scale: 1.056, pivot: [-0.1, -0.1] }),
    layer("Symbol176", { name: "s2", x: -0.1, y: -0.2, scale: 1.071, pivot: [-0.1, -0.2] }),
  ],
  scripts: together({ 0: stop }, { 0: answersAsOne }),
});

/** The padlock on the way to the next level, shut until it is opened. */
export const MC_Lock_Next = stateClip({
  states: [{ label: "lock", shows: [layer("MC_Lock", { x: -14, y: -17.2, scale: 0.5 })] }, { label: "unlock" }],
});

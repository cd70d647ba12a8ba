import {
  at,
  type ClipDefinition,
  clip,
  gone,
  type Layer,
  layer,
  type ShapeDefinition,
  shape,
  to,
} from "../../kit/definition.ts";
import { drawings, shownOn } from "../../words/drawings.ts";
import { bareHeroine, shodHeroine } from "./dressed.ts";
import { type Stance, stands, standsBare } from "./stance.ts";

const strand = (d: string) => ({ d, stroke: "rgba(214,138,28,0.5)", width: 2.4 });
const combedHair: ShapeDefinition = shape(
  {
    d: "M0 -91C60 -91 97 -45 97 15C98 50 99 84 84 103C66 112 50 110 42 104C28 114 -28 114 -42 104C-50 110 -66 112 -84 103C-99 84 -98 50 -97 15C-97 -45 -60 -91 0 -91Z",
    fill: {
      line: [0, -91, 0, 110],
      stops: [
        [0, "#ffe38c"],
        [0.45, "#ffcf52"],
        [1, "#f2a32d"],
      ],
    },
  },
  strand("M2 -86C-30 -60 -50 0 -44 100"),
  strand("M4 -86C-8 -50 -16 10 -14 104"),
  strand("M6 -86C14 -50 16 10 14 104"),
  strand("M8 -86C40 -60 50 0 44 100"),
  strand("M-10 -84C-60 -66 -80 -10 -78 80"),
  strand("M14 -84C62 -66 80 -10 78 80"),
  { d: "M-72 -24C-64 -48 -46 -66 -24 -73", stroke: "#fff3cf", width: 7 },
);

/** Her head from behind: her hair alone, and with the crown on it. */
export const hairFromBehind = drawings(2, {
  0: [layer(combedHair)],
  1: [layer(combedHair), layer("_360", { x: -50, y: -120.3, scale: 0.72 })],
});

/** On tiptoe, her arms out and her skirt flying: so she starts and ends her turn. */
export const onTiptoe: Stance = {
  hip: [0, -8],
  left: { wrist: [-122, 18] },
  right: { wrist: [122, 18] },
  rightLeg: { knee: [22, -34], ankle: [-20, -44], foot: 24 },
  skirt: [1.18, 0.94],
};
const [bare, shod] = [standsBare(onTiptoe), stands(onTiptoe)];
const withoutFace = { eyes: null, mouth: null } as const;
const plainDress = { shows: "swimdress01copy4rytr", still: 0 } as const;

/** In her new dress, from the front and from behind. */
export const twirlsInDress = bareHeroine.pose({
  parts: { ...bare, face: { ...bare.face, still: 0 }, dress: { ...bare.dress, ...plainDress } },
});
export const twirlsInDressBehind = bareHeroine.pose({
  parts: {
    ...bare,
    ...withoutFace,
    face: { ...bare.face, shows: "hairFromBehind", still: 0 },
    dress: { ...bare.dress, ...plainDress },
  },
});

/** With all that she has put on. */
export const twirlsInCrown = shodHeroine.pose({ parts: { ...shod, dress: { ...shod.dress, still: "withnecklase" } } });
export const twirlsInCrownBehind = shodHeroine.pose({
  parts: {
    ...shod,
    ...withoutFace,
    face: { ...shod.face, shows: "hairFromBehind", still: 1 },
    dress: { ...shod.dress, ...plainDress },
  },
});

/** How many frames a turn takes. */
export const turnFrames = 9;

const arc = (wide: number, high: number) => `M${-wide} 0A${wide} ${high} 0 0 0 ${wide} 0`;
const light = { stroke: "rgba(255,255,255,0.85)", width: 7 };

/** A ribbon of light that her turn leaves in the air. */
const trail: readonly Layer[] = [
  layer(
    shape({ d: arc(118, 26), ...light }),
    { x: 0, y: 96, scale: [0.5, 1], alpha: 0 },
    to(4, { scale: 1, alpha: 1 }),
    to(8, { y: 78, scale: [1.1, 0.8], alpha: 0 }),
  ),
  layer(
    shape({ d: arc(100, 20), ...light, stroke: "rgba(255,212,84,0.9)" }),
    { x: 0, y: 150, scale: [0.5, 1], alpha: 0 },
    to(5, { y: 138, scale: 1, alpha: 1 }),
    to(8, { y: 128, scale: [1.1, 0.8], alpha: 0 }),
  ),
];

/** Once round, up on her toes. She is never as thin as paper. */
function turning(front: string, behind: string) {
  const turns = Array.from({ length: turnFrames }, (_, frame) => Math.cos((2 * Math.PI * (frame + 0.5)) / turnFrames));
  const seen = (shows: string, isSeen: (wide: number) => boolean): Layer => ({
    shows,
    keys: turns.map((wide, frame) =>
      isSeen(wide) ? at(frame, { scale: [Math.sign(wide) * Math.max(0.64, Math.abs(wide)), 1] }) : gone(frame),
    ),
  });
  return clip({
    frames: turnFrames,
    layers: () => [...trail, seen(front, (wide) => wide > 0), seen(behind, (wide) => wide <= 0)],
  });
}

/** She turns round once in her new dress. */
export const dressTwirl = turning("twirlsInDress", "twirlsInDressBehind");
/** She turns round once, a star from crown to shoes. */
export const starTwirl = turning("twirlsInCrown", "twirlsInCrownBehind");

/** The same pose, but after a frame she turns round once: on that frame and when she is back she should be `onTiptoe`. */
export function turnsRound(pose: ClipDefinition, twirl: "dressTwirl" | "starTwirl", after: number): ClipDefinition {
  const { frames } = pose;
  const back = after + turnFrames + 1;
  return {
    ...pose,
    get layers() {
      const stretches = [
        [0, after],
        [back, frames - 1],
      ] as const;
      const parts = pose.layers.map((part) => (part.slot ? shownOn(part, stretches, frames) : part));
      return [layer(twirl, at(after + 1, {}), gone(back)), ...parts];
    },
  };
}

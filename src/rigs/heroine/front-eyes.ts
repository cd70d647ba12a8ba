import {
  at,
  type ClipDefinition,
  clip,
  gone,
  type Key,
  type Layer,
  type Look,
  layer,
  type Mask,
} from "../../kit/definition.ts";
import { shownOn } from "../../words/drawings.ts";
import type { Point } from "../../words/look.ts";
import { circle } from "../../words/outlines.ts";

/** Both openings of the heroine's eyes: what lies under the lids' edges shows only inside. */
const eyeOpenings = circle(-27.4, 6.9, 13.2, 12.2) + circle(21.1, 6.9, 13.2, 12.2);

export interface FrontEyes {
  frames?: number;
  /** The pair of brows, where it rests, and where it goes with the half-closed and the closed lids. */
  brows: readonly [string, ...Point];
  dips?: readonly [Look, Look];
  /** The frames on which the lids are half closed, closed and open again. */
  blinks?: readonly [number, number, number] | false;
  /** Where the irises stand, if not straight ahead; `turned` if the right one is mirrored as well. */
  irises?: { left: Point; right: Point; turned?: boolean };
  /** Or a clip that shows both. */
  irisPair?: readonly [string, ...Point];
  /** A clip with both lower lash lines, if they are not the rig's own; false: the irises bring theirs. */
  lashes?: readonly [string, ...Point] | false;
  /** After the blink she looks to one side and to the other. */
  glances?: boolean;
  /** The irises stay inside the openings: always, or from this frame on. */
  maskFrom?: number;
  /** How the lids swell while they close. */
  lids?: { left?: readonly [Look, Look, Look]; right?: readonly [Look, Look, Look] };
  tears?: boolean;
  /** Her cheeks push the lower lids up, and she blinks for joy. */
  laughs?: boolean;
  /** The only frames on which anything shows: from, to. */
  only?: readonly Point[];
}

const lid = {
  left: { x: -30.6, y: 4.5, scale: 0.678, skew: [0.8, 0.2] },
  right: { x: 24, y: 4.5, scale: 0.678, skew: [-0.8, 179.8] },
} as const;

const lash = {
  left: { x: -37.6, y: 17.3, scale: [0.226, 0.231], turn: 1.9 },
  right: { x: 31.1, y: 17.3, scale: [0.226, 0.231], skew: [-1.9, 178.1] },
} as const;
export const lashLines = [layer("_21", lash.left), layer("_21", lash.right)];

/** A drawing for the eye at the viewer's left, and the same on the other one. */
const onBothEyes = (drawn: string, keys = (look: Look): [Key, ...Key[]] => [at(0, look)]): Layer[] =>
  [{}, { x: -6.4, skew: [0, 180] } as const].map((look) => layer(drawn, ...keys(look)));

/** How far the irises go on a frame: left, right. */
const glance: readonly (readonly [number, number, number])[] = [
  [16, -2.1, -2.4],
  [19, -3.7, -4.8],
  [29, -2.1, -2.4],
  [32, 0, 0],
  [42, 2.4, 3],
  [46, 5.4, 5],
  [57, 2.4, 3],
  [60, 0, 0],
];

const told = new WeakMap<ClipDefinition, FrontEyes>();

/** The same eyes as she laughs. */
export const laughing = (eyes: ClipDefinition) => frontEyes({ ...told.get(eyes), laughs: true } as FrontEyes);

/** The heroine's two eyes, seen from the front: they blink soon after the start of each loop. */
export function frontEyes(eyes: FrontEyes): ClipDefinition {
  const { frames = eyes.glances ? 73 : 40, maskFrom = eyes.glances ? 16 : undefined, only } = eyes;
  const layers = () => {
    const mask = maskFrom === undefined ? undefined : maskOf(maskFrom);
    const all = [
      ...(eyes.tears ? tears : []),
      browLayer(eyes),
      ...lidLayers(eyes),
      ...(eyes.laughs ? onBothEyes("raisedLid") : lashLayers(eyes)),
      ...irisLayers(eyes).map((iris) => ({ ...iris, mask })),
      layer("_16", { x: -47.7, y: -13.6, scale: 0.354 }),
      layer("_16", { x: 41.3, y: -13.8, scale: 0.354, skew: [0, 180] }),
    ];
    return only ? all.map((child) => shownOn(child, only, frames)) : all;
  };
  const definition = clip({ frames, layers });
  told.set(definition, eyes);
  return definition;
}

const tears = [
  layer("teardrop", { x: -28.2, y: 20.5, scale: 0.72 }),
  layer("teardrop", { x: 22.1, y: 20.4, scale: 0.72, skew: [0, 180] }),
];

const maskOf = (from: number): Mask => ({ keys: [{ frame: from, d: eyeOpenings }] });

const blinkOf = ({ blinks = [4, 7, 10] }: FrontEyes): readonly number[] => blinks || [];

const blinkKeys = (eyes: FrontEyes, looks: readonly [Look, Look, Look]): Key[] =>
  blinkOf(eyes).map((frame, step) => at(frame, looks[step]));

function browLayer(eyes: FrontEyes): Layer {
  const [shows, x, y] = eyes.brows;
  const rest = { x, y: eyes.laughs ? y - 3 : y };
  const [half, closed] = eyes.dips ?? [rest, rest];
  return layer(shows, rest, ...blinkKeys(eyes, [half, closed, rest]));
}

function lidLayers(eyes: FrontEyes): Layer[] {
  const [, shut, open] = blinkOf(eyes);
  if (eyes.laughs && open) {
    const lids = lidLayers({ ...eyes, laughs: false });
    const others = lids.map((child) => ({
      ...child,
      keys: child.keys.map((key) => (key.frame === shut ? gone(shut) : key)),
    }));
    return [...onBothEyes("shutForJoy", (look) => [at(shut, look), gone(open)]), ...others];
  }
  return (["left", "right"] as const).map((side) => {
    const [open, half, closed] = eyes.lids?.[side] ?? [{}, {}, {}];
    const rest: Look = { ...lid[side], ...open };
    return layer(
      "Eyelid",
      { ...rest, still: 0 },
      ...blinkKeys(eyes, [
        { ...rest, ...half, still: 1 },
        { ...rest, ...closed, still: 2 },
        { ...rest, still: 0 },
      ]),
    );
  });
}

function lashLayers({ lashes }: FrontEyes): readonly Layer[] {
  if (lashes === false) return [];
  if (!lashes) return lashLines;
  const [shows, x, y] = lashes;
  return [layer(shows, { x, y })];
}

function irisLayers({ irises, irisPair, glances }: FrontEyes): Layer[] {
  if (irisPair) return [layer(irisPair[0], { x: irisPair[1], y: irisPair[2] })];
  const { left, right, turned } = irises ?? { left: [-18.3, -0.3], right: [11.8, -0.3] };
  const steps = glances ? glance : [];
  return [
    iris(
      left,
      true,
      steps.map(([frame, x]) => at(frame, { x: left[0] + x })),
    ),
    iris(
      right,
      turned,
      steps.map(([frame, , x]) => at(frame, { x: right[0] + x })),
    ),
  ];
}

const iris = ([x, y]: Point, mirrored: boolean | undefined, keys: Key[]) =>
  layer("_52", { x, y, scale: 0.434, skew: [0, mirrored ? 180 : 0] }, ...keys);

import type { Layer } from "../kit/definition.ts";

/** Which drawing of a mouth a pose holds, if it is a clip of several. */
type Mouth = readonly [clip: string, still?: number | string];

/**
 * Eyes laugh with a mouth that laughs from a pose's first frame to its last: answers which clip they then show.
 * For `goesWith` of a figure's eyes.
 */
export function laughingWith(mouths: readonly Mouth[], asTheyLaugh: Readonly<Record<string, string>>) {
  return (eyes: string, parts: readonly Layer[]): string => {
    const mouth = parts.find(({ slot }) => slot === "mouth");
    return (mouth && laughs(mouth, mouths) && asTheyLaugh[eyes]) || eyes;
  };
}

function laughs({ shows, keys }: Layer, mouths: readonly Mouth[]): boolean {
  let [clip, still]: [Layer["shows"], Mouth[1]] = [shows, undefined];
  return keys.every(({ look }) => {
    clip = look?.shows ?? clip;
    if (look?.still !== undefined) still = look.still;
    if (look?.follows !== undefined || look?.plays) still = undefined;
    return mouths.some(([laughing, held]) => clip === laughing && (held === undefined || held === still));
  });
}

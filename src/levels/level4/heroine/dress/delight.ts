import { at, type ClipDefinition, type Key, type Layer, type Look, type Script } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { playSound } from "../../../../page/sound.ts";
import { breathing } from "../../../../rigs/heroine/moves.ts";
import type { Figure, Pose } from "../../../../words/figure.ts";
import { type Sway, through } from "../../../../words/sway.ts";

/** What she does with something new on her. Its frames count from its start; then, and at its end, she stands calmly. */
export interface Delight {
  frames: number;
  stops: readonly (readonly [frame: number, looks: Partial<Record<string, Look>>, ease?: number])[];
  eyes?: readonly Key[];
  mouth?: readonly Key[];
  /** What one hears of her. */
  sound?: string;
  /** What lies over her meanwhile. */
  front?: readonly Layer[];
}

interface Calm extends Pick<Pose<string>, "names"> {
  eyes?: string;
  /** Happens on every frame. */
  always?: Script;
}

/** The first frame after those on which she is calm. */
export const firstDelight = 26;

/** She stands calmly, until `page.justPut` names what she has just put on: that has a moment of its own. */
export function delighted(
  figure: Figure<string>,
  { names, always, eyes = "Pemmi1Eyefrontblink" }: Calm,
  moments: Readonly<Record<string, Delight>>,
): ClipDefinition {
  const rest = figure.places(...Object.keys(figure.slots));
  const labels: Record<string, number> = {};
  const sway: Sway<string>[] = [breathing];
  const [looks, mouths, front]: [Key[], Key[], Layer[]] = [[], [], []];
  const ends = [firstDelight - 1];
  const sounds: Record<number, string | undefined> = {};
  for (const [label, moment] of Object.entries(moments)) {
    const from = ends.at(-1)! + 1;
    const last = from + moment.frames - 1;
    const later = (key: Key): Key => ({ ...key, frame: key.frame + from });
    const stops = moment.stops.map(([frame, stands, ease]) => [frame + from, stands, ease] as const);
    labels[label] = from;
    sounds[from + 2] = moment.sound;
    sway.push(...through([from, rest], ...stops, [last, rest]));
    looks.push(...(moment.eyes ?? []).map(later), at(last, { shows: eyes, plays: true }));
    mouths.push(...(moment.mouth ?? [at(3, { still: 7 })]).map(later), at(last, { still: 1 }));
    front.push(
      ...(moment.front ?? []).map((child) => ({ ...child, keys: [...child.keys.map(later), { frame: last }] })),
    );
    ends.push(last + 1);
  }
  const frames = ends.at(-1)! + 1;
  const script =
    (frame: number): Script =>
    (clip) => {
      always?.(clip);
      const sound = sounds[frame];
      if (sound) playSound(sound);
      const { justPut } = page;
      page.justPut = "";
      if (justPut) clip.gotoAndPlay(justPut);
      else if (ends.includes(frame)) clip.gotoAndPlay(0);
    };
  return figure.pose({
    frames,
    labels,
    names,
    front,
    parts: { eyes: [{ shows: eyes }, ...looks], mouth: [{ still: 1 }, ...mouths] },
    sway,
    scripts: Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, script(frame)])),
  });
}

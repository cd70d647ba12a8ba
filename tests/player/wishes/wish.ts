import type { Place } from "../../../src/controller/engine/rules.ts";

/** Something that a child sees: a part of the scene, or a clip that is shown somewhere in it, by its library name. */
export type Seen = Place | { clip: string };

/**
 * What a picture in a bubble means to a child: what to tap or take, where to bring it, what to rub. Where there are
 * several places it tries one after the other. While a guide hand is shown, the child taps where its finger points.
 */
export interface Wish {
  tap?: Seen | readonly Seen[];
  bring?: Seen | readonly Seen[];
  rub?: Seen | readonly Seen[];
}

export type Wishes = Readonly<Record<"hint" | "mhint", Readonly<Record<string, Wish>>>>;

/** Things that all belong to one place. */
export const things = (to: Seen, wishes: Readonly<Record<string, Seen>>): Record<string, Wish> =>
  Object.fromEntries(Object.entries(wishes).map(([request, tap]) => [request, { tap, bring: to }]));

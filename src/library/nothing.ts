import { clip } from "../kit/definition.ts";

/** Stands where a hand could be shown; shows nothing and takes no taps. */
export const bighandcursorcopy_1 = clip({
  frames: 5,
  scripts: {
    0: (nothing) => {
      nothing.stop();
      nothing.partsTakeTaps = false;
    },
  },
});

/** Keeps the place of a face that is turned away. */
export const babyface = clip({});

import { clip } from "../kit/definition.ts";
import { page } from "../page/record.ts";

/** The whole game: its first frame starts the rules, which put one screen or level after another on it. */
export const Lavendip_latest1 = clip({
  scripts: {
    0: (clip) => {
      clip.stop();
      page.startController();
    },
  },
});

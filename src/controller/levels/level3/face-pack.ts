import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { pemmiDoes, thing } from "../../engine/effects.ts";
import { motherAsks, pemmiAsks, type Step } from "../../engine/steps.ts";

/** On the bath chair: a face pack, with cucumber on her eyes. */
export const facePack: readonly Step[] = [
  pemmiAsks("h_brush", {
    hand: 3,
    take: thing("brush"),
    bring: {
      on: "facepack",
      hand: 4,
      then: ({ facepack }) => {
        facepack.gotoAndStop(1);
        pemmiWaits("normal");
      },
    },
  }),
  // The brush is in the child's hand again.
  pemmiAsks("h_askbrush", {
    bring: { carried: "Dbrush", on: "pemmi2.pemmihit", hand: 5, then: () => pemmiDoes("facepack") },
  }),
  pemmiAsks("h_cucumber", {
    hand: 6,
    take: { ...thing("cucumber"), taken: 1 },
    bring: {
      on: "pemmi2.pemmihit",
      hand: 5,
      then: ({ clock }) => {
        pemmiDoes("Expnormalcucumber");
        clock.visible = true;
        clock.part("clock1").gotoAndPlay(1);
        page.clockSND = playSound("ClockSound", -1);
      },
    },
  }),
  motherAsks("h_removeslice", {
    hand: 5,
    tap: { on: "pemmihit", then: () => pemmiDoes("removeslice") },
  }),
  pemmiAsks("h_wipe", {
    hand: 7,
    take: thing("wipe"),
    bring: { on: "pemmi2.pemmihit", hand: 5, then: () => pemmiDoes("wipeface") },
  }),
];

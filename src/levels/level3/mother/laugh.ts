/*
 * Reuses the rig's laughing pose with other eyes, repeats it and then hands over to the hint about
 * the slices.
 */
import { page } from "../../../page/record.ts";
import { stopSound } from "../../../page/sound.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { motherLaughsAtPemmi } from "../../../rigs/mother/standing-poses.ts";
import { moveTo } from "../../../words/props.ts";
import { repeatLoop } from "../../../words/scripts.ts";

/**
 * Taken out because the new `parts` replaces the old one whole; spreading it keeps the other
 * parts, and spreading each eye keeps its place.
 */
const { parts } = motherLaughsAtPemmi;

/** She has come in and laughs at Pemmi's cucumber eyes, three times. Then the slices may come off. */
export const Mom_laugh = standingMother.pose({
  ...motherLaughsAtPemmi,
  parts: {
    ...parts,
    leftEye: { ...parts.leftEye, shows: "mom_eye_01sideRcopy" },
    rightEye: { ...parts.rightEye, shows: "mom_eye_01sideR" },
  },
  scripts: repeatLoop({
    count: "laughCount",
    test: 14,
    times: 3,
    // The hint is moved before it is shown, so it appears at 565, 100.
    then: () => {
      stopSound(page.momlaughSND);
      const { mhint, mom1 } = page.currentStep;
      moveTo(mhint, 565, 100);
      page.showMHint("h_removeslice");
      mom1.gotoAndStop("normal");
    },
  }),
});

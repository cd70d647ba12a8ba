import { at } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { nearReach } from "../../../rigs/mother/arms.ts";
import { sittingMother } from "../../../rigs/mother/figures.ts";
import { head } from "../../../rigs/mother/sitting-poses.ts";
import { putBack } from "../../../words/props.ts";
import { through } from "../../../words/sway.ts";

const inLap = sittingMother.places("nearArm", "nearForearm", "nearHand");
/** Towards the crib. */
const aiming = nearReach({ elbow: [60, -31], wrist: [92, -6], hand: -15 });

/** She points the remote at the crib and presses: it rocks and plays, Kobbi is calm, and Pemmi has an idea. */
export const Mom_sitingRemote = sittingMother.pose({
  frames: 40,
  parts: {
    nearHand: [
      { shows: "mh2", still: 8 },
      at(11, { still: 9 }),
      at(21, { still: 8 }),
      at(27, { still: 6 }),
      at(33, { still: 3 }),
      at(39, { still: 0 }),
    ],
    eyes: [{ shows: "Bmomeye_bottum" }, at(32, { follows: 1, once: true }), at(39, { plays: true })],
    mouth: "mouthmcopy",
  },
  sway: [
    ...through([7, aiming], [21, aiming], [27, inLap]),
    { there: 7, until: 21, back: 39, moves: head({ turn: 4 }) },
  ],
  scripts: {
    11: () => {
      playSound("RemoteSound");
    },
    27: () => {
      const { remote, crib } = page.currentStep;
      page.toySND = playSound("ToySound", -1);
      putBack(remote);
      crib.gotoAndStop("swing");
    },
    39: (clip) => {
      clip.stop();
      page.FishJumpSND = playSound("FishJump", -1);
      page.currentBaby.gotoAndStop("think");
      page.currentStep.mom.gotoAndStop("normal");
    },
  },
});

import { clip, gone, layer, mask, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { moveTo, turnTo } from "../../../words/props.ts";
import { cutUntil, walking } from "../../../words/walk.ts";

/** In and out she walks, rocking from foot to foot. */
export const momwalksin = walking("Mom_walks", [13, 247]);
export const momwalksout = walking("Mom_carries", [13, 247]);

/** With Kobbi in her arms she is one drawing down to the hem of her shirt; her legs walk under it. */
export const Mom_carries = clip({
  frames: 12,
  layers: [
    layer("Mom_kobbi", { mask: mask("M-200 -300H250V75H33C20 79 -6 79 -18 75H-200Z") }),
    layer("momSteps", { x: 13.2, y: 156.3, follows: 0 }),
  ],
});

/** Nothing of her shows behind the open leaf of the door and the wall beside it. */
const throughTheDoor = "M-159 -250V183L-128 216V400H300V-250Z";
const coming = cutUntil(14, throughTheDoor);

/** She comes in alone, nearer and nearer, and shuts the door. Then she wants to stand behind the bed. */
export const momin = clip({
  frames: 21,
  layers: [
    layer(
      "momwalksin",
      { x: -180, y: 24, scale: 0.688, follows: 5, mask: coming },
      to(8, { x: -88, y: 22, scale: 0.81 }),
      to(19, { x: 0, y: 0, scale: 1 }),
      gone(20),
    ),
    layer(
      "shadow000",
      { x: -171, y: 194, scale: [0.398, 0.506], mask: coming },
      to(8, { x: -77, y: 222, scale: [0.47, 0.6] }),
      to(19, { x: 13, y: 246, scale: [0.58, 0.74] }),
      gone(20),
    ),
  ],
  scripts: {
    20: (clip) => {
      clip.stop();
      stopSound(page.appearSND);
      playSound("DoorClose");
      const { door, mhint, mom2 } = page.currentStep;
      door.gotoAndStop(0);
      turnTo(mhint, 405, 55);
      page.showMHint("h_askpemmi");
      mom2.gotoAndStop("normal");
    },
  },
});

const out = mask("M-300 -250H140V162L113 191V400H-300Z");

/** She carries sleeping Kobbi out. Pemmi is thirsty. */
export const Momgoout = clip({
  frames: 22,
  layers: [
    layer(
      "momwalksout",
      { x: 40, y: 0, scale: 0.882, mask: out },
      to(9, { x: 92, y: 6, scale: 0.74 }, 1),
      to(20, { x: 184, y: -2, scale: 0.7 }, -1),
      gone(21),
    ),
    layer(
      "shadow000",
      { x: 51, y: 217, scale: [0.55, 0.698], mask: out },
      to(9, { x: 102, y: 189, scale: [0.46, 0.58] }, 1),
      to(20, { x: 193, y: 171, scale: [0.44, 0.56] }, -1),
      gone(21),
    ),
  ],
  scripts: {
    21: (clip) => {
      clip.stop();
      const { hint, mom2 } = page.currentStep;
      moveTo(hint, 500, 170);
      page.showHint("h_juice");
      mom2.gotoAndStop("blank");
    },
  },
});

import { at, clip, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { during } from "../../../words/drawings.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { answersAsOne } from "../../../words/props.ts";
import { heard } from "../../../words/scripts.ts";
import { stateClip } from "../../../words/states.ts";
import { cutFrom, cutUntil } from "../../../words/walk.ts";
import { seenThroughDoor } from "../door.ts";

/** The cat that visits the bathroom, beside the milk tub. */
export const Mc_catstnd2 = stateClip({
  states: [
    { label: "normal", shows: "standnormal" },
    { label: "comein", shows: "catjumpin", enter: answersAsOne },
    { label: "goout", shows: "catjumpinfloor" },
    { label: "trymilk", shows: "standmilktry" },
    { label: "meow", shows: "standmeow" },
    { label: "afraid", shows: "standafraid" },
    { label: "blank" },
  ],
  behind: during(
    7,
    [
      [0, 0],
      [3, 5],
    ],
    layer("_9", { x: -34.6, y: 56.9, scale: [0.576, 0.43] }),
  ),
});

/** In the hall, behind the open door. */
const outside = { x: 430, y: -123, scale: 0.62 } as const;
const throughDoor = `M${(seenThroughDoor - 508.5) / 0.641} -500H-800V500H${(seenThroughDoor - 508.5) / 0.641}Z`;

/** In two leaps it comes through the open door to the tub. */
export const catjumpin = clip({
  frames: 49,
  layers: [
    layer(
      "standjump1",
      { ...outside, follows: 0, once: true, mask: cutUntil(12, throughDoor) },
      at(3, {}),
      to(19, { x: 234.4, y: -14.6, scale: 1 }, 0.5),
      at(25, { follows: 3, once: true }),
      to(41, { x: 0, y: -0.3 }, 0.5),
      at(44, { shows: "catrises", follows: 0, once: true }),
      gone(48),
    ),
  ],
  scripts: {
    ...heard("jumpSND", "JumpSound", 25, 47),
    48: (clip) => {
      clip.stop();
      page.LaughSND = playSound("LaughSound", -1);
      page.currentBaby.gotoAndStop("catlaugh");
      page.currentStep.cat.gotoAndStop("trymilk");
    },
  },
});

/** It turns round and leaps out through the door, which falls shut. Pemmi wants to sit on her chair again. */
export const catjumpinfloor = clip({
  frames: 46,
  layers: [
    layer(
      "standjump1",
      { x: 0, y: -0.3, scale: 1, follows: 0, once: true, mask: cutFrom(36, throughDoor) },
      at(3, { x: 5.4, y: -7.2, skew: [0, 180] }),
      to(19, { x: 199.8, y: -6.8 }, 0.5),
      at(28, { follows: 3, once: true }),
      to(44, outside, 0.5),
      gone(45),
    ),
  ],
  scripts: {
    ...heard("jumpSND", "JumpSound", 3, 27),
    45: (clip) => {
      clip.stop();
      page.showHint("h_chair1");
      pemmiWaits("normal");
      page.currentStep.door.gotoAndPlay("shuts");
      page.currentStep.cat.gotoAndStop("blank");
    },
  },
});

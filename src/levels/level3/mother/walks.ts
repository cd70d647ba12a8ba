import { clip, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { cutFrom, cutUntil } from "../../../words/walk.ts";
import { seenThroughDoor } from "../door.ts";

type Place = readonly [x: number, y: number, size: number];

/** Where her feet are on the stage, and how large she is there: by the chair, on the threshold, in the hall. */
const inside: Place = [669.1, 405.1, 1];
const threshold: Place = [718, 304, 0.62];
const outside: Place = [795, 299, 0.6];
/** A fifth of the way from the chair to the threshold. */
const onTheWay: Place = [678.9, 384.9, 0.924];

const here = ([x, y, size]: Place) => ({ x: (671.1 - x) / 0.853 - 6.4, y: (y - 193.7) / 0.882 - 70.5, size });

/** Facing the room her feet are a little to one side of her middle, turned round to the other. */
const standing = (place: Place, aside: number) => {
  const { x, y, size } = here(place);
  return { x: x + aside * size, y: y - 239.6 * size, scale: size };
};
const shadow = (place: Place) => {
  const { x, y, size } = here(place);
  return { x, y, scale: [0.579 * size, 0.735 * size] } as const;
};

/** The open leaf and the wall hide her in the hall. */
const { x: leaf } = here([seenThroughDoor, 0, 1]);
const throughDoor = `M${leaf} -400H400V400H${leaf}Z`;

/** The door opens, she comes in, nearer and nearer, and laughs about Pemmi's cucumber eyes. */
export const momincopy = clip({
  frames: 23,
  layers: () => {
    const cut = cutUntil(10, throughDoor);
    return [
      layer(
        "momwalksin",
        { ...standing(outside, -4.7), follows: 3, mask: cut },
        to(8, standing(threshold, -4.7)),
        to(21, standing(inside, -4.7)),
        gone(22),
      ),
      layer("shadow000", { ...shadow(outside), mask: cut }, to(8, shadow(threshold)), to(21, shadow(inside)), gone(22)),
    ];
  },
  scripts: {
    0: () => page.currentStep.door.gotoAndPlay("opens"),
    22: (clip) => {
      clip.stop();
      stopSound(page.appearSND);
      page.momlaughSND = playSound("MomLaugh");
      page.currentStep.door.gotoAndPlay("shuts");
      page.currentStep.mom1.gotoAndStop("laugh");
    },
  },
});

/** She turns round and goes out, and leaves the door open. So the cat comes in. */
export const momincopy2 = clip({
  frames: 42,
  layers: () => {
    const cut = cutFrom(14, throughDoor);
    return [
      layer(
        "momwalksin",
        { ...standing(inside, 23.1), skew: [0, 180], mask: cut },
        to(15, standing(threshold, 23.1)),
        to(26, standing(outside, 23.1)),
        gone(27),
      ),
      layer(
        "shadow000",
        // Until she has landed there from the child's hand.
        { ...shadow(inside), alpha: 0, mask: cut },
        to(3, { ...shadow(onTheWay), alpha: 1 }),
        to(15, shadow(threshold)),
        to(26, shadow(outside)),
        gone(27),
      ),
    ];
  },
  scripts: {
    4: () => page.currentStep.door.gotoAndPlay("opens"),
    26: () => stopSound(page.appearSND),
    41: (clip) => {
      clip.stop();
      page.currentStep.cat.gotoAndStop("comein");
      page.currentStep.mom1.gotoAndStop("blank");
    },
  },
});

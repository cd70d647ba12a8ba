import { clip, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { cutFrom, cutUntil, walking } from "../../../words/walk.ts";

/** In and out he walks, rocking from foot to foot. */
export const dadwalksin = walking("dadwalkskobbi", [-14, 394]);
export const dadwalksout = walking("dadwalks", [-14, 394]);

/** What one sees of him until he has come through the door: nothing behind the open leaf and the wall beside it. */
const throughTheDoor = "M-161 -180V60L-141 81V200H300V-180Z";
const coming = cutUntil(22, throughTheDoor);
const going = cutFrom(20, throughTheDoor);

/** He comes in with crying Kobbi, nearer and nearer, and then speaks. */
export const Dadin = clip({
  frames: 34,
  layers: [
    layer(
      "dadwalksin",
      { x: -208.1, y: -32.5, scale: 0.262, skew: [0, 180], follows: 4, mask: coming },
      to(11, { x: -137.7, y: -36.2 }, 1),
      to(32, { x: -6.3, y: 2.8, scale: 0.335 }, -1),
      gone(33),
    ),
    layer(
      "xfgxfghxfhfgxhnbb",
      { x: -206.8, y: 58.4, scale: 0.78, mask: coming },
      to(11, { x: -136.4, y: 52.9 }, 1),
      to(32, { x: -4.7, y: 119, scale: 1 }, -1),
      gone(33),
    ),
  ],
  scripts: {
    33: (clip) => {
      clip.stop();
      stopSound(page.appearSND);
      page.currentStep.dad.gotoAndStop("talk");
    },
  },
});

/** He turns round and goes out alone, until the open leaf hides him. Then the door falls shut. */
export const Dadout = clip({
  frames: 41,
  layers: [
    layer(
      "dadwalksout",
      { x: -6.3, y: 2.8, scale: 0.335, mask: going },
      to(20, { x: -84, y: -22.4, scale: 0.27 }),
      to(39, { x: -196, y: -28.8, scale: 0.26 }),
      gone(40),
    ),
    layer(
      "xfgxfghxfhfgxhnbb",
      { x: -4.7, y: 119, mask: going },
      to(20, { x: -82.6, y: 71.5, scale: 0.81 }),
      to(39, { x: -194.8, y: 60.9, scale: 0.77 }),
      gone(40),
    ),
  ],
  scripts: {
    40: (clip) => {
      clip.stop();
      stopSound(page.appearSND);
      playSound("DoorClose");
      const { door, dad } = page.currentStep;
      door.gotoAndStop(0);
      dad.gotoAndStop("blank");
    },
  },
});

import { at, clip, gone, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { moveTo, turnTo } from "../../../words/props.ts";
import { heard, together } from "../../../words/scripts.ts";

/** A hop is heard from its leap to its landing. */
const hop = (leap: number, landing: number) => heard("jumpSND", "JumpSound", leap, landing);

/** The hops are told from right to left and placed mirrored: "there" it sits as everywhere, "back" it has turned round. */
const there: Look = { skew: [0, 180] };
const back: Look = { skew: [0, 0] };
const home: Look = { x: -0.2, y: 4.7, scale: 0.8 };

/** A hop towards the viewer and one back. */
const thereAndBack = layer(
  "Mc_rabbit_cyclejumpset",
  { ...home, ...there, follows: 0, once: true },
  at(5, {}),
  to(19, { x: 140, y: 52, scale: 0.84 }),
  at(35, { follows: 5, once: true }),
  at(36, { ...back, follows: 6, once: true }),
  to(49, { x: -12.3, y: 7.6, scale: 0.8, follows: 19, once: true }),
  at(50, { ...home, ...there, follows: 22, once: true }),
);

/** The rabbit hops there and back three times; then Pemmi wants her rope. */
export const Mc_Rabbitjumplefttoright = clip({
  frames: 58,
  layers: [thereAndBack],
  scripts: together(hop(5, 28), hop(36, 57), {
    0: () => {
      page.jumpCount++;
    },
    57: () => {
      if (page.jumpCount < 3) return;
      const { hint, rope, bunny1 } = page.currentStep;
      moveTo(hint, 700, 135);
      page.showHint("h_rope");
      rope.gotoAndStop(1);
      pemmiWaits("normal");
      bunny1.gotoAndStop("normal");
    },
  }),
});

/** The same at the end of the game, for ever and without a sound. */
export const Mc_Rabbitjumplefttorightwin = clip({ frames: 58, layers: [thereAndBack] });

/** It hops from Pemmi's side back to its place and looks at her. */
export const Mc_Rabbitjumplefttorightcopy = clip({
  frames: 29,
  layers: [
    layer(
      "Mc_rabbit_cyclejumpset",
      { x: -0.6, y: 5.7, scale: 0.84, ...there, follows: 28 },
      at(8, { x: -12.8, y: -12.4, ...back }),
      to(20, { x: -290, y: 55.7, scale: 0.92, still: 19 }),
      at(21, { x: -355, y: 66.5, scale: 0.9, ...there, follows: 22, once: true }),
    ),
  ],
  scripts: together(hop(8, 28), {
    28: (clip) => {
      clip.stop();
      page.currentStep.bunny1.gotoAndStop("lookpemmi");
    },
  }),
});

const besideCrown: Look = { x: 163, y: -331.7, ...back };

/** In two hops it is up at the crown, takes it and hops down with it to Pemmi's side. */
export const Mc_Rabbitpickcrown = clip({
  frames: 124,
  layers: [
    layer(
      "Mc_rabbit_cyclejumpset",
      { ...home, ...there, follows: 0, once: true },
      at(5, {}),
      to(22, { x: 142, y: -121.6 }),
      at(32, { follows: 2, once: true }),
      to(47, { x: 169.6, y: -325.8, scale: 0.76, follows: 20, once: true }),
      at(48, { ...besideCrown, follows: 22, once: true }),
      gone(53),
    ),
    layer(
      "Mc_rabbit_cyclejumpsetcrownpick",
      at(53, { ...besideCrown, scale: 0.758, follows: 0, once: true }),
      gone(65),
    ),
    layer(
      "Mc_rabbit_cyclejumpsetcopy",
      at(65, { ...besideCrown, scale: 0.758, follows: 0 }),
      at(70, {}),
      to(87, { x: 151, y: -58.4, scale: 0.8 }),
      at(92, { follows: 0 }),
      at(97, {}),
      to(111, { x: 272, y: 126, scale: 0.83 }),
      at(112, { x: 282, y: 153.3, scale: 0.84, ...there, follows: 19, once: true }),
      at(113, { x: 305.7, y: 126.2, follows: 22, once: true }),
      gone(123),
    ),
  ],
  scripts: together(hop(5, 27), hop(32, 48), hop(70, 92), hop(97, 123), {
    59: () => {
      page.currentStep.crown.visible = false;
    },
    123: (clip) => {
      clip.stop();
      const { mhint, bunny1, bunny2 } = page.currentStep;
      turnTo(mhint, 510, 100);
      page.showMHint("h_band");
      bunny2.gotoAndStop("normalcrown");
      bunny1.gotoAndStop("blank");
    },
  }),
});

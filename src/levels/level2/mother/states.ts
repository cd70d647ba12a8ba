import { gone, layer } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { during } from "../../../words/drawings.ts";
import { stateClip } from "../../../words/states.ts";

/** The mother on her seat in the massage room. */
export const Mc_MomSitting2 = stateClip({
  states: [
    { label: "normal", shows: "Mom_sitingnormal" },
    { label: "laugh", shows: "Mom_sitinghappy" },
    { label: "tense", shows: "Mom_sitingtense" },
    { label: "No", shows: "Mom_sitingNo" },
    { label: "lightcandle", shows: "Mom_sitingcandelfire" },
    { label: "freshner", shows: "Mom_sitingSprying" },
    { label: "freshner1", shows: "Mom_sitingspry" },
    { label: "oil", shows: "Mom_sitingoildrop" },
    { label: "lookdoor", shows: "Mom_sitingnormallookdoor" },
    { label: "normalkobbi", shows: "Mom_sitingnormalkobbi" },
    { label: "lovekobbi", shows: "Mom_sitingloving" },
    { label: "helptalk", shows: "Mom_sitinglip6" },
    { label: "sleeptalk", shows: "Mom_sitinglipkobbi" },
    { label: "normalfront", shows: "Mom_sitingnormalkobbilookfront" },
    { label: "kobbisleep", shows: "Mom_sitingnormalkobbisleep" },
    { label: "juice", shows: "Mom_sitingjuice" },
    { label: "blank" },
  ],
  look: { turn: -3 },
  front: [layer("hit", { name: "mhit", x: 9.9, y: -52.7, scale: [0.887, 0.847] }, gone(16))],
  behind: [
    layer("shadow000", { x: 6.8, y: 42.4, scale: [0.572, 0.989], skew: [-8.8, 0] }, gone(16)),
    layer("shadow000", { x: -8.2, y: 155.2, scale: [0.712, 0.765] }, gone(16)),
  ],
});

/** On the floor under her feet; walking she takes one along, and at the bed it is hidden. */
const underHer = layer("_9", { x: 13, y: 246, scale: [0.56, 0.5], pivot: [85, 23.5] });

/** The mother on her feet: by the door, and later behind the massage bed. */
export const Mc_momstep4table = stateClip({
  states: [
    { label: "normal", shows: "Mom_normalcopy" },
    { label: "laugh", shows: "Mom_laughstep2", enter: () => page.currentStep.momhand.gotoAndStop(0) },
    { label: "happy", shows: "Mom_happy" },
    { label: "tense", shows: "Mom_tense" },
    { label: "lavendip", shows: "Mom_goforlavendip" },
    { label: "pullchick", shows: "Mom_pullchicktalk" },
    { label: "comein", shows: "momin" },
    { label: "goout", shows: "Momgoout", look: { scale: [-1.13, 1.13] } },
    { label: "dropoil", shows: "Mom_oildrop" },
    { label: "massagehead", shows: "Mom_hairmassage" },
    { label: "blank" },
  ],
  front: [layer("hit", { name: "mhit", x: 6.3, y: -8.9, scale: [0.716, 0.774] }, gone(10))],
  behind: during(
    11,
    [
      [0, 5],
      [9, 9],
    ],
    underHer,
  ),
});

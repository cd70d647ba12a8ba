import type { Clip } from "../../../kit/clip.ts";
import { page } from "../../../page/record.ts";
import type { Scene } from "../../../page/scene.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { moveTo, park, takesTaps } from "../../../words/props.ts";
import { pemmiAt, pemmiDoes, pemmiTo, thing } from "../../engine/effects.ts";
import { restHand } from "../../engine/guide.ts";
import { pemmiAsks, type Step } from "../../engine/steps.ts";
import { state } from "../../state.ts";
import { faceWash, shampoo } from "./bottles.ts";
import { laughs } from "./tubs.ts";

const rinse = (...foams: readonly Clip[]) => {
  for (const foam of foams) foam.gotoAndStop(1);
};

/** What the water does when it runs for the first, second and third time. */
const opened: readonly ((scene: Scene) => void)[] = [
  ({ fm1, fm2, fm3 }) => {
    pemmiDoes("takebath");
    rinse(fm1, fm2, fm3);
  },
  () => {
    pemmiDoes("foamshower");
    const washed = page.currentBaby.part("foambaby");
    washed.gotoAndPlay(0);
    washed.part("bodyfoam").gotoAndPlay(1);
  },
  ({ facefoam1, facefoam2 }) => {
    pemmiDoes("rubface");
    rinse(facefoam1, facefoam2);
  },
];
/** What she wants when it has been closed again. */
const closed = ["h_loofh", "h_facewash", "h_askfloor"];

/** On the bath chair and the floor: shampoo, loofah, face wash and towel. In between she is rubbed (`rubbing.ts`). */
export const washing: readonly Step[] = [
  shampoo,
  // The tap over the chair is opened and closed three times: after the shampoo, the loofah and the face wash.
  pemmiAsks("h_tap", {
    hand: 19,
    tap: {
      on: "tap",
      when: ({ tap }) => tap.frame === 0,
      then: (scene) => {
        scene.tap.gotoAndStop(1);
        page.showerSND = playSound("ShowerSound", -1);
        opened[state.tapCount]?.(scene);
        state.tapCount++;
      },
    },
  }),
  pemmiAsks("h_closetap", {
    hand: 19,
    tap: {
      on: "tap",
      then: ({ tap }) => {
        stopSound(page.showerSND);
        tap.gotoAndStop(0);
        pemmiDoes("normal");
        page.showHint(closed[state.closetapCount]);
        state.closetapCount++;
      },
    },
  }),
  pemmiAsks("h_loofh", {
    hand: 31,
    take: thing("loofh"),
    bring: {
      on: "pemmi2.pemmihit",
      hand: 5,
      then: () => {
        pemmiWaits("Expnormalloofh");
        page.showHint("h_bodywash");
      },
    },
  }),
  pemmiAsks("h_bodywash", {
    hand: 32,
    take: thing("bodywash"),
    bring: { on: "pemmi2.pemmihit", hand: 5, then: () => pemmiDoes("dropbodywash") },
  }),
  pemmiAsks("h_rub", {
    hand: 5,
    tap: { on: "pemmihit", then: () => pemmiDoes("rubbody") },
  }),
  pemmiAsks("h_scrubber", {
    hand: 24,
    opens: ({ picklooph }) => takesTaps(picklooph),
    take: {
      ...thing("loofh"),
      on: "picklooph",
      orOn: "pemmihit",
      then: ({ picklooph }) => {
        picklooph.takesTaps = false;
        restHand();
        pemmiWaits("Expnormalfoam");
        page.popHint("h_movelooph");
      },
    },
  }),
  faceWash,
  pemmiAsks("h_askfloor", {
    hand: 5,
    take: { on: "pemmihit", ...pemmiTo("droppemmi1", { look: 1, forGood: true }) },
    bring: {
      on: "droppemmi1",
      orOn: "spreadwater",
      hand: 20,
      then: (scene) => {
        park(scene.droppemmi1);
        pemmiAt("pemmi1", "normal")(scene);
        page.responseTime = 0;
        scene.hint.scaleX = -0.9;
        moveTo(scene.hint, 460, 175);
        page.showHint("h_towel");
      },
    },
  }),
  pemmiAsks("h_towel", {
    hand: 23,
    take: {
      ...thing("towel"),
      then: () => {
        restHand();
        page.popHint("h_movetowel");
      },
    },
  }),
  pemmiAsks("h_cloth", {
    hand: 34,
    take: thing("cloth"),
    bring: {
      on: "pemmi1.pemmihit",
      hand: 20,
      then: () => {
        laughs();
        pemmiDoes("happy");
      },
    },
  }),
];

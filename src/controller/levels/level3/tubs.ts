import { page } from "../../../page/record.ts";
import type { Scene } from "../../../page/scene.ts";
import { playSound, stopSound, stopSounds } from "../../../page/sound.ts";
import { moveTo, park } from "../../../words/props.ts";
import { appears, motherTo, pemmiAt, pemmiDoes, pemmiTo, thing } from "../../engine/effects.ts";
import { motherAsks, pemmiAsks, type Step } from "../../engine/steps.ts";

export const laughs = () => {
  page.LaughSND = playSound("LaughSound", -1);
};
const motherLaughs = ({ mom2 }: Scene) => {
  page.momlaughSND = playSound("MomLaugh", -1);
  mom2.gotoAndStop("happy");
};

/** What her mother pours goes into the milk: a child may bring it to Pemmi, who sits in it, as well. */
const toMilk = { on: "mom2.mhit", orOn: "pemmi4.pemmihit" } as const;

/** The tubs of chocolate and milk: treats, roses, fizzy balls, music, and a cat. */
export const tubs: readonly Step[] = [
  motherAsks("h_askpemmi", {
    hand: 5,
    take: { on: "pemmihit", ...pemmiTo("droppemmi3"), hidesBubble: false },
    bring: {
      on: "droppemmi3",
      hand: 8,
      then: (scene) => {
        park(scene.droppemmi3);
        page.splashSND = playSound("SplashSound", -1);
        pemmiAt("pemmi3", "splash")(scene);
        page.showMHint("h_asktub");
      },
    },
  }),
  motherAsks("h_asktub", {
    hand: 9,
    take: { on: "mhit", ...motherTo("dropmom2", "mom1") },
    bring: {
      on: "dropmom2",
      hand: 10,
      then: (scene) => {
        park(scene.dropmom2);
        motherLaughs(scene);
      },
    },
  }),
  pemmiAsks("h_mousee", {
    hand: 26,
    take: thing("mousee"),
    bring: { on: "pemmi3.pemmihit", hand: 14, then: () => pemmiDoes("eatmousee") },
  }),
  motherAsks("h_handshower", {
    hand: 11,
    tap: {
      on: "shower",
      when: ({ shower }) => shower.frame === 0,
      then: ({ shower, mom2 }) => {
        page.isWet = true;
        shower.gotoAndStop(1);
        page.showerSND = playSound("ShowerSound", -1);
        mom2.gotoAndStop("rinse");
        pemmiDoes("handshower");
      },
    },
  }),
  pemmiAsks("h_juice", {
    hand: 27,
    take: thing("juice"),
    bring: { on: "pemmi3.pemmihit", hand: 14, then: () => pemmiDoes("drink") },
  }),
  motherAsks("h_askpemmi1", {
    hand: 14,
    take: { on: "pemmihit", ...pemmiTo("droppemmi4", { look: 2, forGood: true }), hidesBubble: false },
    bring: {
      on: "droppemmi4",
      hand: 12,
      then: (scene) => {
        page.isMilk = true;
        park(scene.droppemmi4);
        pemmiAt("pemmi4", "movehand")(scene);
        page.showMHint("h_rosepetals");
      },
    },
  }),
  motherAsks("h_rosepetals", {
    hand: 15,
    take: thing("petals"),
    bring: { ...toMilk, hand: 17, then: ({ mom2 }) => mom2.gotoAndStop("droppetals") },
  }),
  motherAsks("h_cake", {
    hand: 16,
    take: { ...thing("cake"), taken: 1 },
    bring: {
      on: "pemmi4.pemmihit",
      orOn: "mom2.mhit",
      hand: 13,
      then: () => {
        pemmiDoes("eatcake");
        page.showMHint("h_honey");
      },
    },
  }),
  motherAsks("h_honey", {
    hand: 28,
    take: { ...thing("honey"), taken: 1, clicks: false },
    bring: { ...toMilk, hand: 17, then: ({ mom2 }) => mom2.gotoAndStop("drophoney") },
  }),
  motherAsks("h_fizzi", {
    hand: 29,
    take: thing("fizzi"),
    bring: { ...toMilk, hand: 17, then: ({ mom2 }) => mom2.gotoAndStop("dropfizzi") },
  }),
  pemmiAsks("h_fizzi", {
    hand: 13,
    tap: {
      on: "pemmihit",
      orOn: "outfizzi",
      then: ({ outfizzi }) => {
        outfizzi.gotoAndStop("blank");
        pemmiDoes("pickfizzi");
      },
    },
  }),
  pemmiAsks("h_catchfizzi", {
    hand: 13,
    tap: {
      on: "pemmihit",
      then: (scene) => {
        laughs();
        motherLaughs(scene);
        pemmiDoes("catchfizzi");
      },
    },
  }),
  motherAsks("h_music", {
    hand: 21,
    tap: {
      on: "radio",
      when: ({ radio }) => radio.frame === 0,
      then: ({ radio }) => {
        page.radioSND = playSound("RadioSound", -1);
        radio.gotoAndStop(1);
        page.showMHint("h_handshower1");
      },
    },
  }),
  motherAsks("h_handshower1", {
    hand: 11,
    tap: {
      on: "shower",
      when: ({ shower }) => shower.frame === 0,
      then: ({ shower, mom2 }) => {
        shower.gotoAndStop(1);
        page.showerSND = playSound("ShowerSound", -1);
        laughs();
        mom2.gotoAndStop("raindance");
        pemmiDoes("blank");
      },
    },
  }),
  motherAsks("h_door", {
    hand: 17,
    take: { on: "mhit", ...motherTo("dropmom1", "mom2", { forGood: true }) },
    bring: {
      on: "dropmom1",
      hand: 18,
      then: ({ dropmom1, mom1 }) => {
        park(dropmom1);
        appears();
        mom1.gotoAndStop("goout");
      },
    },
  }),
  pemmiAsks("h_music", {
    hand: 21,
    tap: {
      on: "radio",
      when: ({ radio }) => radio.frame === 1,
      then: ({ radio }) => {
        stopSound(page.radioSND);
        radio.gotoAndStop(0);
        page.saynoSND = playSound("NoSound");
        pemmiDoes("sayno");
      },
    },
  }),
  pemmiAsks("h_throwmilk", {
    hand: 13,
    tap: {
      on: "pemmihit",
      orOn: "cat",
      then: () => {
        stopSounds("catdrinkSND", "catSND");
        pemmiDoes("throwmilk");
      },
    },
  }),
  pemmiAsks("h_chair1", {
    hand: 13,
    take: { on: "pemmihit", ...pemmiTo("droppemmi2", { look: 1, forGood: true }) },
    bring: {
      on: "droppemmi2",
      hand: 2,
      then: (scene) => {
        park(scene.droppemmi2);
        pemmiAt("pemmi2", "normal")(scene);
        page.responseTime = 0;
        // To the right of her, its tail at the left.
        scene.hint.scaleX = 0.9;
        moveTo(scene.hint, 660, 120);
        page.showHint("h_shampoo");
      },
    },
  }),
];

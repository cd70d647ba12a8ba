import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { putBack, takesTaps, turnTo } from "../../../words/props.ts";
import { appears, pemmiAt, pemmiDoes, pemmiTo, thing } from "../../engine/effects.ts";
import { motherAsks, pemmiAsks, type Step } from "../../engine/steps.ts";
import { oilBottle } from "./massage.ts";

/** Candle, roses and scent, and Pemmi is laid on the bed. Her father brings Kobbi. */
export const preparing: readonly Step[] = [
  motherAsks("h_lighter", {
    hand: 1,
    take: thing("lighter"),
    bring: {
      on: "mom1.mhit",
      orOn: "candle",
      hand: 23,
      then: ({ mom1, candle }) => {
        mom1.gotoAndStop("lightcandle");
        candle.visible = false;
      },
    },
  }),
  pemmiAsks("h_petals", {
    hand: 2,
    take: { on: "pemmihit", ...pemmiTo("droppemmi2") },
    bring: {
      on: "droppemmi2",
      hand: 3,
      then: (scene) => {
        pemmiAt("pemmi2", "removingpetals")(scene);
        page.showMHint("h_freshner");
      },
    },
  }),
  motherAsks("h_freshner", {
    hand: 4,
    take: thing("freshner"),
    bring: { on: "mom1.mhit", hand: 23, then: ({ mom1 }) => mom1.gotoAndStop("freshner") },
  }),
  pemmiAsks("h_askmom", {
    hand: 5,
    take: { on: "pemmi2", ...pemmiTo("droppemmi1") },
    bring: { on: "droppemmi1", orOn: "mom1.mhit", hand: 6, then: pemmiAt("pemmi1", "smell") },
  }),
  motherAsks("h_removecloth", {
    hand: 2,
    take: { on: "pemmihit", carry: "Dcloth", then: () => pemmiDoes("Expnormalnocloth") },
    bring: {
      on: "basket",
      hand: 7,
      then: ({ basket }) => {
        basket.gotoAndStop(1);
        page.showMHint("h_removebow");
      },
    },
  }),
  motherAsks("h_removebow", {
    hand: 8,
    take: { on: "pemmihit", carry: "Dbow", then: () => pemmiDoes("Expnormalopenhair") },
    bring: {
      on: "hitboww",
      hand: 9,
      then: ({ bow, hint }) => {
        putBack(bow);
        turnTo(hint, 715, 100);
        page.showHint("h_askbed");
      },
    },
  }),
  pemmiAsks("h_askbed", {
    hand: 2,
    take: { on: "pemmihit", ...pemmiTo("droppemmi3", { look: 1 }) },
    bring: {
      on: "droppemmi3",
      hand: 10,
      then: (scene) => {
        pemmiAt("pemmi3", "normal")(scene);
        page.responseTime = 0;
        turnTo(scene.mhint, 455, 98);
        page.showMHint("h_oil");
      },
    },
  }),
  motherAsks("h_oil", {
    hand: 21,
    take: oilBottle,
    bring: { on: "mom1.mhit", orOn: "pemmi3", hand: 23, then: ({ mom1 }) => mom1.gotoAndStop("oil") },
  }),
  motherAsks("h_door", {
    hand: 11,
    tap: {
      on: "door",
      then: ({ door, dad }) => {
        stopSound(page.knockSND);
        playSound("DoorOpen");
        appears();
        door.gotoAndStop(1);
        dad.gotoAndStop("comein");
      },
    },
  }),
  motherAsks("h_kobbi", {
    hand: 22,
    opens: ({ hitdadbrother }) => takesTaps(hitdadbrother),
    take: {
      on: "hitdadbrother",
      carry: "Dkobbi",
      from: "hitdadbrother",
      then: ({ dad, Dkobbi }) => {
        Dkobbi.gotoAndStop(1);
        dad.gotoAndStop("normal");
      },
    },
    bring: {
      on: "mom1.mhit",
      hand: 23,
      then: ({ mom1, dad }) => {
        stopSound(page.KobbiCrySND);
        page.kobbihappySND = playSound("KobbiHappy", -1);
        mom1.gotoAndStop("lovekobbi");
        dad.gotoAndStop("goout");
        appears();
      },
    },
  }),
];

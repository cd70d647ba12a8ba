import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { park, putBack } from "../../../words/props.ts";
import { pemmiAt, pemmiDoes, pemmiTo, thing } from "../../engine/effects.ts";
import { motherAsks, pemmiAsks, type Step } from "../../engine/steps.ts";

/** With the rabbit, the rope and the doll, while her mother does her hair. */
export const playing: readonly Step[] = [
  motherAsks("h_bunny", {
    hand: 1,
    tap: {
      on: "bunny1",
      then: ({ bunny1 }) => {
        bunny1.gotoAndStop("jump");
        page.clapSND = playSound("ClapSound", -1);
        pemmiDoes("clap");
      },
    },
  }),
  pemmiAsks("h_rope", {
    hand: 19,
    take: thing("rope"),
    bring: {
      on: "pemmi1.pemmihit",
      hand: 2,
      then: ({ bunny1 }) => {
        pemmiDoes("skipping");
        bunny1.gotoAndStop("looktense");
      },
    },
  }),
  pemmiAsks("h_bunny", {
    hand: 1,
    take: { on: "bunny1", carry: "Dbunny", then: ({ bunny1 }) => bunny1.gotoAndStop("blank") },
    bring: { on: "pemmi1.pemmihit", hand: 2, then: () => pemmiDoes("skippingwithbunny") },
  }),
  motherAsks("h_askpemmi", {
    hand: 2,
    take: { on: "pemmihit", ...pemmiTo("droppemmi2", { forGood: true }), hidesBubble: false },
    bring: {
      on: "droppemmi2",
      orOn: "mom.mhit",
      hand: 5,
      then: (scene) => {
        park(scene.droppemmi2);
        pemmiAt("pemmi2", "normal")(scene);
        page.responseTime = 0;
        page.showMHint("h_dryer");
      },
    },
  }),
  motherAsks("h_dryer", {
    hand: 4,
    tap: {
      on: "dryer",
      then: ({ dryer, mom }) => {
        dryer.gotoAndStop(1);
        mom.gotoAndStop("removecap");
        pemmiDoes("blank");
      },
    },
  }),
  motherAsks("h_comb", {
    hand: 17,
    take: thing("comb"),
    bring: {
      on: "mom.mhit",
      // It is for Pemmi's hair, after all.
      orOn: "pemmi2.pemmihit",
      hand: 9,
      then: ({ mom }) => {
        mom.gotoAndStop("combhair");
        pemmiDoes("blank");
      },
    },
  }),
  motherAsks("h_mobile", {
    hand: 20,
    take: { ...thing("mobile"), taken: 2 },
    bring: { on: "mom.mhit", hand: 23, then: ({ mom }) => mom.gotoAndStop("waittalk") },
  }),
  pemmiAsks("h_doll", {
    hand: 6,
    take: thing("doll"),
    bring: { on: "pemmi2.pemmihit", hand: 9, then: () => pemmiDoes("lovedoll") },
  }),
  pemmiAsks("h_dolldress", {
    hand: 7,
    take: thing("dolldress"),
    bring: {
      on: "pemmi2.pemmihit",
      hand: 9,
      then: () => {
        page.dressPut = true;
        pemmiDoes("putdress");
      },
    },
  }),
  pemmiAsks("h_cap", {
    hand: 8,
    take: thing("cap"),
    bring: {
      on: "pemmi2.pemmihit",
      hand: 9,
      then: () => {
        page.capPut = true;
        pemmiDoes("putcap");
      },
    },
  }),
  pemmiAsks("h_placedoll", {
    hand: 9,
    take: {
      on: "pemmihit",
      carry: "Ddoll",
      then: ({ Ddoll, doll }) => {
        Ddoll.gotoAndStop(1);
        doll.gotoAndStop(1);
        pemmiWaits("Expnormalhair");
      },
    },
    bring: {
      on: "doll",
      hand: 6,
      then: ({ doll }) => {
        putBack(doll, 2);
        pemmiDoes("think1");
      },
    },
  }),
];

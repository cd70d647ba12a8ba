import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { moveTo, putBack, takesTaps } from "../../../words/props.ts";
import { pemmiDoes, thing } from "../../engine/effects.ts";
import { motherAsks, pemmiAsks, type Step } from "../../engine/steps.ts";

/** From the dress to the shoes. The rabbit brings the crown. */
export const dressing: readonly Step[] = [
  pemmiAsks("h_dress", {
    hand: 10,
    take: thing("dress"),
    bring: {
      on: "pemmi2.pemmihit",
      hand: 9,
      then: ({ bathrob, necklase }) => {
        bathrob.visible = true;
        takesTaps(necklase);
        pemmiWaits("Expnormaldress");
        page.showHint("h_necklase");
      },
    },
  }),
  pemmiAsks("h_necklase", {
    hand: 18,
    take: thing("necklase"),
    bring: {
      on: "pemmi2.pemmihit",
      hand: 9,
      then: ({ phone }) => {
        page.necklasePut = true;
        pemmiWaits("Expnormaldress");
        page.ringSND = playSound("RingSound", -1);
        phone.gotoAndStop(1);
        page.showHint("h_phone");
      },
    },
  }),
  pemmiAsks("h_phone", {
    hand: 21,
    take: thing("phone"),
    bring: {
      on: "pemmi2.pemmihit",
      hand: 9,
      then: () => {
        stopSound(page.ringSND);
        pemmiDoes("phonetalk");
      },
    },
  }),
  pemmiAsks("h_earring", {
    hand: 11,
    take: thing("earring"),
    bring: {
      on: "pemmi2.pemmihit",
      hand: 9,
      then: ({ mobile, mom, mhint }) => {
        page.earringPut = true;
        pemmiWaits("Expnormaldress");
        putBack(mobile);
        mom.gotoAndStop("lookpemmi");
        page.showMHint("h_crown");
        moveTo(mhint, 600, 250);
      },
    },
  }),
  motherAsks("h_crown", {
    hand: 1,
    tap: { on: "bunny1", orOn: "crown", then: ({ bunny1 }) => bunny1.gotoAndStop("takecrown") },
  }),
  motherAsks("h_band", {
    hand: 12,
    take: thing("band"),
    bring: {
      on: "mom.mhit",
      // It is for Pemmi's hair, after all.
      orOn: "pemmi2.pemmihit",
      hand: 9,
      then: ({ mom }) => {
        page.bandPut = true;
        mom.gotoAndStop("putband");
        pemmiDoes("blank");
      },
    },
  }),
  pemmiAsks("h_askcrownbunny", {
    hand: 22,
    take: {
      on: "bunny2",
      carry: "Dbunny",
      then: ({ bunny2, Dbunny }) => {
        Dbunny.gotoAndStop(1);
        bunny2.gotoAndStop("blank");
      },
    },
    bring: { on: "pemmi2.pemmihit", hand: 9, then: () => pemmiDoes("lovebunny") },
  }),
  pemmiAsks("h_putbunny", {
    hand: 9,
    take: {
      on: "pemmihit",
      carry: "Dbunny",
      then: ({ Dbunny }) => {
        Dbunny.gotoAndStop(0);
        pemmiWaits("Expnormalcrown");
      },
    },
    bring: {
      on: "bunnyhit",
      hand: 13,
      then: ({ bunny2 }) => {
        bunny2.gotoAndStop("normal");
        pemmiWaits("Expnormalcrown");
        page.showHint("h_askcrown");
      },
    },
  }),
  pemmiAsks("h_askcrown", {
    hand: 9,
    tap: {
      on: "pemmihit",
      then: () => {
        page.crownPut = true;
        pemmiDoes("wearcrown");
      },
    },
  }),
  pemmiAsks("h_drawer", {
    hand: 14,
    tap: {
      on: "drawer",
      then: ({ drawer }) => {
        playSound("DrawerSound");
        drawer.gotoAndStop(1);
        pemmiWaits("Expnormaldress");
        page.showHint("h_socks");
      },
    },
  }),
  pemmiAsks("h_socks", {
    hand: 15,
    opens: ({ hitsocks }) => takesTaps(hitsocks),
    take: { on: "hitsocks", carry: "Dsocks", from: "drawer.socks", clicks: true },
    bring: {
      on: "pemmi2.pemmihit",
      hand: 9,
      then: ({ drawer }) => {
        drawer.gotoAndStop(0);
        pemmiWaits("Expnormalsocks");
        page.showHint("h_shoes");
      },
    },
  }),
  pemmiAsks("h_shoes", {
    hand: 16,
    take: thing("shoes"),
    bring: { on: "pemmi2.pemmihit", hand: 9, then: () => pemmiDoes("wearshoes") },
  }),
];

import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { moveTo, putBack, takesTaps } from "../../../words/props.ts";
import { motherAsked, motherAsks, pemmiAsked, pemmiAsks } from "../../engine/bubbles.ts";
import { pemmiAt, pemmiDoes, pemmiTo, thing, withTwin } from "../../engine/effects.ts";
import type { LevelRules } from "../../engine/rules.ts";
import { askForToy, bringToys, checkComplete } from "./toys.ts";
import { worry } from "./worry.ts";

/** The living room: toys for Pemmi, a crying brother, and a mother with her hands full. */
export const level1: LevelRules = {
  pemmi: "pemmi1",
  tappable: [
    ...(["food", "remote", "piano", "milk", "telphone", "mobile", "rattle", "gloves", "napkin"] as const).flatMap(
      withTwin,
    ),
    "pemmi1.pemmihit",
    "pemmi2",
    "pemmi3",
    "pickboy",
    "mom.mhit",
  ],
  shut: ["droppemmi2", "droppemmi3", "picklapboy", "pickpemmiboy"],
  named: ["Dbaby", "Dkobbi"],
  prepare: bringToys,
  away: ["pemmi2", "pemmi3"],
  begin: ({ hint }) => {
    hint.scaleX = -1;
    // Between the faces of both.
    moveTo(hint, 528, 108);
    page.showHint("h_food");
  },

  taps: [
    {
      tap: "mhit",
      // Her mother thinks of her.
      orTap: "pemmi2",
      asked: motherAsks("h_askpemmi"),
      then: ({ mom }) => {
        mom.gotoAndStop("pamper");
        pemmiWaits("normal");
      },
    },
  ],

  pickUps: [
    { ...thing("food"), asked: pemmiAsks("h_food"), taken: 1 },
    { ...thing("remote"), asked: motherAsks("h_remote") },
    { ...thing("mobile"), asked: motherAsks("h_mobile", "h_mobile1"), taken: 2 },
    { ...thing("piano"), asked: pemmiAsks("h_piano1", "h_piano") },
    { ...thing("milk"), asked: motherAsks("h_milk") },
    { ...thing("napkin"), asked: motherAsks("h_napkin") },
    { ...thing("rattle"), asked: motherAsks("h_rattle") },
    { ...thing("gloves"), asked: pemmiAsks("h_gloves") },
    { ...thing("telphone"), asked: pemmiAsks("h_telphone") },
    { tap: "pemmihit", orTap: "mhit", asked: pemmiAsks("h_askmom"), ...pemmiTo("droppemmi2") },
    { tap: "pemmi2", asked: pemmiAsks("h_swing"), ...pemmiTo("droppemmi3") },
    { tap: "pemmi3", asked: pemmiAsks("h_askbed"), ...pemmiTo("droppemmi2") },
    {
      tap: "pickboy",
      asked: motherAsks("h_kobbi"),
      carry: "Dkobbi",
      from: "pickboy",
      then: ({ crib, Dkobbi }) => {
        crib.gotoAndStop("blank");
        Dkobbi.gotoAndStop(1);
      },
    },
    {
      tap: "picklapboy",
      asked: pemmiAsks("h_kobbi"),
      carry: "Dkobbi",
      from: "picklapboy",
      then: ({ mom, Dkobbi }) => {
        mom.gotoAndStop("normal");
        Dkobbi.gotoAndStop(0);
        // On a lap his head lies at the other end than in the crib.
        Dkobbi.scaleX *= -1;
      },
    },
    {
      tap: "pickpemmiboy",
      asked: motherAsks("h_kobbi1"),
      carry: "Dkobbi",
      from: "pickpemmiboy",
      then: () => pemmiDoes("normal"),
    },
  ],

  drops: [
    { carried: "Dfood", asked: pemmiAsks("h_food"), on: "pemmi1.pemmihit", then: () => pemmiDoes("dropfood") },
    {
      carried: "Dremote",
      asked: motherAsks("h_remote"),
      on: "mom.mhit",
      orOn: "crib",
      then: ({ mom }) => mom.gotoAndStop("remote"),
    },
    {
      carried: "Dbaby",
      asked: pemmiAsked("h_askmom"),
      on: "droppemmi2",
      orOn: "mom.mhit",
      then: pemmiAt("pemmi2", "showtalk"),
    },
    {
      carried: "Dmobile",
      asked: motherAsks("h_mobile"),
      on: "mom.mhit",
      then: ({ mom, hint }) => {
        stopSound(page.ringSND);
        mom.gotoAndStop("phonetalk");
        pemmiWaits("normal");
        hint.scaleX = 1;
        moveTo(hint, 630, 105);
        page.showHint("h_piano1");
      },
    },
    {
      carried: "Dpiano",
      asked: pemmiAsks("h_piano1"),
      on: "pemmi2.pemmihit",
      orOn: "pemmi2",
      then: () => {
        page.kobbiCry = true;
        page.pianoSND = playSound("PianoSound", -1);
        pemmiDoes("playpiano1");
      },
    },
    {
      carried: "Dkobbi",
      asked: motherAsks("h_kobbi"),
      on: "mom.mhit",
      then: ({ mom }) => {
        stopSound(page.KobbiCrySND);
        page.kobbihappySND = playSound("KobbiHappy");
        mom.gotoAndStop("lovekobbi");
      },
    },
    {
      carried: "Dmilk",
      asked: motherAsks("h_milk"),
      on: "mom.mhit",
      then: ({ mom, piano }) => {
        page.drinkSND = playSound("DrinkSound", -1);
        mom.gotoAndStop("milk");
        pemmiWaits("normal");
        putBack(piano);
        stopSound(page.pianoSND);
        page.showHint("h_swing");
      },
    },
    {
      carried: "Dbaby",
      asked: pemmiAsked("h_swing"),
      on: "droppemmi3",
      then: pemmiAt("pemmi3", "trying"),
    },
    {
      carried: "Dnapkin",
      asked: motherAsks("h_napkin"),
      on: "mom.mhit",
      then: ({ mom }) => mom.gotoAndStop("mouthclean"),
    },
    {
      carried: "Drattle",
      asked: motherAsks("h_rattle"),
      on: "mom.mhit",
      then: ({ mom }) => {
        page.rattleSND = playSound("RattleSound", -1);
        mom.gotoAndStop("playrattle");
      },
    },
    {
      carried: "Dbaby",
      asked: pemmiAsked("h_askbed"),
      on: "droppemmi2",
      orOn: "mom.mhit",
      then: (scene) => {
        stopSound(page.rattleSND);
        putBack(scene.rattle);
        scene.mom.gotoAndStop("normalkobbi");
        playSound("ShortLaugh");
        pemmiAt("pemmi2", "lookkobbi")(scene);
      },
    },
    {
      carried: "Dkobbi",
      asked: pemmiAsks("h_kobbi"),
      on: "pemmi2.pemmihit",
      orOn: "pemmi2",
      then: ({ picklapboy }) => {
        picklapboy.takesTaps = false;
        pemmiWaits("withkobbi");
        page.showMHint("h_mobile1");
      },
    },
    {
      carried: "Dmobile",
      asked: motherAsks("h_mobile1"),
      on: "mom.mhit",
      then: ({ mom }) => {
        mom.gotoAndStop("whatsapp");
        pemmiWaits("Expnormalkobbi");
        page.showHint("h_gloves");
      },
    },
    {
      carried: "Dgloves",
      asked: pemmiAsks("h_gloves"),
      on: "pemmi2.pemmihit",
      orOn: "pemmi2",
      then: () => pemmiDoes("playgloves"),
    },
    {
      carried: "Dtelphone",
      asked: pemmiAsks("h_telphone"),
      on: "pemmi2.pemmihit",
      orOn: "pemmi2",
      then: () => pemmiDoes("playphone"),
    },
    {
      carried: "Dpiano",
      asked: pemmiAsks("h_piano"),
      on: "pemmi2.pemmihit",
      orOn: "pemmi2",
      then: () => {
        page.pianoCount = 0;
        page.pianoSND = playSound("PianoSound", -1);
        pemmiDoes("playpiano");
      },
    },
    {
      carried: "Dkobbi",
      asked: motherAsks("h_kobbi1"),
      on: "mom.mhit",
      then: ({ mom }) => {
        mom.gotoAndStop("goforbath");
        pemmiDoes("lookmom");
      },
    },
  ],

  guide: {
    pemmi: {
      h_food: 13,
      h_askmom: 3,
      h_piano1: 15,
      h_swing: 6,
      h_askbed: 19,
      h_kobbi: {
        frame: 20,
        then: ({ picklapboy }) => {
          picklapboy.visible = true;
          takesTaps(picklapboy);
        },
      },
      h_gloves: 16,
      h_telphone: 17,
      h_piano: 15,
    },
    mother: {
      h_remote: 1,
      h_mobile: 5,
      h_mobile1: 5,
      h_kobbi: 8,
      h_kobbi1: { frame: 9, then: ({ pickpemmiboy }) => takesTaps(pickpemmiboy) },
      h_milk: 10,
      h_napkin: 11,
      h_rattle: 12,
      h_askpemmi: 2,
    },
    carried: [
      { twin: "Dfood", asked: pemmiAsks("h_food"), help: 14 },
      { twin: "Dremote", asked: motherAsks("h_remote"), help: 2 },
      { twin: "Dmobile", asked: motherAsks("h_mobile", "h_mobile1"), help: 2 },
      { twin: "Dmilk", asked: motherAsks("h_milk"), help: 2 },
      { twin: "Dbaby", asked: pemmiAsked("h_askmom", "h_askbed"), help: 4 },
      { twin: "Dbaby", asked: pemmiAsked("h_swing"), help: 7 },
      { twin: "Dkobbi", asked: motherAsked("h_kobbi", "h_kobbi1"), help: 2 },
      { twin: "Dkobbi", asked: pemmiAsked("h_kobbi"), help: 18 },
      { asked: pemmiAsks("h_piano1", "h_gloves", "h_telphone", "h_piano"), help: 18 },
      { asked: motherAsks("h_napkin", "h_rattle"), help: 21 },
    ],
  },

  moods: { ladders: { "": ["watch", "tense"] } },
  happyTicks: 80,
  eachTick: (scene) => {
    askForToy();
    worry(scene);
  },
  operations: { checkComplete },
};

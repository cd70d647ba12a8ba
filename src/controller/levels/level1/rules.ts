import { page } from "../../../page/record.ts";
import { moveTo } from "../../../words/props.ts";
import { withTwin } from "../../engine/effects.ts";
import type { LevelRules } from "../../engine/rules.ts";
import { sizesInLivingRoom } from "./sizes.ts";
import { story } from "./story.ts";
import { askForToy, bringToys, checkComplete } from "./toys.ts";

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
  away: ["pemmi2", "pemmi3"],
  begin: ({ hint }) => {
    bringToys();
    hint.scaleX = -1;
    // Between the faces of both.
    moveTo(hint, 528, 108);
    page.showHint("h_food");
  },
  story,
  moods: { ladders: { "": ["watch", "tense"] } },
  happyTicks: 80,
  eachTick: (scene) => {
    askForToy();
    sizesInLivingRoom(scene);
  },
  operations: { checkComplete },
};

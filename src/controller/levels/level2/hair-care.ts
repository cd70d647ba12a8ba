import { page } from "../../../page/record.ts";
import type { Scene } from "../../../page/scene.ts";
import { playSound } from "../../../page/sound.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { park, takesTaps, turnTo } from "../../../words/props.ts";
import { appears, motherTo, pemmiDoes, thing } from "../../engine/effects.ts";
import { motherAsks, pemmiAsks, type Step } from "../../engine/steps.ts";
import { onBed } from "./bed.ts";
import { oilBottle } from "./massage.ts";

/** While her mother works on Pemmi's hair she shows bed and Pemmi in her own pictures. */
const careForHair = (label: string) => (scene: Scene) => {
  scene.mom3.gotoAndStop(label);
  scene.bed.visible = false;
  pemmiDoes("blank");
};

/** Her mother takes Kobbi out and comes back to her: juice, oil for her hair, and her cheeks are rubbed. */
export const hairCare: readonly Step[] = [
  motherAsks("h_door1", {
    hand: 11,
    tap: {
      on: "door",
      then: ({ door }) => {
        playSound("DoorOpen");
        door.gotoAndStop(1);
        page.showMHint("h_mom");
      },
    },
  }),
  motherAsks("h_mom", {
    hand: 23,
    take: { on: "mhit", ...motherTo("dropmom2", "mom1", { look: 0, forGood: true }) },
    bring: {
      on: "dropmom2",
      hand: 13,
      then: ({ mom2, dropmom2 }) => {
        park(dropmom2);
        appears();
        mom2.gotoAndStop("goout");
      },
    },
  }),
  pemmiAsks("h_juice", {
    hand: 24,
    take: thing("juice"),
    bring: { on: "pemmi3", hand: 19, then: () => pemmiDoes("drink") },
  }),
  motherAsks("h_askpemmi", {
    hand: 25,
    take: { on: "mom2", ...motherTo("dropmom3", "mom2", { look: 1, forGood: true }) },
    bring: {
      on: "dropmom3",
      hand: 14,
      then: ({ mom3, dropmom3, mhint, oil }) => {
        park(dropmom3);
        mom3.gotoAndStop("normal");
        turnTo(mhint, 570, 100);
        page.showMHint("h_headoil");
        oil.takesTaps = true;
      },
    },
  }),
  motherAsks("h_headoil", {
    hand: 21,
    take: oilBottle,
    bring: { on: "mom3.mhit", orOn: "pemmi3", hand: 16, then: careForHair("dropoil") },
  }),
  motherAsks("h_askhead", {
    hand: 16,
    tap: {
      on: "mom3",
      orOn: "pemmi3",
      then: (scene) => {
        page.hairoilSND = playSound("HairOil", -1);
        careForHair("massagehead")(scene);
      },
    },
  }),
  motherAsks("h_face", {
    hand: 19,
    opens: ({ hitface }) => takesTaps(hitface),
    tap: {
      on: "hitface",
      then: (scene) => {
        const { massagehand } = onBed(scene);
        park(scene.hitface);
        pemmiWaits("normalsit");
        massagehand.visible = true;
        massagehand.gotoAndStop("f_massage");
      },
    },
  }),
];

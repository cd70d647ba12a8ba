import { at, type Look, layer } from "../../../kit/definition.ts";
import { during } from "../../../words/drawings.ts";
import { pose } from "../../../words/poses.ts";
import { zone } from "../../../words/props.ts";
import { type State, stateClip } from "../../../words/states.ts";

const lying: Look = { x: -15.4, y: -94.1, scale: 1.244 };
const onTummy: Look = { x: -2.4, y: -86.2 };
const seated: Look = { x: -2.4, y: -97.3 };
const stand = (look: Look, ...states: State[]) => states.map((state) => ({ ...state, look }));

/** Where she is tapped: lower and larger while she lies on her back. */
const area = zone("pemmihit", { x: -2.8, y: 4, scale: [1.604, 1.609] });

const oil = { x: -9, y: 28.8, scale: [1.518, 1.362] } as const;

/** Pemmi on the massage bed: on her back, with her legs up, on her tummy, and seated. */
export const Mc_Babysitting01 = stateClip({
  states: [
    ...stand(
      lying,
      pose("normal", "bodyBabynormal"),
      pose("watch", "bodyBabywatch", "WatchSND"),
      pose("tense", "bodyBabyTwatch", "tensedSND"),
      pose("sobbing", "bodyBabysob", "sobbingSND"),
      pose("cry", "bodyBabycrying", "CrySND"),
      { ...pose("normallegfold", "bodyBabynormalcopy"), name: "massagebaby" },
      pose("watchlegfold", "bodyBabywatchlegup", "WatchSND"),
      pose("tenselegfold", "bodyBabyTwatchlegup", "tensedSND"),
      pose("sobbinglegfold", "bodyBabysoblegup", "sobbingSND"),
      pose("stomachsmile", "bodyBabylaughsleep", "LaughSND"),
    ),
    ...stand(onTummy, { ...pose("backside", "bodyBabynormalback"), name: "backbaby" }),
    ...stand(
      seated,
      pose("normalsit", "bodyBabynormal03"),
      pose("laugh", "bodyBabynormal03copy", "LaughSND"),
      pose("watchsit", "bodyBabyhappysitcopy", "WatchSND"),
      pose("tensesit", "bodyBabytense", "tensedSND"),
      pose("sobbingsit", "bodyBabysobbingsitcopy", "sobbingSND"),
      pose("crysit", "bodyBabycrysitcopy", "CrySND"),
      pose("drink", "bodyBabyjuicedrink"),
      pose("happy", "bodyBabylaughfinalsitcopy2", "LaughSND"),
      pose("Expnormaloil", "bodyBabynormalOiL"),
      pose("T oil", "bodyBabytenseoil", "tensedSND"),
      pose("S oil", "bodyBabysobbingsitoil", "sobbingSND"),
      pose("sayno", "Babysittingnono"),
      pose("sayok", "bodyBabysayok"),
    ),
    { label: "blank" },
  ],
  front: [
    ...during(25, [[0, 23]], {
      ...area,
      keys: [...area.keys, at(10, { x: -1.3, y: -85, scale: [1.32, 1.29] })],
    }),
    ...during(25, [[5, 23]], layer("GraphicHandChest", { name: "massagehand", x: -7.5, y: 30.5 })),
    ...during(
      25,
      [[5, 9]],
      layer("conditionerspreading", { name: "oilAct1", ...oil }),
      layer("conditionerdroping", { name: "oilAct", ...oil }),
    ),
  ],
  behind: [
    ...during(25, [[0, 3]], layer("Symbol142", { x: -5, y: 76.6 })),
    ...during(25, [[10, 10]], layer("Symbol55", { x: -3, y: 45.4 })),
    ...during(25, [[11, 23]], layer("Symbol56", { x: -5.6, y: 76.5 })),
    ...during(
      25,
      [[10, 23]],
      layer(
        "_9",
        { x: -82, y: 21.6, scale: [0.881, 2.082], skew: [-36.8, -19.3], alpha: 0.3 },
        at(11, { x: -82, y: 32.9, scale: [0.95, 2.04], skew: [-2.1, -0.4], alpha: 0.6 }),
      ),
    ),
  ],
});

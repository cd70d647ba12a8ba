import { at, gone, type Key, type Layer, type Look, layer } from "../../../kit/definition.ts";
import { during } from "../../../words/drawings.ts";
import { mood, pose, poseLook, souring } from "../../../words/poses.ts";
import { zone } from "../../../words/props.ts";
import { type State, stateClip } from "../../../words/states.ts";

/** Where she can be tapped until the frame on which she is away. */
function tappable(away: number, look: Look, ...keys: Key[]): Layer[] {
  const area = zone("pemmihit", look);
  return [{ ...area, keys: [...area.keys, ...keys, gone(away)] }];
}

/** Her moods in her dress, beside her mother and at the rose bowl. */
const inDress = [
  pose("normal", "Babynormal"),
  mood("cry", "Babycry"),
  mood("laugh", "Babylaugh"),
  mood("watch", "Babyhappy"),
  mood("tense", "Babywatchtense"),
  mood("sobbing", "Babysobbing"),
  mood("clap", "Babyclaping"),
];

/** Pemmi beside her mother: in her dress, in her bathing suit, and with open hair. Each look has three moods, stepped through by number. */
export const Mc_BabystanStp2 = stateClip({
  look: poseLook,
  states: [
    ...inDress,
    { label: "yeah", shows: "Babyyeah" },
    pose("smell", "BabysmellD1"),
    ...souring("nocloth", "BabynormalWDHbo", "BabywatchtenseHbo", "BabysobHbo"),
    ...souring("openhair", "BabynormalWDcopy", "BabywatchtenseWD", "BabysobbingWD"),
    { label: "blank" },
  ],
  // Her body, then her bow, then all of her.
  front: tappable(
    15,
    { x: 1.4, y: -42.2, scale: [1.278, 1.34] },
    at(9, { x: -0.4, y: -171.2, scale: [1.78, 0.66] }),
    at(12, { x: -0.4, y: -20, scale: [1.28, 1.61] }),
  ),
  behind: during(16, [[0, 14]], layer("_9", { x: -66, y: 182, scale: [0.808, 0.784] })),
});

const tableAlone = [
  [0, 7],
  [9, 9],
] as const;

/** The table with the rose bowl, with Pemmi behind it or without her. While she plays with the rose, that pose shows the table. */
export const Mc_BabystanStpfronttable = stateClip({
  look: poseLook,
  states: [
    ...inDress,
    pose("smell D1", "BabysmellD1"),
    { ...pose("removingpetals", "BabyRose"), name: "petalbaby", look: { x: -2.4, y: -55.2 } },
    { label: "blank" },
  ],
  front: [
    ...tappable(9, { x: -0.9, y: -101.4, scale: [1.254, 1.019] }),
    ...during(10, tableAlone, layer("Rosebowl", { x: 3.1, y: 65.3 }), layer("ftable", { x: 72.8, y: 221.9 })),
  ],
  behind: during(10, [[0, 8]], layer("shadow0001", { x: 12.1, y: 192.5, scale: [1, 1.166] })),
});

const lying: Look = { x: -15.4, y: -94.1, scale: 1.244 };
const onTummy: Look = { x: -2.4, y: -86.2 };
const seated: Look = { x: -2.4, y: -97.3 };
const cloth: Look = { x: -5.6, y: 76.5 };
const shade: Look = { x: -82, y: 32.9, scale: [0.95, 2.04], skew: [-2.1, -0.4], alpha: 0.6 };
const stand = (look: Look, ...states: State[]) => states.map((state) => ({ ...state, look }));

const oil = { x: -9, y: 28.8, scale: [1.518, 1.362] } as const;

/** Pemmi on the massage bed: on her back, with her legs up, on her tummy, and seated. */
export const Mc_Babysitting01 = stateClip({
  states: [
    ...stand(
      lying,
      { ...pose("normal", "bodyBabynormal"), name: "lying" },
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
    // Lower and larger while she lies on her back.
    ...tappable(24, { x: -2.8, y: 4, scale: [1.604, 1.609] }, at(10, { x: -1.3, y: -60, scale: [1.2, 1.2] })),
    ...during(25, [[5, 23]], layer("GraphicHandChest", { name: "massagehand", x: -7.5, y: 30.5 })),
    ...during(
      25,
      [[5, 9]],
      layer("conditionerspreading", { name: "oilAct1", ...oil }),
      layer("conditionerdroping", { name: "oilAct", ...oil }),
    ),
  ],
  behind: [
    ...during(25, [[0, 3]], layer("Symbol142", { name: "hollow", x: -5, y: 76.6 })),
    ...during(25, [[10, 10]], layer("Symbol55", { x: -3, y: 45.4 })),
    ...during(25, [[11, 23]], layer("Symbol56", cloth)),
    ...during(
      25,
      [[10, 23]],
      layer("_9", { x: -82, y: 21.6, scale: [0.881, 2.082], skew: [-36.8, -19.3], alpha: 0.3 }, at(11, shade)),
    ),
  ],
});

/** Pemmi where she sits on the bed, with what lies under her, for somebody who shows her there too. */
export const seatedOnBed = (shows: string, look: Look = {}) => [
  layer(shows, { ...seated, ...look }),
  layer("Symbol56", cloth),
  layer("_9", shade),
];

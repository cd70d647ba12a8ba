import { layer } from "../../../kit/definition.ts";
import { during } from "../../../words/drawings.ts";
import { poseLook as look, mood, pose, souring } from "../../../words/poses.ts";
import { zone } from "../../../words/props.ts";
import { stateClip } from "../../../words/states.ts";

const onTable = { x: 50.1, y: 65.9, scale: 1.273, pivot: [17, 0] } as const;
const table = layer("Browntable", { x: 148.8, y: 236.6 });

/** Pemmi behind the table with the fish bowl, where the level starts. Without her the fish swims on. */
export const Mc_BabystanStp1 = stateClip({
  look,
  states: [
    pose("normal", "Babynormal"),
    mood("cry"),
    mood("laugh", "Babylaugh"),
    mood("watch", "Babyhappycopyfdgfd"),
    mood("tense", "Babywatchtense"),
    mood("sobbing", "Babysobbing"),
    mood("happy", "Babylaughfinal"),
    mood("clap", "Babyclaping"),
    pose("think", "Babythinkfront"),
    pose("dropfood", "Babyfishfooddrop"),
    { label: "blank" },
  ],
  front: [
    ...during(11, [[0, 9]], zone("pemmihit", { x: 11.5, y: -40, scale: [1.54, 1.415] })),
    ...during(11, [[7, 8]], layer("fishbowljump", onTable)),
    ...during(
      11,
      [
        [0, 6],
        [10, 10],
      ],
      layer("fishbowl", onTable),
    ),
    ...during(
      11,
      [
        [0, 8],
        [10, 10],
      ],
      table,
    ),
  ],
  behind: during(11, [[0, 9]], layer("_9", { x: -2, y: 203, scale: 0.9, pivot: [85, 23.5] })),
});

/** Pemmi beside her mother. The three frames with Kobbi on her lap are stepped through by number. */
export const Mc_Babysitting1 = stateClip({
  look,
  states: [
    pose("normal", "Babysittingnormal"),
    mood("cry"),
    mood("laugh", "Babysittinglaugh"),
    mood("watch", "Babysittinghappy"),
    mood("tense", "Babysittingwatchtense"),
    mood("sobbing", "Babysittingsobbing"),
    mood("happy", "Babysittinglaughhart"),
    mood("clap", "Babysittingclaping"),
    pose("showtalk", "Babysittingmotalk"),
    pose("lookmom", "Babysittingnormallookmom"),
    pose("lookkobbi", "Babysittinglaughlookkobbi", "LaughSND"),
    ...souring("kobbi", "Babysittingnormalkobbi", "Babysittingtensekobbi", "Babysittingsobbingkobbi"),
    pose("withkobbi", "Babysittingkeeping"),
    pose("playgloves", "Babysittinghandmask"),
    pose("saylater", "Babysittinglatermom"),
    pose("playphone", "BabysittingPhone"),
    pose("playpiano", "BabysittingMtoy"),
    pose("playpiano1", "BabysittingMtoycopy2"),
    { shows: "BabysittingMtoycopy" },
    pose("sayno", "BabysittingD1"),
    pose("dontlove", "BabysittingD2"),
    pose("hurray", "Babyyeah"),
    { label: "blank" },
  ],
  front: during(25, [[0, 23]], zone("pemmihit", { x: -1.1, y: -27, scale: [1.264, 1.505] })),
  behind: during(
    25,
    [
      [0, 0],
      [2, 23],
    ],
    layer("Bitmap68", { x: -95.7, y: 71.4, scale: 1.15 }),
  ),
});

const onSwing = { x: -2.4, y: -55.2, turn: -15 };
/** While she rocks it, the pose moves the swing itself. */
const still = [
  [0, 6],
  [8, 11],
] as const;

/** Pemmi on the swing, or the swing alone. The scene mirrors it and turns it upright. */
export const Mc_Babysofa = stateClip({
  look,
  states: [
    pose("normal", "Babystnd34sittingnormalC"),
    mood("cry", "Babystnd34sittingcryC"),
    mood("laugh", "Babystnd34sittinglaughC"),
    mood("watch", "Babystnd34sittingwatchC"),
    mood("tense", "Babystnd34sittingtenseC"),
    mood("sobbing", "Babystnd34sittingsobingC"),
    pose("swingsob", "Babystnd34sittingsobingCtry", "sobbingSND"),
    pose("trying", "Babystnd34sittingtryswing"),
    pose("helptalk", "Babysittinghelp"),
    pose("busytalk", "Babysittingsaybusy"),
    pose("lookmom", "Babystnd34sittinglookmom"),
    { label: "blank" },
  ],
  front: [
    ...during(12, [[0, 10]], zone("pemmihit", { x: -19.6, y: -38, scale: [1.739, 1.656], turn: 0.4 })),
    ...during(12, still, layer("Swi2", onSwing)),
  ],
  behind: [
    ...during(
      12,
      [
        [0, 6],
        [8, 10],
      ],
      layer("cshado", onSwing),
    ),
    ...during(
      12,
      [
        [1, 6],
        [8, 11],
      ],
      layer("Swi1", onSwing),
    ),
  ],
});

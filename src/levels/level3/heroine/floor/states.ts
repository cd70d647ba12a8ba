import { layer } from "../../../../kit/definition.ts";
import { during } from "../../../../words/drawings.ts";
import { mood, pose, poseLook } from "../../../../words/poses.ts";
import { zone } from "../../../../words/props.ts";
import { stateClip } from "../../../../words/states.ts";

const here = [[0, 11]] as const;

/** Pemmi on the bathroom floor: wet from her bath, then dry, then in her robe. */
export const Mc_BabystanStp3 = stateClip({
  look: poseLook,
  states: [
    { ...pose("normal", "BabynormalWD"), name: "washbaby" },
    mood("cry", "BabycryWD"),
    mood("laugh", "BabylaughWD"),
    mood("watch", "BabyhappyWD"),
    mood("tense", "BabywatchtenseWD"),
    mood("sobbing", "BabysobbingWD"),
    pose("normaldry", "Babynormaldry"),
    pose("crydry", "Babycrydry", "CrySND"),
    pose("watchdry", "Babyhappydry", "WatchSND"),
    pose("tensedry", "Babywatchtensedry", "tensedSND"),
    pose("sobbingdry", "Babysobbingdry", "sobbingSND"),
    mood("happy", "Babylaughharttowel"),
    { label: "blank" },
  ],
  front: during(13, here, zone("pemmihit", { x: -0.4, y: -20, scale: [1.28, 1.61] })),
  behind: during(13, here, layer("shadow0001", { x: 2, y: 203 })),
});

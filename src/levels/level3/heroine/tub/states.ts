import { page } from "../../../../page/record.ts";
import { stopSound } from "../../../../page/sound.ts";
import { during } from "../../../../words/drawings.ts";
import { mood, pose, poseLook, souring } from "../../../../words/poses.ts";
import { zone } from "../../../../words/props.ts";
import { stateClip } from "../../../../words/states.ts";

/** Pemmi in a tub: first the chocolate, then the milk. The three frames with her fish are stepped through by number. */
export const Mc_Babystanbath = stateClip({
  look: poseLook,
  states: [
    { ...pose("normal", "BabyBathnormal"), name: "baby1" },
    mood("cry", "Babybathcry"),
    mood("laugh", "Babybathlaugh"),
    mood("watch", "Babybathhappy"),
    mood("tense", "Babybathwatchtense"),
    mood("sobbing", "Babybathsob"),
    pose("splash", "BabyBathsplasing"),
    pose("feeltalk", "Babyd3"),
    pose("lookmom", "BabyBathnormallookmom"),
    pose("eatmousee", "BabyBatheat1"),
    pose("drink", "Babybathjuice"),
    pose("handshower", "BabyBathshaworcopyfdsdgf"),
    pose("wow", "BabyBathwtrwaitcopy"),
    pose("movehand", "BabyBathmovehand"),
    pose("eatcake", "Babycakeeat"),
    pose("pickfizzi", "BabyBathfizziballpick"),
    pose("dropfizzi", "BabyBathfishdrop"),
    pose("lookdown", "BabyBathnormallookdown"),
    pose("hurray", "BabyyeahND"),
    ...souring("fish", "BabyBathnormalfish", "BabyBathtensefish", "BabyBathsobbingfish"),
    pose("fizzitalk", "Babyd3copy"),
    pose("yesdance", "Babyyes"),
    pose("catlaugh", "Babybathcatlaugh", "LaughSND"),
    pose("sayno", "Babynonotub"),
    pose("cattalk", "Babyloma"),
    pose("dance", "BabyBathdance", "LaughSND"),
    pose("throwmilk", "Babymilkthrow"),
    pose("catclap", "Babyclapingllokcat", "clapSND"),
    pose("catchfizzi", "BabyBathfishthrow", "LaughSND"),
    { label: "blank" },
  ],
  front: during(32, [[0, 30]], zone("pemmihit", { x: -2, y: -62, scale: [1.254, 1.198] })),
  scripts: { 0: () => stopSound(page.eatSND) },
});

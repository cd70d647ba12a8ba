import { layer } from "../../../kit/definition.ts";
import { during } from "../../../words/drawings.ts";
import { mood, pose, poseLook } from "../../../words/poses.ts";
import { zone } from "../../../words/props.ts";
import { stateClip } from "../../../words/states.ts";

/**
 * Pemmi in the playroom, from her towel to her crown. Looks that can sour are three frames in a row, which are stepped
 * through by number; with loose hair she never sobs. While her mother does her hair she is "blank": then the mother shows her.
 */
export const Mc_BabystanStp4 = stateClip({
  look: poseLook,
  states: [
    pose("normal", "Babynormaltowel"),
    mood("laugh", "Babylaughtowel"),
    mood("watch", "Babyhappytowel"),
    mood("tense", "Babywatchtensetowel"),
    mood("sobbing", "Babysobbingtowel"),
    mood("cry", "Babycrytowel"),
    mood("clap", "Babyclapinglookbunny"),
    pose("skipping", "Babyskipping"),
    pose("Expnormalrope", "Babylookbunnywithrope"),
    pose("Exptenserope", "Babywatchtensewithrope", "tensedSND"),
    pose("Expsobbingrope", "Babysobbingwithrope", "sobbingSND"),
    pose("skippingwithbunny", "Babyskippingcopy"),
    pose("lookmom", "Babynormallookmom"),
    pose("helptalk", "Babymomhelp"),
    pose("cap remove", "Babycapremove"),
    pose("Expnormalcap", "Babynormalcap"),
    pose("Exptensecap", "Babywatchtensecap"),
    pose("sayok", "Babyok"),
    pose("think", "Babythinktowel"),
    pose("Expnormalhair", "Babynormalhair"),
    pose("Exptensehair", "Babywatchtensehair", "tensedSND"),
    pose("Expsobbinghair", "Babysobbinghair", "sobbingSND"),
    pose("lovedoll", "Babyloving"),
    pose("putdress", "Babydress"),
    pose("putcap", "Babycap"),
    pose("Expnormaldoll", "Babynormaldoll"),
    pose("Exptensedoll", "Babywatchtensedoll", "tensedSND"),
    pose("Expsobbingdoll", "BabysobDoll", "sobbingSND"),
    pose("think1", "Babythinktowel2"),
    pose("Expnormaldress", "BabynormalNDcopyerr"),
    pose("Exptensedress", "BabywatchtenseND", "tensedSND"),
    pose("Expsobbingdress", "BabysobbingND"),
    pose("phonetalk", "Babyphontalk"),
    pose("lookbunnycrown", "Babynormallookbunny"),
    pose("N bunny", "Babynormalbunny"),
    pose("lovebunny", "Babybunnyloving"),
    pose("takecrown", "Babycrownpick"),
    pose("thanks", "babycrownsatthanks"),
    pose("Expnormalcrownbunny", "Babynormalbunny"),
    pose("Exptensecrownbunny", "Babytensebunny", "tensedSND"),
    pose("Expsobbingcrownbunny", "Babysobbingbunny", "sobbingSND"),
    pose("Expnormalcrown", "Babynormalc"),
    pose("Exptensecrown", "Babynormalctense", "tensedSND"),
    pose("Expsobbingcrown", "Babynormalcsobbing", "sobbingSND"),
    pose("wearcrown", "Babycrownwear"),
    pose("Expnormalsocks", "Babynormalsocks"),
    pose("Exptensesocks", "Babywatchtensesocks", "tensedSND"),
    pose("Expsobbingsocks", "Babysobbingsocks", "sobbingSND"),
    pose("wearshoes", "Babyshoeswearing"),
    pose("dance", "Babydance"),
    pose("givepose", "Babydancespoz"),
    mood("happy", "Babydancespozlaughhart"),
    pose("shoelaugh", "BabylaughNDhart", "LaughSND"),
    { label: "blank" },
    pose("crownlaugh", "BabylaughND", "LaughSND"),
  ],
  front: during(55, [[0, 52]], zone("pemmihit", { x: 0, y: -2, scale: [1.5, 1.84] })),
  behind: [
    // Skipping she has a shadow of her own.
    ...during(
      55,
      [
        [0, 6],
        [8, 10],
        [12, 52],
        [54, 54],
      ],
      layer("shadow0001", { x: 12.1, y: 192.5, scale: [1, 1.166] }),
    ),
    ...during(55, [[54, 54]], layer("glory", { x: poseLook.x, y: -170 })),
    ...during(55, [[49, 51]], layer("dancenotes", poseLook)),
    ...during(55, [[51, 51]], layer("paperburst", poseLook)),
  ],
});

import { layer } from "../../../kit/definition.ts";
import { during } from "../../../words/drawings.ts";
import { mood, pose, poseLook, souring } from "../../../words/poses.ts";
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
    ...souring("rope", "Babylookbunnywithrope", "Babywatchtensewithrope", "Babysobbingwithrope"),
    pose("skippingwithbunny", "Babyskippingcopy"),
    pose("lookmom", "Babynormallookmom"),
    pose("helptalk", "Babymomhelp"),
    pose("cap remove", "Babycapremove"),
    ...souring("cap", "Babynormalcap", "Babywatchtensecap"),
    pose("sayok", "Babyok"),
    pose("think", "Babythinktowel"),
    ...souring("hair", "Babynormalhair", "Babywatchtensehair", "Babysobbinghair"),
    pose("lovedoll", "Babyloving"),
    pose("putdress", "Babydress"),
    pose("putcap", "Babycap"),
    ...souring("doll", "Babynormaldoll", "Babywatchtensedoll", "BabysobDoll"),
    pose("think1", "Babythinktowel2"),
    ...souring("dress", "BabynormalNDcopyerr", "BabywatchtenseND", "BabysobbingND"),
    pose("phonetalk", "Babyphontalk"),
    pose("lookbunnycrown", "Babynormallookbunny"),
    pose("N bunny", "Babynormalbunny"),
    pose("lovebunny", "Babybunnyloving"),
    pose("takecrown", "Babycrownpick"),
    pose("thanks", "babycrownsatthanks"),
    ...souring("crownbunny", "Babynormalbunny", "Babytensebunny", "Babysobbingbunny"),
    ...souring("crown", "Babynormalc", "Babynormalctense", "Babynormalcsobbing"),
    pose("wearcrown", "Babycrownwear"),
    ...souring("socks", "Babynormalsocks", "Babywatchtensesocks", "Babysobbingsocks"),
    pose("wearshoes", "Babyshoeswearing"),
    pose("dance", "Babydance"),
    pose("givepose", "Babydancespoz"),
    mood("happy", "Babydancespozlaughhart"),
    pose("shoelaugh", "BabylaughNDhart", "LaughSND"),
    { label: "blank" },
    pose("crownlaugh", "BabylaughND", "LaughSND"),
  ],
  front: during(55, [[0, 52]], zone("pemmihit", { x: 0, y: -2, scale: [1.5, 1.84] })),
  // Skipping she has a shadow of her own.
  behind: during(
    55,
    [
      [0, 6],
      [8, 10],
      [12, 52],
      [54, 54],
    ],
    layer("shadow0001", { x: 12.1, y: 192.5, scale: [1, 1.166] }),
  ),
});

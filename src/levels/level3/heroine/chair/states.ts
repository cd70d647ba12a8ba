import { layer } from "../../../../kit/definition.ts";
import { during } from "../../../../words/drawings.ts";
import { mood, pose, poseLook, souring } from "../../../../words/poses.ts";
import { zone } from "../../../../words/props.ts";
import { stateClip } from "../../../../words/states.ts";

const seated = [[0, 29]] as const;

/** Pemmi on the bath chair. Looks that can sour are three frames in a row, which are stepped through by number. */
export const Mc_BabysittingChair = stateClip({
  look: poseLook,
  states: [
    pose("normal", "bodyBabynormal03"),
    mood("laugh", "bodyBabynormal03copy"),
    mood("watch", "bodyBabyhappysitcopy"),
    mood("tense", "bodyBabytense"),
    mood("sobbing", "bodyBabysobbingsitcopy"),
    mood("cry", "bodyBabycrysitcopy"),
    pose("lookfacepack", "bodyBabynormallookfacepack"),
    pose("takebath", "bodyBabyshawore"),
    ...souring("loofh", "bodyBabynormalloofah", "bodyBabytenseloofah", "bodyBabysobloofah"),
    pose("dropbodywash", "bodyBabyBwashdrop"),
    pose("rubbody", "bodyBabyrubloofah"),
    { ...pose("Expnormalfoam", "bodyBabynormalwithfoam"), name: "lbaby" },
    pose("Exptensefoam", "bodyBabytensewithfoam", "tensedSND"),
    pose("Expsobbingfoam", "bodyBabysobbingsitwithfosm", "sobbingSND"),
    ...souring("fullfoam", "bodyBabynormalwithfullfoam", "bodyBabytensewithfullfoam", "bodyBabysobbingsitwithfullfosm"),
    { ...pose("foamshower", "bodyBabyshaworewithfoam"), name: "foambaby" },
    pose("rubface", "bodyBabyfacewash"),
    pose("facepack", "bodyBabyfacepackapply"),
    ...souring("pack", "bodyBabynormalfacepack", "bodyBabytensefacepack", "bodyBabysobfacepack"),
    pose("wipeface", "bodyBabyfaceremove"),
    pose("Expnormalcucumber", "bodyBabynormalcucumber"),
    pose("removeslice", "bodyBabycucumberdiss"),
    pose("think", "bodyBabynormal03copy2dfgdfg"),
    pose("thinkfacepack", "BabyOthinksittfacepack"),
    { label: "blank" },
  ],
  front: during(31, seated, zone("pemmihit", { x: -2, y: -26, scale: [1.254, 1.6] })),
  behind: during(31, seated, layer("Bitmap127", { x: -87, y: 62, scale: 1.15 })),
});

/*
 * Lays a clap over the laughing pose: its parts and its head and body sway stay, while the arms
 * swing between two reaches, ending on the apart one they start from.
 */
import { through } from "../../words/sway.ts";
import { motherLeftReach, motherRightReach } from "./arms.ts";
import { standingMother } from "./figures.ts";
import { motherLaughsAtPemmi } from "./standing-poses.ts";

/** Her hands before her chest, so far apart. */
const claps = (apart: number) => ({
  ...motherLeftReach({ elbow: [-26 - apart / 3, 38], wrist: [1 - apart, 16], hand: -24 }),
  ...motherRightReach({ elbow: [46 + apart / 3, 38], wrist: [23 + apart, 16], hand: 24 }),
});
/**
 * The wrists stand at x -16 and 40 apart, at 1 and 23 together; the elbows move a third as far.
 */
const [apart, together] = [claps(17), claps(0)];
export const clapping = { apart, together };

/**
 * The arms are left out here, so only the clap's own keys move them.
 */
const { face, leftEye, rightEye, mouth, hair, body } = motherLaughsAtPemmi.sway.parts;

/** She laughs with Pemmi and claps until the level ends. */
export const Mom_happystep4 = standingMother.pose({
  ...motherLaughsAtPemmi,
  parts: { ...motherLaughsAtPemmi.parts, ...apart, rightHand: apart.rightHand },
  sway: [
    { ...motherLaughsAtPemmi.sway, parts: { face, leftEye, rightEye, mouth, hair, body } },
    ...through([3, together, -0.6], [7, apart, 0.6], [10, together, -0.6], [14, apart, 0.6]),
  ],
});

import { guideHand } from "../../words/guide.ts";

/** Points at the things and places of the playroom, mostly from the lower right: small things stay in sight. */
export const Step4hand = guideHand(
  [0.63, 0.634],
  [
    [-44.3, -31.4, -10.8, 169.2], // nothing
    [-191.8, 261.3, -4.8, 175.2], // the rabbit at play
    [-311, 202.4, -25.9, 154.1], // Pemmi at play
    [-302, 184.5, -4.8, 175.2], // the same, from above
    [-595.8, 260.7, -4.8, 175.2], // the hair dryer
    [-374.4, 295.4, -78.3, 101.7], // the place in front of the mother
    [-577.8, 144, -4.8, 175.2], // the doll
    [-649.1, 173.3, -4.8, 175.2], // the doll's dress
    [-615.1, 160.7, -4.8, 175.2], // the doll's cap
    [-370.3, 255.3, -4.8, 175.2], // Pemmi in front of her mother
    [-490.5, 112, 1.8, 1.8], // the dress
    [-520.5, 280.7, -4.8, 175.2], // the earrings
    [-578.5, 302.7, -4.8, 175.2], // the hair band
    [-325.1, 335.6, -91.5, 88.5], // the rabbit's place beside Pemmi
    [-166.3, 163.9, -10, -10], // the chest of drawers
    [-182.5, 184, -4.8, 175.2], // the socks
    [-549.8, 224.7, -4.8, 175.2], // the shoes
    [-557.1, 274.7, -4.8, 175.2], // the comb
    [-525.1, 96.0, -4.8, 175.2], // the necklace
    [-252.5, 282.7, -4.8, 175.2], // the rope
    [-501.2, 264.1, -4.8, 175.2], // her mother's phone
    [-341.2, 140, 1.8, 1.8], // Pemmi's phone
    [-318.5, 290.7, -4.8, 175.2], // the rabbit beside Pemmi
    [-432.5, 171.4, -4.8, 175.2], // her mother
  ],
);

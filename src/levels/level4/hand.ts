import { guideHand } from "../../words/guide.ts";

/** Points at the things and places of the playroom. */
export const Step4hand = guideHand(
  [0.63, 0.634],
  [
    [-44.3, -31.4, -10.8, 169.2], // nothing
    [-211.8, 293.9, -89.5, 90.5], // the rabbit at play
    [-311, 202.4, -25.9, 154.1], // Pemmi at play
    [-302, 184.5, -4.8, 175.2], // the same, from above
    [-603.5, 287.7, -76.8, 103.2], // the hair dryer
    [-374.4, 295.4, -78.3, 101.7], // the place in front of the mother
    [-546.5, 134.6, -1, -1], // the doll
    [-660.7, 211.5, -90.8, 89.2], // the doll's dress
    [-623.9, 201.4, -93.8, 86.2], // the doll's cap
    [-370.3, 255.3, -4.8, 175.2], // Pemmi in front of her mother
    [-492.4, 110.3, 1.8, 1.8], // the dress
    [-535.2, 309.8, -78.3, 101.7], // the earrings
    [-593.7, 327.2, -78.3, 101.7], // the hair band
    [-325.1, 335.6, -91.5, 88.5], // the rabbit's place beside Pemmi
    [-166.3, 163.9, -10, -10], // the chest of drawers
    [-166.2, 215.9, 92.8, 92.8], // the socks
    [-513.5, 263.5, 94.5, 94.5], // the shoes
    [-567.1, 308.8, -87.8, 92.2], // the comb
    [-494.7, 89.8, -8.2, -8.2], // the necklace
  ],
);

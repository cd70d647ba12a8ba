import { guideHand } from "../../words/guide.ts";

/** Points at the things and places of the playroom. */
export const Step4hand = guideHand(
  [0.63, 0.634],
  [
    [-44.3, -31.4, -10.8, 169.2], // nothing
    [-218.5, 269.2, -89.5, 90.5], // the rabbit at play
    [-295, 192.4, -25.9, 154.1], // Pemmi at play
    [-280, 169.2, -4.8, 175.2], // the same, from above
    [-592.2, 270.4, -76.8, 103.2], // the hair dryer
    [-374.4, 295.4, -78.3, 101.7], // the place in front of the mother
    [-558.5, 122.6, -1, -1], // the doll
    [-668.7, 203.5, -90.8, 89.2], // the doll's dress
    [-632.6, 191.4, -93.8, 86.2], // the doll's cap
    [-351, 243.3, -4.8, 175.2], // Pemmi in front of her mother
    [-505.7, 100.3, 1.8, 1.8], // the dress
    [-541.9, 295.8, -78.3, 101.7], // the earrings
    [-602.4, 313.9, -78.3, 101.7], // the hair band
    [-342.4, 322.9, -91.5, 88.5], // the rabbit's place beside Pemmi
    [-179.6, 159.9, -10, -10], // the chest of drawers
    [-166.9, 205.9, 92.8, 92.8], // the socks
    [-503.5, 252.8, 94.5, 94.5], // the shoes
    [-569.8, 293.5, -87.8, 92.2], // the comb
    [-504, 76.5, -8.2, -8.2], // the necklace
  ],
);

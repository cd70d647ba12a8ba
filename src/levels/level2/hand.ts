import { guideHand } from "../../words/guide.ts";

/** Points at the things and places of the massage room. */
export const Step2hand = guideHand(
  [0.63, 0.634],
  [
    [-40, -39.4, -0.9, 179.3], // nothing
    [-673.7, 227.3, -108.2, 72], // the lighter
    [-357, 198.4, 23.8, 23.5], // Pemmi beside the door
    [-321.9, 224.5, -45.1, 135.2], // the table with the roses
    [-703.3, 179, -108.2, 72], // the room freshener
    [-305.1, 232.9, 23.8, 23.5], // Pemmi at the roses
    [-317.8, 239.2, 62.2, 62], // her place beside the door
    [-657.9, 282.5, 101, 100.7], // the basket
    [-360.8, 125.7, 23.8, 23.5], // the bow in her hair
    [-252.3, 340.7, 93, 92.7], // the bow's place on the table
    [-472.7, 259.9, 90.4, 90.2], // the massage bed
    [-319.9, 80.9, -9.7, -9.9], // the door
    [-517.5, 248.3, 5, 4.8], // Pemmi on the bed
    [-328.4, 200.9, 72, 71.8], // the mother's way out
    [-481, 191.3, -81.1, 99.2], // her place behind the bed
    [-499.8, 242.4, -1.6, 178.7], // Pemmi's back
    [-460.9, 134, -4.5, 175.7], // the mother behind the bed
    [-542.8, 312.1, -75.2, 105.1], // Pemmi's stomach
    [-533.1, 272.1, -34.1, 146.2], // her chest
    [-502.1, 208.6, -2.3, 178], // her face
    [-496.9, 231.3, -1.6, 178.7], // Pemmi on her stomach
  ],
);

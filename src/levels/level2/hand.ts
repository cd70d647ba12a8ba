import { guideHand } from "../../words/guide.ts";

/** Points at the things and places of the massage room. */
export const Step2hand = guideHand(
  [0.63, 0.634],
  [
    [-40, -39.4, -0.9, 179.3], // nothing
    [-673.7, 227.3, -108.2, 72], // the lighter
    [-346.3, 205.1, 23.8, 23.5], // Pemmi beside the door
    [-316, 302, -108.2, 72], // the table with the roses
    [-647.3, 175, 48.4, 48.2], // the room freshener
    [-295.8, 240.9, 23.8, 23.5], // Pemmi at the roses
    [-331.8, 284, 62.2, 62], // her rug beside the door
    [-670.6, 299.2, 101, 100.7], // the basket
    [-338.8, 124.4, 23.8, 23.5], // the bow in her hair
    [-257, 352, 93, 92.7], // the bow's place on the table
    [-472.7, 259.9, 90.4, 90.2], // the massage bed
    [-319.9, 80.9, -9.7, -9.9], // the door
    [-508.2, 273.6, 5, 4.8], // Pemmi on the bed
    [-301, 206.9, 72, 71.8], // the open door
    [-497, 203, -81.1, 99.2], // her place behind the bed
    [-520.5, 272.4, -1.6, 178.7], // Pemmi's back
    [-468.9, 142, -4.5, 175.7], // the mother behind the bed
    [-541.5, 318.8, -75.2, 105.1], // Pemmi's stomach
    [-529.8, 278.1, -34.1, 146.2], // her chest
    [-515.4, 224.6, -2.3, 178], // her face
    [-516.9, 254, -1.6, 178.7], // Pemmi on her stomach
    [-679, 159.3, -29.7, 150.6], // the oil
    [-471.5, 147.3, -4.5, 175.7], // Kobbi in his father's arms
    [-564.3, 137.3, -4.5, 175.7], // the mother at the head of the bed
    [-249.8, 275.3, -34, -34], // the juice
    [-417.5, 157.3, -4.5, 175.7], // the mother beside the door
  ],
);

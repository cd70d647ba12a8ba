import { guideHand } from "../../words/guide.ts";

/** Points at the things and places of the bathroom. */
export const Step3hand = guideHand(
  [0.63, 0.634],
  [
    [-49.9, -24.6, -26.1, 154.1], // nothing
    [-296.3, 166.7, -29.6, 150.7], // the bath chair
    [-335, 198.1, -97.9, 82.3], // the chair's seat
    [-194, 364.3, -104.7, 75.5], // the brush
    [-250.1, 328.5, -90.5, 89.8], // the face pack
    [-300.2, 162.7, 23.3, 23.1], // Pemmi on the chair
    [-421.4, 337.1, 95.2, 94.9], // the cucumber
    [-537, 207.2, 96.2, 95.9], // the wipe
    [-490.1, 287.1, 99.2, 99], // the tub of chocolate
    [-209.1, 140.5, 7.1, 6.8], // the mother at the door
    [-372.8, 254.3, -75, 105.3], // her place at the tubs
    [-381.5, 72.3, -4.7, -5], // the hand shower
    [-452.3, 222.7, -75, 105.3], // the tub of milk
    [-437, 178.3, -25, 155.3], // Pemmi in the milk
    [-524.7, 227.3, -32.5, 147.7], // Pemmi in the chocolate
    [-640.3, 204.7, -75, 105.3], // the roses
    [-568.2, 325.5, -75, 105.3], // the cake
    [-323.1, 144.2, -0.3, 180], // the mother at the tubs
    [-193.5, 219.5, 48.7, 48.5], // the door
    [-321.7, 56.9, -22.7, -23], // the tap
    [-304.2, 278.7, -75, 105.3], // the floor
    [-572.4, 124.9, -25, -25.2], // the music player
    [-307.2, 108.2, 13.7, 13.5], // her hair
    [-656.3, 237.4, -75, 105.3], // the towel
    [-340.2, 207.4, -75, 105.3], // the loofah in her hand
    [-299.8, 183.7, 23.3, 23.1], // her cheeks
  ],
);

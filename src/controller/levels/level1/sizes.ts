import { type Standpoint, sizesCarried } from "../../engine/sizes.ts";

const swing: Standpoint = [86, 0.383];
const sofa: Standpoint = [511, 0.444];
const table: Standpoint = [649, 0.779];

/** How large Pemmi and Kobbi are while they are carried through the living room. */
export const sizesInLivingRoom = sizesCarried({
  Dbaby: [{ drawn: 0.551, places: [swing, sofa, table] }],
  Dkobbi: [
    // On his mother's lap, and on Pemmi's.
    {
      drawn: 1,
      places: [
        [400, 0.95],
        [525, 0.7],
      ],
    },
    // In his crib.
    {
      drawn: 1,
      places: [
        [230, 1.25],
        [400, 0.95],
      ],
    },
  ],
});

import { type Standpoint, sizesCarried } from "../../engine/sizes.ts";

const bed: Standpoint = [362, 0.599];
const rug: Standpoint = [585, 0.539];
const table: Standpoint = [691, 0.697];
const drawn = 0.551;

/** How large Pemmi and her mother are while they are carried through the massage room. */
export const sizesInRoom = sizesCarried({
  Dbaby: [
    { drawn, places: [rug, table] },
    { drawn, places: [bed, rug] },
  ],
  Dmom: [
    { drawn: 1, places: [[592, 0.882]] },
    {
      drawn: 1,
      places: [
        [398, 1.06],
        [537, 0.875],
      ],
    },
  ],
});

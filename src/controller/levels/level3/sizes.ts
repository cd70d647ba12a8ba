import { type Standpoint, sizesCarried } from "../../engine/sizes.ts";

const chocolate: Standpoint = [230.5, 0.607];
const milk: Standpoint = [352.6, 0.565];
const chair: Standpoint = [533.5, 0.475];
const floor: Standpoint = [594.6, 0.545];

/** How large those are who are carried through the bathroom. */
export const sizesInBathroom = sizesCarried({
  Dbaby: [
    { drawn: 0.927, places: [chocolate, chair] },
    { drawn: 1, places: [milk, chair, floor] },
    { drawn: 0.96, places: [chocolate, milk] },
  ],
  Dmom: [
    {
      drawn: 1,
      places: [
        [502, 1.048],
        [671.1, 0.882],
      ],
    },
  ],
});

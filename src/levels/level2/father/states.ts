import { gone, layer } from "../../../kit/definition.ts";
import { stateClip } from "../../../words/states.ts";

const walking = { x: 6.3, y: 0.7, scale: 1, skew: [0, 0] } as const;

/** The father, who brings crying Kobbi and leaves without him. */
export const Mc_dadinS4 = stateClip({
  states: [
    { label: "normal", shows: "dadnormal" },
    { label: "withkobbi", shows: "dadnormalkobbi" },
    { label: "talk", shows: "dadlipsinga" },
    { label: "comein", shows: "Dadin", look: walking },
    { label: "goout", shows: "Dadout", look: walking },
    { label: "blank" },
  ],
  look: { x: 0, y: 3.5, scale: 0.335, skew: [0, 180] },
  front: [layer("hit", { name: "dadhit", x: 11.6, y: -36.6, scale: [0.61, 0.244], turn: -43.4 }, gone(5))],
  behind: [layer("_9", { x: 4.7, y: 134, scale: [0.49, 0.47], pivot: [85, 23.5] }, gone(3))],
});

import { layer } from "../../../kit/definition.ts";
import { during } from "../../../words/drawings.ts";
import { answersAsOne, tapArea } from "../../../words/props.ts";
import { stateClip } from "../../../words/states.ts";

/** Hops are told from right to left; here they go the other way. */
const hop = { x: -0.2, y: -5.7, scale: [-1.249, 1.249] } as const;

/** Under the sitting rabbit; a hop brings a shadow of its own. */
const ground = layer("shadow1", { x: 13.5, y: 77.3, scale: [1.072, 1.316], turn: -4 });

const sitting = [
  [0, 2],
  [5, 5],
] as const;

/** The toy rabbit: sitting, hopping, with the crown, dancing. */
export const Mc_Rabbit2 = stateClip({
  states: [
    { label: "normal", shows: "Mc_rabbit_normal", enter: answersAsOne },
    { label: "lookpemmi", shows: "Mc_rabbit_lookpemmi" },
    { label: "looktense", shows: "Mc_rabbit_normallookpemmi" },
    { label: "jump", shows: "Mc_Rabbitjumplefttoright", look: hop },
    { label: "takecrown", shows: "Mc_Rabbitpickcrown", look: hop },
    { label: "normalcrown", shows: "Mc_rabbit_normalcrown" },
    { label: "jumpback", shows: "Mc_Rabbitjumplefttorightcopy", look: { x: -376.9, y: -70.2, scale: [-1.061, 1.061] } },
    { label: "dance", shows: "dancingRabbit" },
    { label: "blank" },
  ],
  front: during(9, sitting, tapArea(-85, -85, 85, 85)),
  behind: during(9, sitting, ground),
});

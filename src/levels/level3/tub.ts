import { layer } from "../../kit/definition.ts";
import { frontEyes } from "../../rigs/heroine/front-eyes.ts";
import { stateClip } from "../../words/states.ts";

const bath = (picture: string) => [layer(picture, { x: -66.2, y: -37.8, scale: 0.4 })];

/** What she sits in hides her lap: chocolate, then milk. */
export const DSDSSAA = stateClip({
  states: [{ shows: bath("_296") }, { label: "choco", shows: bath("_296") }, { label: "milk", shows: bath("_285") }],
});

/** She glances up at her mother beside her. */
export const EyefrontblinkRsidemomcopy = frontEyes({
  brows: ["Symbol156", -3.3, -22],
  dips: [{ y: -20.2 }, { y: -18.6 }],
  irises: { left: [-12.8, -3.7], right: [17.3, -4] },
  maskFrom: 0,
});

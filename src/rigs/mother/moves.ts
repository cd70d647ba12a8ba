import type { Look } from "../../kit/definition.ts";
import { type Move, movedAsOne } from "../../words/look.ts";
import { through } from "../../words/sway.ts";
import { standingMother } from "./figures.ts";

/** The standing mother looks down: at Pemmi, or at what she does. */
export const looksDown = { leftEye: "mom_eye_01lookdowncopy2", rightEye: "mom_eye_01lookdowncopy" };

/** Her talking mouth is drawn smaller and already turned. */
export const speaking: Look = { scale: 0.956, turn: 0.2 };

/** Where her head turns. */
export const neck = [9, -17] as const;
const head = standingMother.places("mouth", "leftEye", "rightEye", "face", "hair");
const talkingHead = { ...head, mouth: { ...standingMother.slots.mouth[1], still: undefined, ...speaking } };

/** Her head turns on her neck; the same while she talks. Nothing told: it is back. */
export const nods = (move: Move = {}) => movedAsOne(head, neck, move);
export const nodsTalking = (move: Move = {}) => movedAsOne(talkingHead, neck, move);

/** At rest it sways a little, back and forth in 27 frames. */
export const swaying = through([13, nods({ turn: -3.2 })], [26, nods()]);

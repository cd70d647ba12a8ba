import type { Person } from "./voice.ts";

/** The baby girl whom the game is about. */
export const pemmi: Person = { mouth: 0.98, air: 0.03, soft: 2600, unsteady: 0.012 };

/** Her little brother. */
export const kobbi: Person = { mouth: 0.88, air: 0.04, soft: 2200, unsteady: 0.016 };

export const mother: Person = { mouth: 1.17, air: 0.035, soft: 2000, unsteady: 0.008 };

export const cat: Person = { mouth: 0.92, air: 0.02, soft: 2600, unsteady: 0.006 };

/** The voice of all that stands in speech bubbles, whoever speaks. */
export const friend: Person = { mouth: 1.05, air: 0.035, soft: 2000, unsteady: 0.01 };

/** A glove with a face. */
export const puppet: Person = { mouth: 0.8, air: 0.01, soft: 3000, unsteady: 0.004 };

import type { Person } from "./voice.ts";

/** The baby girl whom the game is about. */
export const pemmi: Person = { mouth: 0.96, air: 0.13, soft: 6500, unsteady: 0.014 };

/** Her little brother. */
export const kobbi: Person = { mouth: 0.88, air: 0.15, soft: 5500, unsteady: 0.018 };

export const mother: Person = { mouth: 1.17, air: 0.14, soft: 5000, unsteady: 0.009 };

export const cat: Person = { mouth: 0.92, air: 0.08, soft: 3600, unsteady: 0.01 };

/** A glove with a face. */
export const puppet: Person = { mouth: 0.8, air: 0.08, soft: 5500, unsteady: 0.008 };

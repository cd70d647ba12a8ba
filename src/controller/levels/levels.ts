import type { LevelRules } from "../engine/rules.ts";
import { level1 } from "./level1/rules.ts";
import { level2 } from "./level2/rules.ts";
import { level3 } from "./level3/rules.ts";
import { level4 } from "./level4/rules.ts";

/** The rules of each level, by its number. */
export const levels: Readonly<Record<number, LevelRules>> = { 1: level1, 2: level2, 3: level3, 4: level4 };

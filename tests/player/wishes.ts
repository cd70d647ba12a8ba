import { level1 } from "./wishes/level1.ts";
import { level2 } from "./wishes/level2.ts";
import { level3 } from "./wishes/level3.ts";
import { level4 } from "./wishes/level4.ts";
import type { Wishes } from "./wishes/wish.ts";

/** By the level's number; then by bubble and request. */
export const wishes: Readonly<Record<number, Wishes>> = { 1: level1, 2: level2, 3: level3, 4: level4 };

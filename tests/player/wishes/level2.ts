import type { Wishes } from "./wish.ts";

export const level2: Wishes = { hint: {}, mhint: {} };

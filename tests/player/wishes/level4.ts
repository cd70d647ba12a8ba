import type { Wishes } from "./wish.ts";

export const level4: Wishes = { hint: {}, mhint: {} };

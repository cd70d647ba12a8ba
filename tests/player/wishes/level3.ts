import type { Wishes } from "./wish.ts";

export const level3: Wishes = { hint: {}, mhint: {} };

import { type Dialogue, dialogue } from "../../../words/talk.ts";

/** A bubble of hers as it pops out of her head, and where it then stands: at the viewer's right. */
export const fromHead = { x: 95.9, y: -159.7, scale: 0.28, skew: [0, 180], pivot: [-0.2, 0.6] } as const;
export const besideHead = { x: 214.4, y: -215.2, scale: 1 } as const;

/** She says one of her lines. */
export const saying = ({ line, ...rest }: Omit<Dialogue, "says" | "small" | "full"> & { line: number }) =>
  dialogue({ says: ["texbpemmicopy2", line], small: fromHead, full: besideHead, ...rest });

import { type Dialogue, dialogue } from "../../../words/talk.ts";

/** A line of hers: it pops out of her head to the viewer's right. */
export const saying = ({ line, ...rest }: Omit<Dialogue, "says" | "small" | "full"> & { line: number }) =>
  dialogue({
    says: ["texbpemmicopy2", line],
    small: { x: 95.9, y: -159.7, scale: 0.28, skew: [0, 180], pivot: [-0.2, 0.6] },
    full: { x: 214.4, y: -215.2, scale: 1 },
    ...rest,
  });

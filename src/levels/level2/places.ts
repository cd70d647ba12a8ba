import { type Look, scalesOf } from "../../kit/definition.ts";

// Where they are in the room. While the mother works on Pemmi's hair she shows bed and Pemmi in pictures of her own.
export const pemmiOnBed = { x: 369.1, y: 359.8, scale: 0.646 };
export const bedInRoom = { x: 309.7, y: 413 };
export const motherAtBed = { x: 448, y: 172.7, scale: [-1.043, 1.078] } as const;

/** How something stands for the mother behind the bed that stands so in the room. */
export function seenByMother({ x, y, scale }: Pick<Look, "scale"> & { x: number; y: number }): Look {
  const [wide, high] = scalesOf(scale);
  const [across, along] = motherAtBed.scale;
  return {
    x: (x - motherAtBed.x) / across,
    y: (y - motherAtBed.y) / along,
    scale: [wide / -across, high / along],
    skew: [0, 180],
  };
}

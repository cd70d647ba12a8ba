import { heldLevel } from "./curve.ts";
import type { Note, Player } from "./song.ts";
import { render, type Samples } from "./tape.ts";

/** Several players of one note, never quite together. */
function section({ pitch, seconds, force }: Note, overtones: number, attack: number): Samples {
  const length = seconds + attack * 0.8;
  const level = heldLevel(attack, attack, length);
  return render(length, (time) => {
    let sum = 0;
    for (let player = -1; player <= 1; player++) {
      const drift = 1 + player * 0.0022;
      const turn = 2 * Math.PI * pitch * drift * time + 0.25 * Math.sin(2 * Math.PI * (4.3 + player * 0.5) * time);
      for (let k = 1; k <= overtones; k++) sum += Math.sin(turn * k + player * k) / k ** 1.7;
    }
    return sum * level(time) * force * 0.3;
  });
}

const held =
  (overtones: number, attack: number): Player =>
  (notes, tape) => {
    for (const note of notes) tape.add(section(note, overtones, attack), note.at - attack * 0.3);
  };

/** Violins that fade into each other. */
export const strings = held(6, 0.3);

/** A warm cushion of sound with no edges. */
export const glow = held(3, 0.6);

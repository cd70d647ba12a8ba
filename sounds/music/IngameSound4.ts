/*
 * Makes a looping waltz of thirty-two bars in four sections of eight. Each section has its own
 * line of chords, so a part that plays in some sections takes just those lines and starts at the
 * matching `from`. The parts are added to the tape one after another, and the room goes over their
 * sum.
 */
import { flute } from "../kit/blown.ts";
import { triangle } from "../kit/drums.ts";
import { strings } from "../kit/pad.ts";
import { bass, pizzicato } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { celesta } from "../kit/struck.ts";

// A turn on tiptoe, then a curtsy.
const turn = "a5 _ _ g5 a5 _ | f5 _ _ _ c5 _ | bb5 _ _ a5 bb5 _ | g5 _ _ _ . .";
/**
 * Stays open on g5 over C7; again begins alike but closes on f5 over F.
 */
const mirror = `${turn} | c6 _ _ b5 c6 _ | a5 _ _ _ f5 _ | g5 _ a5 _ bb5 _ | g5 _ _ _ . .`;
const again = `${turn} | d6 _ _ c6 d6 _ | c6 _ _ _ a5 _ | bb5 _ g5 _ e5 _ | f5 _ _ _ . .`;
/**
 * The b5 in the last bar but one is not flat, because its chord is G7/B.
 */
const ribbon =
  "a5 _ _ _ f5 _ | g5 _ _ _ e5 _ | f5 _ _ _ d5 _ | c5 _ _ _ . . | bb5 _ _ _ g5 _ | a5 _ _ _ f5 _ | g5 _ a5 _ b5 _ | c6 _ _ _ . .";
/**
 * Its last c5 and f5 lead back to the a5 that opens the next round.
 */
const crown =
  "a5 _ _ g5 a5 _ | c6 _ _ _ f5 _ | bb5 _ _ a5 bb5 _ | d6 _ _ _ g5 _ | c6 _ _ bb5 g5 _ | a5 _ _ _ c6 _ | bb5 _ g5 _ e5 _ | f5 _ _ . c5 f5";

/**
 * Eight bars a line, so the line at index 2 starts at bar 16 and goes with ribbon.
 */
const chords = [
  "F | F/A | Gm7 | C7 | F | Dm7 | Gm7 | C7",
  "F | F/A | Gm7 | C7 | Bb | F/C | C7 | F",
  "Dm | A7/C# | Dm/C | F/A | Gm | F/A | G7/B | C7",
  "F | F/A | Bb | Gm7 | C7 | F/C | C7 | F",
];

export default music({
  place: 6,
  hear: "A little waltz before the mirror: bells turn and curtsy, plucked violins keep time, a flute brings the ribbon.",
  seconds: 32 * 3 * 0.4,
  make(tape) {
    const song = new Song(tape, { beat: 0.4, beats: 3, steps: 6, phrase: 8 });
    const all = chords.join(" | ");
    song
      .play(celesta, song.tune([mirror, again].join(" | ")))
      .play(flute, song.tune(ribbon, { from: 16 }), -1)
      .play(celesta, song.accompany(chords[2], ". . w x y z", { from: 16, low: 72 }), -12)
      .play(celesta, song.tune(crown, { from: 24 }))
      .play(flute, song.tune(crown, { from: 24, up: -12 }), -5)
      .play(pizzicato, song.accompany(all, ". . wxy _ wxy _", { low: 57 }), -6)
      .play(bass, song.accompany(all, "b _ _ _ . ."), -7)
      .play(strings, song.accompany(chords.slice(1).join(" | "), "wxy _ _ _ _ _", { from: 8, low: 60 }), -13)
      .play(triangle, song.rhythm("x . . . . . | . . . . . . | . . . . . . | . . . . . .", 24, 8), -22);
    tape.through(room({ echo: 1.3, wet: 0.2 }), 3);
  },
});

/*
 * Makes a looping piece of sixteen bars in which a clarinet answers the wooden bars. Marimba,
 * ukulele, bass and soft drum run right through, and the others join later by their `from`. Tunes,
 * chords and answers are separate strings that meet only by counting bars, so a bar added to one
 * moves it against the rest.
 */
import { clarinet, ocarina } from "../kit/blown.ts";
import { shaker, softDrum, woodblock } from "../kit/drums.ts";
import { bass, ukulele } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { kalimba, marimba } from "../kit/struck.ts";

const duck = "g5 _ _ b5 _ _ a5 _ | g5 _ e5 _ . . . . | f#5 _ _ a5 _ _ b5 _ | a5 _ f#5 _ . . . .";
const swims = "g5 _ _ b5 _ _ a5 _ | c6 _ _ b5 a5 _ g5 _ | a5 _ f#5 _ d5 _ f#5 _ | g5 _ . . . . . .";
const splashes = "e5 g5 _ e5 _ g5 c6 _ | d5 g5 _ d5 _ g5 b5 _ | c5 e5 _ c5 _ e5 a5 _ | d5 f#5 _ a5 _ b5 c6 _";
const dives = "d6 _ _ b5 _ _ a5 _ | g5 _ e5 _ . . . . | b5 _ _ g5 a5 _ f#5 _ | g5 _ . . . . . .";
// The duck has the last word of every line.
const quack = ". . . . . g5 g5 . | . . . . . . . . | . . . . . d5 d5 .";
/**
 * Seven bars, started at bar 1: the answers land in bars 1, 3 and 7, counted from 0, where the
 * marimba rests after its phrase. With one empty bar less, the last answer would fall into the
 * running tune of bar 6.
 */
const quacks = `${quack} | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . g5 g5 .`;

const chords = "G | C | D7 | D7 | G | C | D7 | G | C | G/B | Am7 | D7 | G | C | G/D D7 | G";

export default music({
  place: 5,
  hear: "Bath time on a sunny island: wooden bars dance on small waves, and a rubber duck has the last word.",
  seconds: 16 * 4 * 0.5,
  make(tape) {
    const song = new Song(tape, { beat: 0.5, beats: 4, steps: 8 });
    // Leaves out the first 4 of 16 bars to fit the kalimba's entry at bar 4. Splitting at the bar
    // lines keeps "G/D D7" together as one bar.
    const later = chords.split(" | ").slice(4).join(" | ");
    song
      .play(marimba, song.tune([duck, swims, splashes, dives].join(" | ")))
      .play(clarinet, [...song.tune(quacks, { from: 1, held: 0.6 }), ...song.tune(quack, { from: 13, held: 0.6 })], -6)
      .play(ocarina, song.tune([splashes, dives].join(" | "), { from: 8 }), -8)
      .play(ukulele, song.accompany(chords, ". . wxy wxy . . wxy .", { low: 57, strum: 0.008 }), -7)
      .play(kalimba, song.accompany(later, "w . y . x . y z | w y . x . z . y", { from: 4, low: 67 }), -11)
      .play(bass, song.accompany(chords, "b _ . b . . 5 ."), -7)
      .play(softDrum, song.rhythm("X . . x . . x .", 16), -16)
      .play(shaker, song.rhythm("x x X x x x X x", 12, 4), -20)
      .play(woodblock, song.rhythm("X . . X . . X . | . . X . X . . .", 8, 8), -18);
    tape.through(room({ echo: 0.8, wet: 0.22 }));
  },
});

/*
 * Makes a looping piece of sixteen slow bars with three beats each. The flute joins four tunes of
 * four bars, while harp, glow and piano share one string of chords that runs under them all.
 * Strings and bells come in only at chosen bars, and the room is added at the end.
 */
import { flute } from "../kit/blown.ts";
import { glow, strings } from "../kit/pad.ts";
import { harp } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { celesta, feltPiano } from "../kit/struck.ts";

const breath = "e5 _ _ _ d5 _ | c5 _ _ _ g4 _ | a4 _ _ _ c5 _ | g4 _ _ _ . d5";
const deeper = "e5 _ _ _ d5 _ | e5 _ _ _ g5 _ | a5 _ _ g5 f5 _ | d5 _ _ . e5 g5";
const flame = "a5 _ _ _ g5 _ | c6 _ _ _ g5 _ | f5 _ _ e5 d5 _ | e5 _ _ _ _ .";
const sleep = "e5 _ _ _ d5 _ | c5 _ _ _ a4 _ | d5 _ _ _ b4 _ | c5 _ _ _ _ .";
const warmth = "c5 _ _ _ _ _ | e5 _ _ _ _ _ | a4 _ _ _ b4 _ | c5 _ _ _ _ .";
const sparks = ". . . g5 c6 e6";
/**
 * For bar 7, counted from 0, whose chord is G: the c6 and e6 of sparks belong to the C of bars 3
 * and 15.
 */
const higher = ". . . g5 b5 d6";

const chords = "C | Am7 | F | C | C/E | Em7 | F | G | F | C/E | Dm7 | Am7 | C | Dm7 | G7 | Cadd9";

export default music({
  place: 4,
  hear: "Candlelight: a low flute breathes slowly over a harp; strings warm its brightest moment. Nobody is in a hurry.",
  seconds: 16 * 3 * 0.75,
  make(tape) {
    const song = new Song(tape, { beat: 0.75, beats: 3, steps: 6 });
    song
      .play(flute, song.tune([breath, deeper, flame, sleep].join(" | ")))
      .play(harp, song.accompany(chords, "b w x y x w | b w x z y x", { low: 55 }), -5)
      .play(glow, song.accompany(chords, "wxy _ _ _ _ _", { low: 60 }), -13)
      .play(strings, song.tune(warmth, { from: 8 }), -10)
      .play(feltPiano, song.accompany(chords, "o _ _ _ _ _"), -10)
      .play(
        celesta,
        [3, 7, 15].flatMap((from) => song.tune(from === 7 ? higher : sparks, { from })),
        -14,
      );
    // Even with 4 seconds of settling, a tape of 36 seconds needs just one round before the kept
    // one.
    tape.through(room({ echo: 2.2, wet: 0.24, soft: 2600, size: 1.3 }), 4);
  },
});

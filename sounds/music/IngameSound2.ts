import { flute } from "../kit/blown.ts";
import { glow } from "../kit/pad.ts";
import { harp } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { celesta, feltPiano } from "../kit/struck.ts";

const breath = "g4 _ c5 _ e5 _ | d5 _ _ _ b4 _ | a4 _ c5 _ f5 _ | e5 _ _ _ _ .";
const sigh = "f5 _ _ _ e5 _ | d5 _ _ _ a4 _ | b4 _ d5 _ g5 _ | e5 _ _ _ _ .";
const flame = "a5 _ _ g5 e5 _ | g5 _ _ _ _ . | f5 _ _ e5 c5 _ | e5 _ _ _ _ .";
const sleep = "g4 _ c5 _ e5 _ | a5 _ _ g5 f5 _ | d5 _ _ e5 d5 b4 | c5 _ _ _ _ .";
const sparks = ". . . . . . | . . g5 _ c6 _ | . . . . . . | . . g5 _ b5 _";

const chords =
  "C | G/B | F/A | C/G | Fmaj7 | Dm7 | G7 | Cmaj7 | Am7 | Em7 | Fmaj7 | C/E | C | Fmaj7 | G7sus4 G7 | Cadd9";

export default music({
  place: 4,
  hear: "Candlelight: a low flute breathes slowly over a harp and a warm cushion of sound. Nobody is in a hurry.",
  seconds: 16 * 3 * 0.75,
  make(tape) {
    const song = new Song(tape, { beat: 0.75, beats: 3, steps: 6 });
    song
      .play(flute, song.tune([breath, sigh, flame, sleep].join(" | ")))
      .play(harp, song.accompany(chords, "b w x y x w | b w x z y x", { low: 55 }), -5)
      .play(glow, song.accompany(chords, "wxy _ _ _ _ _", { low: 60 }), -12)
      .play(feltPiano, song.accompany(chords, "o _ _ _ _ _"), -10)
      .play(celesta, song.tune(sparks, { from: 8, up: 12 }), -13);
    tape.through(room({ echo: 2.2, wet: 0.24, soft: 2600, size: 1.3 }), 4);
  },
});

/*
 * Builds a looping piece of sixteen bars from short strings of notes and chords. Two tunes of four
 * bars, a middle part and a return follow each other, and the chord strings are cut at the same
 * places. Song puts the parts on the tape, and the room is laid over the finished mix.
 */
import { clarinet, ocarina } from "../kit/blown.ts";
import { shaker, woodblock } from "../kit/drums.ts";
import { strings } from "../kit/pad.ts";
import { bass, pizzicato } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { marimba } from "../kit/struck.ts";

const tiptoe = "c5 . c5 . c5 b4 c5 d5 | f5 _ . . a4 _ . . | d5 . d5 . d5 c#5 d5 e5 | g5 _ . . bb4 _ . .";
const peek = "a5 . a5 . a5 g#5 a5 bb5 | c6 _ a5 . f5 _ . . | g5 . f5 . e5 d5 c5 e5 | f5 _ . . . . . .";
const window = "f5 _ _ _ d5 _ f5 _ | c6 _ _ _ a5 _ . . | bb5 _ _ a5 g5 _ f5 _ | g5 _ _ _ _ _ . .";
const home = "c5 . c5 . c5 b4 c5 d5 | f5 _ . . a5 _ . . | bb5 . a5 . g5 f5 e5 g5 | f5 _ . . c5 . f5 .";

const rooms = "F | F/A | Gm7 | C7 | F/A | Dm7 | Gm7 C7 | F";
const outside = "Bb | F/A | Gm7 | C7";
const back = "F | Dm7 | Gm7 C7 | F";

export default music({
  place: 3,
  hear: "A morning at home: a clarinet potters about on tiptoe; in the middle it looks out of the window.",
  seconds: 16 * 4 * 0.6,
  make(tape) {
    // Has to agree with `seconds`: 16 bars of 4 beats at 0.6 make 38.4 seconds.
    const song = new Song(tape, { beat: 0.6, beats: 4, steps: 8, swing: 0.2 });
    const steps = { up: -12, held: 0.7 };
    // Goes with rooms and back but not with outside, so the plucked strings are silent in bars 8
    // to 11, counted from 0.
    const offbeats = ". . wxy . . . wxy .";
    song
      .play(clarinet, song.tune([tiptoe, peek].join(" | "), steps))
      .play(marimba, [...song.tune(tiptoe), ...song.tune(peek, { from: 4 })], -9)
      .play(ocarina, song.tune(window, { from: 8 }), -1)
      .play(strings, song.accompany(outside, "wxy _ _ _ _ _ _ _", { from: 8, low: 60 }), -12)
      .play(marimba, song.accompany(outside, "w y x y w y x y", { from: 8, low: 65 }), -9)
      .play(clarinet, song.tune(home, { ...steps, from: 12 }))
      .play(ocarina, song.tune(home, { from: 12, held: 0.7 }), -7)
      .play(pizzicato, [...song.accompany(rooms, offbeats), ...song.accompany(back, offbeats, { from: 12 })], -6)
      .play(bass, song.accompany([rooms, outside, back].join(" | "), "b . . . 5 . . ."), -7)
      .play(woodblock, song.rhythm(". . . . . . . . | . . . x . . X x", 16), -17)
      .play(shaker, song.rhythm(". . x . . . x x", 12, 4), -21);
    // Comes last, since it reaches only what is already on the tape. The usual 2 seconds of
    // settling give two rounds here, and the second is kept.
    tape.through(room({ echo: 0.7, wet: 0.2 }));
  },
});

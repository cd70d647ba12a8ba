import { clarinet, ocarina } from "../kit/blown.ts";
import { shaker, woodblock } from "../kit/drums.ts";
import { bass, pizzicato } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { marimba } from "../kit/struck.ts";

const stroll = "c5 d5 f5 _ a5 _ f5 _ | g5 _ f5 d5 _ _ . . | c5 d5 f5 _ a5 _ g5 f5 | g5 _ _ a5 g5 _ . .";
const back = "c5 d5 f5 _ a5 _ f5 _ | g5 _ f5 d5 _ _ c5 _ | d5 _ f5 _ e5 _ g5 _ | f5 _ _ _ . . . .";
const window = "a5 _ _ g5 a5 _ c6 _ | a5 _ _ _ f5 _ _ _ | bb5 _ _ a5 g5 _ f5 _ | g5 _ e5 _ c5 _ _ _";
const skip = "c5 d5 f5 _ a5 _ c6 _ | bb5 a5 g5 _ d5 _ f5 _ | e5 _ g5 _ bb5 a5 g5 e5 | f5 _ _ _ . . . .";

const chords = "F | Bb6 | F Dm | Gm7 C | F | Bb6 | Gm7 C7 | F | Dm | F/A | Gm7 | C7 | F | Gm7 | C7 | F";

export default music({
  place: 3,
  hear: "A morning at home: a clarinet potters about on tiptoe; in the middle it looks out of the window.",
  seconds: 16 * 4 * 0.6,
  make(tape) {
    const song = new Song(tape, { beat: 0.6, beats: 4, steps: 8, swing: 0.2 });
    song
      .play(clarinet, song.tune([stroll, back].join(" | "), { up: -12 }))
      .play(ocarina, song.tune(window, { from: 8 }), -1)
      .play(clarinet, song.tune(skip, { from: 12, up: -12 }))
      .play(marimba, song.tune(skip, { from: 12 }), -7)
      .play(pizzicato, song.accompany(chords, ". . wxy . . . wxy ."), -5)
      .play(marimba, song.accompany(chords, ". . . . . . . . | . . . . . z y x", { low: 65 }), -10)
      .play(bass, song.accompany(chords, "b . . . 5 . . ."), -7)
      .play(woodblock, song.rhythm(". . . . . . . . | . . . . . . X x", 16), -17)
      .play(shaker, song.rhythm(". . x . . . x x", 16), -21);
    tape.through(room({ echo: 0.7, wet: 0.2 }));
  },
});

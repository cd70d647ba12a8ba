import { horn } from "../kit/blown.ts";
import { brush, shaker, softDrum } from "../kit/drums.ts";
import { bass, ukulele } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { glockenspiel } from "../kit/struck.ts";

const parade = "g4 c5 e5 g5 _ e5 g5 _ | a5 _ f5 a5 _ _ g5 _ | e5 _ g5 _ e5 c5 d5 _ | d5 _ b4 d5 _ _ . .";
const cheer = "a5 a5 g5 a5 _ f5 _ . | g5 g5 f5 g5 _ e5 _ . | f5 f5 e5 f5 _ d5 _ . | g5 _ a5 _ b5 _ _ _";
const finish = "c6 _ g5 _ e5 _ g5 _ | a5 _ f5 a5 _ _ g5 _ | e5 _ g5 _ e5 c5 d5 _ | d5 _ b4 d5 c5 _ . .";

const chords = "C | F | C | G | F | C | Dm7 | G7 | C | F | C Am | G7 C";

export default music({
  place: 2,
  hear: "A small parade goes by: a round horn, bells and a drum, with the title's tune in the middle of it.",
  seconds: 12 * 4 * 0.46,
  make(tape) {
    const song = new Song(tape, { beat: 0.46, beats: 4, steps: 8 });
    const tune = song.tune([parade, cheer, finish].join(" | "));
    song
      .play(horn, tune)
      .play(glockenspiel, song.tune([parade, cheer, finish].join(" | "), { up: 12 }), -11)
      .play(ukulele, song.accompany(chords, ". . wxyz . . wx wxyz .", { low: 58, strum: 0.009 }), -6)
      .play(bass, song.accompany(chords, "b _ . . 5 _ . ."), -8)
      .play(softDrum, song.rhythm("X . . . X . x .", 12), -15)
      .play(brush, song.rhythm(". . X . . . X x", 12), -15)
      .play(shaker, song.rhythm("x x X x x x X x", 12), -20);
    tape.through(room({ echo: 1.1, wet: 0.2 }));
  },
});

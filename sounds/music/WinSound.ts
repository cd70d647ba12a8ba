import { horn, ocarina } from "../kit/blown.ts";
import { brush, shaker, softDrum } from "../kit/drums.ts";
import { bass, ukulele } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { glockenspiel } from "../kit/struck.ts";

const fanfare = "c5 _ c5 c5 e5 _ c5 e5 | g5 _ _ e5 g5 _ . . | a5 _ a5 a5 c6 _ a5 f5 | g5 _ _ f5 d5 _ e5 f5";
// The title's tune, marching.
const name = "g5 _ . e5 a5 _ g5 _ | c5 _ . . . . d5 e5 | f5 _ . d5 g5 _ f5 _ | b4 _ . . d5 _ e5 f5";
const home = "g5 _ . e5 a5 _ g5 _ | c6 _ . c6 d6 c6 a5 _ | g5 _ . e5 f5 _ d5 _ | c5 _ g5 _ c6 _ . .";
const dips = ". . g5 c6 . . . . | . . . . . . . . | . . g5 b5 . . . .";

const chords = "C | C/E | F | G7/B | C F | C Am7 | Dm7 G7 | G7 | C F | F | C/G G7 | C";

export default music({
  place: 2,
  hear: "A small parade goes by: a fanfare on a round horn, then fife and bells march to the title's tune.",
  seconds: 12 * 4 * 0.46,
  make(tape) {
    const song = new Song(tape, { beat: 0.46, beats: 4, steps: 8 });
    const tune = [fanfare, name, home].join(" | ");
    song
      .play(horn, song.tune(tune, { up: -12 }))
      .play(ocarina, song.tune([name, home].join(" | "), { from: 4 }), -3)
      .play(glockenspiel, [...song.tune(dips, { from: 5, up: 12 }), ...song.tune(home, { from: 8, up: 12 })], -10)
      .play(ukulele, song.accompany(chords, ". . wxyz . . wx wxyz .", { low: 58, strum: 0.009 }), -7)
      .play(bass, song.accompany(chords, "b _ . . 5 _ . ."), -7)
      .play(softDrum, song.rhythm("X . . . X . . . | X . . . X . x x", 12), -14)
      .play(brush, song.rhythm(". . X . . . X . | . . X . . x X x", 12), -16)
      .play(shaker, song.rhythm("x x X x x x X x", 8, 4), -21);
    tape.through(room({ echo: 1.1, wet: 0.2 }));
  },
});

import { whistle } from "../kit/blown.ts";
import { shaker, softDrum } from "../kit/drums.ts";
import { bass, ukulele } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { glockenspiel } from "../kit/struck.ts";

const first = "e5 _ g5 _ e5 c5 d5 _ | e5 _ c5 _ a4 _ . . | f5 _ a5 _ g5 f5 e5 _ | d5 _ e5 _ d5 _ . .";
const answer = "e5 _ g5 _ e5 c5 d5 _ | e5 _ c5 _ a4 _ c5 _ | a4 c5 d5 f5 e5 _ d5 _ | c5 _ _ _ . . . .";
const bridge = "a5 _ _ g5 f5 _ c5 _ | g5 _ _ f5 e5 _ . . | f5 _ _ e5 d5 _ a4 _ | b4 _ d5 _ g5 _ _ _";
const home = "e5 _ g5 _ e5 c5 d5 _ | e5 _ a5 _ g5 _ e5 _ | f5 e5 d5 f5 e5 _ d5 _ | c5 _ _ _ . . g4 _";
const bells = ". . . . . . . . | . . . . . . g5 c6 | . . . . . . . . | . . . . . d5 f5 b5";

const chords = "C | Am | F C/E | Dm7 G | C | Am | F G | C | F | C/E | Dm7 | G7 | C | Am | F G | C G7";

export default music({
  place: 1,
  hear: "Someone whistles a tune that one hums along, over a ukulele; little bells join in when it comes home.",
  seconds: 16 * 4 * 0.53,
  make(tape) {
    const song = new Song(tape, { beat: 0.53, beats: 4, steps: 8, swing: 0.14 });
    song
      .play(whistle, song.tune([first, answer, bridge, home].join(" | ")))
      .play(ukulele, song.accompany(chords, "wxy . . yx wxy . xy .", { low: 58, strum: 0.012 }), -5)
      .play(bass, song.accompany(chords, "b _ _ . 5 _ _ ."), -7)
      .play(glockenspiel, song.tune(bells, { from: 8, up: 12 }), -9)
      .play(glockenspiel, song.tune(home, { from: 12, up: 12 }), -11)
      .play(softDrum, song.rhythm("X . . . x . . .", 16), -16)
      .play(shaker, song.rhythm(". . X x . . X x", 16), -19);
    tape.through(room({ echo: 0.9, wet: 0.22 }));
  },
});

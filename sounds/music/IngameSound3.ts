import { ocarina } from "../kit/blown.ts";
import { shaker, softDrum, woodblock } from "../kit/drums.ts";
import { bass, ukulele } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { kalimba, marimba } from "../kit/struck.ts";

const duck = "g5 _ _ b5 _ _ a5 _ | g5 _ _ e5 _ _ . . | f#5 _ _ a5 _ _ g5 f#5 | g5 _ _ d5 _ _ . .";
const swims = "g5 _ _ b5 _ _ a5 _ | g5 _ _ e5 _ _ g5 _ | a5 _ c6 b5 _ a5 f#5 _ | g5 _ _ _ . . . .";
const splashes = "e5 e5 . g5 _ e5 g5 _ | d5 d5 . g5 _ d5 g5 _ | c5 e5 . a5 _ g5 e5 _ | d5 _ f#5 _ a5 _ c6 _";
const dives = "b5 _ _ g5 _ _ a5 _ | g5 _ _ e5 _ _ c6 _ | b5 _ a5 g5 _ a5 f#5 _ | g5 _ _ _ . d5 e5 f#5";

const chords = "G | C | D7 | G | G | C | D7 | G | C | G/B | Am7 | D7 | G | C | G/D D7 | G";

export default music({
  place: 5,
  hear: "Bath time on a sunny island: wooden bars dance like a rubber duck on small waves.",
  seconds: 16 * 4 * 0.5,
  make(tape) {
    const song = new Song(tape, { beat: 0.5, beats: 4, steps: 8 });
    song
      .play(marimba, song.tune([duck, swims, splashes, dives].join(" | ")))
      .play(ocarina, song.tune(splashes, { from: 8 }), -7)
      .play(ukulele, song.accompany(chords, ". . wxy wxy . . wxy .", { low: 57, strum: 0.008 }), -7)
      .play(kalimba, song.accompany(chords, "w . y . x . y z | w y . x . z . y", { low: 67 }), -10)
      .play(bass, song.accompany(chords, "b _ . b . . 5 ."), -7)
      .play(softDrum, song.rhythm("X . . x . . x .", 16), -16)
      .play(shaker, song.rhythm("x x X x x x X x", 16), -19)
      .play(woodblock, song.rhythm("X . . X . . X . | . . X . X . . .", 16), -18);
    tape.through(room({ echo: 0.8, wet: 0.22 }));
  },
});

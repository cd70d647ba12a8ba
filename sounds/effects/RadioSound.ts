/*
 * One song lays six parts over four bars of four half-second beats, which makes the 8 seconds of
 * the loop; the finished mix is then narrowed to roughly 420 to 3200 Hz.
 */
import { clarinet } from "../kit/blown.ts";
import { shaker, softDrum } from "../kit/drums.ts";
import { filtered } from "../kit/filter.ts";
import { bass, ukulele } from "../kit/plucked.ts";
import { Song } from "../kit/song.ts";
import { effect } from "../kit/sound.ts";
import { marimba } from "../kit/struck.ts";

export default effect({
  place: 47,
  hear: "A small radio on the shelf plays something to dance to.",
  seconds: 8,
  loops: true,
  level: -7,
  make(tape) {
    const song = new Song(tape, { beat: 0.5, beats: 4, steps: 8, phrase: 2 });
    // Each bar holds eight signs, one for each step. Clarinet and marimba both read this line, so
    // a change here moves them together.
    const riff = "g5 . b5 d6 . b5 g5 . | a5 . b5 a5 . g5 e5 . | g5 . b5 d6 . e6 d6 . | b5 . a5 g5 . . d5 .";
    song
      .play(clarinet, song.tune(riff))
      .play(marimba, song.tune(riff), -4)
      .play(ukulele, song.accompany("G | Em7 | G | D7", ". . wxy . . wx wxy .", { low: 57, strum: 0.008 }), -5)
      .play(bass, song.accompany("G | Em7 | G | D7", "b . . b . . 5 ."), -4)
      .play(shaker, song.rhythm("x x X x x x X x", 4), -14)
      .play(softDrum, song.rhythm("X . . X . . X .", 4), -8);
    // Its loudspeaker is no larger than a biscuit.
    tape.through((samples) => filtered(filtered(samples, "high", 420, 0.9), "low", 3200, 0.9));
  },
});

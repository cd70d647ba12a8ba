/*
 * Two instruments play the same sixteen step bar: two trills of six steps and four steps of rest.
 */
import { Song } from "../kit/song.ts";
import { effect } from "../kit/sound.ts";
import { celesta, marimba } from "../kit/struck.ts";

export default effect({
  place: 51,
  hear: "A mobile telephone: two quick trills of small bells, a pause, and again.",
  seconds: 2,
  loops: true,
  level: -5,
  make(tape) {
    const song = new Song(tape, { beat: 0.5, beats: 4, steps: 16 });
    const trill = "f5,a5 c6,a5 f5,a5 c6 . .";
    // The second trill becomes a5,c6 f6,c6 a5,c6 f6. The new c6 must go in last, or the step from
    // c6 to f6 would change it too.
    const tune = song.tune(
      `${trill} ${trill.replaceAll("f5", "a5").replaceAll("c6", "f6").replaceAll(",a5", ",c6")} . . . .`,
    );
    song.play(marimba, tune).play(celesta, tune, -3);
  },
});

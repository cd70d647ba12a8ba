import { Song } from "../kit/song.ts";
import { effect } from "../kit/sound.ts";
import { celesta, marimba } from "../kit/struck.ts";

export default effect({
  place: 51,
  hear: "A mobile telephone rings with a friendly little tune.",
  seconds: 2,
  loops: true,
  level: -5,
  make(tape) {
    const song = new Song(tape, { beat: 0.5, beats: 4, steps: 16 });
    const tune = song.tune("a5 c6 f6 c6 a5 c6 f6 _ g5 c6 d6 c6 f6 _ . .");
    song.play(marimba, tune).play(celesta, tune, -3);
  },
});

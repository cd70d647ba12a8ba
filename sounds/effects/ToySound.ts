import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { effect } from "../kit/sound.ts";
import { musicBox } from "../kit/struck.ts";

export default effect({
  place: 61,
  hear: "The music box over the crib turns and plays a lullaby.",
  seconds: 208 / 24,
  loops: true,
  level: -6,
  make(tape) {
    // The crib rocks once in 26 frames: one bar.
    const song = new Song(tape, { beat: 26 / 24 / 3, beats: 3, steps: 6, phrase: 4 });
    const tune = "a5 _ _ _ c6 _ | a5 _ _ _ f5 _ | g5 _ a5 _ bb5 _ | a5 _ _ _ _ _";
    const close = "f5 _ _ _ a5 _ | c6 _ _ _ a5 _ | g5 _ a5 _ g5 _ | f5 _ _ _ _ _";
    song
      .play(musicBox, song.tune(`${tune} | ${close}`))
      .play(musicBox, song.accompany("F | Dm | Gm7 | F | F | F/A | C7 | F", "w . x . y .", { low: 57 }), -7);
    tape.through(room({ echo: 0.8, wet: 0.25 }));
  },
});

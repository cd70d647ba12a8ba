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
    // It plays over the level's music, whose chords change: open fifths and notes that hardly rub against any of them.
    const tune = "c6 _ _ _ d6 _ | c6 _ _ _ g5 _ | g5 _ c6 _ d6 _ | c6 _ _ _ _ _";
    const close = "g6 _ _ _ d6 _ | c6 _ _ _ g5 _ | g5 _ d6 _ g5 _ | f5 _ _ _ _ _";
    const [c, g, f] = ["c4 _ g4 _ c5 _", "g4 _ d5 _ g5 _", "f4 _ c5 _ f5 _"];
    song
      .play(musicBox, song.tune(`${tune} | ${close}`))
      .play(musicBox, song.tune([c, c, g, c, c, c, g, f].join(" | ")), -7);
    tape.through(room({ echo: 0.8, wet: 0.25 }));
  },
});

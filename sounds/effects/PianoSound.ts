import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { effect } from "../kit/sound.ts";
import { toyPiano } from "../kit/struck.ts";

export default effect({
  place: 45,
  hear: "A child plays a toy piano with one finger. One key is wrong; she looks for the right one, ends her tune and rests.",
  seconds: 168 / 24,
  loops: true,
  level: -4,
  make(tape) {
    // Her finger comes down every six frames. The picture ends after six seconds, with the tune.
    const song = new Song(tape, { beat: 0.5, beats: 4, steps: 8, phrase: 2 });
    song.play(toyPiano, song.tune("f5 f5 g5 a5 a5 g5 f5 _ | c5 f5 a5 c6 b5 bb5 a5 _ | c6 a5 g5 e5 f5 _ _ _"));
    tape.through(room({ echo: 0.4, wet: 0.15 }));
  },
});

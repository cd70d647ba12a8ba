import { flute } from "../kit/blown.ts";
import { triangle } from "../kit/drums.ts";
import { strings } from "../kit/pad.ts";
import { bass, pizzicato } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { celesta } from "../kit/struck.ts";

const mirror = "c5 f5 a5 | c6 _ a5 | bb5 a5 g5 | d5 _ _ | c5 e5 g5 | bb5 _ g5 | a5 g5 f5 | c5 _ _";
const turn = "c5 f5 a5 | c6 _ a5 | bb5 a5 g5 | d5 _ f5 | d5 f5 bb5 | a5 _ f5 | g5 a5,g5 e5 | f5 _ .";
const ribbon = "a5 _ f5 | g5 _ e5 | f5 _ d5 | c5 _ . | bb5 _ g5 | a5 _ f5 | g5 a5 bb5 | g5 _ .";
const crown = "c5 f5 a5 | c6 _ a5 | d6 c6 bb5 | g5 _ _ | g5 a5 bb5 | a5 _ f5 | g5 a5,g5 e5 | f5 _ .";

const chords = [
  "F | F/A | Gm7 | Gm7/Bb | C7 | C7/E | F | F",
  "F | F/A | Gm7 | Gm7/Bb | Bb | F/C | C7 | F",
  "Dm | A7/C# | Dm/C | F/A | Gm | F/A | Gm7/Bb | C7",
  "F | F/A | Bb | Gm7 | C7 | F/C | C7 | F",
].join(" | ");

export default music({
  place: 6,
  hear: "A little waltz before the mirror: bells turn about, plucked violins curtsy, a flute brings the ribbon.",
  seconds: 32 * 3 * 0.4,
  make(tape) {
    const song = new Song(tape, { beat: 0.4, beats: 3, steps: 3, phrase: 8 });
    song
      .play(celesta, song.tune([mirror, turn].join(" | ")))
      .play(flute, song.tune(ribbon, { from: 16 }), -1)
      .play(celesta, song.tune(crown, { from: 24 }))
      .play(flute, song.tune(crown, { from: 24, up: -12 }), -5)
      .play(pizzicato, song.accompany(chords, ". wxy wxy", { low: 57 }), -6)
      .play(bass, song.accompany(chords, "b _ ."), -7)
      .play(strings, song.accompany(chords, "wxy _ _", { low: 60 }), -13)
      .play(triangle, song.rhythm("x . . | . . . | . . . | . . .", 32), -22);
    tape.through(room({ echo: 1.3, wet: 0.2 }), 3);
  },
});

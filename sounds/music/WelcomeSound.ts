/*
 * Makes a looping song of sixteen bars from four whistled tunes of four bars each. The ukulele
 * picks the first four bars and strums the rest, with bass from bar 4 on. Everything thins out in
 * bar 11, counted from 0, so that the return at bar 12 stands out, where humming and bells join
 * the whistle. The room is added once all parts are on the tape.
 */
import { whistle } from "../kit/blown.ts";
import { brush, shaker, softDrum } from "../kit/drums.ts";
import { humming } from "../kit/hum.ts";
import { mother } from "../kit/people.ts";
import { bass, ukulele } from "../kit/plucked.ts";
import { room } from "../kit/room.ts";
import { Song } from "../kit/song.ts";
import { music } from "../kit/sound.ts";
import { glockenspiel } from "../kit/struck.ts";

// One can sing the game's name to it: "Ba-by | Pem-mi La-ven- | dip". Two bells dip after her.
const name = "g5 _ _ e5 a5 _ g5 _ | c5 _ . . . . d5 e5 | f5 _ _ d5 g5 _ f5 _ | b4 _ . . . . e5 f5";
const climb = "g5 _ _ e5 a5 _ g5 _ | c6 _ _ . a5 g5 f5 _ | e5 _ _ g5 f5 _ d5 _ | c5 _ _ _ . . g5 _";
const sway = "a5 _ a5 f5 _ a5 c6 _ | g5 _ g5 e5 _ g5 c6 _ | f5 _ f5 d5 _ f5 a5 _ | g5 _ _ _ . . e5 f5";
const home = "g5 _ _ e5 a5 _ g5 _ | c6 _ . c6 d6 c6 a5 _ | g5 _ _ e5 f5 _ d5 _ | c5 _ _ _ . . e5 f5";
const along = "e4 _ _ c4 f4 _ e4 _ | a4 _ . a4 a4 _ f4 _ | e4 _ _ c4 d4 _ b3 _ | c4 _ _ _ . . . .";
/**
 * Fills the rests in name: started at bar 1, the bells sound on the third and fourth steps of bars
 * 1 and 3.
 */
const dips = ". . g5 c6 . . . . | . . . . . . . . | . . g5 b5 . . . .";
/**
 * Put at bar 11, where the bells climb alone over a held note of the whistle while the
 * accompaniment pauses.
 */
const run = "g5 a5 b5 c6 d6 _ . .";

const opening = "C F | C A7/C# | Dm7 G7 | G7";
/**
 * Twelve bars that start at bar 4; with the four of opening they cover all sixteen.
 */
const others = "C F | F | C/G G7 | C C7 | F | C/E | Dm7 | G7 | C F | F | C/G G7 | C G7";

/** Everybody holds his breath in the last bar before the tune comes home. */
const untilBreak = (bar: string, last: string) => `${`${bar} | `.repeat(7)}${last}`;
/**
 * Started at bar 4, its eighth bar is bar 11, the last before home. Bass, soft drum and shaker
 * count the same way, and the brush gets 3 bars from bar 8 so that it ends before the break.
 * Moving one of these starts would put its pause in the wrong bar.
 */
const strum = untilBreak("wxy . . yx wxy . xy .", "wxyz _ _ _ . . . .");

export default music({
  place: 1,
  hear: "Someone whistles a tune that one hums along, over a ukulele; the mother hums along when it comes home.",
  seconds: 16 * 4 * 0.53,
  make(tape) {
    const song = new Song(tape, { beat: 0.53, beats: 4, steps: 8, swing: 0.14 });
    const picked = song.accompany(opening, "w . xy . w . xy .", { low: 58 });
    const strummed = song.accompany(others, strum, { from: 4, low: 58, strum: 0.012 });
    song
      .play(whistle, song.tune([name, climb, sway, home].join(" | ")))
      .play(humming(mother), song.tune(along, { from: 12 }), -7)
      .play(ukulele, [...picked, ...strummed], -5)
      .play(bass, song.accompany(others, untilBreak("b _ _ . 5 _ _ .", "b _ _ _ . . . ."), { from: 4 }), -7)
      .play(glockenspiel, [...song.tune(dips, { from: 1, up: 12 }), ...song.tune(run, { from: 11, up: 12 })], -11)
      .play(glockenspiel, song.tune(home, { from: 12, up: 12 }), -13)
      .play(softDrum, song.rhythm(untilBreak("X . . . x . . .", "X . . . . . . ."), 12, 4), -15)
      .play(brush, song.rhythm(". . X . . . X .", 3, 8), -19)
      .play(shaker, song.rhythm(untilBreak(". . X x . . X x", ". . . . . . . ."), 12, 4), -20);
    tape.through(room({ echo: 0.9, wet: 0.22 }));
  },
});

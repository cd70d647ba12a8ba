/*
 * Plays each of the mother's story clips for a set number of frames and compares what it did to
 * sounds, props, hints and figures with a list.
 */
import { beforeEach, test } from "vitest";
import { alone, handsOn } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

// A clip without a loop needs just its own frames. A talk's loop adds `test` minus `from` for each
// repeat: Mom_D1 takes 81 + 3 × (72 - 34) = 195. A loop over the whole clip takes `times` × `test`
// + 1, so Mom_laugh takes 3 × 14 + 1 = 43.
test.each([
  ["momincopy", 23, ["door on from opens", "no appearSND", "MomLaugh", "door on from shuts", "mom1 laugh"]],
  ["Mom_laugh", 43, ["no momlaughSND", "h_removeslice at 565,100,1", "mom1 normal"]],
  ["Mom_D2", 124, ["h_wipe", "mom1 normal"]],
  ["Mom_D1", 195, ["h_mousee", "Pemmi normal", "mom2 normal"]],
  ["Mom_D3", 89, ["Pemmi wow", "mom2 normal"]],
  ["Mom_Dance", 114, ["Pemmi yesdance", "mom2 normal"]],
  ["Mom_D3copy", 167, ["h_door at 0,0,1", "mom2 normal"]],
  [
    "Mom_rosedrop",
    46,
    [
      ...["DropHoney over and over", "outpetals shown", "outpetals on from 1", "no DropHoney"],
      ...["petals 2", "petals shown", "LaughSound over and over", "Pemmi laugh", "mom2 normal"],
    ],
  ],
  [
    "Mom_honnydrop",
    58,
    ["DropHoney over and over", "no DropHoney", "honey 0", "honey shown", "h_fizzi at 0,0,1", "mom2 normal"],
  ],
  [
    "Mom_fizzidrop",
    46,
    [
      ...["DropFizzi", "outfizzi 0", "no DropFizzi", "fizzi 2", "fizzi shown", "no eatSND"],
      ...["h_fizzi", "Pemmi normal", "mom2 normal"],
    ],
  ],
  ["Mom_rinse", 73, ["mom2 normal"]],
  ["Mom_shaworani", 193, ["no showerSND", "shower 0", "Pemmi movehand", "mom2 helptalk"]],
  ["momincopy2", 42, ["door on from opens", "no appearSND", "cat comein", "mom1 blank"]],
])("her mother hands the story on: %s after %i frames", (name, frames, expected) => {
  // The counts start at 2, as if left from an earlier round, and the rows still expect full loops.
  Object.assign(page, { laughCount: 2, talkCount: 2, danceCount: 2 });
  handsOn(name, frames, expected);
});

import { beforeEach, expect, test } from "vitest";
import { alone, handsOnAndWaits, storyOf } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

const sprays = ["SpraySound over and over"];

test.each([
  [
    "Mom_sitingcandelfire",
    {
      13: ["LighterSound"],
      55: ["lighter 0", "lighter shown"],
      66: ["candle shown", "candle 1", "h_petals", "mom1 normal"],
    },
  ],
  ["Mom_sitingSprying", { 8: sprays, 34: ["no SpraySound", "mom1 freshner1"] }],
  [
    "Mom_sitingspry",
    {
      9: sprays,
      43: ["no SpraySound", "freshner 0", "freshner shown"],
      62: ["Pemmi removingpetals", "petalbaby on from removehand", "mom1 normal"],
    },
  ],
  [
    "Mom_sitingoildrop",
    {
      15: ["OilDrop over and over"],
      23: ["no OilDrop"],
      34: ["oil 2", "oil shown"],
      77: ["KnockSound over and over", "KobbiCry over and over", "door 2"],
      107: ["h_door at 0,0,1", "mom1 lookdoor"],
    },
  ],
  [
    "Mom_oildrop",
    {
      22: ["OilDrop"],
      38: ["no OilDrop"],
      45: ["oil 0", "oil shown"],
      51: [
        ...["massagehand hidden", "massagehand 0", "Pemmi Expnormaloil"],
        ...["bed shown", "h_askhead at 0,0,1", "mom3 normal"],
      ],
    },
  ],
])("%s does each thing in its time, and once", (name, expected) => {
  expect(storyOf(name, 150)).toEqual(expected);
});

test.each([
  ["Mom_sitinglip6", 324, ["h_pullleg at 442,92,-1", "mom1 normalfront"]],
  ["Mom_sitinglipkobbi", 155, ["Pemmi sayok", "mom1 kobbisleep"]],
  ["Mom_laughstep2", 43, ["no momlaughSND", "mom3 lavendip"]],
  ["Mom_goforlavendip", 114, ["LaughSound over and over", "MomLaugh over and over", "Pemmi happy", "mom3 happy"]],
  ["Mom_pullchicktalk", 126, ["momhand pullchick", "NoSound", "Pemmi sayno"]],
  ["Mom_hairmassage", 73, ["no hairoilSND", "LaughSound over and over", "Pemmi laugh", "bed shown", "mom3 normal"]],
  ["momin", 21, ["no appearSND", "DoorClose", "door 0", "h_askpemmi at 405,55,-1", "mom2 normal"]],
  ["Momgoout", 22, ["h_juice", "mom2 blank"]],
])("%s hands the story on after %i frames, whatever the counters held, and waits", (name, frames, expected) => {
  Object.assign(page, { talkCount: 9, laughCount: 9, massageCount1: 9 });
  handsOnAndWaits(name, frames, expected);
});

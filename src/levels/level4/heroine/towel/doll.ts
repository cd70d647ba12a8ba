import { at, gone, type Look, layer, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { grip, pointOf, robedLeftHolds } from "../../../../rigs/heroine/holding.ts";
import { headAt } from "../../../../rigs/heroine/moves.ts";
import { type Point, skewOf } from "../../../../words/look.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { repeatLoop } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { withDoll } from "./figures.ts";

const { doll, rightHand } = withDoll.places("doll", "rightHand");
const lower = ({ y = 0, ...look }: Look): Look => ({ ...look, y: y + 1.3 });

const next = (request: string) => () => {
  page.showHint(request);
  pemmiWaits("Expnormaldoll");
};

/** She cuddles her doll, cheek to cheek. After three times it needs a dress. */
export const Babyloving = withDoll.pose({
  frames: 19,
  parts: { ...headAt(3), eyes: { ...headAt(3).eyes, shows: "Eyefrontblinkbuttom01", still: 9 }, doll: { still: 0 } },
  sway: { there: 9, back: 18, parts: { ...headAt(-1.3), doll: lower(doll), rightHand: lower(rightHand) } },
  scripts: repeatLoop({ count: "dollCount", test: 18, times: 3, then: next("h_dolldress") }),
});

const rest = withDoll.places("leftArm", "leftForearm", "leftHand");

/** What her free hand puts on the doll: where it takes it, and where it is from then on worn. */
interface Clothing {
  shows: string;
  from: Look;
  to: Look;
  /** Where her fingers hold it. */
  held: Point;
  /** How the doll is dressed before and after. */
  dolls: readonly [Look, Look];
  then: () => void;
}

function putsOn({ shows, from, to: on, held: [right, down], dolls, then }: Clothing) {
  const holds = ({ x = 0, y = 0 }: Look) => robedLeftHolds([x + right, y + down], { elbow: [-64, 74], fingers: grip });
  const [takes, puts] = [holds(from), holds(on)];
  return withDoll.pose({
    frames: 18,
    parts: {
      ...headAt(-5.2),
      eyes: [{ ...headAt(-5.2).eyes, shows: "Eyefrontblinkbuttom01" }, at(17, { shows: "Pemmi1Eyefrontblink" })],
      ...takes,
      leftHand: [{ ...takes.leftHand, still: 11 }, at(17, { still: 0 })],
      doll: [dolls[0], at(11, dolls[1])],
    },
    first: ["leftHand"],
    before: { doll: [layer(shows, from, to(10, on), gone(11))] },
    sway: [...through([10, puts], [17, rest]), ...through([10, headAt(-5.2)], [17, headAt(0)])],
    scripts: {
      17: (clip) => {
        clip.stop();
        then();
      },
    },
  });
}

/** A piece of clothing on the doll, by where it is on the doll itself. */
function worn(place: Point, scale: number): Look {
  const [x, y] = pointOf(doll, place);
  return { x, y, scale, turn: skewOf(doll)[0] };
}

/** She puts the dress on her doll. */
export const Babydress = putsOn({
  shows: "Ddress",
  from: { x: -20, y: 112, scale: 0.4, turn: 4 },
  to: worn([6.4, 68.7], 0.37),
  held: [-26, 2],
  dolls: [{ plays: true }, { still: "withdress" }],
  then: next("h_cap"),
});

/** She puts the cap on it. */
export const Babycap = putsOn({
  shows: "dollcapcopy",
  from: { x: 8, y: 98, scale: 1.6 },
  to: worn([-6.9, -176], 1.5),
  held: [-32, 4],
  dolls: [{ still: "withdress" }, { still: "withcap" }],
  then: next("h_placedoll"),
});

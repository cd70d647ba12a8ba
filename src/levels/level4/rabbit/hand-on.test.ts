import { beforeEach, expect, it, test } from "vitest";
import { Clip } from "../../../kit/clip.ts";
import { onStage } from "../../../kit/fixture.ts";
import { buildLibrary } from "../../../library/library.ts";
import { alone, handsOn, play } from "../../../page/fixture.ts";

beforeEach(alone);

const hop = ["JumpSound", "no JumpSound"];

test.each([
  [
    "Mc_Rabbitjumplefttoright",
    174,
    [...Array(6).fill(hop).flat(), "h_rope", "rope 1", "Pemmi normal", "bunny1 normal"],
  ],
  ["Mc_Rabbitjumplefttorightcopy", 29, [...hop, "bunny1 lookpemmi"]],
  [
    "Mc_Rabbitpickcrown",
    124,
    [...hop, ...hop, "crown hidden", ...hop, ...hop, "h_band at 510,100,-1", "bunny2 normalcrown", "bunny1 blank"],
  ],
])("the rabbit hands the story on: %s after %i frames", handsOn);

const within = (clip: Clip): Clip[] =>
  clip.children.flatMap((child) => (child instanceof Clip ? [child, ...within(child)] : []));

/** Where its trunk lies on the stage: the middle, and a point that tells its size and which way it looks. */
function trunkOf(rabbit: Clip) {
  const [trunk] = within(rabbit).filter(({ track }) => track.name === "Mc_Rabbit_body");
  return [
    { x: 0, y: 0 },
    { x: -60, y: 30 },
  ].map((point) => trunk.toStage(point));
}

it("the rabbit with the crown stands where the one beside Pemmi takes over", () => {
  const library = buildLibrary();
  const { star, tick } = onStage({ library, images: {} }, "Level4");
  star.part("bunny1").gotoAndStop("takecrown");
  tick(122);
  star.part("bunny2").gotoAndStop("normalcrown");
  const [comes, stays] = ["bunny1", "bunny2"].map((name) => trunkOf(star.part(name)));
  comes.forEach(({ x, y }, index) => {
    expect(Math.hypot(x - stays[index].x, y - stays[index].y)).toBeLessThan(1);
  });
});

it("the carried rabbit has the crown only once it was fetched", () => {
  const { star, tick } = play("Mc_rabbit_p");
  const hasCrown = () => within(star).some(({ track }) => track.name === "crowncopy");
  tick(5);
  expect(hasCrown()).toBe(false);
  star.gotoAndStop(1);
  tick(5);
  expect(hasCrown()).toBe(true);
});

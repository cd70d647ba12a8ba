/*
 * Plays scenes tick by tick and compares what they do to the page with a list in exact order. The
 * table covers scenes that run to their end; the other tests jump into a scene or change a limb in
 * the middle of it. The deeds log is shared with the fixture, so a test that looks at a later
 * stretch has to empty it first.
 */
import { beforeEach, describe, expect, it, test } from "vitest";
import { alone, deeds, handsOnAndWaits, play } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

describe("Pemmi hands the story on", () => {
  const drinks = ["DrinkSound over and over", "no DrinkSound", "juice 2", "juice shown", "AppearSound", "mom2 comein"];
  const smells = ["TalkSound over and over", "no TalkSound", "MomLaugh", "mom1 laugh", "Pemmi normal"];
  // The first entry bears the field's name, as no petal sound has been started yet; the second
  // round of BabyRose stops a real one there.
  const pull = ["no removepetalsSND", "RemovePetals", "no RemovePetals"];

  test.each([
    ["bodyBabyjuicedrink", 81, [...drinks, "Pemmi normalsit"]],
    ["Babysittingnono", 49, ["no saynoSND", "MomLaugh over and over", "mom3 laugh", "Pemmi normalsit"]],
    ["bodyBabysayok", 38, ["OkSound", "no OkSound", "h_door1 at 0,0,1", "Pemmi normalsit"]],
    ["BabysmellD1", 150, smells],
    ["BabyRose", 75, [...pull, "no RemovePetals", ...pull.slice(1), "LaughSound over and over", "Pemmi laugh"]],
  ])("%s after %i frames, and then waits", handsOnAndWaits);

  it("from the rose as soon as the scent has come, whatever she is doing", () => {
    const { hint } = page.currentStep;
    // Set to 1 beforehand, so that the -1 expected below proves that the scene itself turns the
    // hint round.
    hint.scaleX = 1;
    const { star, tick } = play("BabyRose");
    // By tick 14 the petal sound, begun on frame 8, is still playing.
    tick(14);
    deeds.length = 0;
    star.gotoAndPlay("removehand");
    tick(200);
    expect(deeds).toEqual(["no RemovePetals", "h_askmom", "Pemmi normal"]);
    expect([hint.x, hint.y, hint.scaleX, page.responseTime]).toEqual([555, 145, -1, 0]);
  });
});

it("her face shows that she likes to be massaged, as long as it lasts", () => {
  const { star, tick } = play("Mc_Babysitting01");
  Object.assign(page, { currentBaby: star, currentLevel: 2 });
  const body = star.part("massagebaby");
  // Read afresh on each call, since the face changes with the state of the leg.
  const face = () => [body.part("mouth").frame, body.part("eyes").playing];
  star.gotoAndStop("normallegfold");
  tick(10);
  expect(face()).toEqual([1, true]);
  body.part("rleg").gotoAndStop("massage");
  tick(5);
  expect(face()).toEqual([3, false]);
  body.part("rleg").gotoAndStop("withoil");
  tick(5);
  expect(face()).toEqual([1, true]);
});

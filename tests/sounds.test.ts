import { execFileSync } from "node:child_process";
import { beforeAll, describe, expect, it } from "vitest";
import { RATE, render, Tape } from "../sounds/kit/tape.ts";
import { sounds } from "../sounds/registry.ts";
import { levels } from "../src/controller/levels/levels.ts";
import { checkSounds, jointError } from "../tools/sounds/check.ts";

describe("the game's sounds", () => {
  const tool = (...options: string[]) =>
    execFileSync(process.execPath, ["--import", "tsx", "tools/sounds.ts", ...options], { stdio: "pipe" });

  beforeAll(() => {
    tool();
  });

  it("play in the browser: as long and as loud as they should be, unclipped, in loops without a joint", async () => {
    const faults = (await checkSounds(sounds)).flatMap(({ id, faults }) => faults.map((fault) => `${id} ${fault}`));
    expect(faults).toEqual([]);
  });

  it("neither drown nor clip together while a child plays a level", () => {
    expect(() => tool(...Object.keys(levels).flatMap((level) => ["--mix", level]))).not.toThrow();
  });

  it("have a place each in the list of files", () => {
    expect(sounds.map(({ place }) => place)).toEqual(sounds.map((_, index) => index + 1));
  });
});

describe("a loop's joint", () => {
  const [before, seconds, after] = [0.05, 1, 0.1];
  /** A file of a loop whose hum of so many turns goes on past both ends. */
  const hum = (turns: number, damage = (sample: number, _time: number) => sample) => ({
    samples: render(before + seconds + after, (time) =>
      damage(0.3 * Math.sin(2 * Math.PI * turns * (time - before)), time - before),
    ),
    rate: RATE,
    loop: { start: before, end: before + seconds },
  });

  it.each([
    ["fits", hum(220), false],
    ["jumps within a wave", hum(220.5), true],
    ["has a gap", hum(220, (sample, time) => (time > 0.99 && time < 1 ? 0 : sample)), true],
    ["clicks", hum(220, (sample, time) => (Math.abs(time - 1) < 0.0005 ? 0.9 : sample)), true],
  ])("that %s", (_, file, isHeard) => {
    expect(jointError(file) > -3).toBe(isHeard);
  });
});

describe("a looping tape", () => {
  it("carries what rings on past its end to its start, and its echoes too", () => {
    const tape = new Tape(0.5, true);
    tape.add(
      render(0.2, () => 1),
      0.4,
    );
    const late = (samples: Tape["samples"]) => samples.map((sample, i) => sample + (samples[i - RATE * 0.3] ?? 0));
    tape.through(late);
    const at = (time: number) => tape.samples[Math.round(time * RATE)];
    expect([0.05, 0.15, 0.25, 0.35, 0.45].map(at)).toEqual([1, 0, 1, 1, 1]);
  });
});

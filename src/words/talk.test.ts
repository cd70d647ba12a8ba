import { expect, it } from "vitest";
import type { Clip } from "../kit/clip.ts";
import { stageWith } from "../kit/fixture.ts";
import type { Sounds } from "../kit/sound.ts";
import { page } from "../page/record.ts";
import { useSounds } from "../page/sound.ts";
import { figure } from "./figure.ts";
import { dialogue, talking } from "./talk.ts";

it("a character says a line: the bubble pops in, stands while the talk is repeated, and pops out before the story goes on", () => {
  const heard: string[] = [];
  useSounds({
    play: (id: string, loop: boolean) => {
      heard.push(`${id} ${loop}`);
      return { stop: () => heard.push("silence") };
    },
  } as unknown as Sounds);
  page.talkCount = 0;
  const pose = figure({ mouth: ["mouth", {}] }).pose({
    ...dialogue({
      frames: 31,
      says: ["lines", 1],
      small: { x: 10, scale: 0.5, skew: [0, 180] },
      full: { x: 90, scale: 1 },
      leaves: 23,
      loop: { from: 14, test: 22, times: 3 },
      voice: true,
      then: () => heard.push("then"),
    }),
    parts: { mouth: talking("mouth", { until: 23 }) },
  });
  const { star, tick } = stageWith({ pose, lines: { frames: 2 }, mouth: { frames: 6 } }, "pose");
  const [mouth, bubble] = star.children as Clip[];
  const seen = () => [star.frame, bubble.frame, bubble.x, bubble.scaleX, bubble.alpha, mouth.frame].join();
  tick();
  expect(seen()).toBe("0,1,10,0.5,0,0");
  tick(4);
  expect(seen()).toBe("4,1,50,0.75,0.5,0");
  tick(4);
  expect([seen(), heard]).toEqual(["8,1,90,1,1,0", ["TalkSound true"]]);
  tick(14);
  expect([seen(), page.talkCount]).toEqual(["14,1,90,1,1,0", 2]);
  tick(8 + 8);
  expect([seen(), page.talkCount]).toEqual(["22,1,90,1,1,2", 0]);
  tick();
  expect([seen(), heard]).toEqual(["23,1,90,1,1,0", ["TalkSound true", "silence"]]);
  tick(7);
  expect([seen(), heard.at(-1), star.playing]).toEqual(["30,1,10,0.5,0,0", "then", false]);
});

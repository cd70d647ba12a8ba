import { kobbi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 38,
  hear: 'The little brother answers on the toy telephone, whenever his sister takes a breath: "ba ba!" "da?" "m-ba!"',
  // As long as her story.
  seconds: 97 / 24,
  loops: true,
  level: -2,
  make(tape) {
    const answers: [text: string, at: number, from: number, to: number][] = [
      ["b.04 ah.12 b.05 ah.16", 0.95, 430, 390],
      ["d.04 ah.14 ah.16", 2.33, 400, 520],
      ["m.07 b.04 ah.2 h.04*.2", 3.6, 460, 380],
    ];
    for (const [index, [text, at, from, to]] of answers.entries()) {
      const pitch: [number, number][] = [
        [0, from],
        [0.34, to],
      ];
      tape.add(say(kobbi, text, { pitch, seed: index + 1 }), at);
    }
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});

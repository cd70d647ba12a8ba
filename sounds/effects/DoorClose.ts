import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { tick, wood } from "../kit/things.ts";

export default effect({
  place: 17,
  hear: "A door falls softly into its lock.",
  seconds: 0.6,
  level: -4,
  make(tape) {
    const air = curve([
      [0, 0],
      [0.1, 1],
      [0.16, 0],
    ]);
    tape.add(rush({ seconds: 0.16, level: air, pitch: 380 }), 0, 0.5);
    tape.add(wood(118), 0.13);
    tape.add(wood(205), 0.135, 0.5);
    tape.add(tick(1500), 0.19, 0.35);
    tape.through(room({ echo: 0.5, wet: 0.25, soft: 1800 }));
  },
});

/*
 * A slide of rising noise runs into a double wood knock and then a few loose grains, all in one
 * room.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { grains, wood } from "../kit/things.ts";

export default effect({
  place: 19,
  hear: "A wooden drawer slides open and stops; something small rolls in it.",
  seconds: 0.8,
  level: -6,
  make(tape) {
    const slide = curve([
      [0, 0],
      [0.08, 0.8],
      [0.34, 1],
      [0.4, 0],
    ]);
    tape.add(
      rush({
        seconds: 0.4,
        level: slide,
        pitch: curve([
          [0, 700],
          [0.4, 1250],
        ]),
        ring: 1.2,
      }),
      0.02,
    );
    // The noise starts at 0.02 and is gone by 0.42, so both knocks at 0.41 sit on its last moments
    // and are heard as the stop.
    tape.add(wood(190), 0.41, 0.4);
    tape.add(wood(600), 0.41, 0.6);
    tape.add(grains(4, 0.22, [900, 1500]), 0.45, 0.22);
    tape.through(room({ echo: 0.3, wet: 0.15, soft: 1800 }));
  },
});

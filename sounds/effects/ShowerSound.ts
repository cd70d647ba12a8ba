/*
 * Two beds of noise, high and low, sway together in level while a thick layer of high bubbles and
 * a thin one of low bubbles patter over the whole loop.
 */
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { around } from "../kit/things.ts";
import { bubbles } from "../kit/water.ts";

/**
 * The loop, both bubble layers and the sway take their length from here, so they stay matched when
 * it changes.
 */
const SECONDS = 3;

/** Hands and shoulders move under the water; whole waves, so that the loop joins. */
const moving = (time: number) => 1 + 0.16 * Math.sin((2 * Math.PI * 2 * time) / SECONDS);

export default effect({
  place: 53,
  hear: "A warm shower: drops patter on shoulders and into the tub before a soft rush.",
  seconds: SECONDS,
  loops: true,
  level: -9,
  make(tape) {
    around(tape, (seconds) => rush({ seconds, level: moving, pitch: 2300, ring: 0.45, seed: 1 }), 0.8);
    around(tape, (seconds) => rush({ seconds, level: moving, pitch: 700, ring: 0.6, seed: 2 }), 0.45);
    tape.add(bubbles({ to: SECONDS, count: 1100, pitch: [900, 4500], seed: 3 }), 0, 0.42);
    tape.add(bubbles({ to: SECONDS, count: 70, pitch: [450, 1100], seed: 4 }), 0, 0.3);
  },
});

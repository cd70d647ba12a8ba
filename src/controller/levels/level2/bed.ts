import type { Clip } from "../../../kit/clip.ts";
import { pemmiOnBed } from "../../../levels/level2/places.ts";
import type { Scene } from "../../../page/scene.ts";

/** Pemmi on the massage bed, with the hands that rub her and the oil on her skin. */
type OnBed = Clip & {
  readonly massagehand: Clip;
  readonly oilAct: Clip & { readonly o1: Clip; readonly o2: Clip; readonly o3: Clip };
  readonly oilAct1: Clip & { readonly o11: Clip; readonly o22: Clip; readonly o33: Clip };
  readonly massagebaby: Clip & { readonly lleg: Clip; readonly rleg: Clip; readonly lhand: Clip; readonly rhand: Clip };
};

export const onBed = ({ pemmi3 }: Scene) => pemmi3 as OnBed;

/** How much flatter she is in the ticks after she has been laid down or turned over. */
const springs = [0.1, 0.08, 0.04, -0.01, -0.04, -0.04, -0.02, 0];

/** How she lies, from the label of her look; away she doesn't. */
function wayOf(label = "blank"): string {
  if (label === "blank") return "";
  if (/^(normal|watch|tense|sobbing|cry)$/.test(label)) return "on her back";
  if (/legfold|stomach/.test(label)) return "with her legs up";
  return label === "backside" ? "on her tummy" : "seated";
}

/** How deep the hollow under her is while she still comes down to the bed. */
const sinks = [0, 0.1, 0.35, 0.65, 0.9, 1];
let down = sinks.length;

function hollowUnder(pemmi: Clip): void {
  if (pemmi.currentLabel !== "normal") down = sinks.length;
  if (down === sinks.length) return;
  for (const clip of [pemmi, pemmi.part("lying")]) clip.part("hollow").alpha = sinks[down];
  down++;
}

let way = "";
let step = springs.length;

/** Pemmi has weight: laid on the bed or turned over, she sinks in a little and springs back. */
export function sinkIn({ pemmi3 }: Scene): void {
  const now = wayOf(pemmi3.currentLabel);
  if (now !== way) {
    const comesBack = !way && now === "seated";
    if (!way) down = 0;
    step = now && !comesBack ? 0 : springs.length - 1;
    way = now;
  }
  hollowUnder(pemmi3);
  if (step === springs.length) return;
  const flat = springs[step++];
  pemmi3.scaleX = pemmiOnBed.scale * (1 + flat / 2);
  pemmi3.scaleY = pemmiOnBed.scale * (1 - flat);
}

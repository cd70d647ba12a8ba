import type { Context } from "../../src/kit/draw.ts";
import type { Matrix } from "../../src/kit/spot.ts";
import type { Stage } from "../../src/kit/stage.ts";
import { fullStage } from "./stage.ts";

const canvas = document.querySelector("canvas")!;
const context = canvas.getContext("2d")!;
const stage = fullStage();
const tick = () => stage.tick(1000 / 24);

/** One picture as the kit asked the canvas for it. */
interface Call {
  matrix: Matrix;
  alpha: number;
  image: CanvasImageSource;
  width: number;
  height: number;
}

function callsOf(drawn: Stage): Call[] {
  const calls: Call[] = [];
  const recorder = {
    matrix: [1, 0, 0, 1, 0, 0] as Matrix,
    globalAlpha: 1,
    canvas,
    clearRect() {},
    setTransform(...matrix: number[]) {
      recorder.matrix = matrix as unknown as Matrix;
    },
    drawImage(image: CanvasImageSource, _x: number, _y: number, width: number, height: number) {
      calls.push({ matrix: recorder.matrix, alpha: recorder.globalAlpha, image, width, height });
    },
  };
  drawn.draw(recorder as unknown as Context, 2);
  return calls;
}

function drawBare(calls: readonly Call[]): void {
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.clearRect(0, 0, canvas.width, canvas.height);
  for (const { matrix, alpha, image, width, height } of calls) {
    context.setTransform(...(matrix as unknown as [number, number, number, number, number, number]));
    context.globalAlpha = alpha;
    context.drawImage(image, 0, 0, width, height);
  }
}

/** The canvas paints later unless somebody asks for a pixel. */
const paint = () => context.getImageData(0, 0, 1, 1);

function timed(act: () => void): number {
  const start = performance.now();
  act();
  return performance.now() - start;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

const bench = {
  /** Milliseconds of one tick, without drawing. */
  tick(): number {
    for (let i = 0; i < 500; i++) tick();
    return median(Array.from({ length: 60 }, () => timed(() => Array.from({ length: 20 }, tick)) / 20));
  },
  /** Milliseconds of drawing by the kit and by bare calls with the same pictures, taking turns. */
  draw(rounds: number, painted: boolean) {
    const times = { kit: [] as number[], bare: [] as number[] };
    for (let round = 0; round < rounds; round++) {
      tick();
      const calls = callsOf(stage);
      const draw = { kit: () => stage.draw(context, 2), bare: () => drawBare(calls) };
      for (const way of round % 2 ? (["kit", "bare"] as const) : (["bare", "kit"] as const)) {
        const act = () => {
          draw[way]();
          if (painted) paint();
        };
        times[way].push(timed(act));
        paint();
      }
    }
    // What else the machine does only makes a round slower.
    return { pictures: callsOf(stage).length, kit: Math.min(...times.kit), bare: Math.min(...times.bare) };
  },
  ticks(count: number): void {
    for (let i = 0; i < count; i++) tick();
  },
};

export type Bench = typeof bench;
Object.assign(window, { bench });

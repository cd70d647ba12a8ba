import { RATE, type Samples } from "./tape.ts";

export interface Room {
  /** Seconds until the echo has died. */
  echo: number;
  /** How much of the echo is mixed in. */
  wet: number;
  /** Above this pitch curtains and cushions swallow the echo. */
  soft?: number;
  /** 1 is a small room. */
  size?: number;
}

const PATHS = [1103, 1327, 1559, 1801, 2027, 2281, 2521, 2797];

/** A room around the sound: eight echo paths that feed each other. */
export function room({ echo, wet, soft = 3500, size = 1 }: Room): (samples: Samples) => Samples {
  return (samples) => {
    const lines = PATHS.map((path) => new Float32Array(Math.round(path * size)));
    const places = lines.map(() => 0);
    const gains = lines.map((line) => 10 ** ((-3 * line.length) / (echo * RATE)));
    const damping = 1 - Math.exp((-2 * Math.PI * soft) / RATE);
    const damped = lines.map(() => 0);
    return samples.map((sample) => {
      let sum = 0;
      let heard = 0;
      for (let i = 0; i < lines.length; i++) {
        damped[i] += damping * (lines[i][places[i]] - damped[i]);
        sum += damped[i];
        heard += i % 2 ? -damped[i] : damped[i];
      }
      const shared = sum / (lines.length / 2);
      for (let i = 0; i < lines.length; i++) {
        lines[i][places[i]] = sample + (damped[i] - shared) * gains[i];
        places[i] = (places[i] + 1) % lines[i].length;
      }
      return sample + heard * wet * 0.35;
    });
  };
}

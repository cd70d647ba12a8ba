/** A filter of two poles and two zeros, as the loudness norm of broadcasting describes its two. */
function section(samples: Float32Array, b: number[], a: number[]): Float32Array {
  const out = new Float32Array(samples.length);
  let first = 0;
  let second = 0;
  for (let i = 0; i < samples.length; i++) {
    const x = samples[i];
    const y = b[0] * x + first;
    first = b[1] * x - a[0] * y + second;
    second = b[2] * x - a[1] * y;
    out[i] = y;
  }
  return out;
}

/** Weighs pitches as ears do: less for the low, a little more for the high. */
function weighed(samples: Float32Array, rate: number): Float32Array {
  const shelf = Math.tan((Math.PI * 1681.974) / rate);
  const gain = 10 ** (3.99984 / 20);
  const q = 0.7071752;
  const root = gain ** 0.4996667;
  const s0 = 1 + shelf / q + shelf ** 2;
  const high = section(
    samples,
    [
      (gain + (root * shelf) / q + shelf ** 2) / s0,
      (2 * (shelf ** 2 - gain)) / s0,
      (gain - (root * shelf) / q + shelf ** 2) / s0,
    ],
    [(2 * (shelf ** 2 - 1)) / s0, (1 - shelf / q + shelf ** 2) / s0],
  );
  const cut = Math.tan((Math.PI * 38.13547) / rate);
  const c0 = 1 + cut / 0.5003271 + cut ** 2;
  return section(high, [1, -2, 1], [(2 * (cut ** 2 - 1)) / c0, (1 - cut / 0.5003271 + cut ** 2) / c0]);
}

const decibels = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12);

/** Loudness of each 0.4 seconds, a new one every 0.1 seconds. A loop is heard round and round. */
function moments(samples: Float32Array, rate: number, loops: boolean): number[] {
  const window = Math.round(0.4 * rate);
  const rounds = loops ? 2 : 1;
  const tail = loops ? 0 : window;
  const heard = new Float32Array(Math.max(window, samples.length * rounds + tail));
  for (let at = 0; at < heard.length - tail; at += samples.length) {
    heard.set(samples.subarray(0, Math.min(samples.length, heard.length - at)), at);
    if (!loops) break;
  }
  const ear = weighed(heard, rate);
  const found: number[] = [];
  for (let at = 0; at + window <= ear.length; at += Math.round(0.1 * rate)) {
    let sum = 0;
    for (let i = at; i < at + window; i++) sum += ear[i] * ear[i];
    found.push(sum / window);
  }
  return found;
}

/** The loudest moment: what counts for a short sound. */
export function loudestMoment(samples: Float32Array, rate: number, loops = false): number {
  return decibels(Math.max(...moments(samples, rate, loops)));
}

/** The loudness of the whole, quiet passages left out: what counts for music. */
export function loudness(samples: Float32Array, rate: number, loops = false): number {
  const mean = (powers: number[]) => powers.reduce((sum, power) => sum + power, 0) / powers.length;
  const all = moments(samples, rate, loops).filter((power) => decibels(power) > -70);
  if (!all.length) return -120;
  const gate = decibels(mean(all)) - 10;
  return decibels(mean(all.filter((power) => decibels(power) > gate)));
}

/** Strengths of the pitches in a stretch of sound, from 0 to half the rate. The stretch's length is a power of two. */
export function spectrum(samples: Float32Array): Float32Array {
  const { length } = samples;
  const real = samples.map((sample, i) => sample * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / length)));
  const imaginary = new Float32Array(length);
  for (let i = 1, j = 0; i < length; i++) {
    let bit = length >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) [real[i], real[j]] = [real[j], real[i]];
  }
  for (let size = 2; size <= length; size <<= 1) {
    const turn = (-2 * Math.PI) / size;
    for (let k = 0; k < size / 2; k++) {
      const [cos, sin] = [Math.cos(turn * k), Math.sin(turn * k)];
      for (let at = k; at < length; at += size) {
        const other = at + size / 2;
        const r = real[other] * cos - imaginary[other] * sin;
        const i = real[other] * sin + imaginary[other] * cos;
        real[other] = real[at] - r;
        imaginary[other] = imaginary[at] - i;
        real[at] += r;
        imaginary[at] += i;
      }
    }
  }
  return Float32Array.from({ length: length / 2 }, (_, i) => Math.hypot(real[i], imaginary[i]) / length);
}

/** The pitch at which a stretch of sound repeats, or nothing where it doesn't. */
export function pitchOf(samples: Float32Array, rate: number, low = 90, high = 1300): number | undefined {
  const half = samples.length >> 1;
  let power = 0;
  for (let i = 0; i < half; i++) power += samples[i] ** 2;
  if (power / half < 1e-6) return undefined;
  const longest = Math.min(half, Math.floor(rate / low));
  const differences = new Float32Array(longest + 1).fill(1);
  let sum = 0;
  for (let lag = 1; lag <= longest; lag++) {
    let difference = 0;
    for (let i = 0; i < half; i++) difference += (samples[i] - samples[i + lag]) ** 2;
    sum += difference;
    differences[lag] = (difference * lag) / (sum || 1);
  }
  for (let lag = Math.ceil(rate / high); lag < longest; lag++) {
    if (differences[lag] < 0.18 && differences[lag] <= differences[lag + 1]) return rate / lag;
  }
  return undefined;
}

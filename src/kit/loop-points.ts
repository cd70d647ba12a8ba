/**
 * Where the loop of a sound begins and ends in its decoded samples, in seconds. Its MP3 file carries the two times,
 * since files of that kind always hold a little more than was put in. Ask before decoding, which takes the bytes away.
 */
export function loopPoints(file: ArrayBuffer): { start: number; end: number } | undefined {
  const head = String.fromCharCode(...new Uint8Array(file, 0, Math.min(64, file.byteLength)));
  const times = /TXXX[\s\S]{7}loop\0([\d.]+) ([\d.]+)/.exec(head);
  return times ? { start: Number(times[1]), end: Number(times[2]) } : undefined;
}

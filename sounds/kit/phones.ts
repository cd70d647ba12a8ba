/** One sound of speech, as a child of five makes it. */
export interface Phone {
  /** The three lowest tones of the mouth, in hertz. */
  tones: [number, number, number];
  /** How much the vocal folds sound. */
  voice?: number;
  /** Breath through an open mouth. */
  breath?: number;
  /** Hiss at teeth or palate, around a pitch. */
  hiss?: { level: number; pitch: number; ring?: number };
  /** The nose is open: duller. */
  nose?: boolean;
  /** What is heard when lips or tongue let go. */
  burst?: { level: number; pitch: number };
  /** Comes and goes at once, as lips or tongue burst open. */
  sudden?: boolean;
}

const vowel = (first: number, second: number, third: number, voice = 1): Phone => ({
  tones: [first, second, third],
  voice,
});

/** Named after what one would write: "ee" as in see, "uh" as in cut. */
export const PHONES: Record<string, Phone> = {
  ee: vowel(370, 3200, 3730, 0.8),
  i: vowel(530, 2730, 3600, 0.9),
  e: vowel(690, 2610, 3570),
  a: vowel(1010, 2320, 3320),
  ah: vowel(1030, 1450, 3170),
  aw: vowel(700, 1080, 3180),
  oo: vowel(430, 1170, 3260, 0.85),
  u: vowel(560, 1410, 3310, 0.9),
  uh: vowel(850, 1590, 3360),
  o: vowel(600, 1120, 3200, 0.95),

  h: { tones: [850, 1700, 3360], breath: 1 },
  w: vowel(340, 800, 2900, 0.55),
  y: vowel(330, 3100, 3800, 0.55),
  r: vowel(430, 1500, 2000, 0.6),
  l: vowel(420, 1350, 3500, 0.6),
  m: { tones: [800, 1250, 2900], voice: 0.5, nose: true },
  n: { tones: [400, 2100, 3500], voice: 0.5, nose: true },
  ng: { tones: [800, 2500, 3100], voice: 0.45, nose: true },

  b: { tones: [300, 1000, 2800], voice: 0.12, burst: { level: 0.25, pitch: 900 }, sudden: true },
  d: { tones: [300, 2200, 3700], voice: 0.12, burst: { level: 0.3, pitch: 3900 }, sudden: true },
  g: { tones: [300, 2500, 2900], voice: 0.12, burst: { level: 0.3, pitch: 2300 }, sudden: true },
  p: { tones: [400, 1000, 2800], hiss: { level: 0.25, pitch: 1200 }, sudden: true },
  t: { tones: [400, 2200, 3700], hiss: { level: 0.5, pitch: 5200 }, sudden: true },
  k: { tones: [400, 2600, 3000], hiss: { level: 0.5, pitch: 2600, ring: 1.5 }, sudden: true },
  s: { tones: [400, 2200, 3700], hiss: { level: 0.55, pitch: 7500, ring: 1.6 } },
  sh: { tones: [400, 2400, 3300], hiss: { level: 0.55, pitch: 4000, ring: 1.4 } },
  th: { tones: [400, 1800, 3500], hiss: { level: 0.16, pitch: 6500, ring: 0.5 } },

  "-": { tones: [600, 1700, 3300], sudden: true },
};

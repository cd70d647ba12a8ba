export type Curve = (part: number) => number;

const overshoot = 1.7;

export const linear: Curve = (part) => part;
export const quadInOut: Curve = (part) => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2);
export const sineOut: Curve = (part) => Math.sin((part * Math.PI) / 2);
export const backIn: Curve = (part) => part * part * ((overshoot + 1) * part - overshoot);
export const backOut: Curve = (part) => 1 - backIn(1 - part);

import { at, clip, gone, layer, shape } from "../../kit/definition.ts";
import { stateClip } from "../../words/states.ts";

/** Short strokes that spring from a circle, some degrees apart from the first. */
function rays(near: number, far: number, first: number) {
  const strokes = Array.from({ length: 8 }, (_, ray) => {
    const angle = ((first + 45 * ray) * Math.PI) / 180;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    return `M${(near * x).toFixed(1)} ${(near * y).toFixed(1)}L${(far * x).toFixed(1)} ${(far * y).toFixed(1)}`;
  });
  const d = strokes.join("");
  return shape({ d, stroke: "#ffffff", width: 8 }, { d, stroke: "#ff8a3d", width: 4.5 });
}

const near = rays(12, 20, 0);
const far = rays(19, 31, 22.5);

/** Somebody knocks: strokes spring from the door, and after a while again. */
export const knock = clip({
  frames: 45,
  layers: [layer(far, at(4, {}), gone(8), at(12, {}), gone(16)), layer(near, {}, gone(29))],
});

/** The door of the massage room: shut, open, and shut with somebody outside. */
export const Door = stateClip({
  states: [
    { shows: "Symbol145" },
    { shows: "Symbol146" },
    { shows: [layer("knock", { x: 2, y: 2 }), layer("Symbol145")] },
  ],
});

import type { Clip } from "../../kit/clip.ts";
import { at, clip, gone, layer, shape, to } from "../../kit/definition.ts";
import { stop } from "../../words/scripts.ts";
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

const shut = { scale: [1, 1] } as const;
/** So narrow it covers the open leaf in the picture of the hall. */
const open = { scale: [0.3, 1] } as const;

/** Its leaf swings open on its hinges, and later falls shut. */
export const doorleaf = clip({
  frames: 13,
  labels: { opens: 1, shuts: 5 },
  layers: [
    layer("Symbol145", { x: 45, pivot: [45, 0], ...shut }, to(4, open, 1), at(5, {}), to(12, shut, -1)),
    layer("Symbol146"),
  ],
  scripts: { 0: stop, 4: stop, 12: stop },
});

const leaf = (door: Clip) => door.part("leaf");

/** The door of the massage room: shut, open, and shut with somebody outside. */
export const Door = stateClip({
  states: [
    {
      enter: (door) => {
        if (leaf(door).currentLabel === "opens") leaf(door).gotoAndPlay("shuts");
      },
    },
    { enter: (door) => leaf(door).gotoAndPlay("opens") },
    { shows: [layer("knock", { x: 2, y: 2 })] },
  ],
  behind: [layer("doorleaf", { name: "leaf" })],
});

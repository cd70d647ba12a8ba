import { clip, layer, shape } from "../../kit/definition.ts";
import { circle } from "../../words/outlines.ts";

// What is talked about in the bathroom: each fits into a circle 52 across.

export const aboutChocolate = clip({ layers: [layer("Symbol167", { y: -1, scale: 0.56 })] });
export const aboutMilk = clip({ layers: [layer("Symbol169", { y: -1, scale: 0.56 })] });
export const aboutWipe = clip({ layers: [layer("wipec", { scale: 0.85 })] });
export const aboutRain = clip({ layers: [layer("wantedShower", { scale: 0.62 })] });
export const aboutDoor = clip({ layers: [layer("Symbol162", { scale: 0.58 })] });
export const aboutToyFish = clip({ layers: [layer("fishtoycopy2sdf", { scale: 1.5, turn: -12 })] });

/** A fizzy ball that dissolves. */
export const aboutBall = clip({
  layers: [
    layer("fani", { x: 12, y: -12, scale: 0.8 }),
    layer("fani", { x: -11, y: 12, scale: 0.6, turn: 60 }),
    layer("lolybcopy5copy", { scale: 0.7 }),
  ],
});

/** The cat may not drink here. */
export const aboutCat = clip({
  layers: [
    layer(
      shape(
        { d: circle(0, 0, 9), fill: "#FFFFFF", stroke: "#E5354B", width: 3.4 },
        { d: "M-6 -6L6 6", stroke: "#E5354B", width: 3.4 },
      ),
      { x: 16, y: 14 },
    ),
    layer("standnormal", { y: 2, scale: 0.36, still: 0 }),
  ],
});

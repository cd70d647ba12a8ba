import { clip, layer, mask, shape } from "../../../kit/definition.ts";

/** The video on the mother's phone: a chick dances on a hill. 26 by 16, laid on the screen by the phone. */
export const displycopy = clip({
  layers: [
    {
      ...layer(
        shape(
          { d: "M-14 -9H14V9H-14Z", fill: "#8FDCFF" },
          { d: "M7 -5.2A3 3 0 1 0 13 -5.2A3 3 0 1 0 7 -5.2Z", fill: "#FFF3A8" },
          { d: "M-12 -3.4C-12 -5.4 -9.4 -5.6 -9 -4.2C-8 -5 -6.2 -4.2 -6.6 -2.9H-11.6Z", fill: "#FFFFFF" },
          { d: "M-14 4C-7 .5 6 .5 14 4V9H-14Z", fill: "#7BD03A" },
          { d: "M-1.6 4.6L-2.6 6.6M1.8 4.6L3.2 6.2", stroke: "#F4731A", width: 1 },
          {
            d: "M-4.6 1.2C-4.6 -2 -2.8 -6.6 .4 -6.6C3.6 -6.6 5 -2 5 1.2C5 4 3 5.4 .2 5.4C-2.6 5.4 -4.6 4 -4.6 1.2Z",
            fill: "#FFD22E",
          },
          { d: "M-4.4 .4L-7.2 -2.4C-7 .8 -6 2.4 -4.2 2.6ZM4.8 .4L7.6 -2.4C7.4 .8 6.4 2.4 4.6 2.6Z", fill: "#F9B518" },
          { d: "M-1.4 -2.1L2 -2.1L.3 .2Z", fill: "#F4731A" },
          {
            d: "M-2.6 -3.6A.9 .9 0 1 0 -.8 -3.6A.9 .9 0 1 0 -2.6 -3.6ZM1.4 -3.6A.9 .9 0 1 0 3.2 -3.6A.9 .9 0 1 0 1.4 -3.6Z",
            fill: "#3A1B10",
          },
        ),
      ),
      mask: mask(
        "M-11 -8H11C12.5 -8 13 -7.5 13 -6V6C13 7.5 12.5 8 11 8H-11C-12.5 8 -13 7.5 -13 6V-6C-13 -7.5 -12.5 -8 -11 -8Z",
      ),
    },
  ],
});

/** The phone in her hand while the video runs. */
export const MoSilentcopy3 = clip({
  layers: [layer("displycopy", { y: -0.6, scale: [0.892, 0.799], skew: [-31.7, -19.65] }), layer("MoSilent")],
});

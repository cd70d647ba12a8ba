/** The stage as all clips know it. */
export const stageSize = { width: 800, height: 480 };

export interface WindowSize {
  /** Page pixels. */
  width: number;
  height: number;
  /** The device's own pixels to one of them. */
  pixelRatio: number;
}

export interface Fit {
  /** Page pixels that the stage covers. */
  width: number;
  height: number;
  /** The canvas has the device's own pixels, so that the picture is sharp. */
  canvasWidth: number;
  canvasHeight: number;
  /** Canvas pixels to a stage pixel. */
  scaleX: number;
  scaleY: number;
}

/** Stretched, the stage fills the window; else it keeps its proportions and leaves equal margins. */
export function fitStage({ width, height, pixelRatio }: WindowSize, stretch: boolean): Fit {
  let scaleX = width / stageSize.width;
  let scaleY = height / stageSize.height;
  if (!stretch) scaleX = scaleY = Math.min(scaleX, scaleY);
  const shown = { width: stageSize.width * scaleX, height: stageSize.height * scaleY };
  return {
    ...shown,
    canvasWidth: Math.round(shown.width * pixelRatio),
    canvasHeight: Math.round(shown.height * pixelRatio),
    scaleX: scaleX * pixelRatio,
    scaleY: scaleY * pixelRatio,
  };
}

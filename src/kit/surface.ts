/** What the kit draws on. The browser's own by default; Node brings another. */
interface Surfaces {
  canvas(width: number, height: number): HTMLCanvasElement;
  path(d: string): Path2D;
}

let surfaces: Surfaces = {
  canvas(width, height) {
    const canvas = document.createElement("canvas");
    canvas.width = width;
    canvas.height = height;
    return canvas;
  },
  path: (d) => new Path2D(d),
};

export function useSurfaces(others: Surfaces): void {
  surfaces = others;
}

export const newCanvas = (width: number, height: number) => surfaces.canvas(width, height);
export const newPath = (d: string) => surfaces.path(d);

export type Image = CanvasImageSource & { width: number; height: number };

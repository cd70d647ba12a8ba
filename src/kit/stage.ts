import { Clip, type World } from "./clip.ts";
import { type Context, drawStage } from "./draw.ts";
import { Pointer } from "./pointer.ts";
import { Tweens } from "./tween.ts";

/** The root of all that is shown, and what happens in one tick. */
export class Stage {
  readonly root: Clip;
  readonly pointer = new Pointer(this);
  readonly tweens = new Tweens();
  private works: readonly (() => void)[] = [];

  constructor(world: World) {
    this.root = new Clip(world, { name: "stage", frames: 1, labels: {}, labelOn: [], scripts: [], lanes: [] });
  }

  /** Adds work that is done in every tick, after all clips have moved on; the answer ends it. */
  everyTick(work: () => void): () => void {
    this.works = [...this.works, work];
    return () => {
      this.works = this.works.filter((other) => other !== work);
    };
  }

  /** Clips first, with the scripts of the frames they reach; then the game's own work. */
  tick(milliseconds: number): void {
    this.tweens.pass(milliseconds);
    this.root.advance();
    Clip.settle(this.root);
    for (const work of this.works) if (this.works.includes(work)) work();
    Clip.settle(this.root);
  }

  /** `scaleX`, `scaleY`: canvas pixels to a stage pixel. */
  draw(context: Context, scaleX = 1, scaleY = scaleX): void {
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.clearRect(0, 0, context.canvas.width, context.canvas.height);
    drawStage(context, this.root, [scaleX, 0, 0, scaleY, 0, 0]);
  }
}

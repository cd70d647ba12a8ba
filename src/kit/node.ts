import type { Clip } from "./clip.ts";
import type { Hanging, PictureDefinition, ShapeDefinition } from "./definition.ts";
import type { Effect } from "./effects.ts";
import type { PointerEvents } from "./pointer.ts";
import { apply, home, invert, type Matrix, multiply, type Point, type Spot, spot } from "./spot.ts";
import type { Image } from "./surface.ts";
import type { Cut } from "./track.ts";

type Handler<K extends keyof PointerEvents> = (event: PointerEvents[K]) => void;

/** Anything that stands on the stage. */
export abstract class Node {
  /** The name under which a tap on it is reported. */
  name = "";
  visible = true;
  /** Off: taps pass through it and all it holds. */
  takesTaps = true;
  /** Off: it answers for everything that it holds. */
  partsTakeTaps = true;
  cursor = "";
  parent?: Clip;
  spot: Spot = home;
  /** Where it is drawn while it is still on its way to its spot. */
  late?: Matrix;
  hangs?: Hanging;
  /** On its way it is drawn before all that does not fly. */
  aloft?: boolean;
  /** Which part of a figure it is. */
  slot?: string;
  /** Answers for taps in this object's place; stands in the same coordinates, and is never drawn. */
  area?: Shown;
  cut?: Cut;
  effects?: readonly Effect[];
  /** Never drawn mirrored. */
  upright?: boolean;
  /** Never drawn at all, but taps find it. */
  unseen?: boolean;
  private handlers?: Map<string, Set<(event: never) => void>>;

  get x() {
    return this.spot.x;
  }
  set x(x: number) {
    this.spot = spot({ x }, this.spot);
  }
  get y() {
    return this.spot.y;
  }
  set y(y: number) {
    this.spot = spot({ y }, this.spot);
  }
  get scaleX() {
    return this.spot.scaleX;
  }
  set scaleX(scaleX: number) {
    this.spot = spot({ scaleX }, this.spot);
  }
  get scaleY() {
    return this.spot.scaleY;
  }
  set scaleY(scaleY: number) {
    this.spot = spot({ scaleY }, this.spot);
  }
  get alpha() {
    return this.spot.alpha;
  }
  set alpha(alpha: number) {
    this.spot = spot({ alpha }, this.spot);
  }

  on<K extends keyof PointerEvents>(type: K, handler: Handler<K>): void {
    this.handlers ??= new Map();
    const handlers = this.handlers.get(type) ?? new Set();
    this.handlers.set(type, handlers.add(handler as (event: never) => void));
  }

  off<K extends keyof PointerEvents>(type: K, handler: Handler<K>): void {
    this.handlers?.get(type)?.delete(handler as (event: never) => void);
  }

  /** Tells this object and then all that hold it. */
  emit<K extends keyof PointerEvents>(type: K, event: PointerEvents[K]): void {
    // The way up is fixed before the first handler runs: one may take the object off the stage.
    const way: Node[] = [];
    for (let node: Node | undefined = this; node; node = node.parent) way.push(node);
    for (const node of way) {
      for (const handler of [...(node.handlers?.get(type) ?? [])]) (handler as Handler<K>)(event);
    }
  }

  /** From this object's coordinates to the stage's. */
  get matrixOnStage(): Matrix {
    return this.parent ? multiply(this.parent.matrixOnStage, this.spot.matrix) : this.spot.matrix;
  }

  fromStage(point: Point): Point {
    const back = invert(this.matrixOnStage);
    return back ? apply(back, point) : { x: Number.NaN, y: Number.NaN };
  }

  toStage(point: Point): Point {
    return apply(this.matrixOnStage, point);
  }
}

/** All that there is on a stage, told apart by its `kind`. */
export type Shown = Clip | Picture | Shape;

/** The pictures that have been loaded, by name. */
export type Images = Record<string, Image | undefined>;

export class Picture extends Node {
  readonly kind = "picture";
  readonly definition: PictureDefinition;
  readonly image: Image | undefined;

  constructor(definition: PictureDefinition, images: Images) {
    super();
    this.definition = definition;
    this.image = images[definition.name];
  }
}

export class Shape extends Node {
  readonly kind = "shape";
  readonly definition: ShapeDefinition;

  constructor(definition: ShapeDefinition) {
    super();
    this.definition = definition;
  }
}

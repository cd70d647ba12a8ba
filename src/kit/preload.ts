export interface PreloadItem {
  id: string;
  src: string;
}

export interface PreloadOptions<Item extends PreloadItem> {
  /** Fetches one item and puts it where it belongs; it may answer more items to load. */
  load(item: Item): Promise<readonly Item[] | undefined>;
  atOnce?: number;
  progress?(part: number): void;
  /** Told of each item that could not be loaded. It is skipped. */
  failed?(item: Item, why: unknown): void;
}

/** Loads items, some at a time, until none is left. The progress never goes back. */
export async function preload<Item extends PreloadItem>(
  items: readonly Item[],
  { load, atOnce = 20, progress, failed }: PreloadOptions<Item>,
): Promise<void> {
  const waiting = [...items];
  let total = items.length;
  let done = 0;
  let shown = 0;
  const finish = (more: readonly Item[] = []) => {
    waiting.push(...more);
    total += more.length;
    done++;
    shown = Math.max(shown, done / total);
    progress?.(shown);
  };
  await new Promise<void>((resolve) => {
    let running = 0;
    const next = () => {
      if (!running && !waiting.length) resolve();
      while (running < atOnce && waiting.length) {
        const item = waiting.shift()!;
        running++;
        load(item)
          .then(finish, (why) => {
            failed?.(item, why);
            finish();
          })
          .then(() => {
            running--;
            next();
          });
      }
    };
    next();
  });
}

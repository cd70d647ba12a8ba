import type { CatalogueEntry } from "./catalogue.ts";

/** What a run found that somebody should know. */
export class Report {
  readonly faults: string[] = [];
  /** Drawn pictures by the clip that nobody has written yet. */
  private readonly waiting = new Map<string, string[]>();

  wait(clip: string, picture: string): void {
    this.waiting.set(clip, [...(this.waiting.get(clip) ?? []), picture]);
  }

  print(catalogue: Iterable<CatalogueEntry>, drawn: ReadonlyMap<string, string>, made: number): void {
    const open = new Map<string, string[]>();
    let listed = 0;
    for (const { name, sheet } of catalogue) {
      listed++;
      if (!drawn.has(name)) open.set(sheet, [...(open.get(sheet) ?? []), name]);
    }
    list("Not drawn yet, by sheet:", lines(open));
    list("Drawn, but left out until somebody writes the clip that shows them:", lines(this.waiting));
    list("To mend:", this.faults.sort());
    console.log(`\n${drawn.size} of ${listed} pictures are drawn; ${made} made anew, ${this.faults.length} to mend.`);
  }
}

const lines = (map: Map<string, string[]>) => [...map].map(([key, names]) => `${key}: ${names.join(" ")}`);

function list(title: string, found: string[]): void {
  if (found.length) console.log(`\n${title}\n  ${found.join("\n  ")}`);
}

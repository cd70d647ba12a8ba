import { expect, it } from "vitest";
import { clip, copyOf } from "../kit/definition.ts";
import { gather, whenAsked } from "./gather.ts";

it("runs a file when one of its clips is asked for, once", () => {
  const run: string[] = [];
  const file = (name: string, exports: Record<string, unknown>) =>
    whenAsked(Object.keys(exports), () => {
      run.push(name);
      return exports;
    });
  const library = gather({
    "crib.ts": file("crib", { crib: clip({ frames: 3 }), toys: clip({}), size: 4 }),
    "swing.ts": file("swing", { swing: copyOf("crib") }),
  });
  expect(run).toEqual([]);
  expect(library.get("swing")).toMatchObject({ name: "swing", frames: 3 });
  expect(run).toEqual(["swing", "crib"]);
  expect(library.names).toEqual(expect.arrayContaining(["crib", "toys", "swing"]));
  expect([library.has("size"), library.has("toys")]).toEqual([false, true]);
  expect(run).toEqual(["swing", "crib"]);
});

it("tells who exports the same clip twice, and lets helpers share a name", () => {
  const library = gather({ "a.ts": { crib: clip({}), size: 1 }, "b.ts": { crib: clip({}), size: 2 } });
  expect(() => library.get("crib")).toThrow('More than one of a.ts, b.ts exports a clip "crib"');
  expect(library.has("size")).toBe(false);
});

import { fork } from "node:child_process";
import { once } from "node:events";

/** Makes what is missing in `www`, or has changed since the last time. With `--strict` a fault in it is a failure. */
const tools = ["pictures", "sounds", "manifest"];
const ends = await Promise.all(tools.map((tool) => once(fork(new URL(`${tool}.ts`, import.meta.url)), "exit")));
const faulty = tools.filter((_, index) => ends[index][0] !== 0);
if (faulty.length) {
  console.error(`\nNot everything is as it should be; the lines above tell more: ${faulty.join(", ")}`);
  if (process.argv.includes("--strict")) process.exitCode = 1;
}

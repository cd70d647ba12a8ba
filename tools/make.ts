import { fork } from "node:child_process";
import { once } from "node:events";
import { parseArgs } from "node:util";
import { answerHelp } from "./help.ts";
import "./mistakes.ts";

answerHelp(`npm run make                 makes what is missing in www, or has changed since the last time
  --strict                   a fault in it is a failure`);

const { values } = parseArgs({ options: { strict: { type: "boolean" } } });
const tools = ["pictures", "sounds", "manifest"];
const ends = await Promise.all(tools.map((tool) => once(fork(new URL(`${tool}.ts`, import.meta.url)), "exit")));
const faulty = tools.filter((_, index) => ends[index][0] !== 0);
if (faulty.length) {
  console.error(`\nNot everything is as it should be; the lines above tell more: ${faulty.join(", ")}`);
  if (values.strict) process.exitCode = 1;
}

import { parseArgs } from "node:util";

// Drawing and packing run on as many threads as this says, if it is said before the first of them starts.
process.env.UV_THREADPOOL_SIZE ??= "8";
const { cutPictures, showBoxes } = await import("./pictures/run.ts");

const { positionals, values } = parseArgs({ allowPositionals: true, options: { boxes: { type: "boolean" } } });
await (values.boxes ? showBoxes : cutPictures)(positionals);

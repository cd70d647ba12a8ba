import { parseArgs } from "node:util";

// Drawing and packing run on as many threads as this says, if it is said before the first of them starts.
process.env.UV_THREADPOOL_SIZE ??= "8";
const { cutPictures, showBoxes } = await import("./pictures/run.ts");
const { cutPagePictures } = await import("./pictures/page.ts");

const { positionals, values } = parseArgs({ allowPositionals: true, options: { boxes: { type: "boolean" } } });
if (values.boxes) await showBoxes(positionals);
else {
  if (!positionals.length || positionals.includes("page")) await cutPagePictures();
  await cutPictures(positionals);
}

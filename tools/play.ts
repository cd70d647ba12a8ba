import { parseArgs } from "node:util";
import { openGame } from "./game.ts";

// npm run play -- --level 1: a child plays the level by taps; prints what is asked, and when.
const { values } = parseArgs({ options: { level: { type: "string", default: "1" } } });
const number = Number(values.level);

const game = await openGame();
for (const fault of game.faults) console.log(`! ${fault}`);
if (game.missing.size) console.log(`${game.missing.size} clips are not written yet, and stand empty here.`);
const { loadPictures } = await game.load<typeof import("./canvas.ts")>("/tools/canvas.ts");
const { playLevel } = await game.load<typeof import("../tests/player/play.ts")>("/tests/player/play.ts");
const { openLevel } = await game.load<typeof import("../src/controller/level/open.ts")>(
  "/src/controller/level/open.ts",
);
try {
  await playLevel({
    library: game.library,
    images: await loadPictures(game.library.names),
    open: (started, finished) => openLevel(started, number, finished),
    tell: ({ tick, text }) => console.log(`${(tick / 24).toFixed(1).padStart(6)} s  ${text}`),
  });
  console.log("The level is done.");
} catch (error) {
  console.log(error);
  process.exitCode = 1;
}
await game.close();

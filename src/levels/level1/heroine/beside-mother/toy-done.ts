import type { Clip } from "../../../../kit/clip.ts";
import { page } from "../../../../page/record.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { putBack } from "../../../../words/props.ts";

/** She has played with a toy to the end. It goes back, and she may ask for the next one. */
export function toyDone(toy: Clip): void {
  putBack(toy);
  page.busy = false;
  page.checkComplete();
  pemmiWaits("Expnormalkobbi");
}

import type { Scene } from "../../../page/scene.ts";
import { state } from "../../state.ts";

/** As long as Kobbi cries his mother, who only sits there, looks worried. */
export function worry({ mom, crib, Dkobbi }: Scene): void {
  const cries = crib.currentLabel === "cry" || (state.dragObject === Dkobbi && Dkobbi.frame === 1);
  if (mom.currentLabel === (cries ? "normal" : "tense")) mom.gotoAndStop(cries ? "tense" : "normal");
}

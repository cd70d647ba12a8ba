import { page } from "../../../page/record.ts";

/** One of her mother's figures says something, and Pemmi listens: in a tub she looks up at her. */
export function listensTo(mother: "mom1" | "mom2", talk: string, label = "lookmom"): void {
  page.currentStep[mother].gotoAndStop(talk);
  page.currentBaby.gotoAndStop(label);
}

import type { Layer } from "../../kit/definition.ts";
import {
  Eyefrontblink2,
  Eyefrontblink2copy,
  Eyefrontblinkbuttom01,
  Pemmi1Eyefrontblink,
  Pemmi3st4happy,
  Pemmi4st4rtable,
} from "./eyes.ts";
import { laughing } from "./front-eyes.ts";

export const laughingEyes = laughing(Pemmi1Eyefrontblink);
export const laughingAtAll = laughing(Pemmi3st4happy);
export const laughingDown = laughing(Pemmi4st4rtable);
export const laughingLeft = laughing(Eyefrontblink2);
export const laughingRight = laughing(Eyefrontblink2copy);
export const laughingDownRight = laughing(Eyefrontblinkbuttom01);

const asSheLaughs: Readonly<Record<string, string>> = {
  Pemmi1Eyefrontblink: "laughingEyes",
  Eyefrontblink: "laughingEyes",
  Eyefrontblinknormal01: "laughingEyes",
  Pemmi3st4happycopybdrrf: "laughingEyes",
  Pemmi3st4happy: "laughingAtAll",
  Babyst4happy: "laughingAtAll",
  Eyefrontblinkwatch03: "laughingAtAll",
  Pemmi3st4happycopyxvbvfdf: "laughingAtAll",
  Pemmi4st4rtable: "laughingDown",
  Eyefrontblink2: "laughingLeft",
  Eyefrontblink2copy: "laughingRight",
  Eyefrontblinkbuttom01: "laughingDownRight",
};

/** Whether her mouth laughs from the first frame to the last. */
function laughs({ shows, keys }: Layer): boolean {
  const mouths = keys.map(({ look }) => look?.shows ?? shows);
  if (mouths.every((mouth) => mouth === "Babymouth01copy32")) return true;
  const stills = keys.flatMap(({ look }) => look?.still ?? (look?.follows === undefined ? [] : "it changes"));
  return mouths.every((mouth) => mouth === "Babymouth01") && stills.length > 0 && stills.every((still) => still === 7);
}

/** Her eyes laugh with her mouth: which clip they show. */
export function withMouth(eyes: string, parts: readonly Layer[]): string {
  const mouth = parts.find(({ slot }) => slot === "mouth");
  return (mouth && laughs(mouth) && asSheLaughs[eyes]) || eyes;
}

import { laughingWith } from "../laughter.ts";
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

/** Her eyes laugh with her mouth. */
export const withMouth = laughingWith([["Babymouth01copy32"], ["Babymouth01", 7]], {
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
});

import { beforeEach, test } from "vitest";
import { alone, handsOnAndWaits } from "../../../page/fixture.ts";

beforeEach(alone);

test.each([
  ["Dadin", 34, ["no appearSND", "dad talk"]],
  ["dadlipsinga", 129, ["h_kobbi at 210,105,-1", "dad withkobbi"]],
  ["Dadout", 41, ["no appearSND", "DoorClose", "door 0", "dad blank"]],
])("the father hands the story on: %s after %i frames, and then waits", handsOnAndWaits);

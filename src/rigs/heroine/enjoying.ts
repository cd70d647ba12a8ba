import type { Clip } from "../../kit/clip.ts";
import type { Script } from "../../kit/definition.ts";
import { page } from "../../page/record.ts";
import type { Scene } from "../../page/scene.ts";

/** Where the massage can touch her, and what it then says there. */
const limbs = ["lleg", "rleg", "lhand", "rhand"];
const rubs = ["c_massage", "f_massage", "massage", "fingermassage"];

function isMassaged(pemmi: Clip): boolean {
  const body = pemmi.part("massagebaby");
  const touched = [pemmi.part("massagehand"), ...limbs.map((limb) => body.part(limb))];
  return touched.some(({ currentLabel = "" }) => rubs.includes(currentLabel));
}

/** In the bathroom foam grows where she is rubbed. */
const isLathered = ({ fm1, fm2, fm3, facefoam1, facefoam2 }: Scene) =>
  [fm1, fm2, fm3, facefoam1, facefoam2].some((foam) => foam.part("infoam")?.playing);

const look: Script = (clip) => {
  const { currentLevel, currentBaby, currentStep } = page;
  if (currentLevel !== 2 && currentLevel !== 3) return;
  const [eyes, mouth] = [clip.part("eyes"), clip.part("mouth")];
  const rubbed = currentLevel === 2 ? isMassaged(currentBaby) : isLathered(currentStep);
  mouth.gotoAndStop(rubbed ? 3 : 1);
  if (rubbed) eyes.gotoAndStop(8);
  else if (!eyes.playing) eyes.play();
};

/** While she is massaged or lathered she shuts her eyes and smiles for joy: for poses whose eyes blink and whose mouth is `Babymouth01`. */
export const enjoying = {
  names: { eyes: "eyes", mouth: "mouth" },
  scripts: Object.fromEntries([0, 4, 8, 12, 16, 20, 24].map((frame) => [frame, look])),
} as const;

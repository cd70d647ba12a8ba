import { page } from "../page/record.ts";
import { playSound, stopSounds } from "../page/sound.ts";

const music = ["step1MSC", "step2MSC", "step3MSC", "step4MSC", "winMSC", "welcomeMSC"] as const;
const moods = ["CrySND", "sobbingSND", "WatchSND", "tensedSND", "talkSND"] as const;
const levelVolume = 0.5;

/** The music of the level that is briefed or played. */
export function decideMusic(): void {
  const { currentLevel } = page;
  const started = playSound(`IngameSound${currentLevel}`, -1);
  if (started) started.volume = levelVolume;
  page[`step${currentLevel}MSC` as "step1MSC"] = started;
}

export const stopOtherMusic = () => stopSounds(...music);

export function playTitleMusic(): void {
  stopOtherMusic();
  page.welcomeMSC = playSound("WelcomeSound", -1);
}

export function playWinMusic(): void {
  stopOtherMusic();
  page.winMSC = playSound("WinSound", -1);
}

/** Ends what characters say and how they feel. */
export const stopAllSounds = () => stopSounds(...moods);

/** Ends the laughs of mother and daughter. */
export const stopLaughs = () => stopSounds("momlaughSND", "LaughSND");

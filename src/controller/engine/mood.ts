import { page } from "../../page/record.ts";
import { playSound } from "../../page/sound.ts";
import { state } from "../state.ts";
import { requestOf } from "./bubbles.ts";
import type { Moods } from "./rules.ts";

/** Ticks in which a child has done nothing, until her mood changes. */
const patience = 130;

/** One tick of waiting. */
export function passTime(moods: Moods): void {
  if (page.responseTime >= patience) {
    changeMood(moods);
    page.responseTime = 0;
  }
  page.responseTime++;
}

function changeMood({ ladders, calmUnder }: Moods): void {
  const label = page.currentBaby.currentLabel ?? "";
  const asked = state.pemmiHintCalled;
  for (const [ending, waiting] of Object.entries(ladders)) {
    const goesOn = (mood: "watch" | "tense") => asked || !waiting.includes(mood);
    switch (label) {
      case `normal${ending}`:
        if (ending || !calmUnder || requestOf(page.currentStep.hint) !== calmUnder) watch(`watch${ending}`);
        return;
      case `watch${ending}`:
        if (goesOn("watch")) tense(`tense${ending}`);
        else page.currentBaby.gotoAndStop(`normal${ending}`);
        return;
      case `tense${ending}`:
        if (goesOn("tense")) sob(`sobbing${ending}`);
        return;
      case `sobbing${ending}`:
        tense(`tense${ending}`);
        return;
    }
  }
  changeLook(label, asked);
}

/**
 * While she holds or wears something, her three moods stand side by side. With oil on her hair the last two have short
 * names. Where a look has no frame for a mood, she stays as she is.
 */
function changeLook(label: string, asked: boolean): void {
  const { frame, track } = page.currentBaby;
  const [next = ""] = Object.keys(track.labels).filter((name) => track.labels[name] === frame + 1);
  if (label.includes("Expnormal") && asked && isTense.test(next)) tense(frame + 1);
  else if (isTense.test(label) && isSobbing.test(next)) sob(frame + 1);
  else if (isSobbing.test(label)) tense(frame - 1);
}

const isTense = /Exptense|^T /;
const isSobbing = /Expsobbing|^S /;

// She changes first: each mood begins by ending the sounds of the others.
function watch(mood: string): void {
  page.currentBaby.gotoAndStop(mood);
  page.WatchSND = playSound("WatchSound");
}

function tense(mood: string | number): void {
  page.currentBaby.gotoAndStop(mood);
  page.tensedSND = playSound("TensedSound");
}

function sob(mood: string | number): void {
  page.currentBaby.gotoAndStop(mood);
  page.sobbingSND = playSound("SobSound", -1);
}

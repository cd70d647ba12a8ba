import type { Clip } from "../kit/clip.ts";
import { backIn, type Curve, sineOut } from "../kit/easing.ts";
import type { Tween } from "../kit/tween.ts";
import type { Game } from "../page/game.ts";

/** How far each button rises above the gear, in heights of the gear. */
const rises = { BtnCredit: 0.85, BtnInstruction: 1.6, BtnSound: 2.35 };
const length = 300;

interface SettingsFan {
  turn(): void;
  close(): void;
}

/** The gear's three buttons rise from behind it and go back. A press in between turns them round. */
export function settingsFan({ stage: { tweens } }: Game, title: Clip): SettingsFan {
  const gear = title.part("BtnSetting");
  const height = gear.track.bounds?.[3] ?? 0;
  const buttons = Object.entries(rises).map(([name, rise]) => ({ button: title.part(name), rise }));
  let slides: Tween[] = [];
  let isOpen = false;

  const slide = (goal: (rise: number) => number, curve: Curve) => {
    for (const running of slides) tweens.stop(running);
    slides = buttons.map(({ button, rise }) => tweens.start(button).to({ y: goal(rise) }, length, curve));
  };
  const show = (shown: boolean) => {
    for (const { button } of buttons) button.visible = shown;
  };
  const open = () => {
    isOpen = true;
    show(true);
    slide((rise) => gear.y - rise * height, sineOut);
  };
  const close = () => {
    if (!isOpen) return;
    isOpen = false;
    slide(() => gear.y, backIn);
    slides[slides.length - 1].call(() => show(false));
  };
  return { turn: () => (isOpen ? close() : open()), close };
}

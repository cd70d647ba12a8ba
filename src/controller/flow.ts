import type { Game } from "../page/game.ts";
import { page } from "../page/record.ts";
import { stopSound } from "../page/sound.ts";
import { setSound, silent } from "../page/volume.ts";
import { click, clickOnce, invite, press } from "./buttons.ts";
import { openLevel } from "./engine/open.ts";
import { type LevelUpPanel, openLevelUp } from "./level-up.ts";
import { levels } from "./levels/levels.ts";
import { decideMusic, playTitleMusic, playWinMusic, stopAllSounds, stopLaughs, stopOtherMusic } from "./music.ts";
import { getReady } from "./ready.ts";
import { openScreen, type ScreenPlan, type Standing } from "./screen.ts";
import { settingsFan } from "./settings-fan.ts";
import { resetCounters, resetS, resetScore, state } from "./state.ts";

/** From there Next leads to the win screen. */
const lastLevel = Object.keys(levels).length;

const rewardAdAfter = 10_000;
const interstitialAdAfter = 5000;

/** Which screen follows which. */
export class Flow {
  private readonly game: Game;
  /** The screen, or the level with what lies over it. */
  private standing: Standing[] = [];
  private panel?: LevelUpPanel;

  constructor(game: Game) {
    this.game = game;
  }

  /** The title. From here the game always begins with the first level. */
  createWelcome = (): void => {
    const { game } = this;
    resetScore();
    resetS();
    const { clip: title } = this.show({
      clip: "Welcome",
      taps: {
        BtnPlay: (button) => clickOnce(game, button, this.createLevelInstruction),
        BtnInstruction: (button) => click(game, button, () => this.showPage("InstructionScreen")),
        BtnCredit: (button) => click(game, button, () => this.showPage("CreditScreen")),
        BtnSound: (button) =>
          press(game, button, () => {
            page.isSound = !page.isSound;
            setSound(game.sounds);
            showSwitch();
          }),
        BtnSetting: (button) => {
          click(game, button);
          fan.turn();
        },
      },
      elsewhere: () => fan.close(),
    });
    const fan = settingsFan(game, title);
    const showSwitch = () => {
      const button = title.part("BtnSound");
      button.part("s1").visible = page.isSound;
      button.part("s2").visible = !page.isSound;
    };
    showSwitch();
    invite(game, title.part("BtnPlay"));
    getReady(game, "LevelInstruction", "Level1");
  };

  /** How to play, or the credits: back leads to the title. */
  private showPage(clip: "InstructionScreen" | "CreditScreen"): void {
    const BtnBack: ScreenPlan["taps"][string] = (button) => click(this.game, button, this.createWelcome);
    this.show({ clip, taps: { BtnBack } });
  }

  /** What the next level is about. Its music begins here. */
  private readonly createLevelInstruction = (): void => {
    this.show({
      clip: "LevelInstruction",
      frame: page.currentLevel - 1,
      taps: { BtnStart: (button) => clickOnce(this.game, button, this.startGame) },
    });
    stopAllSounds();
    stopOtherMusic();
    decideMusic();
    getReady(this.game, `Level${page.currentLevel}`);
  };

  private readonly startGame = (): void => {
    const { game } = this;
    this.clear();
    resetCounters();
    this.standing = [openLevel(game, page.currentLevel, this.showLevelUp)];
    game.clock.after(rewardAdAfter, () => page.loadAd("reward"));
    setSound(game.sounds);
  };

  /** A level is done. */
  private readonly showLevelUp = (): void => {
    const { game } = this;
    state.levelupDone = true;
    stopLaughs();
    stopSound(page.jumpSND);
    stopAllSounds();
    this.panel = openLevelUp(game, {
      BtnNext: {
        atOnce: () => void game.clock.after(interstitialAdAfter, () => page.loadAd("interstitial")),
        then: () => {
          page.currentLevel++;
          if (page.currentLevel > lastLevel) this.createWinScreen();
          else this.createLevelInstruction();
        },
      },
      BtnReplay: {
        atOnce: stopOtherMusic,
        then: () => {
          resetScore();
          decideMusic();
          this.startGame();
        },
      },
      BtnHome: {
        then: () => {
          playTitleMusic();
          this.createWelcome();
        },
      },
    });
    this.standing.push(this.panel);
    getReady(game, "LevelInstruction", `Level${page.currentLevel + 1}`);
  };

  private createWinScreen(): void {
    const { game } = this;
    stopAllSounds();
    playWinMusic();
    this.show({
      clip: "YouWinScreen",
      taps: {
        BtnPlayAgain: () => {
          playTitleMusic();
          if (page.isAdPlaying) game.sounds.volume = silent;
          this.createWelcome();
          page.showAd("interstitial");
        },
      },
    });
  }

  /** The child asked for the next level. */
  levelupLockUnlock = (): void => this.panel?.unlock();

  private show(plan: ScreenPlan) {
    this.clear();
    const screen = openScreen(this.game, plan);
    this.standing = [screen];
    setSound(this.game.sounds);
    return screen;
  }

  private clear(): void {
    stopLaughs();
    if (this.standing.length) page.dissolve();
    for (const one of this.standing) one.close();
    this.standing = [];
    this.panel = undefined;
    state.levelupDone = false;
  }
}

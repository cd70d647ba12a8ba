import "../../styles/page.css";
import { pageClock } from "../kit/clock.ts";
import { Sounds } from "../kit/sound.ts";
import { startTicker } from "../kit/ticker.ts";
import { type Recording, WebAudio } from "../kit/webaudio.ts";
import { findAdPlugin } from "../platform/ads.ts";
import { findBridge } from "../platform/bridge.ts";
import { browserFullScreen } from "../platform/fullscreen.ts";
import { guardPage } from "./guards.ts";
import { loadAssets, loadPicture } from "./load.ts";
import { PageView } from "./page-view.ts";
import { start } from "./start.ts";

const framesPerSecond = 24;

/** Some browsers have no audio, or are told to have none. The game can be played without. */
function openAudio(): WebAudio | undefined {
  try {
    return new WebAudio();
  } catch (why) {
    console.warn("The game has no sound in this browser:", why);
  }
}

const view = new PageView();
const audio = openAudio();
const sounds = new Sounds<Recording>(audio ?? { master: 1, start: () => ({ volume: 1, stop() {} }) });
audio?.unlockOn(window);
guardPage();

start({
  userAgent: navigator.userAgent,
  view,
  bridge: findBridge(),
  plugin: findAdPlugin(),
  fullScreen: browserFullScreen,
  clock: pageClock,
  sounds,
  loadPicture,
  load: () =>
    loadAssets({
      sounds,
      decode: audio && ((file) => audio.decode(file)),
      progress: (part) => view.showCount(`${Math.floor(part * 100)}%`),
    }),
  startTicker: (tick) => startTicker(framesPerSecond, tick),
});

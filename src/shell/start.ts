import { createClip, type World } from "../kit/clip.ts";
import type { Clock } from "../kit/clock.ts";
import type { Sounds } from "../kit/sound.ts";
import { Stage } from "../kit/stage.ts";
import { page } from "../page/record.ts";
import { playSound, useSounds } from "../page/sound.ts";
import { loud, setSound } from "../page/volume.ts";
import type { AdPlugin } from "../platform/ads.ts";
import type { PhoneBridge } from "../platform/bridge.ts";
import { Ads } from "./ads.ts";
import { hangCurtain } from "./curtain.ts";
import { recogniseDevice } from "./device.ts";
import { followPhone } from "./lifecycle.ts";
import type { Loaded } from "./load.ts";
import { watchPace } from "./pace.ts";
import { makeResponsive } from "./responsive.ts";
import { createTopBar, type TopBarNeeds } from "./topbar.ts";
import type { View } from "./view.ts";

const bridgeWakes = 1000;
const welcomeVolume = 0.2;

/** All that differs between a browser, a phone and a test. */
export interface Outside extends TopBarNeeds {
  userAgent: string;
  view: View;
  bridge: PhoneBridge;
  plugin: AdPlugin;
  clock: Clock;
  sounds: Sounds;
  load(): Promise<Loaded | undefined>;
  /** Calls the tick 24 times a second from now on. */
  startTicker(tick: (milliseconds: number) => void): void;
}

/** From the first sight of the page to the first tick: the phone is ready, the ads have answered, all is loaded. */
export function start(around: Outside): void {
  const { view, bridge, clock, sounds } = around;
  recogniseDevice(around.userAgent);
  useSounds(sounds);
  sounds.volume = loud;
  hangCurtain(view);
  const ads = new Ads({
    plugin: around.plugin,
    clock,
    connected: () => bridge.connection !== "none",
    adOver: () => setSound(sounds),
    loadAssets: async () => {
      const loaded = await around.load();
      if (loaded) begin(loaded, around).root.on("press", () => ads.noteTap());
    },
  });
  Object.assign(page, createTopBar(around), {
    loadAd: ads.loadAd.bind(ads),
    showAd: ads.showAd.bind(ads),
    dissolve: () => view.dissolve(),
    hideMouse: () => view.showMouse(false),
    showMouse: () => view.showMouse(true),
  });
  bridge.on("ready", () => {
    followPhone({ bridge, clock, sounds, ads });
    clock.after(bridge.device ? 0 : bridgeWakes, () => ads.initiatePlugin("kidozSDK"));
  });
}

function begin({ library, images, startController }: Loaded, around: Outside): Stage {
  const { view, clock, sounds } = around;
  const world: World = { library, images };
  const stage = new Stage(world);
  const root = createClip(world, "Lavendip_latest1");
  stage.root.add(root);
  page.startController = () => startController({ stage, root, world, clock, sounds });
  view.showStage();
  view.listen(stage.pointer);
  page.gameStarted = true;
  page.welcomeMSC = playSound("WelcomeSound", -1);
  if (page.welcomeMSC) page.welcomeMSC.volume = welcomeVolume;
  const keepPace = watchPace(clock, makeResponsive({ view, clock, sounds, stage }));
  around.startTicker((milliseconds) => {
    stage.tick(milliseconds);
    view.draw(stage);
    keepPace(milliseconds);
  });
  return stage;
}

import type { Clock } from "../kit/clock.ts";
import type { Sounds } from "../kit/sound.ts";
import { page } from "../page/record.ts";
import { setSound, silent } from "../page/volume.ts";
import type { PhoneBridge } from "../platform/bridge.ts";
import type { Ads } from "./ads.ts";

const bridgeWakes = 500;
const networkSettles = 5000;

interface Lifecycle {
  bridge: PhoneBridge;
  clock: Clock;
  sounds: Sounds;
  ads: Ads;
}

/** Answers the phone: another app comes and goes, the network is back. */
export function followPhone({ bridge, clock, sounds, ads }: Lifecycle): void {
  /** Calls off a return that the phone has not finished yet. */
  let stayAway = () => {};

  const onPause = () => {
    stayAway();
    page.active = false;
    sounds.volume = silent;
    if (page.gameStarted && !page.isAdPlaying && page.gameMode === "landscape") page.callPause();
  };

  const resume = () => {
    page.active = true;
    setSound(sounds);
  };

  const onResume = () => {
    if (!bridge.device) console.warn("The phone bridge seems not to be ready yet");
    stayAway = clock.after(bridge.device ? 0 : bridgeWakes, resume);
  };

  const onOnline = () => {
    if (!ads.isSDK) ads.initiatePlugin("kidozSDK");
    else if (ads.canRewardLoad) clock.after(networkSettles, () => ads.loadAd("reward"));
  };

  bridge.on("pause", onPause);
  bridge.on("resume", onResume);
  bridge.on("online", onOnline);
}

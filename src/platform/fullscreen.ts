export interface FullScreen {
  readonly available: boolean;
  request(): void;
  toggle(): void;
}

export const browserFullScreen: FullScreen = {
  get available() {
    return document.fullscreenEnabled === true;
  },
  // A browser may refuse either; the game goes on as it is.
  request() {
    document.documentElement.requestFullscreen().catch(() => {});
  },
  toggle() {
    if (document.fullscreenElement) document.exitFullscreen().catch(() => {});
    else this.request();
  },
};

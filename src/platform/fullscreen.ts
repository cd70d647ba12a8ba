export interface FullScreen {
  readonly available: boolean;
  request(): void;
  toggle(): void;
}

export const browserFullScreen: FullScreen = {
  get available() {
    return document.fullscreenEnabled === true;
  },
  request() {
    // A browser may refuse; the game goes on in its window.
    document.documentElement.requestFullscreen().catch(() => {});
  },
  toggle() {
    if (document.fullscreenElement) void document.exitFullscreen();
    else this.request();
  },
};

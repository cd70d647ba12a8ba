import { beforeEach, expect, test, vi } from "vitest";
import { createClip } from "../kit/clip.ts";
import { clip, layer } from "../kit/definition.ts";
import { Library } from "../kit/library.ts";
import { page } from "../page/record.ts";
import { surroundings, topBarButtons } from "../page/surroundings.ts";
import { createTopBar } from "./topbar.ts";

function screenWithTopBar() {
  const library = new Library();
  library.add("icon", clip({}));
  library.add("button", clip({ layers: ["fullScreen1", "fullScreen2"].map((name) => layer("icon", { name })) }));
  library.add("screen", clip({ layers: topBarButtons.map((name) => layer("button", { name })) }));
  const fullScreen = { available: true, request: vi.fn(), toggle: vi.fn() };
  const loadPicture = vi.fn(async () => ({ width: 152, height: 148 }) as HTMLImageElement);
  const screen = createClip({ library, images: {} }, "screen");
  page.currentScreen = screen;
  return { screen, fullScreen, loadPicture, bar: createTopBar({ fullScreen, loadPicture }) };
}

beforeEach(() => void Object.assign(page, surroundings));

test("only the games' logo is seen, and no tap leads out of the game", async () => {
  const { screen, bar, loadPicture } = screenWithTopBar();
  bar.allBtnName();
  bar.toogleFullScreenBtn();
  bar.allBtnName();
  await new Promise(setImmediate);
  const buttons = topBarButtons.map((name) => screen.part(name));
  expect(buttons.map(({ name }) => name)).toEqual(topBarButtons);
  expect(buttons.filter(({ visible }) => visible).map(({ name }) => name)).toEqual(["BtnQVG"]);
  expect(buttons.filter(({ takesTaps }) => takesTaps)).toEqual([]);
  // Dressed twice, the title still has each icon once.
  expect(loadPicture).toHaveBeenCalledTimes(2);
  expect(screen.part("BtnFacebook").children).toHaveLength(3);
});

test("full screen is toggled with its icon in a browser, and only asked for on a phone", () => {
  const { screen, bar, fullScreen } = screenWithTopBar();
  const faces = () => ["fullScreen1", "fullScreen2"].map((name) => screen.part("fullScreenBtn").part(name).visible);
  bar.toogleFullScreenBtn();
  expect(faces()).toEqual([true, false]);
  bar.allBtnLinks("fullScreenBtn");
  expect(faces()).toEqual([false, true]);
  bar.allBtnLinks("BtnQVG");
  expect(fullScreen.toggle).toHaveBeenCalledOnce();
  page.isMobile = true;
  bar.allBtnLinks("fullScreenBtn");
  expect(fullScreen.request).toHaveBeenCalledOnce();
});

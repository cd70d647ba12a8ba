import { existsSync } from "node:fs";
import { tmpdir } from "node:os";
import sparticuz from "@sparticuz/chromium";
import { type Browser, chromium, type LaunchOptions } from "playwright-core";

/** The package's own Chromium runs on Linux with an x64 processor only; elsewhere an installed browser serves. */
async function candidates(): Promise<LaunchOptions[]> {
  const installed = [{ channel: "chrome" }, { channel: "msedge" }, { channel: "chromium" }];
  const named = process.env.CHROMIUM_PATH;
  if (named) return [{ executablePath: named }];
  if (process.platform !== "linux" || process.arch !== "x64") return installed;
  const executablePath = await sparticuz.executablePath();
  // In one process the whole browser would end with the first page that is closed.
  const args = sparticuz.args.filter((arg) => arg !== "--single-process" && arg !== "--no-zygote");
  return existsSync(executablePath) ? [{ executablePath, args }, ...installed] : installed;
}

/** Starts a headless Chromium or Chrome for tools and tests. */
export async function launchBrowser(): Promise<Browser> {
  const failures: string[] = [];
  for (const options of await candidates()) {
    try {
      return await chromium.launch({ ...options, headless: true });
    } catch (error) {
      failures.push(String(error).split("\n")[0]);
      const { executablePath: file } = options;
      // Nobody unpacks it again while the file is there.
      if (file?.startsWith(tmpdir()))
        failures.push(`Perhaps it was not unpacked to its end: delete ${file} and try again.`);
    }
  }
  throw new Error(
    `No Chromium or Chrome starts here. Install Google Chrome, or name a browser's program in CHROMIUM_PATH.\n${failures.join("\n")}`,
  );
}

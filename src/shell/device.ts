import { page } from "../page/record.ts";

/** Tells phones and tablets from everything else by what the browser says of itself. */
export function recogniseDevice(userAgent: string): void {
  page.isMobile = /iphone|ipad|ipod|android/i.test(userAgent);
  page.detectDevice = "windows";
  if (/android/i.test(userAgent)) page.detectDevice = "Android";
  // Some browsers of Windows phones call themselves an iPhone too.
  if (/iPad|iPhone|iPod/.test(userAgent) && !/IEMobile|Windows Phone/.test(userAgent)) page.detectDevice = "IOS";
}

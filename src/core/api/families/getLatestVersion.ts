import { checkVersionInRange } from '@/core/device/appVersion';
import { config } from '@/core/settings/config';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { isIOS } from '@/platform/os';

export type LatestVersion = { latestVersion: string; isUpdateAvailable: boolean };

/** How the pages of the two app stores write an app's version. */
const VERSION = /(?:\[\[\["|Version )(\d+\.\d+\.\d+)/;

/** What the app store offers, read from the app's page there. */
export async function getLatestVersion(): Promise<LatestVersion> {
  const page = await fetch(
    isIOS() ? config.VANTU_APPLE_APP_STORE_URL : config.VANTU_GOOGLE_PLAY_STORE_URL,
  );
  const latestVersion = page.ok ? VERSION.exec(await page.text())?.[1] : undefined;
  if (!latestVersion) throw new Error("The app store's page names no version");
  const installed = getAppVersionNumber();
  const isUpdateAvailable =
    latestVersion !== installed &&
    checkVersionInRange({ currentVersion: latestVersion, minVersion: installed });
  return { latestVersion, isUpdateAvailable };
}

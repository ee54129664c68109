import type { Page } from '@playwright/test';
import type { TestedApp } from './TestedApp.ts';

/** Opens the gallery of the design system at one group of components. */
export const openGallery = (app: TestedApp, group: string) => app.open(`/?gallery=${group}`);

/** The tab would otherwise keep showing the gallery. */
export async function leaveGallery(app: TestedApp, page: Page) {
  await page.evaluate(() => sessionStorage.removeItem('launch-arguments'));
  await app.open();
}

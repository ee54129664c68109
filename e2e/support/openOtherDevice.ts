import type { Browser, Page } from '@playwright/test';
import { makeOldest } from './oldestBrowser.ts';
import { type Situation, signIn } from './signIn.ts';
import { TestedApp } from './TestedApp.ts';

/** The app as the same customer has it open on another device. */
export async function openOtherDevice(browser: Browser, who: Situation): Promise<Page> {
  const context = await browser.newContext();
  await makeOldest(context);
  const page = await context.newPage();
  await page.routeWebSocket(/\/hot$/, () => {});
  await new TestedApp(page).open();
  await signIn(page, who);
  return page;
}

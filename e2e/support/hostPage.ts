import type { Page } from '@playwright/test';
import { appAddress } from '../../scripts/support/appAddress.ts';
import { appUrl, standInUrl } from './appUrl.ts';

export type HostPageOptions = {
  /** The partner's page leaves the app where it is after it heard how the visit ended. */
  keep?: boolean;
  /** The test plays the firms behind partners' own software. */
  partners?: 'real';
};

/** Opens the partner's page, which holds the app in a frame, at a link. */
export async function openInHostPage(
  page: Page,
  link: string,
  { keep, partners }: HostPageOptions = {},
) {
  const { origin, searchParams } = new URL(appUrl());
  const app = appAddress(new URL(link, origin).href, {
    ...Object.fromEntries(searchParams),
    platform: 'web',
    ...(partners && { partners }),
  });
  const host = new URL('/websites/www.grovane.example/checkout', standInUrl());
  host.searchParams.set('app', app);
  if (keep) host.searchParams.set('keep', 'true');
  await page.goto(host.href);
  return page.frameLocator('iframe');
}

/** What the partner's page heard of the visit. */
export const heardByPartner = async (page: Page) => {
  // By their roles, Playwright finds them only where the page has all of a new browser.
  const items = page.getByLabel('What the app said').locator('li');
  const messages = await items.allTextContents();
  return messages.map((message) => JSON.parse(message).properties);
};

import type { Page } from '@playwright/test';

const showPage = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** The customer looks at another tab or app. */
export const leavePage = (page: Page) => showPage(page, 'hidden');

export const returnToPage = (page: Page) => showPage(page, 'visible');

export async function comeBack(page: Page) {
  await leavePage(page);
  await returnToPage(page);
}

import type { Page } from '@playwright/test';

export const sheet = (page: Page) => page.getByRole('dialog').filter({ visible: true });
export const sourcePocket = (page: Page) => page.getByTestId('transfer-money-pocket');

export async function typeAmount(page: Page, amount: string) {
  for (const key of amount) await page.getByTestId(`transfer-money-keypad-${key}`).click();
}

/** Opens the sheet, and picks the account on its first page or behind one of its speeds. */
export async function chooseDestination(page: Page, name: RegExp, speed?: 'card' | 'bank') {
  await page.getByTestId('transfer-money-continue').click();
  if (speed) await page.getByTestId(`transfer-speed-${speed}`).click();
  await page.getByRole('radio', { name }).click();
}

/** Waits for the error modal to say this, and closes it. Until it is gone it keeps the keyboard. */
export async function acknowledge(page: Page, text: string | RegExp) {
  const modal = page.getByRole('dialog').filter({ hasText: text });
  await modal.getByRole('button', { name: 'OK' }).click();
  await modal.waitFor({ state: 'hidden' });
}

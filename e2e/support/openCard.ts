import type { Page } from '@playwright/test';

/** Opens the debit card from home, by the checking account's header. */
export async function openCard(page: Page) {
  for (const name of [/Total balance/, 'Your card']) {
    await page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
  }
}

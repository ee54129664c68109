import type { Page } from '@playwright/test';

/** The round button of the tab bar. */
export const menuButton = (page: Page) => page.getByTestId('cash-control-fab-button');

/** Opens the menu that moves money, and in it the item whose name begins so. */
export async function openMenuItem(page: Page, name: string) {
  await menuButton(page).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: new RegExp(`^${name}`) })
    .click();
}

import { expect, type Page } from '@playwright/test';

/** Chooses a PIN on the card processor's page. */
export async function savePin(page: Page) {
  const pinPage = page.frameLocator('[data-testid=pin-page]');
  await pinPage.getByLabel('New PIN').waitFor();
  // The loader lies over the frame, which a click into it doesn't notice.
  await expect(page.getByTestId('fullscreen-loader-backdrop')).toHaveCount(0);
  await pinPage.getByLabel('New PIN').fill('1357');
  await pinPage.getByRole('button', { name: 'Save PIN' }).click();
}

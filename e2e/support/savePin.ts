import { expect, type Page } from '@playwright/test';

/** Chooses a PIN on the card processor's page. */
export async function savePin(page: Page) {
  const save = page
    .frameLocator('[data-testid=pin-page]')
    .getByRole('button', { name: 'Save PIN' });
  await save.waitFor();
  // The loader lies over the frame, which a click into it doesn't notice.
  await expect(page.getByTestId('fullscreen-loader-backdrop')).toHaveCount(0);
  await save.click();
}

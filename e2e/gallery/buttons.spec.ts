/*
 * Counts the presses of a gallery button to show that mouse, Enter and Space each work once and
 * that disabled or loading buttons ignore clicks.
 */
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test('a button works by mouse and key, but not while it loads or is disabled', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Buttons');
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Space');
  await expect(page.getByText('pressed 3 times')).toBeVisible();

  // Playwright would wait for a disabled button to become enabled; forcing sends the click anyway.
  await page.getByTestId('button-disabled').click({ force: true });
  await page.getByTestId('button-loading').click({ force: true });
  await expect(page.getByText('pressed 3 times')).toBeVisible();
});

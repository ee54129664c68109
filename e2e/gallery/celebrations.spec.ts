/*
 * Drives the gallery's celebrations page in a browser, once with motion allowed and once without
 * asking for it. The first case is a chain: two celebrations are raised by one press, and the
 * second dialog is looked for after the first was answered, while a text on the page records how
 * each was left. The second case opens a single celebration in a low window and expects its
 * buttons but no confetti drawing.
 */
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

/** Dialog and confetti are drawn by code that comes late. */
const LOADED = { timeout: 20_000 };

test('celebrations come one after the other and let the customer go on', async ({ app, page }) => {
  // The confetti svg is expected here, so motion has to be allowed before the page opens.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openGallery(app, 'Celebrations');
  const both = page.getByRole('button', { name: 'both at once' });
  await both.click();
  const bonus = page.getByRole('dialog', { name: 'You’ve earned 2,500 points' });
  await expect(bonus).toHaveAccessibleDescription(/welcome bonus/, LOADED);
  await expect(bonus.locator('svg[viewBox="0 0 412 915"]')).toBeAttached(LOADED);
  await bonus.getByRole('button', { name: 'Not now' }).click();
  await expect(page.getByTestId('celebration-choice')).toHaveText('link button');

  const transfer = page.getByRole('dialog', { name: 'Your first transfer abroad' });
  await expect(transfer.getByRole('heading')).toBeFocused();
  const cross = await transfer.getByTestId('abroad-close-icon').boundingBox();
  const title = await transfer.getByRole('heading').boundingBox();
  // One pixel of overlap is let through: a cross at 16 that is 24 high lets the title start at 39.
  expect(title?.y, 'the title begins below the cross').toBeGreaterThanOrEqual(
    (cross?.y ?? 0) + (cross?.height ?? 0) - 1,
  );
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('celebration-choice')).toHaveText('closed');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(both).toBeFocused();
});

test('a celebration is at rest for people who asked for less motion', async ({ app, page }) => {
  await page.setViewportSize({ width: 360, height: 400 });
  await openGallery(app, 'Celebrations');
  await page.getByRole('button', { name: 'with confetti', exact: true }).click();
  const bonus = page.getByRole('dialog', { name: 'You’ve earned 2,500 points' });
  await expect(bonus.getByRole('button', { name: 'Close' })).toBeInViewport(LOADED);
  await bonus.getByRole('button', { name: 'Not now' }).scrollIntoViewIfNeeded();
  await expect(bonus.getByRole('button', { name: 'Not now' })).toBeInViewport({ ratio: 1 });
  // A count of zero would also hold before the dialog exists, so it comes after its buttons were
  // seen.
  await expect(bonus.locator('svg[viewBox="0 0 412 915"]')).toHaveCount(0);
});

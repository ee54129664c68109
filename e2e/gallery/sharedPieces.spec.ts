import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test('a screen with pages keeps its tabs in view, and each page starts at its top', async ({
  app,
  page,
}) => {
  await openGallery(app, 'SharedPieces');
  await page.getByText('Screen with pages').click();
  await page.getByText('Saved 30').scrollIntoViewIfNeeded();
  await expect(page.getByRole('tab', { name: 'Save' })).toBeInViewport();
  await page.getByRole('tab', { name: 'Spend' }).press('Enter');
  await expect(page.getByText('Spent 1', { exact: true })).toBeInViewport();
  await expect(page.getByText('Saved 1', { exact: true })).toBeHidden();
});

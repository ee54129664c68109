import { drag } from '../support/drag.ts';
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test.use({ hasTouch: true });

test('a list fetches one more page at its end, and all anew when pulled down', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Layouts');
  await page.getByText('Endless list').click();
  const state = page.getByTestId('endless-list-state');
  await expect(state).toHaveText('Pages: 1, refreshed: 0');

  await page.getByText('Row 20', { exact: true }).scrollIntoViewIfNeeded();
  await expect(state).toHaveText('Pages: 2, refreshed: 0');
  await page.getByText('Row 40', { exact: true }).scrollIntoViewIfNeeded();
  await page.getByText('Row 1', { exact: true }).scrollIntoViewIfNeeded();
  await expect(state).toHaveText('Pages: 2, refreshed: 0');

  await drag(page, 200, 280);
  await expect(state).toHaveText('Pages: 2, refreshed: 0');
  await drag(page, 200, 400);
  await expect(state).toHaveText('Pages: 1, refreshed: 1');
});

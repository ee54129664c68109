/*
 * Checks two properties of the gallery's scrolling layouts: an endless list that adds pages at its
 * end and starts over when pulled down, and the tab stop of an area that scrolls. The list's
 * progress is read from a text with its pages and refreshes.
 */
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
  // Going to the last row and back neither adds a third page nor refreshes.
  await expect(state).toHaveText('Pages: 2, refreshed: 0');

  // A short pull lets go without a refresh. The longer one refreshes, which also drops the list
  // back to its first page.
  await drag(page, 200, 280);
  await expect(state).toHaveText('Pages: 2, refreshed: 0');
  await drag(page, 200, 400);
  await expect(state).toHaveText('Pages: 1, refreshed: 1');
});

test('an area that scrolls stops the Tab key only where nothing in it does, and has a name then', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Layouts');
  // On the ancestor axis, [1] is the nearest div with a tabindex.
  const areaAround = (text: string) =>
    page.getByText(text, { exact: true }).locator('xpath=ancestor::div[@tabindex][1]');
  await page.getByText('Endless list').waitFor();
  const size = page.viewportSize() ?? { width: 412, height: 915 };
  // At this height the entries no longer fit, so their area scrolls. They can be focused
  // themselves, so the area isn't a stop.
  await page.setViewportSize({ ...size, height: 120 });
  await page.keyboard.press('Tab');
  await expect(areaAround('Endless list')).toHaveAttribute('tabindex', '-1');
  await page.setViewportSize(size);
  await page.getByText('Endless list').click();
  await page.getByText('Row 20', { exact: true }).waitFor();
  await page.keyboard.press('Tab');
  await expect(areaAround('Row 1')).toHaveAttribute('tabindex', '0');
  await expect(areaAround('Row 1')).toHaveAccessibleName(/./);
});

/*
 * Scrolls a paged list to its end again and again and counts its requests, up to a page that fails
 * and is then asked for by hand.
 */
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test('a list asks for one page at a time, and stops where one fails', async ({ app, page }) => {
  await openGallery(app, 'Lists');
  await page.getByText('Pages', { exact: true }).click();
  const list = page.getByTestId('purchases');
  const scrollToEnd = () =>
    list.evaluate((element) => {
      element.scrollTop = element.scrollHeight;
    });
  const requests = (count: number) => list.getByText(`requests: ${count}`);

  await expect(page.getByTestId('purchase-20')).toBeAttached();
  await expect(requests(1)).toBeAttached();
  await scrollToEnd();
  await page.getByTestId('purchase-40').waitFor();
  await scrollToEnd();
  await expect(requests(2)).toBeAttached();

  const retry = page.getByTestId('failed-page-button');
  await retry.waitFor();
  // Scrolling must not repeat the failed request: after 2.5 seconds there are still three, and the
  // button brings row 60.
  await scrollToEnd();
  await page.waitForTimeout(2500);
  await expect(requests(3)).toBeAttached();
  await retry.click();
  await expect(page.getByTestId('purchase-60')).toBeAttached();
});

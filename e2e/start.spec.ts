import { expect, test } from './support/test.ts';

test('the app opens', async ({ app, page }) => {
  await app.open();
  await expect(page.locator('#root')).not.toBeEmpty();
});

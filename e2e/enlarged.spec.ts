import { cutTexts } from './support/cutTexts.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

/** Pages with figures or pictures beside words, and what shows that each is there. */
const PAGES = [
  ['spend', /^Money out .* this month/],
  ['credit-builder/how-it-works', 'Saved so far'],
  ['pay-later/purchase-power', 'Start shopping'],
  ['banking/billpay', 'Springdale Water'],
] as const;

test('who enlarges the page to twice its size reads every word', async ({ app, page }) => {
  await page.setViewportSize({ width: 206, height: 457 });
  await app.open();
  await signIn(page, 'everything');
  for (const [path, text] of PAGES) {
    await page.evaluate(
      (link) => window.postMessage({ link }),
      `https://link.tamlo.example/link/${path}`,
    );
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    await expect.poll(() => cutTexts(page), path).toEqual([]);
  }

  // Its header names the biller and the account there.
  await page.getByRole('button', { name: /^Springdale Water/ }).click();
  await expect(page.getByText('Amount to pay')).toBeVisible();
  await expect.poll(() => cutTexts(page)).toEqual([]);
});

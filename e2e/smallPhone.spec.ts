import { cutTexts } from './support/cutTexts.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('on a small phone a long word stays within its card, and large amounts are whole', async ({
  app,
  page,
  standIn,
}) => {
  const merchant = 'HarborStreetMarketAndDelicatessen.example';
  await standIn.changeCreditCard(demoCustomer('everything').phone, {
    account: {
      credit_limit: 50_000,
      total_balance: 23_456.78,
      statement: { statement_balance: 12_345.67, minimum_due: 1234.56 },
    },
    purchase: { merchant, amount: 20 },
  });
  await page.setViewportSize({ width: 320, height: 640 });
  await app.open();
  await signIn(page, 'everything');
  await expect(page.getByText(merchant)).toBeVisible();
  await expect.poll(() => cutTexts(page)).toEqual([]);

  await page.getByTestId('credit-card-card').click();
  await page.getByRole('button', { name: 'Make a payment' }).click();
  await expect(page.getByRole('radio', { name: /^\$12,345\.67/ })).toBeVisible();
  await expect.poll(() => cutTexts(page)).toEqual([]);
});

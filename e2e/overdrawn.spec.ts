import { chooseSourceOf } from './support/addMoney.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('money that ends an overdraft gives back at once what the bank withheld', async ({
  app,
  page,
}) => {
  const warning = page.getByTestId('balance-feature-unusual-activity');
  await app.open();
  await signIn(page, 'out of money');
  await warning.getByRole('button', { name: 'Learn more' }).click();
  await expect(page.getByRole('dialog')).toContainText('Send to people');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).last().click();

  await page.getByRole('button', { name: 'Add money' }).click();
  await chooseSourceOf(page, '300');
  await page.getByRole('radio', { name: /Fairway/ }).click();
  await page.getByRole('button', { name: 'Add $300' }).click();
  await expect(page.getByTestId('total-balance')).toContainText('$120.40');
  await expect(warning).toHaveCount(0);
  await openMenuItem(page, 'Send to people');
  await expect(page.getByText('Send money to friends and family')).toBeVisible();
});

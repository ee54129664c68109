import type { Page } from '@playwright/test';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const takeover = (page: Page) => page.getByTestId('delinquent-loan-takeover');
const close = (page: Page) =>
  page.getByRole('button', { name: 'Close' }).filter({ visible: true }).click();

test('a late payment is told of before anything else, until the customer closes it', async ({
  app,
  page,
}) => {
  const { phone, passcode } = demoCustomer('overdue loan');
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await takeover(page).waitFor();
  await expect(takeover(page)).toContainText('Wexford Appliances');
  await page.getByRole('button', { name: 'Learn more' }).click();
  await expect(page.getByTestId('delinquent-loan-learn-more')).toBeVisible();
  await close(page);
  await expect(takeover(page)).toBeVisible();
  await close(page);
  await expect(page.getByTestId('total-balance')).toBeVisible();

  await page.reload();
  await page.getByTestId('total-balance').waitFor();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(takeover(page)).toHaveCount(0);
});

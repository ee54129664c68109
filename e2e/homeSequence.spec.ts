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

test('points are told of only once the late payment was closed', async ({ app, page, standIn }) => {
  const { phone, passcode } = demoCustomer('overdue loan');
  const toast = page.getByText('Points earned: 320');
  await standIn.setFlags({ 'user-can-view-points': true });
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await takeover(page).waitFor();
  const pathsAsked = async () => (await standIn.requests()).map(({ path }) => path);
  await expect.poll(pathsAsked).toContainEqual(expect.stringMatching(/ledger\/summary$/));
  await expect(toast).toHaveCount(0);
  await close(page);
  await expect(toast).toBeVisible();
});

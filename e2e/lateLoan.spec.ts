import type { Page } from '@playwright/test';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const DAY_MS = 24 * 60 * 60 * 1000;

const takeover = (page: Page) => page.getByTestId('delinquent-loan-takeover');
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

test('a late payment is told of until that is closed, again at the next level, and paid from there', async ({
  app,
  page,
  standIn,
}) => {
  const { phone, passcode } = demoCustomer('overdue loan');
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await expect(takeover(page)).toContainText('Your payment is a week late');
  // Who has only looked away is told again.
  await page.goBack();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await page.reload();
  await takeover(page).waitFor();
  await button(page, 'Close').click();
  await page.reload();
  await page.getByTestId('loans-card').waitFor();
  await expect(takeover(page)).toHaveCount(0);

  await standIn.moveClock({ advanceMs: 5 * DAY_MS });
  await page.reload();
  await expect(takeover(page)).toContainText('Your payment is two weeks late');
  await button(page, 'Learn more').click();
  await button(page, 'Pay now').click();
  await button(page, /^Pay \$/).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(takeover(page)).toHaveCount(0);

  await standIn.moveClock({ advanceMs: 50 * DAY_MS });
  await page.reload();
  await expect(takeover(page)).toContainText('Your payment is seven weeks late');
});

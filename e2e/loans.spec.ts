import type { Page } from '@playwright/test';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const LOANS = '/zarrow/*/loan-pockets';

async function openLoans(page: Page) {
  await page.getByTestId('loans-card-balance').click();
  await page.getByTestId('loan-screen').waitFor();
}

const openTab = (page: Page, name: string) =>
  page.getByRole('tab', { name }).filter({ visible: true }).click();

test('loans tell what is late, what is due and what is paid off', async ({
  app,
  page,
  standIn,
}) => {
  // The alert about the late loan would come first.
  await standIn.changeBanking(demoCustomer('overdue loan').phone, {
    features: { show_pos_loan_dpd_interstitial_alert: 'UNAVAILABLE' },
  });
  await app.open();
  await signIn(page, 'overdue loan');
  await page.getByTestId('loans-card').waitFor();
  await expect(page.getByTestId('loans-card')).toContainText(/Late since \w+ \d+/);
  await openLoans(page);
  const screen = page.getByTestId('loan-screen-content');
  await expect(screen).toContainText('$382.25');
  await expect(screen).toContainText('Northpeak Outfitters');
  await expect(screen).toContainText('$28.75 · Due in 2 days');
  await expect(screen).toContainText('9 days past due');
  await expect(screen).not.toContainText('Greenrow Garden');

  await openTab(page, 'Completed');
  await expect(screen).toContainText('Greenrow Garden');
  await expect(screen).toContainText('Paid off');
  await expect(screen).not.toContainText('past due');
});

test('customers without a loan are told so, and that none is completed', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: LOANS, status: 200, body: [] });
  await app.open();
  await signIn(page, 'overdue loan');
  await openLoans(page);
  await expect(page.getByTestId('pos-loan-empty-state-header')).toHaveText('You’re all paid up');
  await openTab(page, 'Completed');
  await expect(page.getByText('No completed loans yet')).toBeVisible();
});

test('loans that can’t be fetched can be asked for again', async ({ app, page, standIn }) => {
  await standIn.fail({ path: LOANS, status: 403 });
  await app.open();
  await signIn(page, 'overdue loan');
  const failed = page.getByTestId('loans-card-error');
  await expect(failed).toContainText('Your money is safe');
  await tryAgain(standIn, failed.getByRole('button', { name: 'Try again' }));
  await expect(page.getByTestId('loans-card')).toContainText('$382.25');
});

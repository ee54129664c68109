import type { Page } from '@playwright/test';
import { addDays, format } from 'date-fns';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, chooseSourceOf, commandsSent } from './support/addMoney.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { acknowledge, chooseDestination, sheet, typeAmount } from './support/transferMoney.ts';

const LIST = '/zarrow/banking/recurring-transfers';
const BETWEEN_POCKETS = 'TRANSFER_FUNDS_OWNED_POCKET_RECURRING';

const row = (page: Page, name: RegExp) =>
  page.getByTestId('recurring-transfers-list').getByRole('button', { name });
const setUp = (page: Page) => page.getByRole('button', { name: 'Set up recurring transfer' });
const goOn = (page: Page) => sheet(page).getByRole('button', { name: 'Continue' });

async function startNew(page: Page, type: string) {
  await page.getByRole('button', { name: 'New recurring transfer' }).click();
  await page
    .getByRole('dialog', { name: 'Choose a type' })
    .getByRole('button', { name: new RegExp(`^${type}`) })
    .click();
}

async function chooseFrequency(page: Page, name: string) {
  await page.getByRole('button', { name: /^How often/ }).click();
  await page.getByRole('radio', { name }).click();
}

async function cancel(page: Page) {
  await page.getByRole('button', { name: 'Cancel recurring transfer' }).click();
  await page.getByRole('button', { name: 'Yes, cancel it' }).click();
}

test.beforeEach(({ app }) => app.open());

test('a weekly transfer from tomorrow on is set up once, listed, and canceled', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to cancel recurring transfer/);
  await signIn(page, 'everything');
  await page.setViewportSize({ width: 360, height: 640 });
  await openMenuItem(page, 'Recurring transfers');
  await startNew(page, 'Transfer money');
  await typeAmount(page, '15');
  await chooseDestination(page, /New bike/);
  await goOn(page).dblclick();
  await chooseFrequency(page, 'Every week');
  await page.getByRole('button', { name: /^First transfer/ }).click();
  const tomorrow = addDays(new Date(), 1);
  if (tomorrow.getDate() === 1) await page.getByRole('button', { name: 'Next month' }).click();
  await page.getByTestId(`recurring-calendar-${format(tomorrow, 'yyyy-MM-dd')}`).click();
  await expect(sheet(page)).toContainText(/\$15\.00.*Checking.*New bike.*Every week.*Tomorrow/);
  await expect(page.getByRole('button', { name: /^First transfer/ })).toBeInViewport();
  expect(await accessibilityFaults(page)).toEqual([]);
  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await setUp(page).click();
  await row(page, /To New bike.*Every week.*\$15\.00/).click();
  expect(await commandsSent(standIn, BETWEEN_POCKETS)).toMatchObject([
    {
      amount: 15,
      frequency: 'WEEKLY',
      first_transfer_date: expect.stringContaining(format(tomorrow, "yyyy-MM-dd'T'12:00:00")),
    },
  ]);

  await standIn.fail({ path: BANKING_COMMAND, status: 422, body: {}, times: 1 });
  await cancel(page);
  await acknowledge(page, 'We couldn’t update your recurring transfers');
  await expect(page.getByTestId('recurring-transfer-facts')).toContainText('Next transferTomorrow');

  await standIn.fail({ path: LIST, status: 400, body: {}, times: 2 });
  await cancel(page);
  await page.getByText('Recurring transfer canceled').first().waitFor();
  await expect(row(page, /To Holiday/)).toBeVisible();
  await expect(row(page, /To New bike/)).toHaveCount(0);
});

test('more than the account holds can wait for a paycheck, but can’t start today', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'checking only');
  await openMenuItem(page, 'Recurring transfers');
  await page.getByRole('button', { name: /^Save without/ }).click();
  await typeAmount(page, '1500');
  await chooseDestination(page, /Savings/);
  await goOn(page).click();
  await setUp(page).click();
  await acknowledge(page, 'more than this account holds');

  await page.getByRole('button', { name: 'Continue' }).click();
  await goOn(page).click();
  await chooseFrequency(page, 'With each direct deposit');
  await setUp(page).click();
  await row(page, /With each direct deposit/).click();
  await expect(page.getByText('Your next direct deposit')).toBeVisible();
  expect(await commandsSent(standIn, BETWEEN_POCKETS)).toHaveLength(1);
});

test('money from a bank can come in on the last day of each month, but not with a paycheck', async ({
  page,
  standIn,
}) => {
  await standIn.changeBanking(demoCustomer('overdue loan').phone, {
    features: { show_pos_loan_dpd_interstitial_alert: 'UNAVAILABLE' },
  });
  await signIn(page, 'overdue loan');
  await standIn.fail({ path: LIST, status: 400, body: {}, times: 1 });
  await openMenuItem(page, 'Recurring transfers');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('No recurring transfers yet')).toBeVisible();

  await startNew(page, 'Add money');
  await chooseSourceOf(page, '60');
  await goOn(page).click();
  await page.getByRole('button', { name: /^How often/ }).click();
  await expect(page.getByRole('radio').last()).toHaveText('Last day of the month');
  await page.getByRole('radio').last().click();
  await setUp(page).click();
  await row(page, /From Fairway.*Last day of the month.*\$60\.00/).waitFor();
});

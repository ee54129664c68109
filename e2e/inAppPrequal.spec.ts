import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { openInHostPage } from './support/hostPage.ts';
import { field, press } from './support/openCheckout.ts';
import { proveShopper } from './support/posLoan.ts';
import { demoCustomer, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const DISCOVER = '/link/pos-loan/in-app-prequal/discover';
const ORDER = 'loan-450';
const { phone, passcode } = demoCustomer('checking only');

const follow = (page: Page, path: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example${path}`,
  );

const isShown = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name }).filter({ visible: true })).toBeVisible();

test('a customer learns how much they could borrow, and what any part of it would cost', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  await app.open();
  await signIn(page, 'checking only');
  // Whoever only asks doesn't apply for the order that they had come with.
  await follow(page, `/link/onboarding?partner=GROVANE_SHOPPER_POS_LOAN&loanId=${ORDER}`);
  await expect(page.getByRole('button', { name: 'Agree and continue' })).toBeVisible();
  await follow(page, DISCOVER);
  await press(page, 'Continue');
  await isShown(page, 'Check what you could borrow');
  await press(page, 'Agree and continue');
  await isShown(page, 'You’re prequalified for $2,000');
  const applications = (await standIn.requests())
    .map(({ body }) => body as { command_name?: string; pos_loan_id?: string } | undefined)
    .filter((body) => body?.command_name === 'SUBMIT_POS_LOAN');
  expect(applications).toHaveLength(1);
  expect(applications[0]?.pos_loan_id).not.toBe(ORDER);
  await expect(page.getByText('$500.00 a month, 3 times')).toBeVisible();

  const amount = field(page, 'If you borrow');
  await amount.focus();
  await amount.fill('1200');
  await expect(page.getByText('$300.00 a month, 3 times')).toBeVisible();

  // Without offers for it, an amount gives way to the one whose offers are known.
  await standIn.fail({ path: '*/offers', status: 500 });
  app.expectError(/500/);
  await amount.focus();
  await amount.fill('1600');
  await press(page, 'OK');
  await expect(amount).toHaveValue('1200');
  await expect(page.getByText('$300.00 a month, 3 times')).toBeVisible();
  await standIn.endFaults();

  await press(page, 'Continue');
  await isShown(page, 'You could spend up to $2,000');
  expect(await accessibilityFaults(page)).toEqual([]);
  await press(page, 'See what it would cost');
  await expect(page.getByText('$500.00 a month, 3 times')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await page.getByRole('button', { name: 'Close' }).filter({ visible: true }).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('the lender asks some for their income, and decides by it', async ({
  app,
  page,
  context,
  standIn,
}) => {
  await standIn.changeProfile(phone, { last_four_ssn: '0018' });
  await app.open();
  await signIn(page, 'checking only');
  await app.open(DISCOVER);
  await press(page, 'Continue');
  await isShown(page, 'Check what you could borrow');
  // Whoever only asks has submitted no application that could have failed.
  await context.setOffline(true);
  await press(page, 'Agree and continue');
  await expect(page.getByRole('dialog', { name: 'You’re offline' })).toBeVisible();
  await context.setOffline(false);
  await press(page, 'OK');
  await press(page, 'Agree and continue');
  const income = field(page, 'Monthly income');
  const next = page.getByRole('button', { name: 'Continue' }).filter({ visible: true });
  await press(page, 'What counts as income?');
  await isShown(page, 'What counts as income');
  await press(page, 'Close');
  await income.fill('100000');
  await expect(next).toBeDisabled();
  await income.fill('4200');
  await next.click();
  await isShown(page, 'You’re prequalified for $2,000');
});

test('who can’t be prequalified goes back to the app', async ({ app, page, standIn }) => {
  await standIn.changeProfile(phone, { last_four_ssn: '0001' });
  await app.open();
  await signIn(page, 'checking only');
  await app.open(DISCOVER);
  await press(page, 'Continue');
  await press(page, 'Agree and continue');
  await isShown(page, 'We can’t prequalify you this time');
  await press(page, 'Done');
  await isShown(page, 'Discover');
});

test('whom a shop has sent to ask doesn’t stay signed in within its page', async ({
  app: _app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(phone, { last_four_ssn: '0001' });
  const link = '/link/onboarding?partner=GROVANE_SHOPPER_POS_LOAN_PREQUAL';
  const frame = await openInHostPage(page, link, { keep: true });
  await proveShopper(frame, phone);
  await enterPasscode(frame, passcode);
  await press(frame, 'Agree and continue');
  await expect(
    frame.getByRole('heading', { name: 'We can’t prequalify you this time' }),
  ).toBeVisible();
  await press(frame, 'Done');
  await expect(frame.getByRole('button', { name: 'Create an account' })).toBeVisible();
});

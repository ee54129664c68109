import type { FrameLocator, Page } from '@playwright/test';
import { addresses } from '../src/core/settings/settings.ts';
import { heardByPartner } from './support/hostPage.ts';
import { field, press } from './support/openCheckout.ts';
import { openLoan } from './support/posLoan.ts';
import { demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const COMMANDS = '/zarrow/authentication/command';
const FROM_PARTNER =
  '/link/pos-loan/prequal/callback?partner=GROVANE_SHOPPER_POS_LOAN_PREQUAL&productType=vantu_pos_loan&code=c1&loanAmount=2600';

/** Whoever the lender knows has nothing to fill in. */
async function askAsKnownShopper(app: Page | FrameLocator) {
  const { phone, passcode } = demoCustomer('everything');
  await field(app, 'Phone number').fill(phone);
  await press(app, 'Continue');
  await enterCode(app);
  await enterPasscode(app, passcode);
  await press(app, 'Agree and continue');
}

test('a shopper learns how much they could borrow, and what any part of it would cost', async ({
  app,
  page,
  context,
  standIn,
}) => {
  // The partner's sign-in has failed, which keeps nobody from asking.
  await standIn.fail({ path: COMMANDS, status: 500, times: 2 });
  app.expectError(/500/);
  await app.open(FROM_PARTNER);
  await askAsKnownShopper(page);
  await expect(page.getByRole('heading', { name: 'You’re prequalified for $2,000' })).toBeVisible();
  // They asked for more.
  await expect(page.getByText('$500.00 a month, 3 times')).toBeVisible();

  const amount = page.getByLabel('If you borrow');
  await amount.focus();
  await standIn.fail({ path: '*/offers', status: 500 });
  await amount.fill('1200');
  await expect(page.getByText('We can’t show the offers for this amount')).toBeVisible();
  await expect(page.getByText('a month, 3 times')).toBeHidden();
  await tryAgain(standIn, page.getByRole('button', { name: 'Try again' }));
  await expect(page.getByText('$300.00 a month, 3 times')).toBeVisible();

  await amount.focus();
  await amount.fill('2001');
  await expect(page.getByTestId('pos-loan-prequal-success-amount-tooltip')).toHaveText(
    'You’re prequalified for up to $2,000.',
  );
  await expect(page.getByText('a month, 3 times')).toBeHidden();

  await press(page, 'Continue');
  await context.route('https://www.grovane.example/**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<!doctype html><html lang="en"><title>Grovane</title>',
    }),
  );
  const shop = context.waitForEvent('page');
  await page.getByRole('link', { name: 'Shop at Grovane' }).click();
  await (await shop).waitForURL('https://www.grovane.example/**');
});

test('who can’t be prequalified goes back to the partner, signed out', async ({
  app,
  page,
  standIn,
}) => {
  // Of whom the partner's sign-in tells, an application is prepared.
  const offer = `${addresses.VANTU_WEB_URL}/link/onboarding?loanId=loan-450-prequal-declined`;
  await standIn.fail({ path: COMMANDS, status: 200, body: { offers: [{ redirect_url: offer }] } });
  await app.open(FROM_PARTNER);
  await askAsKnownShopper(page);
  await expect(
    page.getByRole('heading', { name: 'We can’t prequalify you this time' }),
  ).toBeVisible();
  await press(page, 'Back to Grovane');
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
});

test('a partner’s page hears nothing of what its shopper could borrow', async ({
  app: _app,
  page,
}) => {
  const loanId = 'loan-450-prequal-declined';
  const frame = await openLoan(page, { channel: 'GROVANE_PREQUAL', loanId, keep: true });
  await askAsKnownShopper(frame);
  await press(frame, 'Back to Grovane');
  await expect(frame.getByRole('button', { name: 'Create an account' })).toBeVisible();
  expect(await heardByPartner(page)).toEqual([]);
});

test('a lender that wants to know the shopper’s income hears it once, and then decides', async ({
  app: _app,
  page,
  standIn,
}) => {
  const loanId = 'loan-450-prequal-income';
  const frame = await openLoan(page, { channel: 'GROVANE_PREQUAL', loanId });
  await askAsKnownShopper(frame);
  const income = field(frame, 'Monthly income');
  await press(frame, 'What counts as income?');
  await expect(frame.getByText(/^Everything you get in a typical month/)).toBeVisible();
  await press(frame, 'Close');
  await income.fill('4200');
  await standIn.fail({ path: '/zarrow/*/command', loseReply: true, times: 1 });
  await press(frame, 'Continue');
  await expect(frame.getByRole('heading', { name: 'You’re prequalified for $2,000' })).toBeVisible({
    timeout: 30_000,
  });
  const told = (await standIn.requests())
    .map(({ body }) => body as { command_name?: string } | undefined)
    .filter((body) => body?.command_name === 'POS_LOAN_COLLECT_INCOME');
  expect(told).toEqual([expect.objectContaining({ pos_loan_id: loanId, income_amount: 4200 })]);
});

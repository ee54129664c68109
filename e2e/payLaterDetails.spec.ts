import type { Page } from '@playwright/test';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const { phone } = demoCustomer('everything');
const LOAN = '/halden/posloan/v1/accounts/:accountId/loans/:loanId';

/** The stand-in numbers the links of a customer's purchases in steps. */
const linkTo = (purchase: number) => `link/pay-later/VL-${73_104 + purchase * 211}`;

const follow = (page: Page, link: string) =>
  page.evaluate((path) => postMessage({ link: `https://link.tamlo.example/${path}` }, '*'), link);

const button = (page: Page, name: string) =>
  page.getByRole('button', { name }).filter({ visible: true });
const paySheet = (page: Page) => page.getByRole('dialog', { name: 'Make a payment' });
const bulletins = (page: Page) =>
  page.getByTestId('paylater-L2-bulletin').filter({ visible: true });

test('a link to a payment opens the loan and the pay sheet, once', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changePayLaterLoans(phone, [
    { name: 'Television', cents: 66_20, payments: 6, paid: 3, stage: 'late', refundedCents: 20_00 },
  ]);
  // Home reads the loan, too.
  await standIn.fail({ path: LOAN, status: 500 });
  await app.open();
  await signIn(page, 'everything');
  await follow(page, linkTo(0));
  const failure = page.getByTestId('loan-details-load-failed');
  await expect(failure).toContainText('We couldn’t load your loan');
  // Nor can anyone say what may be reported for it.
  await button(page, 'Get help').click();
  await expect(page.getByTestId('pay-later-chat-selection-failed')).toBeVisible();
  await page.goBack();
  await tryAgain(standIn, failure.getByRole('button', { name: 'Try again' }));
  await expect(page.getByTestId('loan-details-amount')).toHaveText('$66.20');
  await expect(page.getByTestId('loan-details-status')).toHaveText('Due 8 days ago');

  await expect(bulletins(page)).toHaveText([/The store gave you a refund/, /Your payment is late/]);
  await bulletins(page).getByRole('button', { name: 'Close' }).click();
  await expect(bulletins(page)).toHaveText([/Your payment is late/]);

  await follow(page, `${linkTo(0)}?make_payment=true`);
  await expect(paySheet(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(paySheet(page)).toBeHidden();
  await button(page, 'Loan settings').click();
  await expect(page.getByText('14.99%')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Make a payment')).toBeVisible();
  await expect(paySheet(page)).toBeHidden();
});

test('after a payment on another device the next one is paid only by who chooses it', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Pay Later Core - Failure - Payment/);
  const tablet = { name: 'Tablet', cents: 44_90, payments: 6 };
  await standIn.changePayLaterLoans(phone, [{ ...tablet, paid: 1 }]);
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('pay-later-card').click();
  await button(page, 'Make a payment').click();
  await expect(button(page, 'Pay $44.90')).toBeEnabled();

  await standIn.changePayLaterLoans(phone, [{ ...tablet, paid: 2 }]);
  await button(page, 'Pay $44.90').click();
  const refusal = page.getByRole('dialog', { name: 'Your money hasn’t moved' });
  await refusal.getByRole('button', { name: 'OK' }).click();
  await expect(paySheet(page)).toContainText('What you owe has changed');
  await expect(paySheet(page).getByRole('button', { name: 'Pay', exact: true })).toBeDisabled();
  await paySheet(page)
    .getByRole('radio', { name: /Next payment/ })
    .click();
  await expect(paySheet(page)).not.toContainText('What you owe has changed');
  await expect(button(page, 'Pay $44.90')).toBeEnabled();

  // The same offer may ask for more overnight, and nobody pays another amount than they saw.
  await standIn.changePayLaterLoans(phone, [{ ...tablet, cents: 50_00, paid: 2 }]);
  await button(page, 'Pay $44.90').click();
  await refusal.getByRole('button', { name: 'OK' }).click();
  await expect(button(page, 'Pay $50.00')).toBeEnabled();
});

test('a loan’s link leads to what became of it', async ({ app, page, standIn }) => {
  await standIn.changePayLaterLoans(phone, [
    { name: 'Oven', cents: 49_00, payments: 3, paid: 1, stage: 'paused' },
    { name: 'Desk', cents: 49_00, payments: 3, paid: 1, stage: 'returning' },
    { name: 'Sofa', cents: 49_00, payments: 3, paid: 1, stage: 'let off' },
  ]);
  await app.open();
  await signIn(page, 'everything');
  await follow(page, linkTo(0));
  await expect(page.getByRole('heading', { name: 'Your payments are paused' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Go to Vostrel' })).toBeVisible();
  await follow(page, linkTo(1));
  await expect(bulletins(page)).toHaveText([/Your return is being processed/]);
  await expect(button(page, 'Make a payment')).toHaveCount(0);
  await follow(page, linkTo(2));
  await expect(bulletins(page)).toHaveText([/You owe nothing more on it/]);
  await expect(page.getByTestId('purchase-terms-list')).toContainText('$147.00');
});

test('who can buy more is invited to', async ({ app, page, standIn }) => {
  await standIn.changePayLaterLoans(phone, [
    { name: 'Patio set', cents: 57_35, payments: 6, paid: 4 },
  ]);
  await app.open();
  await signIn(page, 'everything');
  await follow(page, linkTo(0));
  await button(page, 'You can still spend up to $635.30').click();
  await expect(page.getByRole('heading', { name: 'You can spend up to $635.30' })).toBeVisible();
});

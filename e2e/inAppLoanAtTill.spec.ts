import type { Page } from '@playwright/test';
import { giveHomeAddress, giveIdentity, giveNameAndEmail } from './support/apply.ts';
import { field, press } from './support/openCheckout.ts';
import { addCard, chooseOffer } from './support/posLoan.ts';
import { demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const AT_TILL = '/link/onboarding?partner=GROVANE_SHOPPER_LOAN_INSTORE&transactionId=t1';
const AMOUNT = 'pos-loan-in-store-amount-currency-input';
/** The till may take its time, so the app looks rarely. */
const NEXT_LOOK_MS = 20_000;

const follow = (page: Page, path: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example${path}`,
  );

const barcodeOn = (page: Page) =>
  page.getByRole('img', { name: 'Barcode for the cashier' }).filter({ visible: true });

/** From the terms of the application to the loan. */
async function takeLoan(page: Page) {
  await press(page, 'Agree and continue');
  await press(page, 'Continue');
  await chooseOffer(page, /12 times/);
  await page.getByRole('checkbox', { name: /^I’ve read what the loan costs/ }).click();
  await press(page, 'Accept loan');
}

async function leave(page: Page) {
  await press(page, 'Close');
  await page
    .getByRole('dialog', { name: 'Leave for now?' })
    .getByText('Leave', { exact: true })
    .click();
  // The lender may be asked first. A page that a link opens meanwhile would be left, too.
  await page.getByTestId('total-balance').waitFor();
}

test('a newcomer borrows at the till, and pays there with the barcode', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  await page.clock.install();
  // The test's clock can't run in the frame that holds the loan's terms.
  app.expectError(/^Blocked script execution in 'about:srcdoc'/);
  await app.open(AT_TILL);
  const next = page.getByRole('button', { name: 'Continue' });
  await expect(next).toBeDisabled();
  await field(page, 'Amount').fill('7000');
  await expect(page.getByTestId(`${AMOUNT}-tooltip`)).toHaveText('The largest loan is $6,000.00.');
  await expect(next).toBeDisabled();
  await field(page, 'Amount').fill('200');
  await next.click();
  await field(page, 'Phone number').fill(demoCustomer('new').phone);
  await press(page, 'Continue');
  await enterCode(page);
  await giveNameAndEmail(page);
  await giveHomeAddress(page);
  await giveIdentity(page, '219-45-6789');
  await press(page, 'Agree and continue');

  await expect(page.getByRole('heading', { name: 'approved for $216.00' })).toBeVisible();
  await press(page, 'Continue');
  await chooseOffer(page, /12 times/);
  await press(page, 'Add a debit card');
  await addCard(page);
  await press(page, 'Add card');
  await page.getByRole('checkbox', { name: /^I’ve read what the loan costs/ }).click();
  await press(page, 'Accept loan');
  await expect(page.getByRole('img', { name: 'Barcode for the cashier' })).toBeVisible();
  // However long the line is.
  await page.clock.fastForward('02:00');
  await page.clock.fastForward('31:00');
  await expect(page.getByTestId('loan-barcode-amount')).toHaveText('$216.00');
  await expect(page.getByRole('dialog')).toBeHidden();

  await standIn.setLoanBarcode('USED');
  await page.clock.runFor(NEXT_LOOK_MS);
  await expect(page.getByRole('heading', { name: 'Purchase complete' })).toBeVisible();
  await press(page, 'Done');
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
});

test('a customer whom the shop vouches for signs in at the till, and finds the barcode again until it expires', async ({
  app,
  page,
  context,
  standIn,
}) => {
  test.slow();
  const { phone, passcode } = demoCustomer('checking only');
  await app.open(`${AT_TILL}&code=c1&shareProfile=Y`);
  await field(page, 'Amount').fill('200');
  await press(page, 'Continue');
  await field(page, 'Phone number').fill(phone);
  const lead = (await standIn.requests()).find(({ path }) => path.includes('authentication'));
  expect(lead?.body).toMatchObject({
    auth_token: 'c1',
    partner_id: 'GROVANE_SHOPPER_LOAN_INSTORE',
    share_profile: true,
    shopper_context: 'POS_LOAN_INSTORE',
    transaction_id: 't1',
  });
  await press(page, 'Continue');
  await enterCode(page);
  await enterPasscode(page, passcode);
  await takeLoan(page);
  const barcode = barcodeOn(page);
  await expect(barcode).toBeVisible();
  await leave(page);
  await press(page, 'Show barcode');
  await expect(barcode).toBeVisible();
  // The shop's link leads there, too, and doesn't lend once more.
  await follow(page, AT_TILL);
  await expect(page.getByRole('button', { name: 'Borrow a different amount' })).toBeVisible();
  await expect(barcode).toBeVisible();
  await standIn.setLoanBarcode('EXPIRED');
  const expired = page.getByRole('dialog', { name: 'This barcode has expired' });
  await expect(expired).toBeVisible({ timeout: NEXT_LOOK_MS + 10_000 });
  await context.route('https://www.grovane.example/**', (route) => route.fulfill({ body: '' }));
  await expired.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(page.getByTestId('pay-later-card').first()).toContainText('$0.00');
  await press(page, 'See details');
  await expect(page.getByText('You owe nothing on this loan')).toBeVisible();
});

test('the shop’s link leads to what the lender still works on, and home keeps each barcode until it is used', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  await app.open();
  await signIn(page, 'checking only');
  await follow(page, `${AT_TILL}&loanId=loan-200-instore-thorough`);
  await takeLoan(page);
  const doubt = page.getByRole('dialog', { name: 'We’re not sure yet if you have the loan' });
  await expect(doubt).toBeVisible({ timeout: 40_000 });
  await press(page, 'OK');
  await leave(page);
  await follow(page, AT_TILL);
  await expect(barcodeOn(page)).toBeVisible({ timeout: 40_000 });
  await leave(page);

  await follow(page, AT_TILL);
  await press(page, 'Borrow a different amount');
  await field(page, 'Amount').fill('500');
  await press(page, 'Continue');
  await takeLoan(page);
  await expect(barcodeOn(page)).toBeVisible();
  await leave(page);
  const barcodes = page.getByRole('button', { name: 'Show barcode' });
  await expect(barcodes).toHaveCount(2);
  // The newest.
  await standIn.setLoanBarcode('USED');
  await barcodes.first().click();
  await press(page, 'Done');
  await expect(barcodes.filter({ visible: true })).toHaveCount(1);
  const left = page.getByText('Spend $216.00 with your barcode').filter({ visible: true });
  await expect(left).toBeVisible();

  await follow(page, AT_TILL);
  await expect(barcodeOn(page)).toBeVisible();
  await standIn.scanLoanBarcode();
  const bought = page.getByRole('heading', { name: 'Purchase complete' });
  await expect(bought).toBeVisible({ timeout: NEXT_LOOK_MS + 10_000 });
  await press(page, 'Close');
  // Nobody is asked whether to leave a barcode that has paid.
  await expect(bought).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

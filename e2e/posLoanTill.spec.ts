import { heardByPartner } from './support/hostPage.ts';
import { field, press } from './support/openCheckout.ts';
import { addCard, applyForLoan, chooseOffer, openLoan, proveShopper } from './support/posLoan.ts';
import { readBarcodes } from './support/readBarcodes.ts';
import { signInByHand } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const BARCODE = 'PDF417 6006491234567890123';
const BARCODE_LINK = '/link/pay-later/barcode/loan-450-accepted';
const AMOUNT = 'pos-loan-in-store-amount-currency-input';
/** The till may take its time, so the app looks rarely. */
const NEXT_LOOK_MS = 20_000;

test('a loan of the amount that was asked for, with its tax, pays at the till', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  await page.clock.install();
  // The test's clock can't run in the frame that holds the loan's terms.
  app.expectError(/^Blocked script execution in 'about:srcdoc'/);
  const frame = await openLoan(page, { channel: 'GROVANE_INSTORE', keep: true });
  const next = frame.getByRole('button', { name: 'Next' });
  const amount = field(frame, 'Amount');
  for (const [typed, answer] of [
    ['7000', 'The largest loan is $6,000.00.'],
    ['5', 'The smallest loan is $50.00.'],
  ] as const) {
    await amount.fill(typed);
    await expect(frame.getByTestId(`${AMOUNT}-tooltip`)).toHaveText(answer);
    await expect(next).toBeDisabled();
  }
  await amount.fill('300');
  await next.click();
  await proveShopper(frame);
  await applyForLoan(frame);
  await expect(frame.getByRole('heading', { name: 'approved for $324.00' })).toBeVisible();

  // Only who wants another amount applies again.
  await page.reload();
  await proveShopper(frame);
  await press(frame, 'Ask for another amount');
  await amount.fill('500');
  await next.click();
  await press(frame, 'Agree and continue');
  await expect(frame.getByRole('heading', { name: 'approved for $540.00' })).toBeVisible();
  const begun = (await standIn.requests()).filter(({ path }) => path.endsWith('/applications'));
  expect(begun).toHaveLength(2);
  await press(frame, 'Continue');
  await chooseOffer(frame, /12 times/);
  await press(frame, 'Add a debit card');
  await addCard(frame);
  await press(frame, 'Accept loan');

  await expect(frame.getByRole('img', { name: 'Barcode for the cashier' })).toBeVisible();
  await expect(frame.getByTestId('loan-barcode-amount')).toHaveText('$540.00');
  await expect.poll(async () => readBarcodes(await page.screenshot())).toEqual([BARCODE]);

  // Whoever has the loan finds its barcode again, also when it can't be read at first.
  await standIn.fail({ path: '/halden/*/applications/:id', status: 503 });
  app.expectError(/503/);
  await page.reload();
  await proveShopper(frame);
  await expect(frame.getByText(/^You have your loan/)).toBeVisible({ timeout: 30_000 });
  await standIn.endFaults();
  await press(frame, 'Check again');
  await expect(frame.getByTestId('loan-barcode-amount')).toHaveText('$540.00');

  await standIn.setLoanBarcode('USED');
  await page.clock.runFor(NEXT_LOOK_MS);
  await expect(frame.getByRole('heading', { name: 'Purchase complete' })).toBeVisible();
  await page.reload();
  await proveShopper(frame);
  await press(frame, 'Done');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([
      { application_status: 'APPROVED', term_length: 12, monthly_installment_amount: 49.51 },
    ]);
});

test('a customer comes back to a barcode by a link, and never sees a spent one as money', async ({
  app,
  page,
  standIn,
}) => {
  await page.clock.install();
  await app.open();
  // Home has read what there is of it by the end of a whole sign-in.
  await signInByHand(page, 'everything');
  await app.open(BARCODE_LINK);
  await expect(page.getByText('You can spend')).toBeVisible();

  // Nobody is held up by one that doesn't work.
  await standIn.setLoanBarcode('PENDING');
  await page.clock.runFor(NEXT_LOOK_MS);
  await expect(page.getByText('We’re still getting your barcode')).toBeVisible();
  await expect(page.getByTestId('fullscreen-loader-backdrop')).toHaveCount(0);
  await standIn.setLoanBarcode('READY');
  await page.clock.runFor(2000);
  await expect(page.getByText('You can spend')).toBeVisible();

  await standIn.setLoanBarcode('EXPIRED');
  await page.clock.runFor(NEXT_LOOK_MS);
  const expired = page.getByRole('dialog', { name: 'This barcode has expired' });
  await expect(expired).toBeVisible();
  await expect(page.getByText('You can spend')).toBeHidden();
  await expired.getByRole('button', { name: 'Go back' }).click();
  await expect(expired).toBeHidden();

  await standIn.setLoanBarcode('USED');
  await app.open(BARCODE_LINK);
  await expect(page.getByRole('heading', { name: 'Purchase complete' })).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('heading', { name: 'Purchase complete' })).toBeHidden();
});

import { expect, type Page } from '@playwright/test';
import { chooseSourceOf, commandsSent } from './support/addMoney.ts';
import { openLinkedAccounts, rowEndingIn } from './support/linkedAccounts.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { test } from './support/test.ts';

test.use({ viewport: { width: 412, height: 915 } });

const DECLINED = '4000 0000 0000 0002';
const NEEDS_CODE = '4000 0000 0009 0003';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

async function addCard(page: Page, number: string) {
  await page.getByLabel('Card number').fill(number);
  await page.getByLabel('Expires').fill('12/31');
  await page.getByLabel('Security code').fill('123');
  await press(page, 'Add card');
}

async function enterCode(page: Page, code: string) {
  await page.getByLabel('Code, digit 1 of 6').fill(code);
  await press(page, 'Confirm');
}

const underCode = (page: Page) => page.getByTestId('otp-verification-form-input-tooltip');

test('a card is there once its code is right; a declined one can be entered anew', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await openLinkedAccounts(page);
  await press(page, 'Add a debit card');
  await expect(page.getByLabel('Card number')).toBeFocused();
  await addCard(page, DECLINED);
  await expect(page.getByText('Your bank declined this card.')).toBeVisible();
  await press(page, 'Close');

  await addCard(page, NEEDS_CODE);
  await enterCode(page, '111111');
  await expect(underCode(page)).toContainText('That’s not the code');
  await enterCode(page, '123456');
  await expect(page.getByText('Debit card added')).toBeVisible();
  await expect(rowEndingIn(page, '0003')).toBeVisible();

  // What was typed stays between the vault and the bank.
  const sent = await commandsSent(standIn, 'ADD_WALLET_DEVICE');
  expect(sent).toHaveLength(2);
});

test('whose only card has expired adds another one where they need it', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.enroll(demoCustomer('things have ended').phone, 'vantu_banking');
  await app.open();
  await signIn(page, 'things have ended');
  await page.getByRole('button', { name: 'Add money' }).first().click();
  await chooseSourceOf(page, '25');
  await expect(page.getByRole('radio', { name: /This card has expired/ })).toBeDisabled();
  await press(page, 'Add a debit card');
  await addCard(page, '4242 4242 4242 4242');
  await expect(page.getByText('Debit card added')).toBeVisible();
});

test('a late code needs a new one, and after one try too many none helps', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await openLinkedAccounts(page);
  await press(page, 'Add a debit card');
  await addCard(page, NEEDS_CODE);
  await page.getByLabel('Code, digit 1 of 6').waitFor();
  await standIn.moveClock({ advanceMs: 11 * 60 * 1000 });
  await enterCode(page, '123456');
  await expect(underCode(page)).toContainText('That code has expired');
  await page.getByText('Send a new code').click();

  for (const code of ['111111', '222222', '333333']) {
    await enterCode(page, code);
    await expect(underCode(page)).toContainText(/not the code|Too many wrong tries/);
  }
  await page.getByLabel('Code, digit 1 of 6').fill('123456');
  await expect(underCode(page)).toContainText('Too many wrong tries');
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await page
    .getByRole('button', { name: /^(Close|Back)/ })
    .last()
    .click();
  await expect(page.getByText('Your card isn’t confirmed')).toBeVisible();
  await press(page, 'OK');
  await expect(rowEndingIn(page, '4417')).toBeVisible();
  await expect(rowEndingIn(page, '0003')).toHaveCount(0);
});

test('where the bank wants it, the card goes with the address that the customer gives', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.setFlags({ 'debit-card-address-confirmation-enabled': true });
  await app.open();
  await signIn(page, 'everything');
  await openLinkedAccounts(page);
  await press(page, 'Add a debit card');
  await addCard(page, '4242 4242 4242 4242');
  await press(page, /^Billing address/);
  await page.getByLabel('Street address').fill('Unchecked 1');
  await press(page, 'Continue');
  await expect(page.getByRole('radio')).toHaveText([/^What you entered/]);
  await press(page, 'Continue');
  await press(page, 'Add card');
  await expect(rowEndingIn(page, '4242')).toBeVisible();
  const [sent] = await commandsSent(standIn, 'ADD_WALLET_DEVICE');
  expect(sent).toMatchObject({ role: 'BOTH', address: { address1: 'Unchecked 1' } });
});

test('money comes from the new card at once, and the amount is kept', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await openMenuItem(page, 'Add money');
  await chooseSourceOf(page, '25');
  await page.getByTestId('transfer-speed-card').click();
  await page.getByTestId('transfer-add-card').click();
  await addCard(page, '4242 4242 4242 4242');
  await expect(page.getByTestId('add-money-amount')).toContainText('25');
  await press(page, 'Continue');
  await expect(page.getByTestId('transfer-speed-card')).toContainText('Ending in 4242');
  await press(page, 'Add $25.00');
  await expect(page.getByText('$1,267.19')).toBeVisible();
});

test('a page that a link has opened meanwhile stays, and the way back leads past the card’s form', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await openLinkedAccounts(page);
  await press(page, 'Add a debit card');
  await standIn.fail({ path: '/vault*', delayMs: 3000, times: 1 });
  const sending = page.waitForRequest('**/vault**');
  await addCard(page, '4242 4242 4242 4242');
  await sending;
  // Nobody goes back without hearing whether it was added.
  await page.evaluate(() => history.back());
  const link = 'https://link.tamlo.example/link/pay-later/VL-73104';
  await page.evaluate((address) => postMessage({ link: address }, '*'), link);
  const loan = page.getByTestId('in-progress-loan-details-screen');
  await loan.waitFor();
  await expect(page.getByText('Debit card added')).toBeVisible();
  await expect(loan).toBeVisible();
  await page.goBack();
  await expect(rowEndingIn(page, '4242')).toBeVisible();
});

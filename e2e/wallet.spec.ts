import type { Page } from '@playwright/test';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const CARDS = '/halden/wallet/v1/cards/*';
const DEFAULT_CARD = '/halden/wallet/v1/default-card/*';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const defaultSwitch = (page: Page) => page.getByRole('switch', { name: 'Pay with this card' });

/** Of a card in the stack only the upper edge is sure to be seen. */
const press = (page: Page, card: RegExp) =>
  button(page, card).click({ position: { x: 20, y: 12 } });

const walletCards = (page: Page) =>
  page.getByTestId('tamlo-wallet-accordion-accordion').getByRole('button');

async function openWallet(page: Page) {
  await signIn(page, 'everything');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await page.getByTestId('wallet-activity').waitFor();
}

/** The customer has no other product, and is offered one the first time. */
async function openWalletOnly(page: Page) {
  const { phone, passcode = '' } = demoCustomer('wallet only');
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await page.getByTestId('wallet-dda-cross-sell-comparison').first().waitFor();
  await button(page, 'Close').click();
}

/** The post would write it a little differently. */
async function confirmAddress(page: Page) {
  await button(page, 'Done').click();
  await button(page, 'Use it as I entered it').click();
}

async function typeCard(page: Page, number: string) {
  await page.getByLabel('Card number').fill(number);
  await page.getByLabel('Expires').fill('12/39');
  await page.getByLabel('Security code').fill('123');
}

test('a customer without a card adds one, which no part of the app sees', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openWalletOnly(page);
  await press(page, /4417/);
  await button(page, 'Remove card').click();
  await standIn.fail({ path: CARDS, method: 'DELETE', status: 422, times: 1 });
  await dialog(page, 'Remove the card ending in 4417?')
    .getByRole('button', { name: 'Remove' })
    .click();
  await dialog(page, 'Something went wrong').getByRole('button').first().click();
  await button(page, 'Remove card').click();
  await standIn.fail({ path: CARDS, method: 'DELETE', loseReply: true });
  await dialog(page, 'Remove the card ending in 4417?')
    .getByRole('button', { name: 'Remove' })
    .click();
  await button(page, 'Add your first card').click();

  await page.getByLabel('Card number').fill('4242');
  await button(page, 'Close').click();
  await button(page, 'Keep going').click();
  await typeCard(page, '4242 4242 4242 4242');
  await button(page, /Billing address/).click();
  await page.getByLabel(/^Apartment/).fill('Unit 7');
  await confirmAddress(page);
  await page.getByTestId('wallet-add-card-entry-submit-button').click();
  await expect(page.getByText('Card added')).toBeVisible();
  await expect(walletCards(page)).toHaveCount(1);
  await expect(button(page, /4242/)).toBeVisible();

  await button(page, 'Add a card').first().click();
  await typeCard(page, '4242 4242 4242 4242');
  await page.getByTestId('wallet-add-card-entry-submit-button').click();
  await expect(dialog(page, 'You already have this card')).toBeVisible();
});

test('whoever presses the tab sees the wallet, with no offer over it', async ({ app, page }) => {
  await app.open();
  const { phone, passcode = '' } = demoCustomer('identity on file');
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await press(page, /4417/);
  await expect(defaultSwitch(page)).toBeChecked();
});

test('the card that pays changes with one notice, and never to none', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openWallet(page);
  await expect(walletCards(page).last()).toHaveAccessibleName(/4417/);

  await press(page, /4417/);
  await defaultSwitch(page).click();
  await expect(page.getByText('Default card updated')).toHaveCount(1);
  await expect(defaultSwitch(page)).not.toBeChecked();
  await button(page, 'Back').click();
  await expect(walletCards(page).last()).toHaveAccessibleName(/8812/);

  await standIn.fail({ path: DEFAULT_CARD, method: 'PUT', status: 422, times: 1 });
  await press(page, /4417/);
  await defaultSwitch(page).click();
  await dialog(page, 'Something went wrong').getByRole('button').first().click();
  await expect(defaultSwitch(page)).not.toBeChecked();
  await standIn.fail({ path: DEFAULT_CARD, method: 'PUT', loseReply: true });
  await defaultSwitch(page).click();
  await expect(defaultSwitch(page)).toBeChecked();
  await button(page, 'Back').click();
  await expect(walletCards(page).last()).toHaveAccessibleName(/4417/);

  await press(page, /4417/);
  await button(page, 'Remove card').click();
  await dialog(page, 'Remove the card ending in 4417?')
    .getByRole('button', { name: 'Remove' })
    .click();
  await expect(walletCards(page).last()).toHaveAccessibleName(/8812/);
  await press(page, /8812/);
  await expect(defaultSwitch(page)).toBeChecked();
});

test('the only card keeps paying, and its billing address the one that was saved', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openWalletOnly(page);
  await press(page, /4417/);
  await defaultSwitch(page).click();
  const refusal = page.getByRole('dialog', { name: /only card to pay with/ });
  await refusal.getByRole('button', { name: 'Close' }).last().click();
  await expect(defaultSwitch(page)).toBeChecked();
  const requests = await standIn.requests();
  expect(requests.filter(({ method }) => method === 'PUT')).toEqual([]);

  const address = `${CARDS}/billing-address`;
  await standIn.fail({ path: address, method: 'PUT', status: 422, times: 1 });
  await button(page, /Billing address/).click();
  await page.getByLabel(/^Apartment/).fill('Unit 7');
  await confirmAddress(page);
  await dialog(page, 'Something went wrong').getByRole('button').first().click();
  await standIn.fail({ path: address, method: 'PUT', loseReply: true });
  await confirmAddress(page);
  await expect(page.getByText('Billing address updated')).toBeVisible();
  await expect(button(page, /Billing address.*Unit 7/)).toBeVisible();
});

test('payments go on as the customer scrolls, each listed once, also after a failure', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openWallet(page);
  const payments = page.getByTestId('wallet-activity').getByRole('button', { name: /\$/ });
  await expect(payments).toHaveCount(20);
  await standIn.fail({ path: '/halden/payments/v1/wallet/*', status: 400, times: 1 });
  await payments.last().hover();
  await page.mouse.wheel(0, 5000);
  await button(page, /couldn’t load more payments/).click();
  await expect(payments).toHaveCount(24);
  await payments.nth(2).click();
  await expect(page.getByTestId('wallet-transaction-header-points-row')).toContainText('+120');
  await button(page, /\+120/).click();
  await expect(page.getByTestId('points-screen')).toBeVisible();
});

test('of hundreds of payments few are drawn, and all can be read and reached', async ({
  app,
  page,
}) => {
  await page.route(/\/payments\/v1\/wallet\/.*limit/, (route) =>
    route.fulfill({
      json: {
        payments: {
          data: Array.from({ length: 500 }, (_, index) => ({
            transaction_id: `payment-${index}`,
            created_ts: '2026-05-04T10:00:00.000Z',
            merchant: `Shop ${index}`,
            pre_refund_amount: index,
            state: 'SUCCESS',
          })),
        },
      },
    }),
  );
  await app.open();
  await openWallet(page);
  const activity = page.getByTestId('wallet-activity');
  const last = activity.getByRole('listitem').last();
  await expect(last).toContainText('Shop 499');
  await expect(activity.getByRole('button').first()).toContainText('Shop 0');
  expect(await activity.getByRole('button').count()).toBeLessThan(100);
  await last.focus();
  await expect(last.getByRole('button')).toBeFocused();
  await page.keyboard.press('Enter');
  await page.getByTestId('wallet-transaction-details-card').waitFor();
});

test('a link opens a payment, however long ago it was made', async ({ app, page }) => {
  const { phone, passcode } = demoCustomer('everything');
  await app.open('/link/wallet/transaction/wallet-payment-24');
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await expect(page.getByTestId('wallet-transaction-details-card')).toBeVisible();
});

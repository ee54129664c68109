import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import type { StandIn } from './support/StandIn.ts';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

test.use({ permissions: ['camera'] });

const PAYMENT = '/halden/payments/v1/payment';
const CARDS = '/halden/wallet/v1/cards';

const scanButton = (page: Page) => page.getByRole('button', { name: 'Pay with a QR code' });
const picker = (page: Page) => page.getByTestId('card-payment-method-cell');
const payButton = (page: Page) => page.getByTestId('card-payment-sheet-pay-button');
const close = (page: Page) => page.getByRole('button', { name: 'Close' }).click();

async function start(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'everything');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await scanButton(page).click();
}

async function scan(page: Page, code: string) {
  await page.getByLabel('The register’s code').fill(code);
  await page.getByRole('button', { name: 'Scan this code' }).click();
}

async function paymentsAskedFor(standIn: StandIn) {
  const requests = await standIn.requests();
  return requests
    .filter(({ method, path }) => method === 'POST' && path === PAYMENT)
    .map(({ body }) => body);
}

test('a register is paid once, with the card that was chosen', async ({ app, page, standIn }) => {
  await start(app, page);
  await scan(page, 'https://example.com/pay');
  await expect(page.getByText('That’s a different code')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await scan(page, 'GROVANEPAY.1.PS.0417');
  await expect(picker(page)).toContainText('Ending in 4417');
  await expect(page.getByLabel('The register’s code')).toHaveCount(0);
  expect(await accessibilityFaults(page)).toEqual([]);

  await page.keyboard.press('Tab');
  await expect(picker(page)).toBeFocused();
  await page.keyboard.press('Enter');
  // A frozen card and one that only gives a discount aren't among them.
  await expect(page.getByRole('radio')).toHaveText([/4417/, /5309/, /8812/]);
  await page.getByRole('radio', { name: /5309/ }).click();
  await expect(picker(page)).toContainText('Ending in 5309');

  await standIn.fail({ path: PAYMENT, method: 'POST', delayMs: 1000 });
  await payButton(page).dblclick();
  await expect(page.getByText('Finish at the register')).toBeVisible();
  await expect(page.getByText('$23.87 paid').first()).toBeVisible();
  await expect(page.getByRole('button', { name: /Grovane.*\$23\.87/ })).toHaveCount(1);
  expect(await paymentsAskedFor(standIn)).toEqual([
    { card_id: 'wallet-card-debit', qr_code: 'GROVANEPAY.1.PS.0417' },
  ]);
  // The card is that of the checking account, which rounds up what is paid.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('total-balance').click();
  await expect(page.getByText('$1,218.19').filter({ visible: true })).toHaveCount(1);
  await expect(
    page.getByTestId('spend-activity').getByRole('button', { name: /Grovane.*\$23\.87/ }),
  ).toHaveCount(1);
});

test('what was paid shows in the wallet and the account, however late their lists follow', async ({
  app,
  page,
  standIn,
}) => {
  await start(app, page);
  await standIn.postLate(6000);
  await scan(page, 'GROVANEPAY.1.PS.0417');
  await picker(page).click();
  await page.getByRole('radio', { name: /5309/ }).click();
  await payButton(page).click();
  await expect(page.getByText('$23.87 paid').first()).toBeVisible();
  await expect(page.getByRole('button', { name: /Grovane.*\$23\.87/ })).toHaveCount(1);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByTestId('total-balance')).toHaveText('$5,108.82');
});

test('each other end says what became of the money', async ({ app, page, standIn }) => {
  await start(app, page);
  for (const [code, text] of [
    ['GROVANEPAY.1.PS.CANCEL', 'Payment canceled'],
    ['GROVANEPAY.1.PS.REFUSE', 'Your card was declined'],
    ['GROVANEPAY.1.PS.DECLINE', 'Your card was declined'],
  ] as const) {
    await scan(page, code);
    await payButton(page).click();
    await expect(page.getByRole('heading', { name: text })).toBeVisible();
    await page.getByTestId('tamlo-error-screen-button').click();
    await scanButton(page).click();
  }

  await standIn.fail({ path: PAYMENT, method: 'POST', status: 500 });
  await scan(page, 'GROVANEPAY.1.PS.0417');
  await payButton(page).click();
  await expect(page.getByText(/Check the register/)).toBeVisible();
  await page.getByTestId('tamlo-error-screen-button').click();
  await standIn.endFaults();
  await scanButton(page).click();

  await standIn.fail({ path: PAYMENT, method: 'POST', status: 422, times: 1 });
  await scan(page, 'GROVANEPAY.1.PS.0417');
  await payButton(page).click();
  await expect(page.getByText(/You weren’t charged/)).toBeVisible();
  await page.getByTestId('tamlo-error-screen-button').click();
  await expect(scanButton(page)).toBeVisible();
  expect(await paymentsAskedFor(standIn)).toHaveLength(5);
});

test('a payment whose reply is lost is looked for, and never asked for again', async ({
  app,
  page,
  standIn,
}) => {
  await start(app, page);
  const paid = page.getByRole('button', { name: /Grovane.*\$23\.87/ });
  await standIn.fail({ path: PAYMENT, method: 'POST', loseReply: true });
  await scan(page, 'GROVANEPAY.1.PS.0417');
  await payButton(page).click();
  await expect(page.getByText(/may have gone through/)).toBeVisible();
  await expect(page.getByText('$23.87 paid').first()).toBeVisible();
  await expect(paid).toHaveCount(1);

  await scanButton(page).click();
  await scan(page, 'GROVANEPAY.1.PS.0418');
  await payButton(page).click();
  await expect(page.getByText(/may have gone through/)).toBeVisible();
  await page.getByTestId('tamlo-error-screen-button').click();
  await expect(page.getByText('You paid $23.87 at the register').first()).toBeVisible();
  await expect(paid).toHaveCount(2);
  expect(await paymentsAskedFor(standIn)).toHaveLength(2);
});

test('a payment that the customer left doesn’t show in the next one, but in the wallet', async ({
  app,
  page,
  standIn,
}) => {
  await start(app, page);
  await standIn.fail({ path: PAYMENT, method: 'POST', delayMs: 2000, times: 1 });
  await scan(page, 'GROVANEPAY.1.PS.SILENT');
  const reply = page.waitForResponse((response) => response.url().endsWith(PAYMENT));
  await payButton(page).click();
  await expect(payButton(page)).toHaveAttribute('aria-busy', 'true');
  await close(page);
  await scanButton(page).click();
  await reply;
  await scan(page, 'GROVANEPAY.1.FL.SILENT');
  await payButton(page).click();
  await expect(page.getByText('Finish at the pump')).toBeVisible();
  await close(page);

  // One that the register takes later is told of then, and shows in the wallet.
  await standIn.fail({ path: `${PAYMENT}/:id`, status: 500 });
  await scanButton(page).click();
  await scan(page, 'GROVANEPAY.1.PS.0417');
  await payButton(page).click();
  await expect(page.getByText('Finish at the register')).toBeVisible();
  await close(page);
  await standIn.endFaults();
  await expect(page.getByText('You paid $23.87 at the register').first()).toBeVisible();
  await expect(page.getByRole('button', { name: /Grovane.*\$23\.87/ })).toHaveCount(1);
});

test('who reloads the page while the register is at work finds the payment in the wallet', async ({
  app,
  page,
  standIn,
}) => {
  await start(app, page);
  await scan(page, 'GROVANEPAY.1.PS.0417');
  await standIn.moveClock({ now: new Date().toISOString() });
  await payButton(page).click();
  await expect(page.getByText('Finish at the register')).toBeVisible();
  await page.reload();
  const openWallet = () => page.getByRole('tab', { name: 'Wallet' }).click();
  const paid = page.getByRole('button', { name: /Grovane.*\$23\.87/ });
  await openWallet();
  await page.getByRole('button', { name: /Grovane.*\$12\.40/ }).waitFor();
  await expect(paid).toHaveCount(0);

  await page.getByRole('tab', { name: 'Home' }).click();
  await standIn.moveClock({ advanceMs: 60_000 });
  await openWallet();
  await expect(paid).toHaveCount(1);
});

test('without a card that can pay, nothing is scanned', async ({ app, page, standIn }) => {
  const frozen = { card_id: 'visa', last_4: '4417', state: 'BLOCKED' };
  await standIn.fail({ path: CARDS, status: 200, body: { cards: [frozen] } });
  await start(app, page);
  await expect(page.getByRole('heading', { name: 'No card to pay with' })).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(scanButton(page)).toBeVisible();
});

test('a refused camera closes the scanner and says where to allow it', async ({
  app,
  page,
  context,
}) => {
  await context.clearPermissions();
  await start(app, page);
  const dialog = page.getByRole('dialog', { name: 'The camera is off for Tamlo' });
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await expect(scanButton(page)).toBeVisible();
});

test('a card before the camera fills the fields, and a closed scanner leaves them', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await page.getByRole('button', { name: 'Add a card' }).click();
  const number = page.getByLabel('Card number');
  const scanCard = page.getByRole('button', { name: 'Scan card' });

  page.once('dialog', (scanner) => scanner.dismiss());
  await scanCard.click();
  await expect(number).toHaveValue('');
  page.once('dialog', (scanner) => scanner.accept('4242424242424242 12/34 123'));
  await scanCard.click();
  await expect(number).toHaveValue('4242 4242 4242 4242');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Add card' })).toBeEnabled();
});

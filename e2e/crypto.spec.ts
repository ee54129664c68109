import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { addCard } from './support/posLoan.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const SERVICE = '/halden/crypto/v1';
const WHO = 'trades crypto';

const at = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Hands the running app a link, as the system does when one is tapped elsewhere. */
const openCoin = (page: Page, symbol = 'BTC') =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example/link/crypto/${symbol}`,
  );

const toNumber = (text: string) => Number(text.replace(/[^\d.]/g, ''));
const balanceAtHome = async (page: Page) =>
  toNumber(await page.getByTestId('total-balance').innerText());
const coinsOf = async (page: Page) =>
  toNumber(
    /([\d.]+) (BTC|ETH)/.exec(await at(page, 'asset-perfomance-ribbon').innerText())?.[1] ?? '',
  );

/** Chooses an amount in the sheet of a coin's page. */
async function choose(page: Page, side: 'buy' | 'sell', amount: string) {
  await at(page, `asset-${side}-button`).click();
  await page.getByRole('radio', { name: amount, exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
}

const confirm = (page: Page) => at(page, 'crypto-review-confirm-button').click();
const ending = (page: Page) => at(page, 'crypto-buy-confirmation-screen').first();

test('bitcoin is bought from a pocket, once, also where the reply is lost', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, WHO);
  const money = await balanceAtHome(page);
  await page.getByTestId('crypto-card').click();
  await page.getByText('Bitcoin', { exact: true }).filter({ visible: true }).first().click();
  await at(page, 'crypto-details-screen').waitFor();
  const coins = await coinsOf(page);

  await test.step('without a price there is no order', async () => {
    await standIn.fail({ path: `${SERVICE}/estimates`, status: 503, delayMs: 2000 });
    await choose(page, 'buy', '$10');
    await expect(page.getByRole('radio', { name: '$50' })).toBeDisabled();
    await expect(at(page, 'crypto-order-error')).toContainText('your money hasn’t moved');
    await expect(page.getByRole('heading', { name: 'We can’t get you a price' })).toBeFocused();
    await standIn.endFaults();
    await at(page, 'crypto-order-error-back').click();
  });

  await choose(page, 'buy', '$10');
  await expect(at(page, 'crypto-review-account')).toContainText('Checking');
  await expect(at(page, 'crypto-purchase-summary-total-cost-cell')).toContainText('$10.00');
  expect(await accessibilityFaults(page)).toEqual([]);

  await standIn.fail({ path: `${SERVICE}/orders`, method: 'POST', loseReply: true, times: 1 });
  await at(page, 'crypto-review-confirm-button').dblclick();
  await expect(ending(page)).toContainText('You bought Bitcoin for $10.00', { timeout: 15_000 });
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Done').click();

  await expect.poll(() => coinsOf(page)).toBeGreaterThan(coins);
  await expect(at(page, 'asset-buy-button')).toContainText('Buy more');
  await expect(at(page, 'asset-sell-button')).toBeVisible();
  await app.open();
  await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money - 10);
});

test('a typed amount is bought from the pocket that was chosen for it', async ({ app, page }) => {
  await app.open();
  await signIn(page, WHO);
  await openCoin(page, 'ETH');
  await at(page, 'asset-buy-button').click();
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await at(page, 'crypto-amount-amount').waitFor();
  await page.keyboard.type('0.5');
  await expect(at(page, 'crypto-amount-amount')).toContainText('$1 or more');
  for (let key = 0; key < 3; key += 1) await page.keyboard.press('Backspace');
  await page.keyboard.type('12.50');
  await at(page, 'crypto-amount-cash-source-selector').click();
  await page.getByRole('radio', { name: /Savings/ }).click();
  await expect(at(page, 'crypto-amount-cash-source-selector')).toContainText('Savings');
  await button(page, 'Continue').click();
  await expect(at(page, 'crypto-review-account')).toContainText('Savings');
  await expect(at(page, 'crypto-purchase-summary-total-cost-cell')).toContainText('$12.50');
});

test('some coins are sold, then all that are left', async ({ app, page }) => {
  await app.open();
  await signIn(page, WHO);
  const money = await balanceAtHome(page);
  await openCoin(page, 'ETH');
  const coins = await coinsOf(page);
  await choose(page, 'sell', '$105');
  await expect(at(page, 'crypto-review-account')).toContainText(/To.*Checking/);
  await confirm(page);
  await expect(ending(page)).toContainText('You sold Ether for $103.95');
  await button(page, 'Done').click();
  await expect.poll(() => coinsOf(page)).toBeLessThan(coins);
  const left = await coinsOf(page);

  await choose(page, 'sell', 'All');
  await expect(at(page, 'crypto-review-coins')).toContainText(`${left} ETH`);
  const got = toNumber(await at(page, 'crypto-review-amount').innerText());
  await confirm(page);
  await button(page, 'Done').click();
  await expect(at(page, 'asset-sell-button')).toHaveCount(0);
  await expect(at(page, 'asset-perfomance-card')).toHaveCount(0);
  await app.open();
  await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money + 103.95 + got);
});

test('a debit card pays for what its bank allows, and for nothing that isn’t bought', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, WHO);
  const money = await balanceAtHome(page);
  await openCoin(page);
  const typeAmount = async (amount: string) => {
    await at(page, 'asset-buy-button').click();
    await at(page, 'asset-transfer-amount-source').click();
    await page.getByRole('radio', { name: /Fairway/ }).click();
    await page.getByRole('radio', { name: 'Another amount' }).click();
    await at(page, 'crypto-amount-amount').waitFor();
    await page.keyboard.type(amount);
    await button(page, 'Continue').click();
    await expect(at(page, 'crypto-review-account')).toContainText('Fairway');
  };
  const orders = async () =>
    (await standIn.requests()).filter(({ path }) => path === `${SERVICE}/orders`).length;

  await test.step('a declined card buys nothing', async () => {
    await typeAmount('20.04');
    await confirm(page);
    await expect(page.getByRole('dialog')).toContainText('Your card was declined');
    await page.getByRole('dialog').getByRole('button').first().click();
    expect(await orders()).toBe(0);
    await page.goBack();
    await at(page, 'crypto-amount-amount').waitFor();
    await page.goBack();
  });

  await test.step('a part is bought for', async () => {
    await typeAmount('80.05');
    await confirm(page);
    await page.getByRole('button', { name: 'Buy for $40.02' }).click();
    await expect(at(page, 'crypto-purchase-summary-total-cost-cell')).toContainText('$40.02');
    expect(await orders()).toBe(0);
    await confirm(page);
    await expect(ending(page)).toContainText('$40.02', { timeout: 15_000 });
    // Not to the amount, which could be bought for a second time.
    await page.goBack();
    await at(page, 'crypto-details-screen').waitFor();
  });
  await app.open();
  await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money);
});

test('the card’s bank has its say first', async ({ app, page, standIn }) => {
  await app.open();
  await signIn(page, WHO);
  await openCoin(page);
  await at(page, 'asset-buy-button').click();
  await at(page, 'asset-transfer-amount-source').click();
  await page.getByRole('radio', { name: /Fairway/ }).click();
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await at(page, 'crypto-amount-amount').waitFor();
  await page.keyboard.type('20.01');
  await button(page, 'Continue').click();
  const bank = page.frameLocator('iframe').last();
  await confirm(page);
  await bank.getByRole('button', { name: 'Decline it' }).click();
  await page.getByRole('dialog').getByRole('button').first().click();
  const orders = (await standIn.requests()).filter(({ path }) => path === `${SERVICE}/orders`);
  expect(orders).toEqual([]);
  await confirm(page);
  await bank.getByRole('button', { name: 'Confirm the payment' }).click();
  await expect(ending(page)).toContainText('You bought Bitcoin for $20.01', { timeout: 20_000 });
});

test('a buy that is to repeat waits while a card is added to pay for it', async ({ app, page }) => {
  await page.route('**/banking/pockets?*', async (route) => {
    const reply = await route.fetch();
    const pockets: object[] = await reply.json();
    const json = pockets.map((pocket) => ({ ...pocket, balance: 0, available_balance: 0 }));
    await route.fulfill({ response: reply, json });
  });
  await app.open();
  await signIn(page, WHO);
  await page.getByTestId('crypto-card').click();
  await at(page, 'crypto-recurring-buys-cell').click();
  await button(page, 'New recurring buy').click();
  await at(page, 'crypto-ethereum-graph').click();
  await page.getByRole('radio', { name: '$10', exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
  await addCard(page);
  await expect(at(page, 'crypto-review-account')).toContainText('Debit card');
  await expect(at(page, 'crypto-purchase-summary-total-cost-cell')).toContainText('$10.00');
  await confirm(page);
  await expect(ending(page)).toContainText('We’ll buy Ether for $10 every week');
});

test('it also waits where the card is added before an amount is chosen', async ({ app, page }) => {
  await app.open();
  await signIn(page, WHO);
  await page.getByTestId('crypto-card').click();
  await at(page, 'crypto-recurring-buys-cell').click();
  await button(page, 'New recurring buy').click();
  await at(page, 'crypto-ethereum-graph').click();
  await at(page, 'asset-transfer-amount-source').click();
  await at(page, 'link-debit-card-cell').click();
  await addCard(page);
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await at(page, 'crypto-amount-amount').waitFor();
  await page.keyboard.type('12');
  await button(page, 'Continue').click();
  await expect(at(page, 'crypto-review-account')).toContainText('Debit card');
  await expect(page.getByRole('switch', { name: 'Buy again regularly' })).toBeChecked();
});

test('of a sale in doubt nobody says that nothing was sold, and its coin’s page leads to the orders', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeCrypto(demoCustomer(WHO).phone, { quoteLifeMs: 15_000 });
  await app.open();
  await signIn(page, WHO);
  await openCoin(page, 'ETH');
  await choose(page, 'sell', '$105');
  await at(page, 'crypto-review-account').waitFor();
  await standIn.fail({ path: `${SERVICE}/orders`, method: 'POST', loseReply: true });
  await standIn.fail({ path: `${SERVICE}/*`, status: 503 });
  await confirm(page);
  const dialog = page.getByRole('dialog').filter({ visible: true });
  await expect(dialog).toContainText('We can’t tell yet', { timeout: 40_000 });
  await dialog.getByRole('button').last().click();
  await expect(dialog).toContainText('This price has expired', { timeout: 20_000 });
  await expect(dialog).toContainText(/Your sale of Ether for .* may have gone through/);
  await dialog.getByRole('button', { name: 'Leave' }).click();
  await standIn.endFaults();
  await at(page, 'crypto-transaction-history-cell').last().click();
  await expect(at(page, 'crypto-history-transactions-list')).toContainText(/Ether/);
});

test('whoever reloads the page while a sale is made hears what became of it', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, WHO);
  await openCoin(page, 'ETH');
  await at(page, 'asset-sell-button').click();
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await at(page, 'crypto-amount-amount').waitFor();
  await page.keyboard.type('100.09');
  await button(page, 'Continue').click();
  await standIn.fail({ path: `${SERVICE}/orders`, method: 'POST', loseReply: true });
  await confirm(page);
  await expect(page.getByRole('heading', { name: 'Checking on your order' })).toBeVisible();
  await app.open();
  await page.getByTestId('total-balance').waitFor();
  await openCoin(page, 'ETH');
  await expect(page.locator('[aria-live=polite]')).toContainText(
    /Your sale of Ether for \$99\.09 at .* was canceled/,
  );
});

test('a card that has paid for nothing yet isn’t charged again', async ({ app, page, standIn }) => {
  await app.open();
  await signIn(page, WHO);
  const money = await balanceAtHome(page);
  await openCoin(page);
  await at(page, 'asset-buy-button').click();
  await at(page, 'asset-transfer-amount-source').click();
  await page.getByRole('radio', { name: /Fairway/ }).click();
  await page.getByRole('radio', { name: '$10', exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
  await standIn.fail({ path: `${SERVICE}/orders`, method: 'POST', status: 400, times: 1 });
  await confirm(page);
  await expect(page.getByRole('dialog')).toContainText('$10.00 from your card is in your checking');
  await page.getByRole('dialog').getByRole('button').first().click();
  await confirm(page);
  await expect(ending(page)).toContainText('You bought Bitcoin for $10.00');
  await app.open();
  await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money);
});

test('a buy repeats as it was set up, and says so where it doesn’t', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, WHO);
  await openCoin(page);
  const setUp = async () => {
    await choose(page, 'buy', '$10');
    await page.getByRole('switch', { name: 'Buy again regularly' }).click();
    await at(page, 'crypto-recurring-buy-frequency-cell').click();
    await page.getByRole('radio', { name: 'Daily' }).click();
    await expect(at(page, 'crypto-recurring-buy-frequency-cell')).toContainText('Daily');
    await confirm(page);
  };
  await standIn.fail({ path: `${SERVICE}/recurring-orders`, method: 'POST', status: 400 });
  await setUp();
  await expect(page.getByRole('dialog')).toContainText('You bought Bitcoin, but');
  await page.getByRole('dialog').getByRole('button').first().click();
  await expect(ending(page)).toContainText('You bought Bitcoin for $10.00');
  await standIn.endFaults();
  await button(page, 'Done').click();

  await standIn.fail({ path: `${SERVICE}/recurring-orders`, method: 'POST', loseReply: true });
  await setUp();
  await expect(ending(page)).toContainText('Your recurring buy is set up', { timeout: 15_000 });
  await expect(ending(page)).toContainText('for $10 every day, starting');
  const setUps = (await standIn.requests()).filter(
    ({ path, method }) => method === 'POST' && path === `${SERVICE}/recurring-orders`,
  );
  // The first was refused.
  expect(setUps).toHaveLength(2);
});

test('an order whose reply says nothing is made once, and not told as settled', async ({
  app,
  page,
  standIn,
}) => {
  await page.route(`**${SERVICE}/orders`, async (route) => {
    await route.fulfill({ response: await route.fetch(), body: '' });
  });
  await app.open();
  await signIn(page, WHO);
  await openCoin(page);
  await choose(page, 'buy', '$10');
  await confirm(page);
  await expect(ending(page)).toContainText('Your order is on its way');
  const orders = (await standIn.requests()).filter(
    ({ path, method }) => method === 'POST' && path === `${SERVICE}/orders`,
  );
  expect(orders).toHaveLength(1);
});

test('a price is kept fresh for a while, then asked for', async ({ app, page, standIn }) => {
  const { phone } = demoCustomer(WHO);
  await standIn.changeCrypto(phone, { quoteLifeMs: 3000 });
  await app.open();
  await signIn(page, WHO);
  await openCoin(page);
  const estimates = async () =>
    (await standIn.requests()).filter(({ path }) => path === `${SERVICE}/estimates`).length;
  await choose(page, 'buy', '$10');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('This price has expired', { timeout: 20_000 });
  expect(await estimates()).toBe(7);
  expect(await accessibilityFaults(page)).toEqual([]);
  await standIn.changeCrypto(phone, { quoteLifeMs: 60_000 });
  await dialog.getByRole('button', { name: 'Get a new price' }).click();
  await confirm(page);
  await expect(ending(page)).toContainText('You bought Bitcoin for $10.00');
});

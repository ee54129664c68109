import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { addCard } from './support/posLoan.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const ACCOUNT = '/halden/invest/v1/accounts/:id';
const WHO = 'invests';
const { phone } = demoCustomer(WHO);

const at = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

const toNumber = (text: string) => Number(text.replace(/[^\d.]/g, ''));
const balanceAtHome = async (page: Page) =>
  toNumber(await page.getByTestId('total-balance').innerText());

/** From home to the page of a share, by the search. */
async function openAsset(page: Page, name: string) {
  await page.getByTestId('invest-card').click();
  await at(page, 'invest-landing-asset-search-bar').click();
  await page.getByPlaceholder(/./).filter({ visible: true }).fill(name);
  await at(page, 'asset-search-screen').getByRole('button', { name }).first().click();
  await at(page, 'invest-asset-details-screen').waitFor();
}

/** Chooses an amount in the sheet of a share's page. */
async function choose(page: Page, side: 'buy' | 'sell', amount: string, from?: RegExp) {
  await at(page, `asset-${side}-button`).click();
  if (from) {
    await at(page, 'asset-transfer-amount-source').click();
    await page.getByRole('radio', { name: from }).click();
  }
  await page.getByRole('radio', { name: amount, exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
}

async function chooseOther(page: Page, side: 'buy' | 'sell', amount: string, from?: RegExp) {
  await at(page, `asset-${side}-button`).click();
  if (from) {
    await at(page, 'asset-transfer-amount-source').click();
    await page.getByRole('radio', { name: from }).click();
  }
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await at(page, 'invest-amount-amount').waitFor();
  await page.keyboard.type(amount);
  await button(page, 'Continue').click();
}

const confirm = (page: Page) => at(page, 'invest-order-confirmation-button').click();
const ending = (page: Page) => at(page, 'invest-order-resolution').first();

test('a share is found, bought from a pocket once, and held', async ({ app, page, standIn }) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, WHO);
  const money = await balanceAtHome(page);
  await openAsset(page, 'Voltaro Motors');
  expect(await accessibilityFaults(page)).toEqual([]);
  await choose(page, 'buy', '$10');
  await expect(at(page, 'invest-order-confirmation-account')).toContainText('Checking');
  await expect(at(page, 'invest-order-confirmation-shares')).toContainText('0.043');
  await expect(at(page, 'invest-order-confirmation-total')).toContainText('$10.00');
  expect(await accessibilityFaults(page)).toEqual([]);

  await standIn.fail({ path: `${ACCOUNT}/orders`, method: 'POST', loseReply: true, times: 1 });
  await at(page, 'invest-order-confirmation-button').dblclick();
  await expect(ending(page)).toContainText('You bought Voltaro Motors for $10.00', {
    timeout: 20_000,
  });
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Done').click();
  await expect(at(page, 'asset-perfomance-card')).toContainText('0.042');
  const orders = (await standIn.requests()).filter(
    ({ path, method }) => path.endsWith('/orders') && method === 'POST',
  );
  expect(new Set(orders.map(({ body }) => (body as { order_id: string }).order_id)).size).toBe(1);

  await test.step('its papers open in a window that doesn’t wait for their address', async () => {
    await at(page, 'asset-transaction-history-button').click();
    await at(page, 'invest-transaction-history-list').getByRole('button').click();
    const openPapers = async (fault: { delayMs: number; status?: number }) => {
      await standIn.fail({ path: `${ACCOUNT}/statements/*`, ...fault });
      const opened = page.waitForEvent('popup');
      await button(page, /View the document/).click();
      const papers = await opened;
      expect(papers.url()).toBe('about:blank');
      return papers;
    };
    const lost = await openPapers({ delayMs: 2000, status: 404 });
    await lost.waitForEvent('close');
    await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
    await standIn.endFaults();
    const papers = await openPapers({ delayMs: 2000 });
    await expect(papers.getByRole('heading')).toContainText('Trade confirmation');
    await papers.close();
  });
  await app.open();
  await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money - 10);
  await page.getByTestId('invest-card').click();
  await expect(at(page, 'landing-position-list')).toContainText('Voltaro Motors');
});

test('who sells what they bought today reads that this was a day trade', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, WHO);
  await openAsset(page, 'Voltaro Motors');
  for (const [side, amount] of [
    ['buy', '50'],
    ['sell', '10'],
  ] as const) {
    await chooseOther(page, side, amount);
    await confirm(page);
    await expect(ending(page)).toContainText(`$${amount}.00`);
    await expect(ending(page).getByText('This was a day trade')).toHaveCount(
      side === 'sell' ? 1 : 0,
    );
    await button(page, 'Done').click();
  }
  await test.step('after the third, today’s shares can only be sold once the exchange has closed', async () => {
    await standIn.changeInvest(phone, { account: { pattern_day_trades: 3 } });
    await chooseOther(page, 'buy', '20');
    await confirm(page);
    await expect(ending(page)).toContainText('$20.00');
    await app.open();
    await openAsset(page, 'Voltaro Motors');
    await expect(at(page, 'asset-sell-button')).toBeDisabled();
    await standIn.changeInvest(phone, { isMarketOpen: false });
    await app.open();
    await openAsset(page, 'Voltaro Motors');
    await expect(at(page, 'asset-sell-button')).toBeEnabled();
    await expect(at(page, 'invest-trade-rules-bulletin')).toHaveCount(0);
  });
});

test('an order that takes a while tells on its page how it ended', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, WHO);
  await openAsset(page, 'Harbor Street Foods');
  for (const [side, amount, end] of [
    ['buy', '20.06', 'You bought Harbor Street Foods for $20.06'],
    ['sell', '20.08', 'Your order was rejected'],
  ] as const) {
    await chooseOther(page, side, amount);
    await confirm(page);
    await expect(ending(page)).toContainText('Your order is on its way');
    await expect(ending(page)).toContainText(end);
    await button(page, 'Done').click();
  }
});

test('an order that is canceled when part of it is made doesn’t say that nothing was traded', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  let status = 'PARTIAL_FILL';
  const makePart = (order: object) => ({ ...order, status, quantity: 0.5, share_price: 20 });
  await page.route(/\/invest\/v1\/.*\/orders\b/, async (route) => {
    if (route.request().method() !== 'GET') return route.fallback();
    const response = await route.fetch();
    const { transactions, ...order } = await response.json();
    const json = transactions ? { transactions: transactions.map(makePart) } : makePart(order);
    return route.fulfill({ response, json });
  });
  await app.open();
  await signIn(page, WHO);
  await openAsset(page, 'Harbor Street Foods');
  await chooseOther(page, 'buy', '20.07');
  await confirm(page);
  await expect(ending(page)).toContainText('The rest will follow');
  status = 'CANCELED';
  await expect(ending(page)).toContainText('0.500 shares at $20.00 each. The rest was canceled.');
  await button(page, 'See your orders').click();
  await button(page, /Buy Harbor Street Foods.*Partly completed/)
    .first()
    .click();
  await expect(at(page, 'invest-transaction-details-screen')).toContainText('Partly completed');
});

/** From home to where a regular buy is confirmed. */
async function askForRecurring(page: Page, cents: string) {
  await page.getByTestId('invest-card').click();
  await at(page, 'invest-settings-nav-button').click();
  await button(page, 'Recurring investments').click();
  await button(page, 'New recurring investment').click();
  await page.getByPlaceholder(/./).filter({ visible: true }).fill('voltaro');
  await button(page, /Voltaro Motors/)
    .first()
    .click();
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await at(page, 'invest-amount-amount').waitFor();
  await page.keyboard.type(`12.${cents}`);
  await button(page, 'Continue').click();
}

for (const [when, end, cents] of [
  ['at once', 'rejected', '09'],
  ['at once', 'canceled', '04'],
  ['later', 'rejected', '08'],
] as const) {
  test(`a buy that is ${end} ${when} says so, moves no money and repeats nothing`, async ({
    app,
    page,
    standIn,
  }) => {
    await standIn.changeInvest(phone, { isMarketOpen: true });
    await app.open();
    await signIn(page, WHO);
    const money = await balanceAtHome(page);
    await askForRecurring(page, cents);
    await confirm(page);
    await expect(ending(page)).toContainText(`Your order was ${end}`, { timeout: 20_000 });
    await expect(ending(page)).toContainText('your money hasn’t moved');
    if (end === 'rejected') {
      await button(page, 'Try again').click();
      await expect(at(page, 'invest-order-confirmation-total')).toContainText(`$12.${cents}`);
    }
    const sent = await standIn.requests();
    expect(
      sent.filter(({ path, method }) => method === 'POST' && path.endsWith('/recurring-orders')),
    ).toEqual([]);
    await app.open();
    await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money);
  });
}

test('a regular buy is set up also where its first order takes a while', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, WHO);
  await askForRecurring(page, '06');
  await confirm(page);
  await expect(ending(page)).toContainText('We’ll keep buying $12.06 worth', { timeout: 20_000 });
  await button(page, 'Done').click();
  await expect(at(page, 'invest-recurring-investments-list')).toContainText('$12.06');
});

test('a card that is added on the way pays for a first share', async ({ app, page, standIn }) => {
  const poor = 'invests without money';
  await standIn.changeInvest(demoCustomer(poor).phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, poor);
  await openAsset(page, 'Grovane');
  await choose(page, 'buy', '$10');
  await addCard(page);
  await expect(at(page, 'invest-order-confirmation-account')).toContainText('Debit card');
  await expect(at(page, 'invest-order-confirmation-total')).toContainText('$10.00');
  await confirm(page);
  await expect(ending(page)).toContainText('You bought Grovane for $10.00');
});

test('whoever pays from an empty account is led to adding money, and finds the buy again', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'invests without money');
  await openAsset(page, 'Grovane');
  await at(page, 'asset-buy-button').click();
  await at(page, 'asset-transfer-amount-source').click();
  await page.getByRole('radio', { name: /Checking/ }).click();
  const amount = page.getByRole('radio', { name: '$10', exact: true });
  await amount.click();
  await expect(at(page, 'asset-transfer-amount-refusal')).toContainText('no money in Checking');
  await button(page, 'Add money').click();
  await expect(page.getByTestId('add-money-pocket')).toContainText('To Checking');
  await page.goBack();
  await expect(amount).toBeChecked();
});

test('first shares that are ordered at night are on their way, until they are taken back', async ({
  app,
  page,
  standIn,
}) => {
  const poor = 'invests without money';
  await standIn.changeInvest(demoCustomer(poor).phone, { isMarketOpen: false });
  await app.open();
  await signIn(page, poor);
  await expect(page.getByTestId('invest-card')).toContainText('No investments yet');
  await openAsset(page, 'Grovane');
  await choose(page, 'buy', '$10');
  await addCard(page);
  await confirm(page);
  await expect(ending(page)).toContainText('once the market opens', { timeout: 20_000 });

  await app.open();
  await expect(page.getByTestId('invest-card')).toContainText('Your shares are on their way');
  await page.getByTestId('invest-card').click();
  await expect(at(page, 'invest-portfolio-empty')).toContainText('once the market opens');
  await button(page, /Buy Grovane/).click();
  await button(page, 'Cancel order').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Your order is canceled')).toBeVisible();
  await page.goBack();
  await expect(at(page, 'invest-portfolio-empty')).toContainText('Your first investment will show');
});

test('a card is charged once, however often its order is tried, and after its bank has agreed', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, WHO);
  const money = await balanceAtHome(page);
  const sent = async (isWanted: (path: string, body: object) => boolean) =>
    (await standIn.requests()).filter(
      ({ path, body, method }) => method === 'POST' && isWanted(path, Object(body)),
    );
  await openAsset(page, 'Voltaro Motors');
  await chooseOther(page, 'buy', '20.01', /Fairway/);
  await confirm(page);
  const bank = page.frameLocator('iframe').last();
  await standIn.fail({ path: `${ACCOUNT}/orders`, method: 'POST', status: 400, times: 1 });
  await bank.getByRole('button', { name: 'Confirm the payment' }).click();
  await expect(ending(page)).toContainText('$20.01 from your card is in your checking account', {
    timeout: 20_000,
  });
  await button(page, 'Try again').click();
  await confirm(page);
  await expect(ending(page)).toContainText('You bought Voltaro Motors for $20.01');
  // Not to the amount, which could be bought for a second time.
  await page.goBack();
  await at(page, 'invest-asset-details-screen').waitFor();
  const charges = await sent((_, { command_name }: { command_name?: string }) =>
    Boolean(command_name?.startsWith('DEBIT_CARD_TO_POCKET')),
  );
  expect(charges).toHaveLength(1);
  const orders = await sent((path) => path.endsWith('/orders'));
  expect(new Set(orders.map(({ body }) => (body as { order_id: string }).order_id)).size).toBe(1);
  expect(orders.at(-1)?.body).toHaveProperty('debit_card_funding_id');

  await test.step('a part is bought for, and no more where the order is tried again', async () => {
    await chooseOther(page, 'buy', '80.05', /Fairway/);
    await confirm(page);
    await standIn.fail({ path: `${ACCOUNT}/orders`, method: 'POST', status: 400, times: 1 });
    await page.getByRole('button', { name: 'Buy for $40.02' }).click();
    await button(page, 'Try again').click();
    await expect(at(page, 'invest-order-confirmation-total')).toContainText('$40.02');
    await confirm(page);
    await expect(ending(page)).toContainText('You bought Voltaro Motors for $40.02', {
      timeout: 15_000,
    });
  });
  await app.open();
  await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money);
});

test('some shares are sold, then all, and what can’t be sold stays', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: true, shares: { SOCK: 0.05 } });
  await app.open();
  await signIn(page, WHO);
  const money = await balanceAtHome(page);
  await openAsset(page, 'Grovane');
  await choose(page, 'sell', '$195');
  await expect(at(page, 'invest-order-confirmation-fees')).toContainText('$0.02');
  await expect(at(page, 'invest-order-confirmation-total')).toContainText('$194.98');

  await test.step('a refused sale stays, and is tried under the same id', async () => {
    await standIn.fail({ path: `${ACCOUNT}/orders`, method: 'POST', status: 400, times: 1 });
    await confirm(page);
    const dialog = page.getByRole('dialog');
    await expect(dialog).toContainText('Your shares weren’t sold');
    expect(await accessibilityFaults(page)).toEqual([]);
    await dialog.getByRole('button', { name: 'OK' }).click();
    await confirm(page);
    await expect(ending(page)).toContainText('You sold Grovane for $195.00');
    const orders = (await standIn.requests()).filter(
      ({ path, method }) => path.endsWith('/orders') && method === 'POST',
    );
    expect(orders).toHaveLength(2);
    expect(new Set(orders.map(({ body }) => JSON.stringify(body))).size).toBe(1);
    await button(page, 'Done').click();
  });

  await test.step('nearly all of it becomes all', async () => {
    // Few enough that they're worth the same until the order is placed.
    await standIn.changeInvest(phone, { shares: { GRV: 0.4321 } });
    await app.open();
    await openAsset(page, 'Grovane');
    await at(page, 'asset-sell-button').click();
    await page.getByRole('radio', { name: 'Another amount' }).click();
    const hint = await at(page, 'invest-amount-amount').innerText();
    const worth = toNumber(/worth (\$[\d.]+)/.exec(hint)?.[1] ?? '');
    await page.keyboard.type((worth - 0.5).toFixed(2));
    await button(page, 'Continue').click();
    await confirm(page);
    await page.getByRole('dialog').getByRole('button', { name: 'Sell all' }).click();
    await expect(at(page, 'invest-order-confirmation-shares')).toContainText(/\d\.\d{4}/);
    await button(page, 'Sell all').click();
    await expect(ending(page)).toContainText('You sold Grovane');
    await button(page, 'Done').click();
    await expect(at(page, 'asset-sell-button')).toHaveCount(0);
  });
  await app.open();
  await expect.poll(() => balanceAtHome(page)).toBeGreaterThan(money + 230);

  await test.step('a sale that takes long isn’t told as failed', async () => {
    await openAsset(page, 'Harbor Street Foods');
    await chooseOther(page, 'sell', '20.07');
    await confirm(page);
    await expect(ending(page)).toContainText('Your order is on its way', { timeout: 20_000 });
    await app.open();
  });

  await test.step('very little is sold without a question', async () => {
    await openAsset(page, 'Left Sock Outfitters');
    await at(page, 'asset-sell-button').click();
    await expect(at(page, 'invest-order-confirmation-shares')).toContainText('0.05');
  });
});

test('while no pocket can be read, little is sold to no card', async ({ app, page, standIn }) => {
  await standIn.changeInvest(phone, { isMarketOpen: true, shares: { GRV: 0.01 } });
  await app.open();
  await signIn(page, WHO);
  await page.route('**/banking/pockets?*', (route) => route.fulfill({ status: 400, json: {} }));
  await app.open();
  await openAsset(page, 'Grovane');
  await at(page, 'asset-sell-button').click();
  await page.getByRole('radio', { name: 'All', exact: true }).click();
  await expect(at(page, 'asset-transfer-amount-source')).toContainText('Choose an account');
  await expect(at(page, 'asset-transfer-amount-continue')).toBeDisabled();
});

test('an investment repeats until it is ended', async ({ app, page, standIn }) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, WHO);
  await page.getByTestId('invest-card').click();
  await at(page, 'invest-settings-nav-button').click();
  await button(page, 'Recurring investments').click();
  await expect(at(page, 'invest-recurring-investments-empty')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'New recurring investment').click();
  await page.getByPlaceholder(/./).filter({ visible: true }).fill('harbor');
  await button(page, /Harbor Street Foods/)
    .first()
    .click();
  await page.getByRole('radio', { name: '$1', exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
  await at(page, 'invest-order-confirmation-frequency').click();
  await page.getByRole('radio', { name: 'Daily' }).click();
  await expect(at(page, 'invest-order-confirmation-day')).toContainText('when the market is open');
  // Set up twice, it would buy twice a day.
  await standIn.fail({ path: `${ACCOUNT}/recurring-orders`, method: 'POST', loseReply: true });
  await confirm(page);
  await expect(ending(page)).toContainText('We’ll keep buying $1.00 worth: daily', {
    timeout: 15_000,
  });
  await standIn.endFaults();
  await button(page, 'Done').click();
  const listed = at(page, 'invest-recurring-investments-list').getByRole('button');
  await expect(listed).toHaveText(/Harbor Street Foods.*Daily.*From Checking/);
  await listed.click();
  const end = async () => {
    await button(page, 'End recurring investment').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  };

  await test.step('a refusal leaves it listed', async () => {
    await standIn.fail({
      path: `${ACCOUNT}/recurring-orders/:order`,
      method: 'DELETE',
      status: 400,
    });
    await end();
    // The question still fades out below it.
    const refusal = page.getByRole('dialog', { name: 'Something went wrong' });
    await expect(refusal).toContainText('your recurring investments');
    await refusal.getByRole('button').first().click();
    await standIn.endFaults();
    await page.goBack();
    await expect(listed).toHaveCount(1);
    await listed.click();
  });
  await end();
  await expect(page.getByText('Your recurring investment has ended')).toBeVisible();
  await expect(at(page, 'invest-recurring-investments-empty')).toBeVisible();
});

test('an investment also repeats where a card is added first', async ({ app, page, standIn }) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, WHO);
  await page.getByTestId('invest-card').click();
  await at(page, 'invest-settings-nav-button').click();
  await button(page, 'Recurring investments').click();
  await button(page, 'New recurring investment').click();
  await page.getByPlaceholder(/./).filter({ visible: true }).fill('harbor');
  await button(page, /Harbor Street Foods/)
    .first()
    .click();
  await at(page, 'asset-transfer-amount-source').click();
  await at(page, 'link-debit-card-cell').click();
  await addCard(page);
  await page.getByRole('radio', { name: '$10', exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
  await expect(at(page, 'invest-order-confirmation-account')).toContainText('Debit card');
  await confirm(page);
  await expect(ending(page)).toContainText('We’ll keep buying $10.00 worth: weekly', {
    timeout: 60_000,
  });
  await button(page, 'Done').click();
  // Two cards of one bank may have one name.
  await expect(at(page, 'invest-recurring-investments-list')).toContainText(
    /Harbor Street Foods.*From Debit card \d{4}/,
  );
});

test('a buy in doubt leads to the orders; once it has come through, the next can be confirmed', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, WHO);
  await openAsset(page, 'Voltaro Motors');
  await choose(page, 'buy', '$10');
  await at(page, 'invest-order-confirmation-button').waitFor();
  await standIn.fail({ path: `${ACCOUNT}/orders`, method: 'POST', loseReply: true });
  await standIn.fail({ path: `${ACCOUNT}/orders`, method: 'GET', status: 503 });
  await standIn.fail({ path: `${ACCOUNT}/orders/:order`, status: 503 });
  await confirm(page);
  await expect(ending(page)).toContainText('We can’t tell yet', { timeout: 40_000 });
  const orders = at(page, 'invest-transaction-history-screen');
  await button(page, 'See your orders').click();
  await expect(orders).toContainText('couldn’t be loaded');
  await page.goBack();
  await button(page, 'Done').click();
  await at(page, 'asset-transaction-history-button').waitFor();
  await standIn.endFaults();
  await at(page, 'asset-transaction-history-button').click();
  await expect(orders).toContainText('Voltaro Motors');

  await app.open();
  await openAsset(page, 'Voltaro Motors');
  await expect(page.locator('[aria-live=polite]')).toContainText('went through');
  await choose(page, 'buy', '$10');
  await confirm(page);
  await expect(ending(page)).toContainText('Your earlier order went through');
  await button(page, 'Try again').click();
  await confirm(page);
  await expect(ending(page)).toContainText('You bought Voltaro Motors for $10.00');
});

test('an order that is taken back leaves the activity with the money that it had set aside', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: false });
  await app.open();
  await signIn(page, WHO);
  await openAsset(page, 'Voltaro Motors');
  await choose(page, 'buy', '$50');
  await confirm(page);
  await button(page, 'Done').click();
  for (const place of ['asset-search-screen', 'invest-landing-asset-search-bar']) {
    await page.goBack();
    await at(page, place).waitFor();
  }
  await page.goBack();
  await button(page, /Total balance/).click();
  const held = page.getByTestId('spend-activity').getByRole('button', { name: /Voltaro Motors/ });
  await held.click();
  await at(page, 'related-transaction-card').click();
  await button(page, 'Cancel order').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(at(page, 'transaction-details-status')).toContainText('Canceled');
  await page.goBack();
  await at(page, 'related-transaction-card').waitFor();
  await page.goBack();
  await expect(page.getByText('Available in checking')).toBeVisible();
  await expect(held).toHaveCount(0);
});

test('while the market is closed an order waits, and can be taken back', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeInvest(phone, { isMarketOpen: false });
  await app.open();
  await signIn(page, WHO);
  const money = await balanceAtHome(page);
  await openAsset(page, 'Voltaro Motors');
  await choose(page, 'buy', '$50');
  await expect(page.getByText('The market is closed.')).toBeVisible();
  await confirm(page);
  await expect(ending(page)).toContainText('Until then you can cancel it');
  await button(page, 'Done').click();
  await at(page, 'asset-transaction-history-button').click();
  const order = at(page, 'invest-transaction-history-list').getByRole('button');
  await expect(order).toHaveText(/Buy Voltaro Motors.*Pending.*\$50\.00/);
  await order.click();

  await test.step('it leads to the money that is set aside, and that leads back', async () => {
    await at(page, 'invest-related-transaction').getByRole('button').click();
    await at(page, 'related-transaction-card').click();
    await expect(at(page, 'invest-transaction-details-header')).toContainText('$50.00');
  });
  await button(page, 'Cancel order').click();
  expect(await accessibilityFaults(page)).toEqual([]);
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(at(page, 'transaction-details-status')).toContainText('Canceled');
  await expect(at(page, 'invest-cancel-order-button')).toHaveCount(0);
  await app.open();
  await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money);

  await test.step('what is to be sold can’t be sold again', async () => {
    await openAsset(page, 'Grovane');
    await choose(page, 'sell', 'All');
    await confirm(page);
    await button(page, 'Done').click();
    await expect(page.getByText('Your order to sell 4.5 of them is waiting')).toBeVisible();
    await expect(at(page, 'asset-sell-button')).toHaveCount(0);
  });
});

import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const CRYPTO = '/halden/crypto/v1';
const MARKET_DATA = '/halden/market-data/v1';
const WHO = 'trades crypto';

const at = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

async function openCrypto(page: Page) {
  await signIn(page, WHO);
  await page.getByTestId('crypto-card').click();
  await at(page, 'crypto-landing-screen').waitFor();
}

/** From a coin's page; the cents decide how the stand-in ends the order. */
async function buy(page: Page, amount: string) {
  await at(page, 'asset-buy-button').click();
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await at(page, 'crypto-amount-amount').waitFor();
  await page.keyboard.type(amount);
  await button(page, 'Continue').click();
  await at(page, 'crypto-review-confirm-button').click();
}

test('a coin’s page shows what it did, what it is and what is written about it', async ({
  app,
  page,
  context,
}) => {
  await app.open();
  await openCrypto(page);
  await at(page, 'my-crypto-list-item').filter({ hasText: 'Bitcoin' }).click();
  const graph = at(page, 'asset-graph');
  const line = graph.getByRole('group', { name: 'Price chart' });
  const told = new Set<string>();
  const lines = new Set<string>();
  for (const range of ['1D', '1W', '1M', '1Y', 'ALL']) {
    await graph.getByRole('tab', { name: range }).click();
    const words = { '1D': 'day', '1W': 'week', '1M': 'month', '1Y': 'year' }[range];
    await expect(graph).toContainText(words ? `past ${words}` : 'all time');
    await expect(line.locator('svg')).toBeVisible();
    // It draws itself in.
    await page.waitForTimeout(700);
    lines.add(await line.locator('svg').innerHTML());
    told.add(await line.innerText());
  }
  expect([lines.size, told.size]).toEqual([5, 5]);
  expect(await accessibilityFaults(page)).toEqual([]);

  await at(page, 'securities-info-button').click();
  await expect(at(page, 'crypto-info-screen').getByRole('listitem')).toHaveCount(6);
  await page.goBack();

  const article = context.waitForEvent('page');
  await at(page, 'news-feed-tile').first().click();
  expect((await article).url()).toContain('news.example/what-moved-the-price-of-bitcoin');
});

test('newcomers find the coins on their first visit', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'new to crypto');
  await page.getByRole('button', { name: /^Crypto/ }).click();
  const tile = at(page, 'crypto-ethereum-graph');
  await expect(tile).toContainText(/\$3,4\d\d/);
  expect(await accessibilityFaults(page)).toEqual([]);
  await tile.click();
  await expect(at(page, 'asset-graph')).toContainText('Ether');
  await expect(at(page, 'asset-sell-button')).toHaveCount(0);
});

test('a page without market data leaves out what it doesn’t know', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: `${MARKET_DATA}/*`, status: 500 });
  await app.open();
  await openCrypto(page);
  await at(page, 'my-crypto-list-item').filter({ hasText: 'Bitcoin' }).click();
  await expect(at(page, 'asset-graph')).toContainText('The chart isn’t available right now.');
  await expect(at(page, 'today-change-dollar-row')).toContainText('$--');
  await expect(at(page, 'news-feed-title')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await standIn.endFaults();
  await expect(at(page, 'news-feed-title-title')).toBeVisible({ timeout: 10_000 });
  await expect(at(page, 'asset-graph-value')).toContainText(/\$7\d,\d{3}\.\d\d/);
});

test('an order that takes a while tells on its page how it ended', async ({ app, page }) => {
  await app.open();
  await openCrypto(page);
  await at(page, 'my-crypto-list-item').filter({ hasText: 'Bitcoin' }).click();
  const ending = at(page, 'crypto-buy-confirmation-screen').first();
  for (const [amount, end] of [
    ['12.06', 'You bought Bitcoin for $12.06'],
    ['12.08', 'Your order was canceled'],
  ] as const) {
    await buy(page, amount);
    await expect(ending).toContainText('Your order is on its way');
    await expect(ending).toContainText(end);
    await button(page, 'Done').click();
  }
});

test('orders are listed the latest first, of one coin or of all, with the money behind them', async ({
  app,
  page,
}) => {
  await app.open();
  await openCrypto(page);
  await at(page, 'my-crypto-list-item').filter({ hasText: 'Bitcoin' }).click();
  await buy(page, '12.07');
  await button(page, 'Done').click();
  await buy(page, '13.09');
  await expect(page.getByRole('dialog')).toContainText('Your order was canceled');
  await page.getByRole('dialog').getByRole('button').first().click();
  await page.goBack();
  await page.goBack();

  await at(page, 'crypto-transaction-history-cell').first().click();
  const orders = at(page, 'crypto-history-transactions-list').getByRole('button');
  await expect(orders).toHaveText([/13\.09.*Canceled/, /12\.07/, /25\.00/, /150\.00/]);
  await expect(orders.first().getByTestId(/-right-col-1$/)).toHaveCSS(
    'text-decoration-line',
    'line-through',
  );
  await expect(orders.nth(1)).toContainText('Pending');
  await expect(orders.nth(1).getByText('Buy Bitcoin')).toHaveCSS('font-family', /Italic/);
  expect(await accessibilityFaults(page)).toEqual([]);

  await test.step('closed, it leads back to the coin', async () => {
    await button(page, 'Close').click();
    await expect(at(page, 'crypto-details-screen')).toBeVisible();
    await page.goBack();
  });

  await at(page, 'crypto-settings-button').click();
  await at(page, 'crypto-transaction-history-cell').first().click();
  await expect(orders).toHaveCount(5);
  await orders.filter({ hasText: 'Sell Ether' }).click();
  await expect(at(page, 'crypto-transaction-details-header')).toContainText('$60.00');
  await at(page, 'crypto-related-transaction').getByRole('button').click();
  await expect(page.getByTestId('transaction-details-header').last()).toContainText('$60.00');
});

test('a recurring buy is set up from its list, and goes on until its cancellation is made', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openCrypto(page);
  await expect(at(page, 'crypto-portfolio')).toContainText('past day');
  expect(await accessibilityFaults(page)).toEqual([]);
  await at(page, 'crypto-recurring-buys-cell').click();
  await expect(at(page, 'crypto-recurring-buys-empty-state-card')).toBeVisible();
  await button(page, 'New recurring buy').click();
  await at(page, 'crypto-ethereum-graph').click();
  await page.getByRole('radio', { name: '$10', exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
  await at(page, 'crypto-review-confirm-button').click();
  await button(page, 'Done').click();
  await expect(at(page, 'crypto-recurring-buys-buy-screen')).toContainText('$10.00 of Ether');
  await page.goBack();

  const listed = at(page, 'crypto-recurring-buys-list-card').getByRole('button');
  await expect(listed).toHaveText(/Buy Ether.*From Checking.*Weekly/);
  await listed.click();
  await expect(at(page, 'crypto-recurring-buy-details-frequency-item')).toContainText('Weekly');
  const cancel = async () => {
    await button(page, 'Cancel recurring buy').click();
    await button(page, 'Yes, cancel it').click();
  };

  await test.step('a refused cancellation leaves it listed', async () => {
    const path = `${CRYPTO}/recurring-orders/:id`;
    await standIn.fail({ path, method: 'DELETE', status: 400 });
    await cancel();
    await expect(page.getByRole('dialog')).toContainText('your recurring buys');
    await page.getByRole('dialog').getByRole('button').first().click();
    await standIn.endFaults();
    await page.goBack();
    await expect(listed).toHaveCount(1);
    await listed.click();
  });

  await cancel();
  await expect(page.getByText('Your recurring buy is canceled')).toBeVisible();
  await expect(at(page, 'crypto-recurring-buys-empty-state-card')).toBeVisible();
});

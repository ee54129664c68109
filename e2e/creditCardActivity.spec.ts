import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const ACCOUNT = '/halden/credit-card/v1/accounts/:accountId';
const PAGE_SIZE = 20;

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const list = (page: Page) => page.getByTestId('credit-card-transactions');
const rows = (page: Page) => list(page).getByRole('listitem');
const details = (page: Page) =>
  page.getByTestId('credit-card-transaction-details').filter({ visible: true });
const scrollToEnd = (page: Page) =>
  list(page).evaluate((element) => {
    element.scrollTop = element.scrollHeight;
  });

async function openCardHome(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('credit-card-card').click({ position: { x: 30, y: 30 } });
  await button(page, /^Lark & Loaf Bakery/).waitFor();
}

async function openActivity(app: TestedApp, page: Page) {
  await openCardHome(app, page);
  await button(page, /^See all/).click();
  await rows(page).first().waitFor();
  await expect(rows(page)).toHaveCount(PAGE_SIZE);
}

test('the card’s activity is filtered by category and date, and opens its details', async ({
  app,
  page,
}) => {
  await openActivity(app, page);
  await scrollToEnd(page);
  await expect(rows(page)).toHaveCount(2 * PAGE_SIZE);

  await button(page, 'Filters').click();
  await button(page, 'Food').click();
  await button(page, 'Last 30 days').click();
  await expect(rows(page)).toHaveCount(2 * PAGE_SIZE);
  await button(page, 'Show results').click();
  await expect(rows(page)).toHaveCount(3);
  await expect(list(page)).not.toContainText('Northline Rail');
  await button(page, 'Food').click();
  await expect(list(page)).toContainText('Northline Rail');

  await button(page, /^Lark & Loaf Bakery/).click();
  await details(page).waitFor();
  await expect(details(page)).toContainText('$11.75');
  await expect(details(page)).toContainText('+17 points');
  await expect(details(page)).toContainText('340 Alder Avenue');
  await expect(details(page).getByTestId('mini-map')).toBeVisible();

  await details(page).getByText('+17 points').click();
  await expect(page.getByTestId('points-entry-details-screen')).toContainText('+17 points');
  await button(page, 'Close').click();
  await expect(details(page)).toBeVisible();
});

test('a search without a match says so, and a page that fails can be fetched again', async ({
  app,
  page,
  standIn,
}) => {
  await openActivity(app, page);
  await standIn.fail({ path: `${ACCOUNT}/transactions/search`, status: 500 });
  await scrollToEnd(page);
  await expect(list(page)).toContainText('The next transactions couldn’t be loaded');
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(rows(page)).toHaveCount(2 * PAGE_SIZE);

  await button(page, 'Filters').click();
  await button(page, 'Custom amount').click();
  await page.getByLabel('Lowest amount').fill('5000');
  await button(page, 'Apply').click();
  await expect(list(page)).toContainText('No transactions found');
  await button(page, '$5000 - $99999').click();
  await expect(rows(page)).toHaveCount(PAGE_SIZE);
});

test('the spending insights introduce themselves once, and lead to each purchase', async ({
  app,
  page,
}) => {
  const period = page.getByTestId('spending-insights-period');
  const purchases = page.getByTestId('spending-insights-list');
  const openInsights = () => button(page, /^Spent in/).click();
  await openCardHome(app, page);
  await openInsights();
  await button(page, 'Got it').click();
  await purchases.waitFor();

  const year = new Date().getFullYear();
  await page.getByRole('tab', { name: 'Year' }).click();
  await expect(period).toHaveText(`Jan 1 - Dec 31, ${year}`);
  await button(page, 'Previous year').click();
  await expect(period).toHaveText(`Jan 1 - Dec 31, ${year - 1}`);
  await button(page, 'Next year').click();
  const categories = page.getByTestId('spending-insights-categories');
  await categories.getByRole('button', { name: 'Food' }).click();
  // Of today: there is nothing else on January 1.
  await expect(purchases).toContainText('Harbor Street Market');
  await expect(purchases).not.toContainText('Northline Rail');

  await button(page, 'Back').click();
  await openInsights();
  await expect(purchases).toContainText('Categories');
});

test('a scheduled payment is canceled, although the bank’s answer got lost', async ({
  app,
  page,
  standIn,
}) => {
  await openCardHome(app, page);
  await button(page, 'Make a payment').click();
  await page.getByRole('radio', { name: /Statement balance/ }).click();
  await button(page, 'Continue').click();
  await button(page, /^Date, /).click();
  await page.getByTestId('credit-card-pay-calendar-next').click();
  await page.getByTestId(/^credit-card-pay-calendar-.*-05$/).click();
  await button(page, 'Schedule $42.00').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click();

  await button(page, /^Scheduled payment/).click();
  await standIn.fail({ path: `${ACCOUNT}/payments/:id`, method: 'DELETE', loseReply: true });
  await button(page, 'Cancel payment').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel payment' }).click();
  await expect(page.getByTestId('global-toast-header').first()).toHaveText(
    'Your $42.00 payment is canceled',
  );
  await expect(button(page, /^Scheduled payment/)).toHaveCount(0);
  await expect(button(page, 'Make a payment')).toBeVisible();
});

import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const ACTIVITY = '/zarrow/banking/pockets/:id/transaction/*';
const PAGE_SIZE = 100;

const list = (page: Page) => page.getByTestId('pocket-transactions');
const rows = (page: Page) => list(page).getByRole('listitem');
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const search = (page: Page) => page.getByLabel('Search transactions');
const scrollToEnd = (page: Page) =>
  list(page).evaluate((element) => {
    element.scrollTop = element.scrollHeight;
  });

async function openActivity(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'checking only');
  await button(page, /Total balance/).click();
  await button(page, 'See all').click();
  await rows(page).first().waitFor();
  await expect(rows(page)).toHaveCount(PAGE_SIZE);
}

test('activity is searched by merchant, category and date, from the first page each time', async ({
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
  await expect(rows(page).first()).toContainText('Luma Coffee');
  await expect(list(page)).not.toContainText('Harbor Gas');
  await expect(list(page)).toContainText('Looking for something older?');

  await search(page).fill('tama');
  await expect(button(page, 'Filters')).toHaveCount(0);
  await page.getByRole('option', { name: 'Tamarind Kitchen' }).click();
  await expect(button(page, 'Filters')).toBeVisible();
  await expect(list(page)).not.toContainText('Luma Coffee');
  await expect(rows(page).first()).toContainText('Tamarind Kitchen');

  await button(page, 'Clear').click();
  await button(page, 'Last 30 days').click();
  await button(page, 'Food').click();
  await expect(list(page)).toContainText('Harbor Gas');
  await expect(rows(page)).toHaveCount(PAGE_SIZE);
});

test('a long history keeps the words of rows far away, and Tab still reaches each of them', async ({
  app,
  page,
}) => {
  await openActivity(app, page);
  const first = rows(page).first();
  await scrollToEnd(page);
  await expect(rows(page)).toHaveCount(2 * PAGE_SIZE);
  await scrollToEnd(page);
  await expect(first.getByRole('button')).toHaveCount(0);
  await expect(first).toContainText('Harbor Gas');

  await button(page, 'Filters').focus();
  await page.keyboard.press('Tab');
  await expect(first.getByRole('button')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('transaction-details')).toContainText('Harbor Gas');
});

test('days and amounts of one’s own are searched at once', async ({ app, page }) => {
  await openActivity(app, page);
  await button(page, 'Filters').click();
  await button(page, 'Custom amount').click();
  await page.getByLabel('Lowest amount').fill('1000');
  await page.getByLabel('Highest amount').fill('20');
  await expect(button(page, 'Apply')).toBeDisabled();
  await page.getByLabel('Highest amount').fill('1200');
  await button(page, 'Apply').click();
  await expect(rows(page).first()).toContainText('Maple Street Apartments');
  await expect(list(page)).not.toContainText('Northwind Payroll');

  await button(page, 'Filters').click();
  await button(page, 'Custom date range').click();
  await button(page, 'Previous month').click();
  await button(page, /day, \w+ 1,/).click();
  await button(page, 'Apply').click();
  await expect(list(page)).toContainText('No transactions found');
  await button(page, /^Remove/).click();
  await expect(rows(page).first()).toContainText('Maple Street Apartments');
});

test('a search that fails says why, and a page that fails can be fetched again', async ({
  app,
  page,
  standIn,
}) => {
  await openActivity(app, page);
  await standIn.fail({ path: ACTIVITY, status: 500, body: {} });
  await scrollToEnd(page);
  await expect(list(page)).toContainText('The next transactions couldn’t be loaded');
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(rows(page)).toHaveCount(2 * PAGE_SIZE);

  const body = { type: 'QUERY_SIZE_TOO_LARGE' };
  await standIn.fail({ path: ACTIVITY, status: 400, body, times: 1 });
  await search(page).fill('Nobody’s Shop');
  await search(page).press('Enter');
  await expect(list(page)).toContainText('That’s too much to search at once');
  await button(page, 'Clear').click();
  await expect(rows(page)).toHaveCount(PAGE_SIZE);
});

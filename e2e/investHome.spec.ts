/*
 * Drives investing in a browser: following and buying a share, browsing and searching, the landing
 * page of a newcomer, and the settings. Each test opens the app, signs in as a demo customer and
 * goes on from home through the small helpers at the top. Where a test needs a certain market or a
 * failure, it tells standIn beforehand, and it can ask standIn afterwards which requests came in.
 */
import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const SEARCH = '/halden/invest/v1/instrument-search';

/**
 * Playwright refuses to click a locator that matches several elements, so hidden matches are
 * dropped here and the one on show is left.
 */
const at = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

const openInvesting = (page: Page) => page.getByTestId('invest-card').click();
const openSearch = (page: Page) => at(page, 'invest-landing-asset-search').click();
const goBack = (page: Page) => button(page, 'Back').click();

/** The names in a list of shares, from the top. */
const namesIn = (page: Page, list: string) =>
  at(page, list).locator('[data-testid$="-left-col-1"]').allInnerTexts();

test('what is followed shows at home until it is bought, sorted as the customer left it', async ({
  app,
  page,
  standIn,
}) => {
  // Set before the app opens, because the test buys a share further down and waits for "You
  // bought".
  await standIn.changeInvest(demoCustomer('invests').phone, { isMarketOpen: true });
  await app.open();
  await signIn(page, 'invests');
  await openInvesting(page);
  // Grovane is followed as well, but held.
  await expect
    .poll(() => namesIn(page, 'landing-following-list'))
    .toEqual(['Voltaro Motors', 'All Shares Fund']);

  await openSearch(page);
  await at(page, 'asset-search-bar').fill('qbit');
  await button(page, /^Quillbit Chips/).click();
  await button(page, 'Follow').click();
  await expect(button(page, 'Stop following')).toBeVisible();
  // Once back from the share to the search, and once more from the search to the landing page.
  await goBack(page);
  await goBack(page);
  await expect(at(page, 'landing-following-list')).toContainText('Quillbit Chips');

  await button(page, /^Quillbit Chips/).click();
  await at(page, 'asset-buy-button').click();
  await page.getByRole('radio', { name: '$10', exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
  await at(page, 'invest-order-confirmation-button').click();
  await expect(at(page, 'invest-order-resolution').first()).toContainText('You bought', {
    timeout: 20_000,
  });
  await button(page, 'Done').click();
  await goBack(page);
  // The names are read at once, without waiting, so the list is polled until the purchase has
  // joined it in third place.
  await expect
    .poll(() => namesIn(page, 'landing-position-list'))
    .toEqual(['Harbor Street Foods', 'Grovane', 'Quillbit Chips']);
  await expect(at(page, 'landing-following-list')).not.toContainText('Quillbit Chips');

  await at(page, 'landing-position-title-link').click();
  await page.getByRole('radio', { name: 'Amount invested' }).click();
  await expect(at(page, 'landing-position-list')).toContainText('$468');
  // Nobody signs in again here: both the session and the chosen sorting have to outlast the
  // reopening for $468 to show.
  await app.open();
  await openInvesting(page);
  await expect(at(page, 'landing-position-list')).toContainText('$468');
});

test('a category is narrowed down and sorted, and a search that fails can be repeated', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'invests');
  await openInvesting(page);
  await openSearch(page);
  await button(page, 'Technology').click();
  const list = 'asset-category-list';
  await expect(at(page, list)).toContainText('Stocks and ETFs: 5');
  expect(await accessibilityFaults(page)).toEqual([]);
  // Pills count from 0. The first one cuts the five entries down to three, and sorting by name
  // then moves Foldline ahead of Pelavor Software.
  await at(page, 'asset-subcategory-pill-0').click();
  await expect
    .poll(() => namesIn(page, list))
    .toEqual(['Contora Cloud', 'Pelavor Software', 'Foldline']);
  await at(page, 'invest-asset-search-sort-link').click();
  await page.getByRole('radio', { name: 'Name' }).click();
  await expect
    .poll(() => namesIn(page, list))
    .toEqual(['Contora Cloud', 'Foldline', 'Pelavor Software']);
  await goBack(page);

  // Has to be in place before the typing, since filling the bar is what sets off the search.
  await standIn.fail({ path: SEARCH, status: 503 });
  await at(page, 'asset-search-bar').fill('fund');
  await expect(at(page, 'invest-search-error')).toBeVisible();
  // The failure is told within the page, where the retry button is, and not in a dialog on top of
  // it.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await tryAgain(standIn, at(page, 'invest-search-retry'));
  await expect(button(page, /^All Shares Fund/)).toBeVisible();

  // The last of 24, of which a page holds 20.
  await at(page, 'asset-search-bar').fill('s');
  // The wheel turns wherever the mouse is, so the mouse is first put over the results.
  await at(page, 'asset-search-screen').getByRole('button').first().hover();
  // One turn of the wheel may come before the next page has arrived. Each round scrolls again and
  // looks for a second at most.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(button(page, /^Left Sock Outfitters/)).toBeVisible({ timeout: 1000 });
  }).toPass();
  // Requests for "fund" are left out by the term. Exactly two may remain, from 0 and from 20, so a
  // page fetched twice or a needless third one fails the test.
  const pages = (await standIn.requests())
    .filter(({ path, query }) => path === SEARCH && query.search_term === 's')
    .map(({ query }) => query.offset);
  expect(pages).toEqual(['0', '20']);

  await at(page, 'asset-search-bar').fill('no such share');
  await expect(at(page, 'invest-search-no-results')).toBeVisible();
  await at(page, 'asset-search-bar').fill('');
  await expect(at(page, 'top-movers-section')).toBeVisible();
});

test('newcomers come from home, and find their first share', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'new to investing');
  await button(page, /^Invest/).click();
  await expect(at(page, 'invest-landing-screen')).toContainText('from $1');
  await expect(at(page, 'invest-landing-screen')).toContainText(
    'Market data by Xignite. Last updated',
  );
  // A count of 0 would also hold on a page still loading, hence the checks of the landing page
  // before it.
  await expect(at(page, 'invest-settings-nav-button')).toHaveCount(0);
  expect(await accessibilityFaults(page)).toEqual([]);
  await at(page, 'invest-ftux-search-button').click();
  await button(page, /^Quillbit Chips/)
    .first()
    .click();
  await expect(at(page, 'invest-asset-details-screen')).toBeVisible();
});

test('the settings lead to all that belongs to no share alone', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'invests');
  await openInvesting(page);
  await at(page, 'invest-settings-nav-button').click();
  // Every round ends with Back, so that the next item is looked for in the settings again.
  for (const [item, text] of [
    ['Recurring investments', 'Invest a little, regularly'],
    ['Statements', 'November'],
    ['Tax documents', '1099-INT'],
    ['Beneficiaries and trusted contact', 'Add a beneficiary'],
    ['Home address', 'Is this your home address?'],
    ['Employer’s address', 'Street address'],
  ] as const) {
    await button(page, item).click();
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    await goBack(page);
  }
  // Kept out of the loop because a passcode is asked for here, and the test ends at that question.
  await button(page, 'Email address').click();
  await expect(page.getByText('Enter your passcode')).toBeVisible();
});

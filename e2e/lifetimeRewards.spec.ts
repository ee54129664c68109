import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const total = (page: Page) => page.getByTestId('infinite-transaction-amount-title');
const rows = (page: Page) => page.getByTestId(/^value-showcase-transactions-cell-/);

test('what the account has brought in leads to where it came from, and to how to earn more', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'earns rewards');
  await page.getByRole('tab', { name: 'Discover' }).click();
  const title = page.getByTestId('value-showcase-title');
  await expect(title).toHaveText(/^\$\d+\.\d\d$/);
  const sum = await title.innerText();
  const legend = button(page, /^Cash back \$.+, Interest \$.+, Round-ups \$/);
  await expect(legend).toHaveText('Cash backInterestRound-ups');
  await legend.click();
  await expect(legend).toHaveText(/^(\$\d+\.\d\d){3}$/);
  const shares = (await legend.innerText()).match(/\d+\.\d\d/g)?.map(Number) ?? [];
  expect(shares.reduce((all, share) => all + share, 0)).toBeCloseTo(Number(sum.slice(1)));

  await button(page, /^See where it came from/).click();
  await expect(total(page)).toHaveText(sum);
  await button(page, 'Interest').first().click();
  await expect(total(page)).toHaveText(`$${shares[1]?.toFixed(2)}`);
  await expect(rows(page).first()).toContainText('Interest');
  await expect(rows(page).filter({ hasText: 'Round-up' })).toHaveCount(0);
  expect(await accessibilityFaults(page)).toEqual([]);

  await button(page, 'How to earn and save more').click();
  const ways = page.getByTestId('how-to-save-more-card');
  await expect(ways).toContainText('2.00% APY');
  await ways.getByRole('button', { name: /^See all offers/ }).click();
  await expect(page.getByTestId('rewards-offers-screen')).toBeVisible();
});

test('a purchase tells what it earned, and leads to its points', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'collects points');
  await button(page, /^Cash, Total balance/).click();
  await page.getByTestId('spend-activity').getByText('Harbor Street Market').first().click();
  await expect(page.getByTestId('transaction-earned')).toContainText('2% cash back');
  await page.getByTestId('transaction-earned-points-0').click();
  await expect(page.getByTestId('points-entry-details-screen')).toContainText(
    /\+64 points.*Harbor Street Market/,
  );
});

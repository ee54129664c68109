import type { Page } from '@playwright/test';
import { drag } from './support/drag.ts';
import { openGallery } from './support/openGallery.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

// Gives all tests here a context with touch, as two of them pull the page down.
test.use({ hasTouch: true });

/**
 * Hidden matches are left out, since a click on a locator that matches two elements fails.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
/**
 * Without exact, “Savings” would also match a tab with a longer name.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const activity = (page: Page) => page.getByTestId('spend-activity');

/** Follows the home screen's card. */
async function openAccount(page: Page) {
  await button(page, /Total balance/).click();
  await page.getByTestId('checking-account-balance-card').waitFor();
}

test('a pull brings what was bought since, and the lists of savings add up to the balance', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('everything');
  await app.open();
  await signIn(page, 'everything');
  await openAccount(page);
  await expect(activity(page)).toContainText('Luma Coffee');
  await expect(page.getByLabel('Money in and out of checking by month')).toBeVisible();

  await standIn.changeBanking(phone, { purchase: { merchant: 'Quill Books', amount: 1000 } });
  // Checked before the pull, to show that the purchase isn't there yet and the pull is what brings
  // it.
  await expect(activity(page)).not.toContainText('Quill Books');
  await drag(page, 200, 400);
  await expect(activity(page)).toContainText('Quill Books');
  await expect(page.getByTestId('checking-account-balance-card')).toContainText('$242.19');

  await tab(page, 'Savings').click();
  const chart = page.getByTestId('savings-account-balance-chart-line-chart-card');
  await expect(chart).toContainText('$3,890.50');
  await expect(page.getByTestId('pocket-list-card')).toContainText('Evie’s Savings');
  await expect(page.getByTestId('goal-list-card')).toContainText('Holiday');
});

test('activity that can’t be loaded leaves the balance, and comes at the next try', async ({
  app,
  page,
  standIn,
}) => {
  // No number of times is given, so the failure isn't limited to one request. The balance is
  // expected all the same, as it mustn't depend on the list of activity.
  await standIn.fail({
    path: '/zarrow/banking/pockets/:id/transaction/*',
    status: 500,
    body: {},
  });
  await app.open();
  await signIn(page, 'checking only');
  await openAccount(page);
  await expect(page.getByText('Your activity can’t be shown right now')).toBeVisible();
  await expect(page.getByTestId('checking-account-balance-card')).toContainText('$1,242.19');
  await tryAgain(standIn, button(page, 'Try again'));
  await button(page, 'See all').click();
  await expect(page.getByTestId('pocket-transactions')).toContainText('Luma Coffee');
});

test('a customer who may only spend sees no savings', async ({ app, page, standIn }) => {
  const { phone } = demoCustomer('checking only');
  await standIn.changeBanking(phone, {
    features: { user_is_restricted_to_spend_tab: 'AVAILABLE' },
  });
  await app.open();
  await signIn(page, 'checking only');
  await openAccount(page);
  // Proves that the page is loaded. The missing tab in the next step would otherwise also pass on
  // an empty screen.
  await expect(activity(page)).toContainText('Luma Coffee');
  await expect(tab(page, 'Savings')).toHaveCount(0);
});

test('the savings tab leads on to a goal, and a suggestion can be put away', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await openGallery(app, 'Banking');
  const suggestion = page.getByTestId('save-bulletin');
  // Remembered to show that closing a suggestion brings up another one: the card stays, its
  // heading changes.
  const first = await suggestion.getByRole('heading').innerText();
  await suggestion.getByRole('button', { name: 'Close' }).click();
  await expect(suggestion.getByRole('heading')).not.toHaveText(first);
  await button(page, /^Set a savings goal/).click();
  await expect(page.getByTestId('target')).toContainText('SavePocketGoalName');
});

test('a goal that was set on another device comes with a pull, and shows how far it is', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await openAccount(page);
  await tab(page, 'Savings').click();
  // The list has to be loaded without the goal first, so that the goal can come from nothing but
  // the pull.
  await page.getByTestId('pocket-list-card').waitFor();

  // The two amounts differ in unit: the balance is in cents, 200_00 being $200.00, while
  // goal_amount is in dollars and shows as $800.00. A quarter of the goal is thus reached.
  await standIn.changeBanking(demoCustomer('checking only').phone, {
    pockets: [
      { pocket_id: 'piano', name: 'Piano', type: 'Saving', balanceCents: 200_00, goal_amount: 800 },
    ],
  });
  await drag(page, 200, 400);
  const goal = page.getByTestId('goal-list-cell-piano');
  await expect(goal).toContainText('Piano');
  await expect(goal).toContainText('$800.00');
  await expect(goal.getByTestId(/-goal-avatar-progress$/)).toBeVisible();
});

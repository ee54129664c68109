import type { Page } from '@playwright/test';
import { leaveGallery, openGallery } from './support/openGallery.ts';
import { demoCustomer, keepInUse, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const CRYPTO = '/halden/crypto/v1/accounts/:id/portfolio';
const TOKEN_IS_OLD_MS = 2 * 60 * 60 * 1000;

/** The cards that keep their place, from the top down, with what they say. */
const CARDS = [
  ['credit-card-card', '$53.75'],
  ['loans-card', '$'],
  ['pay-later-card', '$339.20'],
  ['credit-builder-card', '$125.00'],
  ['credit-insights-card', '684'],
  ['crypto-card', '$1,450.05'],
  // Share prices move a little.
  ['invest-card', '$90'],
  ['wireless-plan-card', '(212) 555-0102'],
] as const;

const TALL = { width: 412, height: 2400 };

/** Keeps replies back until the test lets them through, however slow the machine is. */
async function holdBack(page: Page, requests: RegExp) {
  const { promise, resolve } = Promise.withResolvers<void>();
  await page.route(requests, (route) => promise.then(() => route.fallback()));
  return resolve;
}

/** Read in one go: a placeholder is drawn anew when the code of its card arrives. */
const placesOf = (page: Page, testIds: string[]) =>
  page.evaluate(
    (ids) =>
      ids.map((id) => {
        const card = `[data-testid="${id}"], [data-testid="${id}-skeleton"]`;
        const box = document.querySelector(card)?.getBoundingClientRect();
        return { id, top: box?.top, height: box?.height };
      }),
    testIds,
  );

test('each product takes the place that was kept for it', async ({ app, page }) => {
  const letThrough = await holdBack(
    page,
    /\/(halden\/(cash-advance|credit-card|crypto|invest|posloan|wireless)|zarrow\/creditinsights)\//,
  );
  await page.setViewportSize(TALL);
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('wireless-plan-card-skeleton').waitFor();
  // The next steps come before the products.
  await page.getByTestId('add-to-native-wallet-task-cell').waitFor();
  const all = ['cash-advance-tuck-under', ...CARDS.map(([testId]) => testId)];
  const places = await placesOf(page, all);

  letThrough();
  for (const [testId, text] of CARDS) {
    await page.getByTestId(testId).waitFor();
    await expect(page.getByTestId(testId)).toContainText(text);
  }
  await expect(page.getByTestId('cash-advance-tuck-under')).toContainText('Up to $200 available');
  await expect.poll(() => placesOf(page, all)).toEqual(places);
});

test('where there is little room the balance gets smaller, and every figure of it shows', async ({
  app,
  page,
}) => {
  // A phone's page, enlarged by half.
  await page.setViewportSize({ width: 266, height: 600 });
  await app.open();
  await signIn(page, 'everything');
  const balance = page.getByTestId('total-balance');
  const isWhole = () =>
    balance.evaluate((text) => {
      const figures = document.createRange();
      figures.selectNodeContents(text);
      const room = text.parentElement?.getBoundingClientRect().right ?? 0;
      return figures.getBoundingClientRect().right <= room + 1;
    });
  await expect(balance).toHaveText('$5,132.69');
  await expect.poll(isWhole).toBe(true);
});

test('tasks that come late neither keep the cards away nor push them down', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.enroll(demoCustomer('checking only').phone, 'vantu_credit_card');
  const letThrough = await holdBack(page, /activation-checklists/);
  await page.setViewportSize(TALL);
  await app.open();
  await signIn(page, 'checking only');
  await page.getByTestId('credit-card-card-latest').getByText('None yet').waitFor();
  const places = await placesOf(page, ['credit-card-card']);

  letThrough();
  await page.getByTestId('activation-checklist-task-cell').waitFor();
  expect(await placesOf(page, ['credit-card-card'])).toEqual(places);
});

test('the rest of the page that can’t be loaded says so, and then takes its place', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.enroll(demoCustomer('checking only').phone, 'vantu_credit_card');
  await page.route(/LaterSections/, (route) => route.abort());
  app.expectError(/LaterSections|load a screen/);
  await app.open();
  await signIn(page, 'checking only');
  const failed = page.getByTestId('later-sections-error');
  await failed.waitFor();
  await page.unroute(/LaterSections/);
  await failed.getByRole('button', { name: 'Try again' }).click();
  await page.getByTestId('credit-card-card').waitFor();
  await expect(page.getByTestId('activation-checklist-task-cell')).toBeVisible();
});

test('a cash advance that can’t be loaded says so, and then what is owed', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('overdue loan');
  await standIn.enroll(phone, 'vantu_cash_advance');
  await standIn.changeBanking(phone, {
    features: { show_pos_loan_dpd_interstitial_alert: 'UNAVAILABLE' },
  });
  await standIn.fail({ path: '/halden/cash-advance/*', status: 403 });
  await app.open();
  await signIn(page, 'overdue loan');
  const strip = page.getByTestId('cash-advance-tuck-under');
  const retry = strip.getByRole('button', { name: 'Try again' });
  await tryAgain(standIn, retry);
  await expect(strip).toContainText('$77.25 to repay');
});

test('a service that is down takes nothing but its own card with it', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: CRYPTO, status: 403 });
  await page.setViewportSize(TALL);
  await app.open();
  await signIn(page, 'everything');
  const failed = page.getByTestId('crypto-card-error');
  await failed.waitFor();
  await expect(failed).toContainText('Your money is safe');
  await page.getByTestId('invest-card').waitFor();
  await expect(page.getByTestId('invest-card')).toContainText('$90');
  await tryAgain(standIn, failed.getByRole('button', { name: 'Try again' }));
  await expect(page.getByTestId('crypto-card')).toContainText('$1,450.05');
});

test('the whole card leads on, but for the controls in it', async ({ app, page }) => {
  await page.setViewportSize(TALL);
  await app.open();
  await signIn(page, 'everything');
  const card = page.getByTestId('credit-builder-card');
  await card.getByText('Autopay is on').click();
  await expect(page).toHaveURL(/CreditBuilder/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();
  await card.getByRole('button', { name: /^Pay/ }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('card holders learn why they can’t spend their full limit yet', async ({ app, page }) => {
  await page.setViewportSize(TALL);
  await app.open();
  await signIn(page, 'everything');
  await page.getByRole('button', { name: 'About your temporary credit limit' }).click();
  const sheet = page.getByRole('dialog');
  await sheet.waitFor();
  await expect(sheet).toContainText('$1,381 for now');
  await expect(sheet).toContainText('full credit limit of $2,500');
  await sheet.getByRole('button', { name: 'Close' }).last().click();
  await expect(sheet).toHaveCount(0);
});

test('a pay-later loan that can’t be loaded says so, and then that its payment is late', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeBanking(demoCustomer('overdue loan').phone, {
    features: { show_pos_loan_dpd_interstitial_alert: 'UNAVAILABLE' },
  });
  await standIn.fail({ path: '/halden/posloan/*', status: 403 });
  await app.open();
  await signIn(page, 'overdue loan');
  const retry = page.getByTestId('pay-later-card-error').getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  await page.waitForLoadState('networkidle');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await tryAgain(standIn, retry);
  const card = page.getByTestId('pay-later-card');
  await expect(card).toContainText('$198.60');
  await expect(card.getByRole('img', { name: '50% paid back' })).toBeVisible();
  await expect(page.getByTestId('home-bulletin-board')).toContainText(
    'Your Pay Later payment is late',
  );
});

test('the credit score is offered until the customer has it, and then it has its card', async ({
  app,
  page,
  standIn,
}) => {
  const offer = page.getByTestId('discover-more-credit-monitoring-cell');
  await app.open();
  await signIn(page, 'checking only');
  await expect(page.getByTestId('credit-insights-card')).toHaveCount(0);
  await openGallery(app, 'Home');
  await offer.click();
  await expect(page.getByTestId('target')).toHaveText(/^CrossSell .*ActivateCreditInsights/);

  await standIn.enroll(demoCustomer('checking only').phone, 'vantu_credit_insights');
  // The next token carries the product.
  await page.clock.setSystemTime(Date.now() + TOKEN_IS_OLD_MS);
  await keepInUse(page);
  await page.reload();
  await page.getByTestId('discover-more-card-expandable-card').waitFor();
  await expect(offer).toHaveCount(0);
  await leaveGallery(app, page);
  await page.getByTestId('credit-insights-card').waitFor();
  await expect(page.getByTestId('credit-insights-card')).toContainText('684');
});

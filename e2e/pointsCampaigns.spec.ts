import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const { phone } = demoCustomer('collects points');
const ACTIVATE = '/halden/rewards/v1/campaigns/activate';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Hands the running app a link, as the system does when one is tapped elsewhere. */
const receive = (page: Page, path: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example/${path}`,
  );

/** "true" while the points in the header have a power-up to celebrate. */
const celebration = (page: Page) =>
  page.evaluate(() => {
    const key = Object.keys(localStorage).find((each) =>
      each.endsWith(':SEEN_POWER_UP_POINTS_BUTTON_ANIMATION'),
    );
    return key && localStorage.getItem(key);
  });

test('a power-up is switched on from its tile, raises cash back and is celebrated once', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeBanking(phone, { user: { is_paycheck_user: true } });
  await app.open();
  await signIn(page, 'collects points');
  await receive(page, 'link/points/screen');
  await button(page, 'Double your Grovane cash back').click();
  const powerUp = page.getByTestId('power-up-points-interstitial').first();
  await expect(powerUp).toContainText(/Cash back at Grovane.*6%.*instead of 3%/);
  expect(await accessibilityFaults(page)).toEqual([]);

  await standIn.fail({ path: ACTIVATE, status: 409 });
  await button(page, 'Turn it on').click();
  await expect(page.getByRole('dialog')).toContainText('We couldn’t turn that on');
  await page.getByRole('dialog').getByRole('button').first().click();
  expect(await celebration(page)).toBeUndefined();
  await standIn.endFaults();
  await button(page, 'Turn it on').click();
  await expect(button(page, 'Done')).toBeVisible();
  expect(await celebration(page)).toBe('true');
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'See offers').click();
  await expect(page.getByTestId('campaign-boost-grovane-left-secondary')).toHaveText(
    '3% 6% back at Grovane',
  );

  await app.open();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect.poll(() => celebration(page)).toBe('false');
  await expect(page.getByTestId('animated-power-up-celebration')).toHaveCount(0);
});

test('home announces a boost once, and the header reminds of it', async ({
  app,
  page,
  standIn,
}) => {
  const boost = {
    campaign_id: 'boost-restaurants',
    category: 'RESTAURANTS',
    initial_badge: { asset_id: 'points-boost' },
    post_action_badge: { asset_id: 'points-boost-active' },
    details: { title: 'Triple points at restaurants', subtitle: 'All week, with your debit card.' },
    share_message: 'I get triple points at restaurants this week.',
  };
  await app.open();
  await signIn(page, 'collects points');
  await standIn.changePoints(phone, { campaigns: { balance_interstitial: [boost] } });
  await app.open();
  const announcement = page.getByTestId('shareable-boost-interstitial').first();
  await expect(announcement).toContainText('Triple points at restaurants');
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Close').click();

  await app.open();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Triple points at restaurants').click();
  await button(page, 'Turn it on').click();
  await expect(button(page, 'Tell a friend')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Done').click();
  await expect(page.getByTestId('points-button-press-container')).toBeVisible();
});

test('links lead to campaigns, also to one that is over', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'collects points');
  for (const [link, text] of [
    ['campaign?id=promo-bill-pay', 'Get 500 points for your first bill'],
    ['campaign?id=long-gone', 'This offer is over'],
    ['mil-giveaway', 'The giveaway is over'],
    ['starter-bonus', 'Start with 5,000 points'],
  ]) {
    await receive(page, `link/points/${link}`);
    await expect(page.getByRole('heading', { name: text }).filter({ visible: true })).toBeVisible();
  }
  await button(page, 'Set up direct deposit').click();
  await expect(page).toHaveURL(/direct-?deposit/i);
});

test('who has points but no account to redeem them to is offered one', async ({ app, page }) => {
  await app.open();
  const customer = demoCustomer('wallet only');
  await askForCode(page, customer.phone);
  await enterCode(page);
  await enterPasscode(page, customer.passcode ?? '');
  await page.getByTestId('wallet-dda-cross-sell-comparison').first().waitFor();
  await button(page, 'Close').click();
  await receive(page, 'link/points/screen');
  await button(page, 'Turn your points into money').click();
  await expect(page).toHaveURL(/CrossSell/);
});

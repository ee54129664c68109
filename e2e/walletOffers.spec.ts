import type { Page } from '@playwright/test';
import type { TestUser } from '../src/developerTools/testAccount/endpoints.ts';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { askForCode, enterCode, enterPasscode } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

test.slow();
test.use({ permissions: ['camera'] });

/** Has had a wallet for long, and never paid with it. */
let customer: TestUser;
test.beforeEach(async ({ standIn }) => {
  customer = await standIn.createTestUser('TAMLO_ONLY');
  await standIn.setFirstEnrollment(customer.phone, '2023-03-14');
});

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });
const bonusTile = (page: Page) => button(page, /Earn 500 points/);

async function signInToWallet(app: TestedApp, page: Page) {
  await app.open();
  await askForCode(page, customer.phone.slice(-10));
  await enterCode(page);
  await enterPasscode(page, customer.passcode);
}

async function openWallet(app: TestedApp, page: Page) {
  await signInToWallet(app, page);
  await bonusTile(page).waitFor();
}

/** Who pays with another bank's card is shown once how the checking account compares. */
async function addFirstCard(page: Page) {
  await button(page, 'Add your first card').click();
  await page.getByLabel('Card number').fill('4242 4242 4242 4242');
  await page.getByLabel('Expires').fill('12/39');
  await page.getByLabel('Security code').fill('123');
  await page.getByTestId('wallet-add-card-entry-submit-button').click();
  await page.getByTestId('wallet-dda-cross-sell-comparison').first().waitFor();
  await button(page, 'Close').click();
}

async function payAtRegister(page: Page) {
  await button(page, 'Pay with a QR code').click();
  await page.getByLabel('The register’s code').fill('GROVANEPAY.1.PS.0417');
  await button(page, 'Scan this code').click();
  await page.getByTestId('card-payment-sheet-pay-button').click();
}

test('who is new to the wallet is welcomed once', async ({ app, page, standIn }) => {
  await standIn.setFirstEnrollment(customer.phone, '2026-01-05');
  await signInToWallet(app, page);
  await expect(heading(page, 'This is your wallet')).toBeVisible();
  await expect(page.getByText('Welcome, Terry')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Go to my wallet').click();
  await expect(bonusTile(page)).toBeVisible();

  await page.reload();
  await expect(bonusTile(page)).toBeVisible();
  await expect(heading(page, 'This is your wallet')).toHaveCount(0);
});

test('the welcome bonus is explained, earned by one payment, and leads to redeeming it', async ({
  app,
  page,
}) => {
  await openWallet(app, page);
  await addFirstCard(page);
  await bonusTile(page).click();
  await expect(heading(page, 'Earn 500 points with one purchase')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, /Discover/).click();
  await expect(heading(page, 'Discover')).toBeVisible();
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await bonusTile(page).click();
  await button(page, /Open a checking account/).click();
  await expect(heading(page, 'Turn your points into money')).toBeVisible();
  await button(page, 'Close').click();
  await expect(bonusTile(page)).toBeVisible();

  await payAtRegister(page);
  const celebration = page.getByRole('dialog', { name: 'You earned 500 points' });
  await expect(celebration).toContainText('$23.87 paid');
  await celebration.getByRole('button', { name: 'Redeem' }).click();
  await expect(heading(page, /^Turn your points into/)).toBeVisible();
  await button(page, 'Close').click();

  await expect(page.getByTestId('wallet-points-balance')).toContainText('500 points');
  await expect(bonusTile(page)).toHaveCount(0);
  await button(page, /Earn points as you pay/).click();
  await expect(heading(page, 'How you earn points')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Got it').click();
  await payAtRegister(page);
  await expect(page.getByText('$23.87 paid')).toBeVisible();
  await expect(celebration).toHaveCount(0);
});

test('a friend is invited with what both of them earn', async ({ app, page, context, standIn }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await standIn.fail({
    path: '/zarrow/profile/user/feature-flags',
    status: 200,
    body: { tamlo_user_can_refer_friend: true, show_banking_cross_sell: true },
  });
  await openWallet(app, page);
  await button(page, /Invite friends/).click();
  await expect(page.getByText('You both get $10 cash back in points')).toBeVisible();
  await button(page, 'Invite your friends').click();
  await expect(page.getByText('Your invitation is copied').last()).toBeVisible();
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  expect(copied).toMatch(
    /Pay \$50 or more .* \$10 cash back .*https:\/\/go\.tamlo\.example\/invite/,
  );

  // The browser offers to share, and then doesn't.
  app.expectError(/Error opening share action in referrals/);
  await page.evaluate(() => {
    const share = () => Promise.reject(new Error('No app takes it'));
    Object.defineProperty(navigator, 'share', { value: share });
  });
  await button(page, 'Invite your friends').click();
  await expect(page.getByRole('dialog')).toContainText('https://go.tamlo.example/invite');
  await button(page, 'Copy link').click();
  await expect(page.getByText('Your link is copied').last()).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  expect(link).toMatch(/^https:\/\/go\.tamlo\.example\/invite\S*$/);
  await button(page, 'Back').click();
  await expect(bonusTile(page)).toBeVisible();
});

test('who was refused a checking account, and can’t apply again, reads what that means', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({
    path: '/zarrow/profile/user/feature-flags',
    status: 200,
    body: { show_banking_cross_sell: false },
  });
  await standIn.fail({
    path: '/zarrow/onboarding/who-am-i',
    status: 200,
    body: {
      products: {
        demand_deposit_accounts: { status: 'APPLICATION_DENIED', has_app_access: false },
        vantu_wallet: { status: 'ONBOARDING_COMPLETE', has_app_access: true },
      },
    },
  });
  // Nothing invites them to open one before.
  await signInToWallet(app, page);
  await button(page, /Checking.*wasn’t approved/).click();
  await expect(heading(page, /^We can’t open a checking account/)).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Done').click();
  await expect(bonusTile(page)).toBeVisible();

  // Nor does any page that speaks of what takes one.
  await app.open('/link/points/info');
  await button(page, 'Got it').click();
  await app.open('/link/wireless/checkout');
  await expect(page.getByText('It’s paid from a Tamlo checking account')).toBeVisible();
  await button(page, 'Got it').click();
  await expect(bonusTile(page)).toBeVisible();
});

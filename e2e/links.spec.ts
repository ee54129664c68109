import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { menuButton, openMenuItem } from './support/openMenuItem.ts';
import {
  askForCode,
  comeBackByPasscode,
  demoCustomer,
  enterCode,
  enterPasscode,
  signIn,
  signInByHand,
} from './support/signIn.ts';
import { expect, test } from './support/test.ts';

/** Hands the running app a link, as the system does when one is tapped elsewhere. */
const receive = (page: Page, path: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example/${path}`,
  );

const button = (page: Page, name: string) =>
  page.getByRole('button', { name }).filter({ visible: true });

async function openLink(page: Page, link: string) {
  await page.getByLabel('Link', { exact: true }).fill(link);
  await page.getByRole('button', { name: 'Open the link' }).click();
}

test('a link opens where it belongs: in the web view, in the browser or in the app', async ({
  app,
  page,
  context,
}) => {
  await context.route(/^https:\/\/[^/]+\.example\//, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<html lang="en"><title>Page</title><h1>${new URL(route.request().url()).host}</h1></html>`,
    }),
  );
  await app.open();
  await signInByHand(page, 'checking only');
  await openGallery(app, 'Session');

  await openLink(page, 'https://web.vantu.example/disputes/42');
  const webPage = page.getByTestId('web-view').contentFrame();
  await expect(webPage.getByRole('heading')).toHaveText('web.vantu.example');
  await page.getByRole('button', { name: 'Close' }).click();

  for (const link of [
    'https://web.vantu.example/careers',
    'https://link.tamlo.example.other.example/link/home',
  ]) {
    const newTab = context.waitForEvent('page');
    await openLink(page, link);
    await expect(await newTab).toHaveURL(link);
  }

  await openLink(page, 'https://link.tamlo.example/link/home');
  await expect(page.getByTestId('total-balance')).toBeVisible();
  expect(context.pages()).toHaveLength(3);
});

test('a link opened by nobody in particular waits for whoever signs in', async ({ app, page }) => {
  const { phone, passcode } = demoCustomer('checking only');
  await app.open('/link/banking/recurringtransfers?utm_source=mail');
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await expect(
    page.getByRole('heading', { name: 'Recurring transfers', exact: true }),
  ).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('a link can begin with the phone number, but not where the device knows its owner', async ({
  app,
  page,
}) => {
  const { phone, passcode } = demoCustomer('checking only');
  const link = 'link/banking/linked-accounts?bypassWelcome=true';
  const accounts = page.getByRole('heading', { name: 'Linked accounts' });
  await app.open(`/${link}`);
  await page.getByLabel('Phone number').fill(phone);
  await button(page, 'Continue').click();
  await enterCode(page);
  await enterPasscode(page, passcode);
  await accounts.waitFor();

  await comeBackByPasscode(page);
  await page.getByText('Welcome back').waitFor();
  await receive(page, link);
  await enterPasscode(page, passcode);
  await expect(accounts).toBeVisible();
});

test('a link to what is out of service leads to the balance, and one to a stranger’s loan nowhere', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('checking only');
  await standIn.changeBanking(phone, {
    features: { banking_down_state_availability: 'AVAILABLE' },
    codes: { RECURRING_TRANSFERS: 'VENDOR_OUTAGE' },
  });
  await app.open();
  await signInByHand(page, 'checking only');
  const profile = page.getByRole('tab', { name: 'Profile' });
  await profile.click();
  const isGivenUp = page.waitForEvent('console', (line) =>
    line.text().includes('Cleared the deep link'),
  );
  await receive(page, 'link/pay-later/VL-1?make_payment=true');
  await isGivenUp;
  await expect(profile).toHaveAttribute('aria-selected', 'true');
  await receive(page, 'link/banking/recurringtransfers');
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('a link to the credit card tells who has none', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'checking only');
  await app.open('/link/landing/home/credit-card');
  await expect(page.getByText('You don’t have a credit card with us')).toBeVisible();
});

test('a link into an account that was closed opens nothing, and says so', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'things have ended');
  await receive(page, 'link/banking/cashdeposit');
  await expect(
    page.getByRole('dialog', { name: 'This page isn’t available to you' }),
  ).toBeVisible();
});

test('a link to what takes a phone says so in a browser', async ({ app, page }) => {
  await app.open('/', { platform: 'web' });
  await signIn(page, 'everything');
  for (const path of ['checkdeposit', 'cardswitching']) {
    await receive(page, `link/banking/${path}`);
    const notice = page.getByRole('dialog', { name: 'This takes the phone app' });
    await expect(notice).toContainText('It can’t be done in a browser');
    await notice.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByTestId('total-balance')).toBeVisible();
  }
});

test('a link to a loan waits for its owner, and leads to the others where it is gone', async ({
  app,
  page,
}) => {
  const { phone, passcode } = demoCustomer('overdue loan');
  await app.open('/link/loan/pocket-1/repayment');
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await button(page, 'See your loans').click();
  await page.getByTestId('loan-screen').waitFor();
  await expect(page.getByTestId('loan-screen')).toContainText('Wexford Appliances');
  // Home is below it, and first of all tells of the late payment.
  await button(page, 'Back').click();
  await page.getByTestId('delinquent-loan-takeover').waitFor();
});

test('a link for a new passcode works where the device greets its owner, and not without its token', async ({
  app,
  page,
  standIn,
}) => {
  await app.open('/link/auth/reset-passcode');
  await signInByHand(page, 'checking only');
  await comeBackByPasscode(page);
  await page.getByText('Welcome back').waitFor();

  await standIn.sendPasscodeResetLink(demoCustomer('checking only').phone);
  await receive(page, (await standIn.lastLink()).slice(1));
  await page.getByLabel('Last four digits').waitFor();
});

test('whoever is signed in learns why a link for signing in doesn’t open', async ({
  app,
  page,
}) => {
  await app.open();
  await signInByHand(page, 'checking only');
  const dialog = page.getByRole('dialog');
  // Without a wallet, a shop's visit is one of those.
  await receive(page, 'link/wallet/v2/checkout?code=visit');
  await expect(dialog).toContainText('You’re already signed in');
  await dialog.getByRole('button').first().click();
  await expect(dialog).toBeHidden();
  await receive(page, 'link/onboarding?productIntent=vantu_banking');
  await expect(dialog).toContainText('You’re already signed in');
  await dialog.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('whoever is signed in when a checkout hands them over finds their wallet, and the visit is theirs', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signInByHand(page, 'everything');
  await receive(page, `link/wallet/v2/checkout?code=visit-${demoCustomer('everything').phone}`);
  await expect(page.getByRole('tab', { name: 'Wallet' })).toHaveAttribute('aria-selected', 'true');
  const claims = async () =>
    (await standIn.requests()).filter(({ body }) =>
      JSON.stringify(body ?? '').includes('CLAIM_TAMLO_GROVANE_REFERRAL'),
    );
  await expect.poll(async () => (await claims()).length).toBe(1);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a flow that ends at home ends there each time, whichever tab was open', async ({
  app,
  page,
}) => {
  app.expectError(/No purchase power/);
  await app.open();
  await signIn(page, 'checking only');
  for (const time of ['first', 'second', 'third']) {
    await page.getByRole('tab', { name: 'Discover' }).click();
    await page.getByRole('tab', { name: 'Discover', selected: true }).waitFor();
    await receive(page, 'link/pay-later/purchase-power');
    await expect(page.getByRole('tab', { name: 'Home', selected: true }), time).toBeVisible();
  }
});

test('a link home leads there also while a sheet is open', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'checking only');
  await openMenuItem(page, 'Transfer money');
  await page.getByTestId('transfer-money-amount').waitFor();
  await page.keyboard.type('25');
  await button(page, 'Continue').click();
  const sheet = page.getByRole('dialog', { name: 'Transfer to' });
  await sheet.waitFor();
  await receive(page, 'link/home');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(sheet).toHaveCount(0);
});

test('the link of a message that started the app counts before the address', async ({
  app,
  page,
}) => {
  await app.open();
  await signInByHand(page, 'checking only');
  const messageLink = 'https://link.tamlo.example/link/banking/linked-accounts';
  await app.open('/link/home', { messageLink });
  await expect(page.getByRole('heading', { name: 'Linked accounts' })).toBeVisible();
});

test('a link to an onboarding opens it over the welcome screen, and that alone when it is broken', async ({
  app,
  page,
}) => {
  await app.open('/link/onboarding/activate-card?source=store');
  await expect(page.getByRole('heading', { name: 'Activate your new card' })).toBeVisible();
  await app.open('/link/refer-a-friend?product=vantu_banking&referralCode=r1');
  await expect(button(page, 'Create an account')).toBeVisible();
});

test('a link to a page that the app lacks says so, before signing in and after it', async ({
  app,
  page,
}) => {
  const dialog = page.getByRole('dialog', { name: 'We can’t open this page yet' });
  await app.open('/link/no-such-page');
  await dialog.getByRole('button', { name: 'OK' }).click();
  await signInByHand(page, 'checking only');
  await receive(page, 'link/no-such-page');
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('a link to an onboarding that can’t be loaded says so, and works the next time', async ({
  app,
  page,
}) => {
  await page.route(/onboardingStacks/, (route) => route.abort());
  await app.open('/link/onboarding/activate-card');
  const dialog = page.getByRole('dialog', { name: 'We couldn’t load this page' });
  await dialog.getByRole('button', { name: 'OK' }).click();
  await page.unroute(/onboardingStacks/);
  await receive(page, 'link/onboarding/activate-card');
  await expect(page.getByRole('heading', { name: 'Activate your new card' })).toBeVisible();
});

test('a link whose data can’t be read says so, and works once it can', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: '/zarrow/banking/pockets', status: 403 });
  await app.open();
  await askForCode(page, demoCustomer('checking only').phone);
  await enterCode(page);
  await enterPasscode(page, demoCustomer('checking only').passcode);
  await page.getByTestId('banking-card-error').waitFor();
  await receive(page, 'link/debittransactionactivity');
  const dialog = page.getByRole('dialog', { name: 'We couldn’t load this page' });
  await dialog.getByRole('button', { name: 'OK' }).click();
  await standIn.endFaults();
  await receive(page, 'link/debittransactionactivity');
  await expect(page.getByRole('combobox', { name: 'Search transactions' })).toBeVisible();
});

test('a reload follows the link that opened the page again, until its visitor has left', async ({
  app,
  page,
}) => {
  await app.open('/link/onboarding?partner=ORRIN&leadId=lead-1', { platform: 'web' });
  const number = page.getByLabel('Phone number').filter({ visible: true });
  await number.waitFor();
  await page.reload();
  await number.waitFor();
  await page.goBack();
  await button(page, 'Create an account').waitFor();
  await page.reload();
  await expect(button(page, 'Create an account')).toBeVisible();
});

test('a link closes the menu, which would hide its page', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'checking only');
  await menuButton(page).click();
  const menu = page.getByRole('dialog', { name: 'Move money' });
  await expect(menu).toBeVisible();
  await receive(page, 'link/spend');
  await expect(menu).toHaveCount(0);
  await expect(page.getByText('Available in checking')).toBeVisible();
});

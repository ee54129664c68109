import type { Page } from '@playwright/test';
import { STAND_IN_PATHS } from '../src/core/api/constants/standInPaths.ts';
import { button, heading } from './support/apply.ts';
import { field, press } from './support/openCheckout.ts';
import {
  askForCode,
  askToSignOut,
  demoCustomer,
  enterCode,
  signInByHand,
} from './support/signIn.ts';
import { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

/* Somebody proves their number, and leaves before they have an account. */

test.use({ hasNewFrontDoor: true });

const { phone } = demoCustomer('new');

async function chooseScore(page: Page) {
  await button(page, 'Create an account').click();
  await page.getByTestId('front-door-vantu_credit_insights').click();
}

async function chooseWallet(page: Page) {
  await button(page, 'Create an account').click();
  await page.getByTestId('front-door-vantu_wallet').click();
  await button(page, 'Get started').click();
}

const choosePreQualification = (page: Page) => press(page, 'See if you pre-qualify');

async function giveName(page: Page) {
  await field(page, 'First name').fill('Nadia');
  await field(page, 'Last name').fill('Newman');
  await button(page, /^(Next|Continue)$/).click();
}

async function proveNumber(page: Page) {
  await field(page, 'Phone number').fill(phone);
  await press(page, 'Continue');
  await enterCode(page);
}

async function leaveMidway(page: Page) {
  await chooseScore(page);
  await giveName(page);
  await proveNumber(page);
  await expect(heading(page, 'How can we reach you?')).toBeVisible();
}

test('whoever opens the app next proves a number of their own', async ({ app, page }) => {
  test.slow();
  await app.open('/', { platform: 'web' });
  await leaveMidway(page);
  await page.goto('about:blank');
  await app.open();
  await chooseScore(page);
  // That goes on with what its own visitor has proven, if anything.
  await page.reload();
  await chooseScore(page);
  await giveName(page);
  await expect(field(page, 'Phone number')).toHaveValue('');
  for (const [path, begin] of [
    ['/', chooseScore],
    ['/', chooseWallet],
    ['/link/credit-card/onboarding', choosePreQualification],
  ] as const) {
    await page.goto('about:blank');
    await app.open(path);
    await begin(page);
    await giveName(page);
    await expect(field(page, 'Phone number')).toHaveValue('');
  }
});

test('so does whoever begins anew on the same page, by a button or a link', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await askForCode(page, demoCustomer('everything').phone);
  await enterCode(page);
  await expect(heading(page, 'Enter your passcode')).toBeVisible();
  const welcome = button(page, 'Create an account');
  await expect(async () => {
    if (!(await welcome.isVisible())) await page.goBack();
    await expect(welcome).toBeVisible({ timeout: 2000 });
  }).toPass();
  await leaveMidway(page);
  await page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    'https://link.tamlo.example/link/credit-card/onboarding',
  );
  await choosePreQualification(page);
  await giveName(page);
  await expect(field(page, 'Phone number')).toHaveValue('');
});

test('a passcode can be chosen only by who has just proven the number', async ({ app, page }) => {
  test.slow();
  const title = heading(page, 'Choose a passcode');
  const begin = async () => {
    await askForCode(page, demoCustomer('must set a passcode').phone);
    await enterCode(page);
    await expect(title).toBeVisible();
  };
  await page.clock.install();
  await app.open('/', { platform: 'web' });
  await begin();
  const flags = page.waitForResponse((reply) => reply.url().includes(STAND_IN_PATHS.FLAGS));
  await page.reload();
  await flags;
  await chooseScore(page);
  await giveName(page);
  await expect(field(page, 'Phone number')).toHaveValue('');

  await app.open('/', { platform: 'web' });
  await begin();
  for (const y of [300, 400]) {
    await page.clock.fastForward('10:00');
    await page.mouse.move(200, y);
  }
  await page.waitForTimeout(500);
  await expect(title).toBeVisible();
  await page.clock.fastForward('16:00');
  await page.getByRole('dialog', { name: 'Please sign in again' }).getByText('OK').click();
  await expect(button(page, 'Create an account')).toBeVisible();
});

test('whoever finds the browser closed there can’t read what would let them choose it', async ({
  app,
  page,
}) => {
  await app.open('/', { platform: 'web' });
  await askForCode(page, demoCustomer('must set a passcode').phone);
  await enterCode(page);
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
  const kept = await page.evaluate(async () => {
    const done = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    const items = (await done(indexedDB.open('secure-storage')))
      .transaction('items')
      .objectStore('items');
    const [key, { iv, cipher }] = await Promise.all([
      done<CryptoKey>(items.get('key')),
      done<{ iv: BufferSource; cipher: BufferSource }>(items.get('item:vantu_user_session')),
    ]);
    const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, cipher);
    return new TextDecoder().decode(text);
  });
  expect(kept).toBe('');
});

test('who left a sign-up can borrow at a till later, and open a wallet in a shop’s checkout', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open('/', { platform: 'web' });
  await leaveMidway(page);
  await app.open('/link/onboarding?partner=GROVANE_SHOPPER_LOAN_INSTORE&transactionId=t1');
  await field(page, 'Amount').fill('200');
  await press(page, 'Continue');
  await proveNumber(page);
  await expect(field(page, 'First name').or(field(page, 'Email address'))).toBeVisible();

  await app.open('/');
  await leaveMidway(page);
  await app.open('/link/wallet/v2/checkout?code=visit2125550100');
  await press(page, 'Continue');
  await enterCode(page);
  await expect(field(page, 'First name').or(field(page, 'Email address'))).toBeVisible();
});

test('a sign-up goes on whoever signs in or out in another tab, and ends nothing there', async ({
  app,
  page,
  context,
}) => {
  test.slow();
  await app.open('/', { platform: 'web' });
  await leaveMidway(page);
  const otherTab = await context.newPage();
  await new TestedApp(otherTab).open();
  await signInByHand(otherTab, 'checking only');
  await field(page, 'Email address').fill('nadia.newman@example.com');
  await press(page, 'Home address');
  await field(page, 'Street address').pressSequentially('maple st');
  await page.getByRole('option', { name: /218 Maple Street/ }).click();
  await press(page, 'Done');
  await press(page, 'Confirm');
  await press(page, 'Next');
  await expect(field(page, 'Date of birth')).toBeVisible();

  await press(page, 'Close');
  await page.getByRole('dialog').getByText('Leave', { exact: true }).click();
  await expect(button(page, 'Create an account')).toBeVisible();
  await otherTab.reload();
  await expect(otherTab.getByTestId('total-balance')).toBeVisible();
  await (await askToSignOut(otherTab)).click();
  await expect(button(otherTab, 'Create an account')).toBeVisible();
});

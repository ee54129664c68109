import type { Page } from '@playwright/test';
import { appUrl } from './support/appUrl.ts';
import { field, openCheckout, press } from './support/openCheckout.ts';
import { openLoan } from './support/posLoan.ts';
import { askForCode, demoCustomer, enterCode, signIn, signInByHand } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const signInButton = (page: Page) => page.getByRole('button', { name: 'Sign in' });

test('a first start ends on the welcome screen; the device stays in its group of testers', async ({
  app,
  page,
}) => {
  const group = () => page.evaluate(() => localStorage.getItem('LD_BUCKET_NUMBER'));
  await app.open();
  await expect(signInButton(page)).toBeVisible();
  await expect.poll(group).toMatch(/^bucket\.\d+$/);
  const atFirst = await group();
  await page.reload();
  await expect(signInButton(page)).toBeVisible();
  expect(await group()).toBe(atFirst);
});

test('a browser that is too old for the app’s code says so', async ({ page }) => {
  await page.addInitScript(() => Reflect.deleteProperty(window, 'CompressionStream'));
  await page.goto(appUrl(), { waitUntil: 'commit' });
  await expect(page.getByRole('alert')).toContainText('Your browser is too old for Tamlo.');
  await expect(signInButton(page)).toHaveCount(0);
});

/** Keeps the app's code away until what this gives is called. */
async function holdCode(page: Page) {
  const { promise: isWanted, resolve: letCome } = Promise.withResolvers<void>();
  await page.route(/\/index-\w+-1\.js/, async (route) => {
    await isWanted;
    await route.continue();
  });
  return letCome;
}

test.describe('before any code has come', () => {
  test.skip(Boolean(process.env.APP_URL), 'Only the built app has its first page drawn');

  test('newcomers see the welcome screen, and what they press isn’t lost', async ({
    app,
    page,
  }) => {
    const letCodeCome = await holdCode(page);
    const isOpen = app.open();
    await signInButton(page).click();
    // Browsers translate what there is to read, and what comes later after a while.
    await signInButton(page).evaluate((button) => {
      button.textContent = 'Iniciar sesión';
    });
    letCodeCome();
    await isOpen;
    await expect(page.getByLabel('Phone number')).toBeVisible();
  });

  test('newcomers get on although the first scripts were lost on their way', async ({
    app,
    page,
  }) => {
    // Without the loader, the files behind it run in vain.
    app.expectError(/__d is not defined/);
    const lost = new Set<string>();
    await page.route(/\/_expo\/static\/js\//, (route) => {
      const url = route.request().url();
      if (lost.size === 2 || lost.has(url)) return route.fallback();
      lost.add(url);
      return route.abort();
    });
    await app.open();
    await signInButton(page).click();
    await expect(page.getByLabel('Phone number')).toBeVisible();
  });

  test('newcomers get on although a picture never comes', async ({ app, page }) => {
    await page.route('**/*.webp', () => {});
    // Its page is never quite there.
    app.open().catch(() => {});
    await signInButton(page).click();
    await expect(page.getByLabel('Phone number')).toBeVisible();
  });

  test('who has no network is told so, and gets on once it is back', async ({ app, page }) => {
    app.expectError(/Failed to load resource|__d is not defined/);
    const code = /\/_expo\/static\/js\//;
    await page.route(code, (route) => route.abort());
    const isOpen = app.open();
    await signInButton(page).click();
    const trouble = page.getByText('Tamlo can’t load right now.');
    await expect(trouble).toBeVisible();
    await page.unroute(code);
    await isOpen;
    await expect(page.getByLabel('Phone number')).toBeVisible();
    await expect(trouble).toHaveCount(0);
  });

  test('who is signed in doesn’t see it flash', async ({ app, page }) => {
    await app.open();
    await signInByHand(page, 'everything');
    const letCodeCome = await holdCode(page);
    await page.reload({ waitUntil: 'commit' });
    await expect(page.getByLabel('Tamlo')).toBeVisible();
    await expect(signInButton(page)).toBeHidden();
    letCodeCome();
    await expect(page.getByTestId('total-balance')).toBeVisible();
  });

  test('who is signed in isn’t kept from home where the browser forgot it', async ({
    app,
    page,
  }) => {
    await app.open();
    await page.addInitScript(() => localStorage.removeItem('starts-elsewhere'));
    await signIn(page, 'checking only');
    await expect(signInButton(page)).toHaveCount(0);
  });

  test('shoppers see what the partner’s checkout opens', async ({ page, standIn }) => {
    // The press waits for what the partner knows of the shopper, too.
    await standIn.fail({ path: '/zarrow/onboarding/command', delayMs: 2000, times: 1 });
    const letCodeCome = await holdCode(page);
    const isOpen = openCheckout(page, { code: 'visit' });
    const frame = page.frameLocator('iframe');
    await press(frame, 'Continue');
    letCodeCome();
    await isOpen;
    await enterCode(frame);
    await expect(field(frame, 'First name')).toBeVisible();
  });

  test('shoppers who lose the network on the way can try again', async ({ app, page }) => {
    app.expectError(/Failed to load resource/);
    const checkoutCode = /\/OnboardingWalletStack-\w+\.js/;
    await page.route(checkoutCode, (route) => route.abort());
    const frame = await openCheckout(page, { code: 'visit' });
    const tryAgain = frame.getByRole('button', { name: 'Try again' });
    await expect(tryAgain).toBeVisible();
    await page.unroute(checkoutCode);
    await tryAgain.click();
    await press(frame, 'Continue');
    await enterCode(frame);
  });

  test('who takes a loan at a partner isn’t sent the app that lies behind a sign-in', async ({
    page,
  }) => {
    const scripts: string[] = [];
    page.on('request', (request) => scripts.push(request.url()));
    const frame = await openLoan(page, { loanId: 'visit' });
    await expect(field(frame, 'Phone number')).toBeVisible();
    // What is fetched ahead comes now.
    await page.waitForTimeout(2000);
    expect(scripts.filter((url) => /\/(AppStack|LaterSections)-/.test(url))).toEqual([]);
  });
});

test('in a window that is made narrow, the app is as wide as the window', async ({ app, page }) => {
  await page.setViewportSize({ width: 1000, height: 800 });
  await app.open();
  const button = page.frameLocator('iframe').getByRole('button', { name: 'Sign in' });
  await expect(button).toBeVisible();
  await page.setViewportSize({ width: 360, height: 800 });
  await expect(button).toBeInViewport({ ratio: 1 });
});

test('the app starts without its feature flags', async ({ app, page, standIn }) => {
  await standIn.fail({ path: '/launchdarkly/*', status: 503 });
  await app.open();
  await signInButton(page).click();
  await expect(page.getByLabel('Phone number')).toBeVisible();
});

test('a link for signed-in customers leads others to the welcome screen', async ({ app, page }) => {
  await app.open('/link/home');
  await expect(signInButton(page)).toBeVisible();
});

test('who tries the app finds the e-mail it sends, and pages where its links lead', async ({
  app,
  page,
  context,
}) => {
  await app.open();
  await askForCode(page, demoCustomer('must open a magic link').phone);
  await enterCode(page);
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Open email app' }).click();
  const mail = await opened;
  await mail.getByRole('link').click();
  await expect(mail.getByTestId('total-balance')).toBeVisible();

  await mail.getByRole('tab', { name: 'Profile' }).click();
  const help = context.waitForEvent('page');
  await mail.getByRole('button', { name: 'Help Center' }).click();
  await expect((await help).getByRole('heading')).toBeVisible();
});

import type { Page } from '@playwright/test';
import { askForCode, demoCustomer, enterCode } from './support/signIn.ts';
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
  await mail.getByRole('button', { name: 'Help center' }).click();
  await expect((await help).getByRole('heading')).toBeVisible();
});

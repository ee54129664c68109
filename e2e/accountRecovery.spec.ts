import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { demoCustomer, enterCode, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const COMMANDS = '/zarrow/authentication/command';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name }).filter({ visible: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const underCode = (page: Page) => page.getByTestId('account-recovery-code-input-tooltip');

/** Applies with the details of the customer who has a checking account only. */
async function applyWithAnothersDetails(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'everything');
  await openGallery(app, 'AccountRecovery');
  await button(page, 'Apply for checking').click();
  await expect(heading(page, 'You already have an account')).toBeVisible();
}

test('an applicant confirms the account they have, and goes on in it', async ({ app, page }) => {
  await applyWithAnothersDetails(app, page);
  await button(page, 'Continue').click();
  await expect(page.getByText('We sent six digits to c•••@example.com.')).toBeVisible();

  await enterCode(page, '000000');
  await expect(underCode(page)).toContainText('That code isn’t right');
  await page.getByText('Send a new code').click();
  await expect(page.getByTestId('global-toast-toast')).toContainText('New code sent');
  await enterCode(page);
  await expect(heading(page, 'Bringing your accounts together')).toBeVisible();
  await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
  await page.getByRole('tab', { name: 'Profile' }).click();
  // What is new on the page introduces itself.
  await button(page, 'Got it').click();
  await expect(heading(page, 'Carlos Reyes')).toBeVisible();
});

test('a merge whose reply got lost is noticed', async ({ app, page, standIn }) => {
  await applyWithAnothersDetails(app, page);
  await button(page, 'Continue').click();
  await expect(page.getByText('We sent six digits')).toBeVisible();
  await standIn.fail({ path: COMMANDS, loseReply: true, times: 1 });
  await enterCode(page);
  await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
});

test('without a connection the code stays, to be sent again', async ({ app, page, standIn }) => {
  await applyWithAnothersDetails(app, page);
  await button(page, 'Continue').click();
  await expect(page.getByText('We sent six digits')).toBeVisible();
  await standIn.fail({ path: COMMANDS, status: 500 });
  await enterCode(page);
  await expect(underCode(page)).toContainText('We couldn’t check your code.');
  await tryAgain(standIn, page.getByText('Try again'));
  await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
});

test('whoever can’t or won’t confirm leaves for home, and nothing changes', async ({
  app,
  page,
  standIn,
}) => {
  await applyWithAnothersDetails(app, page);
  await button(page, 'Close').click();
  await button(page, 'Stay').click();
  await standIn.fail({ path: COMMANDS, status: 403, body: { type: 'RISK_DENIED' } });
  await button(page, 'Continue').click();
  await expect(heading(page, 'We couldn’t bring your accounts together.')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByTestId('total-balance')).toHaveText('$5,132.69');
});

test('an account that asks for its passcode opens with it', async ({ app, page }) => {
  await applyWithAnothersDetails(app, page);
  await button(page, 'Continue').click();
  await expect(page.getByText('We sent six digits')).toBeVisible();
  await page.route('**/auth/oauth/token', async (route) => {
    const response = await route.fetch();
    const token = await response.json();
    await route.fulfill({ response, json: { ...token, scope: 'login_with_passcode' } });
  });
  await enterCode(page);
  const dialog = page.getByRole('dialog', { name: 'Enter the passcode of your earlier account' });
  await dialog.getByLabel('Passcode, digit 1 of 4').fill(demoCustomer('checking only').passcode);
  await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
});

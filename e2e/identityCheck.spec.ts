import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { findCheck, playIdentityCheck } from './support/playIdentityCheck.ts';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

const DECISION = '/zarrow/risk/step-up-decision-state/:id';

const outcome = (page: Page) => page.getByTestId('outcome');
const verifyButton = (page: Page) => page.getByRole('button', { name: 'Verify my identity' });
const check = (page: Page) => page.frameLocator('iframe[title="Identity check"]');

/** Sends a change that the back end takes only from customers whose identity is verified. */
async function askForChange(app: TestedApp, page: Page, partners?: 'real') {
  await app.open('/', partners && { partners });
  await signIn(page, 'checking only');
  await openGallery(app, 'IdentityCheck');
  await page.getByRole('button', { name: 'Change e-mail' }).click();
  await verifyButton(page).click();
}

for (const [end, told] of [
  ['Pass the check', 'Changed'],
  ['Fail the check', 'IDVFailedError: IDV - Step Up - Decision not found'],
  ['Break off with an error', 'IDVFailedError: IDV - Identity verification failed'],
  ['Cancel', 'IDVCancelledError: IDV - User canceled'],
] as const) {
  test(`an identity check that ends with "${end}"`, async ({ app, page }) => {
    await askForChange(app, page);
    await check(page).getByRole('button', { name: end }).click();
    await expect(outcome(page)).toHaveText(told);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

test('whoever closes the step-up during the wait for a decision changes nothing', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: DECISION, status: 200, body: { step_up_decision_state: 'PENDING' } });
  const count = async (part: string) =>
    (await standIn.requests()).filter((request) => JSON.stringify(request).includes(part)).length;

  await askForChange(app, page);
  await check(page).getByRole('button', { name: 'Pass the check' }).click();
  await expect.poll(() => count('step-up-decision-state')).toBeGreaterThan(1);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(outcome(page)).toHaveText('Closed');

  await standIn.endFaults();
  const polls = await count('step-up-decision-state');
  await page.waitForTimeout(2500);
  expect(await count('step-up-decision-state')).toBe(polls);
  expect(await count('UPDATE_EMAIL')).toBe(1);
});

test('a check in the pages of the firm that checks identities, which Back leaves', async ({
  app,
  page,
}) => {
  await playIdentityCheck(page);
  await askForChange(app, page, 'real');
  await findCheck(page).getByRole('button', { name: 'Cancel' }).click();
  await expect(outcome(page)).toHaveText('IDVCancelledError: IDV - User canceled');

  await page.getByRole('button', { name: 'Change e-mail' }).click();
  await verifyButton(page).click();
  await findCheck(page).getByRole('button', { name: 'Cancel' }).waitFor();
  await expect(page.locator('iframe[title="Identity check"]')).toBeFocused();
  await page.goBack();
  await expect(outcome(page)).toHaveText('Closed');
  await expect(page.locator('iframe')).toHaveCount(0);

  await page.getByRole('button', { name: 'Change e-mail' }).click();
  await verifyButton(page).click();
  await findCheck(page).getByRole('button', { name: 'Pass the check' }).click();
  await expect(outcome(page)).toHaveText('Changed');
});

test('a check whose pages don’t come says so, and can be tried again', async ({ app, page }) => {
  const address = 'https://inquiry.withpersona.com/**';
  await page.context().route(address, (route) => route.abort());
  await page.clock.install();
  await askForChange(app, page, 'real');
  app.expectError(/can’t be reached/);
  await expect(page.locator('iframe[title="Identity check"]')).toBeAttached();
  await page.clock.fastForward(30_000);
  const warning = page.getByRole('dialog', { name: 'We can’t reach the identity check right now' });
  await expect(warning).toContainText('You’re not verified yet');
  await playIdentityCheck(page);
  await warning.getByRole('button', { name: 'Try again' }).click();
  await findCheck(page).getByRole('button', { name: 'Pass the check' }).click();
  await expect(outcome(page)).toHaveText('Changed');
});

import type { Page } from '@playwright/test';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

/** The cards that keep their place, with where their data comes from and what they say. */
const CARDS = [
  ['credit-card-card', '/halden/credit-card/v1/accounts/:id', '$118.57'],
  ['credit-insights-card', '/zarrow/creditinsights/credit-score/:id', '684'],
  ['crypto-card', '/halden/crypto/v1/accounts/:id/portfolio', '$1,450.05'],
  ['invest-card', '/halden/invest/v1/accounts/:id/portfolio', '$907.07'],
] as const;

const TALL = { width: 412, height: 2000 };

async function openHome(page: Page) {
  const { phone, passcode } = demoCustomer('everything');
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
}

test('each product takes the place that was kept for it', async ({ app, page, standIn }) => {
  for (const [, path] of CARDS) await standIn.fail({ path, delayMs: 6000 });
  await page.setViewportSize(TALL);
  await app.open();
  await openHome(page);
  const boxOf = async (testId: string) => page.getByTestId(testId).boundingBox();
  await page.getByTestId('invest-card-skeleton').waitFor();
  const places = await Promise.all(CARDS.map(([testId]) => boxOf(`${testId}-skeleton`)));

  for (const [testId, , text] of CARDS) {
    await page.getByTestId(testId).waitFor();
    await expect(page.getByTestId(testId)).toContainText(text);
  }
  expect(await Promise.all(CARDS.map(([testId]) => boxOf(testId)))).toEqual(places);
  await page.getByTestId('wireless-plan-card').waitFor();
  await expect(page.getByTestId('wireless-plan-card')).toContainText('(212) 555-0102');
});

test('a service that is down takes nothing but its own card with it', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: CARDS[2][1], status: 403 });
  await page.setViewportSize(TALL);
  await app.open();
  await signIn(page, 'everything');
  const failed = page.getByTestId('crypto-card-error');
  await failed.waitFor();
  await expect(failed).toContainText('Your money is safe');
  await page.getByTestId('invest-card').waitFor();
  await expect(page.getByTestId('invest-card')).toContainText('$907.07');

  await standIn.endFaults();
  await failed.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('crypto-card')).toContainText('$1,450.05');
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

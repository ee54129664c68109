import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

/** What nobody can draw: a record in the place of each text, but of ids and states. */
const breakTexts = (value: unknown): unknown => {
  if (typeof value === 'string') return { broken: value };
  if (Array.isArray(value)) return value.map(breakTexts);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      /(id|status|state|type)$/.test(name) ? member : breakTexts(member),
    ]),
  );
};

/** Breaks the records of a service until the function that it gives is called. */
async function breakRecords(page: Page, requests: RegExp, breakReply = breakTexts) {
  await page.route(requests, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: breakReply(await response.json()) });
  });
  return () => page.unroute(requests);
}

const cantBeShown = (page: Page) => page.getByText(/can’t be shown right now/);
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' }).press('Enter');

test('a record that can’t be drawn costs its card, and offers only themselves', async ({
  app,
  page,
}) => {
  app.expectError(/is not a function|not valid as a React child|Error while rendering/);
  const mendCard = await breakRecords(page, /credit-card\/.*\/transactions/);
  await breakRecords(page, /offers\/v1\/rewards/, () => ({ promotions: {} }));
  // The tab bar holds what looks for news.
  const isNewsBroken = page.waitForEvent('console', (message) =>
    message.text().includes('DiscoverNews'),
  );
  await app.open();
  await signIn(page, 'everything');
  await isNewsBroken;
  await expect(cantBeShown(page)).toHaveCount(1);
  await expect(page.getByTestId('loans-card')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(4);

  await mendCard();
  await tryAgain(page);
  await expect(page.getByTestId('credit-card-card')).toBeVisible();
  await expect(cantBeShown(page)).toHaveCount(0);
});

test('a page that can’t be drawn says so below its header, and is there once its records are mended', async ({
  app,
  page,
}) => {
  app.expectError(/is not a function|not valid as a React child|Error while rendering/);
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('loans-card').waitFor();
  const mend = await breakRecords(page, /loan-pockets/);
  await page.getByTestId('loans-card').click();
  await expect(cantBeShown(page)).toBeFocused();
  await tryAgain(page);
  await expect(cantBeShown(page)).toBeFocused();
  await mend();
  await tryAgain(page);
  await expect(page.getByTestId('loan-screen')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('loans-card')).toBeVisible();
});

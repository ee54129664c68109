import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { button } from './support/apply.ts';
import { keepInUse, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const DAY_IN_MS = 86_400_000;
const ANDROID = { platform: 'android' } as const;

const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name });
const openDiscover = (page: Page) => tab(page, /Discover/).click();
const section = (page: Page) => page.getByTestId('next-best-actions').first();
const card = (page: Page, id: string) => page.getByTestId(`discover-card-${id}`);
const titles = (page: Page) => section(page).getByTestId(/^discover-card-.*-title$/);

/** As paying a bill so many days ago has left it. */
const payBillDaysAgo = (page: Page, days: number) =>
  page.evaluate(
    (time) => {
      const seen = Object.keys(localStorage).find((key) => key.endsWith(':SEEN_NBA_TILES')) ?? '';
      localStorage.setItem(seen.replace('SEEN_NBA_TILES', 'LAST_BILL_PAY_FLOW'), String(time));
    },
    Date.now() - days * DAY_IN_MS,
  );

test('Discover has news until it was visited, and leads with another card the next day', async ({
  app,
  page,
}) => {
  await app.open('/', ANDROID);
  await signIn(page, 'plus');
  await expect(tab(page, /Discover.*new/i)).toBeVisible();
  await openDiscover(page);
  await expect(titles(page).first()).toHaveText('Pay your bills from one place');
  const [, second = ''] = await titles(page).allTextContents();
  expect(await accessibilityFaults(page)).toEqual([]);

  await card(page, 'bill-pay').getByRole('button', { name: 'Learn more' }).click();
  await expect(page.getByText('It’s free.')).toBeVisible();
  await button(page, 'Close').click();
  await tab(page, /Home/).click();
  await expect(tab(page, /Discover.*new/i)).toHaveCount(0);

  await page.clock.install({ time: Date.now() + DAY_IN_MS });
  await keepInUse(page);
  await app.open('/', ANDROID);
  await openDiscover(page);
  await expect(titles(page).first()).toHaveText(second);
});

test('who paid a bill is reminded of it after 32 days, and led straight to their billers', async ({
  app,
  page,
}) => {
  const all = { ...ANDROID, e2eDisplayAllNBATiles: true };
  await app.open('/', all);
  await signIn(page, 'plus');
  await openDiscover(page);
  await card(page, 'bill-pay').waitFor();
  await tab(page, /Home/).click();

  await payBillDaysAgo(page, 31);
  await app.open('/', all);
  await openDiscover(page);
  await card(page, 'savings').waitFor();
  await expect(card(page, 'bill-pay')).toHaveCount(0);
  await expect(card(page, 'resurfaced-bill-pay')).toHaveCount(0);

  await payBillDaysAgo(page, 32);
  await app.open('/', all);
  await openDiscover(page);
  await card(page, 'resurfaced-bill-pay').getByRole('button', { name: 'Pay a bill' }).click();
  await expect(page.getByTestId(/^bill-pay-(empty|billers)$/)).toBeVisible();
});

import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const card = (testID: string) => (page: Page) => page.getByTestId(testID).first().click();
const tab = (name: string) => (page: Page) => page.getByRole('tab', { name }).click();
const link = (path: string) => (page: Page) =>
  page.evaluate(
    (to) => window.postMessage({ link: to }),
    `https://link.tamlo.example/link/${path}`,
  );

/** The tabs and the first page of each product: its heading, and how a customer gets there from home. */
const PLACES: [heading: string | RegExp, open: (page: Page) => Promise<unknown>][] = [
  ['Home', link('home')],
  ['Discover', tab('Discover')],
  ['Wallet', tab('Wallet')],
  ['Profile', tab('Profile')],
  ['Cash plus', link('spend')],
  [/loans$/i, link('landing/home/loans')],
  ['Pay Later', link('landing/home/pay-later')],
  [/credit card$/i, link('landing/home/credit-card')],
  ['Credit Builder', link('credit-builder/how-it-works')],
  ['Credit Score', card('credit-insights-card')],
  ['Crypto', card('crypto-card')],
  [/invest/i, card('invest-card')],
  [
    'Wireless',
    (page) =>
      page
        .getByRole('button', { name: /^Wireless/ })
        .first()
        .click(),
  ],
  ['Points', link('points/screen')],
  ['Cash advance', link('cash-advance')],
  ['Transfer money', link('banking/transfer-money')],
  ['Add money', link('banking/add-money')],
  ['Pay bills', link('banking/billpay')],
  ['Send money abroad', link('global-transfer/countries')],
];

const textOf = (page: Page) => page.locator('body').innerText();

/** What still loads, as far as it can be seen. */
const skeletonsOf = (page: Page) =>
  page
    .locator('[data-testid*=skeleton]')
    .evaluateAll((all) =>
      all
        .filter((one) => one.checkVisibility({ checkOpacity: true, checkVisibilityCSS: true }))
        .map((one) => one.getAttribute('data-testid')),
    );

/** Once nothing is loading and the page says the same at two looks. */
async function readPage(page: Page): Promise<string> {
  let text = '';
  await expect(async () => {
    expect(await skeletonsOf(page)).toEqual([]);
    const before = text;
    text = await textOf(page);
    expect(text).toBe(before);
  }).toPass({ intervals: [500], timeout: 20_000 });
  return text;
}

test('who is told no more than the back end must tell finds every product in order', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await signIn(page, 'bare replies');
  const title = (name: string | RegExp) =>
    page.getByRole('heading', { name }).filter({ visible: true }).first();
  for (const [heading, open] of PLACES) {
    await test.step(`${heading}`, async () => {
      await link('home')(page);
      await expect(title('Home')).toBeVisible();
      await open(page);
      await expect(title(heading)).toBeVisible();
      const text = await readPage(page);
      expect.soft(text).not.toMatch(/undefined|\bnull\b|NaN|Invalid|\$(?!\s*[\d-])/);
      expect.soft(text).not.toMatch(/went wrong|couldn’t load/i);
    });
  }
});

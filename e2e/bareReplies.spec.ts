import type { Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { followCardLink, giveFacts } from './support/applyForCard.ts';
import { giveContactInfo, giveIdentity, signUpForChecking } from './support/applyForChecking.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const card = (testID: string) => (page: Page) => page.getByTestId(testID).first().click();
const tab = (name: string) => (page: Page) => page.getByRole('tab', { name }).click();
const menu = (name: string) => (page: Page) => openMenuItem(page, name);
const link = (path: string) => (page: Page) =>
  page.evaluate(
    (to) => window.postMessage({ link: to }),
    `https://link.tamlo.example/link/${path}`,
  );

const wireless = (page: Page) =>
  page
    .getByRole('button', { name: /^Wireless/ })
    .first()
    .click();
/** One press further. */
const within =
  (open: (page: Page) => Promise<unknown>, name: string | RegExp) => async (page: Page) => {
    await open(page);
    await button(page, name).first().click();
  };

/** The tabs, the first page of each product and some behind it: its heading, and how a customer gets there from home. */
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
  ['Wireless', wireless],
  ['Cancel your phone plan?', within(wireless, 'Cancel plan')],
  ['Account summary', within(link('landing/home/credit-card'), /^Current balance/)],
  ['Payment history', within(card('credit-insights-card'), /^Payment history/)],
  ['Points', link('points/screen')],
  ['Cash advance', link('cash-advance')],
  ['Transfer money', link('banking/transfer-money')],
  ['Add money', link('banking/add-money')],
  ['Pay bills', link('banking/billpay')],
  ['Mail a check', menu('Mail a check')],
  ['Fennix', menu('Fennix')],
  ['Direct deposit', menu('Direct deposit')],
  ['Linked accounts', menu('Linked accounts')],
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
      expect.soft(text).not.toMatch(/undefined|\bnull\b|NaN|Invalid|\$(?!\s*[\d-])| [,.]/);
      expect.soft(text).not.toMatch(/went wrong|couldn’t load/i);
    });
  }
});

test.describe('a newcomer who is told no more than that', () => {
  test.use({ hasNewFrontDoor: true });

  test('gets an account, a card, a phone plan and their first crypto', async ({
    app,
    page,
    standIn,
  }) => {
    test.slow();
    const { phone } = demoCustomer('new with bare replies');
    await app.open();
    await signUpForChecking(page, phone);
    await giveContactInfo(page);
    await giveIdentity(page, '123454321');
    for (const step of ['Choose a passcode', 'Type it once more']) {
      await expect(heading(page, step)).toBeVisible();
      await enterPasscode(page, '4826');
    }
    await expect(page.getByTestId('total-balance')).toBeVisible();

    await test.step('the card', async () => {
      await followCardLink(page);
      await button(page, 'See if you pre-qualify').click();
      await expect(heading(page, 'Where can we reach you?')).toBeVisible();
      await button(page, 'Continue').click();
      await giveFacts(page, '123454321');
      await button(page, 'See if I pre-qualify').click();
      await button(page, 'Accept offer').click();
      await button(page, 'Go to my card').click();
      await expect(page.getByText('Available credit')).toBeVisible();
    });

    const gift = { description: 'Gift', category: 'Transfer', trn_code: '1', cents: 100_00 };
    await standIn.changeBanking(phone, { bookings: [gift] });
    await test.step('the phone plan', async () => {
      await link('wireless/checkout')(page);
      await button(page, 'Get started').click();
      await button(page, 'Get a new number instead').click();
      await button(page, /^Pay/).click();
      await expect(heading(page, 'Your new number is on its way')).toBeVisible();
    });

    await test.step('crypto', async () => {
      const at = (testID: string) => page.getByTestId(testID).filter({ visible: true });
      await link('crypto/ETH')(page);
      await at('asset-buy-button').click();
      await page.getByRole('radio', { name: '$10', exact: true }).click();
      await at('asset-transfer-amount-continue').click();
      await button(page, 'Next').click();
      await enterCode(page);
      await at('crypto-agreements-screen-button').click();
      await expect(at('crypto-review-coins')).toContainText('ETH', { timeout: 30_000 });
    });
  });
});

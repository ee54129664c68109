import type { Page } from '@playwright/test';
import { openInHostPage } from './support/hostPage.ts';
import { menuButton } from './support/openMenuItem.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const control = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();

test('a loss is read as a loss', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await control(page, /^Crypto, \$/).click();
  await control(page, /^Ether/).click();
  const change = page.getByTestId('asset-perfomance-ribbon').getByRole('img');
  await expect(change.first()).toHaveAccessibleName(/^Down \d/);
});

test('on home, the label is heard before its amount, and no page leaves its name in the browser’s history', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  const title = page.getByRole('heading', { level: 1 }).filter({ visible: true });
  await expect(control(page, /Total balance/)).toHaveAccessibleName(
    /^Cash plus, Total balance, \$[\d,.]+, Checking, \$[\d,.]+, Savings, \$[\d,.]+$/,
  );
  await expect(title).toHaveAccessibleName('Home');
  await expect(page).toHaveTitle('Tamlo');

  await control(page, /^Credit score,/i).click();
  await expect(title).toHaveAccessibleName('Credit Score');
  await expect(page).toHaveTitle('Tamlo');

  await menuButton(page).click();
  await control(page, /^Send to people/).click();
  await page.getByPlaceholder(/username/).fill('4795550122');
  await control(page, /^Bob Chen/).click();
  await expect(title).toContainText('Bob Chen');
  await expect(page).toHaveTitle('Tamlo');
});

const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });

for (const platform of ['android', 'web']) {
  test(`pages and the end of an order begin at their heading, without a frame: ${platform}`, async ({
    app,
    page,
  }) => {
    await app.open('/', { platform });
    await signIn(page, 'everything');
    await control(page, /^Crypto, \$/).press('Enter');
    await control(page, /^Ether/).press('Enter');
    const title = heading(page, 'Crypto');
    await expect(title).toBeFocused();
    await expect(title).toHaveCSS('outline-style', 'none');
    await heading(page, 'Ether').waitFor();
    await control(page, 'Buy more').press('Enter');
    await control(page, /^From /).press('Enter');
    await expect(heading(page, 'From')).toBeFocused();
    // The page behind the sheet has one, too.
    await page.getByRole('dialog').getByRole('button', { name: 'Back' }).press('Enter');
    await expect(heading(page, 'Buy Ether')).toBeFocused();
    await page.getByRole('radio', { name: '$1', exact: true }).press('Space');
    await control(page, 'Continue').press('Enter');
    await expect(control(page, 'Buy for $1.00')).toBeEnabled();
    await control(page, 'Buy for $1.00').press('Enter');
    await expect(heading(page, 'You bought Ether for $1.00')).toBeFocused();
    // The coin's page below still has the order noted as one that nobody knows the end of.
    await expect(page.locator('[aria-live]').getByText(/may have gone through/)).toHaveCount(0);
  });
}

test('also while an iPhone makes the finger feel how something ended', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  // The phone does so for a switch alone, which is clicked where nobody sees it.
  await page.evaluate(() => {
    const label = document.head.appendChild(document.createElement('label'));
    label.append(Object.assign(document.createElement('input'), { type: 'checkbox' }));
    setInterval(() => label.click(), 120);
  });
  await control(page, /^Credit score,/i).press('Enter');
  await expect(heading(page, 'Credit Score')).toBeFocused();
});

test('so do the steps of a payment, and the page below a dialog that ends one', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await control(page, /^tamlo credit card|^Credit card/i).click();
  await control(page, 'Make a payment').click();
  const sheet = page.getByRole('dialog').filter({ visible: true });
  await sheet.getByRole('radio', { name: /Statement balance/ }).click();
  await control(page, 'Continue').click();
  await expect(sheet.getByRole('heading').first()).toBeFocused();
  await control(page, 'Pay $42.00').click();
  await sheet.getByRole('button', { name: 'Done' }).click();
  await expect(sheet).toHaveCount(0);
  await expect(heading(page, 'tamlo credit card')).toBeFocused();
});

test('and each page of a sheet, on the way there and back', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await control(page, 'Add money').click();
  for (const key of '20') await page.getByTestId(`add-money-keypad-${key}`).click();
  // Until the accounts are known, it takes no keys.
  await expect(control(page, 'Continue')).toBeEnabled();
  await control(page, 'Continue').press('Enter');
  const sheet = page.getByRole('dialog').filter({ visible: true });
  await expect(sheet.getByRole('heading')).toHaveText('Add money');
  await control(page, /^Debit card/).press('Enter');
  await expect(sheet.getByRole('heading', { name: 'Choose a card' })).toBeFocused();
  await sheet.getByRole('button', { name: 'Back' }).press('Enter');
  await expect(sheet.getByRole('heading', { name: 'Add money' })).toBeFocused();
});

test('a search says how much it has found, and Enter leaves the focus in it', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await control(page, /Total balance/).click();
  await control(page, 'See all').click();
  const search = page.getByLabel('Search transactions');
  await search.fill('tamarind kitchen');
  await search.press('Enter');
  await expect(page.locator('[aria-live]').getByText(/^Showing \d+ results$/)).toBeAttached();
  await expect(search).toBeFocused();
});

test('who is at work in a partner’s page isn’t led into the frame with the app', async ({
  page,
}) => {
  const frame = await openInHostPage(page, '/link/credit-card/onboarding');
  await page.locator('header').evaluate((header) => {
    header.tabIndex = -1;
    header.focus();
  });
  await frame.getByRole('heading', { name: 'A card that pays you back' }).waitFor();
  // As long as it takes a heading to get the focus.
  await page.waitForTimeout(1000);
  await expect(page.locator('header')).toBeFocused();
});

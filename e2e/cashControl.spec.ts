import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { menuButton } from './support/openMenuItem.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const menu = (page: Page) => page.getByRole('dialog', { name: 'Move money' });

test('the tabs lead through the app, and say which one is open', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'checking only');
  const tab = (name: string) => page.getByRole('tab', { name });
  await expect(tab('Home')).toHaveAttribute('aria-selected', 'true');
  await tab('Profile').click();
  await expect(tab('Profile')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('total-balance')).toBeHidden();
  // A page that has just come may hold the keys for its loader.
  await expect(async () => {
    await tab('Home').press('Enter');
    await expect(page.getByTestId('total-balance')).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test('the menu opens over the tabs, leads on, and gives the focus back', async ({
  app,
  page,
  context,
}) => {
  await context.route(/atm-finder/, (route) => route.fulfill({ body: 'ATMs near you' }));
  await app.open();
  await signIn(page, 'checking only');
  await menuButton(page).press('Enter');
  // A sheet that is still coming up can't be closed yet.
  await menu(page).getByRole('button', { name: 'Close' }).click({ trial: true });
  await page.keyboard.press('Escape');
  await expect(menu(page)).toHaveCount(0);
  await expect(menuButton(page)).toBeFocused();

  await menuButton(page).click();
  const finder = page.waitForEvent('popup');
  await menu(page)
    .getByRole('button', { name: /^Find an ATM/ })
    .click();
  await expect((await finder).getByText('ATMs near you')).toBeVisible();
  await expect(menu(page)).toHaveCount(0);
});

test('the menu says which feature is out of service', async ({ app, page, standIn }) => {
  const { phone } = demoCustomer('checking only');
  await standIn.changeBanking(phone, { codes: { MAIL_A_CHECK: 'VENDOR_OUTAGE' } });
  await app.open();
  await signIn(page, 'checking only');
  await menuButton(page).click();
  await expect(menu(page)).toContainText('“Mail a check” is unavailable');
});

test('an item that is out of service says why instead of opening', async ({ app, page }) => {
  await openGallery(app, 'CashControl');
  const outOfService = page.getByTestId('out-of-service-cash-and-checks-card');
  await outOfService.getByRole('button', { name: 'Mail a check Unavailable' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('“Mail a check” is unavailable');
  await dialog.getByRole('button', { name: 'Got it' }).click();
  await expect(dialog).toHaveCount(0);

  await page.getByTestId('no-phone-number-promo-card-right').click();
  await expect(dialog.getByRole('button', { name: 'Add a phone number' })).toBeVisible();
});

import { button, heading } from './support/apply.ts';
import { giveNameAndNumber } from './support/applyForChecking.ts';
import { heardByPartner, openInHostPage } from './support/hostPage.ts';
import { openGallery } from './support/openGallery.ts';
import { menuButton } from './support/openMenuItem.ts';
import {
  askForCode,
  demoCustomer,
  enterCode,
  enterPasscode,
  signInByHand,
} from './support/signIn.ts';
import { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

test('the browser’s Back closes what lies over a page, and only then leaves the page', async ({
  app,
  page,
}) => {
  const home = page.getByRole('tab', { name: 'Home', selected: true });
  const profile = page.getByRole('tab', { name: 'Profile', selected: true });
  const dialog = page.getByRole('dialog');
  await app.open();
  await signInByHand(page, 'checking only');
  // The pages of the sign-in are no place to go back to.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
  await page.goForward();
  await expect(home).toBeVisible();
  await menuButton(page).click();
  await dialog.waitFor();
  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await expect(home).toBeVisible();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await dialog.waitFor();
  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await expect(profile).toBeVisible();
  await page.goBack();
  await expect(home).toBeVisible();
  await page.goForward();
  await expect(profile).toBeVisible();

  await menuButton(page).click();
  await dialog.waitFor();
  await page.reload();
  await page.getByTestId('total-balance').waitFor();
  await expect(dialog).toHaveCount(0);
  await menuButton(page).click();
  await dialog.waitFor();
  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await expect(home).toBeVisible();
});

test('on the app’s first page Back closes one layer after the other, then leaves the app', async ({
  page,
}) => {
  const app = new TestedApp(page);
  const layers = page.locator('[aria-modal]');
  await openGallery(app, 'Layers');
  await page.getByRole('button', { name: 'Open the sheet' }).click();
  await page.getByRole('button', { name: 'Open the page above' }).click();
  await expect(page.getByTestId('layers-page')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('layers-page')).toHaveCount(0);
  await expect(layers).toHaveCount(1);
  await page.goBack();
  await expect(layers).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Open the sheet' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('Back closes the page for an address', async ({ app, page }) => {
  await app.open();
  await signInByHand(page, 'checking only');
  await openGallery(app, 'AddressForms');
  const cell = page.getByTestId('home-address');
  await cell.click();
  const form = page.getByRole('dialog');
  await form.waitFor();
  await page.goBack();
  await expect(form).toHaveCount(0);
  await expect(cell).toBeFocused();
});

test('in a partner’s page Back leads to the partner, not to the app’s own welcome page', async ({
  app,
  page,
}) => {
  const link = '/link/onboarding?partner=ORRIN&leadId=lead-1';
  await app.open(link, { platform: 'web' });
  await page.getByLabel('Phone number').waitFor();
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();

  for (const first of [link, '/link/credit-score/onboarding?crewlineData=colleague']) {
    const frame = await openInHostPage(page, first);
    await frame.getByLabel('Phone number').waitFor();
    await expect(frame.getByRole('button', { name: 'Close' })).toBeVisible();
    await expect(frame.getByRole('button', { name: 'Back' })).toHaveCount(0);
    const leave = frame.getByRole('button', { name: 'Leave' });
    // As long as a loader shows, Back does nothing.
    await expect(async () => {
      await frame.locator('body').evaluate(() => history.back());
      // Who has begun nothing yet isn't asked.
      if (first !== link) await leave.click({ timeout: 2000 });
    }).toPass();
    await expect.poll(() => heardByPartner(page)).toHaveLength(1);
  }
});

test('a customer who applies for an account goes back page by page, and then home', async ({
  app,
  page,
  standIn,
}) => {
  const { phone, passcode } = demoCustomer('wallet only');
  await standIn.setFlags({ 'wallet-home-tab-enabled': true });
  await app.open('/', { platform: 'web' });
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  const home = page.getByRole('tab', { name: 'Home', selected: true });
  await home.waitFor();
  await page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    'https://link.tamlo.example/link/banking/path-to-yes',
  );
  await button(page, 'Get started').click();
  await heading(page, 'How can we reach you?').waitFor();
  await page.goBack();
  await heading(page, 'What’s your legal name?').waitFor();
  await page.goBack();
  await expect(home).toBeVisible();
});

test.describe('a newcomer', () => {
  test.use({ hasNewFrontDoor: true });

  test('is asked before Back leads out of an application, each time', async ({ app, page }) => {
    await app.open('/', { platform: 'web' });
    await button(page, 'Create an account').click();
    await page.getByTestId('front-door-vantu_banking').getByRole('button').click();
    await button(page, 'Get started').click();
    await giveNameAndNumber(page);
    await heading(page, 'How can we reach you?').waitFor();
    const question = page.getByRole('dialog', { name: 'Leave for now?' });
    const first = heading(page, 'What would you like to start with?');
    await expect(async () => {
      if (!(await first.isVisible())) await page.goBack();
      await expect(first).toBeVisible({ timeout: 2000 });
    }).toPass();
    for (const _time of ['first', 'second']) {
      await page.goBack();
      await question.getByRole('button', { name: 'Keep going' }).click();
      await expect(question).toHaveCount(0);
    }
    await expect(first).toBeVisible();
  });
});

import type { Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import {
  acceptNewTerms,
  giveContactInfo,
  giveIdentity,
  signUpForChecking,
} from './support/applyForChecking.ts';
import type { StandIn } from './support/StandIn.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

// Called outside a test, this triples the time limit for all tests of the file, which wait up to
// 30 seconds for an account to open.
test.slow();

const { phone, passcode } = demoCustomer('wallet only');

/**
 * In spite of its name it gives no yes or no: it waits and fails the test if Home isn't selected,
 * so it has to be awaited.
 */
const isHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
/** It is opened some moments after the approval. */
const isInAccount = (page: Page) =>
  expect(page.getByTestId('banking-screen').filter({ visible: true })).toContainText('Checking', {
    timeout: 30_000,
  });

async function signInWithWallet(app: TestedApp, page: Page, standIn: StandIn) {
  // The flag is set before the app opens, so that it already holds when the app starts.
  await standIn.setFlags({ 'wallet-home-tab-enabled': true });
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await isHome(page);
}

/**
 * Loads the link afresh each time, so calling it again stands for a person who left and comes back
 * by the same way.
 */
async function followOffer(app: TestedApp, page: Page) {
  await app.open('/link/banking/path-to-yes');
  await expect(heading(page, 'Checking that pays you back')).toBeVisible();
  await button(page, 'Get started').click();
}

test('a customer with the wallet leaves the application, comes back to it, and gets the account', async ({
  app,
  page,
  standIn,
}) => {
  await signInWithWallet(app, page, standIn);
  await followOffer(app, page);
  await expect(heading(page, 'How can we reach you?')).toBeVisible();
  await button(page, 'Back').click();
  // The filter passes over fields with this label that are in the document but not on view.
  await expect(page.getByLabel('First name').filter({ visible: true })).toHaveValue('Wendy');
  await button(page, 'Back').click();
  await isHome(page);

  await followOffer(app, page);
  await giveContactInfo(page);
  await button(page, 'Close').click();
  await button(page, 'Keep going').click();
  // The dialog has a "Close" of its own, which is seen until it has faded out.
  await expect(button(page, 'Keep going')).toBeHidden();
  await button(page, 'Close').click();
  await button(page, 'Leave').click();
  await isHome(page);

  await followOffer(app, page);
  // No contact details are given this time. Those from the second visit have to outlast leaving,
  // or the identity step wouldn't come up at once.
  await giveIdentity(page, '123454321');
  await isInAccount(page);
});

test('one who has closed an earlier account gets into the new one', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'things have ended');
  await followOffer(app, page);
  await giveContactInfo(page);
  await giveIdentity(page, '123454321');
  await isInAccount(page);
});

test('one who is refused stays signed in', async ({ app, page, standIn }) => {
  await signInWithWallet(app, page, standIn);
  await followOffer(app, page);
  await giveContactInfo(page);
  // The number given here decides the outcome: with 123454321 the other tests get their account,
  // with this one the application is refused.
  await giveIdentity(page, '123450001');
  await expect(heading(page, 'We can’t open your account right now')).toBeVisible();
  await button(page, 'Done').click();
  await isHome(page);
});

test('one who has to accept new terms of the bank hears so, and then gets the account', async ({
  app,
  page,
  standIn,
}) => {
  await signInWithWallet(app, page, standIn);
  await followOffer(app, page);
  await giveContactInfo(page);
  await giveIdentity(page, '123450020');
  // The terms come between the identity and the account, so the account can't show before they are
  // accepted.
  await acceptNewTerms(page);
  await isInAccount(page);
});

test('one whose identity is on file is asked for no more than an address', async ({
  app,
  page,
}) => {
  const known = demoCustomer('identity on file');
  await app.open();
  await askForCode(page, known.phone);
  await enterCode(page);
  await enterPasscode(page, known.passcode);
  await isHome(page);
  await followOffer(app, page);
  // The address is the first question, with neither contact details nor identity asked before it.
  await expect(heading(page, 'Where should we send your card?')).toBeVisible();
  await button(page, 'Agree and open account').click();
  await button(page, 'Confirm').click();
  await expect(heading(page, 'Your account is open')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('one whose account wasn’t open before they left finds it by the same way', async ({
  app,
  page,
  standIn,
}) => {
  await signInWithWallet(app, page, standIn);
  // Set after signing in and before applying, this role keeps the approved account from opening
  // until the test changes it.
  await standIn.changeBanking(phone, { user: { role: 'BANKING_LITE' } });
  await followOffer(app, page);
  await giveContactInfo(page);
  await giveIdentity(page, '123454321');
  await expect(heading(page, 'Opening your account')).toBeVisible();

  await followOffer(app, page);
  await expect(heading(page, 'Opening your account')).toBeVisible();
  // The role changes only after the second visit is seen waiting, so the account has to appear
  // while that screen is open, without another press.
  await standIn.changeBanking(phone, { user: { role: 'BANKING_COMPLETE' } });
  await isInAccount(page);
});

test.describe('someone new who had an account before', () => {
  test.use({ hasNewFrontDoor: true });
  const old = demoCustomer('checking only');

  // Leads up to the moment when a code was sent to the old account's e-mail and stops there. The
  // caller has to enter the code next.
  async function applyAgain(app: TestedApp, page: Page, standIn: StandIn, newPhone: string) {
    // The old account gets this name and birth date before the new application starts, because the
    // application has to run into it further on.
    await standIn.changeProfile(old.phone, { last_name: 'Newman', dob: '1990-01-31' });
    await app.open();
    await signUpForChecking(page, newPhone);
    await giveContactInfo(page);
    await giveIdentity(page, '123454321');
    await expect(heading(page, 'You already have an account')).toBeVisible();
    await button(page, 'Continue').click();
    await expect(page.getByText('We sent six digits to c•••@example.com')).toBeVisible();
  }

  test('gets it back by its e-mail, and no second application is sent', async ({
    app,
    page,
    standIn,
  }) => {
    await applyAgain(app, page, standIn, demoCustomer('new').phone);
    // A wrong code must leave the person on the same step, where the right one still works.
    await enterCode(page, '000000');
    await expect(page.getByTestId('onboard-banking-recovery-initial-otp-tooltip')).toContainText(
      'That code isn’t right',
    );
    await enterCode(page);
    await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
    // Searches the text of all requests, so the command would be noticed under any path.
    expect(JSON.stringify(await standIn.requests())).not.toContain('SUBMIT_APPLICATION');
  });

  test('gives it another phone number when the new one is refused', async ({
    app,
    page,
    standIn,
  }) => {
    // With this number the e-mail's code isn't the end: the app asks for another number. In the
    // test above the same steps go straight to the balance.
    await applyAgain(app, page, standIn, '3125550190');
    await enterCode(page);
    await expect(heading(page, 'What’s your phone number?')).toBeVisible();
    await page.getByLabel('Phone number').filter({ visible: true }).fill('3125550155');
    await button(page, 'Next').click();
    await expect(page.getByText('We sent six digits to (312) 555-0155.')).toBeVisible();
    // This code belongs to the corrected phone number, the one before it to the e-mail. The same
    // balance as above shows that it is the old account.
    await enterCode(page);
    await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
  });
});

/*
 * Links bank accounts through a bank's session and checks what the list of linked accounts says
 * afterwards. The first tests run once for each entry of LISTS, as the app can get that list from
 * more than one service; the last group opens the app with the real partner setting and plays the
 * firm's part. A row's label carries the state: “Verify” for an account that waits for its
 * customer, “Remove” for one that is done. Flags, failures and routes are set before the step that
 * meets them.
 */
import type { Page } from '@playwright/test';
import { chooseSourceOf } from './support/addMoney.ts';
import { bankSession, LISTS, openLinkedAccounts, rowEndingIn } from './support/linkedAccounts.ts';
import { playBankLinking, signInAtBank } from './support/playBankLinking.ts';
import { signIn } from './support/signIn.ts';
import { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

test.use({ viewport: { width: 412, height: 915 } });

/**
 * Presses a button inside the bank's session, not one of the app's own page.
 */
const answer = (page: Page, name: string | RegExp) =>
  bankSession(page).getByRole('button', { name }).click();

/**
 * Opens a session and gives one answer in it. The answer may also be “Cancel”, which leaves the
 * list as it was.
 */
async function link(page: Page, name: string | RegExp) {
  await page.getByRole('button', { name: 'Link a bank account' }).click();
  await answer(page, name);
}

async function chooseSourceOf25(page: Page) {
  await page.getByRole('button', { name: 'Add money' }).first().click();
  await chooseSourceOf(page, '25');
}

// Both tests below run for each service, whose name goes into the title so that a failure tells
// which list it was.
for (const { service, flags } of LISTS) {
  test.describe(`listed by ${service}`, () => {
    test.beforeEach(async ({ app, page, standIn }) => {
      // Comes before the app is opened, so that it starts with these flags.
      await standIn.setFlags(flags);
      await app.open();
      await signIn(page, 'checking only');
      await openLinkedAccounts(page);
    });

    test('a bank is linked once, and money can come from it', async ({ page }) => {
      await link(page, /Harbor/);
      await expect(page.getByText('Bank account linked')).toBeVisible();
      await expect(rowEndingIn(page, '1290')).toContainText('Remove');

      // The same account once more: the app must say so, and the count further down proves that no
      // second row appeared.
      await link(page, /Harbor/);
      await expect(page.getByText('This account is already linked')).toBeVisible();
      await link(page, 'Cancel');
      await expect(page.getByTestId('linked-banks').getByText(/^Ending in/)).toHaveCount(1);

      await page.getByRole('button', { name: /^(Close|Back)/ }).click();
      await chooseSourceOf25(page);
      await page.getByRole('radio', { name: /Harbor Bank/ }).click();
      await page.getByRole('button', { name: 'Add $25' }).click();
      await expect(page.getByText(/\$25\.00 .*on its way/)).toBeVisible();
    });

    test('some accounts wait for small deposits, some for us', async ({ page }) => {
      await link(page, /Birchwood/);
      await expect(page.getByText('One step left')).toBeVisible();
      await expect(rowEndingIn(page, '7041')).toContainText('Verify');
      await rowEndingIn(page, '7041').click();
      await answer(page, 'Confirm the small deposits');
      // The message is expected for the first service alone. The row's change from “Verify” to
      // “Remove” is expected for all of them.
      if (service === LISTS[0]?.service) {
        await expect(page.getByText('Bank account confirmed')).toBeVisible();
      }
      await expect(rowEndingIn(page, '7041')).toContainText('Remove');

      await link(page, /Quarry/);
      // Pressing this row explains the wait instead of opening a session, as the customer has
      // nothing to confirm.
      await rowEndingIn(page, '5518').click();
      await expect(page.getByText('We’re still checking this account')).toBeVisible();
      await page.getByRole('button', { name: 'OK' }).click();
      await expect(rowEndingIn(page, '5518')).not.toContainText('Remove');
    });
  });
}

test('a bank that refuses its account says so; deposits that nobody confirmed can be asked for anew', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.setFlags({ 'financial-devices-enablements': [] });
  await app.open();
  await signIn(page, 'checking only');
  await openLinkedAccounts(page);
  await link(page, /Ashgrove/);
  await expect(page.getByText('This account can’t be used')).toBeVisible();

  await link(page, /Birchwood/);
  await expect(rowEndingIn(page, '7041')).toContainText('Verify');
  await standIn.moveClock({ advanceMs: 8 * 24 * 3_600_000 });
  await app.open();
  await chooseSourceOf25(page);
  const sources = page.getByRole('dialog', { name: 'Add money' });
  // Waiting for the other bank first proves that the list is loaded. Otherwise Birchwood's absence
  // could pass on a list that is still empty.
  await expect(sources).toContainText('Fairway');
  await expect(sources).not.toContainText('Birchwood');
  await app.open();
  await openLinkedAccounts(page);
  await expect(rowEndingIn(page, '7041')).toContainText('Remove');
  await link(page, /Birchwood/);
  await expect(rowEndingIn(page, '7041')).toContainText('Verify');
});

test('Back closes the bank’s page, and not the one beneath', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'checking only');
  await openLinkedAccounts(page);
  await page.getByRole('button', { name: 'Link a bank account' }).click();
  const harbor = bankSession(page).getByRole('button', { name: /Harbor/ });
  // The session has to be open before going back. If it weren't, Back would leave the app's page,
  // which is just what the test rules out.
  await harbor.waitFor();
  await page.goBack();
  await expect(harbor).toHaveCount(0);
  // Works from the page beneath, without navigating, which shows that Back closed the session
  // alone.
  await link(page, /Harbor/);
  await expect(page.getByText('Bank account linked')).toBeVisible();
});

test('adding money leads to an account that waits; a refusal there changes nothing', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await chooseSourceOf25(page);
  await page.getByTestId('transfer-speed-bank').click();
  await page.getByRole('button', { name: /Larkfield/ }).click();
  await page.getByRole('button', { name: 'Confirm the deposits' }).click();

  const verify = '/halden/financial-devices/v1/devices/:id/verify';
  // One failure, placed right before the press that meets it. The row must keep “Verify”, and the
  // same two steps then succeed because the failure is used up.
  await standIn.fail({ path: verify, status: 500, body: {}, times: 1 });
  await rowEndingIn(page, '3305').click();
  await answer(page, 'They are confirmed already');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(rowEndingIn(page, '3305')).toContainText('Verify');

  await rowEndingIn(page, '3305').click();
  await answer(page, 'They are confirmed already');
  await expect(rowEndingIn(page, '3305')).toContainText('Remove');

  // The page that explained it is no longer on the way back.
  await page.getByRole('button', { name: /^(Close|Back)/ }).click();
  // The way back leads straight to adding money. Were the explaining page still in the history,
  // this button wouldn't be the next thing to press.
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('transfer-speed-bank').click();
  await expect(page.getByRole('radio', { name: /Larkfield/ })).toBeEnabled();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test.describe('in the pages of the firm that links banks', () => {
  const REAL = { partners: 'real' };

  // Holds for the whole group. The last test sets another value in its own body, which runs after
  // this.
  test.beforeEach(async ({ standIn }) => {
    await standIn.setFlags({ 'financial-devices-enablements': [] });
  });

  test('a bank is linked once the firm can be reached; Back leaves its pages', async ({
    app,
    page,
  }) => {
    // Aborted requests fail at once, unlike those in the next test, which get no answer. The route
    // is in place before the app opens.
    await page.context().route('https://cdn.plaid.com/**', (route) => route.abort());
    await app.open('/', REAL);
    app.expectError(/can’t be loaded/);
    await signIn(page, 'checking only');
    await openLinkedAccounts(page);
    await page.getByRole('button', { name: 'Link a bank account' }).click();
    const warning = page.getByRole('dialog', { name: 'We can’t reach your bank right now' });
    await expect(warning).toContainText('Nothing was linked');
    // From here on the session can be played. “Try again” is pressed in the same dialog, without a
    // reload, so the app must ask for the firm's script anew.
    await playBankLinking(page);
    await warning.getByRole('button', { name: 'Try again' }).click();
    await answer(page, /Harbor/);
    await expect(page.getByText('Bank account linked')).toBeVisible();
    await expect(rowEndingIn(page, '1290')).toContainText('Remove');

    await page.getByRole('button', { name: 'Link a bank account' }).click();
    // Waits until the session is really there, as Back would otherwise leave the list itself.
    await expect(bankSession(page).getByRole('button', { name: 'Cancel' })).toBeVisible();
    await page.goBack();
    await expect(page.locator('iframe')).toHaveCount(0);
    await expect(rowEndingIn(page, '1290')).toBeVisible();
  });

  test('“Try again” asks anew where the firm kept silent', async ({ app, page }) => {
    await playBankLinking(page);
    // A handler that neither answers, continues nor aborts leaves the request hanging. It has a
    // name because unroute needs the same function to remove this route and leave others alone.
    const silence = () => {};
    await page.context().route('https://cdn.plaid.com/**', silence);
    // Installed before the app opens, so that the app's timers run on the clock that is moved
    // forward below.
    await page.clock.install();
    await app.open('/', REAL);
    app.expectError(/doesn’t answer/);
    await signIn(page, 'checking only');
    await openLinkedAccounts(page);
    const asked = page.waitForRequest('https://cdn.plaid.com/**');
    await page.getByRole('button', { name: 'Link a bank account' }).click();
    // The request must be under way before time moves. Moving the clock earlier could miss the
    // app's timer for it.
    await asked;
    await page.clock.fastForward(30_000);
    await page.context().unroute('https://cdn.plaid.com/**', silence);
    await page.getByRole('dialog').getByRole('button', { name: 'Try again' }).click();
    await answer(page, /Harbor/);
    await expect(rowEndingIn(page, '1290')).toBeVisible();
  });

  test('a bank that leads to its own pages leads back to the session, also in another tab', async ({
    app,
    page,
  }) => {
    await playBankLinking(page, { leadsAway: true });
    await app.open('/', REAL);
    await signIn(page, 'checking only');
    await openLinkedAccounts(page);
    await page.getByRole('button', { name: 'Link a bank account' }).click();
    // The query is what the bank sends back with the customer. The app needs it at the return
    // address to find the session again.
    const query = await signInAtBank(page);

    const tab = await page.context().newPage();
    // Used twice with the same query: the first return goes on with the session, the second finds
    // that it has been used. The new tab shares the context's storage with the first one.
    const comeBack = () => new TestedApp(tab).open(`/link/banking/return-from-bank${query}`, REAL);
    await comeBack();
    await answer(tab, /Harbor/);
    await expect(tab.getByText('Bank account linked')).toBeVisible();

    // Whoever opens the address again has no session left to go on with.
    await comeBack();
    await expect(tab.getByRole('dialog')).toContainText('Your bank isn’t linked yet');
    await page.goBack();
  });

  test('who was paying when the bank led away hears that nothing was paid', async ({
    app,
    page,
    standIn,
  }) => {
    // Replaces the empty list that the group's beforeEach has set.
    await standIn.setFlags({ 'financial-devices-enablements': ['FD-API'] });
    await playBankLinking(page, { leadsAway: true });
    await app.open('/', REAL);
    await signIn(page, 'everything');
    await page
      .getByRole('button', { name: /^credit card/i })
      .first()
      .click();
    await page.getByRole('button', { name: 'Make a payment' }).click();
    await page.getByRole('button', { name: /^From Checking/ }).click();
    await page.getByRole('button', { name: /^Link a bank account/ }).click();
    const query = await signInAtBank(page);
    await app.open(`/link/banking/return-from-bank${query}`, REAL);
    await answer(page, /Harbor/);
    // The s flag lets the dot match line breaks too, in case the two sentences stand on separate
    // lines.
    await expect(page.getByTestId('global-toast-toast')).toContainText(
      /Bank account linked.*Nothing was paid yet/s,
    );
    await expect(page.getByTestId('total-balance')).toBeVisible();
  });
});

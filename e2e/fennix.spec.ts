import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { openGallery } from './support/openGallery.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import type { StandIn } from './support/StandIn.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const CREATE = '/vantucrewline/advancing/createAdvance';
const ELIGIBILITY = '/vantucrewline/advancing/advanceEligibility';

const confirmation = (page: Page) => page.getByRole('dialog', { name: 'Check your advance' });
const confirm = (page: Page) => confirmation(page).getByRole('button', { name: /^Get \$/ });
const alert = (page: Page) => page.getByTestId('alert-modal');
const checking = (page: Page) => page.getByTestId('fennix-deposit-account');
const balances = (page: Page) => page.getByRole('button', { name: /Total balance/ });

/**
 * Counts attempts and not successes: refused and lost requests are in the list as well.
 */
const advancesAskedFor = async (standIn: StandIn) =>
  (await standIn.requests()).filter(({ path }) => path === CREATE).map(({ body }) => body);

/**
 * The amount is typed at the page and not into a named field, so the account has to be on screen
 * first; earlier keystrokes could get lost. It ends with the confirmation open and nothing sent
 * yet.
 */
async function review(page: Page, amount: string) {
  await checking(page).waitFor();
  await page.keyboard.type(amount);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(confirm(page)).toBeVisible();
}

async function getAdvance(page: Page, amount: string) {
  await openMenuItem(page, 'Fennix');
  await review(page, amount);
  await confirm(page).click();
  await page.getByRole('button', { name: 'Done' }).click();
}

test.beforeEach(async ({ app, page }) => {
  // Registered for every test here, because several of them make the request for an advance fail
  // on purpose.
  app.expectError(/Unable to create an advance/);
  await app.open();
  await signIn(page, 'everything');
});

test('part of the pay arrives once, and what it takes from payday is said before', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Fennix');
  await expect(page.getByText('$185 available • 2 left')).toBeVisible();
  await checking(page).waitFor();
  await page.keyboard.type('200');
  // 200 is above the 185 available, so the limit is named and 'Continue' stays disabled.
  await expect(page.getByText('You can get up to $185 now.').first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // One Backspace for each of the three digits empties the amount, so that 75 is not added to the
  // end of 200.
  for (const _ of '200') await page.keyboard.press('Backspace');

  await review(page, '75');
  await expect(confirmation(page)).toContainText(/Comes out of your pay\$75 on \w+ \d+/);
  await expect(confirmation(page)).toContainText('Your employer takes $75');
  expect(await accessibilityFaults(page)).toEqual([]);
  await confirmation(page).getByRole('button', { name: /terms/ }).click();
  const terms = page.getByRole('dialog', { name: 'Terms' });
  await expect(terms).toContainText(/pay \$75 into your account ending in \d{4}/);
  await terms.getByRole('button', { name: 'Close' }).click();
  await expect(terms).toHaveCount(0);

  // The reply is held for a second, so the second click and the Enter key arrive while the first
  // request is still under way.
  await standIn.fail({ path: CREATE, delayMs: 1000 });
  await confirm(page).dblclick();
  await page.keyboard.press('Enter');
  await expect(page.getByText('$75 of your pay is yours')).toBeVisible();
  // Exactly one request, with the amount in cents: $75 is sent as 7500. The terms that were shown
  // go along with it.
  expect(await advancesAskedFor(standIn)).toEqual([
    {
      amount: 7500,
      clientAuthorization: {
        acceptedTerms: [
          expect.objectContaining({ displayType: 'INLINE' }),
          expect.objectContaining({ displayType: 'LINK' }),
        ],
        signatureURL: '',
        buttonText: 'continue',
      },
    },
  ]);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(balances(page)).toContainText('$1,317.19');
});

test('whoever has nothing left hears so instead of choosing an amount', async ({
  page,
  standIn,
}) => {
  // Nobody is back in the menu before the lists have followed.
  await standIn.postLate(0);
  // The two advances use up the '2 left' that the first test reads on this page. The second also
  // shows that an amount with cents goes through.
  await getAdvance(page, '20');
  await getAdvance(page, '20.50');
  await openMenuItem(page, 'Fennix');
  await expect(page.getByRole('dialog')).toContainText('No more early pay for now');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(balances(page)).toBeVisible();
});

test('an advance is refused, gets lost, loses its reply, and is paid once', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Fennix');
  await review(page, '75');
  // A refusal is a clear answer, so the app can say that no money moved. The amount stays, and the
  // next 'Continue' needs no typing.
  await standIn.fail({ path: CREATE, status: 422, body: {}, times: 1 });
  await confirm(page).click();
  await expect(alert(page)).toContainText('No money moved');
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByTestId('fennix-deposit-amount')).toContainText('75');

  await page.getByRole('button', { name: 'Continue' }).click();
  // Here the app can't know whether the advance was made. It looks at the account first and then
  // says only that it can't see the advance yet.
  await standIn.fail({ path: CREATE, status: 503, body: {}, times: 1 });
  await confirm(page).click();
  await expect(confirmation(page)).toContainText('We’re checking your account');
  await expect(alert(page)).toContainText('We can’t see your advance yet');
  await alert(page).getByRole('button', { name: 'OK' }).click();

  // By now it can't arrive any more.
  await standIn.moveClock({ advanceMs: 6 * 60_000 });
  // This time the request arrives and only its reply is lost. The app must find the advance by
  // itself and show success, without sending another request.
  await standIn.fail({ path: CREATE, loseReply: true, times: 1 });
  await page.getByRole('button', { name: 'Continue' }).click();
  await confirm(page).click();
  await expect(page.getByText('$75 of your pay is yours')).toBeVisible();
  // One refused, one lost, one whose reply was lost. A fourth would mean that the app had repeated
  // a request on its own.
  expect(await advancesAskedFor(standIn)).toHaveLength(3);
  await page.getByRole('button', { name: 'Done' }).click();
  // The same balance as after the single $75 advance in the first test, so three requests have
  // paid once.
  await expect(balances(page)).toContainText('$1,317.19');
});

test('pay that can’t be loaded is asked for again', async ({ page, standIn }) => {
  await standIn.fail({ path: ELIGIBILITY, status: 404, body: {} });
  await openMenuItem(page, 'Fennix');
  await expect(page.getByText('We couldn’t load your pay')).toBeVisible();
  // The failure is told on the page itself, where the retry button is, and not in a dialog.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await tryAgain(standIn, page.getByRole('button', { name: 'Try again' }));
  await expect(page.getByText('$185 available • 2 left')).toBeVisible();
});

test('members of the workplace product see their pay, and get some of it once', async ({
  app,
  page,
  standIn,
}) => {
  const offer = '/halden/crewline/fennix';
  await openGallery(app, 'Crewline');
  await page.getByTestId('crewline-card').click();
  await expect(page.getByText('$370.00')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await page.getByRole('button', { name: 'Get Paid' }).click();
  await expect(page.getByText('$185 available')).toBeVisible();
  // This screen has its own keys, pressed one by one. Without the exact match, '5' would fit every
  // button whose name contains a 5.
  for (const key of '50') await page.getByRole('button', { name: key, exact: true }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: /^Tamlo Cash/ }).click();
  await expect(page.getByText(/^\w+ \d+ paycheck$/)).toBeVisible();

  // Such a reply says neither yes nor no.
  await standIn.fail({ path: offer, method: 'POST', status: 200, body: {}, times: 1 });
  const deposit = page.getByRole('button', { name: 'Deposit $50' });
  await deposit.click();
  await expect(alert(page)).toContainText('We can’t see your advance yet');
  await alert(page).getByRole('button', { name: 'OK' }).click();

  await standIn.moveClock({ advanceMs: 6 * 60_000 });
  // With the reply held back, the double click falls into the time in which the request is open.
  await standIn.fail({ path: offer, method: 'POST', delayMs: 1000 });
  await deposit.dblclick();
  await expect(page.getByRole('dialog')).toContainText('You just got paid $50.');
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click();
  // The $185 available less the $50 paid out leaves $135.00, and one of the advances is used.
  await expect(page.getByTestId('crewline-card').filter({ visible: true })).toContainText(
    /\$135\.00.*1 Fennix left/,
  );
  // Only POST asks for money; other requests to the same path don't count. Two are expected: the
  // one with the empty reply and a single one from the double click.
  const sent = (await standIn.requests()).filter(
    ({ path, method }) => path === offer && method === 'POST',
  );
  expect(sent).toHaveLength(2);
});

import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const ENROLL = '/zarrow/creditinsights/command';
const SCORE = '/zarrow/creditinsights/credit-score/:id';
const SNAPSHOT = '/zarrow/creditinsights/v2/credit-score-snapshot/:id';

/**
 * Leaves out hidden elements, so a count or a click concerns what the customer can see, even if
 * the same test id occurs elsewhere in the document.
 */
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const factor = (page: Page, name: string) => shown(page, `score-factor-${name}-cell`);
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** A link's page opens over home, which some of these customers don't have. */
async function follow(page: Page, who: Parameters<typeof demoCustomer>[0]) {
  // Call it after app.open has opened the link. It ends with the passcode and doesn't wait for the
  // link's page, so the caller waits for something on that page next.
  const { phone, passcode } = demoCustomer(who);
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
}

test('the score is explained, down to the accounts behind each part of it', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  // The text has to end in a space and a 1: "May 1" would pass, "May 11" would not.
  await expect(page.getByTestId('credit-insights-card-updated')).toContainText(/ 1$/);
  await page.getByTestId('credit-insights-card').click();

  await expect(shown(page, 'credit-score-gauge')).toContainText('684');
  await expect(page.getByTestId(/^score-factor-.*-cell$/)).toHaveCount(5);
  const chart = page.getByRole('group', { name: 'Your credit score by month' });
  // The lower, earlier score has to come before the present one: 640, then anything, then 684.
  await expect(chart).toContainText(/640, .* 684/);
  expect(await accessibilityFaults(page)).toEqual([]);

  await factor(page, 'payment-history').click();
  await expect(shown(page, 'header-gauge-container')).toContainText('99%');
  await expect(shown(page, 'credit-line-card')).toHaveCount(4);
  expect(await accessibilityFaults(page)).toEqual([]);
  await shown(page, 'closed-accounts-cell').click();
  await expect(shown(page, 'closed-accounts-scroll-layout')).toContainText(
    'Springdale Auto Finance',
  );
  await page.goBack();
  // Waiting for the cell shows that the first step back is done; the second would otherwise start
  // from an unsettled page.
  await shown(page, 'closed-accounts-cell').waitFor();
  await page.goBack();

  await shown(page, 'score-history-link-link').click();
  await expect(page.getByTestId('score-history-cell')).toHaveCount(7);
  await button(page, 'Close').click();
  await expect(page.getByTestId('score-history-cell')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Credit Score', selected: true })).toBeVisible();
});

test('links lead to a score that went up, and to a new account, with the way back to the score', async ({
  app,
  page,
}) => {
  await app.open('/link/credit-score/increase');
  await follow(page, 'everything');
  await page.getByText('+13 points').waitFor();
  await button(page, 'Close').click();
  // Once closed, the news of the increase must stay away, also after the history has been opened
  // on top of the score.
  await expect(page.getByTestId('credit-score-increase')).toHaveCount(0);
  await shown(page, 'score-history-link-link').click();
  await expect(page.getByTestId('score-history-cell').first()).toBeVisible();
  await expect(page.getByTestId('credit-score-increase')).toHaveCount(0);

  // No follow here: the customer is still signed in from the first link.
  await app.open('/link/credit-score/factors/credit-usage/new-account');
  await expect(shown(page, 'header-gauge-container')).toContainText('18%');
  await expect(shown(page, 'tradelines-new-title')).toBeVisible();
  await expect(shown(page, 'credit-line-card').first()).toContainText('Ridgeway Outdoor');
  // The link opened the factor directly, with no score page visited on the way, yet Back has to
  // lead to the score.
  await button(page, 'Back').click();
  await expect(shown(page, 'credit-score-gauge')).toContainText('684');

  // Whoever has the score is shown it, not offered it.
  await app.open('/link/credit-score/get-started');
  // The gauge comes first, since the count of zero below would also pass on a page that is still
  // empty.
  await shown(page, 'credit-score-gauge').waitFor();
  await expect(button(page, 'See my score')).toHaveCount(0);
});

test('what the report says nothing of is explained; what can’t be read can be read again', async ({
  app,
  page,
  standIn,
}) => {
  // Set before the app opens, so that the first reading of the snapshot meets it. The score has a
  // path of its own and still shows 612; times: 1 lets the reading after "Try again" succeed.
  await standIn.fail({ method: 'GET', path: SNAPSHOT, status: 400, times: 1 });
  await app.open('/link/credit-score');
  await follow(page, 'identity on file');
  await shown(page, 'credit-score-gauge').waitFor();
  await expect(shown(page, 'credit-score-gauge')).toContainText('612');
  await button(page, 'Try again').click();

  const usage = factor(page, 'credit-usage');
  await expect(usage).toContainText('Not available yet');
  await usage.click();
  await expect(shown(page, 'score-factor-missing-text')).toBeVisible();
  await expect(shown(page, 'score-factor-summary')).toContainText('limits');
});

test('a part of the score that can’t be read says so once, and comes back with its accounts', async ({
  app,
  page,
  standIn,
}) => {
  // The wildcard makes the readings under this path fail together, so the test can tell that
  // several failures lead to one "Try again" and no dialog.
  await standIn.fail({ method: 'GET', path: '/zarrow/creditinsights/*', status: 500 });
  await app.open('/link/credit-score/factors/payment-history');
  await follow(page, 'everything');
  await shown(page, 'score-factor-load-failed').waitFor();
  await expect(button(page, 'Try again')).toHaveCount(1);
  await expect(page.getByRole('alertdialog').or(page.getByRole('dialog'))).toHaveCount(0);
  await tryAgain(standIn, button(page, 'Try again'));
  // One tap has to bring back both the gauge and the accounts, not just the part whose failure was
  // shown.
  await expect(shown(page, 'header-gauge-container')).toContainText('99%');
  await expect(shown(page, 'credit-line-card')).toHaveCount(4);
});

test('a score that comes later than the page shows there with what explains it', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('identity on file');
  // An empty list stands for a score that is still to come. It differs from the [null] used
  // further down, which means that there is a report but no score: the first shows "We’re getting
  // your score", the second "No score yet".
  await standIn.changeCreditReport(phone, { scores: [] });
  await app.open('/link/credit-score');
  await follow(page, 'identity on file');
  await expect(page.getByText('We’re getting your score')).toBeVisible();
  // Changed while the page is open, with no tap or reload after it, so the page itself has to ask
  // again.
  await standIn.changeCreditReport(phone, { scores: [612] });
  await expect(shown(page, 'credit-score-gauge')).toContainText('612');
  await expect(page.getByLabel('Your credit score by month')).toBeVisible();
});

test('a score that comes later than its history is waited for, too', async ({
  app,
  page,
  standIn,
}) => {
  // The request succeeds but its body holds no score. The page has to take that for "not yet",
  // neither for a failure nor for a customer without a score, although the history is already
  // there.
  await standIn.fail({ path: SCORE, status: 200, body: {} });
  await app.open('/link/credit-score');
  await follow(page, 'everything');
  await expect(page.getByText('We’re getting your score')).toBeVisible();
  await standIn.endFaults();
  await expect(shown(page, 'credit-score-gauge')).toContainText('684');
});

test('who has no score yet learns why', async ({ app, page, standIn }) => {
  await standIn.changeCreditReport(demoCustomer('identity on file').phone, {
    scores: [null],
    accounts: [],
  });
  await app.open('/link/credit-score');
  await follow(page, 'identity on file');
  await shown(page, 'credit-score-gauge').waitFor();
  await expect(shown(page, 'credit-score-gauge')).toContainText('No score yet');
  // The gauge is still drawn when it has no number to show.
  await expect(shown(page, 'credit-score-gauge').locator('circle').first()).toBeVisible();
  await expect(page.getByText(/doesn’t know enough about you yet/)).toBeVisible();
  await factor(page, 'payment-history').click();
  await expect(shown(page, 'score-factor-missing-text')).toBeVisible();
});

test('a customer gets their score with one tap, and is welcomed to it once', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await page.getByTestId('credit-insights-card-unlock-button-link').click();
  await expect(page.getByText('Credit Report Authorization')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);

  // The refusal is used up by the first tap, so the second one, after OK, enrolls the customer.
  await standIn.fail({ method: 'POST', path: ENROLL, status: 400, times: 1 });
  await button(page, 'See my score').click();
  await expect(page.getByText('We couldn’t get your score')).toBeVisible();
  await button(page, 'OK').click();

  await button(page, 'See my score').click();
  await expect(page.getByText('Your credit score is here')).toBeVisible();
  await shown(page, 'credit-score-welcome-ftux-interstitial-button').click();
  await expect(shown(page, 'credit-score-gauge')).toContainText('684');
  await page.goBack();
  await expect(page.getByTestId('credit-insights-card')).toContainText('684');

  // The second visit goes straight to the gauge: the welcome was seen on the first and must not
  // come between again.
  await page.getByTestId('credit-insights-card').click();
  await expect(shown(page, 'credit-score-gauge')).toContainText('684');
});

test('who is offline is told so once, and not asked who they are', async ({
  app,
  context,
  page,
}) => {
  // Announced before anything happens, because enrolling without a connection is meant to fail
  // here.
  app.expectError(/Unable to enroll in credit insights/);
  await app.open('/link/credit-score/get-started');
  await follow(page, 'wallet only');
  await button(page, 'See my score').waitFor();
  // The connection goes after the button is there, since the page has to load first, and it
  // returns before OK, so that the next tap reaches the server.
  await context.setOffline(true);
  await button(page, 'See my score').click();
  await expect(page.getByRole('heading', { name: 'You’re offline' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await context.setOffline(false);
  await button(page, 'OK').click();
  // The bureau alone can tell that it needs more.
  await button(page, 'See my score').click();
  await expect(page.getByRole('heading', { name: 'Confirm it’s you' })).toBeVisible();
});

test('a reply that got lost says so, and the next tap finds the score', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('wallet only');
  await app.open('/link/credit-score/get-started');
  await standIn.enroll(phone, 'vantu_banking');
  await follow(page, 'wallet only');
  // The app asks once more by itself.
  await standIn.fail({ method: 'POST', path: ENROLL, loseReply: true, times: 2 });
  await button(page, 'See my score').click();
  await expect(page.getByText('We’re not sure that worked')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'See my score').click();
  await expect(page.getByText('Your credit score is here')).toBeVisible();
});

import type { Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { confirmProfile, followCardLink, giveFacts } from './support/applyForCard.ts';
import type { StandIn } from './support/StandIn.ts';
import { signIn } from './support/signIn.ts';
import { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

// Called outside a test, this triples the time limit for the whole file.
test.slow();

const CARD_SERVICE = '/halden/credit-card/v1';

/**
 * The label is used twice: giveFacts gets it as the form's submit button, and the click below
 * presses it. Pre-qualification names that button differently from the other two roads.
 */
async function answer(page: Page, submit: string) {
  await confirmProfile(page);
  await giveFacts(page, '123454321', { submit });
  await button(page, submit).click();
}

/**
 * Reads the record once and doesn't wait, so callers first wait for the page that follows the
 * request. The patterns end in $, which keeps /applications apart from /applications/…/submit.
 * Bodies are cast, not checked.
 */
const sent = async (standIn: StandIn, method: string, path: RegExp) =>
  (await standIn.requests())
    .filter((request) => request.method === method && path.test(request.path))
    .map(({ body }) => body as Record<string, unknown>);

test('a firm offer on home is taken, whatever was begun before, and becomes the card', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await followCardLink(page, 'PRE_QUALIFICATION');
  await button(page, 'See if you pre-qualify').click();
  await expect(heading(page, 'Where can we reach you?')).toBeVisible();
  await button(page, 'Close').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Leave' }).click();

  await button(page, /^Cash Rewards card/).click();
  await expect(heading(page, 'You’re preapproved')).toBeVisible();
  const title = page.getByRole('heading', { level: 1 }).filter({ visible: true });
  await expect(title).toHaveText('For you, Carlos');
  await expect(page.getByText('27.99%')).toBeVisible();
  await button(page, 'Continue with this offer').click();
  await answer(page, 'Continue');
  await expect(heading(page, 'Your offer is ready')).toBeVisible();
  await button(page, 'Agree and apply').click();
  await expect(heading(page, 'The card is yours')).toBeVisible();

  const flows = (await sent(standIn, 'POST', /\/applications$/)).map(
    ({ application_flow }) => application_flow,
  );
  // The order counts: the application begun and left comes first, and taking the firm offer begins
  // a second one instead of going on with it.
  expect(flows).toEqual(['PRE_QUALIFICATION', 'QUICK_SCREEN']);
  const actions = (await sent(standIn, 'POST', /\/actions$/)).map(({ action_type }) => action_type);
  expect(actions).toEqual(['FOOC_PAGE_LANDED', 'FOOC_ACCEPTED']);
  expect(await sent(standIn, 'POST', /\/submit$/)).toEqual([
    expect.objectContaining({
      quickScreenAcceptenceId: expect.stringContaining('acceptance-'),
      quickScreenOfferType: 'CASH_REWARDS',
    }),
  ]);
});

test('a firm offer that was turned down is gone, and its link leads to the card itself', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  const offer = button(page, /^Cash Rewards card/);
  await offer.click();
  await button(page, 'No, thanks').click();
  // The balance shows that home is back. Without this wait, a count of zero could pass before home
  // had drawn its offers.
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(offer).toHaveCount(0);

  await followCardLink(page, 'QUICK_SCREEN');
  await expect(heading(page, 'This offer has ended')).toBeVisible();
  await button(page, 'See the card').click();
  await expect(heading(page, 'A card that pays you back')).toBeVisible();
});

test('an offer is accepted with its terms on the page, only once, also by who presses Back meanwhile', async ({
  app,
  page,
  standIn,
}) => {
  // No times is given, so the fault outlasts the first request: the terms stay missing, and
  // accepting stays disabled, until the page is told to load again.
  await standIn.fail({ path: '/halden/constants/v1', status: 500 });
  await app.open();
  await signIn(page, 'checking only');
  await followCardLink(page, 'PRE_QUALIFICATION');
  await button(page, 'See if you pre-qualify').click();
  await answer(page, 'See if I pre-qualify');
  await expect(page.getByText('We couldn’t load your offer')).toBeVisible();
  await expect(button(page, 'Accept offer')).toBeDisabled();

  await tryAgain(standIn, button(page, 'Load again'));
  const rates = page.getByRole('table', { name: 'Interest rates and interest charges' });
  await expect(rates.getByRole('row', { name: /APR\) for purchases 27\.99%/ })).toBeVisible();

  // The acceptance arrives but its reply doesn't. The delay of 1000 ms leaves room for the Back
  // below, and times: 1 lets later requests through.
  await standIn.fail({
    path: `${CARD_SERVICE}/applications/:id/accept`,
    loseReply: true,
    delayMs: 1000,
    times: 1,
  });
  await button(page, 'Accept offer').click();
  // Unlike page.goBack(), this doesn't wait for a navigation to finish, so Back falls while the
  // acceptance is still under way.
  await page.evaluate(() => history.back());
  await expect(heading(page, 'The card is yours')).toBeVisible();
  expect(await sent(standIn, 'POST', /\/accept$/)).toHaveLength(1);
  await button(page, 'Close').click();
  await expect(page.getByText('Available credit')).toBeVisible();
});

test('whoever loads the app anew as soon as they took the offer finds the card, and no other offer', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await button(page, /^Cash Rewards card/).click();
  await button(page, 'Continue with this offer').click();
  await answer(page, 'Continue');
  await expect(heading(page, 'Your offer is ready')).toBeVisible();
  // It is taken, and nobody hears of it.
  const submit = `${CARD_SERVICE}/applications/:id/submit`;
  await standIn.fail({ path: submit, loseReply: true, delayMs: 1000, times: 1 });
  // Set up before the click and awaited after it: a listener added later could miss the request,
  // and loading the app anew too early could cut off the submission.
  const isSent = page.waitForRequest(/\/submit$/);
  await button(page, 'Agree and apply').click();
  await isSent;
  // With 2000 ms, a token asked for on loading comes after the submission's 1000 ms, which began
  // earlier, have run out.
  await standIn.fail({ path: '/auth/oauth/token', delayMs: 2000, times: 1 });
  await app.open();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(button(page, /^Cash Rewards card/)).toHaveCount(0);
  await expect(page.getByText('Available credit')).toBeVisible();
});

test('whoever took an offer in one tab hears so before they leave another one in the next', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  // Pages of one context share cookies and storage, so the second tab needs no signIn.
  const other = await page.context().newPage();
  await new TestedApp(other).open();
  await expect(button(other, /^Cash Rewards card/)).toBeVisible();
  for (const tab of [other, page]) {
    await followCardLink(tab, 'PRE_QUALIFICATION');
    await button(tab, 'See if you pre-qualify').click();
    await expect(heading(tab, 'Where can we reach you?')).toBeVisible();
  }
  for (const tab of [other, page]) {
    await answer(tab, 'See if I pre-qualify');
    await expect(heading(tab, 'Your offer is ready')).toBeVisible();
  }
  // The offer that was left is there again.
  await button(page, 'Close').click();
  const leaving = page.getByRole('dialog');
  await expect(leaving).toContainText('You can come back to it until');
  await leaving.getByRole('button', { name: 'Leave' }).click();
  await followCardLink(page, 'PRE_QUALIFICATION');
  await button(page, 'See if you pre-qualify').click();
  await expect(heading(page, 'Your offer is ready')).toBeVisible();
  // The order matters: the other tab accepts first, so Close in this one must show the card
  // instead of asking whether to leave. With as const the pairs are tuples, which makes tab a Page
  // and name a string.
  for (const [tab, name] of [
    [other, 'Accept offer'],
    [page, 'Close'],
  ] as const) {
    await button(tab, name).click();
    await expect(heading(tab, 'The card is yours')).toBeVisible();
  }
  expect(await sent(standIn, 'POST', /\/accept$/)).toHaveLength(1);
});

test('whoever applies directly reads the terms of both cards first', async ({
  app,
  page,
  standIn,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await app.open();
  await signIn(page, 'checking only');
  await followCardLink(page, 'DIRECT_APPLY');
  await button(page, 'Apply now').click();
  await answer(page, 'Continue');
  await expect(heading(page, 'Read the terms, then apply')).toBeVisible();
  for (const card of ['Cash Rewards', 'Grovane Spend']) {
    await expect(heading(page, `If you receive the Tamlo ${card} Card`)).toBeVisible();
  }
  // Answering the questions must not apply by itself: while the terms are being read, nothing has
  // been submitted.
  expect(await sent(standIn, 'POST', /\/submit$/)).toEqual([]);
});

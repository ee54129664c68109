import type { Page } from '@playwright/test';
import type { StandIn } from './support/StandIn.ts';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const COMMANDS = '/zarrow/customerservice/command';
const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * Hidden matches are left out, so a page that stays in the document behind another is neither
 * pressed nor counted.
 */
const shown = (page: Page, role: Parameters<Page['getByRole']>[0], name: string | RegExp) =>
  page.getByRole(role, { name }).filter({ visible: true });
const button = (page: Page, name: string | RegExp) => shown(page, 'button', name);
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words).filter({ visible: true });
/**
 * One merchant can have several charges; the first visible one is taken, so repeated calls reach
 * the same box as long as the list keeps its order.
 */
const charge = (page: Page, merchant: string) => shown(page, 'checkbox', merchant).first();
const dialogButton = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name });

/**
 * The last question of a path needs 'Submit dispute' as its third argument, because the button
 * there is no longer called 'Continue'.
 */
async function answer(page: Page, name: string | RegExp, then = 'Continue') {
  await shown(page, 'radio', name).check();
  await button(page, then).click();
}

async function openCoffee(page: Page) {
  await button(page, /Total balance/).click();
  await button(page, /Luma Coffee/)
    .first()
    .click();
}

async function openDetails(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'checking only');
  await openCoffee(page);
}

/**
 * Whoever comes from a charge finds it ticked already, so 'Continue' works without choosing
 * anything. The tests that start here rely on that.
 */
async function goToReasons(app: TestedApp, page: Page) {
  await openDetails(app, page);
  await button(page, /Dispute a transaction/).click();
  await expect(charge(page, 'Luma Coffee')).toBeChecked();
  await button(page, 'Continue').click();
}

type Submit = { form?: { responses: { question_id: string; answers: { id: string }[] }[] } };

/** Of each form that was sent: the options that it names, by question. */
async function sentForms(standIn: StandIn) {
  // Requests without a form add an empty list, which flatMap drops. What remains is one object per
  // sent form, so the length of the result is the number of submissions. If a form named a
  // question twice, only its last entry would remain.
  const requests = await standIn.requests();
  return requests
    .flatMap(({ body }) => (body as Submit | undefined)?.form ?? [])
    .map(({ responses }) =>
      Object.fromEntries(
        responses.map(({ question_id, answers }) => [question_id, answers.map(({ id }) => id)]),
      ),
    );
}

test('charges are disputed once, with the answers given last, and the details follow it', async ({
  app,
  page,
  standIn,
}) => {
  await openDetails(app, page);
  await button(page, /Dispute a transaction/).click();
  await expect(button(page, 'Back')).toHaveCount(0);
  await charge(page, 'Luma Coffee').uncheck();
  await expect(button(page, 'Continue')).toBeDisabled();
  await charge(page, 'Luma Coffee').check();
  await charge(page, 'Grovane Market').check();
  // The second click must not land on the next page and carry the form past its first question;
  // the answer below would then not find its radio button.
  await button(page, 'Continue').dblclick();

  await answer(page, /problem with what I bought/);
  await shown(page, 'checkbox', /never came/).check();
  await shown(page, 'checkbox', /damaged/).check();
  await button(page, 'Continue').click();
  await shown(page, 'heading', /asked the merchant/).waitFor();
  // Going back keeps the ticks of that page. Going back once more and choosing another reason
  // leaves this path, and its answers must not be in the form that is sent.
  await button(page, 'Back').click();
  await expect(shown(page, 'checkbox', /damaged/)).toBeChecked();
  await button(page, 'Back').click();
  await answer(page, /didn’t make this purchase/);
  await shown(page, 'radio', /lost or stolen/).check();
  // The bank lists it a moment later.
  await page.route('**/dispute/status?*', (route) => route.fulfill({ json: { disputes: [] } }));
  // Both clicks run in one piece of script in the page, with no round trip to the test between
  // them. This is a harder check than a double click that only one form goes out.
  await button(page, 'Submit dispute').evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await expect(shown(page, 'heading', 'We have your dispute')).toBeVisible();
  const info = page.getByTestId('dispute-info');
  await expect(info).toContainText(/Claim D-\d+/);
  await expect(info).toContainText('Expected by');

  await button(page, 'Close').click();
  // Closing the confirmation leads back to the first step of the form, which keeps its ticks but
  // now says that it was sent.
  await expect(charge(page, 'Luma Coffee')).toBeChecked();
  await expect(text(page, /You’ve sent this form/)).toBeVisible();
  await button(page, 'Done').click();
  const missing = page.getByTestId('dispute-details-failed');
  await missing.waitFor();
  // The empty list has to be lifted before the retry, or the same answer would come back and the
  // details would stay missing.
  await page.unroute('**/dispute/status?*');
  await missing.getByRole('button', { name: 'Try again' }).click();
  // One entry stands for one submission in spite of the two clicks. Two charges were ticked, hence
  // two transactions, and nothing of the abandoned 'never came' and 'damaged' path is left.
  expect(await sentForms(standIn)).toEqual([
    { transactions: ['transaction', 'transaction'], reason: ['unauthorized'], card: ['card-lost'] },
  ]);

  const dispute = page.getByTestId('dispute-details');
  await expect(dispute).toContainText('We have your dispute');
  await expect(dispute).toContainText('Expected by');
  await expect(button(page, /Dispute a transaction/)).toHaveCount(0);
  await button(page, 'Back').click();
  // The coffee and the market charge were disputed in one form, so both carry the mark.
  await expect(button(page, /Disputed/)).toHaveCount(2);

  // The bank's clock moves 10 × 86,400,000 ms ahead, which takes the dispute to its next stage
  // without waiting.
  await standIn.moveClock({ advanceMs: 10 * DAY_MS });
  await button(page, /Luma Coffee.*Disputed/).click();
  await expect(dispute).toContainText('We’re looking into it');
  await button(page, /Provisional credit.*\$\d/).click();
  await expect(page.getByRole('dialog')).toContainText('we take it back');
  await page.getByTestId('provisional-credit-sheet-close').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('closing asks first, and the next form starts empty', async ({ app, page, standIn }) => {
  await goToReasons(app, page);
  await shown(page, 'radio', /more than once/).check();
  await button(page, 'Close').click();
  await dialogButton(page, 'Keep going').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(shown(page, 'radio', /more than once/)).toBeChecked();
  await button(page, 'Close').click();
  await dialogButton(page, 'Leave').click();

  await expect(shown(page, 'heading', 'What happened?')).toHaveCount(0);
  await button(page, /Luma Coffee/)
    .first()
    .click();
  await button(page, /Dispute a transaction/).click();
  // The coffee charge is ticked again in the new form, so this goes straight to the reasons. The
  // reason picked before leaving must be gone there.
  await button(page, 'Continue').click();
  await expect(shown(page, 'radio', /more than once/)).not.toBeChecked();
  await button(page, 'Back').click();
  await button(page, 'Close').click();
  await dialogButton(page, 'Leave').click();
  await expect(button(page, /Dispute a transaction/)).toBeVisible();
  // Leaving twice has sent nothing, not even the answers given so far.
  expect(await sentForms(standIn)).toEqual([]);
});

test('a refused form keeps its answers, and a lost reply is asked for again', async ({
  app,
  page,
  standIn,
}) => {
  await goToReasons(app, page);
  // Loading the form uses this path too, as the last test shows. The fault is therefore set after
  // the reasons are reached; earlier, its single use would be spent on opening the form.
  await standIn.fail({ path: COMMANDS, status: 400, times: 1 });
  await answer(page, /more than once/, 'Submit dispute');
  await expect(page.getByRole('dialog')).toContainText('Your dispute wasn’t sent');
  await dialogButton(page, 'OK').click();
  await expect(shown(page, 'radio', /more than once/)).toBeChecked();

  // No number of times is given, so asking again would fail as well until the faults are ended
  // below. The page must admit that the outcome is open instead of claiming success or failure.
  await standIn.fail({ path: COMMANDS, loseReply: true });
  await button(page, 'Submit dispute').click();
  await expect(text(page, /We can’t tell yet whether/)).toBeVisible();
  await standIn.endFaults();
  await button(page, 'Check again').click();
  await expect(shown(page, 'heading', 'We have your dispute')).toBeVisible();

  await standIn.fail({ path: '/zarrow/banking/dispute/status', status: 400 });
  await button(page, 'Done').click();
  await expect(text(page, 'We couldn’t load your dispute')).toBeVisible();
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(page.getByTestId('dispute-details')).toContainText('Dispute sent');
});

test('documents are asked for on a page that takes the form’s place', async ({ app, page }) => {
  await goToReasons(app, page);
  await answer(page, /wrong amount/);
  await answer(page, /I can send it/, 'Submit dispute');
  const webPage = page.getByTestId('web-view').contentFrame();
  await expect(webPage.getByRole('heading')).toHaveText('Send us your documents');
  await button(page, 'Close').click();
  await button(page, /Luma Coffee.*Disputed/).click();
  await expect(page.getByTestId('dispute-details')).toContainText('waiting for your documents');
});

test('a form and charges that can’t be loaded offer another try', async ({
  app,
  page,
  standIn,
}) => {
  await openDetails(app, page);
  await standIn.fail({ path: COMMANDS, status: 400, times: 1 });
  await button(page, /Dispute a transaction/).click();
  await dialogButton(page, 'OK').click();
  // Set only after the first failure was closed: the retry now gets the form but not the charges,
  // so the two failures are seen one after the other.
  await standIn.fail({ path: '/zarrow/banking/disputes/transactions', status: 400, times: 1 });
  await button(page, 'Try again').click();
  await expect(text(page, 'We couldn’t load your transactions')).toBeVisible();
  await button(page, 'Try again').click();
  const charges = shown(page, 'checkbox', /\$/);
  await expect(charges).toHaveCount(25);
  // Reaching the 25th charge brings in the next 25. Index 24 is that same charge, and its tick
  // must survive the longer list.
  await charges.last().check();
  await expect(charges).toHaveCount(50);
  await expect(charges.nth(24)).toBeChecked();
});

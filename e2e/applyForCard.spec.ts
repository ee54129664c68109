import type { FrameLocator, Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { confirmProfile, field, followCardLink, giveFacts } from './support/applyForCard.ts';
import { heardByPartner, openInHostPage } from './support/hostPage.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

// Called outside a test, this triples the time limit for all tests of the file.
test.slow();

/** A link leads a customer who is signed in to the card. */
async function askForCard(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'checking only');
  await followCardLink(page);
  await button(page, 'See if you pre-qualify').click();
}

/**
 * Keeps the order in which the requests arrived, so a test can compare the sequence and not just
 * the number.
 */
const sent = async (standIn: StandIn, method: string, path: RegExp) =>
  (await standIn.requests()).filter(
    (request) => request.method === method && path.test(request.path),
  );

test('a customer answers the questions, reads the offer, and has the card', async ({
  app,
  page,
  standIn,
}) => {
  await askForCard(app, page);
  await confirmProfile(page);
  // An income of 0 makes the app ask back before it sends anything. The test takes “Change it” and
  // enters 48000, and the list of writes at the end shows income once.
  await giveFacts(page, '123454321', { income: '0' });
  await button(page, 'See if I pre-qualify').click();
  await expect(heading(page, 'Is your yearly income really $0?')).toBeVisible();
  await button(page, 'Change it').click();
  await field(page, 'Yearly income before taxes').fill('48000');
  await button(page, 'See if I pre-qualify').click();

  await expect(heading(page, 'Your offer is ready')).toBeVisible();
  // What was sent can't be gone back to.
  await expect(button(page, 'Back')).toHaveCount(0);
  // The account comes some seconds after the card.
  const account = '/halden/credit-card/v1/accounts/:accountId';
  // Set before the offer is accepted, so that the first three reads of the account find nothing.
  // The app has to go on asking until the fourth, or “Available credit” never shows.
  await standIn.fail({ path: account, status: 404, times: 3 });
  await button(page, 'Accept offer').click();
  await expect(heading(page, 'The card is yours')).toBeVisible();
  await expect(page.getByTestId('credit-card-in-app-credit-limit-ribbon')).toContainText('$3,500');
  await button(page, 'Go to my card').click();
  await expect(page.getByText('Available credit')).toBeVisible();

  // Only what differs from the profile was written.
  const written = await sent(standIn, 'PATCH', /\/profile\//);
  // Compares the last part of each path, in order. A name or an address among them would mean that
  // unchanged answers were written too.
  expect(written.map(({ path }) => path.split('/').at(-1))).toEqual(['ssn', 'dob', 'income']);
  expect(await sent(standIn, 'POST', /\/submit$/)).toHaveLength(1);
});

// Each row holds a tax id, the heading it leads to, and a text on that page. “as const” keeps the
// three apart as a tuple, so text is typed as a pattern and ending as a string. The \s in the
// phone number also matches a non-breaking space.
for (const [taxId, ending, text] of [
  ['123450001', 'We can’t offer you the card right now', /will send you a letter/],
  ['123450002', 'One call, and you’ll have an answer', /Call \(800\)\s555-0142/],
] as const) {
  test(`an application that ends with “${ending}” is left for home`, async ({ app, page }) => {
    await askForCard(app, page);
    await confirmProfile(page);
    await giveFacts(page, taxId);
    await button(page, 'See if I pre-qualify').click();
    await expect(heading(page, ending)).toBeVisible();
    await expect(page.getByText(text)).toBeVisible();
    await button(page, 'Done').click();
    await expect(page.getByTestId('total-balance')).toBeVisible();
  });
}

test('whoever comes back to an application that isn’t decided hears so at once', async ({
  app,
  page,
  standIn,
}) => {
  await askForCard(app, page);
  await confirmProfile(page);
  await giveFacts(page, '123450010');
  // The wait starts before the click, since a response that came before anybody listened would be
  // missed.
  const isSent = page.waitForResponse(/\/submit$/);
  await button(page, 'See if I pre-qualify').click();
  // Opening the app anew before the answer is there could cut the request off, and there would be
  // no application to come back to.
  await isSent;
  // The bank's lists have followed by the time that a customer is back.
  await standIn.postLate(0);
  await app.open();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await followCardLink(page);
  await button(page, 'See if you pre-qualify').click();
  await expect(page.getByText(/bank hasn’t decided yet/)).toBeVisible({ timeout: 15_000 });
});

test('answers that weren’t saved stay, and nothing is submitted before they are', async ({
  app,
  page,
  standIn,
}) => {
  await askForCard(app, page);
  await confirmProfile(page);
  await giveFacts(page, '123454321');
  // Just the date of birth fails, and just once. The first press therefore ends in a message, and
  // the second one goes through with nothing typed again, which shows that the form kept its
  // answers.
  await standIn.fail({ path: '/zarrow/profile/user/onboarding/dob', status: 500, times: 1 });
  await button(page, 'See if I pre-qualify').click();
  // One dialog exactly: the failed write must not be reported twice.
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await expect(page.getByText(/What you entered is still here/)).toBeVisible();
  await button(page, 'OK').click();
  // By now the failure has been shown, so a submission that didn't wait for the writes would have
  // been recorded.
  expect(await sent(standIn, 'POST', /\/submit$/)).toHaveLength(0);

  await button(page, 'See if I pre-qualify').click();
  await expect(heading(page, 'Your offer is ready')).toBeVisible();
});

test('a customer whose identity is on file proves it twice, and may break the check off', async ({
  app,
  page,
  standIn,
}) => {
  // Changed before the customer signs in, so the app meets the locked profile from the start. The
  // digits set here are the ones that pass below: 1111 is refused, 0003 is accepted.
  await standIn.changeProfile(demoCustomer('checking only').phone, {
    pii_update_status: 'RESTRICTED',
    last_four_ssn: '0003',
  });
  await askForCard(app, page);

  const lastFour = field(page, 'Last four digits of your SSN or ITIN');
  await lastFour.fill('1111');
  await button(page, 'Continue').click();
  await expect(page.getByText(/These digits don’t match/).first()).toBeVisible();
  await lastFour.fill('0003');
  await button(page, 'Continue').click();

  await expect(heading(page, 'Are these still right?')).toBeVisible();
  await field(page, 'Email address').fill('carlos@example.com');
  await button(page, 'Continue').click();
  await expect(heading(page, 'Where should your card go?')).toBeVisible();
  await button(page, 'See if I pre-qualify').click();

  // A frame locator is looked up at each use. The same one therefore finds the first check, which
  // is cancelled, and the one that opens at the second press.
  const check = page.frameLocator('iframe[title="Identity check"]');
  const verify = button(page, 'Verify identity');
  await verify.click();
  await check.getByRole('button', { name: 'Cancel' }).click();
  await verify.click();
  await check.getByRole('button', { name: 'Pass the check' }).click();
  await expect(heading(page, 'Your offer is ready')).toBeVisible();

  // The profile is locked: the application alone has the new address.
  expect(await sent(standIn, 'PUT', /\/email$/)).toHaveLength(1);
  expect(await sent(standIn, 'PATCH', /\/profile\//)).toHaveLength(0);
});

/**
 * Enters the phone number of the “new” customer and then the code, in the page or in the partner's
 * frame.
 */
async function proveNumber(page: Page | FrameLocator) {
  await field(page, 'Phone number').fill(demoCustomer('new').phone);
  await button(page, 'Continue').click();
  await enterCode(page);
}

async function choosePasscode(page: Page | FrameLocator) {
  // Waiting for each step's heading keeps the second round of digits from landing in the first
  // step, where they would be too many.
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
}

test('a newcomer applies from the first name to the passcode, and is in the app', async ({
  app,
  page,
}) => {
  await app.open('/link/credit-card/onboarding');
  await button(page, 'See if you pre-qualify').click();
  await field(page, 'First name').fill('Nadia');
  await field(page, 'Last name').fill('Newman');
  await button(page, 'Continue').click();
  await proveNumber(page);

  await expect(heading(page, 'Where can we reach you?')).toBeVisible();
  await field(page, 'Email address').fill('nadia.newman@example.com');
  // The pattern is bound to the start alone, so the button is found whatever follows these words
  // in its name.
  await button(page, /^Home address/).click();
  // Types key by key, as suggestions are looked up while somebody types. The option below has to
  // be picked from them.
  await field(page, 'Street address').pressSequentially('maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).click();
  await button(page, 'Done').click();
  await button(page, 'Confirm').click();
  await button(page, 'Continue').click();
  await giveFacts(page, '123454321');
  await button(page, 'See if I pre-qualify').click();
  await button(page, 'Accept offer').click();
  await expect(heading(page, 'The card is yours')).toBeVisible();
  await button(page, 'Continue').click();
  await choosePasscode(page);
  await expect(page.getByText('Available credit')).toBeVisible();
});

test('whoever takes the offer of a letter at the partner’s is known there, and signed out at the end', async ({
  page,
}) => {
  // Stands for the letter in the link's query. The email address that is already filled in further
  // down was never typed by the test, so it has to come from what the app learned through the
  // letter and the phone number.
  const letter = 'applicationFlow=QUICK_SCREEN&quickscreenUserId=letter-1&quickscreenSig=abc';
  const frame = await openInHostPage(page, `/link/web/credit-card/checkout?${letter}`, {
    keep: true,
  });
  await frame.getByTestId('credit-card-fooc-accept-button').click();
  await proveNumber(frame);
  await expect(field(frame, 'Email address')).toHaveValue('marisol.keane@example.com');
  await button(frame, 'Continue').click();
  await expect(heading(frame, 'A few facts about you')).toBeVisible();
  await field(frame, 'Date of birth (MM/DD/YYYY)').fill('01/31/1990');
  // Four digits are enough here, whereas the other ways through the application give the whole
  // number.
  await field(frame, 'Last four digits of your SSN or ITIN').fill('4321');
  await field(frame, 'Yearly income before taxes').fill('48000');
  await button(frame, 'Continue').click();
  await frame.getByTestId('credit-card-offer-button').click();
  await expect(heading(frame, 'The card is yours')).toBeVisible();
  await button(frame, 'Continue').click();
  await choosePasscode(frame);
  // The message crosses from the frame to the host page in its own time, hence the poll. The
  // comparison covers the whole list, so a second message or a further field would fail it.
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'APPROVED' }]);
  await expect(button(frame, 'Sign in')).toBeVisible();
});

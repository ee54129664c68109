/*
 * Takes people through signing up for a credit score: newcomers at the front door, colleagues who
 * come from a workplace product and may see the app in a frame, and customers who already have an
 * account. The helpers fill in one page or group of pages and leave the browser at the next, so
 * the order in which a test calls them is the order of the sign-up itself. Several accept a frame
 * as well as a page, which lets both settings share them. Faults are placed between the steps to
 * hit one particular request, and the recorded submissions show whether an application was sent
 * too early or twice.
 */
import type { FrameLocator, Page } from '@playwright/test';
import { button, giveNameAndEmail, heading } from './support/apply.ts';
import { heardByPartner, openInHostPage } from './support/hostPage.ts';
import type { StandIn } from './support/StandIn.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

// Some of the longest roads there are.
test.slow();

const { phone } = demoCustomer('new');
const START = '/halden/credit-score/v1/applications';
/**
 * Built on START, so that the faults and the count of submissions concern the same service.
 */
const SUBMIT = `${START}/:id/submit`;
const SSN = '/zarrow/profile/user/onboarding/ssn';

/**
 * Works alike in a page and in a frame, and passes over hidden fields with the same label.
 */
const visible = (page: Page | FrameLocator, label: string | RegExp) =>
  page.getByLabel(label).filter({ visible: true });

const submissions = async (standIn: StandIn) =>
  (await standIn.requests()).filter(({ path }) => path.startsWith(START) && /submit$/.test(path));

async function choosePasscode(page: Page) {
  // The same digits are typed on both pages, so the heading has to be awaited each time; otherwise
  // the second entry could land on the first page.
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
}

async function giveContactInfo(page: Page | FrameLocator) {
  await expect(heading(page, 'How can we reach you?')).toBeVisible();
  await visible(page, 'Email address').fill('nadia.newman@example.com');
  await visible(page, 'Email address').press('Enter');
  // The address is still missing.
  await expect(button(page, /^Home address/)).toBeFocused();
  await button(page, /^Home address/).click();
  // Typed key by key, as a person would, so that the suggestions follow the input; fill would set
  // the whole value at once.
  await visible(page, 'Street address').pressSequentially('maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).click();
  await button(page, 'Done').click();
  await button(page, 'Confirm').click();
  await button(page, 'Next').click();
}

async function giveIdentity(page: Page | FrameLocator, ssn: string) {
  await visible(page, 'Date of birth').fill('01/31/1990');
  await visible(page, 'Social Security number').fill(ssn);
}

test.describe('at the front door that signs up by product', () => {
  // Holds for the tests in this block; those below it run without the option.
  test.use({ hasNewFrontDoor: true });

  test('a newcomer gets their score, for which nobody asks before their tax id is saved', async ({
    app,
    page,
    standIn,
  }) => {
    await app.open('/', { platform: 'web' });
    await button(page, 'Create an account').click();
    await page.getByTestId('front-door-vantu_credit_insights').click();
    await visible(page, 'First name').fill('Nadia');
    await visible(page, 'Last name').fill('Newman');
    await button(page, 'Next').click();
    await visible(page, 'Phone number').fill(phone);
    await button(page, 'Continue').click();
    // Without an application there would be nothing to send in the end.
    await standIn.fail({ method: 'POST', path: START, status: 400, times: 1 });
    // The first code meets the refusal set above. OK leaves the message, and entering the code
    // again begins the application, as the fault is used up by then.
    await enterCode(page);
    await button(page, 'OK').click();
    await enterCode(page);
    // The application takes 8000 ms to read, long enough to fill in the contact page, go on and
    // come back while it is still loading.
    await standIn.fail({ path: `${START}/:id`, method: 'GET', delayMs: 8000 });
    await giveContactInfo(page);
    // The terms aren't there yet, which keeps nobody here.
    await visible(page, 'Date of birth').waitFor();
    await page.goBack();
    await expect(heading(page, 'How can we reach you?')).toBeVisible();
    await standIn.endFaults();
    // The contact details are still there after Back, so one tap is enough to go on.
    await button(page, 'Next').click();

    await giveIdentity(page, '123456789');
    // Leaving the field brings up the complaint about 123456789. The number given next replaces it
    // and is accepted.
    await page.keyboard.press('Tab');
    await expect(page.getByText(/^Check all nine digits of your Social/).first()).toBeVisible();
    await giveIdentity(page, '123454321');
    await standIn.fail({ path: SSN, status: 400, times: 1 });
    await button(page, 'Agree and see my score').click();
    await expect(page.getByText(/couldn’t save: SSN/)).toBeVisible();
    await button(page, 'OK').click();
    // The tax id is saved before the application is submitted. As saving failed, nothing may have
    // been sent; a submission here would mean that the two had run in the wrong order or side by
    // side.
    expect(await submissions(standIn)).toEqual([]);

    await standIn.fail({ path: SUBMIT, loseReply: true, times: 1 });
    await button(page, 'Agree and see my score').click();
    // The score is worked out after the submission, whose reply is lost here as well, so this wait
    // gets 20 seconds.
    await expect(heading(page, 'This is your credit score')).toBeVisible({ timeout: 20_000 });
    await expect(page.getByTestId('credit-score-web-approved-gauge')).toContainText('684');
    await expect(page.getByRole('link', { name: /app store/i })).toBeVisible();
    await button(page, 'Choose a passcode').click();
    await choosePasscode(page);
    await expect(page.getByTestId('credit-insights-card')).toContainText('684');
    // The lost reply must not lead to a second application: the app has to find the outcome of the
    // one it sent.
    expect(await submissions(standIn)).toHaveLength(1);

    // This request goes on failing to the end of the test. Even so, the welcome has to give way to
    // the gauge after one tap, and Back has to reach home.
    await standIn.fail({ method: 'PUT', path: '/halden/milestones/v1', status: 500 });
    await page.getByTestId('credit-insights-card').click();
    await expect(page.getByText('Your credit score is here')).toBeVisible();
    await button(page, 'See my score').click();
    await expect(page.getByTestId('credit-score-gauge')).toContainText('684');
    await expect(page.getByText('Your credit score is here')).toHaveCount(0);
    await page.goBack();
    await expect(page.getByTestId('credit-insights-card')).toBeVisible();
  });

  test('who reloads the page on the way goes on with the number they have proven', async ({
    app,
    page,
  }) => {
    // Kept apart because it runs twice: the reload loses the product and the name, which have to
    // be given again.
    const begin = async () => {
      await button(page, 'Create an account').click();
      await page.getByTestId('front-door-vantu_credit_insights').click();
      await visible(page, 'First name').fill('Nadia');
      await visible(page, 'Last name').fill('Newman');
      await button(page, 'Next').click();
    };
    await app.open('/', { platform: 'web' });
    await begin();
    await visible(page, 'Phone number').fill(phone);
    await button(page, 'Continue').click();
    await enterCode(page);
    await expect(heading(page, 'How can we reach you?')).toBeVisible();
    // The page before this shows that the code was accepted. After the reload neither the number
    // nor a code is asked for: the name leads straight to the contact details.
    await page.reload();
    await begin();
    await giveContactInfo(page);
    await giveIdentity(page, '123454321');
    await button(page, 'Agree and see my score').click();
    await expect(heading(page, 'This is your credit score')).toBeVisible({ timeout: 20_000 });
  });

  test('a colleague who reloads the page while no application can begin gets to try again', async ({
    app,
    page,
    standIn,
  }) => {
    const link = `/link/credit-score/onboarding?crewlineData=colleague&phoneNumber=${phone}`;
    await app.open(link, { platform: 'web' });
    await button(page, 'Continue').click();
    await enterCode(page);
    await expect(heading(page, 'How can we reach you?')).toBeVisible();
    // In place before the reload, so that the app can't begin an application when it starts again.
    // It lasts until endFaults, after which Next gets through.
    await standIn.fail({ path: START, status: 500 });
    await page.reload();
    await button(page, 'OK').click();
    await standIn.endFaults();
    await button(page, 'Next').click();
    await expect(heading(page, 'How can we reach you?')).toBeVisible();
  });

  test('a colleague looks over what the workplace product told, and sees the score in its page', async ({
    app,
    page,
  }) => {
    const link = `/link/credit-score/onboarding?crewlineData=colleague&phoneNumber=${phone}`;
    const frame = await openInHostPage(page, link);
    await expect(visible(frame, 'Phone number')).toHaveValue('(212) 555-0100');
    await button(frame, 'Continue').click();
    await enterCode(frame);
    await giveContactInfo(frame);
    await expect(heading(frame, 'Next, let’s make sure it’s you')).toBeVisible();
    await button(frame, 'Next').click();
    await giveIdentity(frame, '123454321');
    await button(frame, 'Continue').click();

    await expect(heading(frame, 'Does everything look right?')).toBeVisible();
    // Nobody typed this name here; it came with the link.
    await expect(visible(frame, 'Last name')).toHaveValue('Newman');
    // Of 123454321 the review shows the last four digits, 4321, and dots for the other five.
    await expect(visible(frame, 'Social Security number')).toHaveValue('•••-••-4321');
    await button(frame, 'Agree and see my score').click();
    await expect(heading(frame, 'This is your credit score')).toBeVisible({ timeout: 20_000 });
    await expect(frame.getByTestId('credit-score-crewline-approved-gauge')).toContainText('684');
    // The frame forgets who was signed in, and their account has no passcode yet.
    await page.reload();
    // The same link again, but this time the code leads to the score itself, without the questions
    // in between.
    await button(frame, 'Continue').click();
    await enterCode(frame);
    await button(frame, 'Continue').click();
    await expect(heading(frame, 'This is your credit score')).toBeVisible();
    await button(frame, 'Back to Crewline').click();
    // The message reaches the host page some time after the tap, hence the poll. Others may have
    // come before it, so it is enough that the list contains this one.
    await expect
      .poll(() => heardByPartner(page))
      .toContainEqual(expect.objectContaining({ application_status: 'CROSS_SELL_COMPLETE' }));
    expect(app.unexpectedErrors()).toEqual([]);
  });
});

// Both are customers already, but what they have decides the outcome: one sees the score and the
// partner hears CROSS_SELL_COMPLETE, the other is told of the account and the partner hears
// EXISTING_USER. With as const the situations stay literal types, which demoCustomer can accept.
for (const { situation, page: title, heard } of [
  { situation: 'everything', page: 'This is your credit score', heard: 'CROSS_SELL_COMPLETE' },
  { situation: 'wallet only', page: 'You already have an account', heard: 'EXISTING_USER' },
] as const) {
  // The app fixture is named though the body doesn't use it, because Playwright sets up the
  // fixtures a test asks for.
  test(`a colleague who is a customer (${situation}) goes back to the workplace’s page, which hears of it`, async ({
    app: _app,
    page,
  }) => {
    const customer = demoCustomer(situation);
    const link = `/link/credit-score/onboarding?crewlineData=colleague&phoneNumber=${customer.phone}`;
    const frame = await openInHostPage(page, link, { keep: true });
    await button(frame, 'Continue').click();
    await enterCode(frame);
    await button(frame, 'Continue').click();
    // Unlike the newcomers above, these customers have a passcode, which is asked for after the
    // code.
    await enterPasscode(frame, customer.passcode);
    await expect(heading(frame, title)).toBeVisible();
    await button(frame, 'Back to Crewline').click();
    // Stricter than the check for the newcomer: the partner must hear exactly one message, and no
    // other field with it.
    await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: heard }]);
  });
}

/** As those begin who prove their number first: up to the question of who they are. */
async function startWithNumber(page: Page) {
  // The number comes before the name and the product here, the reverse of the front door above.
  await askForCode(page, phone, 'Create an account');
  await enterCode(page);
  await giveNameAndEmail(page);
  await page.getByTestId('front-door-vantu_credit_insights').click();
  await visible(page, 'Home address').pressSequentially('maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await expect(heading(page, 'Is this where you live?')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(heading(page, 'Confirm it’s you')).toBeVisible();
}

test('who chooses a checking account after all is asked what that takes', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await startWithNumber(page);
  // Two steps in a row share the heading "Where do you live?", so it stands here twice. One more
  // step back leaves the questions about the address.
  for (const before of ['Is this where you live?', 'Where do you live?', 'Where do you live?']) {
    await page.goBack();
    await expect(heading(page, before)).toBeVisible();
  }
  await page.goBack();
  // Nobody is back there before the profile has the address.
  await standIn.postLate();
  await button(page, 'Get started').click();
  // The address given for the score carries over: the customer is asked to check it, not to type
  // it again.
  await expect(heading(page, 'Check your home address')).toBeVisible();
});

test('who has told their name is asked for the rest, corrects it, and hears of a refusal', async ({
  app,
  page,
}) => {
  await app.open();
  await startWithNumber(page);
  // With this number the sign-up ends in a refusal, whereas 123454321 leads to a score in the
  // other tests.
  await giveIdentity(page, '123450001');
  await button(page, 'Continue').click();

  await button(page, /^Edit Full name/).click();
  await visible(page, 'First name').fill('Nadja');
  await button(page, 'Save').click();
  // Only the first name was changed, from the review, and the last name has to survive the edit.
  await expect(page.getByTestId('full-name-credit-score-review')).toContainText('Nadja Newman');
  await button(page, 'Agree and see my score').click();
  await expect(heading(page, 'We can’t show you a score right now')).toBeVisible();
  await button(page, 'Done').click();
  await expect(button(page, 'Create an account')).toBeVisible();
});

test('a wallet’s owner, of whom the bureau knows nothing, says who they are and gets their score', async ({
  app,
  page,
}) => {
  const customer = demoCustomer('wallet only');
  await app.open('/link/credit-score/get-started');
  await askForCode(page, customer.phone);
  await enterCode(page);
  await enterPasscode(page, customer.passcode);
  await button(page, 'See my score').click();
  // The tap on "See my score" couldn't enroll this customer yet, so the questions about identity
  // come after it, not before.
  await expect(heading(page, 'Confirm it’s you')).toBeVisible();
  await giveIdentity(page, '123454321');
  await button(page, 'Continue').click();
  await button(page, /^Edit Date of birth/).click();
  // Editing opens with the value given before, so Continue without a change keeps it and returns
  // to the review.
  await expect(visible(page, 'Date of birth (MM/DD/YYYY)')).toHaveValue('01/31/1990');
  await button(page, 'Continue').click();
  await button(page, 'Agree and see my score').click();
  await expect(page.getByText('Your credit score is here')).toBeVisible({ timeout: 20_000 });
});

import type { FrameLocator, Page } from '@playwright/test';
import { heardByPartner } from './support/hostPage.ts';
import { loseReply } from './support/loseReply.ts';
import {
  choosePasscode,
  field,
  openCheckout,
  press,
  proveNumber,
  tellWhoYouAre,
} from './support/openCheckout.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const HOME_ADDRESS = '/zarrow/profile/user/open/home-address';
const COMMAND = '/zarrow/onboarding/command';
const VAULT = '/vault/wallet/v1/card';

/**
 * Ends with the press and doesn't wait for the card to be added, which the caller has to do. The
 * default number ends in 4242, the digits that tests look for afterwards.
 */
async function typeCard(frame: FrameLocator, number = '4242424242424242') {
  await field(frame, 'Card number').fill(number);
  await field(frame, 'Expires').fill('12/39');
  await field(frame, 'Security code').fill('123');
  await press(frame, 'Add card');
}

// The app fixture is named although its value isn't used, because Playwright sets up only the
// fixtures that a test asks for.
test('a shopper joins the wallet, and the partner hears once which card pays', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await openCheckout(page, { code: 'visit', keep: true });
  await proveNumber(frame);
  await tellWhoYouAre(frame);
  await expect(frame.getByRole('dialog')).toHaveCount(0);
  await expect(frame.locator(':focus')).toHaveAccessibleName(/(Home|Email) address/);
  await press(frame, 'Back');
  // After going back and on again, the details typed before must still be there.
  await press(frame, 'Continue');
  await expect(field(frame, 'Email address')).toHaveValue('nadia.newman@example.com');

  // Nobody joins with details that weren't saved.
  await standIn.fail({ path: HOME_ADDRESS, status: 400, times: 1 });
  await press(frame, 'Continue');
  await expect(frame.getByText(/couldn’t save: home address/)).toBeVisible();
  await press(frame, 'OK');
  await standIn.endFaults();
  // Reads the log anew at each call, so the same function can show that nothing was sent at first
  // and exactly one command later.
  const sent = async (name: string) =>
    (await standIn.requests()).filter(
      ({ path, body }) =>
        path === COMMAND && (body as { command_name: string }).command_name === name,
    );
  // Saving the address failed, so the application must not have gone out yet.
  expect(await sent('SUBMIT_TAMLO_APPLY')).toEqual([]);
  // The application is received but its reply is lost. The flow has to go on to the passcode all
  // the same, and the count further down shows that the application wasn't sent again.
  await loseReply(page, 'SUBMIT_TAMLO_APPLY');
  await press(frame, 'Continue');
  await choosePasscode(frame);

  await press(frame, 'Close');
  await expect(frame.getByText('Your wallet stays open. You weren’t charged.')).toBeVisible();
  await press(frame, 'Keep going');
  await typeCard(frame);
  // The focus is checked and not just the sight of it, as a screen reader begins at the element
  // that has it.
  await expect(frame.getByRole('heading', { name: 'You’re ready to pay' })).toBeFocused({
    timeout: 30_000,
  });
  // Nothing is left to give up.
  await frame.locator('body').evaluate(() => history.back());
  // Back would bring up the question about leaving if there were still something to lose.
  await expect(frame.getByRole('dialog')).toHaveCount(0);
  expect(await sent('SUBMIT_TAMLO_APPLY')).toHaveLength(1);
  expect(await sent('CLAIM_TAMLO_GROVANE_REFERRAL')).toHaveLength(1);
  // The wallet's frame is the last one on the page. Neither the shopper's name nor their street
  // may show up in its address.
  const address = page.frames().at(-1)?.url();
  expect(address).not.toMatch(/nadia|maple/i);

  await press(frame, 'Done');
  // The partner's own page is back, so the frame has closed after the press on Done.
  await expect(frame.getByRole('button', { name: 'Create an account' })).toBeVisible();
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([
      { application_status: 'APPROVED', payment_method_id: expect.stringContaining('4242') },
    ]);
});

test('Back leads nowhere while an application is sent', async ({ app: _app, page, standIn }) => {
  const frame = await openCheckout(page, { code: 'visit' });
  await proveNumber(frame);
  await tellWhoYouAre(frame);
  await expect(frame.getByRole('dialog')).toHaveCount(0);
  // Three seconds of delay keep the request under way while Back is tried. Without them the reply
  // could arrive first and the test would show nothing.
  await standIn.fail({ path: HOME_ADDRESS, delayMs: 3000, times: 1 });
  // The wait begins before the press and is awaited after it. Begun later, it could miss a request
  // that had already left.
  const saving = page.waitForRequest(`**${HOME_ADDRESS}`);
  await press(frame, 'Continue');
  await saving;
  await frame.locator('body').evaluate(() => history.back());
  // The passcode step can only be reached if Back changed nothing and the saving went on to its
  // end.
  await choosePasscode(frame);
});

test('who comes back from another page to a checkout finds where it begins', async ({
  app: _app,
  page,
}) => {
  const frame = await openCheckout(page, { code: 'visit' });
  await proveNumber(frame);
  // Makes sure that the number is proved before leaving, so that proving it again later really
  // means starting over.
  await field(frame, 'First name').waitFor();
  // The browser of these tests keeps no page for Back.
  await page.evaluate(() => window.location.assign('/websites/terms'));
  await page.waitForURL('**/terms');
  await page.goBack();
  // The step before has to be done once more, because no progress is carried over from the first
  // visit.
  await proveNumber(frame);
  await expect(field(frame, 'First name')).toBeVisible();
});

test('whoever joined in a checkout is offered the checking account in the app, once', async ({
  app,
  page,
}) => {
  test.slow();
  const { phone } = demoCustomer('new');
  const frame = await openCheckout(page, { code: 'visit', path: '/manage' });
  await proveNumber(frame);
  await tellWhoYouAre(frame);
  await press(frame, 'Continue');
  await choosePasscode(frame);
  await typeCard(frame);
  // No order waits for who only looks after their cards.
  await expect(frame.getByRole('heading', { name: 'Your cards' })).toBeVisible({ timeout: 30_000 });
  await press(frame, 'Back to Grovane');
  // Where cards are only managed, the partner hears a plain exit, with neither an approval nor a
  // card.
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'exit' }]);

  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  // The customer joined a moment ago in the frame, so this has to be the passcode that
  // choosePasscode gave there.
  await enterPasscode(page, '7391');
  // It opens by itself, on the wallet, where they begin.
  const offer = page.getByTestId('dda-cross-sell-interstitial-disclaimer');
  await expect(offer).toBeVisible();
});

test('a card whose reply got lost is found in the wallet, ready to pay', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await openCheckout(page, { code: 'visit' });
  await proveNumber(frame);
  await tellWhoYouAre(frame);
  await press(frame, 'Continue');
  await choosePasscode(frame);
  // Set just before the card is sent. The card is stored and only the answer goes missing, so the
  // wallet has to find the card by itself before it can report which one pays.
  await standIn.fail({ path: VAULT, loseReply: true, times: 1 });
  await typeCard(frame);
  await expect
    .poll(() => heardByPartner(page), { timeout: 30_000 })
    .toMatchObject([
      { application_status: 'APPROVED', payment_method_id: expect.stringContaining('4242') },
    ]);
});

test('a declined shopper goes back to the partner, who hears of it once', async ({
  app: _app,
  page,
}) => {
  // The visit's code decides how the application ends. With this one the shopper reaches neither a
  // passcode nor a card.
  const frame = await openCheckout(page, { code: 'denied', keep: true });
  await proveNumber(frame);
  await tellWhoYouAre(frame);
  await press(frame, 'Continue');
  await press(frame, 'Back to Grovane');
  await expect(frame.getByRole('button', { name: 'Create an account' })).toBeVisible();
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([{ application_status: 'FAILED_DECLINED' }]);
});

test('a shopper whose sign-in takes a link in an email gets none, and the partner hears of it', async ({
  app: _app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('must open a magic link');
  // A customer's phone can be passed as the code, which makes the visit theirs.
  const frame = await openCheckout(page, { code: phone, keep: true });
  await proveNumber(frame);
  const title = frame.getByRole('heading', { name: 'Please sign in with the Tamlo app' });
  await expect(title).toBeVisible();
  // That way the partner would hear nothing.
  await frame.locator('body').evaluate(() => history.back());
  // The title has to survive Back, as only the button below it tells the partner that the shopper
  // gave up.
  await expect(title).toBeVisible();
  await press(frame, 'Go back');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([{ application_status: 'CUSTOMER_CANCELLED' }]);
  // The bodies of all requests are compared, so asking for the e-mail link under any path would
  // show.
  const sent = (await standIn.requests()).map(({ body }) => body);
  expect(sent).not.toContainEqual({ command_name: 'START_MAGIC_LINK_STEP_UP' });
});

/**
 * The shopper reads about a closer look, while the partner hears the same status as for a refusal.
 * It can be called once per visit: the list holds one message each time, since a new checkout
 * begins with none.
 */
async function hearOfReview(page: Page, frame: FrameLocator) {
  await expect(frame.getByRole('heading', { name: 'We’re taking a closer look' })).toBeVisible();
  await press(frame, 'Back to Grovane');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([{ application_status: 'FAILED_DECLINED' }]);
}

test('a shopper whose application is looked over hears so, however often they come', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await openCheckout(page, { code: 'review' });
  await proveNumber(frame);
  await tellWhoYouAre(frame);
  await press(frame, 'Continue');
  await hearOfReview(page, frame);

  // The bank's lists have followed by the time that a shopper is back.
  await standIn.postLate(0);
  const later = await openCheckout(page, { code: 'review' });
  // This time the shopper isn't asked who they are. After the number, one press leads straight to
  // the review, because the earlier application is found.
  await proveNumber(later);
  await press(later, 'Continue');
  await hearOfReview(page, later);
  const sent = (await standIn.requests()).filter((request) =>
    JSON.stringify(request.body ?? '').includes('SUBMIT_TAMLO_APPLY'),
  );
  // Two visits, but one application: the second visit must not send another. Requests without a
  // body are searched as empty text.
  expect(sent).toHaveLength(1);
});

test('so does one who is back before the bank’s lists tell of the application', async ({
  app: _app,
  page,
  standIn,
}) => {
  // The delay of 90 seconds is meant to outlast both visits, so the second can't learn of the
  // application from the lists. The shopper therefore gives their details again and must still end
  // up at the review.
  await standIn.postLate(90_000);
  for (const _visit of ['first', 'second']) {
    const frame = await openCheckout(page, { code: 'review' });
    await proveNumber(frame);
    await tellWhoYouAre(frame);
    await press(frame, 'Continue');
    await hearOfReview(page, frame);
  }
});

test('whoever closes the wallet is asked first, and gives up the visit', async ({
  app: _app,
  page,
}) => {
  const frame = await openCheckout(page, { code: 'visit' });
  await press(frame, 'Close');
  // Asked before the number is known and again after it. Staying has to leave the flow usable both
  // times.
  await press(frame, 'Keep going');
  await proveNumber(frame);
  // Once the number is proved, the focus must move on to the first field of the next step.
  await expect(field(frame, 'First name')).toBeFocused();
  await press(frame, 'Close');
  await press(frame, 'Leave');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([{ application_status: 'CUSTOMER_CANCELLED' }]);
});

test('a visit that the back end doesn’t know can be tried again from the partner’s page', async ({
  app: _app,
  page,
}) => {
  const frame = await openCheckout(page, { code: 'unknown' });
  // The partner is told that a retry makes sense, which sets this apart from a refusal or a
  // shopper who leaves.
  await press(frame, 'Return to Grovane');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([{ application_status: 'FAILED_RETRYABLE' }]);
});

/**
 * Gives the locator alone, so that one test can count the button and another can press it.
 */
const otherNumber = (frame: FrameLocator) =>
  frame.getByRole('button', { name: 'Use a different number' });

test('who has the wallet picks a card, and looks after the cards by another link', async ({
  app: _app,
  page,
}) => {
  const { phone, passcode } = demoCustomer('wallet only');
  // Serves both kinds of visit. An empty path is a checkout that pays, and '/manage' looks after
  // the cards.
  const signIn = async (path = '') => {
    const frame = await openCheckout(page, { code: phone, path });
    await press(frame, 'Continue');
    // The code field is awaited first. On a page that is still loading, a count of zero would hold
    // for the wrong reason.
    await expect(frame.getByLabel('Code, digit 1 of 6')).toBeVisible();
    // Whoever manages their cards can't do so by another number.
    await expect(otherNumber(frame)).toHaveCount(path ? 0 : 1);
    await enterCode(frame);
    await expect(frame.getByRole('heading', { name: 'Welcome back, Wendy' })).toBeVisible();
    await press(frame, 'Continue');
    await enterPasscode(frame, passcode);
    return frame;
  };
  const paying = await signIn();
  await press(paying, 'Add another card');
  await typeCard(paying);
  // A card that was just added is chosen by itself. Picking the other one next shows that the
  // shopper's choice wins: the partner gets the id of the card ending in 4417 and not that of
  // 4242.
  await expect(paying.getByRole('radio', { name: /4242/ })).toBeChecked({ timeout: 30_000 });
  await paying.getByRole('radio', { name: /4417/ }).click();
  await press(paying, 'Continue to checkout');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([{ application_status: 'APPROVED', payment_method_id: 'wallet-card-fairway' }]);

  const managing = await signIn('/manage');
  // The card that paid last is still the chosen one on the next visit.
  await expect(managing.getByRole('radio', { name: /4417/ })).toBeChecked();
  await press(managing, 'Remove card ending in 4417');
  await press(managing, 'Remove');
  // Two cards were there, 4417 and the 4242 added while paying, so one is left after the removal.
  await expect(managing.getByRole('radio')).toHaveCount(1);
  await press(managing, 'Back to Grovane');
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'exit' }]);
});

test('cards of our own accounts stay in the wallet, and one that takes long is talked about', async ({
  app: _app,
  page,
  standIn,
}) => {
  const { phone, passcode } = demoCustomer('everything');
  const frame = await openCheckout(page, { code: phone, path: '/manage' });
  await proveNumber(frame);
  await press(frame, 'Continue');
  await enterPasscode(frame, passcode);
  const remove = frame.getByRole('button', { name: /^Remove card/ });
  // There is one Remove button, and it belongs to the chosen card.
  await expect(remove).toHaveText(/4417/);
  for (const own of [/5309/, /8812/]) {
    await frame.getByRole('radio', { name: own }).click();
    // Waits until the choice has changed. Before that, the button of the previous card could still
    // be there and the next line would judge the wrong card.
    await expect(frame.getByRole('radio', { name: own })).toBeChecked();
    await expect(remove).toHaveCount(0);
  }

  await press(frame, 'Add another card');
  await field(frame, 'Expires').fill('01/20');
  // Moving the focus away from the date is what brings up the message, before anything is sent.
  await field(frame, 'Security code').focus();
  await expect(frame.getByText(/This card has expired/).first()).toBeVisible();
  // What takes long is its bank, not the list.
  await standIn.postLate(0);
  // Filling the form replaces the expired date with 12/39. This number stands for a card whose
  // bank takes its time, so a message about the wait comes first and the card only later.
  await typeCard(frame, '4242424242470005');
  await expect(frame.getByText(/its bank is setting it up/).first()).toBeVisible({
    timeout: 20_000,
  });
  await expect(frame.getByRole('radio', { name: /0005/ })).toBeVisible({ timeout: 60_000 });
});

test('a card whose bank needs too long gives way to another', async ({
  app: _app,
  page,
  standIn,
}) => {
  test.slow();
  const { phone, passcode } = demoCustomer('wallet only');
  const frame = await openCheckout(page, { code: phone });
  await proveNumber(frame);
  await press(frame, 'Continue');
  await enterPasscode(frame, passcode);
  await press(frame, 'Add another card');
  const billingAddress = frame.getByRole('button', { name: /^Billing address/ });
  await billingAddress.click();
  // Changed here so that the address differs from the one on file and can be recognized after the
  // first card has failed.
  await field(frame, /^Apartment/).fill('4B');
  await press(frame, 'Done');
  await press(frame, 'Confirm');
  await expect(billingAddress).toContainText('4B');
  // Every look at a single card is answered as not found, so the new card never becomes ready and
  // the wallet gives up waiting.
  await standIn.fail({ path: '/halden/wallet/v1/cards/:id', method: 'GET', status: 404 });
  await typeCard(frame);
  await expect(frame.getByText('Your card isn’t ready yet')).toBeVisible({ timeout: 60_000 });
  await press(frame, 'OK');
  // Must come before the second card, which would otherwise wait in vain as well.
  await standIn.endFaults();
  await press(frame, 'Use another card');
  // The number of the failed card is gone, while the billing address with 4B stays, so the shopper
  // types only the card again.
  await expect(field(frame, 'Card number')).toHaveValue('');
  await expect(billingAddress).toContainText('4B');
  await typeCard(frame, '5555555555554444');
  await expect(frame.getByRole('radio', { name: /4444/ })).toBeChecked({ timeout: 60_000 });
});

test('a customer of another product joins with what is known, and the partner’s referral is theirs', async ({
  app: _app,
  page,
  standIn,
}) => {
  const { phone, passcode } = demoCustomer('checking only');
  const frame = await openCheckout(page, { code: phone });
  await proveNumber(frame);
  await expect(frame.getByRole('heading', { name: 'Welcome back, Carlos' })).toBeVisible();
  await press(frame, 'Continue');
  await enterPasscode(frame, passcode);
  await expect(frame.getByRole('heading', { name: 'Does everything look right?' })).toBeVisible();
  await press(frame, 'Continue');
  // No card is typed in between: this customer can pay at once with what they have.
  await press(frame, 'Continue to checkout');
  await expect.poll(() => heardByPartner(page)).toMatchObject([{ application_status: 'APPROVED' }]);
  const commands = (await standIn.requests())
    .filter(({ path }) => path === COMMAND)
    .map(({ body }) => (body as { command_name: string }).command_name);
  // The first command is left out of the comparison. The two after it must come in this order and
  // be the last, so the referral is claimed before the application is sent: of three commands, the
  // second is the claim and the third the application.
  expect(commands.slice(1)).toEqual(['CLAIM_TAMLO_GROVANE_REFERRAL', 'SUBMIT_TAMLO_APPLY']);
});

test('whoever signs in by their email’s account still joins the wallet before they pay', async ({
  app: _app,
  page,
}) => {
  const frame = await openCheckout(page, {
    code: demoCustomer('e-mail has an account').phone,
    keep: true,
  });
  await proveNumber(frame);
  await expect(
    frame.getByRole('heading', { name: 'Your email already has an account' }),
  ).toBeVisible();
  await press(frame, 'Close');
  await press(frame, 'Keep going');
  // A second code, after the one for the phone number: it proves the e-mail's existing account.
  await enterCode(frame);
  await choosePasscode(frame);
  await expect(frame.getByRole('heading', { name: 'Does everything look right?' })).toBeVisible();
  await press(frame, 'Close');
  // Signing in didn't yet join the wallet, so leaving at this point counts as giving up.
  await press(frame, 'Leave');
  await expect(frame.getByRole('button', { name: 'Create an account' })).toBeVisible();
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([{ application_status: 'CUSTOMER_CANCELLED' }]);
});

test('a shopper corrects the number that the partner knows, and the wallet’s own back end decides', async ({
  app: _app,
  page,
  standIn,
}) => {
  // Has to be set before the checkout opens, so that the whole visit runs with it.
  await standIn.setFlags({ 'tamlo-partner-onboarding-api': 'halden' });
  const frame = await openCheckout(page, { code: demoCustomer('new').phone });
  await press(frame, 'Continue');
  await otherNumber(frame).click();
  await expect(field(frame, /phone/i)).toBeFocused();
  // The corrected number belongs to a customer whose e-mail already has an account, so the flow
  // goes on as theirs and not as that of the number the partner knew.
  await field(frame, /phone/i).fill(demoCustomer('e-mail has an account').phone);
  await press(frame, 'Continue');
  await enterCode(frame);
  await expect(
    frame.getByRole('heading', { name: 'Your email already has an account' }),
  ).toBeVisible();
  // The first code proved the phone number, this one the account of the e-mail.
  await enterCode(frame);
  await choosePasscode(frame);
  await expect(frame.getByRole('heading', { name: 'Does everything look right?' })).toBeVisible();
  await press(frame, 'Continue');
  await press(frame, 'Continue to checkout');
  await expect.poll(() => heardByPartner(page)).toMatchObject([{ application_status: 'APPROVED' }]);
  const paths = (await standIn.requests()).map(({ path }) => path);
  // The screens look the same with either back end, so only the path of the submission shows which
  // of them got it.
  expect(paths).toContainEqual(expect.stringMatching(/^\/halden\/tamlo\/.*\/submission\//));
});

test('a colleague who has the wallet goes straight back to the workplace product', async ({
  app: _app,
  page,
}) => {
  const { phone, passcode } = demoCustomer('wallet only');
  // The text after the ampersand is a second value, holding the customer's phone, handed over
  // together with the visit's code.
  const frame = await openCheckout(page, { code: `visit&crewlineData=${phone}` });
  await proveNumber(frame);
  await press(frame, 'Continue');
  await enterPasscode(frame, passcode);
  await expect(frame.getByRole('heading', { name: 'You already have a wallet' })).toBeVisible();
  // No card is picked and nothing is paid, so the partner hears that the offer is complete and not
  // an approval.
  await press(frame, 'Back to Crewline');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([{ application_status: 'CROSS_SELL_COMPLETE' }]);
});

import type { FrameLocator, Page } from '@playwright/test';
import { button, giveNameAndEmail, heading } from './support/apply.ts';
import {
  acceptNewTerms,
  giveContactInfo,
  giveIdentity,
  giveNameAndNumber,
  signUpForChecking,
} from './support/applyForChecking.ts';
import { heardByPartner, openInHostPage } from './support/hostPage.ts';
import { loseReply } from './support/loseReply.ts';
import type { StandIn } from './support/StandIn.ts';
import {
  askForCode,
  demoCustomer,
  enterCode,
  enterLastFour,
  enterPasscode,
} from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

// Each product signs its customers up itself.
test.use({ hasNewFrontDoor: true });
test.slow();

const { phone } = demoCustomer('new');
const visible = (page: Page | FrameLocator, label: string) =>
  page.getByLabel(label).filter({ visible: true });

const isOn = {
  contactInfo: (page: Page) => expect(heading(page, 'How can we reach you?')).toBeVisible(),
  identity: (page: Page) => expect(heading(page, 'Tell us about yourself')).toBeVisible(),
};

async function apply(page: Page, taxId: string) {
  await signUpForChecking(page);
  await giveContactInfo(page);
  await giveIdentity(page, taxId);
}

async function choosePasscode(page: Page | FrameLocator) {
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
}

const sent = async (standIn: StandIn, command: string) =>
  (await standIn.requests()).filter(
    ({ body }) => (body as { command_name?: string } | undefined)?.command_name === command,
  );

test('a newcomer opens a checking account, and applies once however often they press enter', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signUpForChecking(page);
  await giveContactInfo(page);
  await visible(page, 'SSN or ITIN').fill('123454321');
  await visible(page, 'Date of birth (MM/DD/YYYY)').fill('01/31/1990');
  await expect(button(page, 'Agree and submit')).toBeEnabled();
  // The first may only lead to the next field.
  await expect(async () => {
    await page.keyboard.press('Enter');
    await page.keyboard.press('Enter');
    await expect(heading(page, 'Choose a passcode')).toBeVisible({ timeout: 3000 });
  }).toPass();
  await page.goBack();
  await choosePasscode(page);
  await expect(page.getByTestId('total-balance')).toBeVisible();
  expect(await sent(standIn, 'SUBMIT_APPLICATION')).toHaveLength(1);
});

test.describe('a partner’s shopper', () => {
  const link = '/link/onboarding?partner=GROVANE_SHOPPER&leadId=lead-1';

  test.beforeEach(({ standIn }) => standIn.setFlags({ 'onboarding-grovane-shopper-v2': true }));

  async function comeFromShop(app: TestedApp, page: Page, number: string) {
    await app.open(link);
    await begin(page, number);
  }

  async function begin(page: Page | FrameLocator, number: string) {
    await visible(page, 'First name').fill('Nadia');
    await visible(page, 'Last name').fill('Newman');
    await button(page, 'Next').click();
    await visible(page, 'Phone number').fill(number);
    await button(page, 'Continue').click();
    await enterCode(page);
  }

  test('opens a checking account, which counts as the partner’s', async ({
    app,
    page,
    standIn,
  }) => {
    await comeFromShop(app, page, phone);
    await giveContactInfo(page, undefined, { isAddressChecked: false });
    await isOn.identity(page);
    await giveIdentity(page, '123454321');
    await choosePasscode(page);
    await expect(page.getByTestId('total-balance')).toBeVisible();
    expect((await sent(standIn, 'START_APPLICATION')).map(({ body }) => body)).toEqual([
      expect.objectContaining({
        referred_application: { type: 'GROVANE_SHOPPER', application_lead_id: 'lead-1' },
      }),
    ]);
  });

  test('goes back to the shop’s page with it', async ({ app: _app, page }) => {
    const frame = await openInHostPage(page, link, { keep: true });
    await begin(frame, phone);
    await giveContactInfo(frame, undefined, { isAddressChecked: false });
    await giveIdentity(frame, '123454321');
    await choosePasscode(frame);
    await expect(button(frame, 'Create an account')).toBeVisible();
    await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'APPROVED' }]);
  });

  test('who closes it is asked first, and leaves nothing to the next', async ({ app, page }) => {
    await comeFromShop(app, page, phone);
    await expect(visible(page, 'Email address')).toBeVisible();
    await button(page, 'Close').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Leave' }).click();
    // Who has proven no number yet goes on with nobody's application.
    await signUpForChecking(page);
    await expect(visible(page, 'Email address')).toBeVisible();
  });

  test('who has an account finds it connected', async ({ app, page }) => {
    const customer = demoCustomer('checking only');
    await comeFromShop(app, page, customer.phone);
    await button(page, 'Continue').click();
    await enterPasscode(page, customer.passcode);
    await expect(
      heading(page, 'Your Tamlo account is ready for shopping at Grovane'),
    ).toBeVisible();
    await button(page, 'Continue').click();
    await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
  });
});

test('a submission that fails leaves everything as it was, and the next one opens the account', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signUpForChecking(page);
  await giveContactInfo(page);
  await isOn.identity(page);
  // The terms are there by now.
  await expect(page.getByRole('link', { name: 'Terms of Service' })).toBeVisible();
  await standIn.fail({ path: '/zarrow/onboarding/command', status: 503, times: 1 });
  await giveIdentity(page, '123454321');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Something went wrong');
  await dialog.getByRole('button').first().click();
  await isOn.identity(page);
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
  expect(await sent(standIn, 'SUBMIT_APPLICATION')).toHaveLength(1);
});

test('a mistyped tax id is said at its field, corrected there, and then opens the account', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await apply(page, '123450099');
  const taxId = visible(page, 'SSN or ITIN');
  await expect(taxId).toHaveAttribute('aria-invalid', 'true');
  await expect(
    page.getByText('That number isn’t valid. Check it for typos.').first(),
  ).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await taxId.click();
  await taxId.fill('123454321');
  await loseReply(page, 'SUBMIT_APPLICATION');
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'Choose a passcode')).toBeVisible({ timeout: 30_000 });
  expect(await sent(standIn, 'SUBMIT_APPLICATION')).toHaveLength(1);
});

test('whoever can’t be told if their application arrived goes on with it by the same button', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signUpForChecking(page);
  await giveContactInfo(page);
  await loseReply(page, 'SUBMIT_APPLICATION', () =>
    standIn.fail({ path: '/zarrow/onboarding/applications/:id', status: 503 }),
  );
  await giveIdentity(page, '123454321');
  const doubt = page.getByRole('dialog', { name: 'We don’t know yet if that arrived' });
  await expect(doubt).toBeVisible({ timeout: 30_000 });
  await standIn.endFaults();
  await doubt.getByRole('button', { name: 'OK', exact: true }).click();
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'Choose a passcode')).toBeVisible({ timeout: 30_000 });
  expect(await sent(standIn, 'SUBMIT_APPLICATION')).toHaveLength(1);
});

test('an application that can’t begin is tried again without another code', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await standIn.fail({ path: '/zarrow/onboarding/command', status: 503, times: 1 });
  await signUpForChecking(page);
  await page.getByRole('dialog').getByRole('button', { name: 'OK', exact: true }).click();
  await button(page, 'Try again').click();
  await isOn.contactInfo(page);
});

for (const [outcome, taxId, title] of [
  ['is refused', '123450001', 'We can’t open your account right now'],
  ['is looked over by someone', '123450002', 'We’re taking a closer look'],
] as const) {
  test(`whoever ${outcome} hears it and leaves by the button`, async ({ app, page }) => {
    await app.open();
    await apply(page, taxId);
    await expect(heading(page, title)).toBeVisible();
    await expect(button(page, 'Back')).toHaveCount(0);
    await page.goBack();
    await page.waitForTimeout(500);
    await expect(heading(page, title)).toBeVisible();
    await button(page, 'Done').click();
    await expect(button(page, 'Create an account')).toBeVisible();
  });
}

test('whoever leaves goes on with the same application, and can go back through it', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signUpForChecking(page);
  await isOn.contactInfo(page);
  await button(page, 'Close').click();
  await button(page, 'Keep going').click();
  await isOn.contactInfo(page);
  await button(page, 'Close').click();
  await button(page, 'Leave').click();

  await signUpForChecking(page);
  await giveContactInfo(page);
  await isOn.identity(page);
  await button(page, 'Close').click();
  await button(page, 'Leave').click();

  await signUpForChecking(page);
  await isOn.identity(page);
  await button(page, 'Back').click();
  await isOn.contactInfo(page);
  await expect(visible(page, 'Email address')).toHaveValue('nadia.newman@example.com');
  await expect(button(page, /^Home address/)).toContainText('218 Maple St');
  await button(page, 'Back').click();
  await expect(visible(page, 'First name')).toHaveValue('Nadia');

  await visible(page, 'First name').fill('Nadja');
  await button(page, 'Next').click();
  await isOn.contactInfo(page);
  const names = await sent(standIn, 'UPDATE_PERSON_NAME');
  expect(names.at(-1)?.body).toMatchObject({ first_name: 'Nadja' });
  const ids = names.map(({ body }) => (body as { application_id: string }).application_id);
  expect(new Set(ids).size).toBe(1);
});

test('who reloads the page goes on with the number they have proven', async ({ app, page }) => {
  await app.open('/', { platform: 'web' });
  await signUpForChecking(page);
  await isOn.contactInfo(page);
  await page.reload();
  await button(page, 'Create an account').click();
  await page.getByTestId('front-door-vantu_banking').getByRole('button').click();
  await button(page, 'Get started').click();
  await visible(page, 'First name').fill('Nadia');
  await visible(page, 'Last name').fill('Newman');
  await button(page, 'Next').click();
  await isOn.contactInfo(page);
});

test('who turns out to have an account, and goes back to their name, still gets in', async ({
  app,
  page,
}) => {
  const { phone, passcode } = demoCustomer('checking only');
  const greeting = heading(page, 'Welcome back, Carlos');
  await app.open();
  await signUpForChecking(page, phone);
  await expect(greeting).toBeVisible();
  await button(page, 'Back').click();
  await expect(visible(page, 'Phone number')).toBeVisible();
  await button(page, 'Back').click();
  await giveNameAndNumber(page, phone);
  await expect(greeting).toBeVisible();
  await button(page, 'Continue').click();
  await enterPasscode(page, passcode);
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('whoever leaves and comes back by the sign-in goes on by the same pages', async ({
  app,
  page,
}) => {
  await app.open();
  await signUpForChecking(page);
  await isOn.contactInfo(page);
  await button(page, 'Close').click();
  await expect(page.getByText('Sign in again with the same number')).toBeVisible();
  await button(page, 'Leave').click();
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await isOn.contactInfo(page);
  await button(page, 'Back').click();
  await expect(visible(page, 'First name')).toHaveValue('Nadia');
});

test('an applicant is asked for their birth date once more', async ({ app, page }) => {
  await app.open();
  await apply(page, '123450005');
  await expect(heading(page, 'Check your date of birth')).toBeVisible();
  await visible(page, 'Date of birth').fill('02281991');
  await button(page, 'Continue').click();
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
});

test('who left the application open for too long hears so, and begins a new one', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signUpForChecking(page);
  await giveContactInfo(page);
  await standIn.moveClock({ advanceMs: 31 * 24 * 60 * 60 * 1000 });
  await giveIdentity(page, '123454321');
  await expect(page.getByText('This application has expired')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toContainText('You can apply again.');
  await button(page, 'Leave').click();
  await apply(page, '123454321');
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
});

test('who has to accept new terms of the bank hears so, and then gets the account', async ({
  app,
  page,
}) => {
  await app.open();
  await apply(page, '123450020');
  await acceptNewTerms(page);
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
});

test('an applicant breaks the identity check off, and takes it later', async ({ app, page }) => {
  const check = page.frameLocator('iframe[title="Identity check"]');
  await app.open();
  await apply(page, '123450003');
  await button(page, 'Verify identity').click();
  await check.getByRole('button', { name: 'Cancel' }).click();
  await expect(heading(page, 'You’re not verified yet')).toBeVisible();
  await button(page, 'Try again').click();
  await check.getByRole('button', { name: 'Pass the check' }).click();
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
});

test('who has the account but no passcode is shown where their pay can go', async ({
  app,
  page,
}) => {
  await app.open();
  await signUpForChecking(page, demoCustomer('must give last four digits: 6789').phone);
  await expect(heading(page, /^Welcome back/)).toBeVisible();
  await button(page, 'Continue').click();
  await enterLastFour(page, '6789');
  await choosePasscode(page);
  await expect(heading(page, 'Have your pay sent here')).toBeVisible();
  await button(page, 'Set up direct deposit').click();
  await expect(button(page, 'Find your employer')).toBeVisible();
  await expect(button(page, 'Back')).toHaveCount(0);
  await button(page, 'Close').click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('whoever a partner sent before begins an application of their own', async ({
  app,
  page,
  standIn,
}) => {
  await app.open('/link/onboarding?partner=ORRIN&leadId=lead-1');
  await visible(page, 'Phone number').fill(phone);
  await button(page, 'Continue').click();
  await enterCode(page);
  await giveNameAndEmail(page);
  await expect(heading(page, 'Where do you live?')).toBeVisible();
  const partners = await sent(standIn, 'UPDATE_PERSON_EMAIL');

  await page.evaluate(() => {
    const link = 'https://link.tamlo.example/link/onboarding?productIntent=vantu_banking';
    window.postMessage({ link }, window.location.origin);
  });
  await expect(heading(page, 'What’s your legal name?')).toBeVisible();
  // Who they are is asked anew, as somebody else may follow the link.
  await expect(visible(page, 'First name')).toHaveValue('');
  await giveNameAndNumber(page);
  await giveContactInfo(page);
  await giveIdentity(page, '123454321');
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
  const applicationOf = (request?: (typeof partners)[number]) =>
    (request?.body as { application_id: string } | undefined)?.application_id;
  const [submission] = await sent(standIn, 'SUBMIT_APPLICATION');
  expect(applicationOf(submission)).toBeDefined();
  expect(applicationOf(submission)).not.toBe(applicationOf(partners[0]));
});

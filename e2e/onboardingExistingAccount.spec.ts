import type { FrameLocator, Page } from '@playwright/test';
import {
  apply,
  button,
  giveHomeAddress,
  giveIdentity,
  giveNameAndEmail,
  heading,
} from './support/apply.ts';
import { heardByPartner, openInHostPage } from './support/hostPage.ts';
import { openGallery } from './support/openGallery.ts';
import {
  askForCode,
  demoCustomer,
  enterCode,
  enterLastFour,
  enterPasscode,
  underPasscode,
} from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

/** Opens an account of a product, which has its customers sign in on the way. */
async function signInWithin(app: TestedApp, page: Page, phone: string) {
  await openGallery(app, 'AuthForOnboarding');
  await askForCode(page, phone, 'Open an account');
  await enterCode(page);
}

async function chooseNewPasscode(frame: FrameLocator) {
  await frame.getByRole('button', { name: 'Choose a new passcode' }).click();
  await frame.getByLabel(/Last four/).fill('4321');
  await button(frame, 'Next').click();
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(frame, step)).toBeVisible();
    await enterPasscode(frame, '7391');
  }
}

test.describe('within a product’s onboarding', () => {
  test('an existing customer is greeted, and goes on with the passcode', async ({ app, page }) => {
    const { phone, passcode } = demoCustomer('everything');
    await signInWithin(app, page, phone);
    await expect(heading(page, 'Welcome back, Evie')).toBeVisible();
    await button(page, 'Continue').click();
    await enterPasscode(page, '0000');
    await expect(underPasscode(page)).toContainText('That passcode isn’t right.');
    await enterPasscode(page, passcode);
    await expect(heading(page, 'Signed in with the passcode')).toBeVisible();
  });

  test('one without a passcode gives the last four digits of the tax id', async ({
    app,
    page,
    standIn,
  }) => {
    await signInWithin(app, page, demoCustomer('must give last four digits: 6789').phone);
    await expect(heading(page, 'Welcome back, Lena')).toBeVisible();
    await button(page, 'Continue').click();
    await enterLastFour(page, '0000');
    await expect(page.getByText('Those digits don’t match your account.').first()).toBeVisible();

    await standIn.fail({
      path: '/auth/login/oauth/token',
      status: 403,
      body: { error: 'unauthorized', error_description: 'user is blocked' },
      times: 1,
    });
    await enterLastFour(page, '6789');
    await page.getByTestId('locked-account-modal-close-button').click();
    await enterLastFour(page, '6789');
    await expect(heading(page, 'Signed in without a passcode')).toBeVisible();
  });

  test('someone new who has an old customer’s number opens an account of their own', async ({
    app,
    page,
  }) => {
    await signInWithin(app, page, demoCustomer('everything').phone);
    await button(page, 'I’m not Evie').click();
    await button(page, 'I’m new here').click();
    await enterCode(page);
    await expect(heading(page, 'New customer')).toBeVisible();
  });

  test('an account can lose its number to someone new from its 31st day on', async ({
    app,
    page,
  }) => {
    const { phone } = demoCustomer('everything');
    const newcomer = button(page, 'I’m not Evie');
    for (const [today, choices] of [
      ['2023-04-13T12:00', 0],
      ['2023-04-14T12:00', 1],
    ] as const) {
      await page.clock.setFixedTime(today);
      await signInWithin(app, page, phone);
      await expect(heading(page, 'Welcome back, Evie')).toBeVisible();
      await expect(newcomer).toHaveCount(choices);
    }
  });

  test('a number that was given up is free for someone new', async ({ app, page }) => {
    await signInWithin(app, page, demoCustomer('must set a passcode').phone);
    await expect(page.getByTestId('global-toast-toast')).toContainText('We sent a new code.');
    await enterCode(page);
    await expect(heading(page, 'New customer')).toBeVisible();
  });
});

test.describe('by a partner’s link', () => {
  async function comeFromPartner(app: TestedApp, page: Page, phone: string, partner = 'ORRIN') {
    await app.open(`/link/onboarding?partner=${partner}&productIntent=vantu_banking&leadId=lead-1`);
    await page.getByLabel('Phone number').fill(phone);
    await button(page, 'Continue').click();
    await enterCode(page);
  }

  test('someone new who has an old customer’s number opens an account of their own', async ({
    app,
    page,
  }) => {
    await comeFromPartner(app, page, demoCustomer('everything').phone);
    await button(page, 'I’m not Evie').click();
    await button(page, 'I’m new here').click();
    await button(page, 'Continue').click();
    await enterCode(page);
    await expect(heading(page, 'What’s your legal name?')).toBeVisible();
  });

  test('the partner hears of the account that a customer has, who then finds it open', async ({
    app,
    page,
    standIn,
  }) => {
    const { phone, passcode } = demoCustomer('checking only');
    await comeFromPartner(app, page, phone);
    await standIn.fail({ path: '/zarrow/onboarding/command', status: 503, times: 1 });
    await enterPasscode(page, passcode);
    await expect(
      heading(page, 'We couldn’t confirm that your accounts are connected'),
    ).toBeVisible();
    await expect(button(page, 'Not now')).toBeVisible();
    await button(page, 'Try again').click();
    await expect(heading(page, 'Your accounts are connected')).toBeVisible();
    expect((await standIn.requests()).map(({ body }) => body)).toContainEqual({
      command_name: 'SYNC_LEAD_TO_EXISTING_APPLICATION',
      application_lead_id: 'lead-1',
    });
    await button(page, 'Done').click();
    await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
  });

  test('an associate is told so by name, and who isn’t the account’s owner to the partner, why not', async ({
    app,
    page,
    standIn,
  }) => {
    const { phone, passcode } = demoCustomer('checking only');
    await comeFromPartner(app, page, phone, 'GROVANE_ASSOCIATE');
    await enterPasscode(page, passcode);
    await expect(heading(page, /^You’re all set, /)).toBeVisible();

    await standIn.fail({ path: '/zarrow/onboarding/command', status: 409 });
    await comeFromPartner(app, page, phone, 'GROVANE_ASSOCIATE');
    await enterPasscode(page, passcode);
    await expect(heading(page, 'We couldn’t connect your accounts')).toBeVisible();
    await button(page, 'OK').click();
    await expect(button(page, 'Create an account')).toBeVisible();
  });

  test('one with other products, but no checking account, applies for it and finds it open', async ({
    app,
    page,
    standIn,
  }) => {
    test.slow();
    const { phone, passcode } = demoCustomer('identity on file');
    await comeFromPartner(app, page, phone);
    await enterPasscode(page, passcode);
    await expect(heading(page, 'Where do you live?')).toBeVisible();
    expect((await standIn.requests()).map(({ body }) => body)).toContainEqual(
      expect.objectContaining({
        command_name: 'START_APPLICATION',
        referred_application: { type: 'ORRIN', application_lead_id: 'lead-1' },
      }),
    );

    await giveHomeAddress(page);
    await giveIdentity(page, '123454321');
    await button(page, 'Agree and submit').click();
    await expect(page.getByText('sign in with your phone number and passcode')).toBeVisible();
    await button(page, 'Continue').click();
    await askForCode(page, phone);
    await enterCode(page);
    await enterPasscode(page, passcode);
    // The first tokens don't tell of the new account yet.
    await expect(page.getByTestId('total-balance')).toHaveText('$0.00');
  });

  test('a partner whose page shows the app goes on once the account is proven', async ({
    app: _app,
    page,
  }) => {
    const { phone, passcode } = demoCustomer('checking only');
    const link = '/link/onboarding?partner=ORRIN&productIntent=vantu_banking';
    const frame = await openInHostPage(page, link);
    await frame.getByLabel('Phone number').fill(phone);
    await button(frame, 'Continue').click();
    await enterCode(frame);
    await enterPasscode(frame, passcode);
    await expect
      .poll(() => heardByPartner(page))
      .toEqual([{ application_status: 'EXISTING_USER' }]);
  });

  test('so does one whose customer has forgotten the passcode', async ({ app: _app, page }) => {
    const link = '/link/onboarding?partner=ORRIN&productIntent=vantu_banking';
    const frame = await openInHostPage(page, link, { keep: true });
    await frame.getByLabel('Phone number').fill(demoCustomer('checking only').phone);
    await button(frame, 'Continue').click();
    await enterCode(frame);
    await chooseNewPasscode(frame);
    await expect
      .poll(() => heardByPartner(page))
      .toEqual([{ application_status: 'EXISTING_USER' }]);
    await expect(frame.getByTestId('total-balance')).toHaveCount(0);
  });
});

test.describe('in the page of a partner’s service desk', () => {
  async function proveNumber(page: Page, phone: string) {
    const consentId = `transfer-${phone}`;
    const link = `/link/web/onboarding?partner=GROVANE_MONEY_SERVICES&consentId=${consentId}`;
    const frame = await openInHostPage(page, link, { keep: true });
    await button(frame, 'Agree and continue').click();
    await button(frame, 'Continue').click();
    await enterCode(frame);
    return frame;
  }

  test('whoever reloads it after their account was opened goes on with the transfer', async ({
    app: _app,
    page,
  }) => {
    test.slow();
    const frame = await proveNumber(page, demoCustomer('new').phone);
    await giveNameAndEmail(frame);
    await giveHomeAddress(frame);
    await giveIdentity(frame, '123454321');
    await button(frame, 'Agree and submit').click();
    await expect(heading(frame, 'How much?')).toBeVisible({ timeout: 30_000 });
    await page.reload();
    await button(frame, 'Continue').click();
    await enterCode(frame);
    await expect(heading(frame, 'How much?')).toBeVisible({ timeout: 30_000 });
    expect(await heardByPartner(page)).toEqual([]);
  });

  test('the visit counts for who has forgotten the passcode of their account', async ({
    app: _app,
    page,
  }) => {
    const frame = await proveNumber(page, demoCustomer('checking only').phone);
    await chooseNewPasscode(frame);
    await expect(heading(frame, 'You already have an account')).toBeVisible();
  });

  test('the visit counts for an account that lacked a passcode, too', async ({
    app: _app,
    page,
    standIn,
  }) => {
    const { phone } = demoCustomer('must set a passcode');
    // Some back ends tell nothing of an account before it has a passcode.
    await standIn.fail({ path: '*/who-am-i', status: 403, times: 1 });
    const frame = await proveNumber(page, phone);
    for (const step of ['Choose a passcode', 'Type it once more']) {
      await expect(heading(frame, step)).toBeVisible();
      await enterPasscode(frame, '7391');
    }
    await expect(heading(frame, 'You already have an account')).toBeVisible();
    await expect(frame.getByRole('dialog')).toHaveCount(0);
    expect((await standIn.requests()).map(({ body }) => body)).toContainEqual({
      command_name: 'SYNC_LEAD_TO_EXISTING_APPLICATION',
      application_lead_id: `lead-transfer-${phone}`,
    });
  });
});

test('someone new whose e-mail has an account proves it, and goes on there, also over a line that drops', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await askForCode(page, demoCustomer('e-mail has an account').phone, 'Create an account');
  await enterCode(page);
  await expect(heading(page, 'Your email already has an account')).toBeVisible();
  await enterCode(page);
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
  await enterPasscode(page, '7391');
  await expect(heading(page, 'Type it once more')).toBeVisible();
  // Once while the account is joined, and once while they sign in to it.
  for (const path of ['/zarrow/authentication/command', '/auth/oauth/token']) {
    await standIn.fail({ path, loseReply: true });
    await enterPasscode(page, '7391');
    await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
    await standIn.endFaults();
  }
  await enterPasscode(page, '7391');
  await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
});

test.describe('an applicant whose details are those of an account', () => {
  const { phone, passcode } = demoCustomer('checking only');

  test('gets back into it by its e-mail', async ({ app, page, standIn }) => {
    test.slow();
    await standIn.changeProfile(phone, { last_name: 'Newman', dob: '1990-01-31' });
    await app.open();
    await apply(page, '123454321');
    await button(page, 'Agree and submit').click();
    await expect(page.getByText('the six digits we sent to c•••@example.com')).toBeVisible();
    await enterCode(page, '000000');
    await expect(page.getByTestId('recovery-passwordless-input-tooltip')).toContainText(
      'That code isn’t right',
    );
    await enterCode(page);
    await expect(page.getByText('(212) 555-0100')).toBeVisible();
    await button(page, 'Continue').click();
    await enterPasscode(page, passcode);
    await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
  });

  test('is sent to support when it has no e-mail', async ({ app, page, standIn }) => {
    test.slow();
    await app.open();
    await apply(page, '123454321');
    await standIn.fail({
      path: '/zarrow/authentication/command',
      status: 200,
      body: { account_recovery_required: true },
      times: 1,
    });
    await button(page, 'Agree and submit').click();
    await expect(heading(page, 'Let’s find your account together')).toBeVisible();
  });
});

import type { Page } from '@playwright/test';
import { leavePage, returnToPage } from './support/comeBack.ts';
import type { StandIn } from './support/StandIn.ts';
import {
  askForCode,
  askToSignOut,
  demoCustomer,
  enterCode,
  enterLastFour,
  enterPasscode,
  signIn,
  underCode,
  underPasscode,
} from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('a customer without a passcode chooses one, and it lets them in', async ({ app, page }) => {
  await app.open();
  await askForCode(page, demoCustomer('must set a passcode').phone);
  await enterCode(page);

  await enterPasscode(page, '1234');
  await expect(underPasscode(page)).toHaveText('That one is easy to guess. Choose another.');
  await enterPasscode(page, '4826');
  await expect(page.getByRole('heading', { name: 'Type it once more' })).toBeVisible();
  await enterPasscode(page, '4827');
  await expect(underPasscode(page)).toContainText('Those two didn’t match.');
  for (const heading of ['Choose a passcode', 'Type it once more']) {
    await expect(page.getByRole('heading', { name: heading })).toBeVisible();
    await enterPasscode(page, '4826');
  }
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('who has nothing yet but a credit score chooses a passcode, and sees it', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('known to the lender');
  await standIn.enroll(phone, 'vantu_credit_insights');
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  for (const heading of ['Choose a passcode', 'Type it once more']) {
    await expect(page.getByRole('heading', { name: heading })).toBeVisible();
    await enterPasscode(page, '4826');
  }
  await expect(page.getByTestId('credit-insights-card')).toContainText('684');
});

test('whose session ends before they have chosen a passcode is told, and begins anew', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('must set a passcode');
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, '4826');
  await expect(page.getByRole('heading', { name: 'Type it once more' })).toBeVisible();
  // It forgets who has signed in, as it does when it is started anew.
  await standIn.reset();
  await enterPasscode(page, '4826');
  const dialog = page.getByRole('dialog', { name: 'Please sign in again' });
  await dialog.getByRole('button', { name: 'OK' }).click();
  await askForCode(page, phone);
  await enterCode(page);
  await expect(page.getByRole('heading', { name: 'Choose a passcode' })).toBeVisible();
});

test.describe('signing up with a number that has an account', () => {
  test('asks for its passcode', async ({ app, page }) => {
    const { phone, passcode } = demoCustomer('checking only');
    await app.open();
    await askForCode(page, phone, 'Create an account');
    await enterCode(page);
    await expect(page.getByRole('heading', { name: 'You already have an account' })).toBeVisible();
    await enterPasscode(page, passcode);
    await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
  });

  test('asks for the last four digits when it has none', async ({ app, page, standIn }) => {
    await app.open();
    await askForCode(
      page,
      demoCustomer('must give last four digits: 6789').phone,
      'Create an account',
    );
    await enterCode(page);
    await expect(page.getByRole('heading', { name: 'You already have an account' })).toBeVisible();
    await enterLastFour(page, '0000');
    await expect(page.getByText('Those digits don’t match your account.').first()).toBeVisible();

    await standIn.fail({ path: '/auth/login/oauth/token', status: 500, times: 1 });
    await enterLastFour(page, '6789');
    await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
    await page.getByRole('button', { name: 'Continue' }).filter({ visible: true }).click();
    await expect(page.getByRole('heading', { name: 'Choose a passcode' })).toBeVisible();
  });
});

for (const way of ['Sign in', 'Create an account'] as const) {
  test(`“${way}” leads to the website when that is where the account is`, async ({ app, page }) => {
    const { phone, passcode } = demoCustomer('only an old loan');
    await app.open();
    await askForCode(page, phone, way);
    await enterCode(page);
    await enterPasscode(page, passcode);
    await expect(page.getByRole('heading', { name: 'Your loan is on our website' })).toBeVisible();
  });
}

test('a right code isn’t sent again when what comes after it fails', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await askForCode(page, demoCustomer('must open a magic link').phone);
  // A reply that got lost is asked for once more.
  await standIn.fail({ path: '/zarrow/authentication/command', status: 500, times: 2 });
  await enterCode(page);
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(underCode(page)).toContainText('Your code is right');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('We sent a link to m•••@example.com.')).toBeVisible();
});

test('a link by e-mail finishes signing in, once', async ({ app, page, standIn }) => {
  const { phone, passcode } = demoCustomer('must open a magic link');
  await page.clock.install();
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await expect(page.getByText('We sent a link to m•••@example.com.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Send the link again in 0:' })).toBeDisabled();
  await page.clock.runFor(62_000);
  await page.getByRole('button', { name: 'Send the link again' }).click();
  await expect(page.getByTestId('global-toast-toast')).toContainText('New link sent');

  const link = await standIn.lastLink();
  await app.open(link);
  await expect(page.getByTestId('total-balance')).toBeVisible();
  // Who came in by a link comes back by the passcode, as anybody does.
  await leavePage(page);
  await page.clock.fastForward('16:00');
  await returnToPage(page);
  const greeting = page.getByRole('heading', { name: /^Welcome back/ });
  await expect(greeting).toBeVisible();
  await enterPasscode(page, passcode);
  await expect(greeting).toHaveCount(0);
  await (await askToSignOut(page)).click();
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
  await app.open(link);
  await page.getByRole('button', { name: 'Sign in again' }).click();
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
});

test.describe('a forgotten passcode', () => {
  test('is chosen anew after each proof that is asked for', async ({ app, page }) => {
    await app.open();
    await askForCode(page, demoCustomer('everything').phone);
    await enterCode(page);
    await page.getByRole('button', { name: 'Choose a new passcode' }).click();
    await enterLastFour(page, '0000');
    await expect(page.getByText('Those digits don’t match what we have.').first()).toBeVisible();
    await enterLastFour(page, '4321');
    await expect(page.getByRole('heading', { name: 'your debit card' })).toBeVisible();
    await enterLastFour(page, '5309');
    for (const heading of ['Choose a passcode', 'Type it once more']) {
      await expect(page.getByRole('heading', { name: heading })).toBeVisible();
      await enterPasscode(page, '7391');
    }
    await expect(page.getByTestId('total-balance')).toHaveText('$5,132.69');
  });

  const forget = async (page: Page) => {
    await enterCode(page);
    await page.getByRole('button', { name: 'Choose a new passcode' }).click();
    await expect(page.getByLabel('Last four digits')).toBeVisible();
  };
  const breakLine = (standIn: StandIn) =>
    standIn.fail({ path: '/zarrow/authentication/command', loseReply: true, times: 2 });

  test('can be had over a line that breaks, by the same answers again', async ({
    app,
    page,
    standIn,
  }) => {
    const tryAgain = page.getByRole('dialog').getByRole('button', { name: 'OK' });
    await app.open();
    await askForCode(page, demoCustomer('checking only').phone);
    await forget(page);
    await breakLine(standIn);
    await enterLastFour(page, '4321');
    await tryAgain.click();
    await enterLastFour(page, '4321');
    await expect(page.getByRole('heading', { name: 'Choose a passcode' })).toBeVisible();
    await enterPasscode(page, '7391');
    await expect(page.getByRole('heading', { name: 'Type it once more' })).toBeVisible();
    await breakLine(standIn);
    await enterPasscode(page, '7391');
    await tryAgain.click();
    await enterPasscode(page, '7391');
    await expect(page.getByTestId('total-balance')).toBeVisible();
  });

  test('begins anew where a step is over', async ({ app, page, standIn }) => {
    const { phone } = demoCustomer('checking only');
    const beginAnew = async (why: string) => {
      await expect(page.getByText(why)).toBeVisible();
      await page.getByRole('button', { name: 'Sign in again' }).click();
      await askForCode(page, phone);
      await forget(page);
    };
    await app.open();
    await askForCode(page, phone);
    await forget(page);
    await breakLine(standIn);
    await enterLastFour(page, '4321');
    await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
    await enterLastFour(page, '1234');
    await beginAnew('or this step is already done');

    await enterLastFour(page, '4321');
    await expect(page.getByRole('heading', { name: 'Choose a passcode' })).toBeVisible();
    await standIn.moveClock({ advanceMs: 16 * 60_000 });
    await enterPasscode(page, '7391');
    await expect(page.getByRole('heading', { name: 'Type it once more' })).toBeVisible();
    await enterPasscode(page, '7391');
    await beginAnew('or your new passcode is already saved');
  });

  test('can be had by whoever is signed in and asked for it', async ({ app, page }) => {
    await app.open();
    await signIn(page, 'checking only');
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByRole('button', { name: 'Account settings' }).click();
    await page.getByRole('button', { name: 'Passcode' }).click();
    await page.getByRole('button', { name: 'Choose a new passcode' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
    await expect(page.getByLabel('Phone number')).toHaveValue('(212) 555-0101');
    await page.getByRole('button', { name: 'Continue' }).click();
    await forget(page);
  });

  test('takes an identity check from some, who may break it off or fail first', async ({
    app,
    page,
  }) => {
    const check = page.frameLocator('iframe[title="Identity check"]');
    const verify = page.getByRole('button', { name: 'Verify my identity' });
    await app.open();
    await askForCode(page, demoCustomer('overdue loan').phone);
    await enterCode(page);
    await page.getByRole('button', { name: 'Choose a new passcode' }).click();
    await enterLastFour(page, '4321');
    await verify.click();
    await check.getByRole('button', { name: 'Cancel' }).click();
    await verify.click();
    await check.getByRole('button', { name: 'Fail the check' }).click();
    const refusal = page.getByRole('dialog', { name: 'We couldn’t verify your identity' });
    await refusal.getByRole('button', { name: 'OK' }).click();
    await verify.click();
    await check.getByRole('button', { name: 'Pass the check' }).click();
    await expect(page.getByRole('heading', { name: 'Choose a passcode' })).toBeVisible();
  });

  test('isn’t chosen by a link for which somebody else has given the proofs', async ({
    app,
    page,
    standIn,
  }) => {
    await standIn.sendPasscodeResetLink(demoCustomer('checking only').phone);
    const link = await standIn.lastLink();
    await app.open(link);
    const proven = page.waitForResponse((reply) =>
      Boolean(reply.request().postData()?.includes('SUBMIT_PASSCODE_RESET_STEP_UP')),
    );
    await enterLastFour(page, '4321');
    const { reset_token } = await (await proven).json();
    await app.open(link.replace(/token=[^&]*/, `token=${reset_token}`));
    await expect(page.getByRole('button', { name: 'Sign in again' })).toBeVisible();
  });

  test('is saved also where the link’s page can’t sign in with it', async ({
    app,
    page,
    standIn,
  }) => {
    app.expectError(/Unable to choose a new passcode/);
    await standIn.sendPasscodeResetLink(demoCustomer('checking only').phone);
    await app.open(await standIn.lastLink());
    await enterLastFour(page, '4321');
    const body = { error: 'invalid_grant', error_description: 'Wrong email or password.' };
    await standIn.fail({ path: '/auth/login/oauth/token', status: 403, body });
    for (const heading of ['Choose a passcode', 'Type it once more']) {
      await expect(page.getByRole('heading', { name: heading })).toBeVisible();
      await enterPasscode(page, '7391');
    }
    await expect(page.getByText('Your new passcode is saved.')).toBeVisible();
    await page.getByRole('button', { name: 'Sign in again' }).click();
    await expect(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  });

  test('is support’s business where the next step is one that the app doesn’t know', async ({
    app,
    page,
    standIn,
  }) => {
    await app.open();
    await askForCode(page, demoCustomer('everything').phone);
    await forget(page);
    const body = { status: 'MANUAL_REVIEW', decision_id: 'review' };
    await standIn.fail({ path: '/zarrow/authentication/command', status: 200, body, times: 1 });
    await enterLastFour(page, '4321');
    await expect(
      page.getByRole('heading', { name: 'You can’t choose a new passcode here' }),
    ).toBeVisible();
  });

  test('is refused after three wrong answers', async ({ app, page, standIn }) => {
    await standIn.sendPasscodeResetLink(demoCustomer('checking only').phone);
    await app.open(await standIn.lastLink());
    for (const wrong of ['1111', '2222', '3333']) await enterLastFour(page, wrong);
    await expect(
      page.getByRole('heading', { name: 'You can’t choose a new passcode here' }),
    ).toBeVisible();
    await page.getByRole('button', { name: 'Done' }).click();
    await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
  });
});

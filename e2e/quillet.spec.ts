import type { FrameLocator, Page } from '@playwright/test';
import {
  button,
  giveHomeAddress,
  giveIdentity,
  giveNameAndEmail,
  heading,
} from './support/apply.ts';
import { heardByPartner, openInHostPage } from './support/hostPage.ts';
import { savePin } from './support/savePin.ts';
import { demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

/** What the partner's service desk hands its customer. The consent's id says how the visit goes. */
const linkTo = (consentId: string) =>
  `/link/web/onboarding?partner=GROVANE_MONEY_SERVICES&consentId=${consentId}`;

const openLink = (app: TestedApp, consentId: string) =>
  app.open(linkTo(consentId), { platform: 'web' });

/** Agrees, and proves the phone number that the desk wrote down. */
async function agreeAndSignIn(page: Page | FrameLocator) {
  await button(page, 'Agree and continue').click();
  await expect(page.getByLabel('Phone number')).toHaveValue(/555/);
  await button(page, 'Continue').click();
  await enterCode(page);
}

async function apply(page: Page | FrameLocator, taxId: string) {
  await giveNameAndEmail(page);
  await giveHomeAddress(page);
  await giveIdentity(page, taxId);
  await button(page, 'Agree and submit').click();
}

test('whoever brings a check to the desk gets an account, and a card that works', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  await openLink(app, 'check-card');
  await agreeAndSignIn(page);
  await apply(page, '123454321');
  await expect(heading(page, 'Your account is open')).toBeVisible();
  await expect(heading(page, '$25.00')).toBeVisible();
  await button(page, 'Choose a PIN').click();
  await savePin(page);
  await expect(heading(page, 'You’re all set!')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
  const grants = (await standIn.requests()).filter(({ path }) => path.endsWith('/consent/grant'));
  expect(grants).toHaveLength(1);
});

test('nobody is all set before the money is there, and a card has its PIN', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  const status = '/zarrow/banking/funding-status/*';
  await standIn.fail({ path: status, status: 200, body: { status: 'PENDING' } });
  await openLink(app, 'check-card');
  await agreeAndSignIn(page);
  await apply(page, '123454321');
  await expect(page.getByText(/is adding your money/)).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText(/Your money isn’t in it yet/)).toBeVisible();
  await standIn.endFaults();
  await expect(heading(page, 'Your money is on your card')).toBeVisible({ timeout: 30_000 });
  await button(page, 'Choose a PIN').click();
  await button(page, 'Close').click();
  await button(page, 'Choose a PIN').click();
  await savePin(page);
  await expect(heading(page, 'You’re all set!')).toBeVisible();
});

test('the desk’s own page hears that the customer left, once they mean it', async ({
  app: _app,
  page,
}) => {
  const frame = await openInHostPage(page, linkTo('check'), { keep: true });
  await button(frame, 'Agree and continue').waitFor();
  await button(frame, 'Close').click();
  await button(frame, 'Keep going').click();
  await button(frame, 'Agree and continue').click();
  await expect(frame.getByLabel('Phone number')).toBeVisible();
  await button(frame, 'Close').click();
  expect(await heardByPartner(page)).toEqual([]);
  await button(frame, 'Leave').click();
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'INCOMPLETE' }]);
});

test('whoever has an account already sends money from it', async ({ app, page, standIn }) => {
  const { phone, passcode } = demoCustomer('checking only');
  await openLink(app, `transfer-${phone}`);
  await agreeAndSignIn(page);
  await enterPasscode(page, passcode);
  await expect(heading(page, 'You already have an account')).toBeVisible();
  await expect(page.getByText(/It holds \$[1-9]/)).toBeVisible();
  await expect(button(page, 'Finish the transfer')).toBeVisible();
  expect(await standIn.requests()).toContainEqual(
    expect.objectContaining({
      body: {
        command_name: 'SYNC_LEAD_TO_EXISTING_APPLICATION',
        application_lead_id: `lead-transfer-${phone}`,
      },
    }),
  );
});

test('whoever has closed their account opens another, which the desk’s money goes to', async ({
  app,
  page,
}) => {
  test.slow();
  const { phone, passcode } = demoCustomer('things have ended');
  await openLink(app, `check-${phone}`);
  await agreeAndSignIn(page);
  await enterPasscode(page, passcode);
  await giveHomeAddress(page);
  await giveIdentity(page, '123454321');
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'You’re all set!')).toBeVisible({ timeout: 30_000 });
  await button(page, 'Continue').click();
  await enterPasscode(page, passcode);
  await expect(page.getByTestId('total-balance')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByRole('button', { name: /^Transfer money/ })).toBeVisible();
});

test('a link that is spent says where to get another, one that isn’t reached can be tried again', async ({
  app,
  page,
  standIn,
}) => {
  await openLink(app, 'expired');
  await expect(heading(page, 'This link doesn’t work anymore')).toBeVisible();
  await standIn.fail({ path: '/zarrow/onboarding/webhooks/consent/*', status: 503 });
  await openLink(app, 'check');
  await expect(heading(page, 'This page didn’t open')).toBeVisible();
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(button(page, 'Agree and continue')).toBeVisible();
});

test('whoever has agreed isn’t asked again', async ({ app, page, standIn }) => {
  // Anybody can write a link, so the id may hold anything.
  const consentId = 'check%2Fstatus%3F';
  await openLink(app, consentId);
  await standIn.fail({ path: '/zarrow/onboarding/webhooks/consent/grant', status: 503, times: 1 });
  await button(page, 'Agree and continue').click();
  await button(page, 'OK').click();
  await button(page, 'Agree and continue').click();
  await expect(page.getByLabel('Phone number')).toHaveValue('(212) 555-0100');
  await button(page, 'Back').click();
  await button(page, 'Agree and continue').click();
  await expect(page.getByLabel('Phone number')).toBeVisible();
  const grants = async () =>
    (await standIn.requests())
      .filter(({ path }) => path.endsWith('/consent/grant'))
      .map(({ status }) => status);
  const before = await grants();
  expect(before.slice(0, 2)).toEqual([503, 200]);

  await openLink(app, consentId);
  await expect(page.getByLabel('Phone number')).toBeVisible();
  expect(await grants()).toEqual(before);
});

test('the desk’s own page hears that the account was opened', async ({ app: _app, page }) => {
  test.slow();
  const frame = await openInHostPage(page, linkTo('account'));
  await agreeAndSignIn(frame);
  await apply(frame, '123454321');
  await expect(heading(frame, 'Your account is open')).toBeVisible();
  await expect(heading(frame, 'You’re all set!')).toBeVisible();
  expect(await heardByPartner(page)).toEqual([]);
  await button(frame, 'Continue').click();
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'APPROVED' }]);
});

test('who paid for a transfer abroad goes on to it, as the desk has typed it in', async ({
  app,
  page,
}) => {
  test.slow();
  await openLink(app, 'transfer');
  await agreeAndSignIn(page);
  await apply(page, '123454321');
  await expect(heading(page, 'Your account is open')).toBeVisible();
  await expect(heading(page, 'How much?')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByLabel('They receive')).toHaveValue('300');
  await expect(page.getByTestId('global-transfer-quote-screen-offer')).toContainText(
    'Bank deposit',
  );
  await button(page, 'Continue').click();
  await expect(page.getByTestId('receiver-info-intake-form-first-name-field')).toHaveValue('Lucía');
  await button(page, 'Close').click();
  await button(page, 'Leave').click();
  // Nothing is lost by leaving.
  await expect(heading(page, 'Your money is in your account')).toBeVisible();
  await expect(page.getByText(/hasn’t been sent/)).toBeVisible();
  await button(page, 'Finish the transfer').click();
  await expect(heading(page, 'How much?')).toBeVisible({ timeout: 30_000 });
});

test('whoever is declined reads that no money was sent, and the desk’s own page hears of it', async ({
  app: _app,
  page,
}) => {
  test.slow();
  const frame = await openInHostPage(page, linkTo('transfer'), { keep: true });
  await agreeAndSignIn(frame);
  await apply(frame, '123450001');
  await expect(heading(frame, 'We can’t send your transfer')).toBeVisible();
  await expect(frame.getByRole('link', { name: 'what you can do' })).toBeVisible();
  expect(await heardByPartner(page)).toEqual([]);
  await button(frame, 'Close').click();
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'DENIED' }]);
});

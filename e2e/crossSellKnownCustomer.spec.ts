import type { Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { field } from './support/applyForCard.ts';
import { loseReply } from './support/loseReply.ts';
import { openGallery } from './support/openGallery.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const { phone, passcode } = demoCustomer('identity on file');

const discoverMore = (page: Page) => page.getByRole('button', { name: /^Checking/ });

async function signIn(page: Page) {
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await discoverMore(page).waitFor();
}

/** From the offer to its one question, which is where the card goes. */
async function takeUpOffer(page: Page) {
  await button(page, 'Open an account').click();
  await expect(heading(page, 'Where should we send your card?')).toBeVisible();
}

async function openForm(page: Page) {
  await signIn(page);
  await discoverMore(page).click();
  await takeUpOffer(page);
}

async function apply(page: Page) {
  await button(page, 'Agree and open account').click();
  await button(page, 'Confirm').click();
}

async function expectAccount(page: Page) {
  await expect(heading(page, 'Your account is open')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByTestId('total-balance')).toBeVisible();
}

const START = 'START_CROSS_SELL_APPLICATION';

test('a customer whose identity is on file opens an account with an address alone, and applies once', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openForm(page);
  await loseReply(page, START);
  await apply(page);
  await expectAccount(page);
  const starts = (await standIn.requests()).filter((each) => JSON.stringify(each).includes(START));
  expect(starts).toHaveLength(1);
});

test('who has just been refused the credit card can open an account all the same', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  await standIn.changeProfile(phone, { last_four_ssn: '0001' });
  await app.open('/link/credit-card/onboarding');
  await button(page, 'See if you pre-qualify').click();
  await field(page, 'First name').fill('Iris');
  await field(page, 'Last name').fill('Novak');
  await button(page, 'Continue').click();
  await field(page, 'Phone number').fill(phone);
  await button(page, 'Continue').click();
  await enterCode(page);
  await expect(heading(page, /^Welcome back/)).toBeVisible();
  await button(page, 'Continue').click();
  await enterPasscode(page, passcode);
  await field(page, 'Last four digits of your SSN or ITIN').fill('0001');
  await button(page, 'Continue').click();
  await expect(heading(page, 'Are these still right?')).toBeVisible();
  await button(page, 'Continue').click();
  await button(page, 'See if I pre-qualify').click();
  await expect(heading(page, 'We can’t offer you the card right now')).toBeVisible();
  await button(page, 'Done').click();

  await standIn.changeProfile(phone, { last_four_ssn: '4321' });
  await discoverMore(page).click();
  await takeUpOffer(page);
  await apply(page);
  await expectAccount(page);
});

test('who follows the link on a store’s card opens the account that it needs', async ({
  app,
  page,
}) => {
  await app.open('/link/onboarding/activate-card');
  await button(page, 'Get started').click();
  await page.getByLabel('Phone number').fill(phone);
  await button(page, 'Continue').click();
  await enterCode(page);
  await enterPasscode(page, passcode);
  await button(page, 'Get started').click();
  await expect(heading(page, 'Where should we send your card?')).toBeVisible();
  await apply(page);
  await expectAccount(page);
});

test('a detail that the bank can’t confirm is asked for once more', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(phone, { last_four_ssn: '0005' });
  await app.open();
  await openForm(page);
  await apply(page);
  await expect(heading(page, 'Check your date of birth')).toBeVisible({ timeout: 30_000 });
  await page.getByLabel('Date of birth').fill('05/18/1990');
  await button(page, 'Continue').click();
  await expectAccount(page);
});

test('who has to accept new terms of the bank hears so, and then gets the account', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(phone, { last_four_ssn: '0020' });
  await app.open();
  await openForm(page);
  await apply(page);
  await expect(page.getByText('The bank’s terms have changed')).toBeVisible({ timeout: 30_000 });
  await button(page, 'OK').click();
  await apply(page);
  await expectAccount(page);
});

test('whoever comes back before the bank has decided hears so at once', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(phone, { last_four_ssn: '0010' });
  await app.open();
  await openForm(page);
  const isSent = page.waitForResponse(
    (reply) => reply.request().postData()?.includes(START) === true,
  );
  await apply(page);
  await isSent;
  // A moment after it was sent, the bank has the application on its list.
  await standIn.postLate();
  await app.open();
  await discoverMore(page).click();
  await button(page, 'Open an account').click();
  await expect(page.getByTestId(/application-error-screen$/)).toBeVisible();
});

test('who breaks off the identity check stays, and can start it again', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(phone, { last_four_ssn: '0003' });
  await app.open();
  await openForm(page);
  await apply(page);
  await expect(heading(page, 'Let’s make sure it’s you')).toBeVisible({ timeout: 30_000 });
  await page.getByTestId('start-identity-verification-button').click();
  const check = page.frameLocator('iframe[title="Identity check"]');
  await check.getByRole('button', { name: 'Cancel' }).click();
  await button(page, 'Try again').click();
  await check.getByRole('button', { name: 'Pass the check' }).click();
  await expectAccount(page);
});

for (const [decision, lastFour, title] of [
  ['denied', '0001', 'We can’t open your account right now'],
  ['looked over', '0002', 'Thanks, Dario. We’re taking a closer look'],
] as const) {
  test(`a customer whose application is ${decision} goes back home, still signed in`, async ({
    app,
    page,
    standIn,
  }) => {
    await standIn.changeProfile(phone, { last_four_ssn: lastFour });
    await app.open();
    await openForm(page);
    await apply(page);
    await expect(heading(page, title)).toBeVisible({ timeout: 30_000 });
    await button(page, 'Done').click();
    await expect(discoverMore(page)).toBeVisible();
  });
}

test('in a shop’s checkout the customer hears where the application goes on', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(phone, { last_four_ssn: '0002' });
  await app.open();
  await signIn(page);
  await openGallery(app, 'CrossSell');
  await button(page, 'TAMLO_ECOM').click();
  await takeUpOffer(page);
  await apply(page);
  await expect(heading(page, 'We need a little more from you')).toBeVisible({ timeout: 30_000 });
  await button(page, 'Done').click();
  await expect(button(page, 'TAMLO_ECOM')).toBeVisible();
});

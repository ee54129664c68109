import type { Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { loseReply } from './support/loseReply.ts';
import type { StandIn } from './support/StandIn.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

test.slow();

const { phone } = demoCustomer('wallet only');

const field = (page: Page, label: string) => page.getByLabel(label).filter({ visible: true });

async function signIn(
  app: TestedApp,
  page: Page,
  standIn: StandIn,
  { phone, passcode } = demoCustomer('wallet only'),
) {
  await standIn.setFlags({ 'wallet-home-tab-enabled': true });
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
}

async function acceptOffer(page: Page) {
  await page.getByRole('button', { name: /^Checking/ }).click();
  await button(page, 'Open an account').click();
}

async function confirmAddress(page: Page) {
  await expect(heading(page, 'Do you still live here?')).toBeVisible();
  await expect(button(page, /^Home address/)).toContainText('218 Maple St');
  await button(page, 'Next').click();
}

/** The last four digits of the tax id say how the application ends. */
async function giveIdentity(page: Page, taxId: string) {
  await expect(heading(page, 'Next, let’s make sure it’s you')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(field(page, 'SSN or ITIN')).toHaveValue('');
  await field(page, 'SSN or ITIN').fill(taxId);
  await field(page, 'Date of birth (MM/DD/YYYY)').fill('01/31/1990');
  await button(page, 'Next').click();
  await expect(heading(page, 'Does everything look right?')).toBeVisible();
}

const submit = (page: Page) => button(page, 'Agree and submit').click();

async function isInAccount(page: Page) {
  await expect(heading(page, 'Your account is open')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByTestId('total-balance')).toBeVisible();
}

const sent = async (standIn: StandIn, command: string) =>
  (await standIn.requests())
    .map(({ body }) => body as { command_name?: string; last_name?: string } | undefined)
    .filter((body) => body?.command_name === command);

test('a customer who was denied stays signed in, answers all of it anew, and gets the account', async ({
  app,
  page,
  standIn,
}) => {
  await signIn(app, page, standIn);
  await acceptOffer(page);
  await confirmAddress(page);
  await giveIdentity(page, '123450001');
  await submit(page);
  await expect(heading(page, 'We can’t open your account right now')).toBeVisible();
  await button(page, 'Done').click();

  await acceptOffer(page);
  await expect(field(page, 'First name')).toHaveValue('Wendy');
  await button(page, 'Next').click();
  await expect(field(page, 'Email address')).toHaveValue('wendy.lim@example.com');
  await expect(button(page, /^Home address/)).toContainText('218 Maple St');
  await button(page, 'Next').click();
  await giveIdentity(page, '123454321');
  await submit(page);
  await isInAccount(page);
  expect(await sent(standIn, 'SUBMIT_APPLICATION')).toHaveLength(2);
});

test('who has closed the account can open another', async ({ app, page, standIn }) => {
  await signIn(app, page, standIn, demoCustomer('things have ended'));
  await acceptOffer(page);
  await confirmAddress(page);
  await giveIdentity(page, '123454321');
  await submit(page);
  await isInAccount(page);
});

test('what is corrected on the review counts, and neither a lost reply nor Back costs the account', async ({
  app,
  page,
  standIn,
}) => {
  await signIn(app, page, standIn);
  await acceptOffer(page);
  await confirmAddress(page);
  await giveIdentity(page, '123454321');
  await button(page, 'Back').click();
  await expect(field(page, 'SSN or ITIN')).toHaveValue('•••-••-4321');
  await button(page, 'Next').click();

  await field(page, 'Last name').fill('Lin');
  await loseReply(page, 'SUBMIT_APPLICATION');
  await submit(page);
  await page.getByTestId('wave-loader').waitFor();
  await page.evaluate(() => history.back());
  await isInAccount(page);
  expect(await sent(standIn, 'SUBMIT_APPLICATION')).toHaveLength(1);
  expect(await sent(standIn, 'UPDATE_PERSON_NAME')).toMatchObject([{ last_name: 'Lin' }]);
});

test('a customer without a usable address types one, and gives a detail once more', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(phone, {
    home_address: {
      address1: 'PO Box 12',
      city: 'Springdale',
      state: 'AR',
      postal_code: '72764',
      country_code: 'USA',
    },
  });
  await signIn(app, page, standIn);
  await acceptOffer(page);
  await expect(heading(page, 'Where do you live?')).toBeVisible({ timeout: 30_000 });
  await field(page, 'Street address').pressSequentially('maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).click();
  await button(page, 'Next').click();
  await button(page, 'Confirm').click();
  await giveIdentity(page, '123450005');
  await submit(page);
  await expect(heading(page, 'Check your date of birth')).toBeVisible({ timeout: 30_000 });
  await field(page, 'Date of birth').fill('02/28/1991');
  await button(page, 'Continue').click();
  await isInAccount(page);
});

test('who has to accept new terms of the bank hears so, and then gets the account', async ({
  app,
  page,
  standIn,
}) => {
  await signIn(app, page, standIn);
  await acceptOffer(page);
  await confirmAddress(page);
  await giveIdentity(page, '123450020');
  await submit(page);
  await expect(page.getByText('The bank’s terms have changed')).toBeVisible({ timeout: 30_000 });
  await button(page, 'OK').click();
  await submit(page);
  await isInAccount(page);
});

test('whoever has another account brings the two together before anything is sent', async ({
  app,
  page,
  standIn,
}) => {
  const other = demoCustomer('checking only');
  await standIn.changeProfile(other.phone, { last_name: 'Lim', dob: '1990-01-31' });
  await signIn(app, page, standIn);
  await acceptOffer(page);
  await confirmAddress(page);
  await giveIdentity(page, '123454321');
  await submit(page);
  await expect(page.getByTestId('account-recovery-confirm')).toBeVisible();
  expect(await sent(standIn, 'SUBMIT_APPLICATION')).toHaveLength(0);
  await page.goBack();
  await expect(heading(page, 'Does everything look right?')).toBeVisible();
});

import type { Page } from '@playwright/test';
import { BANKING_COMMAND, commandsSent } from './support/addMoney.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const CREATE = 'CREATE_RDC_DEPOSIT_ITEM';
const CONFIRM = 'CONFIRM_RDC_DEPOSIT';
const UPDATE = 'UPDATE_RDC_DEPOSIT';

const proceed = (page: Page) => page.getByRole('button', { name: 'Continue' });
const dialog = (page: Page) => page.getByRole('dialog');
const limits = (page: Page) => page.getByRole('button', { name: 'Deposit limits' });

/** Opens the photos of a check over this amount. */
async function typeCheck(page: Page, amount = '125.50') {
  // Keys typed through page.keyboard go to whatever has the focus and wait for no element, so the
  // deposit screen has to be there first or the digits are lost.
  await limits(page).waitFor();
  await page.keyboard.type(amount);
  await proceed(page).click();
}

/** Lets the test module take both photos, and hands them in. */
async function handIn(page: Page, photos: 'success' | 'fixable-error' = 'success') {
  // Without exact, a name matches any button that merely contains it.
  await page.getByRole('button', { name: photos, exact: true }).click();
  // Continue is pressed only after the back is reported as taken, the second of the two photos.
  await dialog(page)
    .getByRole('button', { name: /^Back: photo taken/ })
    .waitFor();
  await dialog(page).getByRole('button', { name: 'Continue' }).click();
  // The double click is on purpose. The tests afterwards count one create command per check, so a
  // second press must not start another deposit.
  await page.getByRole('button', { name: 'Deposit', exact: true }).dblclick();
}

/** The checks in the account's activity, under review or done. */
async function depositsIn(page: Page) {
  // This leaves the current screen, so it must be called where the balance button shows. It
  // returns a locator and not a number, which lets toHaveCount wait for the list to fill.
  await page.getByRole('button', { name: /Total balance/ }).click();
  return page.getByTestId('spend-activity').getByRole('button', { name: /Check deposit/ });
}

/** The bank does what it is told by this command, but its replies don't arrive. */
const loseReplies = (page: Page, command: string) =>
  page.route(`**${BANKING_COMMAND}`, async (route) => {
    // Only the named command is spoiled. The question mark covers requests without a body, for
    // which postDataJSON gives null; they fall through like the other commands.
    if (route.request().postDataJSON()?.command_name !== command) return route.fallback();
    // The order matters: fetch lets the bank carry out the command, and abort then shows the page
    // a failed connection. Aborting first would mean that the bank never heard of it.
    await route.fetch();
    await route.abort();
  });

test.beforeEach(async ({ app, page, standIn }) => {
  // Changed before the app opens, so that the customer is already eligible when signing in.
  await standIn.changeBanking(demoCustomer('checking only').phone, {
    user: { is_paycheck_user: true },
  });
  await app.open();
  await signIn(page, 'checking only');
});

test('a check is deposited once, and the next one is another deposit', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Deposit checks');
  await limits(page).waitFor();
  await page.keyboard.type('5000.01');
  await expect(page.getByTestId('check-deposit-amount')).toContainText('more than you can deposit');
  await expect(proceed(page)).toBeDisabled();
  // Seven presses clear the seven characters of 5000.01. Any that stayed would stand in front of
  // the amount that typeCheck types next.
  for (let key = 0; key < 7; key += 1) await page.keyboard.press('Backspace');

  await typeCheck(page);
  await handIn(page);
  await expect(page.getByRole('heading', { name: 'Your check is on its way' })).toBeVisible();
  await expect(page.getByText(/Your \$125\.50 should arrive/)).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();

  await openMenuItem(page, 'Deposit checks');
  await typeCheck(page, '80');
  await handIn(page);
  await expect(page.getByText(/Your \$80\.00 should arrive/)).toBeVisible();
  // Two checks give two of each command, although the Deposit button was pressed twice for both.
  expect(await commandsSent(standIn, CREATE)).toHaveLength(2);
  expect(await commandsSent(standIn, CONFIRM)).toHaveLength(2);
});

test('better photos of a check take the place of the first ones', async ({ page, standIn }) => {
  await openMenuItem(page, 'Deposit checks');
  await typeCheck(page);
  await handIn(page, 'fixable-error');
  await expect(page.getByRole('heading', { name: 'We’re looking at your check' })).toBeVisible();
  await expect(page.getByText('The signature on the back is missing.')).toBeVisible();

  await page.getByRole('button', { name: 'Take new photos' }).click();
  // The same photos would only be refused again.
  await expect(dialog(page).getByRole('button', { name: 'Continue' })).toBeDisabled();
  await handIn(page);
  await expect(page.getByRole('heading', { name: 'Your check is on its way' })).toBeVisible();
  // The only confirmation comes from the second set of photos. Its batch must be the one that the
  // update names, which ties the new photos to the first item.
  const [confirmed] = await commandsSent(standIn, CONFIRM);
  expect(await commandsSent(standIn, CREATE)).toHaveLength(1);
  expect(await commandsSent(standIn, UPDATE)).toEqual([
    expect.objectContaining({ deposit_batch_id: confirmed?.deposit_batch_id, amount: 125.5 }),
  ]);
  await page.getByRole('button', { name: 'Done' }).click();
  // The replaced photos leave no second entry in the activity.
  await expect(await depositsIn(page)).toHaveCount(1);
});

test('whoever didn’t hear of a check finds out before depositing it again', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Failed to create check deposit/);
  await openMenuItem(page, 'Deposit checks');
  await typeCheck(page);
  // Set up after the amount is typed and for the confirmation alone, so the item is created as
  // usual and only the answer to its confirmation is missing.
  await loseReplies(page, CONFIRM);
  await handIn(page);
  const question = page.getByRole('heading', { name: 'We don’t know yet if your check' });
  await expect(question).toBeVisible({ timeout: 30_000 });

  // The bank keeps failing for this one, and takes another.
  const finish = page.getByRole('button', { name: 'Finish this deposit' });
  const another = page.getByRole('button', { name: 'Deposit a different check' });
  // Another check isn't offered at first. It becomes available only after an attempt to finish
  // this one has failed too.
  await expect(another).toHaveCount(0);
  await finish.click();
  await page.getByRole('button', { name: 'OK' }).click({ timeout: 30_000 });
  await another.click();
  // The route has to go before the second check, whose confirmation would otherwise lose its reply
  // as well.
  await page.unrouteAll();
  await typeCheck(page);
  await handIn(page);
  await page.getByRole('button', { name: 'Done' }).click();

  // A reload empties the page's memory, so the question can only come back if the open deposit is
  // known from elsewhere.
  await page.reload();
  await page.getByTestId('total-balance').waitFor();
  await openMenuItem(page, 'Deposit checks');
  await expect(question).toBeVisible();
  await finish.click();
  await expect(page.getByRole('heading', { name: 'Your check is on its way' })).toBeVisible();
  // One create command for each of the two checks: finishing the first one, even twice, adds none.
  expect(await commandsSent(standIn, CREATE)).toHaveLength(2);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(await depositsIn(page)).toHaveCount(2);
});

test('a check that the bank didn’t take keeps its photos and its batch for the next try', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Failed to create check deposit/);
  await openMenuItem(page, 'Deposit checks');
  await typeCheck(page);
  // Here the route answers by itself and the bank never sees the confirmation, unlike loseReplies,
  // where the bank acts and only the reply is missing.
  await page.route(`**${BANKING_COMMAND}`, (route) =>
    route.request().postDataJSON()?.command_name === CONFIRM
      ? route.fulfill({ status: 422, json: { type: 'NOT_NOW' } })
      : route.fallback(),
  );
  await handIn(page);
  await expect(dialog(page)).toContainText('Your check wasn’t deposited');
  await page.getByRole('button', { name: 'OK' }).click();

  await page.unrouteAll();
  await proceed(page).click();
  // No photo is taken again before this press, so the button is enabled only if the first photos
  // were kept.
  await dialog(page).getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Deposit', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Your check is on its way' })).toBeVisible();
  expect(await commandsSent(standIn, CREATE)).toHaveLength(1);
});

test('customers without the plus are told what unlocks it', async ({ page }) => {
  // The setup before each test made only the customer 'checking only' eligible, so this one still
  // lacks what the deposit needs.
  await signIn(page, 'sends money abroad');
  await openMenuItem(page, 'Deposit checks');
  await expect(page.getByRole('heading', { name: 'Deposit checks with a photo' })).toBeVisible();
  await page.getByRole('button', { name: 'Set up direct deposit' }).click();
  await expect(page.getByRole('heading', { name: 'Direct deposit' })).toBeVisible();
});

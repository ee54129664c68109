import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, commandsSent } from './support/addMoney.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const autosaveSwitch = (page: Page) => page.getByRole('switch', { name: 'Pay Autosave' });
const errorModal = (page: Page) =>
  page.getByRole('dialog').filter({ hasText: /went wrong|not sure that worked/ });

async function openSavings(page: Page) {
  await page.getByTestId('total-balance').click();
  await page.getByRole('tab', { name: 'Savings' }).click();
}

async function openSettings(page: Page, name: string | RegExp) {
  await openSavings(page);
  await button(page, name).click();
  await button(page, 'Settings').click();
  await page.getByTestId('save-pocket-settings').waitFor();
}

/** The back end says yes, but nothing comes of it. */
const acceptWithoutEffect = { method: 'POST', path: BANKING_COMMAND, status: 200, body: {} };

test('a goal gets a name that no other has, and is listed by it', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await openSettings(page, /Holiday/);
  await button(page, /^Name/).click();
  const field = page.getByLabel('Name of your goal');
  await expect(field).toHaveValue('Holiday');
  await expect(button(page, 'Continue')).toBeDisabled();
  for (const taken of ['HOLIDAY', ' new bike ', 'debit']) {
    await field.fill(taken);
    await expect(page.getByTestId('rename-pocket-input-tooltip')).toContainText('already use');
    await expect(button(page, 'Continue')).toBeDisabled();
  }

  await standIn.fail({ ...acceptWithoutEffect, times: 1 });
  await field.fill(' Trip to Lisbon ');
  await button(page, 'Continue').click();
  await errorModal(page).getByRole('button').first().click();
  await expect(field).toHaveValue(' Trip to Lisbon ');

  await button(page, 'Continue').click();
  await expect(page.getByText('Your goal has a new name')).toBeVisible();
  await expect(field).toBeHidden();
  const renames = await commandsSent(standIn, 'RENAME_POCKET');
  expect(renames.at(-1)).toMatchObject({
    pocket_name: 'Trip to Lisbon',
    pocket_icon_config: { icon: 'Vacation', color: 'colorB' },
  });
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Trip to Lisbon' })).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('goal-list-card')).toContainText('Trip to Lisbon');
});

test('a goal without an amount shows no progress, and is deleted once it is empty', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('everything');
  await standIn.changeBanking(phone, {
    pockets: [{ name: 'Guitar', type: 'Saving', goal_amount: 900 }],
  });
  await app.open();
  await signIn(page, 'everything');
  await openSavings(page);
  await button(page, /Guitar/).click();
  await expect(page.getByTestId('save-pocket-progress')).toContainText('$900.00 to go');
  expect(await accessibilityFaults(page)).toEqual([]);

  await button(page, 'Change goal').click();
  await button(page, 'Save without a goal amount').click();
  await expect(page.getByText('The goal amount is gone')).toBeVisible();
  await expect(button(page, 'Set a goal amount')).toBeVisible();

  await button(page, 'Settings').click();
  await button(page, 'Delete goal').click();
  await expect(page.getByText('no money moves')).toBeVisible();
  await page.getByTestId('delete-pocket-button').dblclick();
  await expect(page.getByText('Guitar was deleted')).toBeVisible();
  await expect(page.getByTestId('goal-list-card')).not.toContainText('Guitar');
  expect(await commandsSent(standIn, 'DELETE_POCKET')).toHaveLength(1);
});

test('paycheck autosave is turned on with an amount, which ticks off its task', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  const doneSteps = page.getByTestId(/^activation-checklist-circle-icon-/);
  await expect(doneSteps).toHaveCount(2);
  await button(page, 'Get started').click();
  await button(page, /Save from every paycheck/).click();
  await button(page, 'Choose an amount').click();
  await page.getByLabel('From each paycheck').fill('101');
  await expect(page.getByTestId('paycheck-autosave-amount-tooltip')).toContainText('100%');
  await expect(button(page, 'Continue')).toBeDisabled();
  await button(page, '5%').click();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Continue').click();

  await button(page, /^Close/).click();
  await expect(page.getByRole('dialog')).toContainText('Autosave isn’t on yet');
  await button(page, 'Go back').click();

  // It is asked for once more by itself.
  await standIn.fail({ ...acceptWithoutEffect, status: 500, times: 2 });
  await button(page, 'Turn on autosave').click();
  await errorModal(page).getByRole('button').first().click();
  await button(page, 'Turn on autosave').dblclick();
  await expect(page.getByText('Pay Autosave is on')).toBeVisible();
  const commands = await commandsSent(standIn, 'SET_UP_PAY_AUTOSAVE');
  expect(commands).toHaveLength(3);
  expect(commands.at(-1)).toMatchObject({ amount_type: 'PERCENTAGE', amount: 5 });

  await expect(doneSteps).toHaveCount(3);
});

test('paused autosave stays paused, and a switch that the bank didn’t follow goes back', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await openSettings(page, /Pay Autosave/);
  await expect(page.getByText('$10 of each paycheck')).toBeVisible();

  for (const status of [500, 200]) {
    await standIn.fail({ ...acceptWithoutEffect, status, times: 1 });
    await autosaveSwitch(page).click();
    await errorModal(page).getByRole('button').first().click();
    await expect(autosaveSwitch(page)).toBeChecked();
    await expect(page.getByText('Pay Autosave is paused')).toBeHidden();
  }

  await autosaveSwitch(page).click();
  await expect(page.getByText('Pay Autosave is paused')).toBeVisible();
  await page.reload();
  await openSettings(page, /Pay Autosave/);
  await expect(autosaveSwitch(page)).not.toBeChecked();
});

test('round-ups that can’t be loaded aren’t nothing', async ({ app, page, standIn }) => {
  await standIn.fail({ path: '/zarrow/banking/users/:id/round-ups', status: 500, body: {} });
  await app.open();
  await signIn(page, 'everything');
  await openSavings(page);
  await button(page, /Evie’s Savings/).click();
  await expect(page.getByText('We couldn’t load your round-ups')).toBeVisible();
  await expect(page.getByText('$0.00')).toHaveCount(0);
  await tryAgain(standIn, button(page, 'Try again'));
  await button(page, /^Saved so far \$/).click();
  await expect(page.getByTestId('round-ups-total')).toContainText('$');
  await expect(page.getByTestId('round-ups-activity')).toContainText('Round-up');
});

test('who leaves shared savings doesn’t have them anymore', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await openSettings(page, /Theo’s Savings/);
  await page.getByRole('button', { name: 'Leave: Evie' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Leave' }).click();
  await expect(page.getByText('You left Theo’s Savings')).toBeVisible();
  await expect(page.getByTestId('pocket-list-card')).not.toContainText('Theo');
});

test('savings that pay a loan stay until something else does', async ({ app, page, standIn }) => {
  await standIn.changeBanking(demoCustomer('everything').phone, {
    pockets: [{ name: 'Guitar', type: 'Saving' }],
  });
  await app.open();
  await signIn(page, 'everything');
  for (const [loan, isOn, payer] of [
    ['Trailhead Cycles', false, 'Guitar'],
    ['Hearth & Loom', true, 'Theo’s Savings'],
  ] as const) {
    await page.getByTestId('loans-card-balance').click();
    await button(page, new RegExp(`^${loan}`)).click();
    await button(page, isOn ? /^Autopay on/ : 'Autopay off').click();
    await button(page, /^Pay from: /).click();
    await page.getByRole('radio', { name: payer }).click();
    if (!isOn) await page.getByRole('switch', { name: 'Autopay' }).click();
    await expect(button(page, new RegExp(`^Autopay on, .*${payer}`))).toBeVisible();
    await app.open();
  }
  await openSettings(page, /Guitar/);
  await button(page, 'Delete goal').click();
  await expect(page.getByText(/^Guitar pays at least one of your loans/)).toBeVisible();
  await expect(page.getByTestId('delete-pocket-button')).toHaveCount(0);

  await app.open();
  await openSettings(page, /Theo’s Savings/);
  await page.getByRole('button', { name: 'Leave: Evie' }).click();
  const refusal = page.getByRole('dialog', { name: 'Change your autopay first' });
  await refusal.getByRole('button', { name: 'OK' }).click();
  await expect(refusal).toHaveCount(0);
  await expect(page.getByTestId('save-pocket-settings')).toBeVisible();
});

test('a goal that still holds money leads to where that is moved out', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await openSavings(page);
  await button(page, /Holiday/).click();
  await button(page, 'Settings').click();
  await button(page, 'Delete goal').click();
  await expect(page.getByText('It still holds $640.50')).toBeVisible();
  await expect(button(page, 'Add money')).toHaveCount(0);
  await button(page, 'Transfer money').click();
  await expect(page.getByText('From Holiday')).toBeVisible();
});

test('a goal that was deleted on another device is gone from the page that stayed in view', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await openSavings(page);
  await button(page, /Holiday/).click();
  await button(page, 'Add money').click();
  const destination = page.getByTestId('add-money-pocket');
  await expect(destination).toContainText('To Holiday');

  await page.route('**/banking/pockets?*', async (route) => {
    const reply = await route.fetch();
    const pockets: { name: string }[] = await reply.json();
    await route.fulfill({
      response: reply,
      json: pockets.filter(({ name }) => name !== 'Holiday'),
    });
  });
  await page.clock.install();
  await page.clock.fastForward(31_000);
  await page.evaluate(() => window.dispatchEvent(new Event('focus')));
  await expect(destination).toHaveText('Choose an account');
  await page.goBack();
  await expect(page.getByText('You don’t have this account anymore')).toBeVisible();
  await expect(button(page, 'Add money')).toBeHidden();
});

import type { Page } from '@playwright/test';
import { openMenuItem } from './support/openMenuItem.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const COMMANDS = '/zarrow/banking/command';

const amount = (page: Page) => page.getByLabel('Amount');
const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm' });
const notice = (page: Page) => page.getByText('$25.00 moved to Holiday.').first();
const dialog = (page: Page) => page.getByRole('dialog').filter({ visible: true });

/** From checking, with $1,242.19, to the goal "Holiday", with $640.50. */
async function openTransfer(page: Page, standIn: StandIn) {
  const { phone } = demoCustomer('everything');
  await standIn.changeBanking(phone, {
    features: { show_new_transfers_experience: 'UNAVAILABLE' },
  });
  await signIn(page, 'everything');
  await openMenuItem(page, 'Transfer money');
  for (const [side, account] of [
    ['From', 'Checking'],
    ['To', 'Holiday'],
  ]) {
    await page.getByRole('button', { name: `${side}, Choose an account` }).click();
    await dialog(page)
      .getByRole('button', { name: new RegExp(`^${account} \\$`) })
      .click();
  }
}

async function transfersSent(standIn: StandIn) {
  const requests = await standIn.requests();
  return requests
    .map(({ body }) => body)
    .filter((body) => /TRANSFER_FUNDS/.test(JSON.stringify(body)));
}

test('money moves once, however often the button is pressed, and shows on both sides', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openTransfer(page, standIn);
  await amount(page).fill('25');
  await standIn.fail({ path: COMMANDS, delayMs: 500 });
  await confirm(page).dblclick();
  await expect(notice(page)).toBeVisible();
  expect(await transfersSent(standIn)).toEqual([
    {
      command_name: 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME',
      origin_pocket_id: expect.any(String),
      destination_pocket_id: expect.any(String),
      amount: 25,
    },
  ]);
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(page.getByRole('button', { name: /Total balance/ })).toContainText('$1,217.19');
  await page.getByRole('button', { name: /Total balance/ }).click();
  const newRow = page.getByTestId('spend-activity').getByRole('button', { name: /\$25\.00/ });
  await expect(newRow).toContainText('Holiday');
  await newRow.click();
  await expect(page.getByTestId('transaction-details')).toContainText(
    /\$25\.00.*FromChecking.*ToHoliday.*Transfer between your accounts/,
  );
});

test('a transfer that is refused leaves the money where it was and says so', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openTransfer(page, standIn);
  await amount(page).fill('1242.20');
  await expect(page.getByTestId('transfer-amount-tooltip')).toContainText('more than this account');
  await expect(confirm(page)).toBeDisabled();

  await amount(page).fill('25.06');
  await confirm(page).click();
  await expect(dialog(page)).toContainText('Your money hasn’t moved.');
  await dialog(page).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'From, Checking, $1,242.19' })).toBeVisible();
  expect(await transfersSent(standIn)).toHaveLength(1);
});

test('when the reply is lost, the app looks what became of the transfer', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openTransfer(page, standIn);
  await amount(page).fill('25');
  await standIn.fail({ path: COMMANDS, status: 503, body: {}, times: 1 });
  await confirm(page).click();
  await expect(page.getByRole('heading', { name: 'Checking your transfer' })).toBeVisible();
  await expect(dialog(page)).toContainText('We can’t see your transfer yet', { timeout: 20_000 });
  await dialog(page).getByRole('button', { name: 'OK' }).click();

  // By now it can't arrive any more.
  await standIn.moveClock({ advanceMs: 6 * 60_000 });

  await standIn.fail({ path: COMMANDS, loseReply: true, times: 1 });
  await confirm(page).click();
  await expect(notice(page)).toBeVisible({ timeout: 20_000 });
  expect(await transfersSent(standIn)).toHaveLength(2);
});

test('a card can pay on a page that a link has opened', async ({ app, page, standIn }) => {
  await standIn.changeBanking(demoCustomer('everything').phone, {
    features: { show_new_transfers_experience: 'UNAVAILABLE' },
  });
  await app.open();
  await signIn(page, 'everything');
  await app.open('/link/banking/transfer');
  await page.getByRole('button', { name: 'From, Choose an account' }).click();
  await dialog(page)
    .getByRole('button', { name: /^Debit cards/ })
    .click();
  await dialog(page)
    .getByRole('button', { name: /^Fairway debit card/ })
    .click();
  await page.getByRole('button', { name: 'To, Choose an account' }).click();
  await dialog(page)
    .getByRole('button', { name: /^Checking \$/ })
    .click();
  await amount(page).fill('25');
  await confirm(page).click();
  await expect(page.getByText('$25.00 added to Checking.').first()).toBeVisible();
});

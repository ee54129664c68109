import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, commandsSent } from './support/addMoney.ts';
import { openCard } from './support/openCard.ts';
import { openOtherDevice } from './support/openOtherDevice.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { acknowledge } from './support/transferMoney.ts';

/**
 * Taken from demoCustomer's parameter, so a situation added there is known here as well.
 */
type Situation = Parameters<typeof demoCustomer>[0];

const phoneOf = (who: Situation) => demoCustomer(who).phone;

const toggle = (page: Page, name: string) =>
  page.getByRole('switch', { name }).filter({ visible: true });
/**
 * The exact name matters for “Pay”: it must match the button without an amount, and not “Pay
 * $25.00”.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const toast = (page: Page) => page.getByTestId('global-toast-header').first();
/**
 * The key is the end of the item's test id, such as “credit-line” for
 * “profile-menu-item-credit-line”.
 */
const item = (page: Page, key: string) =>
  page.getByTestId(`profile-menu-item-${key}`).filter({ visible: true });

async function openSettings(app: TestedApp, page: Page, who: Situation) {
  await app.open();
  await signIn(page, who);
  await page.getByTestId('profile-tab').click();
  await item(page, 'banking-settings').click();
}

/** Hands the running app a link, as the system does when one is tapped elsewhere. */
const receive = (page: Page, path: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example/${path}`,
  );

test('savings backup, overdraft and advances are switched, and stay as they were set', async ({
  app,
  page,
  standIn,
}) => {
  await openSettings(app, page, 'everything');
  await item(page, 'savings-backup').click();
  await toggle(page, 'Savings Backup').click();
  await expect(page.getByText('Savings Backup is on')).toBeVisible();
  // Measured while the message shows. Its top must lie below the button's lower edge: with a
  // button at 10 that is 40 high, the message has to start beyond 50. A message without a box
  // fails the comparison too.
  const message = await page.getByTestId('global-toast-toast').boundingBox();
  const back = await button(page, 'Back').boundingBox();
  expect(message?.y, 'the message leaves the way back free').toBeGreaterThan(
    (back?.y ?? 0) + (back?.height ?? 0),
  );
  await toggle(page, 'Fee-Free Overdraft').click();
  await expect(page.getByText('Fee-Free Overdraft is on')).toBeVisible();

  // This customer starts opted in, so the first press asks a question. “Stay in” must leave the
  // switch on, and only the second round opts out.
  await toggle(page, 'Tamlo Advance Overdraft').click();
  await button(page, 'Stay in').click();
  await expect(toggle(page, 'Tamlo Advance Overdraft')).toBeChecked();
  await toggle(page, 'Tamlo Advance Overdraft').click();
  await button(page, 'Opt out').click();
  await expect(page.getByText("You've opted out of Tamlo Advance")).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);

  // Drops what the page held in memory, so the switches below show what was really stored.
  await page.reload();
  // The link is posted as a message, and one that is sent before the app listens would be lost.
  await page.getByTestId('total-balance').waitFor();
  await receive(page, 'link/banking/savings-backup');
  await expect(toggle(page, 'Fee-Free Overdraft')).toBeChecked();
  await expect(toggle(page, 'Savings Backup')).toBeChecked();
  await expect(toggle(page, 'Tamlo Advance Overdraft')).not.toBeChecked();
  // Counted after the reload, so it also shows that reading the setting back doesn't send the
  // command again.
  expect(await commandsSent(standIn, 'ENABLE_CARD_OVERDRAFT')).toHaveLength(1);
  // The link has put the page over home.
  await button(page, 'Back').click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('a protection that can’t be changed stays as it is, and the customer hears why once', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Failed to disable savings backup/);
  const phone = phoneOf('everything');
  // The hold is what forbids switching the backup off. The switch must therefore be on again once
  // the message is closed.
  await standIn.changeBanking(phone, {
    user: { is_savings_backup_enabled: true },
    protections: { hasBackupHold: true },
  });
  await openSettings(app, page, 'everything');
  await item(page, 'savings-backup').click();
  await toggle(page, 'Savings Backup').click();
  await acknowledge(page, 'Savings Backup is in use');
  await expect(toggle(page, 'Savings Backup')).toBeChecked();

  await standIn.fail({ path: BANKING_COMMAND, status: 422, body: {}, times: 1 });
  await toggle(page, 'Fee-Free Overdraft').click();
  await acknowledge(page, 'Something went wrong');
  // A second dialog beneath the first would show up here, after the first has been acknowledged.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(toggle(page, 'Fee-Free Overdraft')).not.toBeChecked();

  // A value this high leaves the outcome open: the app can tell neither success nor failure, so it
  // says that it isn't sure and must not claim that the overdraft is on.
  await standIn.changeBanking(phone, { protections: { readsUntilShown: 100 } });
  await toggle(page, 'Fee-Free Overdraft').click();
  await acknowledge(page, 'We’re not sure that worked');
  await expect(page.getByText('Fee-Free Overdraft is on')).toHaveCount(0);
  await standIn.changeBanking(phone, { protections: { readsUntilShown: 0 } });
});

test('who hasn’t unlocked the overdraft can take part in advances, and learns how to get it', async ({
  app,
  page,
  standIn,
}) => {
  const codes = { CASH_ADVANCE: 'FEATURE_AVAILABLE' };
  await standIn.changeBanking(phoneOf('checking only'), { codes });
  await openSettings(app, page, 'checking only');
  await expect(page.getByTestId('PlusTracker')).toContainText('$0 of $500');
  // The tracker above has been seen by now, so the item is really left out and not just late.
  await expect(item(page, 'overdraft')).toHaveCount(0);
  await item(page, 'savings-backup').click();
  await toggle(page, 'Tamlo Advance Overdraft').click();
  await expect(page.getByText("You've opted in to Tamlo Advance")).toBeVisible();
  await expect(toggle(page, 'Tamlo Advance Overdraft')).toBeChecked();
  await expect(toggle(page, 'Fee-Free Overdraft')).toHaveCount(0);
  await page.getByRole('button', { name: /Available with Plus/ }).click();
  await expect(page.getByText('Get $500 in direct deposits')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Set up direct deposit').click();
  await expect(button(page, 'Find your employer')).toBeVisible();
});

test('a credit line is paid back once, from what checking holds', async ({
  app,
  page,
  standIn,
}) => {
  // $1,500 is owed and $25 is due. Checking can't cover the first, so that choice ends in a
  // disabled button, while the minimum can be paid.
  await standIn.changeBanking(phoneOf('everything'), {
    creditLine: {
      limit: 2500,
      owed: 1500,
      due: { due_status: 'DUE', due_payment_amount: 25, due_payment_date: '2027-01-15' },
    },
  });
  await openSettings(app, page, 'everything');
  await item(page, 'credit-line').click();
  await button(page, 'Make a payment').click();
  await page.getByRole('radio', { name: /All you owe/ }).click();
  await expect(button(page, 'Pay $1,500.00')).toBeDisabled();
  await page.getByRole('radio', { name: /Minimum payment/ }).click();

  // The half second keeps the first command under way while the second click of the double click
  // comes. Both clicks must lead to a single transfer: 1,500 − 25 = 1,475 owed, not 1,450.
  await standIn.fail({ path: BANKING_COMMAND, delayMs: 500, times: 1 });
  await button(page, 'Pay $25.00').dblclick();
  await expect(toast(page)).toHaveText('You paid back $25.00');
  await expect(page.getByTestId('credit-line-owed')).toHaveText('$1,475.00');
  expect(await commandsSent(standIn, 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME')).toHaveLength(1);
});

// The same course twice: once the other device gets its reply, once the reply is lost after the
// payment was made.
for (const isReplyLost of [false, true]) {
  const how = isReplyLost ? 'and its reply got lost there' : 'while the sheet was open here';
  test(`a credit line’s payment that was made on another device ${how} isn’t made again`, async ({
    app,
    browser,
    page,
    standIn,
  }) => {
    app.expectError(/Failed to pay the credit line/);
    // 125 is the 25 that the other device pays plus the 100 that this one pays at the end, which
    // brings the debt to exactly 0.
    await standIn.changeBanking(phoneOf('everything'), {
      creditLine: {
        limit: 2500,
        owed: 125,
        due: { due_status: 'DUE', due_payment_amount: 25, due_payment_date: '2027-01-15' },
      },
    });
    // Ends when the sheet offers $25.00. Run on both devices before anything is paid, it leaves
    // each of them believing that 125 is owed.
    const openSheet = async (device: Page) => {
      await device.getByTestId('profile-tab').click();
      await item(device, 'banking-settings').click();
      await item(device, 'credit-line').click();
      await button(device, 'Make a payment').click();
      await expect(button(device, 'Pay $25.00')).toBeEnabled();
    };
    await app.open();
    await signIn(page, 'everything');
    const other = await openOtherDevice(browser, 'everything');
    await openSheet(page);
    await openSheet(other);

    // Set right before the other device pays and good for one command, so it strikes that payment
    // and not this page's.
    if (isReplyLost) await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
    await button(other, 'Pay $25.00').click();
    // Expected with a lost reply too: the other device has to find out for itself that its payment
    // went through.
    await expect(toast(other)).toHaveText('You paid back $25.00');
    await standIn.postLate();
    await button(page, 'Pay $25.00').click();
    const refusal = page.getByRole('dialog', { name: 'Your money hasn’t moved' });
    await expect(refusal).toContainText('What you owe has changed');
    await refusal.getByRole('button', { name: 'OK' }).click();

    const sheet = page.getByRole('dialog', { name: 'Make a payment' });
    await expect(sheet).toContainText('What you owe has changed');
    // The old choice is gone, so the button names no amount and can't be pressed until the
    // customer chooses anew.
    await expect(button(page, 'Pay')).toBeDisabled();
    // Still the other device's command alone: this page noticed the change before it sent one of
    // its own.
    expect(await commandsSent(standIn, 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME')).toHaveLength(1);
    await sheet.getByRole('radio', { name: /All you owe/ }).click();
    await button(page, 'Pay $100.00').click();
    await expect(page.getByTestId('credit-line-owed')).toHaveText('$0.00');
  });
}

test('round-ups are set where the debit card leads to', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await openCard(page);
  await page.getByTestId('round-ups-cell').click();
  // Round-ups are on for this customer at the start, so one press turns them off.
  await toggle(page, 'Round-ups to savings').click();
  await expect(page.getByText('Round-ups are off')).toBeVisible();
});

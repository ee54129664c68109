import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, clearAmount, commandsSent } from './support/addMoney.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { demoCustomer, enterCode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import {
  acknowledge,
  chooseDestination,
  sheet,
  sourcePocket,
  typeAmount,
} from './support/transferMoney.ts';

const BETWEEN_POCKETS = 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME';
const TO_BANK = 'DEBIT_POCKET_TO_LINKED_ACCOUNT_ONE_TIME';
const TO_CARD = 'POCKET_TO_DEBIT_CARD_START_SEND';
/** What the checking account holds at first. */
const BEFORE = '$1,242.19';

const balances = (page: Page) => page.getByRole('button', { name: /Total balance/ });
const external = (page: Page) => page.getByRole('tab', { name: 'External' });
const move = (page: Page) => page.getByRole('button', { name: /^Transfer \$/ });
const told = (page: Page, text: string) => page.getByText(text).first().waitFor();
const stepUp = (page: Page) => page.getByRole('dialog', { name: 'Confirm it’s you' });

async function pushToCard(page: Page, amount: string) {
  await typeAmount(page, amount);
  await external(page).click();
  await chooseDestination(page, /Fairway/, 'card');
  await move(page).click();
}

test.beforeEach(async ({ app, page }) => {
  app.expectError(/Unable to complete Transfer command/);
  await app.open();
  await signIn(page, 'everything');
});

test('money goes into savings once, and never more than there is', async ({ page, standIn }) => {
  await openMenuItem(page, 'Transfer money');
  await expect(sourcePocket(page)).toContainText(BEFORE);
  const place = await sourcePocket(page).boundingBox();
  const amount = page.getByTestId('transfer-money-amount');
  // A keyboard may have no point.
  await page.keyboard.type('12,50');
  await expect(amount).toContainText('$12.50');
  await clearAmount(page);
  await page.keyboard.type('1243');
  await expect(amount).toContainText('more than this account');
  expect(await sourcePocket(page).boundingBox()).toEqual(place);
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();

  await clearAmount(page);
  await typeAmount(page, '25');
  await chooseDestination(page, /Evie’s Savings/);
  expect(await accessibilityFaults(page)).toEqual([]);
  await standIn.fail({ path: BANKING_COMMAND, delayMs: 1000 });
  await move(page).dblclick();
  await page.keyboard.press('Enter');
  await told(page, '$25.00 moved to Evie’s Savings.');
  await page.goForward();
  await expect(balances(page)).toContainText(/\$1,217\.19.*\$3,915\.50/);
  expect(await commandsSent(standIn, BETWEEN_POCKETS)).toEqual([
    {
      command_name: BETWEEN_POCKETS,
      origin_pocket_id: expect.stringContaining('checking'),
      destination_pocket_id: expect.stringContaining('savings'),
      amount: 25,
    },
  ]);
  await balances(page).click();
  await expect(page.getByTestId('spend-activity')).toContainText(/Savings.*\$25\.00/);
});

test('who transfers what a purchase has just taken is told so, and sees what is left', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Transfer money');
  await typeAmount(page, '1000');
  await chooseDestination(page, /Evie’s Savings/);
  const purchase = { merchant: 'Harbor Hardware', amount: 900 };
  await standIn.changeBanking(demoCustomer('everything').phone, { purchase });
  await move(page).click();
  await acknowledge(page, 'doesn’t hold that much now');
  await expect(sourcePocket(page)).toContainText('$342.19');
  await expect(page.getByTestId('transfer-money-amount')).toContainText('more than this account');
});

test('only the account that the sheet shows as chosen gets money', async ({ page }) => {
  await openMenuItem(page, 'Transfer money');
  await typeAmount(page, '25');
  await chooseDestination(page, /Holiday/);
  // Closes the sheet alone.
  await page.goBack();
  await external(page).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(move(page)).toBeDisabled();
  await sheet(page).getByRole('button', { name: 'Close' }).click();

  await sourcePocket(page).click();
  await page.getByRole('radio', { name: /Holiday/ }).click();
  await chooseDestination(page, /Fairway/, 'card');
  await expect(move(page)).toBeEnabled();
  // A goal pays no bank.
  await expect(page.getByTestId('transfer-speed-bank')).toHaveCount(0);
  await sheet(page).getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab', { name: 'Internal' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('radio', { name: /Checking/ })).toBeVisible();
  await expect(page.getByRole('radio', { name: /Holiday/ })).toHaveCount(0);
  await expect(move(page)).toBeDisabled();
});

test('from a goal’s page, money that is taken from elsewhere goes into the goal', async ({
  page,
}) => {
  await balances(page).click();
  await page.getByRole('tab', { name: 'Savings' }).click();
  await page.getByRole('button', { name: /^Holiday/ }).click();
  await page.getByRole('button', { name: 'Transfer money' }).filter({ visible: true }).click();
  await expect(sourcePocket(page)).toContainText('Holiday');
  await sourcePocket(page).click();
  await page.getByRole('radio', { name: /Checking/ }).click();
  await expect(sourcePocket(page)).toContainText('Checking');
  await typeAmount(page, '25');
  await page.getByRole('button', { name: 'Continue' }).click();
  await move(page).click();
  await told(page, '$25.00 moved to Holiday.');
});

test('a transfer to a bank is refused, gets lost, loses its reply, and is made once', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Transfer money');
  await typeAmount(page, '40.06');
  await external(page).click();
  await chooseDestination(page, /Fairway/, 'bank');
  await move(page).click();
  await acknowledge(page, 'we stopped this transfer');

  await clearAmount(page);
  await typeAmount(page, '40');
  await chooseDestination(page, /Fairway/, 'bank');
  await standIn.fail({ path: BANKING_COMMAND, status: 503, body: {}, times: 1 });
  await move(page).click();
  await expect(sheet(page)).toContainText('we look at your account');
  await expect(sheet(page).getByRole('button', { name: /Larkfield/ })).toBeDisabled();
  await acknowledge(page, 'We can’t see your transfer yet');
  await expect(sourcePocket(page)).toContainText(BEFORE);

  // By now it can't arrive any more.
  await standIn.moveClock({ advanceMs: 6 * 60_000 });

  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await page.getByRole('button', { name: 'Continue' }).click();
  await move(page).click();
  await told(page, '$40.00 is on its way.');
  await expect(balances(page)).toContainText('$1,202.19');
  const sent = await commandsSent(standIn, TO_BANK);
  expect(sent).toHaveLength(3);
  expect(sent.at(-1)).toEqual({
    command_name: TO_BANK,
    pocket_id: expect.stringContaining('checking'),
    linked_account_id: expect.any(String),
    amount: 40,
  });
});

test('a push to a card shows its fee, and keeps its key only for the same try', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Transfer money');
  await pushToCard(page, '40.07');
  await acknowledge(page, 'That took too long');
  await expect(sourcePocket(page)).toContainText(BEFORE);

  await clearAmount(page);
  await typeAmount(page, '40');
  await chooseDestination(page, /Fairway/, 'card');
  await expect(sheet(page)).toContainText('With the $0.80 fee, $40.80 leaves your account.');
  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await move(page).click();
  await told(page, '$40.00 sent to Fairway debit card 4417.');
  await expect(balances(page)).toContainText('$1,201.39');
  const pushes = await commandsSent(standIn, TO_CARD);
  const keysOf = (amount: number) =>
    pushes.filter((push) => push?.amount === amount).map((push) => push?.idempotency_key);
  // Browsers ask again by themselves where a server says that it took too long.
  expect(new Set(keysOf(40.07)).size).toBe(1);
  expect(keysOf(40)).toEqual([keysOf(40)[1], expect.any(String)]);
  expect(keysOf(40)).not.toContain(keysOf(40.07)[0]);
});

test('a push that needs a code is sent with the right one, also when the reply is lost', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Transfer money');
  await pushToCard(page, '40.08');
  await expect(stepUp(page)).toContainText('To send $40.08 to your card ending in 4417');
  await expect(page.getByRole('button', { name: 'OK' })).toHaveCount(0);
  // The sheet that closes meanwhile leaves the focus where the code is typed.
  await expect(sheet(page)).toHaveCount(1);
  await expect(page.getByLabel('Code, digit 1 of 6')).toBeFocused();
  await page.keyboard.type('111111');
  await expect(stepUp(page)).toContainText('That code isn’t right.');
  expect(await accessibilityFaults(page)).toEqual([]);
  await stepUp(page).getByText('Send a new one').click();
  await told(page, 'New code sent');

  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await enterCode(page);
  await told(page, '$40.08 sent to Fairway debit card 4417.');
  await expect(balances(page)).toContainText('$1,201.31');
  expect(await commandsSent(standIn, TO_CARD)).toHaveLength(1);
});

test('a push whose code is never given sends nothing, and can be started again', async ({
  page,
}) => {
  await openMenuItem(page, 'Transfer money');
  await pushToCard(page, '40.08');
  await stepUp(page).getByRole('button', { name: 'Cancel this transfer' }).click();
  await told(page, 'Transfer canceled');

  await page.getByRole('button', { name: 'Continue' }).click();
  await move(page).click();
  for (const code of ['111111', '222222']) {
    await enterCode(page, code);
    await expect(page.getByLabel('Code, digit 6 of 6')).toBeEmpty();
    await expect(stepUp(page)).toContainText('That code isn’t right.');
  }
  await enterCode(page, '333333');
  await acknowledge(page, 'We stopped this transfer');
  await expect(sourcePocket(page)).toContainText(BEFORE);
});

test('a double press opens one screen, and a screen opened anew doesn’t repeat what is under way', async ({
  page,
  standIn,
}) => {
  const open = page.getByTestId('money-movement-action-button-move-money');
  const moveToHoliday = async () => {
    await typeAmount(page, '25');
    await chooseDestination(page, /Holiday/);
    await move(page).click();
  };
  await open.dblclick();
  await sourcePocket(page).waitFor();
  await expect(page.getByTestId('transfer-money-screen')).toHaveCount(1);
  const { promise: isLetThrough, resolve: letThrough } = Promise.withResolvers<void>();
  await page.route(`**${BANKING_COMMAND}`, async (route) => {
    await isLetThrough;
    await route.continue();
  });
  await moveToHoliday();

  // Nobody can go back while it pays, but a link may still lead elsewhere.
  await page.evaluate(() =>
    window.postMessage({ link: 'https://link.tamlo.example/link/home' }, window.location.origin),
  );
  await open.click();
  await moveToHoliday();
  await acknowledge(page, 'This transfer is already being made');
  letThrough();
  await expect(sourcePocket(page)).toContainText('$1,217.19');
  expect(await commandsSent(standIn, BETWEEN_POCKETS)).toHaveLength(1);
});

for (const ending of ['made', 'refused']) {
  test(`a transfer that is ${ending} while a link shows another page closes its sheet unseen`, async ({
    page,
    standIn,
  }) => {
    await openMenuItem(page, 'Transfer money');
    await typeAmount(page, '25');
    await chooseDestination(page, /Holiday/);
    const status = ending === 'refused' ? 400 : undefined;
    await standIn.fail({ path: BANKING_COMMAND, delayMs: 2000, status, times: 1 });
    await move(page).click();
    const link = 'https://link.tamlo.example/link/profile/details';
    await page.evaluate((address) => window.postMessage({ link: address }, '*'), link);
    await page.getByRole('heading', { name: 'Personal details' }).waitFor();
    await expect(sheet(page)).toHaveCount(0);
    if (ending === 'refused') await acknowledge(page, 'Your money hasn’t moved');
    await expect(page.locator('[aria-modal]')).toHaveCount(0);

    await page.goBack();
    if (ending === 'made') return balances(page).waitFor();
    await page.getByRole('button', { name: 'Continue' }).click();
    await move(page).click();
    await told(page, '$25.00 moved to Holiday.');
  });
}

test('cards and banks that can’t be loaded aren’t taken for none', async ({ page, standIn }) => {
  const lists = ['/zarrow/banking/wallet-devices/sources', '/zarrow/banking/linked-accounts'];
  for (const path of lists) await standIn.fail({ path, status: 404, body: {} });
  await page.reload();
  await openMenuItem(page, 'Transfer money');
  await typeAmount(page, '25');
  await external(page).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(sheet(page)).toContainText(/load your debit cards.*load your bank accounts/);
  await standIn.endFaults();
  await sheet(page)
    .getByRole('button', { name: /bank accounts/ })
    .click();
  await page.getByTestId('transfer-speed-bank').click();
  await expect(page.getByRole('radio', { name: /Fairway/ })).toBeEnabled();
});

test('who has nothing to move is led to adding money, and finds the amount again', async ({
  page,
}) => {
  await signIn(page, 'invests without money');
  await openMenuItem(page, 'Transfer money');
  await typeAmount(page, '10');
  const amount = page.getByTestId('transfer-money-amount');
  await expect(amount).toContainText('There’s no money in Checking right now');
  await page.getByRole('button', { name: 'Add money' }).filter({ visible: true }).click();
  await expect(page.getByTestId('add-money-pocket')).toContainText('To Checking');
  await page.goBack();
  await expect(amount).toContainText('$10');
});

test('a way out that is out of service says so, and the other stays open', async ({
  page,
  standIn,
}) => {
  const codes = {
    MOVE_MONEY_POCKET_TO_POCKET: 'VENDOR_OUTAGE',
    MOVE_MONEY_DEBIT_OCT: 'VENDOR_OUTAGE',
  };
  await standIn.changeBanking(demoCustomer('everything').phone, { codes });
  await page.reload();
  await openMenuItem(page, 'Transfer money');
  await typeAmount(page, '25');
  await page.getByRole('tab', { name: 'Internal' }).click();
  await expect(page.getByTestId('transfer-money-amount')).toContainText('can’t move money between');
  await external(page).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('transfer-speed-card').click();
  await expect(page.getByRole('radio', { name: /Fairway.*Not available/ })).toBeDisabled();
});

for (const path of ['transfer-money', 'checkdeposit']) {
  test(`the smallest phones show every key of ${path}`, async ({ app, page }) => {
    await page.setViewportSize({ width: 375, height: 547 });
    await app.open();
    await signIn(page, 'everything');
    await app.open(`/link/banking/${path}`);
    for (const key of ['1', '0', 'Delete', 'Continue'])
      await expect(page.getByRole('button', { name: key, exact: true })).toBeInViewport({
        ratio: 1,
      });
  });
}

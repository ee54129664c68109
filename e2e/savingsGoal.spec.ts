import type { Page } from '@playwright/test';
import { addDays, format } from 'date-fns';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, clearAmount, commandsSent } from './support/addMoney.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { acknowledge, sheet } from './support/transferMoney.ts';

const ONCE = 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME';

const next = (page: Page) =>
  page.getByRole('button', { name: 'Continue' }).filter({ visible: true });
const nameField = (page: Page) => page.getByLabel('Name of your goal');
const amountKeys = (page: Page) => page.getByTestId('goal-transfer-keypad');

async function openSavings(page: Page) {
  await page.getByTestId('total-balance').click();
  await page.getByRole('tab', { name: 'Savings' }).click();
}

/** Goes from the savings to where the first money is chosen. */
async function describeGoal(page: Page, name: string) {
  await openSavings(page);
  await page.getByRole('button', { name: /Set a .*goal/i }).click();
  await nameField(page).fill(name);
  await next(page).click();
  await page.getByRole('button', { name: 'Car icon' }).click();
  await page.getByRole('button', { name: 'Purple' }).click();
  await next(page).click();
  await page.getByLabel('Goal amount').fill('500');
  await next(page).click();
  await expect(page.getByRole('heading', { name: `First amount for ${name}` })).toBeFocused();
  await amountKeys(page).waitFor();
}

async function typeAmount(page: Page, amount: string) {
  for (const key of amount) await page.getByTestId(`goal-transfer-keypad-${key}`).click();
  await next(page).click();
}

async function choose(page: Page, cell: 'frequency' | 'from', name: string | RegExp) {
  await page.getByTestId(`goal-transfer-${cell}`).click();
  await page.getByRole('radio', { name }).click();
}

const save = (page: Page, amount: string) =>
  sheet(page).getByRole('button', { name: `Save ${amount}` });

/** She has others already. */
async function celebrate(page: Page) {
  const celebration = page.getByRole('dialog', { name: 'Your goal is set' });
  await celebration.getByRole('button', { name: 'Done' }).click();
  await celebration.waitFor({ state: 'hidden' });
}

test.beforeEach(async ({ app, page }) => {
  app.expectError(/Unable to complete fund goal transfer command|Unable to create pocket/);
  await app.open();
  await signIn(page, 'everything');
});

test('a goal is made with its first money, and its name is taken then', async ({
  page,
  standIn,
}) => {
  await describeGoal(page, ' Car fund ');
  await typeAmount(page, '50');
  await choose(page, 'from', /Evie’s Savings/);
  expect(await accessibilityFaults(page)).toEqual([]);
  await save(page, '$50.00').dblclick();

  await celebrate(page);
  await expect(page.getByRole('heading', { name: 'Car fund' })).toBeVisible();
  await expect(page.getByText('of $500')).toBeVisible();
  const [goal, ...others] = await commandsSent(standIn, 'CREATE_POCKET');
  expect([goal, others]).toEqual([
    {
      command_name: 'CREATE_POCKET',
      pocket_name: 'Car fund',
      type: 'Saving',
      pocket_icon_config: { icon: 'Car', color: 'colorE' },
    },
    [],
  ]);
  expect(await commandsSent(standIn, 'UPDATE_POCKET_GOAL')).toMatchObject([{ goal_amount: 500 }]);
  expect(await commandsSent(standIn, ONCE)).toMatchObject([
    { amount: 50, origin_pocket_id: expect.stringContaining('savings') },
  ]);

  // Back leads to the savings, not to the pages that described the goal.
  await page.goBack();
  await page.getByRole('button', { name: /Set a .*goal/i }).click();
  const underName = page.getByTestId('goal-name-input-tooltip');
  await nameField(page).fill('CAR FUND ');
  await expect(underName).toContainText('You already use this name');
  await expect(next(page)).toBeDisabled();
  await nameField(page).fill('   ');
  await expect(underName).toContainText('Enter a name');
  await nameField(page).fill('Car funds');
  await expect(next(page)).toBeEnabled();
});

test('a goal whose reply got lost, and whose money was refused, is there once', async ({
  page,
  standIn,
}) => {
  await describeGoal(page, 'Car fund');
  await typeAmount(page, '50.06');
  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await save(page, '$50.06').click();
  await acknowledge(page, 'we stopped this transfer');

  await clearAmount(page);
  await typeAmount(page, '50');
  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await save(page, '$50.00').click();
  await celebrate(page);
  await expect(page.getByText('of $500')).toBeVisible();
  expect(await commandsSent(standIn, 'CREATE_POCKET')).toHaveLength(1);
  expect((await commandsSent(standIn, ONCE)).map((sent) => sent?.amount)).toEqual([50.06, 50]);
});

test('a goal that can’t be made moves no money, and can be tried again', async ({
  page,
  standIn,
}) => {
  await describeGoal(page, 'Car fund');
  // The page also asks what bank accounts hold.
  await standIn.fail({ path: BANKING_COMMAND, status: 422, body: {} });
  await page.getByRole('button', { name: 'Do this later' }).click();
  await acknowledge(page, 'We couldn’t set up your goal');
  await standIn.endFaults();
  await page.getByRole('button', { name: 'Do this later' }).click();
  await page.getByText('Car fund is ready').waitFor();
  await expect(page.getByText('of $500')).toBeVisible();
  expect(await commandsSent(standIn, ONCE)).toEqual([]);
});

test('a goal gets money from a bank every week, and says when it is reached', async ({
  page,
  standIn,
}) => {
  await openSavings(page);
  await page.getByRole('button', { name: /New bike/ }).click();
  await page.getByTestId('save-pocket-recurring-task').click();
  const bank = page.getByRole('radio', { name: /Fairway/ });
  const openBanks = async () => {
    await page.getByTestId('goal-transfer-from').click();
    await page.getByRole('button', { name: /A bank account/ }).click();
  };

  // What a bank account doesn't hold can't be taken once, but may be there later on.
  await typeAmount(page, '2400');
  await choose(page, 'frequency', 'Just once');
  await openBanks();
  await expect(bank).toBeDisabled();
  await expect(bank).toContainText('doesn’t hold that much');
  await sheet(page).getByRole('button', { name: 'Close' }).click();
  await expect(sheet(page)).toHaveCount(0);

  await clearAmount(page);
  await typeAmount(page, '100');
  await choose(page, 'frequency', 'Every week');
  await openBanks();
  await bank.click();
  const tomorrow = addDays(new Date(), 1);
  await page.getByTestId('goal-transfer-start-date').click();
  if (tomorrow.getDate() === 1) await page.getByRole('button', { name: 'Next month' }).click();
  await page.getByTestId(`recurring-calendar-${format(tomorrow, 'yyyy-MM-dd')}`).click();
  // $490 are missing.
  await expect(page.getByTestId('goal-reach-date')).toContainText(
    format(addDays(tomorrow, 28), 'MMM d, yyyy'),
  );
  expect(await accessibilityFaults(page)).toEqual([]);
  await sheet(page).getByRole('button', { name: 'Start saving' }).click();

  await page.getByText('Your recurring transfer is set up').first().waitFor();
  await expect(page.getByRole('button', { name: /Every week.*\$100\.00/ })).toBeVisible();
  await expect(page.getByRole('dialog').filter({ visible: true })).toHaveCount(0);
  const recurring = 'CREDIT_POCKET_FROM_LINKED_ACCOUNT_RECURRING';
  expect(await commandsSent(standIn, recurring)).toMatchObject([
    {
      amount: 100,
      frequency: 'WEEKLY',
      first_transfer_date: expect.stringContaining(format(tomorrow, 'yyyy-MM-dd')),
    },
  ]);
});

test('who lacks the newer way makes the goal first, and then puts money into it', async ({
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('everything');
  await standIn.changeBanking(phone, { features: { show_new_goals_experience: 'UNAVAILABLE' } });
  await page.reload();
  await openSavings(page);
  await page.getByRole('button', { name: /Set a .*goal/i }).click();
  await nameField(page).fill('Car fund');
  await next(page).click();
  await page.getByRole('button', { name: 'Create goal' }).click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('50');
  await expect(page.getByRole('button', { name: 'Do this later' })).toBeVisible();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await celebrate(page);
  await expect(page.getByRole('heading', { name: 'Car fund' })).toBeVisible();
  expect(await commandsSent(standIn, ONCE)).toMatchObject([{ amount: 50 }]);
});

async function payByCard(page: Page) {
  await page.getByTestId('goal-transfer-from').click();
  await page.getByRole('button', { name: /A debit card/ }).click();
  await page.getByRole('radio', { name: /Fairway/ }).click();
}

test('the part of an amount that a card gives shows in the goal’s activity', async ({ page }) => {
  await openSavings(page);
  await page.getByRole('button', { name: /New bike/ }).click();
  await page
    .getByRole('button', { name: /^Interest/ })
    .first()
    .waitFor();
  await page.getByTestId('save-pocket-recurring-task').click();
  await typeAmount(page, '50.05');
  await choose(page, 'frequency', 'Just once');
  await payByCard(page);
  await save(page, '$50.05').click();
  await page.getByRole('button', { name: /\$25\.02/ }).click();
  await expect(page.getByRole('button', { name: /^Fairway.*\+\$25\.02/ })).toBeVisible();
});

test('a new goal’s money comes from the card that was added for it', async ({ page, standIn }) => {
  await describeGoal(page, 'Car fund');
  await typeAmount(page, '50');
  await page.getByTestId('goal-transfer-from').click();
  await page.getByRole('button', { name: /A debit card/ }).click();
  await page.getByTestId('transfer-add-card').click();
  await page.getByLabel('Card number').fill('4242 4242 4242 4242');
  await page.getByLabel('Expires').fill('12/31');
  await page.getByLabel('Security code').fill('123');
  await page.getByRole('button', { name: 'Add card' }).click();
  await expect(page.getByTestId('goal-transfer-source')).toContainText('4242');
  const message = await page.getByTestId('global-toast-toast').boundingBox();
  const keys = await amountKeys(page).boundingBox();
  expect(
    (message?.y ?? 0) + (message?.height ?? 0),
    'the message leaves the keys free',
  ).toBeLessThan(keys?.y ?? 0);
  await next(page).click();
  await save(page, '$50.00').click();
  await celebrate(page);
  await expect(page.getByRole('heading', { name: 'Car fund' })).toBeVisible();
  expect(await commandsSent(standIn, 'DEBIT_CARD_TO_POCKET_START_SEND')).toMatchObject([
    { amount: 50 },
  ]);
  expect(await commandsSent(standIn, ONCE)).toEqual([]);
});

test('a card’s bank is asked before its money is in a new goal', async ({ page, standIn }) => {
  await describeGoal(page, 'Car fund');
  await typeAmount(page, '50.01');
  await payByCard(page);
  await save(page, '$50.01').click();
  const bankPage = page.frameLocator('[data-testid=checkout-3ds-page]');
  await bankPage.getByRole('button', { name: 'Confirm the payment' }).click();
  await celebrate(page);
  await expect(page.getByText('of $500')).toBeVisible();
  expect(await commandsSent(standIn, 'DEBIT_CARD_TO_POCKET_START_SEND')).toHaveLength(1);
});

import { readFile } from 'node:fs/promises';
import type { FrameLocator, Page } from '@playwright/test';
import { BANKING_COMMAND, chooseSourceOf, commandsSent } from './support/addMoney.ts';
import { appUrl, standInUrl } from './support/appUrl.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { PAYROLL_SCRIPT, playPayroll } from './support/playPayroll.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const { phone } = demoCustomer('checking only');
const DAY_IN_MS = 86_400_000;

const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
/** On the page that has all ways to direct deposit. */
const findEmployer = (page: Page) => button(page, 'Find your employer');
const firm = (page: Page) => page.frameLocator('iframe');

test('numbers are copied, and a firm that fails at first switches the pay', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeBanking(demoCustomer('everything').phone, {
    user: { is_direct_deposit_setup_completed: false, is_paycheck_user: false },
  });
  await app.open();
  await signIn(page, 'everything');
  const task = page.getByTestId('direct-deposit-task-cell');
  await task.click();
  const number = page.getByTestId('direct-deposit-manual-account-number');
  await number.click();
  await expect(page.getByText('Account number copied')).toBeVisible();
  await expect(number).toContainText(await copied(page));

  await standIn.fail({ path: BANKING_COMMAND, status: 500, body: {}, times: 1 });
  await findEmployer(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await button(page, 'OK').click();

  await findEmployer(page).click();
  await firm(page).getByRole('button', { name: 'Have payroll fail' }).click();
  await firm(page).getByRole('button', { name: 'Cancel' }).click();

  await findEmployer(page).click();
  await firm(page).getByRole('button', { name: 'Grovane' }).click();
  await firm(page).getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Direct deposit is set up')).toBeVisible();
  await expect(findEmployer(page)).toBeVisible();
  await page.getByTestId('close-nav-icon').filter({ visible: true }).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(task).toHaveCount(0);
});

test('the other firm opens once, and switches the pay after a second thought', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeBanking(phone, {
    features: { user_can_use_direct_deposit_v2: 'UNAVAILABLE' },
  });
  await app.open();
  await signIn(page, 'checking only');
  await openMenuItem(page, 'Direct deposit');
  await findEmployer(page).click();
  await standIn.fail({ path: BANKING_COMMAND, delayMs: 500, times: 1 });
  await button(page, 'Continue').dblclick();
  await firm(page).getByRole('button', { name: 'Cancel' }).click();
  expect(await commandsSent(standIn, 'CREATE_ATOMIC_ACCESS_TOKEN')).toHaveLength(1);

  await button(page, 'Continue').click();
  await firm(page).getByRole('button', { name: 'Grovane' }).click();
  await expect(page.getByText('Direct deposit is set up')).toBeVisible();
  await expect(findEmployer(page)).toBeVisible();
});

test('the firm’s own script switches the pay once it can be loaded', async ({ app, page }) => {
  await page.context().route(PAYROLL_SCRIPT, (route) => route.abort());
  await app.open('/', { partners: 'real' });
  app.expectError(/PINWHEEL_ERROR_EVENT|before it opened/);
  await signIn(page, 'checking only');
  await openMenuItem(page, 'Direct deposit');
  await findEmployer(page).click();
  await button(page, 'OK').click();

  await playPayroll(page.context());
  await findEmployer(page).click();
  const pages = firm(page).frameLocator('iframe');
  await pages.getByRole('button', { name: 'Grovane' }).click();
  await expect(pages.getByRole('heading', { name: 'All set' })).toBeVisible();
  const [, own] = page.frames();
  expect(own?.url(), 'without the token').toMatch(/\/pinwheel\.html$/);
  await pages.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Direct deposit is set up')).toBeVisible();
});

test('a link to the firm’s pages leads to the app, also where another site shows it', async ({
  app,
  page,
}) => {
  await playPayroll(page.context());
  const link = '/pinwheel.html#token=of-somebody-else';
  const leadsToApp = (shown: Page | FrameLocator) =>
    expect(shown.getByRole('button', { name: 'Sign in' }).first()).toBeVisible();
  await app.open(link);
  await leadsToApp(page);

  // Under the app's own address, the stand-in's site would count as the app.
  const site = new URL('/websites/www.grovane.example/checkout', standInUrl());
  site.hostname = '127.0.0.1';
  site.searchParams.set('app', new URL(link, appUrl()).href);
  await page.goto(site.href);
  await leadsToApp(page.frameLocator('iframe'));
});

test('the employer that was chosen pays, and a share of it is saved', async ({
  app,
  page,
  standIn,
}) => {
  const settings = { enabled: true, amount_type: 'PERCENTAGE', amount: 5 } as const;
  await standIn.changeBanking(phone, {
    pockets: [
      {
        name: 'Pay Autosave',
        type: 'PayAutosave',
        is_default: true,
        pay_autosave_settings: settings,
      },
    ],
  });
  await app.open();
  await signIn(page, 'checking only');
  await openMenuItem(page, 'Direct deposit');
  await findEmployer(page).click();
  await firm(page).getByRole('button', { name: 'Marlow Foods' }).click();
  await firm(page).getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Direct deposit is set up')).toBeVisible();

  await standIn.moveClock({ advanceMs: 7 * DAY_IN_MS });
  await app.open();
  const balances = button(page, /Total balance/);
  await expect(balances).toContainText(/Checking\$2,990\.19.*Savings\$3,342\.00/);
  await balances.click();
  await expect(button(page, /Marlow Foods.*\+\$1,840\.00/)).toBeVisible();
  await button(page, /Pay Autosave.*\$92\.00/).click();
  await expect(page.getByText('Saved from your paycheck')).toBeVisible();
});

test('the form for the employer has the customer’s name and numbers on it', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await openMenuItem(page, 'Direct deposit');
  await page.getByTestId('direct-deposit-manual-account-number').click();
  const number = await copied(page);
  await button(page, /^Get a filled-out form/).click();
  await expect(page.getByRole('img', { name: /^Direct deposit form for/ })).toBeVisible();

  const saving = page.waitForEvent('download');
  await button(page, 'Share or print').click();
  const file = await readFile(await (await saving).path(), 'latin1');
  expect(file).toMatch(/^%PDF/);
  expect(file).toContain('(Carlos Reyes)');
  expect(file).toContain(`(${number})`);
});

test('each pocket has numbers of its own', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await button(page, 'Add money').first().click();
  await chooseSourceOf(page, '25');
  await button(page, 'Other ways to add money').click();
  await button(page, 'Account and routing numbers').click();

  const numbers = button(page, /^Account number, \d/);
  await expect(numbers).toHaveCount(1);
  await numbers.click();
  const checking = await copied(page);
  await page.getByRole('button', { expanded: false }).last().click();
  await expect(numbers).toHaveCount(1);
  await expect(numbers).not.toContainText(checking);
  await numbers.click();
  await expect(numbers).toContainText(await copied(page));
});

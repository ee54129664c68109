import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND } from './support/addMoney.ts';
import { LISTS, openLinkedAccounts, rowEndingIn } from './support/linkedAccounts.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

test.use({ viewport: { width: 412, height: 915 } });

const DEVICE = '/halden/financial-devices/v1/devices/:id';

const press = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).last().click();

const removalsSent = async (standIn: StandIn) =>
  (await standIn.requests()).filter(
    ({ method, body }) =>
      method === 'DELETE' || /UNLINK_|REMOVE_WALLET/.test(JSON.stringify(body ?? '')),
  ).length;

test('a card goes only when the back end has removed it', async ({ app, page, standIn }) => {
  await app.open();
  await signIn(page, 'everything');
  await openLinkedAccounts(page);
  const card = rowEndingIn(page, '0862');

  await card.click();
  await expect(page.getByRole('dialog')).toContainText(
    'transfers, loan payments or your Tamlo wallet',
  );
  expect(await accessibilityFaults(page)).toEqual([]);
  await press(page, 'Cancel');
  expect(await removalsSent(standIn)).toBe(0);

  await standIn.fail({ path: BANKING_COMMAND, status: 500, body: {}, times: 1 });
  await card.click();
  await press(page, 'Continue');
  await expect(page.getByText('Check your linked accounts before you try again.')).toBeVisible();
  await press(page, 'OK');

  await standIn.fail({ path: BANKING_COMMAND, delayMs: 500, times: 1 });
  await card.click();
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await expect(page.getByText('Dunmore debit card ending in 0862 removed')).toBeVisible();
  await expect(card).toHaveCount(0);
  await expect(rowEndingIn(page, '4417')).toBeVisible();
  expect(await removalsSent(standIn)).toBe(2);
});

for (const { service, flags } of LISTS) {
  test.describe(`listed by ${service}`, () => {
    test.beforeEach(({ standIn }) => standIn.setFlags(flags));
    const isByDevice = flags['financial-devices-enablements'].length > 0;
    const failRemoval = (standIn: StandIn, fault: object) =>
      standIn.fail({
        path: isByDevice ? DEVICE : BANKING_COMMAND,
        times: 1,
        ...fault,
      });

    test('what backs the credit line or pays a loan stays', async ({ app, page, standIn }) => {
      await standIn.changeBanking(demoCustomer('everything').phone, { creditLineBackedBy: '0497' });
      await app.open();
      await signIn(page, 'everything');
      await openLinkedAccounts(page);
      for (const [lastFour, reason, button] of [
        ['0497', 'This account backs your credit line', 'Close'],
        ['6612', /^Fairway Bank.* pays at least one of your loans/, 'OK'],
      ] as const) {
        await rowEndingIn(page, lastFour).click();
        // A device's id doesn't tell what an account is tied to: there only the back end knows.
        if (isByDevice) await press(page, 'Continue');
        const refusal = isByDevice ? 'We can’t remove this account' : reason;
        await expect(page.getByText(refusal)).toBeVisible();
        await press(page, isByDevice ? 'OK' : button);
        await expect(page.getByRole('dialog')).toHaveCount(0);
        await expect(rowEndingIn(page, lastFour)).toBeVisible();
      }
      expect(await removalsSent(standIn)).toBe(isByDevice ? 2 : 0);
    });

    test('an account that the back end needs stays; a lost reply is looked up', async ({
      app,
      page,
      standIn,
    }) => {
      await app.open();
      await signIn(page, 'everything');
      await openLinkedAccounts(page);
      const account = rowEndingIn(page, '0497');

      await failRemoval(standIn, { status: 409, body: { type: 'PAYMENT_SOURCE_IN_USE' } });
      await account.click();
      await press(page, 'Continue');
      await expect(page.getByText('We can’t remove this account')).toBeVisible();
      await press(page, 'OK');

      await failRemoval(standIn, { loseReply: true });
      await account.click();
      await press(page, 'Continue');
      await expect(page.getByText('Account removed')).toBeVisible();
      await expect(account).toHaveCount(0);
      await expect(rowEndingIn(page, '6612')).toBeVisible();
    });
  });
}

test('what pays a debt by itself stays until something else does', async ({
  app,
  page,
  standIn,
}) => {
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true });
  await standIn.changePayLaterLoans(demoCustomer('everything').phone, [
    { name: 'Tablet', cents: 44_90, payments: 6, paid: 1, paidByCard: '7730' },
  ]);
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('credit-builder-card-balance').click();
  await button('Autopay on').click();
  await button(/^Pay from: /).click();
  await page.getByRole('radio', { name: /^Dunmore debit card/ }).click();
  await expect(button(/^Pay from: Dunmore debit card/)).toBeVisible();
  await app.open('/link/landing/home/credit-card');
  await button(/^Set up autopay/).click();
  await button(/^Pay from/).click();
  await page.getByRole('radio', { name: /^Dunmore Credit Union/ }).click();
  await button('Turn on autopay').click();
  await page.getByRole('dialog', { name: 'Autopay is on' }).getByRole('button').first().click();

  await app.open();
  await openLinkedAccounts(page);
  for (const [lastFour, paid] of [
    ['0862', 'pays your credit builder.'],
    ['0497', 'pays your credit card.'],
    ['7730', 'pays at least one of your loans.'],
  ] as const) {
    await rowEndingIn(page, lastFour).click();
    await expect(page.getByRole('dialog')).toContainText('Change your autopay first');
    await expect(page.getByRole('dialog')).toContainText(paid);
    await press(page, 'OK');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  expect(await removalsSent(standIn)).toBe(0);
});

test('the settings lead to the list, which can be asked for again', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await standIn.fail({ path: '/halden/financial-devices/*', status: 400, body: {} });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: /^Account settings/ }).click();
  await page.getByRole('button', { name: /^Linked accounts/ }).click();
  await expect(page.getByText('We couldn’t load your linked accounts')).toBeVisible();
  await tryAgain(standIn, page.getByRole('button', { name: 'Try again' }));
  await expect(rowEndingIn(page, '4417')).toBeVisible();
});

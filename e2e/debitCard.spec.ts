import type { Page } from '@playwright/test';
import { BANKING_COMMAND, commandsSent } from './support/addMoney.ts';
import { openCard } from './support/openCard.ts';
import { savePin } from './support/savePin.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
const errorModal = (page: Page) =>
  page.getByRole('dialog', { name: /Something went wrong|We’re not sure that worked/ });

const CARLOS = demoCustomer('checking only').phone;

async function orderNewCard(page: Page) {
  await button(page, 'Order new card').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Order new card' }).click();
}

test('a card turns over to its number, which can be copied, and hides it again', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await openCard(page);

  await toggle(page, 'Show card number').click();
  const number = page.frameLocator('[data-testid=card-web-view]');
  await expect(number.getByText('4000 1234 5678 5309')).toBeVisible();
  await number.getByRole('button', { name: 'Copy' }).click();
  await expect(page.getByText('Card number copied')).toBeVisible();

  await toggle(page, 'Show card number').click();
  await expect(page.getByTestId('card-web-view')).toHaveCount(0);
});

test('a frozen card stays so after a reload, and one that can’t be frozen says it isn’t', async ({
  app,
  page,
  standIn,
}) => {
  // Its PIN stays as it is too, while the one above is frozen.
  const onPhone = { last_four: '7731', type: 'VIRTUAL' } as const;
  await standIn.changeBanking(CARLOS, { cards: [onPhone, { last_four: '5309' }] });
  await app.open();
  await signIn(page, 'checking only');
  await openCard(page);

  await standIn.fail({ path: BANKING_COMMAND, status: 422, times: 1 });
  await toggle(page, 'Freeze card').click();
  await errorModal(page).getByRole('button').first().click();
  await expect(toggle(page, 'Freeze card')).not.toBeChecked();
  await expect(page.getByTestId('card-frozen-banner')).toHaveCount(0);

  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await toggle(page, 'Freeze card').click();
  await expect(page.getByTestId('card-frozen-banner')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.reload();
  await openCard(page);
  await expect(page.getByTestId('card-frozen-banner')).toBeVisible();
  await expect(page.getByTestId('tamlo-blue-card-frozen-status-tag')).toBeVisible();
  await button(page, 'Change PIN').press('Enter');
  await expect(page.getByRole('heading', { name: 'Your card is frozen' })).toBeFocused();
  await button(page, 'Back').click();

  await toggle(page, 'Freeze card').click();
  await expect(page.getByTestId('card-frozen-banner')).toHaveCount(0);
  await expect(page.getByTestId('tamlo-blue-squiggle-card-front-container')).toBeVisible();
});

test('a card and its settings that can’t be loaded are each asked for again', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: '/zarrow/banking/cards', status: 500 });
  await standIn.fail({ path: '/zarrow/banking/users/:userId/features', status: 500 });
  await app.open();
  await signIn(page, 'checking only');
  await openCard(page);
  const retry = (testID: string) => page.getByTestId(testID).getByRole('button');
  await page.getByTestId('card-details-failed').waitFor();
  await standIn.endFaults();
  await standIn.fail({ path: '/zarrow/banking/users/:userId/features', status: 500 });
  await retry('card-details-failed').click();
  await expect(page.getByText('Debit card ending in 5309')).toBeVisible();

  await tryAgain(standIn, retry('card-settings-failed'));
  await expect(button(page, 'Replace card')).toBeVisible();
});

test('a stolen card is closed and replaced once, and the new one pays by phone before it arrives', async ({
  app,
  page,
  standIn,
}) => {
  await app.open('/', { platform: 'android' });
  await signIn(page, 'checking only');
  await openCard(page);
  await button(page, 'Replace card').click();
  await button(page, /lost or stolen/).click();
  await expect(page.getByTestId('replace-card-address')).toContainText('218 Maple Street');

  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await orderNewCard(page);
  await expect(page.getByText('Your new card is ordered')).toBeVisible();
  await expect(page.getByText('New debit card ending in 8206')).toBeVisible();
  expect(await commandsSent(standIn, 'REPLACE_STOLEN_CARD')).toHaveLength(1);

  await button(page, 'Replace card').click();
  await expect(page.getByRole('heading', { name: 'Your new card is on its way' })).toBeVisible();
  await expect(page.getByText('Ordered', { exact: true })).toBeVisible();
  await button(page, 'Done').click();

  await button(page, 'Details').click();
  await page.getByTestId('card-tracker-add-wallet-button').click();
  const wallet = page.frameLocator('iframe[title="Add to your phone’s wallet"]');
  await expect(wallet.getByRole('heading')).toHaveText('Add your card ending in 8206');
  await wallet.getByRole('button', { name: 'Add card' }).click();
  await expect(page.getByText('Your card is in your phone’s wallet')).toBeVisible();
});

test('a card that is stolen on its way is closed, and another one is mailed', async ({
  app,
  page,
  standIn,
}) => {
  const newcomer = await standIn.createTestUser('DEBIT_ONLY');
  await app.open();
  await signIn(page, newcomer);
  await openCard(page);
  await button(page, 'Replace card').click();
  await button(page, 'Report a lost or stolen card').click();
  await button(page, /lost or stolen/).click();
  await orderNewCard(page);
  await expect(page.getByText('New debit card ending in 8206')).toBeVisible();
});

test('a newcomer pays by phone until the first card has come, and then chooses its PIN', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  const newcomer = await standIn.createTestUser('DEBIT_ONLY');
  await app.open('/', { platform: 'android' });
  await signIn(page, newcomer);
  await openCard(page);
  await page.getByTestId('card-details-add-wallet-button').click();
  const wallet = page.frameLocator('iframe[title="Add to your phone’s wallet"]');
  await wallet.getByRole('button', { name: 'Add card' }).click();
  await openCard(page);
  await expect(page.getByText('Your card is in Google Pay')).toBeVisible();
  await expect(page.getByTestId('card-details-add-wallet-button')).toHaveCount(0);

  await standIn.moveClock({ advanceMs: 8 * 24 * 60 * 60 * 1000 });
  await signIn(page, newcomer);
  await openCard(page);
  await expect(page.getByText('Do you have your new card?')).toBeVisible();
  await button(page, 'Activate new card').click();
  await page.getByLabel('Last four digits of your card number').fill('5309');
  await page.getByLabel(/^Expiration date/).fill('0929');
  await page.getByRole('button', { name: 'Activate', exact: true }).click();
  await savePin(page);
  await button(page, 'Remind me later').click();
  await openCard(page);
  await expect(page.getByText('Debit card ending in 5309')).toBeVisible();
  await expect(toggle(page, 'Freeze card')).not.toBeChecked();
});

test('whoever reports their new card keeps the one that works', async ({ app, page, standIn }) => {
  const shipment = { status: 'ARRIVED' } as const;
  await standIn.changeBanking(CARLOS, {
    cards: [{ last_four: '5309' }, { last_four: '2214', state: 'UNACTIVATED', shipment }],
  });
  await app.open();
  await signIn(page, 'checking only');
  await openCard(page);
  await button(page, 'Replace card').click();
  await expect(button(page, /lost or stolen/)).toHaveCount(2);
  await button(page, 'Back').click();

  await button(page, 'Details').click();
  await button(page, 'It’s lost or damaged').click();
  await button(page, /lost or stolen/).click();
  await button(page, 'Order new card').click();
  const question = page.getByRole('dialog', { name: /^Close the card ending in 2214/ });
  await question.getByRole('button', { name: 'Order new card' }).click();
  await expect(page.getByText('Your new card is ordered')).toBeVisible();
  await expect(page.getByText('Debit card ending in 5309')).toBeVisible();
  await expect(page.getByText('We’re making your new card')).toBeVisible();
});

test('whoever can’t be told yet how to report a card isn’t shown an empty page', async ({
  app,
  page,
  standIn,
}) => {
  const shipment = { status: 'ARRIVED' } as const;
  await standIn.changeBanking(CARLOS, { cards: [{ state: 'UNACTIVATED', shipment }] });
  await standIn.fail({ path: '/zarrow/banking/users/:userId/features', status: 500 });
  await app.open();
  await signIn(page, 'checking only');
  await openCard(page);
  await button(page, 'Details').click();
  await button(page, 'It’s lost or damaged').click();
  await page.getByTestId('replace-card-failed').waitFor();
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(button(page, /lost or stolen/)).toBeVisible();
});

test('a card that can’t be replaced stays as it is', async ({ app, page, standIn }) => {
  await app.open();
  await signIn(page, 'checking only');
  await openCard(page);
  await button(page, 'Replace card').click();
  await button(page, /damaged/).click();
  await standIn.fail({ path: BANKING_COMMAND, status: 500, times: 1 });
  await orderNewCard(page);
  await errorModal(page).getByRole('button').first().click();
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await expect(page.getByText('Debit card ending in 5309')).toBeVisible();
  await expect(page.getByTestId('card-tracker-banner')).toHaveCount(0);
});

test('a virtual card is gone once its pocket says so, and until then nothing claims it is', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await openCard(page);
  await button(page, 'Checking virtual card').click();
  await page.getByText('Virtual card ending in 7731').waitFor();
  await button(page, 'Delete virtual card').click();

  const dialog = page.getByRole('dialog', { name: 'Delete this virtual card?' });
  const fail = async (fault: Parameters<typeof standIn.fail>[0]) => {
    await standIn.fail(fault);
    await dialog.getByRole('button', { name: 'Delete card' }).click();
    await errorModal(page).getByRole('button').first().click();
    await standIn.endFaults();
  };
  await fail({ path: BANKING_COMMAND, status: 500 });
  await fail({ path: '/zarrow/banking/pockets', status: 500 });
  await dialog.getByRole('button', { name: 'Delete card' }).click();
  await expect(page.getByText('Your Checking virtual card was deleted')).toBeVisible();
  await expect(button(page, 'Checking virtual card')).toHaveCount(0);
  await expect(page.getByText('Debit card ending in 5309')).toBeVisible();
});

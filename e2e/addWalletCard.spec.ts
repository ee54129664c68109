import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const CARDS = '/halden/wallet/v1/cards';

const submit = (page: Page) => page.getByTestId('wallet-add-card-entry-submit-button');

async function typeCard(page: Page, number: string) {
  await page.getByRole('button', { name: 'Add a card' }).first().click();
  await expect(page.getByLabel('Card number')).toBeFocused();
  await page.keyboard.type(number);
  await page.getByLabel('Expires').fill('12/39');
  await page.getByLabel('Security code').fill('123');
}

test('a card that was sent is listed, also for who didn’t wait for it', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await typeCard(page, '4242424242424242');
  // The wallet has it, but takes its time to say so.
  await standIn.fail({ path: CARDS, method: 'GET', status: 404, times: 4 });
  const read = page.waitForResponse((reply) => reply.status() === 404);
  await submit(page).click();
  await read;
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /4242/ })).toBeVisible();
});

test('a new card pays as soon as its bank has set it up, also where the vault’s answer is lost', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await typeCard(page, '4242424242470005');
  await page.getByRole('switch', { name: 'Pay with this card' }).click();
  await standIn.fail({ path: '/vault/*', loseReply: true });
  await submit(page).click();
  await expect(page.getByText('Card added')).toBeVisible();
  await expect(page.getByText('Being set up')).toBeVisible();
  await expect(page.getByText('Being set up')).toHaveCount(0);
  const cards = page.getByTestId('tamlo-wallet-accordion-accordion').getByRole('button');
  await expect(cards.last()).toHaveAccessibleName(/0005/);
});

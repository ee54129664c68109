import type { Page } from '@playwright/test';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const CARLOS = 'checking only';
const { phone } = demoCustomer(CARLOS);

/** How the last such request was answered. */
const statusOf = async (standIn: StandIn, path: string) =>
  (await standIn.requests()).findLast((request) => request.path === path)?.status;

const list = (page: Page) => page.getByTestId('support-chat-list');

async function openSupport(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Contact support' }).click();
}

async function write(page: Page, text: string) {
  await page.getByTestId('support-chat-text-input').fill(text);
  await page.getByTestId('support-chat-send-button').click();
}

test('a customer talks to an agent, and ends the chat', async ({ page, app, standIn }) => {
  await app.open();
  await signIn(page, CARLOS);
  await openSupport(page);
  await expect(list(page).getByText('join within 2 minutes')).toBeVisible();

  await list(page).getByRole('button', { name: 'Talk to an agent' }).click();
  await expect(list(page).getByText('this is Maya from Tamlo')).toBeVisible();
  await write(page, 'I paid twice');
  await expect(list(page).getByText('I paid twice')).toBeVisible();
  await expect(list(page).getByText('looking into it')).toBeVisible();

  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'End chat' }).click();
  await expect(list(page)).toBeHidden();
  await expect.poll(() => statusOf(standIn, '/chat/participant/disconnect')).toBe(200);

  await page.getByRole('button', { name: 'Contact support' }).click();
  await expect(list(page).getByText('join within 2 minutes')).toBeVisible();
  await expect(list(page).getByText('I paid twice')).toBeHidden();
});

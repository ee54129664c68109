import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { type demoCustomer, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

type Situation = Parameters<typeof demoCustomer>[0];

const bank = (page: Page) => page.frameLocator('iframe[title="Link your bank"]');
const accounts = (page: Page) => page.getByTestId('linked-account');

async function open(app: TestedApp, page: Page, situation: Situation) {
  await app.open();
  await signIn(page, situation);
  await openGallery(app, 'BankLinking');
}

test('a customer links banks, each once, and can use them at once or after small deposits', async ({
  app,
  page,
}) => {
  await open(app, page, 'checking only');
  const link = async (name: string | RegExp) => {
    await page.getByRole('button', { name: 'Link a bank account' }).click();
    await bank(page).getByRole('button', { name }).click();
  };

  await link(/Harbor/);
  await expect(page.getByText('Bank account linked')).toBeVisible();
  await expect(accounts(page)).toHaveText(['Harbor Bank checking: ACTIVE']);

  await link(/Harbor/);
  await expect(page.getByText('You’ve linked this account before')).toBeVisible();
  await link('Cancel');
  await link(/Birchwood/);
  await expect(page.getByText('One step left')).toBeVisible();
  await expect(accounts(page)).toHaveCount(2);

  await page.getByRole('button', { name: 'Confirm the small deposits' }).click();
  await bank(page).getByRole('button', { name: 'Confirm the small deposits' }).click();
  await expect(page.getByText('Bank account confirmed')).toBeVisible();
  await expect(accounts(page).last()).toHaveText('Birchwood Bank savings: ACTIVE');
});

test('deposits that are confirmed already count, and a refusal changes nothing', async ({
  app,
  page,
  standIn,
}) => {
  await open(app, page, 'everything');
  const verify = page.getByRole('button', { name: 'Confirm the small deposits' });
  const isConfirmed = bank(page).getByRole('button', { name: 'They are confirmed already' });

  await standIn.fail({ path: '/zarrow/banking/command', status: 500, body: {}, times: 1 });
  await verify.click();
  await isConfirmed.click();
  await page.getByRole('button', { name: 'OK' }).click();

  await verify.click();
  await isConfirmed.click();
  await expect(page.getByText('Bank account confirmed')).toBeVisible();
  await expect(verify).toHaveCount(0);
});

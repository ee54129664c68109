import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { BANKING_COMMAND } from './support/addMoney.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const PHONE = demoCustomer('checking only').phone;

const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());
const hub = (page: Page) => page.getByRole('button', { name: 'Find your employer' });
/** Home offers it for as long as no pay comes to the account. */
const offer = (page: Page) => page.getByTestId('direct-deposit-task-cell');

test('numbers are copied, and a payroll firm switches the pay', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'checking only');
  await openMenuItem(page, 'Direct deposit');
  const number = page.getByTestId('direct-deposit-manual-account-number');
  await number.click();
  await expect(page.getByText('Account number copied')).toBeVisible();
  await expect(number).toContainText(await copied(page));

  await hub(page).click();
  const firm = page.frameLocator('iframe');
  await firm.getByRole('button', { name: 'Have payroll fail' }).click();
  await firm.getByRole('button', { name: 'Cancel' }).click();
  await expect(hub(page)).toBeVisible();

  await hub(page).click();
  await firm.getByRole('button', { name: 'Grovane' }).click();
  await firm.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Direct deposit is set up')).toBeVisible();
  await expect(hub(page)).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(offer(page)).toHaveCount(0);
});

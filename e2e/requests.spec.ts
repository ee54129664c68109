import { openMenuItem } from './support/openMenuItem.ts';
import {
  askForCode,
  demoCustomer,
  enterCode,
  enterPasscode,
  passcodeBoxes,
  signIn,
} from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('while a service is down each place says so itself, and all come back with the network', async ({
  app,
  page,
  context,
  standIn,
}) => {
  await app.open();
  const { phone, passcode } = demoCustomer('checking only');
  await askForCode(page, phone);
  await enterCode(page);
  await expect(passcodeBoxes(page).first()).toBeVisible();
  await standIn.fail({ path: '/zarrow/banking/*', status: 500 });
  await enterPasscode(page, passcode);
  await expect(page.getByText('Your balance can’t be shown right now')).toBeVisible();
  await openMenuItem(page, 'Linked accounts');
  await expect(page.getByText('We couldn’t load your linked accounts')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await standIn.endFaults();
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByText('We couldn’t load your linked accounts')).toHaveCount(0);
  await expect(page.getByTestId('total-balance')).toContainText('$');
});

test('a press that a request can’t follow is answered by one dialog', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await standIn.fail({ path: '/zarrow/banking/linked-accounts/link-token-v2', status: 500 });
  await openMenuItem(page, 'Linked accounts');
  await page.getByRole('button', { name: 'Link a bank account' }).click();
  const modal = page.getByRole('dialog');
  await expect(modal).toContainText('Something went wrong');
  await modal.getByRole('button', { name: 'OK' }).click();
  await expect(modal).toBeHidden();
  await expect(page.getByRole('button', { name: 'Link a bank account' })).toBeVisible();
});

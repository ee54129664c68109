import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('a request that fails says so once, and the customer goes on', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: '/zarrow/profile/user', status: 500 });
  await app.open();
  await signIn(page, 'checking only');
  const modal = page.getByRole('dialog');
  await expect(modal).toContainText('Something went wrong');
  await modal.getByRole('button', { name: 'OK' }).click();
  await expect(modal).toBeHidden();
  await expect(page.getByTestId('total-balance')).toHaveText('$4,492.19');
});

test('an app that can’t draw what it got gives way to the error screen', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/./);
  await standIn.fail({ path: '/zarrow/banking/pockets', status: 200, body: { pockets: 'none' } });
  await app.open();
  const { phone, passcode } = demoCustomer('checking only');
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await expect(page.getByTestId('error-screen')).toBeVisible();
});

import { leaveGallery, openGallery } from './support/openGallery.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('testers find their tools behind the middle button, pay themselves and start a checklist', async ({
  page,
  app,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  const menu = page.getByRole('button', { name: 'Move money' });
  await menu.click({ delay: 3500 });
  await page.getByTestId('test-account-transaction-btn').click();
  const paid = page.waitForResponse(/finxact\/rpc\/ach/);
  await page.getByTestId('generate-ach-button').click();
  expect((await paid).status()).toBe(200);
  const bought = page.waitForResponse(/pinDebitCardTransaction/);
  await page.getByTestId('generate-pin-debit-button').click();
  expect((await bought).status()).toBe(200);
  await page.goBack();

  await page.getByTestId('test-account-banking-features-btn').click();
  await standIn.fail({ path: '/test-data/banking/create-checklist', status: 500, times: 1 });
  const create = page.getByTestId('test-banking-checklist-btn');
  const readsOf = async () =>
    (await standIn.requests()).filter(({ path }) => /activation-checklists$/.test(path)).length;
  const before = await readsOf();
  await create.click();
  await page.getByRole('button', { name: 'close', exact: true }).click();
  // What hasn't changed isn't read anew.
  expect(await readsOf()).toBe(before);
  await create.click();
  await expect(page.getByRole('heading', { name: 'Get started with Tamlo' })).toBeVisible();
});

test('testers make a customer of the kind they need, and go on as that customer', async ({
  page,
  app,
}) => {
  await openGallery(app, 'TestAccounts');
  await page.getByTestId('test-account-type-selector').click();
  await page.getByTestId('test-account-type-selector-GV_ASSOCIATE').click();
  await page.getByTestId('test-account-create-btn').click();
  await expect(page.getByTestId('test-account-card')).toContainText('terry.tester.1@example.com');
  await page.getByTestId('test-account-sign-in-btn').click();
  // The loader may not be up yet.
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('SIGNED_IN_LAST_USE')))
    .not.toBeNull();

  await leaveGallery(app, page);
  await expect(page.getByTestId('total-balance')).toContainText('$0.00');
});

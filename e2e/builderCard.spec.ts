import { button, heading } from './support/apply.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const COMMAND = '/zarrow/banking/command';

test('a customer orders the card that builds credit, to the address and with the payment they chose', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.setFlags({ 'enable-upgrade-to-builder-card': true });
  await app.open();
  await signIn(page, 'everything');
  await button(page, /^Build credit with your card/).click();
  await button(page, 'How it works').click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK', exact: true }).click();
  await button(page, 'Upgrade Now').click();

  await expect(heading(page, 'Quick review before we send your card')).toBeVisible();
  await button(page, /^Mailing address/).click();
  await page.getByLabel('Street address').filter({ visible: true }).fill('77 Elm Street');
  await button(page, 'Done').click();
  await button(page, 'Confirm').click();
  await expect(button(page, /^Mailing address.*77 Elm St/)).toBeVisible();
  const autopay = page.getByRole('checkbox', { name: /^Autopay/ });
  await expect(autopay).toBeChecked();
  await autopay.press('Space');
  await expect(autopay).not.toBeChecked();

  await standIn.fail({ path: COMMAND, method: 'POST', status: 500, times: 1 });
  await button(page, 'Get my Builder Card').click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK', exact: true }).click();
  await button(page, 'Get my Builder Card').click();
  await expect(heading(page, 'Your credit building journey starts here')).toBeVisible();
  const orders = (await standIn.requests()).filter((request) =>
    JSON.stringify(request).includes('UPGRADE_TO_BUILDER_CARD'),
  );
  expect(orders.map(({ body }) => body)).toEqual(
    Array(2).fill(
      expect.objectContaining({
        mailing_address: expect.objectContaining({ address1: '77 Elm St' }),
        autopay_enabled: false,
      }),
    ),
  );

  await button(page, 'Sounds good').click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(button(page, /^Build credit with your card/)).toHaveCount(0);
});

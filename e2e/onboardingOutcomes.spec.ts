import {
  apply,
  button,
  giveHomeAddress,
  giveIdentity,
  giveNameAndEmail,
  heading,
} from './support/apply.ts';
import { demoCustomer, enterCode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('whoever is refused hears it, can’t go back and leaves by the button', async ({
  app,
  page,
}) => {
  const refusal = heading(page, 'We can’t open your account right now');
  await app.open();
  await apply(page, '123450001');
  await button(page, 'Agree and submit').click();
  await expect(refusal).toBeVisible();
  await expect(button(page, 'Back')).toHaveCount(0);
  await page.goBack();
  await page.waitForTimeout(500);
  await expect(refusal).toBeVisible();
  await button(page, 'Done').click();
  await expect(button(page, 'Create an account')).toBeVisible();
});

test('whoever is looked over by someone hears when to expect an answer', async ({ app, page }) => {
  await app.open();
  await apply(page, '123450002');
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'Thanks, Nadia. We’re taking a closer look')).toBeVisible();
  await button(page, 'Done').click();
  await expect(button(page, 'Create an account')).toBeVisible();
});

test('a partner’s link that is opened again after applying leads to that application', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  const followLink = async () => {
    await app.open('/link/onboarding?partner=ORRIN&leadId=lead-1');
    await page.getByLabel('Phone number').fill(demoCustomer('new').phone);
    await button(page, 'Continue').click();
    await enterCode(page);
  };
  await followLink();
  await giveNameAndEmail(page);
  await giveHomeAddress(page);
  await giveIdentity(page, '123450002');
  await button(page, 'Agree and submit').click();
  const review = heading(page, 'Thanks, Nadia. We’re taking a closer look');
  await expect(review).toBeVisible();

  await followLink();
  await expect(review).toBeVisible();
  const started = (await standIn.requests()).filter(
    ({ body }) => (body as { command_name?: string })?.command_name === 'START_APPLICATION',
  );
  expect(started).toHaveLength(1);
});

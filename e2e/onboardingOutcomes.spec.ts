import { apply, button, heading } from './support/apply.ts';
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

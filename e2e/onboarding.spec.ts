import {
  apply,
  button,
  giveHomeAddress,
  giveIdentity,
  heading,
  startApplication,
} from './support/apply.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

// The longest roads there are.
test.slow();

test('a newcomer opens a checking account in one sitting', async ({ app, page, standIn }) => {
  await app.open();
  await apply(page, '123454321');
  await expect(page.getByTestId('review-full-name')).toContainText('Nadia Newman');
  await expect(page.getByTestId('review-email')).toContainText('nadia.newman@example.com');
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'You’re approved, Nadia!')).toBeVisible();
  const submissions = (await standIn.requests()).filter(
    ({ body }) => (body as { command_name?: string })?.command_name === 'SUBMIT_APPLICATION',
  );
  expect(submissions).toHaveLength(1);

  await button(page, 'Continue').click();
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('whoever leaves comes back to the first answer that is missing', async ({ app, page }) => {
  await app.open();
  await startApplication(page);
  await button(page, 'Back').click();
  await button(page, 'Get started').click();
  await expect(heading(page, 'Where do you live?')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Leave').click();

  await askForCode(page, demoCustomer('new').phone);
  await enterCode(page);
  await expect(heading(page, 'Where do you live?')).toBeVisible();
  await giveHomeAddress(page);
  await giveIdentity(page, '123454321');
  await expect(page.getByTestId('review-full-name')).toContainText('Nadia Newman');
});

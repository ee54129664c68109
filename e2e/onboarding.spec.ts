import {
  apply,
  button,
  giveHomeAddress,
  giveIdentity,
  giveNameAndEmail,
  heading,
  pickAddress,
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
  const title = page.getByRole('heading', { level: 1 }).filter({ visible: true });
  await expect(title).toHaveText('Have your pay sent here');
  await button(page, 'Close').click();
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

test('whoever left after the approval only lacks the passcode, and applies no second time', async ({
  app,
  page,
}) => {
  await app.open();
  await apply(page, '123454321');
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'You’re approved, Nadia!')).toBeVisible();
  await app.open();
  await askForCode(page, demoCustomer('new').phone);
  await enterCode(page);
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
  await expect(heading(page, 'Have your pay sent here')).toBeVisible();
});

test('a product that couldn’t be started is chosen anew', async ({ app, page, standIn }) => {
  const choice = heading(page, 'What would you like to start with?');
  await app.open();
  await askForCode(page, demoCustomer('new').phone, 'Create an account');
  await enterCode(page);
  await giveNameAndEmail(page);
  await expect(choice).toBeVisible();
  await standIn.fail({ path: '/zarrow/onboarding/command', status: 503, times: 1 });
  await button(page, 'Get started').click();
  await button(page, 'OK').click();
  await button(page, 'Back').click();
  await button(page, 'Continue').click();
  await expect(choice).toBeVisible();
  await button(page, 'Get started').click();
  await expect(heading(page, 'Where do you live?')).toBeVisible();
});

test('an applicant goes back for other answers, and on from there', async ({ app, page }) => {
  const back = async (title: string) => {
    await button(page, 'Back').click();
    await expect(heading(page, title)).toBeVisible();
  };
  await app.open();
  await startApplication(page);
  await back('What would you like to start with?');
  await back('What’s your email address?');
  await page.getByLabel('Email address').filter({ visible: true }).fill('Nadia@Example.org');
  await button(page, 'Continue').click();
  await button(page, 'Get started').click();

  await pickAddress(page, 'maple st', '218 Maple Street');
  await button(page, 'Use a different mailing address').click();
  await pickAddress(page, 'ocean', '77 Ocean Drive');
  await expect(heading(page, 'We’ll send your mail here')).toBeVisible();
  await back('Check your mailing address');
  await back('Where should we send your mail?');
  await back('Is this where you live?');
  await button(page, 'Continue').click();
  await giveIdentity(page, '123454321');
  await expect(page.getByTestId('review-mailing-address')).toContainText('218 Maple St');
  await expect(page.getByTestId('review-email')).toContainText('nadia@example.org');
});

test('whom a partner sent is asked before one press on “Back” ends it, and stays', async ({
  app,
  page,
}) => {
  const question = heading(page, 'What’s your legal name?');
  await app.open('/link/onboarding?partner=ORRIN&leadId=lead-1');
  await page.getByLabel('Phone number').filter({ visible: true }).fill(demoCustomer('new').phone);
  await button(page, 'Continue').click();
  await enterCode(page);
  await expect(question).toBeVisible();
  for (let press = 0; press < 2; press += 1) {
    await page.goBack();
    await button(page, 'Keep going').click();
    await expect(question).toBeVisible();
  }
  await giveNameAndEmail(page);
  await expect(heading(page, 'Where do you live?')).toBeVisible();
  await page.goBack();
  await expect(page.getByLabel('Email address').filter({ visible: true })).toBeVisible();
  await button(page, 'Continue').click();
  await expect(heading(page, 'Where do you live?')).toBeVisible();
});

import type { Page } from '@playwright/test';
import {
  button,
  giveHomeAddress,
  giveIdentity,
  giveNameAndEmail,
  heading,
} from './support/apply.ts';
import { savePin } from './support/savePin.ts';
import {
  askForCode,
  demoCustomer,
  enterCode,
  enterLastFour,
  enterPasscode,
} from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

/** By the link on the card's wrapping to the code for the phone number. */
async function followLink(
  app: TestedApp,
  page: Page,
  situation: Parameters<typeof demoCustomer>[0],
) {
  await app.open('/link/onboarding/activate-card');
  await expect(heading(page, 'Activate your new card')).toBeVisible();
  await button(page, 'Get started').click();
  await page.getByLabel('Phone number').fill(demoCustomer(situation).phone);
  await button(page, 'Continue').click();
  await enterCode(page);
}

async function enterCard(page: Page, number: string) {
  await page.getByLabel('Card number').fill(number);
  await page.getByLabel('Security code (CVC)').fill('123');
  await page.keyboard.press('Tab');
}

/** What the card holds is shown once it was taken. */
async function linkCard(page: Page) {
  await enterCard(page, '4242424242424242');
  await button(page, 'Continue').click();
  await expect(heading(page, '$50.00')).toBeVisible();
  await button(page, 'Continue').click();
}

async function choosePin(page: Page) {
  await expect(heading(page, 'Getting your card ready')).toBeVisible();
  await savePin(page);
}

test('a newcomer without a tax id can use the card all the same', async ({ app, page }) => {
  test.slow();
  await followLink(app, page, 'new');
  await linkCard(page);
  await giveNameAndEmail(page);
  await giveHomeAddress(page);
  await page.getByLabel('Date of birth').fill('01/31/1990');
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByText('I don’t have one').click();
  await button(page, 'Continue without one').click();
  await button(page, 'Continue').click();
  await expect(page.getByTestId('review-ssn')).toContainText('Not provided');

  await page.getByRole('button', { name: 'Edit Date of birth' }).click();
  await button(page, 'Save').click();
  await expect(heading(page, 'Does everything look right?')).toBeVisible();
  await button(page, 'Agree and submit').click();
  await choosePin(page);
});

test('a newcomer activates a card from a store, and an account with it', async ({ app, page }) => {
  test.slow();
  await followLink(app, page, 'new');
  await linkCard(page);
  await giveNameAndEmail(page);
  await giveHomeAddress(page);
  await giveIdentity(page, '123454321');
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'Getting your card ready')).toBeVisible();
  // Whoever opens the link once more enters the card no second time.
  await followLink(app, page, 'new');
  await choosePin(page);
  await expect(heading(page, 'Your card is active, Nadia!')).toBeVisible();
  await button(page, 'Continue').click();
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
  await expect(page.getByTestId('total-balance')).toContainText('$50.00');
});

test('whoever skips the ID check keeps the card, gets into the app with it, and can apply anew', async ({
  app,
  page,
}) => {
  test.slow();
  await app.open();
  await askForCode(page, demoCustomer('new').phone, 'Create an account');
  await enterCode(page);
  await giveNameAndEmail(page);
  await button(page, 'Activate a card from a store').click();
  await linkCard(page);
  await giveHomeAddress(page);
  await giveIdentity(page, '123450003');
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'Let’s make sure it’s you')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Skip it').click();
  await choosePin(page);
  await expect(heading(page, 'Your card is ready to use')).toBeVisible();
  await button(page, 'Continue').click();
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
  await expect(page.getByTestId('total-balance')).toBeVisible();

  await app.open('/link/banking/path-to-yes');
  await button(page, 'Get started').click();
  await expect(heading(page, 'How can we reach you?')).toBeVisible();
});

test('a card that can’t be right, or isn’t taken, can be entered again', async ({ app, page }) => {
  const error = page.getByTestId('debit-card-digit-entry-error-text');
  await followLink(app, page, 'new');
  await enterCard(page, '4242424242424241');
  await expect(error).toBeVisible();
  await expect(button(page, 'Continue')).toBeDisabled();

  await enterCard(page, '4000000000000002');
  await expect(error).toHaveCount(0);
  await button(page, 'Continue').click();
  await expect(page.getByRole('dialog', { name: 'We couldn’t add this card' })).toBeVisible();
  await button(page, 'OK').click();
  await linkCard(page);
});

test('whose card isn’t taken can open an account without it', async ({ app, page }) => {
  test.slow();
  await followLink(app, page, 'new');
  await enterCard(page, '4000000000000002');
  await button(page, 'Continue').click();
  await expect(page.getByRole('dialog', { name: 'We couldn’t add this card' })).toBeVisible();

  await app.open();
  await askForCode(page, demoCustomer('new').phone);
  await enterCode(page);
  await giveNameAndEmail(page);
  await giveHomeAddress(page);
  await giveIdentity(page, '123454321');
  await button(page, 'Agree and submit').click();
  await expect(heading(page, 'You’re approved, Nadia!')).toBeVisible();
});

test('whoever has a checking account already adds the card to it, and its money', async ({
  app,
  page,
}) => {
  await followLink(app, page, 'checking only');
  await enterPasscode(page, demoCustomer('checking only').passcode);
  await expect(heading(page, 'Add the card you bought')).toBeVisible();
  await enterCard(page, '4242424242424242');
  await button(page, 'Add card').click();
  await savePin(page);
  await button(page, 'Close').click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('total-balance')).toContainText('$4,542.19');
});

for (const situation of ['must set a passcode', 'must give last four digits: 6789'] as const) {
  test(`a customer who ${situation} chooses a passcode before adding the card`, async ({
    app,
    page,
  }) => {
    await followLink(app, page, situation);
    if (situation !== 'must set a passcode') await enterLastFour(page, '6789');
    for (const step of ['Choose a passcode', 'Type it once more']) {
      await expect(heading(page, step)).toBeVisible();
      await enterPasscode(page, '4826');
    }
    await expect(heading(page, 'Add the card you bought')).toBeVisible();
  });
}

test('whoever leaves meanwhile comes back as the card’s buyer, who needs no tax id and chooses a PIN', async ({
  app,
  page,
}) => {
  test.slow();
  await followLink(app, page, 'new');
  await linkCard(page);
  await giveNameAndEmail(page);
  await expect(heading(page, 'Where do you live?')).toBeVisible();

  await app.open();
  await askForCode(page, demoCustomer('new').phone);
  await enterCode(page);
  await giveHomeAddress(page);
  await page.getByLabel('Date of birth').fill('01/31/1990');
  await page.getByText('I don’t have one').click();
  await button(page, 'Continue without one').click();
  await button(page, 'Continue').click();
  await button(page, 'Agree and submit').click();
  await choosePin(page);
});

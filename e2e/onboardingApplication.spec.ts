import type { Page } from '@playwright/test';
import {
  apply,
  button,
  giveHomeAddress,
  giveIdentity,
  giveNameAndEmail,
  heading,
  startApplication,
} from './support/apply.ts';
import { acceptNewTerms } from './support/applyForChecking.ts';
import { demoCustomer, enterCode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const submit = (page: Page) => button(page, 'Agree and submit').click();
const isApproved = (page: Page) =>
  expect(heading(page, /^You’re approved/)).toBeVisible({ timeout: 30_000 });

test('an applicant has mail sent elsewhere', async ({ app, page }) => {
  const pick = async (typed: string, address: string) => {
    await page.getByLabel('Street address').filter({ visible: true }).pressSequentially(typed);
    await page.getByRole('option', { name: address }).click();
    await button(page, 'Continue').click();
    await button(page, 'Confirm').click();
  };
  await app.open();
  await startApplication(page);
  await pick('maple st', '218 Maple Street');
  await button(page, 'Use a different mailing address').click();
  await pick('ocean', '77 Ocean Drive');
  const confirmation = page.getByTestId('mailing-address-confirmation').filter({ visible: true });
  await expect(confirmation).toContainText('77 Ocean Dr');
  await button(page, /^Edit/).click();
  await page.getByLabel('Street address').filter({ visible: true }).fill('Unlisted 5');
  await button(page, 'Continue').click();
  await expect(confirmation).toContainText('Unlisted 5');
  await button(page, 'Continue').click();
  await giveIdentity(page, '123454321');
  await expect(page.getByTestId('review-home-address')).toContainText('218 Maple St');
  await expect(page.getByTestId('review-mailing-address')).toContainText('Unlisted 5');
});

test('an applicant corrects answers on the review', async ({ app, page }) => {
  test.slow();
  const edit = (what: string) => page.getByRole('button', { name: `Edit ${what}` }).click();
  const review = heading(page, 'Does everything look right?');
  const email = page.getByLabel('Email address').filter({ visible: true });
  await app.open();
  await apply(page, '123454321');

  await edit('Email');
  await email.fill('other@example.com');
  await button(page, 'Back').click();
  await expect(page.getByTestId('review-email')).toContainText('nadia.newman@example.com');

  await edit('Email');
  await email.fill('nadia@example.org');
  await page.keyboard.press('Tab');
  await button(page, /^(Continue|Save)$/).click();
  await expect(review).toBeVisible();
  await expect(page.getByTestId('review-email')).toContainText('nadia@example.org');

  await edit('Home address');
  await page.getByLabel('Apartment, suite, unit').filter({ visible: true }).fill('Apt 4');
  await button(page, 'Save').click();
  await expect(page.getByTestId('review-home-address')).toContainText('Apt 4');
  // The card follows.
  await expect(page.getByTestId('review-mailing-address')).toContainText('Apt 4');

  await edit('SSN or ITIN');
  const taxId = page.getByLabel('SSN or ITIN').filter({ visible: true });
  await expect(taxId).toHaveValue('•••-••-4321');
  await taxId.fill('123450099');
  await button(page, 'Save').click();
  const underTaxId = page
    .getByTestId('identity-ssn-or-itin-input-tooltip')
    .filter({ visible: true });
  await expect(underTaxId).toHaveText('That number isn’t valid. Check it for typos.');
  await expect(taxId).toHaveAttribute('aria-invalid', 'true');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await taxId.fill('123451234');
  await expect(underTaxId).toHaveText('This won’t affect your credit score.');
  await button(page, 'Save').click();
  await expect(review).toBeVisible();
  await expect(page.getByTestId('review-ssn')).toContainText('•••-••-1234');
});

for (const [proof, taxId, question, answers] of [
  ['their name', '123450004', 'Check your name', { 'First name': 'Nadja', 'Last name': 'Newman' }],
  ['their tax id', '123450006', 'Check your SSN or ITIN', { 'SSN or ITIN': '219091234' }],
  [
    'all of their tax id',
    '123450007',
    'We need your full SSN or ITIN',
    { 'SSN or ITIN': '219091234' },
  ],
] as const) {
  test(`an applicant is asked for ${proof} once more`, async ({ app, page }) => {
    await app.open();
    await apply(page, taxId);
    await submit(page);
    await expect(heading(page, question)).toBeVisible();
    for (const [label, answer] of Object.entries(answers)) {
      await page.getByLabel(label).filter({ visible: true }).fill(answer);
    }
    await button(page, 'Continue').click();
    await isApproved(page);
  });
}

test('who has to accept new terms of the bank hears so, and then gets the account', async ({
  app,
  page,
}) => {
  await app.open();
  await apply(page, '123450020');
  await submit(page);
  await acceptNewTerms(page);
  await isApproved(page);
});

test('an applicant breaks the identity check off, and takes it later', async ({ app, page }) => {
  const check = page.frameLocator('iframe[title="Identity check"]');
  await app.open();
  await apply(page, '123450003');
  await submit(page);
  await button(page, 'Verify identity').click();
  await check.getByRole('button', { name: 'Cancel' }).click();
  await expect(heading(page, 'You’re not verified yet')).toBeVisible();
  await button(page, 'Try again').click();
  await check.getByRole('button', { name: 'Pass the check' }).click();
  await isApproved(page);
});

test('an applicant asked for their birth date once more mistypes it first', async ({
  app,
  page,
}) => {
  await app.open();
  await apply(page, '123450005');
  await submit(page);
  await expect(heading(page, 'Check your date of birth')).toBeVisible();
  const birthDate = page.getByRole('textbox', { name: 'Date of birth' }).filter({ visible: true });
  // The loader that waited for the decision holds the focus until it has gone.
  await expect(page.getByTestId('fullscreen-loader-backdrop')).toHaveCount(0);
  await birthDate.fill('02301991');
  await birthDate.press('Tab');
  await expect(page.getByText('Enter a valid date as MM/DD/YYYY.').first()).toBeVisible();
  await expect(button(page, 'Continue')).toBeDisabled();
  await birthDate.fill('02281991');
  await button(page, 'Continue').click();
  await isApproved(page);
});

test('an employee whom their company’s app sent applies', async ({ app, page, standIn }) => {
  await app.open('/link/onboarding?partner=ORRIN');
  await page.getByLabel('Phone number').fill(demoCustomer('new').phone);
  await button(page, 'Continue').click();
  await standIn.fail({ path: '/zarrow/onboarding/command', status: 503, times: 1 });
  await enterCode(page);
  await button(page, 'Try again').click();
  await giveNameAndEmail(page);
  await giveHomeAddress(page);
  await giveIdentity(page, '123454321');
  await submit(page);
  await isApproved(page);
});

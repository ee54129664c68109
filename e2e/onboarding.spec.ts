import type { Page } from '@playwright/test';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const { phone } = demoCustomer('new');

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name }).filter({ visible: true });

/** From the welcome screen to the first question of the application. */
async function startApplication(page: Page) {
  await askForCode(page, phone, 'Create an account');
  await enterCode(page);
  await page.getByLabel('First name').fill('Nadia');
  await page.getByLabel('Last name').fill('Newman');
  await button(page, 'Continue').click();
  await page.getByLabel('Email address').fill('nadia.newman@example.com');
  await button(page, 'Continue').click();
  await button(page, 'Get started').click();
  await expect(heading(page, 'Where do you live?')).toBeVisible();
}

async function pickAddress(page: Page) {
  await page.getByLabel('Street address').filter({ visible: true }).pressSequentially('maple st');
  await page.getByRole('button', { name: '218 Maple Street' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await expect(heading(page, 'Is this where you live?')).toBeVisible();
  await button(page, 'Continue').click();
}

async function giveIdentity(page: Page, taxId: string) {
  await page.getByLabel('Date of birth').fill('01/31/1990');
  await page.getByLabel('SSN or ITIN').fill(taxId);
  await button(page, 'Continue').click();
  await expect(heading(page, 'Is everything right?')).toBeVisible();
}

test('a newcomer opens a checking account in one sitting', async ({ app, page, standIn }) => {
  test.slow();
  await app.open();
  await startApplication(page);
  await pickAddress(page);
  await giveIdentity(page, '123454321');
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
  test.slow();
  await app.open();
  await startApplication(page);
  await page.getByRole('button', { name: 'Close' }).filter({ visible: true }).click();
  await button(page, 'Leave').click();

  await askForCode(page, phone);
  await enterCode(page);
  await expect(heading(page, 'Where do you live?')).toBeVisible();
  await pickAddress(page);
  await giveIdentity(page, '123454321');
  await expect(page.getByTestId('review-full-name')).toContainText('Nadia Newman');
});

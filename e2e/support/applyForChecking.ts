import { expect, type FrameLocator, type Page } from '@playwright/test';
import { button, heading } from './apply.ts';
import { demoCustomer, enterCode } from './signIn.ts';

/* The questions of the application for a checking account, in whichever flow asks them. */

const visible = (page: Page | FrameLocator, label: string) =>
  page.getByLabel(label).filter({ visible: true });

/** From the welcome screen to the first question after the sign-in. */
export async function signUpForChecking(page: Page, phone = demoCustomer('new').phone) {
  await button(page, 'Create an account').click();
  await page.getByTestId('front-door-vantu_banking').getByRole('button').click();
  await expect(heading(page, 'Checking that pays you back')).toBeVisible();
  await button(page, 'Get started').click();
  await giveNameAndNumber(page, phone);
}

export async function giveNameAndNumber(page: Page, phone = demoCustomer('new').phone) {
  await visible(page, 'First name').fill('Nadia');
  await visible(page, 'Last name').fill('Newman');
  await button(page, 'Next').click();
  await visible(page, 'Phone number').fill(phone);
  await button(page, 'Continue').click();
  await enterCode(page);
}

/** Some take the address as it is typed. */
export async function giveContactInfo(
  page: Page | FrameLocator,
  email = 'nadia.newman@example.com',
  { isAddressChecked = true } = {},
) {
  await expect(heading(page, 'How can we reach you?')).toBeVisible();
  await visible(page, 'Email address').fill(email);
  await button(page, /^Home address/).click();
  await visible(page, 'Street address').pressSequentially('maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).click();
  await button(page, 'Done').click();
  if (isAddressChecked) await button(page, 'Confirm').click();
  await button(page, 'Next').click();
  await expect(heading(page, 'Next, let’s make sure it’s you')).toBeVisible();
  await button(page, 'Continue').click();
}

/** The bank has changed them since they were shown. */
export async function acceptNewTerms(page: Page) {
  await expect(page.getByText('The bank’s terms have changed')).toBeVisible({ timeout: 30_000 });
  await button(page, 'OK').click();
  await button(page, 'Agree and submit').click();
}

/** The last four digits of the tax id say how the application ends. */
export async function giveIdentity(page: Page | FrameLocator, taxId: string) {
  await expect(heading(page, 'Tell us about yourself')).toBeVisible();
  await visible(page, 'SSN or ITIN').fill(taxId);
  await visible(page, 'Date of birth (MM/DD/YYYY)').fill('01/31/1990');
  await button(page, 'Agree and submit').click();
}

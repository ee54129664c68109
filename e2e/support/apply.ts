import { expect, type FrameLocator, type Page } from '@playwright/test';
import { askForCode, demoCustomer, enterCode } from './signIn.ts';

/** The way of a newcomer to a checking account, step by step. */

export const button = (page: Page | FrameLocator, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
export const heading = (page: Page | FrameLocator, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });

/** From the welcome screen to the first question of the application. */
export async function startApplication(page: Page) {
  await askForCode(page, demoCustomer('new').phone, 'Create an account');
  await enterCode(page);
  await giveNameAndEmail(page);
  await button(page, 'Get started').click();
  await expect(heading(page, 'Where do you live?')).toBeVisible();
}

export async function giveNameAndEmail(page: Page | FrameLocator) {
  await page.getByLabel('First name').fill('Nadia');
  await page.getByLabel('Last name').fill('Newman');
  await button(page, 'Continue').click();
  await page.getByLabel('Email address').fill('nadia.newman@example.com');
  await button(page, 'Continue').click();
}

export async function pickAddress(page: Page | FrameLocator, typed: string, address: string) {
  await page.getByLabel('Street address').filter({ visible: true }).pressSequentially(typed);
  await page.getByRole('option', { name: address }).click();
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
}

export async function giveHomeAddress(page: Page | FrameLocator) {
  await pickAddress(page, 'maple st', '218 Maple Street');
  await expect(heading(page, 'Is this where you live?')).toBeVisible();
  await button(page, 'Continue').click();
}

/** The last four digits of the tax id say how the application ends. */
export async function giveIdentity(page: Page | FrameLocator, taxId: string) {
  // A page that is still coming in takes the focus once more, and with it what is being typed.
  await expect(async () => {
    await page.getByLabel('Date of birth').fill('01/31/1990');
    await page.getByLabel('SSN or ITIN').fill(taxId);
    await expect(button(page, 'Continue')).toBeEnabled({ timeout: 2000 });
  }).toPass();
  await button(page, 'Continue').click();
  await expect(heading(page, 'Does everything look right?')).toBeVisible();
}

export async function apply(page: Page, taxId: string) {
  await startApplication(page);
  await giveHomeAddress(page);
  await giveIdentity(page, taxId);
}

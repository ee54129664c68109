import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

/** Opens the home address of a pay-later application, which only a signed-in customer can check. */
async function editHomeAddress(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'checking only');
  await openGallery(app, 'HomeAddress');
  await page.getByRole('button', { name: 'Edit' }).click();
}

const line1 = (page: Page) => page.getByLabel('Street address');
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });
const done = (page: Page) => page.getByRole('button', { name: 'Done' });

test('a picked address is completed, checked and confirmed', async ({ app, page, standIn }) => {
  await editHomeAddress(app, page);
  await standIn.fail({ path: '*/place/details/json', delayMs: 1000 });
  await line1(page).pressSequentially('maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).click();
  await page.getByLabel('Apartment').fill('apartment 4B');
  await expect(field(page, 'City')).toHaveValue('Springdale');
  await expect(page.getByRole('combobox', { name: 'State, Arkansas' })).toBeVisible();
  await done(page).click();

  const dialog = page.getByRole('dialog', { name: 'Is this your address?' });
  await expect(dialog).toContainText('218 Maple St, Apt 4B');
  await expect(dialog).toContainText('218 Maple Street, apartment 4B');
  await dialog.getByRole('button', { name: 'Edit address' }).click();
  await page.getByLabel('Apartment').fill('apartment 5');
  await done(page).click();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByTestId('stored-address')).toHaveText(
    '218 Maple St\nApt 5\nSpringdale, AR 72764',
  );

  const searches = (await standIn.requests()).filter(({ path }) => path.includes('autocomplete'));
  expect(searches).toHaveLength(1);
});

test('an address that doesn’t exist is to be entered again; one that isn’t suggested can be typed', async ({
  app,
  page,
}) => {
  await editHomeAddress(app, page);
  const type = async (street: string) => {
    await line1(page).fill(street);
    await field(page, 'City').fill('Rogers');
    await page.getByRole('combobox', { name: 'State' }).click();
    await page.getByRole('button', { name: 'Alabama' }).waitFor();
    await page.keyboard.type('West V');
    await expect(page.getByRole('button', { name: 'West Virginia' })).toBeFocused();
    await page.getByRole('button', { name: 'Wyoming' }).click();
    await field(page, 'ZIP code').fill('827561');
    await expect(field(page, 'ZIP code')).toHaveValue('82756');
    await done(page).click();
  };
  await type('Nowhere 1');
  await expect(page.getByTestId('pos-loan-home-address-edit-verify-error-tooltip')).toBeVisible();
  await expect(line1(page)).toHaveValue('');
  await expect(done(page)).toBeDisabled();

  await type('12 Mill Road');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByTestId('stored-address')).toHaveText('12 Mill Rd\nRogers, WY 82756');
});

test('an address with faults goes back to its form; one that is right may stay as it was entered', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await openGallery(app, 'AddressForms');
  const cell = page.getByTestId('home-address');
  await cell.click();
  await line1(page).fill('1 Commercial Road');
  await field(page, 'City').fill('Tulsa');
  await page.getByRole('combobox', { name: 'State' }).press('Enter');
  await page.getByRole('button', { name: 'Alabama' }).waitFor();
  await page.keyboard.press('o');
  await page.keyboard.press('o');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('combobox', { name: 'State, Oklahoma' })).toBeFocused();
  await field(page, 'ZIP code').fill('741031234');
  await done(page).click();
  await page
    .getByRole('dialog', { name: 'This is a business address' })
    .getByRole('button', { name: 'Edit address' })
    .click();

  await line1(page).fill('12 Mill Road');
  await done(page).click();
  await page.getByRole('button', { name: 'Use it as I entered it' }).click();
  await expect(cell).toContainText('12 Mill Road\nTulsa, OK 74103-1234');
});

test('Escape closes an open list of states, and only then the form it stands in', async ({
  app,
  page,
}) => {
  await openGallery(app, 'AddressForms');
  const cell = page.getByTestId('home-address');
  await cell.press('Enter');
  const states = page.getByRole('combobox', { name: 'State' });
  await states.press('Enter');
  await page.getByRole('button', { name: 'Alabama' }).waitFor();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Alabama' })).toHaveCount(0);
  await expect(states).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(cell).toBeFocused();
});

test('Tab leads from the street to the next field, and the arrow keys to what is suggested', async ({
  app,
  page,
}) => {
  await openGallery(app, 'AddressForms');
  await page.getByTestId('home-address').press('Enter');
  await line1(page).focus();
  for (const text of ['500 Main Street', '4B', 'Springfield']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Tab');
  }
  await expect(line1(page)).toHaveValue('500 Main Street');
  await expect(page.getByLabel('Apartment')).toHaveValue('4B');
  await expect(field(page, 'City')).toHaveValue('Springfield');

  const byHand = page.getByRole('option', { name: 'My address isn’t listed' });
  await line1(page).fill('maple st');
  await line1(page).press('ArrowDown');
  await expect(byHand).toHaveAttribute('aria-selected', 'true');
  // What is found meanwhile comes before it.
  await page.getByRole('option', { name: '218 Maple Street' }).waitFor();
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('Apartment')).toBeFocused();
  await expect(line1(page)).toHaveValue('maple st');

  await line1(page).fill('12 Mill Road');
  await byHand.waitFor();
  await page.keyboard.press('Escape');
  await expect(byHand).toHaveCount(0);
  await expect(line1(page)).toHaveValue('12 Mill Road');
});

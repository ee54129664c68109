import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const addButton = (page: Page) => page.getByRole('button', { name: 'Add card' });
const outcome = (page: Page) => page.getByTestId('outcome');

async function openCardForm(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'checking only');
  await openGallery(app, 'CardData');
}

async function typeCard(page: Page, number: string) {
  await field(page, 'Card number').fill(number);
  await field(page, 'Expires').fill('12/31');
  await field(page, 'Security code').fill('123');
}

test('a card is refused, then another one is taken, and only the vault sees them', async ({
  app,
  page,
  standIn,
}) => {
  const lines: string[] = [];
  page.on('console', (message) => lines.push(message.text()));
  await openCardForm(app, page);
  await typeCard(page, '4000000000000002');
  await addButton(page).click();
  await expect(outcome(page)).toHaveText('Your bank declined this card. Try another one.');

  await typeCard(page, '4242424242424242');
  await addButton(page).click();
  await expect(outcome(page)).toContainText('4242');
  await addButton(page).click();
  await expect(outcome(page)).toContainText('before the form was loaded');

  const seen = lines.join() + JSON.stringify(await standIn.requests());
  expect(seen).not.toMatch(/4242424242424242|4000000000000002/);
});

test('a card number is corrected after its error, in its middle', async ({ app, page }) => {
  await openGallery(app, 'CardData');
  const number = field(page, 'Card number');
  const error = page.getByTestId('card-number-error');
  await number.click();
  await page.keyboard.type('4242424242424');
  await expect(error).toBeHidden();
  await page.keyboard.press('Tab');
  await expect(error).toBeVisible();
  await expect(page.locator('[aria-live=assertive]')).toHaveText(await error.innerText());

  await number.click();
  await page.keyboard.press('Home');
  await page.keyboard.type('425');
  await expect(number).toHaveValue('4254 2424 2424 2424');
  await expect(error).toBeVisible();
  await page.keyboard.press('Backspace');
  await page.keyboard.press('End');
  await page.keyboard.type('2');
  await expect(number).toHaveValue('4242 4242 4242 4242');
  await expect(error).toBeHidden();
  await expect(addButton(page)).toBeDisabled();
});

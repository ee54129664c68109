import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test('typing searches, a suggestion fills the field, the cross clears it', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Search');
  const field = page.getByRole('combobox', { name: 'Search merchants' });
  const results = page.getByTestId('results');
  const dots = page.getByTestId('search-loader');
  await page.getByTestId('search-icon').click();
  await expect(field).toBeFocused();
  await field.fill('co');
  await expect(dots).toBeVisible();
  await expect(results).not.toContainText('City Transit');
  await expect(dots).toBeHidden();
  await expect(results).toContainText('Corner Grocery');

  await field.press('ArrowDown');
  await field.press('ArrowDown');
  await field.press('Enter');
  await expect(field).toHaveValue('Corner Pharmacy');
  await expect(results).toHaveText('Corner Pharmacy');

  await page.getByTestId('search-clear-button').click();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
  await expect(results).toContainText('City Transit');
});

test('a pill is switched by its press, and by the button in it', async ({ app, page }) => {
  await openGallery(app, 'Search');
  const travel = page.getByRole('button', { name: 'Travel' });
  await travel.click();
  await expect(travel).toHaveAttribute('aria-pressed', 'true');
  await travel.press('Enter');
  await expect(travel).toHaveAttribute('aria-pressed', 'false');

  const dates = page.getByRole('button', { name: 'Sep 1 – Sep 30' });
  await page.getByRole('button', { name: 'Remove the dates' }).click();
  await expect(dates).toHaveAttribute('aria-pressed', 'false');
});

test('an amount pill opens its sheet, and the next press removes the amount', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Search');
  await page.getByRole('button', { name: 'Custom amount' }).click();
  await page.getByRole('dialog', { name: 'Amount' }).getByText('From $10 to $250').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const amount = page.getByRole('button', { name: '$10 – $250' });
  await expect(amount).toHaveAttribute('aria-pressed', 'true');
  await amount.click();
  await expect(page.getByRole('button', { name: 'Custom amount' })).toHaveAttribute(
    'aria-pressed',
    'false',
  );
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

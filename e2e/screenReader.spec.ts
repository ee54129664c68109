import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const control = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();

test('a loss is read as a loss', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await control(page, /^Crypto \$/).click();
  await control(page, /^Ether/).click();
  const change = page.getByTestId('asset-perfomance-ribbon').getByRole('img');
  await expect(change.first()).toHaveAccessibleName(/^Down \d/);
});

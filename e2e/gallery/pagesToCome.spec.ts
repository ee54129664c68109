/*
 * Walks signed-in customers through pages reached by way of the gallery: activating a card by its
 * code, ordering a check, adding a card for instant transfers, and correcting an address at a
 * partner. Before each test the app is opened and the same demo customer signs in; a test may then
 * change that customer's data, and opens the gallery after that.
 */
import type { Page } from '@playwright/test';
import { openGallery } from '../support/openGallery.ts';
import { demoCustomer, signIn } from '../support/signIn.ts';
import { expect, test } from '../support/test.ts';

/**
 * Leaves out buttons that are in the document but not visible, such as those of a page further
 * back. For a regular expression, exact has no effect, so those patterns carry their own anchors.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

test.beforeEach(async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
});

test('a card is activated by the code in its letter, after a wrong one too', async ({
  app,
  page,
  standIn,
}) => {
  // Names the customer who was signed in above, and comes before the gallery is opened so that the
  // page finds a card ordered nine days ago.
  await standIn.changeCreditCard(demoCustomer('everything').phone, { orderedDaysAgo: 9 });
  await openGallery(app, 'PagesToCome');
  await button(page, 'Activation code').click();
  const code = page.getByLabel(/digit 1 of 6/);
  // All six digits go into the first box, which has to spread them over the others.
  await code.fill('000000');
  await button(page, 'Continue').click();
  const refusal = page.getByRole('dialog', { name: 'Your card isn’t active yet' });
  await expect(refusal).toContainText('letter');
  await refusal.getByRole('button', { name: 'Try again' }).click();
  // A refused code is cleared, unlike the one that fails offline below.
  await expect(code).toHaveValue('');
  await code.fill('123456');
  // What was never sent may be right.
  await page.context().setOffline(true);
  await button(page, 'Continue').click();
  const offline = page.getByRole('dialog', { name: 'You’re offline' });
  await offline.getByRole('button', { name: 'Try again' }).click();
  await page.context().setOffline(false);
  // Nothing is typed again after the lost connection, so this succeeds if the code was kept.
  await button(page, 'Continue').click();
  await page
    .getByRole('dialog', { name: 'Your card is ready to use' })
    .getByRole('button', { name: 'Done' })
    .click();
  await expect(page.getByRole('heading', { name: /cash back/ })).toBeVisible();
});

test('the first page for checks tells the fee, and the one for instant transfers leads to the card', async ({
  app,
  page,
}) => {
  await openGallery(app, 'PagesToCome');
  await button(page, 'Check amount').click();
  await expect(page.getByText('Mailing fee: Free')).toBeVisible();
  await button(page, '5').click();
  await button(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Who is the check for?' })).toBeVisible();

  // Opening the gallery anew leaves the check's pages behind.
  await openGallery(app, 'PagesToCome');
  await button(page, 'Instant transfers').click();
  await expect(page.getByText(/for a fee of 2%/)).toBeVisible();
  await button(page, 'Add a debit card').click();
  await expect(page.getByRole('heading', { name: 'Your debit card' })).toBeVisible();
});

test('a partner’s shopper corrects the address that their card is added with', async ({
  app,
  page,
}) => {
  await openGallery(app, 'PosLoans');
  await button(page, 'Card address at a partner').click();
  // The button's name goes on with the address itself, so its beginning is matched here, and the
  // new street in the same name at the end.
  await button(page, /^Billing address/).click();
  await page.getByLabel('Street address').fill('1 elm st');
  await button(page, 'Continue').click();
  await page.getByRole('radio', { name: /1 elm st/ }).click();
  await button(page, 'Continue').click();
  await expect(button(page, /^Billing address.*1 elm st/)).toBeVisible();
});

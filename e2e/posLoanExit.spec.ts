import type { Page } from '@playwright/test';
import { heardByPartner } from './support/hostPage.ts';
import { field, press } from './support/openCheckout.ts';
import { applyAsCustomer, chooseOffer, openLoan, proveShopper } from './support/posLoan.ts';
import { demoCustomer } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const HALF_AN_HOUR = '30:01';

test('whoever is declined learns why, and the partner hears it once', async ({
  app: _app,
  page,
}) => {
  const frame = await applyAsCustomer(page, 'loan-450-frozen');
  await expect(
    frame.getByRole('heading', { name: 'Evelyn, we can’t offer you a loan this time' }),
  ).toBeVisible();
  const opened = page
    .context()
    .waitForEvent('request', (request) => /unfreeze$/.test(request.url()));
  await press(frame, 'Lift the freeze at TransUnion');
  await opened;
  await press(frame, 'Back to Grovane');
  await expect(frame.getByRole('button', { name: 'Create an account' })).toBeVisible();
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'DENIED' }]);
});

test('whoever must confirm their sign-in by a link in an email takes no loan without it', async ({
  app: _app,
  page,
}) => {
  const frame = await openLoan(page, { loanId: 'loan-450', keep: true });
  await proveShopper(frame, demoCustomer('must open a magic link').phone);
  await expect(frame.getByText('You haven’t borrowed anything')).toBeVisible();
  await press(frame, 'Go back');
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'INCOMPLETE' }]);
});

test('closing asks first, and nothing of the shopper stays in the partner’s page', async ({
  app: _app,
  page,
}) => {
  const frame = await openLoan(page, { loanId: 'loan-450', keep: true });
  await proveShopper(frame);
  await field(frame, 'First name').fill('Nadia');
  await press(frame, 'Close');
  await expect(frame.getByRole('dialog')).toContainText('You haven’t borrowed anything.');
  await press(frame, 'Keep going');
  await expect(field(frame, 'First name')).toHaveValue('Nadia');
  await press(frame, 'Close');
  await press(frame, 'Leave');
  await expect(frame.getByRole('button', { name: 'Create an account' })).toBeVisible();
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'INCOMPLETE' }]);
});

test('an application ends after half an hour, and a loan that was taken doesn’t', async ({
  app,
  page,
}) => {
  test.slow();
  await page.clock.install();
  // The test's clock can't run in the frame that holds the loan's terms.
  app.expectError(/^Blocked script execution in 'about:srcdoc'/);
  const taken = await applyAsCustomer(page, 'loan-450-saved');
  await chooseOffer(taken, /6 times/);
  await press(taken, 'Accept loan');
  const ready = taken.getByRole('heading', { name: 'Your loan is ready' });
  await expect(ready).toBeVisible();
  await page.clock.fastForward(HALF_AN_HOUR);
  await expect(ready).toBeVisible();
  await expect(taken.getByRole('dialog')).toBeHidden();
  // Whoever closes the page has the loan all the same, also before they have signed in anew.
  await page.reload();
  await press(taken, 'Close');
  await press(taken, 'Leave');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([
      { application_status: 'APPROVED', term_length: 6, monthly_installment_amount: 77.87 },
    ]);

  const idle = await openLoan(page, { loanId: 'loan-451', keep: true });
  await proveShopper(idle);
  await expect(field(idle, 'First name')).toBeVisible();
  await page.clock.fastForward(HALF_AN_HOUR);
  await expect(idle.getByRole('dialog')).toContainText('Your session has ended');
  await press(idle, 'Back to Grovane');
  await expect.poll(() => heardByPartner(page)).toEqual([{ application_status: 'INCOMPLETE' }]);
});

test('outside a frame the way leads back to the partner, and to nobody else’s page', async ({
  app,
  page,
}) => {
  const partner = 'https://www.grovane.example/order';
  await page.route(`${partner}*`, (route) => route.fulfill({ body: 'Your order' }));
  for (const [returnUrl, arrival] of [
    [partner, 'Your order'],
    ['https://grovane.example.thief.example/', 'Create an account'],
  ] as const) {
    await app.open(
      `/link/onboarding?partnerChannel=GROVANE_ECOMM&loanId=loan-450&returnUrl=${encodeURIComponent(returnUrl)}`,
    );
    await proveShopper(page);
    await expect(field(page, 'First name')).toBeVisible();
    expect(await readKeptSecrets(page), 'on a computer that may be somebody else’s').toEqual([]);
    await press(page, 'Close');
    await press(page, 'Leave');
    await expect(page.getByText(arrival, { exact: true })).toBeVisible();
  }
});

const readKeptSecrets = (page: Page) =>
  page.evaluate(async () => {
    const opening = indexedDB.open('secure-storage');
    opening.onupgradeneeded = () => opening.result.createObjectStore('items');
    await new Promise((resolve) => opening.addEventListener('success', resolve));
    const keys = opening.result.transaction('items').objectStore('items').getAllKeys();
    await new Promise((resolve) => keys.addEventListener('success', resolve));
    return keys.result;
  });

test('a service that is closed says so before anybody has told anything', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/503/);
  await standIn.fail({ path: '/halden/*/applications/:id', status: 503 });
  const frame = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(frame);
  await expect(
    frame.getByRole('heading', { name: 'Pay later isn’t available right now' }),
  ).toBeVisible({
    timeout: 30_000,
  });
});

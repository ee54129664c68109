import { field, press } from './support/openCheckout.ts';
import { applyAsCustomer, applyForLoan, openLoan, proveShopper } from './support/posLoan.ts';
import { enterCode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const OFFERS = { name: 'Choose how to pay it back' };

test('the lender’s codes are entered, sent anew and told when they’re wrong', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await applyAsCustomer(page, 'loan-450-email-sms');
  await expect(frame.getByText(/We emailed six digits to \S+@example\.com/)).toBeVisible();
  await enterCode(frame, '111111');
  const refusal = frame.getByText('That code isn’t right').filter({ visible: true }).first();
  await expect(refusal).toBeVisible();
  await press(frame, /^Send a new code/);
  await expect(refusal).toBeHidden();
  // A reply that gets lost doesn't have anybody enter a code that is used up.
  await standIn.fail({ path: '*/email-code', loseReply: true, times: 1 });
  await enterCode(frame);

  await expect(frame.getByText(/the number ending in 0102/)).toBeVisible();
  await enterCode(frame);
  await expect(frame.getByRole('heading', OFFERS)).toBeVisible();
  const asked = (await standIn.requests()).map(({ path }) => path.split('/').slice(-2).join('/'));
  expect(asked).toContain('email-code/resend');
  expect(asked).not.toContain('sms-code/resend');
});

test('details are corrected as they show, and an identity check comes before the offers', async ({
  app: _app,
  page,
  standIn,
}) => {
  test.slow();
  const frame = await openLoan(page, { loanId: 'loan-450-correct-identity' });
  await proveShopper(frame);
  await applyForLoan(frame);
  await press(frame, 'Check my details');
  await press(frame, 'Agree and continue');
  await expect(frame.getByRole('dialog')).toContainText('Your details are the same as before');
  await press(frame, 'Check my details');
  await field(frame, 'SSN or ITIN').fill('219-45-0099');
  await press(frame, 'Agree and continue');
  await expect(frame.getByText(/^That number isn’t valid/).first()).toBeVisible();

  await field(frame, 'SSN or ITIN').fill('219-45-6780');
  await press(frame, /^Home address/);
  await field(frame, 'Street address').fill('');
  await field(frame, 'Street address').pressSequentially('market st');
  await frame.getByRole('option', { name: /1200 Market Street/ }).click();
  await press(frame, 'Done');
  await press(frame, 'Confirm');
  await expect(frame.getByText(/1200 Market St/).filter({ visible: true })).toBeVisible();
  await press(frame, 'Agree and continue');

  const check = frame.frameLocator('iframe[title="Identity check"]');
  await press(frame, 'Verify identity');
  await check.getByRole('button', { name: 'Cancel' }).click();
  await expect(frame.getByRole('dialog')).toContainText('You’re not verified yet');
  await press(frame, 'Try again');
  await check.getByRole('button', { name: 'Pass the check' }).click();
  await expect(frame.getByRole('heading', OFFERS)).toBeVisible();

  const sent = (await standIn.requests()).filter(({ path }) => path.endsWith('/data-correction'));
  expect(sent.at(-1)?.body).toMatchObject({
    applicant: { ssn: '219456780', address: { address1: '1200 Market St', state: 'TN' } },
  });
});

test('a fraud alert is checked by text message, or by a word where the number is known', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await applyAsCustomer(page, 'loan-450-mismatch');
  await expect(
    frame.getByRole('heading', { name: 'We’ll text the number ending in 0102' }),
  ).toBeVisible();
  await press(frame, 'Continue');
  await expect(frame.getByRole('heading', { name: 'Answer our text to continue' })).toBeVisible();
  await expect(frame.getByRole('heading', OFFERS)).toBeVisible();

  const known = await applyAsCustomer(page, 'loan-450-match');
  await standIn.fail({ path: '*/fraud-alert', status: 400 });
  await press(known, 'Continue');
  await expect(
    known.getByRole('heading', { name: 'Something went wrong on our side' }),
  ).toBeVisible();
  await expect(known.getByText(/Nothing was borrowed/)).toBeVisible();
});

import { SCOPES } from '../src/core/session/claims.ts';
import { field, press } from './support/openCheckout.ts';
import {
  applyForLoan,
  giveContactInfo,
  giveIdentity,
  giveName,
  openLoan,
  proveShopper,
} from './support/posLoan.ts';
import {
  demoCustomer,
  enterCode,
  enterPasscode,
  passcodeBoxes,
  underPasscode,
} from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const LOANS = '/halden/*/applications/:id';
const OFFERS = { name: 'Choose how to pay it back' };

test('a new shopper tells who they are, goes back among the questions, and applies once', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await openLoan(page, { loanId: 'loan-450-slow' });
  await proveShopper(frame);
  await giveName(frame);
  await giveContactInfo(frame);
  await expect(field(frame, 'Date of birth')).toBeVisible();
  // By the browser's own button.
  await frame.locator('body').evaluate(() => history.back());
  await expect(field(frame, 'Email address')).toBeVisible();
  await press(frame, 'Back');

  // What they have told comes again, page by page.
  await field(frame, 'First name').fill('Nadine');
  await press(frame, 'Next');
  await expect(field(frame, 'Email address')).toHaveValue('nadia.newman@example.com');
  await press(frame, 'Next');
  // The lender has the answers a moment later.
  await standIn.fail({ path: `${LOANS}/profile`, status: 200, body: {}, times: 2 });
  await giveIdentity(frame);
  await expect(frame.getByRole('heading', { name: 'Does everything look right?' })).toBeVisible();
  await expect(field(frame, 'First name')).toHaveValue('Nadine');
  await field(frame, 'Last name').fill('Newmann');
  await standIn.fail({ path: `${LOANS}/submit`, loseReply: true, times: 1 });
  await press(frame, 'Agree and continue');
  await expect(frame.getByRole('heading', OFFERS)).toBeVisible({ timeout: 20_000 });

  const sent = (await standIn.requests()).filter(({ path }) => path.endsWith('/submit'));
  // Sent once more after the lost reply, it's still the same.
  expect(new Set(sent.map(({ headers }) => headers['idempotency-key'])).size).toBe(1);
  expect(sent[0]?.body).toMatchObject({
    applicant: {
      first_name: 'Nadine',
      last_name: 'Newmann',
      email: 'nadia.newman@example.com',
      dob: '1990-04-12',
      // The back end has it from the question.
      ssn: '',
      address: { address1: '218 Maple St', postal_code: '72764' },
    },
  });
});

test('a tax id that the lender refuses is corrected where it stands', async ({
  app: _app,
  page,
}) => {
  const frame = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(frame);
  await applyForLoan(frame, '219-45-0099');
  await expect(
    frame.getByText('That number isn’t valid. Check it for typos.').first(),
  ).toBeVisible();
  await field(frame, 'SSN or ITIN').fill('219-45-6789');
  await press(frame, 'Agree and continue');
  await expect(frame.getByRole('heading', OFFERS)).toBeVisible();
});

test('whoever comes back goes on with the first question that they haven’t answered', async ({
  app: _app,
  page,
  standIn,
}) => {
  const begun = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(begun);
  await giveName(begun);
  await expect(field(begun, 'Email address')).toBeVisible();

  const resumed = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(resumed);
  await giveContactInfo(resumed);
  await expect(field(resumed, 'Date of birth')).toBeVisible();

  // Of an identity that is half known only the rest is asked for.
  await standIn.changeProfile(demoCustomer('new').phone, { dob: '1990-04-12' });
  const last = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(last);
  await expect(last.getByRole('heading', { name: 'What’s your SSN or ITIN?' })).toBeVisible();
  await field(last, 'SSN or ITIN').fill('219-45-6789');
  await press(last, 'Next');
  await expect(last.getByRole('heading', { name: 'Does everything look right?' })).toBeVisible();
});

test('a customer proves their account, and applies with what is known', async ({
  app: _app,
  page,
}) => {
  const { phone, passcode } = demoCustomer('checking only');
  const frame = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(frame, phone);
  const help = frame.getByText('Contact support');
  for (const wrong of ['0000', '0001', '0002']) {
    await expect(help).toBeHidden();
    const refusal = page.waitForResponse(/oauth\/token/);
    await enterPasscode(frame, wrong);
    await refusal;
    await expect(underPasscode(frame)).toContainText('That passcode isn’t right.');
  }
  await expect(help).toBeVisible();
  await enterPasscode(frame, passcode);
  await expect(frame.getByRole('heading', { name: 'Welcome back' })).toBeVisible();
  await press(frame, 'Agree and continue');
  await expect(frame.getByRole('heading', OFFERS)).toBeVisible();
});

test('an account is proven also where only the renewed token asks for that', async ({
  app: _app,
  page,
}) => {
  await page.route('**/oauth/token', async (route) => {
    const response = await route.fetch();
    const isRenewal = /grant_type\W+refresh_token/.test(route.request().postData() ?? '');
    const scope = isRenewal && { scope: SCOPES.LOGIN_WITH_PASSCODE };
    await route.fulfill({ response, json: { ...(await response.json()), ...scope } });
  });
  const frame = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(frame);
  await expect(passcodeBoxes(frame).first()).toBeVisible();
});

test('an account without a passcode is proven by the tax id, and a locked one gets help', async ({
  app: _app,
  page,
}) => {
  const frame = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(frame, demoCustomer('must give last four digits: 6789').phone);
  await field(frame, 'Last four digits').fill('1111');
  await press(frame, 'Continue');
  await expect(frame.getByText(/^Those digits/).first()).toBeVisible();
  await field(frame, 'Last four digits').fill('6789');
  await press(frame, 'Continue');
  await expect(frame.getByRole('heading', { name: 'Welcome back' })).toBeVisible();

  const locked = await openLoan(page, { loanId: 'loan-451' });
  await proveShopper(locked, demoCustomer('blocked').phone);
  await expect(locked.getByRole('dialog')).toContainText('locked');
});

test('whoever finds that their email has an account claims it, and goes on with the loan', async ({
  app: _app,
  page,
}) => {
  const frame = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(frame, demoCustomer('e-mail has an account').phone);
  await expect(
    frame.getByRole('heading', { name: 'Your email already has an account' }),
  ).toBeVisible();
  await enterCode(frame);
  await enterPasscode(frame, '7391');
  await expect(frame.getByRole('heading', { name: 'Type it once more' })).toBeVisible();
  await enterPasscode(frame, '7391');
  await expect(frame.getByRole('heading', { name: 'Welcome back' })).toBeVisible();
});

test('a loan that can’t be read ends in words, and another’s sends to the right number', async ({
  app: _app,
  page,
}) => {
  const unknown = await openLoan(page, { loanId: 'loan-unknown' });
  await proveShopper(unknown);
  await expect(
    unknown.getByRole('heading', { name: 'Something went wrong on our side' }),
  ).toBeVisible();

  const own = await openLoan(page, { loanId: 'loan-450' });
  await proveShopper(own);
  await expect(field(own, 'First name')).toBeVisible();
  const others = await openLoan(page, { loanId: 'loan-450' });
  const { phone, passcode } = demoCustomer('checking only');
  await proveShopper(others, phone);
  await enterPasscode(others, passcode);
  await expect(others.getByRole('dialog')).toContainText('started with a different number');
  await press(others, 'Close');
  await proveShopper(others);
  await expect(field(others, 'First name')).toBeVisible();
});

import type { FrameLocator, Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

// Some of the longest roads there are.
test.slow();

const { phone } = demoCustomer('new');
const SUBMIT = '/halden/credit-score/v1/applications/:id/submit';
const SSN = '/zarrow/profile/user/onboarding/ssn';

const visible = (page: Page | FrameLocator, label: string | RegExp) =>
  page.getByLabel(label).filter({ visible: true });

async function choosePasscode(page: Page) {
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
}

async function giveContactInfo(page: Page | FrameLocator) {
  await expect(heading(page, 'How can we reach you?')).toBeVisible();
  await visible(page, 'Email address').fill('nadia.newman@example.com');
  await button(page, /^Home address/).click();
  await visible(page, 'Street address').pressSequentially('maple st');
  await page.getByRole('button', { name: '218 Maple Street' }).click();
  await button(page, 'Done').click();
  await button(page, 'Confirm').click();
  await button(page, 'Next').click();
}

async function giveIdentity(page: Page | FrameLocator, ssn: string) {
  await visible(page, /^Date of birth/).fill('01/31/1990');
  await visible(page, 'Social Security number').fill(ssn);
}

test.describe('at the front door that signs up by product', () => {
  test.use({ hasNewFrontDoor: true });

  async function signUp(page: Page) {
    await button(page, 'Create an account').click();
    await page.getByTestId('front-door-vantu_credit_insights').click();
    await visible(page, 'First name').fill('Nadia');
    await visible(page, 'Last name').fill('Newman');
    await button(page, 'Next').click();
    await visible(page, 'Phone number').fill(phone);
    await button(page, 'Continue').click();
    await enterCode(page);
    await giveContactInfo(page);
  }

  test('a newcomer gets their score, by a tax id that was saved', async ({
    app,
    page,
    standIn,
  }) => {
    await app.open();
    await signUp(page);
    await giveIdentity(page, '123456789');
    await page.keyboard.press('Tab');
    await expect(page.getByText(/^Check all nine digits of your Social/)).toBeVisible();
    await expect(button(page, 'Agree and see my score')).toBeDisabled();
    await giveIdentity(page, '123454321');

    await standIn.fail({ path: SSN, status: 400, times: 1 });
    await button(page, 'Agree and see my score').click();
    await expect(page.getByText(/couldn’t save: SSN/)).toBeVisible();
    await button(page, 'OK').click();
    const submissions = async () =>
      (await standIn.requests()).filter(({ path }) => path.endsWith('/submit'));
    expect(await submissions()).toHaveLength(0);

    await standIn.fail({ path: SUBMIT, loseReply: true, times: 1 });
    await button(page, 'Agree and see my score').click();
    await choosePasscode(page);
    await expect(page.getByTestId('credit-insights-card')).toBeVisible();
    expect(await submissions()).toHaveLength(1);
  });
});

import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { demoCustomer, enterCode, enterPasscode, passcodeBoxes, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const APPLICATIONS = '/halden/invest/v1/applications';
const BENEFICIARIES = '/halden/invest/v1/accounts/:id/beneficiaries';
const NEWCOMER = 'new to investing';

const at = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string | RegExp) =>
  page.getByLabel(name).filter({ visible: true });
const entrance = (page: Page) => at(page, 'cross-sell-invest-interstitial-footer-primary-button');

async function openShare(page: Page) {
  await page
    .getByRole('button', { name: /^Invest/ })
    .first()
    .click();
  await at(page, 'invest-ftux-search-button').click();
  await page.getByPlaceholder(/./).filter({ visible: true }).fill('Voltaro');
  await at(page, 'asset-search-screen').getByRole('button', { name: 'Voltaro' }).first().click();
}

async function buy(page: Page) {
  await at(page, 'asset-buy-button').click();
  await page.getByRole('radio', { name: '$10', exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
  await expect(entrance(page)).toBeVisible();
}

async function choose(page: Page, question: string, answer: string) {
  await at(page, `finance-screen-${question}`).click();
  await page.getByRole('radio', { name: answer, exact: true }).click();
  await expect(page.getByRole('radio')).toHaveCount(0);
}

async function tellOfMoney(page: Page, status = 'Retired') {
  await choose(page, 'employment-status', status);
  await choose(page, 'income', 'Under $25,000');
  await choose(page, 'networth', '$1,000,000 or more');
  await at(page, 'finance-screen-country').click();
  await page.getByPlaceholder('Search countries').fill('mex');
  await page.getByRole('button', { name: 'Mexico' }).click();
  await button(page, 'Next').click();
}

async function answerNoToAll(page: Page) {
  const no = page.getByRole('radio', { name: 'No' });
  await no.first().click();
  await no.last().click();
  await button(page, 'Next').click();
}

async function agree(page: Page) {
  const send = at(page, 'invest-agreement-screen-button');
  const consents = page.getByRole('checkbox').filter({ visible: true });
  await consents.first().click();
  await expect(send).toBeDisabled();
  await consents.last().click();
  await send.click();
}

test('a first buy opens an account on its way, and goes on as it was chosen', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, NEWCOMER);
  await openShare(page);
  await buy(page);

  await test.step('a failed start can be tried again', async () => {
    await standIn.fail({ path: APPLICATIONS, method: 'POST', status: 500, times: 1 });
    await entrance(page).click();
    await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
    await entrance(page).click();
  });
  await expect(at(page, 'invest-regulatory-screen')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await page.getByRole('radio', { name: 'No' }).first().click();
  await page.getByRole('radio', { name: 'Yes' }).last().click();
  await button(page, 'Next').click();
  await field(page, 'Company name').fill('Harbor Street Foods');
  await field(page, 'Ticker symbol').fill('hrbr');
  await button(page, 'Next').click();

  await test.step('whoever works says where', async () => {
    await choose(page, 'employment-status', 'Employed');
    await choose(page, 'occupation', 'Sales');
    await at(page, 'finance-screen-employer-name-input').fill('Harbor Street Foods');
    await at(page, 'finance-screen-employer-address').click();
    await field(page, 'Street address').fill('PO Box 12');
    await field(page, 'City').fill('Rogers');
    await field(page, 'ZIP code').fill('72758');
    await expect(button(page, 'Done')).toBeDisabled();
    await at(page, 'employer-address-screen-state').click();
    await at(page, 'employer-address-screen-state-AR').click();
    await button(page, 'Done').click();
    await expect(at(page, 'finance-screen-employer-address')).toContainText('PO Box 12');
    await expect(at(page, 'finance-screen-occupation')).toContainText('Sales');
    expect(await accessibilityFaults(page)).toEqual([]);
  });
  await tellOfMoney(page, 'Self-employed');
  await agree(page);

  await expect(page.getByText('Your investing account is open')).toBeVisible({ timeout: 30_000 });
  await button(page, 'Continue').click();
  await expect(at(page, 'invest-order-confirmation-total')).toContainText('$10.00');
  // Nothing leads back into the application.
  await page.goBack();
  await expect(at(page, 'invest-asset-details-screen')).toBeVisible();
});

test('an application is taken up where it was left, and may take longer', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(demoCustomer(NEWCOMER).phone, { last_four_ssn: '0010' });
  await app.open();
  await signIn(page, NEWCOMER);
  await openShare(page);
  await standIn.fail({ path: `${APPLICATIONS}/citizenship-countries`, status: 400 });
  await buy(page);
  await entrance(page).click();
  await answerNoToAll(page);
  await test.step('countries that can’t be loaded can be asked for again', async () => {
    const failure = at(page, 'invest-finance-screen-load-failed');
    await expect(failure).toBeVisible();
    await standIn.endFaults();
    await failure.getByRole('button').click();
    await expect(failure).toHaveCount(0);
  });
  await test.step('closing asks first, and leads back to the share', async () => {
    await expect(at(page, 'invest-finance-screen')).toBeVisible();
    await button(page, 'Close').click();
    await page.getByRole('button', { name: 'Keep going' }).click();
    await button(page, 'Close').click();
    await page.getByRole('button', { name: 'Leave' }).click();
    await buy(page);
    await entrance(page).click();
    await expect(at(page, 'invest-finance-screen')).toBeVisible();
  });
  await tellOfMoney(page);
  await agree(page);
  const pending = page.getByText('Your application is in');
  await expect(pending).toBeVisible({ timeout: 30_000 });
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Done').click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await openShare(page);
  await buy(page);
  await entrance(page).click();
  await expect(pending).toBeVisible();
});

test('details are certified first where the broker asks for it, and a refusal is told', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer(NEWCOMER);
  await standIn.changeProfile(phone, { last_four_ssn: '0003' });
  await app.open();
  await signIn(page, NEWCOMER);
  await openShare(page);
  await buy(page);
  await entrance(page).click();
  await expect(at(page, 'invest-verify-pii-screen-name')).toContainText('Theo Barnes');
  expect(await accessibilityFaults(page)).toEqual([]);
  await field(page, 'SSN or ITIN').fill('212550003');
  await button(page, 'These are my details').click();
  await answerNoToAll(page);
  await tellOfMoney(page);
  await standIn.changeProfile(phone, { last_four_ssn: '0001' });
  await agree(page);
  await expect(page.getByText('We can’t open an investing account for you')).toBeVisible({
    timeout: 30_000,
  });
});

const openSettings = async (page: Page) => {
  await page.getByTestId('invest-card').click();
  await at(page, 'invest-settings-nav-button').click();
};

async function nameBeneficiary(page: Page, name: string) {
  await button(page, 'Add a beneficiary').click();
  await field(page, 'Full name').fill(name);
  await field(page, /^Date of birth/).fill('02032015');
  await field(page, 'Email address').fill('ada@mail.example');
  await field(page, 'Phone number').fill('2125550199');
}

test('a first beneficiary gets all, and a second one shares', async ({ app, page, standIn }) => {
  await app.open();
  await signIn(page, 'invests');
  await openSettings(page);
  await button(page, 'Beneficiaries and trusted contact').click();
  await nameBeneficiary(page, 'Ada Quill');

  await test.step('what couldn’t be saved stays as it was entered', async () => {
    await standIn.fail({ path: BENEFICIARIES, method: 'PUT', status: 422, times: 1 });
    app.expectError(/Failed to update beneficiaries/);
    await button(page, 'Done').click();
    await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
    await expect(field(page, 'Full name')).toHaveValue('Ada Quill');
  });
  await button(page, 'Done').click();
  await expect(at(page, 'invest-people-screen-beneficiary-0')).toContainText('100%');

  await nameBeneficiary(page, 'Bo Quill');
  await button(page, 'Next').click();
  await field(page, 'Ada Quill').fill('60');
  await field(page, 'Bo Quill').fill('50');
  await expect(page.getByText('The shares must add up to 100%.')).toBeVisible();
  await expect(button(page, 'Done')).toBeDisabled();
  expect(await accessibilityFaults(page)).toEqual([]);
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('40');
  await button(page, 'Done').click();
  await expect(at(page, 'invest-people-screen-beneficiary-0')).toContainText('60%');
  await expect(at(page, 'invest-people-screen-beneficiary-1')).toContainText('40%');

  await test.step('whoever is left gets all again', async () => {
    await at(page, 'invest-people-screen-beneficiary-0').click();
    await button(page, 'Remove beneficiary').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
    await expect(at(page, 'invest-people-screen-beneficiary-0')).toContainText('Bo Quill');
    await expect(at(page, 'invest-people-screen-beneficiary-0')).toContainText('100%');
  });

  await button(page, 'Add a trusted contact').click();
  await field(page, 'Full name').fill('Cy Quill');
  await field(page, 'Email address').fill('cy@mail.example');
  await field(page, 'Phone number').fill('2125550198');
  await button(page, 'Done').click();
  await expect(at(page, 'invest-people-screen-trusted-contact-cell')).toContainText('Cy Quill');
});

test('the e-mail address changes with a code, and only to one that is free', async ({
  app,
  page,
}) => {
  const change = async (email: string) => {
    await field(page, 'Email address').fill(email);
    await button(page, 'Continue').click();
    await enterCode(page);
  };
  await app.open();
  await signIn(page, 'invests');
  await openSettings(page);
  await button(page, 'Email address').click();
  await enterPasscode(page, demoCustomer('invests').passcode);
  await expect(passcodeBoxes(page)).toHaveCount(0);
  for (const _ of [1, 2]) {
    await change('evelyn.brooks@example.com');
    await expect(at(page, 'edit-email-form-input-tooltip')).toContainText('Another account uses');
  }
  await change('nora.quill@mail.example');
  await expect(page.getByTestId('global-toast-header')).toHaveText('Your email is updated');
  await expect(at(page, 'invest-settings-screen')).toBeVisible();

  await test.step('a change that is refused for risk ends where it began', async () => {
    await button(page, 'Email address').click();
    await enterPasscode(page, demoCustomer('invests').passcode);
    await expect(passcodeBoxes(page)).toHaveCount(0);
    await change('denied@mail.example');
    await expect(at(page, 'invest-profile-change-denied-screen').first()).toBeVisible();
    await button(page, 'Close').click();
    await expect(at(page, 'invest-settings-screen')).toBeVisible();
  });
});

test('a change that asks for the passcode waits with its page while a link leads elsewhere, where another can ask, too', async ({
  app,
  page,
}) => {
  const { passcode } = demoCustomer('invests');
  const question = page.getByRole('dialog', { name: 'Enter your passcode' });
  await app.open();
  await signIn(page, 'invests');
  await openSettings(page);
  await button(page, 'Email address').click();
  await enterPasscode(page, passcode);
  await expect(question).toHaveCount(0);
  await field(page, 'Email address').fill('nora.quill@mail.example');
  await button(page, 'Continue').click();
  // By then the passcode was entered too long ago.
  let isDue = true;
  await page.route('**/zarrow/authentication/command', (route) => {
    if (!isDue || route.request().postDataJSON()?.command_name !== 'UPDATE_EMAIL') {
      return route.fallback();
    }
    isDue = false;
    return route.fulfill({ status: 403, json: { type: 'PASSCODE_STEP_UP_REQUIRED' } });
  });
  await enterCode(page);
  await expect(question).toBeVisible();

  await page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    'https://link.tamlo.example/link/profile/account',
  );
  await expect(question).toBeHidden();
  await at(page, 'profile-menu-item-passcode').click();
  const other = page.getByRole('dialog', { name: 'Enter your current passcode' });
  await other.getByLabel('Passcode, digit 1 of 4').fill(passcode);
  await expect(other).toHaveCount(0);
  await page.goBack();
  await at(page, 'profile-menu-item-passcode').waitFor();
  await page.goBack();

  await expect(question).toBeVisible();
  await expect(passcodeBoxes(page).first()).toBeFocused();
  await enterPasscode(page, passcode);
  await expect(page.getByTestId('global-toast-header')).toHaveText('Your email is updated');
});

import type { Page } from '@playwright/test';
import {
  comeBackByPasscode,
  demoCustomer,
  enterCode,
  enterPasscode,
  signIn,
} from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const AUTHENTICATION = '/zarrow/authentication/command';

const shown = (page: Page, label: string) => page.getByLabel(label).filter({ visible: true });
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

async function openProfile(app: TestedApp, page: Page, item: 'details' | 'account' | 'referral') {
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('profile-tab').click();
  await page.getByTestId(`profile-menu-item-${item}`).click();
}

/** Enters another address or number, and the code that goes there. */
async function changeContact(page: Page, label: 'Email address' | 'Phone number', value: string) {
  await shown(page, label).fill(value);
  await press(page, 'Continue');
  await enterCode(page);
}

test('a new e-mail is proven by a code and then shows, and the passcode goes with it', async ({
  app,
  page,
  standIn,
}) => {
  await openProfile(app, page, 'details');
  await page.getByTestId('email').click();
  await expect(shown(page, 'Email address')).toHaveValue('evelyn.brooks@example.com');
  await shown(page, 'Email address').fill('evie@example.com');
  await press(page, 'Continue');
  await enterCode(page, '000000');
  const refusal = page.getByTestId('verify-otp-code-form-code-tooltip');
  await expect(refusal).toContainText('That code isn’t right, or it has expired.');
  await expect(page.getByLabel('Code, digit 1 of 6')).toHaveValue('');
  await standIn.fail({ path: AUTHENTICATION, loseReply: true, times: 1 });
  await enterCode(page);
  await expect(page.getByTestId('email').filter({ visible: true })).toContainText(
    'evie@example.com',
  );
  await comeBackByPasscode(page);
  await enterPasscode(page, demoCustomer('everything').passcode);
  await page.getByTestId('total-balance').waitFor();
});

test('a name that isn’t on file can be added', async ({ app, page, standIn }) => {
  const { phone } = demoCustomer('everything');
  await standIn.changeProfile(phone, { first_name: '', last_name: '' });
  await openProfile(app, page, 'details');
  await expect(page.getByTestId('legal-name')).toHaveText('Legal nameAdd');
  await page.getByTestId('legal-name').click();
  await expect(shown(page, 'First name')).toHaveValue('');
});

test('another account’s e-mail or number leads back to its form', async ({ app, page }) => {
  await openProfile(app, page, 'details');
  await page.getByTestId('email').click();
  await changeContact(page, 'Email address', 'carlos.reyes@example.com');
  await expect(page.getByTestId('edit-email-form-input-tooltip')).toHaveText(/^Another account/);
  await expect(shown(page, 'Email address')).toHaveValue('carlos.reyes@example.com');
  await page.goBack();

  await page.getByTestId('phone').click();
  await expect(shown(page, 'Phone number')).toHaveValue('(212) 555-0102');
  await changeContact(page, 'Phone number', '2125550101');
  await expect(page.getByTestId('edit-phone-number-form-input-tooltip')).toHaveText(
    /^Another account/,
  );
});

test('a change that is refused for risk changes nothing', async ({ app, page }) => {
  await openProfile(app, page, 'details');
  await page.getByTestId('phone').click();
  await changeContact(page, 'Phone number', '2125550190');
  await expect(page.getByRole('heading', { name: 'We can’t make this change' })).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByTestId('phone')).toContainText('(212) 555-0102');
});

for (const [end, email] of [
  ['Pass the check', 'identity@example.com'],
  ['Cancel', 'evelyn.brooks@example.com'],
] as const) {
  test(`an e-mail that needs an identity check, which ends with "${end}"`, async ({
    app,
    page,
  }) => {
    await openProfile(app, page, 'details');
    await page.getByTestId('email').click();
    await changeContact(page, 'Email address', 'identity@example.com');
    await press(page, 'Verify my identity');
    const check = page.frameLocator('iframe[title="Identity check"]');
    await check.getByRole('button', { name: end }).click();
    await expect(page.getByTestId('email')).toContainText(email);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

test('a number that needs the passcode is taken once that was entered', async ({ app, page }) => {
  await openProfile(app, page, 'details');
  await page.getByTestId('phone').click();
  await changeContact(page, 'Phone number', '2125550192');
  await enterPasscode(page, demoCustomer('everything').passcode);
  await expect(page.getByText('Passcode confirmed. Continue to get a new code.')).toBeVisible();
  await expect(shown(page, 'Phone number')).toHaveValue('(212) 555-0192');
  await expect(shown(page, 'Phone number')).toBeFocused();
  await press(page, 'Continue');
  await enterCode(page);
  await expect(page.getByTestId('phone')).toContainText('(212) 555-0192');
});

test('whoever may live where they work can say so; an address that doesn’t exist is refused', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('everything');
  await standIn.changeBanking(phone, { user: { partner: 'GROVANE_ASSOCIATE' } });
  await openProfile(app, page, 'details');
  await page.getByTestId('home-address').click();
  await shown(page, 'Street address').fill('Nowhere 1');
  // On a phone that lies on its side, the fields leave no room below them.
  await page.setViewportSize({ width: 740, height: 360 });
  await press(page, 'Done');
  const refusal = page.getByTestId('edit-address-check-tooltip');
  await expect(refusal).toContainText('couldn’t find');
  await expect(refusal).toBeInViewport();

  await shown(page, 'Street address').fill('1 Commercial Road');
  await press(page, 'Done');
  await press(page, 'Confirm');
  await expect(page.getByTestId('home-address')).toContainText('1 Commercial Rd');
});

test('a friend can be invited, in a browser without a share sheet by a copy of the link', async ({
  app,
  page,
  standIn,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Otherwise friends are invited to the checking account, which brings more.
  const { phone } = demoCustomer('everything');
  await standIn.changeBanking(phone, { codes: { REFER_A_FRIEND_V2: 'VENDOR_OUTAGE' } });
  await standIn.fail({
    path: '/zarrow/profile/user/feature-flags',
    status: 200,
    body: { tamlo_user_can_refer_friend: true },
  });
  await openProfile(app, page, 'referral');
  await press(page, 'Invite your friends');
  await expect(page.getByText('Your invitation is copied').last()).toBeVisible();
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  expect(copied).toContain('https://go.tamlo.example/invite');

  await press(page, 'Close');
  await page.getByTestId('profile-menu-item-referral').click();
  await expect(page.getByRole('button', { name: 'Invite your friends' })).toBeVisible();
});

test('a new name shows at once, and the old one again when it isn’t saved', async ({
  app,
  page,
  standIn,
}) => {
  await openProfile(app, page, 'details');
  await page.getByTestId('legal-name').click();
  await shown(page, 'First name').fill('Eve');
  await press(page, 'Continue');
  await expect(page.getByTestId('legal-name')).toContainText('Eve Brooks');

  await standIn.fail({ path: '/zarrow/profile/user/onboarding/name', status: 500, body: {} });
  await page.getByTestId('legal-name').click();
  await shown(page, 'Last name').fill('Stone');
  await press(page, 'Continue');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(shown(page, 'Last name')).toHaveValue('Stone');
  await page.goBack();
  await expect(page.getByTestId('legal-name')).toContainText('Eve Brooks');
});

test('a username is saved unless someone has it', async ({ app, page, standIn }) => {
  await openProfile(app, page, 'account');
  await page.getByTestId('profile-menu-item-username').click();
  await shown(page, 'Username').fill('carlos101');
  await press(page, 'Confirm');
  await expect(page.getByTestId('change-username-input-tooltip')).toHaveText(/^Someone else/);
  await standIn.fail({ path: AUTHENTICATION, loseReply: true });
  await shown(page, 'Username').fill('evie');
  await press(page, 'Confirm');
  await expect(page.getByText('Your username is updated')).toBeVisible();
  await page.reload();
  await page.getByTestId('profile-tab').click();
  await expect(page.getByTestId('profile-header-subheader')).toHaveText('@evie');
});

test('the passcode is changed by whoever knows the old one', async ({ app, page, standIn }) => {
  await openProfile(app, page, 'account');
  await page.getByTestId('profile-menu-item-passcode').click();
  const current = page.getByRole('dialog').getByLabel('Passcode, digit 1 of 4');
  await current.fill('0000');
  await expect(page.getByTestId('passcode-step-up-input-tooltip')).toHaveText(/isn’t right/);
  await current.fill(demoCustomer('everything').passcode);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await enterPasscode(page, '7391');
  await expect(page.getByRole('heading', { name: 'Type it once more' })).toBeVisible();
  await standIn.fail({ path: AUTHENTICATION, loseReply: true, times: 1 });
  await enterPasscode(page, '7391');
  await expect(page.getByTestId('global-toast-toast')).toContainText('Your passcode is updated');
});

test('a photo takes the place of the initials, also after a reload', async ({ app, page }) => {
  const dot =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('profile-tab').click();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByTestId('profile-menu-item-photo').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('profile-menu-item-choose-photo').click();
  const file = { name: 'me.png', mimeType: 'image/png', buffer: Buffer.from(dot, 'base64') };
  await (await chooser).setFiles(file);
  await expect(page.getByTestId('profile-header-avatar-image')).toBeVisible();
  await page.reload();
  await page.getByTestId('profile-tab').click();
  await expect(page.getByTestId('profile-header-avatar-image')).toBeVisible();
});

test('while nobody knows whether there are checking statements, the menu doesn’t leave them out', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: '/zarrow/banking/users/:id/features', status: 503 });
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('profile-tab').click();
  await press(page, 'Statements');
  await expect(page.getByText('We couldn’t load your checking statements')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Invest' })).toBeVisible();
  await tryAgain(standIn, page.getByRole('button', { name: 'Try again' }));
  await expect(page.getByRole('button', { name: 'Checking', exact: true })).toBeVisible();
});

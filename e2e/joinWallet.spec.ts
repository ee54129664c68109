/*
 * Follows people through opening a wallet: as newcomers in the app or a browser, inside a
 * partner's page, and from a front door that asks for the product first. The helpers carry a test
 * up to a certain screen and count on being called in that order, so chooseWallet needs an open
 * app and ends with an address picked. Failures and refusals are laid on through standIn just
 * before the step that should meet them. The framed tests go through openInHostPage and judge the
 * outcome by the messages the host page lists.
 */
import type { Page } from '@playwright/test';
import { appAddress } from '../scripts/support/appAddress.ts';
import { button, giveNameAndEmail, heading } from './support/apply.ts';
import { appUrl, standInUrl } from './support/appUrl.ts';
import {
  askForCode,
  demoCustomer,
  enterCode,
  enterPasscode,
  signInByHand,
} from './support/signIn.ts';
import { expect, test } from './support/test.ts';

// Some of the longest roads there are.
test.slow();

/**
 * Looked for in two ways: as the command_name of a recorded request, and as plain text within the
 * data of a request under way.
 */
const APPLY = 'SUBMIT_TAMLO_APPLY';
const { phone } = demoCustomer('new');

async function choosePasscode(page: Page) {
  // The heading is awaited in each round, or the second passcode could be typed while the first
  // step is still on show.
  for (const step of ['Choose a passcode', 'Type it once more']) {
    await expect(heading(page, step)).toBeVisible();
    await enterPasscode(page, '4826');
  }
}

/** From the welcome screen to the address, which is all that the wallet still needs. */
async function chooseWallet(page: Page) {
  // The code has to be asked for before it can be entered, and the choice of products comes after
  // name and email.
  await askForCode(page, phone, 'Create an account');
  await enterCode(page);
  await giveNameAndEmail(page);
  await page.getByTestId('front-door-vantu_wallet').click();
  await expect(heading(page, 'Where do you live?')).toBeVisible();
  await findAddress(page);
}

async function findAddress(page: Page) {
  // Typed key by key, as a person would, so that the suggestions have keystrokes to answer. The
  // option clicked next is one of them.
  await page.getByLabel('Home address').filter({ visible: true }).pressSequentially('maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).click();
}

test('a newcomer opens a wallet, which the first failure doesn’t cost them', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await chooseWallet(page);
  // Laid on after chooseWallet and for a single request, so that the first "Open my wallet" meets
  // it and the second gets through.
  await standIn.fail({ path: '/zarrow/onboarding/command', status: 503, times: 1 });
  await button(page, 'Open my wallet').click();
  await button(page, 'OK').click();
  // The address typed so far must not end up in the page's own address, where the browser's
  // history would keep it.
  expect(page.url()).not.toContain('Maple');
  await button(page, 'Open my wallet').click();
  await choosePasscode(page);
  await button(page, 'Go to my wallet').click();
  await expect(page.getByRole('tab', { name: 'Wallet' })).toBeVisible();

  // A body may hold one command or a list of them, and flatMap brings both into one flat list.
  // Requests without a body are passed over by the "?." below.
  const sent = (await standIn.requests()).flatMap(({ body }) => body as { command_name?: string });
  // The last application counts, as the failed attempt may have been recorded before it.
  expect(sent.filter((body) => body?.command_name === APPLY).at(-1)).toEqual(
    expect.objectContaining({ channel: 'TAMLO_ORGANIC' }),
  );
});

test('in a browser the wallet waits in the app', async ({ app, page }) => {
  // The road is the same as in the app up to the passcode. After that a link to a store takes the
  // place of the Wallet tab.
  await app.open('/', { platform: 'web' });
  await chooseWallet(page);
  await button(page, 'Open my wallet').click();
  await choosePasscode(page);
  await expect(heading(page, 'Your wallet is open, Nadia')).toBeVisible();
  await expect(page.getByRole('link', { name: /store|Play/i }).first()).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'Create an account')).toBeVisible();
});

test('whoever is declined starts anew', async ({ app, page, standIn }) => {
  await app.open();
  await chooseWallet(page);
  // A refusal comes as a proper answer with status 200, unlike the 503 above, so it has to be told
  // from the body.
  await standIn.fail({
    path: '/zarrow/onboarding/command',
    status: 200,
    body: { application_status: 'DENIED' },
    times: 1,
  });
  await button(page, 'Open my wallet').click();
  await expect(heading(page, 'We can’t open a wallet for you right now')).toBeVisible();
  // Going back in the browser must not reopen the form: "Done" still has to be there to click, and
  // it leads to the welcome screen.
  await page.goBack();
  await button(page, 'Done').click();
  await expect(button(page, 'Create an account')).toBeVisible();
});

/** Opens the app in the partner's page, which lists what it hears. */
async function openInHostPage(page: Page, link: string) {
  // The settings that the tests' own app address carries in its query are handed on to the framed
  // one. The platform is written after them and so wins over any platform among them.
  const { origin, searchParams } = new URL(appUrl());
  const framed = appAddress(new URL(link, origin).href, {
    ...Object.fromEntries(searchParams),
    platform: 'web',
  });
  const host = new URL('/websites/www.grovane.example/checkout', standInUrl());
  // The whole framed address becomes one parameter. Setting it this way escapes its own "?" and
  // "&", which would otherwise be read as belonging to the host page.
  host.searchParams.set('app', framed);
  host.searchParams.set('keep', '');
  await page.goto(host.href);
  return {
    frame: page.frameLocator('iframe'),
    heard: page.getByRole('list', { name: 'What the app said' }).getByRole('listitem'),
  };
}

test('a colleague joins from the workplace product, which hears of it once', async ({ page }) => {
  const { frame, heard } = await openInHostPage(
    page,
    '/link/wallet/v2/checkout?code=colleague&crewlineData=colleague',
  );
  // Names must match in full here, unlike in a plain search by role, which is content with a part
  // of the name.
  const press = (name: string) =>
    frame.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
  await press('Continue');
  // All six digits go into the first box, and the app has to spread them over the rest.
  await frame.getByLabel('Code, digit 1 of 6').filter({ visible: true }).fill('123456');

  // The workplace knows the name, so that the questions begin after it.
  await frame.getByLabel('Email address').filter({ visible: true }).fill('nadia@example.com');
  await press('Continue');
  await frame.getByLabel('Home address').filter({ visible: true }).pressSequentially('maple st');
  await frame.getByRole('option', { name: '218 Maple Street' }).click();
  await press('Continue');
  await expect(frame.getByTestId('wallet-review-address')).toContainText('218 Maple Street');

  // A name that came from the workplace can still be changed at the review, before anything is
  // sent off.
  await frame.getByRole('button', { name: 'Edit Full name' }).click();
  await frame.getByLabel('Last name').filter({ visible: true }).fill('Newman-Reyes');
  await press('Save');
  await expect(frame.getByTestId('wallet-review-name')).toContainText('Nadia Newman-Reyes');
  await press('Open my wallet');
  for (const step of ['Choose a passcode', 'Type it once more']) {
    // The label pattern below fits both "Passcode, digit" and "Passcode again, digit", so this
    // wait is what tells the two steps apart.
    await frame.getByRole('heading', { name: step }).waitFor();
    await frame
      .getByLabel(/Passcode( again)?, digit/)
      .filter({ visible: true })
      .first()
      .fill('4826');
  }
  await press('Back to Crewline');
  // A list of one pattern asks for exactly one item, so a second message to the host page would
  // fail the test too.
  await expect(heard).toHaveText([/CROSS_SELL_COMPLETE/]);
});

test('a shopper looks at the latest offer, and the partner’s page hears when they are done', async ({
  page,
  standIn,
}) => {
  // One request fails, which brings up the error, and "Try again" then gets the real offer.
  await standIn.fail({ path: '/halden/deals-v2/*', status: 503, times: 1 });
  const { frame, heard } = await openInHostPage(page, '/link/wallet/latest-deal?code=running');
  await expect(frame.getByRole('heading', { name: 'We couldn’t load your offer' })).toBeVisible();
  await frame.getByRole('button', { name: 'Try again' }).click();
  await expect(frame.getByTestId('latest-offer-bonus')).toContainText('Earn 500 points');
  await frame.getByRole('button', { name: 'Close' }).click();
  await expect(heard).toHaveText([/"application_status":"exit"/]);
});

test.describe('from the front door that signs up by product', () => {
  // Holds for the tests in this group alone.
  test.use({ hasNewFrontDoor: true });

  // Ends once the code is entered. What comes next depends on the number: a new one leads to the
  // email address, a known customer's to the passcode.
  async function chooseWalletFirst(page: Page, number: string) {
    await button(page, 'Create an account').click();
    await page.getByTestId('front-door-vantu_wallet').click();
    await button(page, 'Get started').click();
    await page.getByLabel('First name').fill('Nadia');
    await page.getByLabel('Last name').fill('Newman');
    await button(page, 'Continue').click();
    await page.getByLabel('Phone number').filter({ visible: true }).fill(number);
    await button(page, 'Continue').click();
    await enterCode(page);
  }

  test('a newcomer opens a wallet with an address typed by hand', async ({ app, page }) => {
    await app.open();
    await chooseWalletFirst(page, phone);
    const email = page.getByLabel('Email address').filter({ visible: true });
    // The field has to be focused without a click, for those who use a keyboard or a screen
    // reader.
    await expect(email).toBeFocused();
    await email.fill('nadia@example.com');
    await button(page, 'Home address').click();
    // More than a check of comfort: the street is typed on the keyboard next and lands wherever
    // the focus is.
    await expect(page.getByLabel('Street address')).toBeFocused();
    await page.keyboard.type('12 Mill Road');
    await page.getByLabel('City').fill('Tulsa');
    await page.getByLabel('ZIP code').fill('74103');
    // Nobody lives in Alabama for having overlooked a list.
    await expect(button(page, 'Done')).toBeDisabled();
    // Opened with a key and not a click, so the list of states has to work from the keyboard.
    await page.getByRole('combobox', { name: 'State' }).press('Enter');
    await page.getByRole('button', { name: 'Oklahoma' }).click();
    await button(page, 'Done').click();
    await button(page, 'Confirm').click();
    // When the address form closes, the focus has to return to the button that opened it.
    await expect(page.getByRole('button', { name: /^Home address/ })).toBeFocused();
    await button(page, 'Continue').click();
    await choosePasscode(page);
    await button(page, 'Go to my wallet').click();
    await expect(page.getByRole('tab', { name: 'Wallet' })).toBeVisible();
  });

  test('a customer of another product adds the wallet to it', async ({ app, page }) => {
    const customer = demoCustomer('checking only');
    await app.open();
    await chooseWalletFirst(page, customer.phone);
    // The number is known already, so the customer proves an existing passcode and is not asked to
    // choose one.
    await button(page, 'Continue').click();
    await enterPasscode(page, customer.passcode);
    await expect(heading(page, 'How can we reach you?')).toBeVisible();
    await button(page, 'Continue').click();
    await expect(page.getByRole('tab', { name: 'Wallet' })).toBeVisible();
  });

  test('whoever leaves while the wallet is being opened finds it once they sign in', async ({
    app,
    page,
    standIn,
  }) => {
    const customer = demoCustomer('checking only');
    await app.open();
    await chooseWalletFirst(page, customer.phone);
    await button(page, 'Continue').click();
    await enterPasscode(page, customer.passcode);
    await expect(heading(page, 'How can we reach you?')).toBeVisible();
    // Listening starts before the click, and the promise is awaited after it. Begun later, it
    // could miss a quick reply and wait in vain.
    const isApproved = page.waitForResponse((reply) =>
      Boolean(reply.request().postData()?.includes(APPLY)),
    );
    await button(page, 'Continue').click();
    await isApproved;
    await page.waitForRequest(/\/oauth\/token/);
    // It takes longer than signing in does.
    await standIn.leave(customer.phone, 'vantu_wallet');
    await app.open();
    await signInByHand(page, 'checking only');
    // Comes after the sign-in, so the Wallet tab has to turn up in a session that has already
    // begun.
    await standIn.enroll(customer.phone, 'vantu_wallet');
    await expect(page.getByRole('tab', { name: 'Wallet' })).toBeVisible();
  });
});

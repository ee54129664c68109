import type { Page } from '@playwright/test';
import { typeAmount } from './support/addMoney.ts';
import { button, heading } from './support/apply.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const SERVICE = '/halden/wireless/v1';
const SUBSCRIPTION = `${SERVICE}/accounts/:id/subscription`;

const at = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const dialog = (page: Page) => page.getByRole('dialog').filter({ visible: true });
const landing = (page: Page) => at(page, 'wireless-landing-screen');

async function openPlan(page: Page) {
  await page.getByRole('tab', { name: /Discover/ }).click();
  await page.getByTestId('discover-card-wireless-card').getByRole('button').click();
  await button(page, 'Get started').click();
}

const openLink = (page: Page, path: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example/link/wireless/${path}`,
  );

const balanceAtHome = async (page: Page) =>
  Number((await page.getByTestId('total-balance').innerText()).replace(/[^\d.]/g, ''));

test('a plan with a new number is bought once, though its reply is lost, and put on the phone', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  await app.open();
  await signIn(page, 'new to the phone plan');
  const money = await balanceAtHome(page);
  const activity = page.getByTestId('spend-activity');
  await button(page, /Total balance/).click();
  await expect(activity).toContainText('Luma Coffee');
  await page.goBack();
  await openPlan(page);
  await button(page, 'Get a new number instead').click();
  await expect(at(page, 'wireless-checkout-pocket')).toContainText('Checking, $1,242.19');
  await page.getByText('Taxes and fees').filter({ visible: true }).click();
  await expect(at(page, 'tax-breakdown-bottom-sheet-total-label')).toContainText('$3.77');
  await button(page, 'Done').click();

  await test.step('nothing is charged while nobody can tell whether it was before', async () => {
    await standIn.fail({ method: 'GET', path: SUBSCRIPTION, status: 503 });
    await button(page, 'Pay $28.77').click();
    await expect(dialog(page)).toContainText('You weren’t charged this time', { timeout: 20_000 });
    await standIn.endFaults();
    await button(page, 'Got it').click();
  });
  await standIn.fail({ method: 'POST', path: SUBSCRIPTION, loseReply: true, times: 1 });
  await button(page, 'Pay $28.77').click();
  await expect(heading(page, 'Say hello to your new number')).toContainText('(479) 555-0170');

  await standIn.fail({ path: `${SERVICE}/accounts/:id/sim-credentials`, status: 503 });
  await button(page, 'Next').click();
  const phone = page.frameLocator('iframe[title="Add an eSIM"]');
  await test.step('a code that didn’t come is asked for again', async () => {
    await button(page, 'Activate eSIM').click();
    await expect(dialog(page)).toContainText('We couldn’t get your eSIM ready');
    await standIn.endFaults();
    await button(page, 'Got it').click();
  });
  await test.step('who declines the eSIM can add it later', async () => {
    await button(page, 'Activate eSIM').click();
    await phone.getByRole('button', { name: 'Don’t add it' }).click();
    await expect(dialog(page)).toContainText('The eSIM wasn’t added');
    await button(page, 'Got it').click();
  });
  await test.step('a network that never answers doesn’t keep the customer waiting', async () => {
    await button(page, 'Activate eSIM').click();
    await standIn.fail({ method: 'GET', path: SUBSCRIPTION, status: 404 });
    await phone.getByRole('button', { name: 'Add it while the network is slow' }).click();
    await expect(dialog(page)).toContainText('This is taking longer than usual');
    await standIn.endFaults();
    await button(page, 'Got it').click();
  });
  await button(page, 'Activate eSIM').click();
  await phone.getByRole('button', { name: 'Add it', exact: true }).click();
  await button(page, 'See your plan').click();
  await expect(landing(page)).toContainText('(479) 555-0170');
  await openLink(page, 'checkout');
  await expect(heading(page, 'You have a phone plan')).toBeVisible();
  await button(page, 'See your plan').click();
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: /Home/ }).click();
  await expect.poll(() => balanceAtHome(page)).toBeCloseTo(money - 28.77, 2);
  await button(page, /Total balance/).click();
  await expect(activity).toContainText('Tamlo phone plan');
});

test('who keeps their number has it transferred from the carrier that has it', async ({
  app,
  page,
  standIn,
}) => {
  test.slow();
  await app.open();
  await signIn(page, 'new to the phone plan');
  await openPlan(page);
  const number = page.getByLabel('Your phone number');
  await number.fill('47955');
  await number.blur();
  await expect(button(page, 'Keep this number')).toBeDisabled();
  await number.fill('4795550148');
  await page.getByRole('button', { name: /^Your current carrier/ }).click();
  await page.getByPlaceholder('Search for your carrier').fill('aceco');
  await expect(page.getByRole('radio')).toHaveCount(1);
  await page.getByRole('radio', { name: 'Ace&Co Mobile' }).click();
  await button(page, 'Keep this number').click();
  await expect(at(page, 'wireless-checkout-number')).toContainText('(479) 555-0148');
  await button(page, 'Pay $28.77').click();
  await expect(heading(page, 'Your plan is ready for your number')).toBeVisible();
  // Back leads to the plan, and never to the pages that were to sell it.
  await page.goBack();
  await expect(landing(page)).toContainText('Transfer my number');
  await button(page, 'Transfer my number').click();

  await test.step('until it’s here, canceling the plan leaves it where it is', async () => {
    await button(page, 'Do it later').click();
    await button(page, 'Cancel plan').click();
    const question = at(page, 'cancel-plan-screen');
    await expect(question).toContainText(/555.0148 stays with your old carrier.* payment back/);
    await button(page, 'Cancel plan').click();
    await button(page, 'Done').click();
    await expect(at(page, 'wireless-plan-card')).toContainText('Canceled');
    await expect(button(page, 'Transfer my number')).toHaveCount(0);
    await button(page, 'Payments').click();
    await button(page, 'Restore plan for $28.77').click();
    await button(page, 'Done').click();
    await button(page, 'Transfer my number').click();
  });
  const start = button(page, 'Transfer my number');
  await standIn.fail({ path: `${SERVICE}/accounts/:id/connect-sessions`, status: 422, times: 1 });
  await start.click();
  await expect(dialog(page)).toContainText('We couldn’t open the transfer');
  await button(page, 'Got it').click();

  const transfer = page.frameLocator('[data-testid=gigs-connect-webview]');
  await start.click();
  await transfer.getByRole('button', { name: 'Wait until the visit expires' }).click();
  await expect(dialog(page)).toContainText('Your number wasn’t transferred');
  await button(page, 'Got it').click();
  await transfer.getByRole('button', { name: 'Cancel' }).click();
  await start.click();
  await transfer.getByRole('button', { name: 'Transfer my number' }).click();
  await expect(heading(page, 'Your number is on its way')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(landing(page)).toContainText('Your number is being transferred');

  await standIn.changeWireless('2125550170', { porting: { status: 'completed' } });
  await page.reload();
  await page.getByTestId('wireless-plan-card').click();
  await expect(landing(page)).toContainText('Activate your eSIM');
  await openLink(page, 'checkout');
  await button(page, 'Finish setting up').click();
  await expect(landing(page)).toContainText('Activate your eSIM');
});

test('who takes a new number after all doesn’t get the old one, whenever that was chosen', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'new to the phone plan');
  await openPlan(page);
  const keepNumber = async (carrier: string) => {
    await page.getByRole('button', { name: /^Your current carrier/ }).click();
    await page.getByRole('radio', { name: carrier }).click();
    await button(page, 'Keep this number').click();
    await expect(at(page, 'wireless-checkout-number')).toContainText('You keep (212) 555-0170');
  };
  await keepNumber('Farline');
  await page.reload();
  await openPlan(page);
  await keepNumber('Northbell');
  await page.reload();
  await openPlan(page);
  await button(page, 'Get a new number instead').click();
  await expect(at(page, 'wireless-checkout-number')).toContainText('With a new number');
  await button(page, 'Pay $28.77').click();
  await expect(heading(page, 'Say hello to your new number')).toContainText('(479) 555-0170');
});

test('too little money: the checkout asks for what is missing, and knows when it’s there', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'phone plan without money');
  await openPlan(page);
  await button(page, 'Get a new number instead').click();
  await button(page, 'Add $18.97 to continue').click();
  await button(page, 'Add money').click();
  await typeAmount(page, '18');
  await expect(page.getByTestId('add-money-amount-tooltip')).toHaveText(/^Add \$0\.97 more/);
  await expect(button(page, 'Continue')).toBeDisabled();
  await typeAmount(page, '.97');
  await button(page, 'Continue').click();
  await page.getByRole('radio', { name: /Fairway/ }).click();
  await button(page, 'Add $18.97').click();
  await expect(at(page, 'wireless-checkout-pocket')).toContainText('Checking, $28.77');
  // Neither the keypad nor the checkout from before is left behind it.
  await button(page, 'Back').click();
  await button(page, 'Get a new number instead').click();
  await button(page, 'Pay $28.77').click();
  await expect(heading(page, 'Say hello to your new number')).toBeVisible();
});

test('who wants a backup card is asked for it, also after adding money, and can take one from the wallet', async ({
  app,
  page,
  standIn,
}) => {
  const who = 'two of each';
  const rent = { description: 'Rent', category: 'Bills', trn_code: '500', cents: -1_232_39 };
  await standIn.changeBanking(demoCustomer(who).phone, { bookings: [rent] });
  await app.open();
  await signIn(page, who);
  await openPlan(page);
  await button(page, 'Get a new number instead').click();
  const wish = page.getByRole('switch', { name: /backup card/ }).filter({ visible: true });
  await wish.click();
  await button(page, 'Add $18.97 to continue').click();
  await button(page, 'Add money').click();
  await typeAmount(page, '18.97');
  await button(page, 'Continue').click();
  await page.getByRole('radio', { name: /4417/ }).click();
  await button(page, 'Add $18.97').click();
  await expect(wish).toBeChecked();
  await button(page, 'Pay $28.77').click();
  await button(page, 'Add a card').click();
  await dialog(page).getByRole('radio', { name: /2208/ }).click();
  await button(page, 'Save').click();
  await expect(page.getByText(/^Your card ending in 2208/)).toBeVisible();
  await button(page, 'Continue').click();
  await expect(heading(page, 'Say hello to your new number')).toBeVisible();
});

test('a plan that is slow to set up is finished later, not bought again', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'new to the phone plan');
  await openPlan(page);
  await button(page, 'Get a new number instead').click();
  const pay = button(page, 'Pay $28.77');
  await pay.waitFor();
  const isBought = page.waitForResponse(
    (reply) => reply.request().method() === 'POST' && reply.url().endsWith('/subscription'),
  );
  await pay.click();
  await isBought;
  await page.reload();

  await page.getByTestId('wireless-plan-card').waitFor({ timeout: 20_000 });
  await openLink(page, 'checkout');
  await expect(heading(page, 'Your plan is paid for')).toBeVisible();
  await button(page, 'Finish setting up').click();
  await expect(heading(page, 'Say hello to your new number')).toBeVisible();
  const purchases = (await standIn.requests()).filter(
    ({ method, path }) => method === 'POST' && path.endsWith('/subscription'),
  );
  expect(purchases).toHaveLength(1);
});

test('whoever loads the app anew as soon as they bought a plan finds it on home', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'new to the phone plan');
  await openPlan(page);
  await button(page, 'Get a new number instead').click();
  // It is bought, and nobody hears of it.
  await standIn.fail({
    method: 'POST',
    path: SUBSCRIPTION,
    loseReply: true,
    delayMs: 3000,
    times: 1,
  });
  const isSent = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().endsWith('/subscription'),
  );
  await button(page, 'Pay $28.77').click();
  await isSent;
  await app.open();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(page.getByTestId('wireless-plan-card')).toBeVisible({ timeout: 20_000 });
});

test('who has a plan that can’t be read is told so, and not asked to pay for one', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ method: 'GET', path: SUBSCRIPTION, status: 403 });
  await app.open();
  await signIn(page, 'has a phone plan');
  await openLink(page, 'transfer-number');
  await expect(at(page, 'gigs-primer-load-failed')).toBeVisible();
  await openLink(page, 'checkout');
  await expect(at(page, 'wireless-checkout-load-failed')).toBeVisible();
  await expect(button(page, /^Pay/)).toHaveCount(0);
  await openLink(page, 'payment/unheard-of');
  await expect(page.getByText('We can’t find this').filter({ visible: true })).toBeVisible();

  // Who has none any more can buy one.
  await standIn.endFaults();
  await standIn.fail({ method: 'GET', path: SUBSCRIPTION, status: 404 });
  await app.open('/link/wireless/checkout');
  await expect(button(page, /^Pay \$/)).toBeVisible();
});

test('nobody buys a line that their phone can’t use', async ({ app, page }) => {
  await app.open('/', { platform: 'ios' });
  await signIn(page, 'new to the phone plan');
  await openLink(page, 'checkout');
  await button(page, 'Get started').click();
  await expect(heading(page, 'This device can’t use the plan')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
});

test('who has no checking account to pay the plan from is led to one first', async ({
  app,
  page,
}) => {
  const { phone, passcode = '' } = demoCustomer('identity on file');
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  if (passcode) await enterPasscode(page, passcode);
  await page.getByRole('tab', { name: /Discover/ }).click();
  await page.getByTestId('discover-screen').waitFor();
  await openLink(page, 'checkout');
  await button(page, 'Get a checking account first').click();
  await expect(heading(page, 'Open a checking account')).toBeVisible();
});

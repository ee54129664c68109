import type { Page } from '@playwright/test';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const ACCOUNT = '/halden/credit-card/v1/accounts/:accountId';
const { phone } = demoCustomer('everything');

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
const toast = (page: Page) => page.getByTestId('global-toast-header').first();
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

/** What was sent to the card's account since the test began. */
const sent = async (standIn: StandIn, method: string, path: RegExp) =>
  (await standIn.requests()).filter(
    (request) => request.method === method && path.test(request.path),
  );

/** By the wallet, where the credit card lies with the others. */
async function openManageCard(page: Page) {
  await signIn(page, 'everything');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await page.getByTestId('wallet-activity').waitFor();
  await button(page, /8812/).click({ position: { x: 20, y: 12 } });
  await button(page, 'Manage card').click();
  await page.getByTestId('credit-card-details-tabs').waitFor();
}

test('autopay is on once the bank says so, and off again by one more press', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openManageCard(page);
  await button(page, /^Autopay, benefits/).click();
  await button(page, 'Autopay is off').click();

  await button(page, /^Pay each month/).click();
  await page.getByRole('radio', { name: /^Minimum due/ }).click();
  await button(page, /^Pay from/).click();
  // Two people's savings, which only their names tell apart.
  await expect(page.getByRole('radio', { name: /^(Evie|Theo)’s Savings/ })).toHaveCount(2);
  await page.getByRole('radio', { name: /^Dunmore Credit Union/ }).click();
  await standIn.fail({ path: `${ACCOUNT}/autopay`, method: 'PUT', status: 422, times: 1 });
  await button(page, 'Turn on autopay').click();
  await dialog(page, 'Your autopay hasn’t changed').getByRole('button', { name: 'OK' }).click();
  await expect(button(page, /^Pay each month.*Minimum due/)).toBeVisible();
  await expect(button(page, /^Pay from.*Dunmore/)).toBeVisible();

  await button(page, 'Turn on autopay').click();
  const confirmation = dialog(page, 'Autopay is on');
  await expect(confirmation.getByText(/^We’ll pay the minimum due on the/)).toBeVisible();
  await confirmation.getByRole('button', { name: 'Done' }).click();
  await button(page, 'Autopay is on').click();

  await standIn.fail({ path: `${ACCOUNT}/autopay`, method: 'DELETE', status: 422, times: 1 });
  const turnOff = async () => {
    await button(page, 'Turn off autopay').click();
    await dialog(page, 'Turn off autopay?').getByRole('button', { name: 'Turn off' }).click();
  };
  await turnOff();
  await dialog(page, 'Something went wrong').getByRole('button').first().click();
  await expect(button(page, 'Save changes')).toBeVisible();
  await turnOff();
  await expect(toast(page)).toHaveText('Autopay is off');
  await expect(button(page, 'Turn on autopay')).toBeVisible();
});

test('a card freezes at once, thaws when that failed, and is reported lost only once', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openManageCard(page);
  const freeze = toggle(page, 'Freeze physical card');
  const frozenFace = page.getByTestId('credit-card-frozen-tag');

  await standIn.fail({
    path: `${ACCOUNT}/cards/:cardId/freeze`,
    status: 422,
    delayMs: 1500,
    times: 1,
  });
  await freeze.click();
  await expect(frozenFace).toBeVisible();
  await expect(freeze).toBeDisabled();
  await dialog(page, 'Something went wrong').getByRole('button').first().click();
  await expect(frozenFace).toHaveCount(0);
  await expect(freeze).not.toBeChecked();
  // What the bank did counts, not whether its reply came through.
  await standIn.fail({ path: `${ACCOUNT}/cards/:cardId/freeze`, loseReply: true, times: 1 });
  await freeze.click();
  await expect(page.getByText('Your physical card is frozen')).toBeVisible();
  await expect(freeze).toBeEnabled();

  await button(page, 'Replace physical card').click();
  await button(page, 'I lost it').click();
  await expect(page.getByTestId('credit-card-mailing-address')).toContainText('218 Maple Street');
  // The report arrives, but not its reply.
  await standIn.fail({ path: `${ACCOUNT}/cards/:cardId/report-lost`, loseReply: true, times: 1 });
  // Neither does the list of cards, which would tell.
  await standIn.fail({ path: `${ACCOUNT}/cards`, status: 404 });
  const report = async () => {
    await button(page, 'Order new card').click();
    const question = dialog(page, 'Report your card as lost?');
    await question.getByRole('button', { name: 'Order new card' }).click();
  };
  await report();
  await dialog(page, 'We’re not sure that worked').getByRole('button').first().click();
  await standIn.endFaults();
  await report();
  await expect(toast(page)).toHaveText('Your new Cash Rewards card is on its way');
  await expect(page.getByText('We’re making your credit card')).toBeVisible();
  expect(await sent(standIn, 'POST', /report-|replace$/)).toHaveLength(1);
});

test('a card that has arrived is activated from home by its code, after a wrong one too', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeCreditCard(phone, { orderedDaysAgo: 9 });
  await app.open();
  await signIn(page, 'everything');
  await button(page, 'Activate card').click();
  await button(page, 'Close').click();
  await page
    .getByTestId('credit-card-card')
    .getByRole('button', { name: /^Credit Card/ })
    .click();
  await expect(page.getByText('Your credit card should have arrived')).toBeVisible();
  await button(page, 'Details').click();
  await button(page, 'Activate card').click();

  const code = page.getByLabel('Security code');
  await expect(button(page, 'Continue')).toBeDisabled();
  await code.fill('000');
  await button(page, 'Continue').click();
  await dialog(page, 'Your card isn’t active yet')
    .getByRole('button', { name: 'Try again' })
    .click();
  await code.fill('123');
  await button(page, 'Continue').click();
  const success = dialog(page, 'Your card is ready to use');
  await expect(success.getByText(/^You can spend \$1,500 until .* limit of \$2,500/)).toBeVisible();
  await success.getByRole('button', { name: 'Done' }).click();

  await expect(page.getByRole('heading', { name: /^Earn 1\.5% cash back/ })).toBeVisible();
  await button(page, 'Remind me later').click();
  // Home may tell of points at the same time.
  await expect(page.getByText('Your credit card is active')).toBeVisible();
  await expect(page.getByTestId('credit-card-card-limit-amount')).toBeVisible();
  await expect(button(page, 'Activate card')).toHaveCount(0);
});

test('the virtual card gets another number, also where the vault’s answer is lost', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await openManageCard(page);
  await page.getByRole('tab', { name: 'Virtual' }).click();
  await toggle(page, 'Show card number').click();
  await expect(button(page, '4000000000005309')).toBeVisible();
  await standIn.fail({ path: '/vault/*', loseReply: true, times: 1 });
  await button(page, 'Get a new card number').click();
  await dialog(page, 'Get a new number?').getByRole('button', { name: 'Confirm' }).click();
  await expect(toast(page)).toHaveText('Your new card number is ready');
  await expect(page.getByText('Card ending in 8027')).toBeVisible();
  await expect(button(page, '4000000000008027')).toBeVisible();
});

test('a membership is linked by the address that the partner knows', async ({ app, page }) => {
  await app.open();
  await openManageCard(page);
  await button(page, /^Autopay, benefits/).click();
  await button(page, 'Link Grovane Plus').click();
  const email = page.getByLabel('Email address at Grovane');
  await email.fill('stranger@example.com');
  await button(page, 'Link membership').click();
  const refusal = dialog(page, 'Your membership isn’t linked');
  await refusal.getByRole('button', { name: 'Close' }).last().click();
  await email.fill('evie.brooks@example.com');
  await button(page, 'Link membership').click();
  await dialog(page, 'Your membership is linked').getByRole('button', { name: 'Done' }).click();
  await expect(button(page, /^Link Grovane Plus.*Linked/)).toBeVisible();
});

test('a card that is active already isn’t activated again', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  const link = 'https://link.tamlo.example/link/credit-card/activate-card';
  await page.evaluate((address) => postMessage({ link: address }, '*'), link);
  await page.waitForURL(/ActivateCardViaCvc/);
  await page.waitForURL(/Balance/);
});

test('who can’t have autopay reads so before they choose anything', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeCreditCard(phone, { canHaveAutopay: false });
  await app.open();
  await signIn(page, 'everything');
  const link = 'https://link.tamlo.example/link/landing/home/credit-card';
  await page.evaluate((address) => postMessage({ link: address }, '*'), link);
  await button(page, 'Set up autopay').click();
  await expect(page.getByText('Not available for your account right now')).toBeVisible();
  await expect(button(page, 'Turn on autopay')).toBeDisabled();
});

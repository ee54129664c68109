import type { Page } from '@playwright/test';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, enterCode, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const COMMANDS = '/zarrow/banking/command';
const ACTIVITY = '/zarrow/banking/pockets/:pocketId/transaction/*';
const STATUS = '/zarrow/banking/vantu-to-vantu/:id/status';
const BALANCE_BEFORE = '$1,242.19';
const GENERATIONS = [
  ['first', 'UNAVAILABLE'],
  ['second', 'AVAILABLE'],
] as const;

type Scene = { app: TestedApp; page: Page; standIn: StandIn };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const dialog = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name });
const acknowledge = (page: Page, title: string | RegExp) =>
  dialog(page, title).getByRole('button', { name: 'OK' }).click();
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first();
const checkmark = (page: Page) => page.getByRole('img', { name: 'Done', exact: true });
const balance = (page: Page) => page.getByRole('button', { name: /Total balance/ });
const pocket = (page: Page) => page.getByLabel(/^From Checking/);

async function start({ app, page, standIn }: Scene, isNew: 'AVAILABLE' | 'UNAVAILABLE') {
  await standIn.changeBanking(demoCustomer('checking only').phone, {
    user: { is_vantu_to_vantu_onboarding_completed: true },
    features: { show_banking_vantu_to_vantu_experimental_flow: isNew },
  });
  await app.open();
  await signIn(page, 'checking only');
}

async function openSearch(page: Page) {
  await page.getByTestId('cash-control-fab-button').click();
  await button(page, /^Send to people/).click();
}

const search = (page: Page, text: string) => page.getByPlaceholder(/username/).fill(text);

/** Whoever knows the number isn't asked for it. */
async function findBob(page: Page) {
  await openSearch(page);
  await search(page, '4795550122');
  await button(page, /^Bob Chen/)
    .first()
    .click();
}

async function openBob(scene: Scene) {
  await start(scene, 'AVAILABLE');
  await findBob(scene.page);
}

async function typeAmount(page: Page, amount: string) {
  await pocket(page).waitFor();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  for (let digit = 0; digit < 8; digit += 1) await page.keyboard.press('Backspace');
  await page.keyboard.type(amount);
}

/** Up to the button that sends. */
async function review(page: Page, amount: string) {
  await typeAmount(page, amount);
  await button(page, 'Continue').click();
  return dialog(page, 'Ready to send?').getByRole('button', { name: `Send $${amount}` });
}

const send = async (page: Page, amount: string) => (await review(page, amount)).click();

async function commands(standIn: StandIn, name: RegExp) {
  const bodies = (await standIn.requests()).map(({ body }) => body as Record<string, unknown>);
  return bodies.filter((body) => name.test(String(body?.command_name)));
}
const sends = (standIn: StandIn) => commands(standIn, /VANTU_TO_VANTU_..TERNAL_SEND/);

async function expectSent(page: Page, text: string, balanceAfter: string) {
  await expect(checkmark(page)).toBeVisible();
  await expect(shown(page, text)).toBeVisible();
  await expect(checkmark(page)).toBeHidden();
  await expect(balance(page)).toContainText(balanceAfter);
}

async function expectActivity(page: Page, row: RegExp) {
  await balance(page).click();
  await expect(page.getByTestId('spend-activity')).toContainText(row);
}

for (const [generation, isNew] of GENERATIONS) {
  test(`${generation} screen: someone found by username is verified and paid within the limit`, async ({
    app,
    page,
    standIn,
  }) => {
    await start({ app, page, standIn }, isNew);
    await openSearch(page);
    await search(page, 'priya');
    await button(page, /^Priya Nair/).click();
    await typeAmount(page, '15');
    await button(page, 'Continue').click();

    const question = dialog(page, 'Someone new');
    await question.getByLabel('Last four digits').fill('0000');
    await question.getByRole('button', { name: 'Continue' }).click();
    await expect(question).toContainText('That doesn’t match');
    await question.getByRole('button', { name: 'Close' }).click();
    await button(page, 'Continue').click();
    await question.getByLabel('Last four digits').fill('0125');
    await question.getByRole('button', { name: 'Continue' }).click();

    await page.getByLabel('Add a note').fill('Pizza on Friday');
    await button(page, 'Send $15').click();
    await expectSent(page, 'You sent $15.00 to Priya Nair.', '$1,227.19');
    expect(await sends(standIn)).toMatchObject([
      { recipient_username: 'priya', amount: 15, note: 'Pizza on Friday' },
    ]);

    await openSearch(page);
    await button(page, /^Priya/)
      .first()
      .click();
    await typeAmount(page, '985.01');
    await expect(shown(page, 'You have $985.00 left of your sending limit.')).toBeVisible();
    await expect(button(page, 'Continue')).toBeDisabled();
    await button(page, 'Close').click();
    await button(page, 'Yes').click();
    await expectActivity(page, /To Priya Nair.*Pizza on Friday/);
  });

  test(`${generation} screen: a phone contact is paid after the last four digits`, async ({
    app,
    page,
    standIn,
  }) => {
    app.expectError(/Transfer Verification command/);
    const logged: Promise<unknown>[] = [];
    page.on('console', (line) => {
      logged.push(...line.args().map((value) => value.jsonValue().catch(() => '')));
    });
    page.on('dialog', (permission) => permission.accept());
    await start({ app, page, standIn }, isNew);
    await openSearch(page);
    await shown(page, 'Sync your contacts').click();
    await button(page, 'Sync contacts').click();
    await button(page, /^Carmen Ortiz/).click();
    await send(page, '20');

    const digits = page.getByLabel('Last four digits');
    await expect(button(page, 'Confirm and send')).toBeDisabled();
    await digits.fill('9876');
    await button(page, 'Confirm and send').click();
    await expect(page.getByText(/These digits don’t match/)).toBeVisible();
    await digits.fill('4321');
    await button(page, 'Confirm and send').dblclick();
    await expectSent(page, 'You sent $20.00 to Carmen Ortiz.', '$1,222.19');

    expect(await sends(standIn)).toMatchObject([{ recipient_phone_number: '+14795550141' }]);
    expect(await commands(standIn, /VERIFY_EXTERNAL/)).toMatchObject([
      { verification_type: 'LAST_FOUR_SSN', verification_data: { last_four_ssn: '9876' } },
      { verification_type: 'LAST_FOUR_SSN', verification_data: { last_four_ssn: '4321' } },
    ]);
    const log = JSON.stringify(await Promise.all(logged));
    expect(log).toContain('verification_id');
    expect(log).not.toMatch(/\b(9876|4321)\b/);
    await expectActivity(page, /To Carmen Ortiz/);
  });
}

test('who enlarges the page to twice its size reads all of an amount, and sends it', async ({
  app,
  page,
  standIn,
}) => {
  await page.setViewportSize({ width: 206, height: 457 });
  await openBob({ app, page, standIn });
  await typeAmount(page, '985.25');
  await expect(page.getByRole('img', { name: '$985.25' })).toBeInViewport({ ratio: 1 });
  await button(page, 'Continue').click();
  await button(page, 'Send $985.25').click();
  await expectSent(page, 'You sent $985.25 to Bob Chen.', '$256.94');
});

test('a double press sends once, and the screen stays while the payment is on its way', async ({
  app,
  page,
  standIn,
}) => {
  await openBob({ app, page, standIn });
  const sendButton = await review(page, '25.50');
  await expect(dialog(page, 'Ready to send?')).toContainText('Bob Chen (@bobchen)');
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(`**${COMMANDS}`, (route) => answered.then(() => route.continue()));
  await sendButton.dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Back').click();
  await expect(button(page, 'Close')).toBeDisabled();
  await expect(shown(page, 'Sending …')).toBeVisible();
  answer();
  await expectSent(page, 'You sent $25.50 to Bob Chen.', '$1,216.69');
  expect(await sends(standIn)).toHaveLength(1);
});

test('where the reply is lost the account’s activity tells, and the money leaves once', async ({
  app,
  page,
  standIn,
}) => {
  await openBob({ app, page, standIn });
  await standIn.fail({ path: COMMANDS, loseReply: true, times: 1 });
  await send(page, '20');
  await expect(shown(page, 'Your payment is being checked')).toBeVisible();
  await expectSent(page, 'You sent $20.00 to Bob Chen.', '$1,222.19');
});

test('a payment whose reply is lost and that waits for a text message isn’t sent a second time', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Vantu to Vantu Transfer command/);
  await openBob({ app, page, standIn });
  await standIn.fail({ path: COMMANDS, loseReply: true, times: 1 });
  await send(page, '20.08');
  await acknowledge(page, 'We can’t tell yet if your money moved');
  await standIn.moveClock({ advanceMs: 6 * 60_000 });
  await send(page, '20.08');
  await acknowledge(page, 'We can’t tell yet if your money moved');
  // Answered, it goes.
  await standIn.moveClock({ advanceMs: 6 * 60_000 });
  await send(page, '20.08');
  await acknowledge(page, /Your earlier payment went through|You sent/);
  expect(await sends(standIn)).toHaveLength(1);
});

test('while no reply comes nothing is claimed, and neither another note nor a new visit pays twice', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Vantu to Vantu Transfer command/);
  await openBob({ app, page, standIn });
  await standIn.fail({ path: COMMANDS, loseReply: true });
  await standIn.fail({ path: ACTIVITY, status: 500 });
  await send(page, '20');
  await acknowledge(page, 'We can’t tell yet if your money moved');
  await standIn.endFaults();

  await button(page, 'Close').click();
  await button(page, 'Yes').click();
  await findBob(page);
  const sendButton = await review(page, '20');
  await page.getByLabel('Add a note').fill('Second try');
  await sendButton.click();
  await acknowledge(page, /We already have this payment|Your earlier payment went through/);
  await expect(pocket(page)).toContainText('$1,222.19');
});

test('a payment that is refused, fails later or stays unconfirmed is never told as sent', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Vantu to Vantu Transfer command/);
  await openBob({ app, page, standIn });
  for (const [amount, title] of [
    ['10.06', 'We couldn’t make this payment'],
    ['10.04', 'Your money hasn’t moved'],
    ['10.04', 'Your money hasn’t moved'],
  ] as const) {
    await send(page, amount);
    await acknowledge(page, title);
    await expect(pocket(page)).toContainText(BALANCE_BEFORE);
  }
  await send(page, '10.07');
  await acknowledge(page, 'Your payment isn’t confirmed yet');
  await expect(balance(page)).toContainText('$1,232.12');
  await expect(page.getByText('Money sent')).toHaveCount(0);
  expect(await sends(standIn)).toHaveLength(4);
});

test('a code releases a held payment, even when the reply to it is lost', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Transfer Verification command/);
  await openBob({ app, page, standIn });
  await send(page, '30.09');
  await enterCode(page, '000000');
  await button(page, 'Confirm and send').click();
  await expect(shown(page, 'That code isn’t right')).toBeVisible();
  await page.getByText('Send a new code').click();
  await expect(shown(page, 'New code sent')).toBeVisible();

  await enterCode(page);
  await standIn.fail({ path: COMMANDS, loseReply: true });
  await button(page, 'Confirm and send').click();
  await expectSent(page, 'You sent $30.09 to Bob Chen.', '$1,212.10');
  expect((await commands(standIn, /VERIFY_INTERNAL/)).at(-1)).toMatchObject({
    verification_type: 'OTP',
    verification_data: { otp: '123456' },
  });
});

test('a held payment is given back when its question is closed, or missed too often', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Transfer Verification command/);
  await openBob({ app, page, standIn });
  await send(page, '30.09');
  await dialog(page, 'Confirm it’s you').getByRole('button', { name: 'Close' }).click();
  await expect(shown(page, 'Payment canceled')).toBeVisible();
  await expect(pocket(page)).toContainText(BALANCE_BEFORE);

  await send(page, '30.09');
  for (const code of ['111111', '222222', '333333']) {
    await expect(page.getByLabel('Code, digit 1 of 6')).toBeEmpty();
    await enterCode(page, code);
    await button(page, 'Confirm and send').click();
  }
  await expect(dialog(page, 'Your money hasn’t moved')).toContainText('wrong tries');
  await button(page, 'OK').click();
  await expect(pocket(page)).toContainText(BALANCE_BEFORE);
});

test('a payment held for a text message waits, and is sent once that is answered', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Vantu to Vantu Transfer command/);
  await openBob({ app, page, standIn });
  await send(page, '40.08');
  await expect(shown(page, 'Answer our text message')).toBeVisible();
  await standIn.moveClock({ advanceMs: 11 * 60_000 });
  await expectSent(page, 'You sent $40.08 to Bob Chen.', '$1,202.11');

  await findBob(page);
  await send(page, '5.08');
  await shown(page, 'Answer our text message').waitFor();
  await standIn.fail({ path: COMMANDS, status: 400, times: 1 });
  await button(page, 'Cancel payment').click();
  await acknowledge(page, 'We couldn’t cancel this payment');
  // The text message may still be answered.
  await send(page, '5.08');
  await acknowledge(page, 'We can’t tell yet if your money moved');

  await send(page, '6.08');
  await shown(page, 'Answer our text message').waitFor();
  await standIn.fail({ path: STATUS, status: 400 });
  await standIn.fail({ path: COMMANDS, status: 400, times: 1 });
  await button(page, 'Cancel payment').click();
  await acknowledge(page, 'We can’t tell yet if your money moved');
  await standIn.endFaults();

  await send(page, '7.08');
  await button(page, 'I’ll answer later').click();
  await acknowledge(page, 'Your payment is on hold');
  await expect(balance(page)).toContainText('$1,183.87');
});

test('a link pays only someone who was looked up and isn’t the customer', async ({
  app,
  page,
  standIn,
}) => {
  await start({ app, page, standIn }, 'UNAVAILABLE');
  async function followLink(username: string) {
    await app.open(`/link/vantuToVantu/send/${username}/QRCode`);
    await page.getByTestId('vantu-to-vantu-transfer-screen').waitFor();
  }
  for (const [username, text] of [
    ['nobody', 'We couldn’t find @nobody'],
    ['Carlos101', 'You can’t send money to yourself'],
  ] as const) {
    await followLink(username);
    await expect(shown(page, text)).toBeVisible();
    await expect(button(page, 'Continue')).toHaveCount(0);
  }

  await standIn.fail({ path: '/zarrow/banking/users/:id/limits/vantu-to-vantu', status: 400 });
  await followLink('priya');
  await expect(shown(page, 'We couldn’t get ready to send money')).toBeVisible();
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(page.getByRole('heading', { name: 'Priya Nair @priya' })).toBeVisible();

  await typeAmount(page, '12');
  await button(page, 'Close').click();
  await button(page, 'No').click();
  await expect(button(page, 'Continue')).toBeEnabled();
});

test('an account that can’t be read isn’t told as one that may not pay people', async ({
  app,
  page,
  standIn,
}) => {
  const scene = { app, page, standIn };
  await standIn.fail({ path: '/zarrow/banking/users/:id/features', status: 503 });
  await start(scene, 'UNAVAILABLE');
  await openSearch(page);
  await expect(shown(page, /^We couldn’t load your account/)).toBeVisible();
  await tryAgain(standIn, button(page, 'Try again'));
  await button(page, 'Get started').click();
  await expect(page.getByPlaceholder(/username/)).toBeVisible();
});

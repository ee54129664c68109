import type { Locator, Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, commandsSent } from './support/addMoney.ts';
import { comeBack } from './support/comeBack.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const SENDER = 'sends money abroad';
const { phone } = demoCustomer(SENDER);
const COMPLETE = 'COMPLETE_GLOBAL_TRANSFER';
const QUOTE = 'global-transfer-quote-screen';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const goOn = (page: Page) => button(page, 'Continue').click();
const title = (page: Page, name: string) =>
  page.getByRole('heading', { name }).filter({ visible: true });
const dialog = (page: Page) => page.getByRole('dialog').filter({ visible: true });
const offer = (page: Page) => page.getByTestId(`${QUOTE}-offer`);
const sent = (page: Page) => page.getByLabel('You send');
const received = (page: Page) => page.getByLabel('They receive');

/** The field puts the caret at its end when it is focused. */
async function typeAmount(field: Locator, amount: string) {
  await field.focus();
  await field.page().waitForTimeout(50);
  await field.fill(amount);
}

/** Closes the error that says so. */
async function acknowledge(page: Page, text: string | RegExp) {
  await expect(dialog(page)).toContainText(text);
  await dialog(page).getByRole('button').last().click();
  await expect(dialog(page)).toHaveCount(0);
}

async function chooseCountry(page: Page, name: string) {
  await page
    .getByTestId(/^global-transfer-country-select-screen-\w+-cell$/)
    .first()
    .waitFor();
  await page.getByLabel('Search countries').fill(name.slice(0, 3).toLowerCase());
  await expect(page.getByTestId('global-transfer-most-popular-countries')).toHaveCount(0);
  await button(page, name).click();
  await offer(page).waitFor();
}

async function chooseDelivery(page: Page, name: string) {
  await button(page, /^Delivery/).click();
  await dialog(page).getByRole('radio', { name }).click();
  await expect(offer(page)).toContainText(name);
}

async function enterReceiver(page: Page, first = 'Lucía', last = 'Ortega') {
  await page.getByLabel('First name').fill(first);
  await page.getByLabel('Last name', { exact: true }).fill(last);
  await goOn(page);
}

async function answer(page: Page, question: string, choice: string) {
  await button(page, new RegExp(`^${question}`)).click();
  await dialog(page).getByRole('radio', { name: choice }).click();
  await expect(dialog(page)).toHaveCount(0);
}

/** From the questions to the last look. */
async function answerAndReview(page: Page) {
  await title(page, 'A few questions').waitFor();
  await answer(page, 'How do you know them', 'Parent');
  await answer(page, 'What is the money for', 'Family support');
  await goOn(page);
  await readWarning(page);
}

async function readWarning(page: Page) {
  await title(page, 'Is somebody rushing you?').waitFor();
  const box = page.getByRole('checkbox').filter({ visible: true });
  if (!(await box.isChecked())) {
    await expect(button(page, 'Continue')).toBeDisabled();
    await box.click();
  }
  await goOn(page);
  await title(page, 'Check and send').waitFor();
}

/** As cash at any location, which asks for the name alone. */
async function reviewCash(page: Page, amount: string) {
  await chooseCountry(page, 'El Salvador');
  await typeAmount(sent(page), amount);
  await expect(received(page)).toHaveValue(amount);
  await goOn(page);
  await enterReceiver(page);
  await answerAndReview(page);
}

test.beforeEach(async ({ app }) => {
  app.expectError(/Complete Global Transfer|global transfer onboarding|deposit form/);
  await app.open('/', { platform: 'android' });
});

test('money goes to a bank abroad once, also where the reply gets lost, and next time all is known', async ({
  page,
  standIn,
}) => {
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await chooseCountry(page, 'Mexico');
  await expect(sent(page)).toHaveValue('100');
  await chooseDelivery(page, 'Bank deposit');
  await expect(offer(page)).toContainText(
    /Banco Sierra Azul.*Tomorrow.*\$2\.99.*\$1\.99.*\$101\.99/s,
  );
  expect(await accessibilityFaults(page)).toEqual([]);
  await goOn(page);
  await expect(button(page, 'Continue')).toBeDisabled();
  await enterReceiver(page);
  await page.getByLabel(/CLABE/).fill('03218');
  await expect(button(page, 'Continue')).toBeDisabled();
  // The blank goes once the number is whole, and the caret stays by the digit that was missing.
  await page.getByLabel(/CLABE/).fill('0321 8000118359719');
  for (const key of ['Home', ...Array(6).fill('ArrowRight'), '0', 'Backspace', '0'])
    await page.keyboard.press(key);
  await expect(page.getByLabel(/CLABE/)).toHaveValue('032180000118359719');

  await test.step('whoever only goes back to the amount finds it all again', async () => {
    await page.goBack();
    await expect(page.getByLabel('First name')).toHaveValue('Lucía');
    await page.goBack();
    await offer(page).waitFor();
    await goOn(page);
    await expect(page.getByLabel('First name')).toHaveValue('Lucía');
    await goOn(page);
    await expect(page.getByLabel(/CLABE/)).toHaveValue('032180000118359719');
  });
  await goOn(page);
  await answerAndReview(page);
  await expect(page.getByTestId('global-transfer-summary-receiver')).toContainText(
    /Lucía Ortega.*1,742\.15 MXN.*1 USD = 17\.4215 MXN.*Banco Sierra Azul, ending in 9719.*Tomorrow/s,
  );
  expect(await accessibilityFaults(page)).toEqual([]);

  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await button(page, 'Pay $101.99 and send').dblclick();
  await expect(title(page, 'Your money is on its way')).toBeFocused({ timeout: 20_000 });
  await expect(page.getByTestId('global-transfer-confirmation-success-screen')).toContainText(
    /Expected: (Today|Tomorrow|[A-Z][a-z]{2}, [A-Z][a-z]{2} \d+)\./,
  );
  // Nobody can ask for the same transfer again, and it may be made twice.
  expect(await commandsSent(standIn, COMPLETE)).toHaveLength(1);
  await button(page, 'Done').click();
  await dialog(page).getByText('Your first transfer abroad').waitFor();
  await dialog(page).getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('total-balance')).toContainText('$4,390.20');

  // The same again is another offer, and the receiver's account is on file.
  await openMenuItem(page, 'Send money abroad');
  await button(page, 'Lucía Ortega').click();
  await expect(offer(page)).toContainText('Banco Sierra Azul');
  await goOn(page);
  await test.step('who is picked again has the name on file, whatever was typed in its place', async () => {
    await page.getByLabel('First name').fill('Ana');
    await page.goBack();
    await offer(page).waitFor();
    await page.goBack();
    await button(page, 'Lucía Ortega').click();
    await offer(page).waitFor();
    await goOn(page);
  });
  await expect(page.getByLabel('First name')).toHaveValue('Lucía');
  await goOn(page);
  await answerAndReview(page);
  const receiver = page.getByTestId('global-transfer-summary-receiver');
  await expect(receiver).toContainText('ending in 9719');
  await button(page, 'Use another account').click();
  await page.getByLabel(/CLABE/).fill('032180000118351234');
  await goOn(page);
  await expect(receiver).toContainText('ending in 1234');
  await test.step('the account that the provider knows is named, also after a way back', async () => {
    await page.goBack();
    await page.getByLabel(/CLABE/).waitFor();
    await page.goBack();
    await readWarning(page);
    await expect(receiver).toContainText('ending in 1234');
  });
  await test.step('none is named while nobody can tell which the provider knows', async () => {
    await button(page, 'Use another account').click();
    await page.getByLabel(/CLABE/).fill('032180000118355678');
    await standIn.fail({ path: BANKING_COMMAND, status: 503 });
    await goOn(page);
    await acknowledge(page, 'It may have worked anyway');
    await standIn.endFaults();
    await page.goBack();
    await readWarning(page);
    await expect(receiver).toContainText('we’re not sure which account');
    await button(page, 'Use another account').click();
    await page.getByLabel(/CLABE/).fill('032180000118351234');
    await goOn(page);
  });
  await test.step('in a low window the end is heard, too, though it lies below the edge', async () => {
    const size = page.viewportSize();
    await page.setViewportSize({ width: 740, height: 360 });
    await button(page, /^Pay \$102\.99/).click();
    await expect(title(page, 'Your money is on its way')).toBeFocused({ timeout: 20_000 });
    if (size) await page.setViewportSize(size);
  });
  await expect(receiver).toContainText('ending in 1234');
  const orders = await commandsSent(standIn, COMPLETE);
  expect(new Set(orders.map((order) => order?.transaction_id)).size).toBe(2);
  await button(page, 'Done').click();

  const trip = { description: 'Ana', category: 'Transfer', trn_code: '500', cents: -1000 };
  await standIn.changeBanking(phone, { bookings: [trip] });
  await page.reload();
  await openMenuItem(page, 'Send money abroad');
  await button(page, 'Lucía Ortega').first().click();
  await acknowledge(page, 'You can send money abroad 3 times in 24 hours');
  await expect(title(page, 'Where is the money going?')).toBeVisible();
});

test('of two people with one name, the one who was picked gets the money', async ({ page }) => {
  await signIn(page, 'two of each');
  await openMenuItem(page, 'Send money abroad');
  for (const [index, lastDigits] of ['8841', '2057'].entries()) {
    await button(page, 'José Luna').nth(index).click();
    await offer(page).waitFor();
    await goOn(page);
    await goOn(page);
    await answerAndReview(page);
    await expect(page.getByTestId('global-transfer-summary-receiver')).toContainText(
      `ending in ${lastDigits}`,
    );
    for (const _ of ['warning', 'questions', 'receiver', 'offer', 'countries']) await page.goBack();
  }
});

test('an account that is typed for somebody stays theirs, and isn’t given to another one of that name', async ({
  page,
}) => {
  const number = page.getByLabel(/CLABE/);
  await signIn(page, 'two of each');
  await openMenuItem(page, 'Send money abroad');
  await button(page, 'José Luna').first().click();
  await offer(page).waitFor();
  await goOn(page);
  await goOn(page);
  await answerAndReview(page);
  await button(page, 'Use another account').click();
  await number.fill('032180000118351234');
  await goOn(page);
  await expect(page.getByTestId('global-transfer-summary-receiver')).toContainText('1234');
  for (const _ of ['account', 'warning', 'questions', 'receiver']) await page.goBack();
  await goOn(page);
  await expect(number).toHaveValue('032180000118351234');

  for (const _ of ['receiver', 'offer', 'countries']) await page.goBack();
  for (const index of [0, 1]) {
    await button(page, 'José Luna').nth(index).click();
    await offer(page).waitFor();
    await button(page, /^Bank/).click();
    await dialog(page)
      .getByRole('radio', { name: /Banco Dorado/ })
      .click();
    await expect(offer(page)).toContainText('Banco Dorado');
    await goOn(page);
    await goOn(page);
    await expect(number).toHaveValue('');
    await number.fill('032180000118355678');
    for (const _ of ['receiver', 'offer', 'countries']) await page.goBack();
  }
});

test('each change of the offer is a new one, and what isn’t possible is said', async ({
  page,
  standIn,
}) => {
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await chooseCountry(page, 'Mexico');
  await chooseDelivery(page, 'Bank deposit');
  await button(page, /^Bank/).click();
  await dialog(page)
    .getByRole('radio', { name: /Banco Dorado/ })
    .click();
  await expect(received(page)).toHaveValue('1731.70');
  await test.step('whoever closes the list by what is chosen already keeps the bank', async () => {
    await chooseDelivery(page, 'Bank deposit');
    await expect(dialog(page)).toHaveCount(0);
    await expect(offer(page)).toContainText('Banco Dorado');
  });

  await typeAmount(sent(page), '600');
  await acknowledge(page, 'Banco Dorado doesn’t pay out that much');
  await expect(offer(page)).toContainText('Cash pickup');
  await button(page, 'Change currency').click();
  await dialog(page).getByRole('radio', { name: /^USD/ }).click();
  await expect(received(page)).toHaveValue('600');

  // What was possible comes back whole: so many pesos must not become as many dollars.
  await typeAmount(received(page), '20000');
  await acknowledge(page, 'That’s above your limit');
  await expect(sent(page)).toHaveValue('600');
  await expect(offer(page)).toContainText('$602.99');

  await typeAmount(sent(page), '1300');
  await expect(page.getByTestId(`${QUOTE}-send-amount-tooltip`)).toContainText(
    'doesn’t hold enough',
  );
  await expect(button(page, 'Continue')).toBeDisabled();
  await typeAmount(sent(page), '');
  await expect(page.getByText('Enter another amount to see what arrives.')).toBeVisible();

  await test.step('a failure is told once, however often the customer looks away', async () => {
    await standIn.fail({ path: BANKING_COMMAND, status: 422 });
    await typeAmount(sent(page), '250');
    await acknowledge(page, 'Something went wrong');
    const asked = async () => (await commandsSent(standIn, 'START_GLOBAL_TRANSFER')).length;
    const before = await asked();
    await comeBack(page);
    await expect.poll(asked).toBeGreaterThan(before);
    await expect(page.getByTestId(`${QUOTE}-load-failed`)).toBeVisible();
    await expect(dialog(page)).toHaveCount(0);
    await standIn.endFaults();
  });

  await test.step('what a bank abroad keeps is taken off what arrives', async () => {
    await page.goBack();
    await chooseCountry(page, 'Colombia');
    await chooseDelivery(page, 'Bank deposit');
    await expect(offer(page)).toContainText('8,000.00 COP');
    await expect(received(page)).toHaveValue('393255');
  });
});

test('a browser that translates the page shows the rate of the currency that was chosen', async ({
  page,
}) => {
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await chooseCountry(page, 'Mexico');
  await chooseDelivery(page, 'Cash pickup');
  const rate = page.getByTestId(`${QUOTE}-rate-conversion`);
  await expect(rate).toContainText('MXN');
  // It puts its own elements in place of the texts.
  await rate.evaluate((element) => {
    const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    const texts: Node[] = [];
    while (walker.nextNode()) texts.push(walker.currentNode);
    for (const text of texts) {
      const translated = document.createElement('font');
      translated.textContent = text.textContent;
      text.parentNode?.replaceChild(translated, text);
    }
  });
  await button(page, 'Change currency').click();
  await dialog(page).getByRole('radio', { name: /^USD/ }).click();
  await expect(rate).not.toContainText('MXN');
});

test('who has nothing to send is led to adding money, and finds the offer again', async ({
  page,
}) => {
  await signIn(page, 'invests without money');
  await openMenuItem(page, 'Send money abroad');
  await button(page, 'Get started').click();
  await chooseCountry(page, 'Mexico');
  await expect(page.getByTestId(`${QUOTE}-send-amount-tooltip`)).toContainText('no money');
  await button(page, 'Add money').click();
  await expect(page.getByTestId('add-money-pocket')).toContainText('To Checking');
  await page.goBack();
  await expect(offer(page)).toContainText('$102.99');
});

test('the header names a province by its code where the name is too long', async ({ page }) => {
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await button(page, 'Canada').click();
  const place = page.getByTestId('nav-header-subtitle').filter({ visible: true });
  await button(page, 'Ontario').click();
  await expect(place).toHaveText('To Ontario, Canada');
  await page.goBack();
  await button(page, 'Newfoundland and Labrador').click();
  await expect(place).toHaveText('To NL, Canada');
});

test('a transfer waits for the right code; one that is stopped starts over with a new offer', async ({
  page,
  standIn,
}) => {
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await reviewCash(page, '50.06');
  await standIn.fail({
    path: BANKING_COMMAND,
    status: 409,
    body: { type: 'OFFER_SPENT' },
    times: 1,
  });
  await button(page, /^Pay/).click();
  await acknowledge(page, /^(?!.*hasn’t moved).*may be on its way/s);
  await button(page, /^Pay/).click();
  await acknowledge(page, 'Your money hasn’t moved');
  await reviewCash(page, '50.09');
  await button(page, /^Pay/).click();
  const askedAgain = { verification_id: 'verification', global_transfer_id: 'transfer' };
  for (const body of [{ type: 'STEP_UP_INCORRECT_INPUT' }, askedAgain]) {
    await page.getByLabel('Code, digit 1 of 6').fill('999999');
    const status = body === askedAgain ? 403 : 400;
    await standIn.fail({ path: BANKING_COMMAND, status, body, times: 1 });
    const fault = page.getByTestId('otp-verification-form-input-tooltip');
    await expect(fault).not.toContainText('not the code');
    await button(page, 'Confirm and send').click();
    await expect(fault).toContainText('not the code');
  }
  await page.getByLabel('Code, digit 1 of 6').fill('123456');
  await button(page, 'Confirm and send').click();
  await title(page, 'Your money is on its way').waitFor();
  const reference = page.getByTestId('global-transfer-confirmation-success-card');
  await expect(reference).toContainText(/\d{10}/);
  const offers = (await commandsSent(standIn, COMPLETE)).map((order) => order?.transaction_id);
  expect(new Set(offers).size).toBe(2);
  await button(page, 'Done').click();
  await dialog(page).getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('total-balance')).toContainText('$4,439.11');
});

test('whoever is refused, as offers end after a while, finds another one at the amount', async ({
  page,
  standIn,
}) => {
  const refuse = () => standIn.fail({ path: BANKING_COMMAND, status: 400, times: 1 });
  const offersIn = async (command: string) =>
    new Set((await commandsSent(standIn, command)).map((sent) => sent?.transaction_id)).size;
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await chooseCountry(page, 'El Salvador');
  await goOn(page);
  await refuse();
  await enterReceiver(page);
  await acknowledge(page, /Nothing was sent.*go back to the amount/s);
  await page.goBack();
  await offer(page).waitFor();
  await goOn(page);
  await goOn(page);
  await answerAndReview(page);
  expect(await offersIn('UPDATE_GLOBAL_TRANSFER')).toBe(2);

  await refuse();
  await button(page, /^Pay/).click();
  await acknowledge(page, /Your money hasn’t moved.*Go back to the amount/s);
  for (const _ of ['warning', 'questions', 'receiver', 'offer']) await page.goBack();
  await offer(page).waitFor();
  await goOn(page);
  await goOn(page);
  await answerAndReview(page);
  await button(page, /^Pay/).click();
  await title(page, 'Your money is on its way').waitFor();
  expect(await offersIn(COMPLETE)).toBe(2);
});

test('where no answer comes at all, the account’s activity tells that the money was sent', async ({
  app,
  page,
  standIn,
}) => {
  // Customers' browsers name no pages in their address, by which the others find the way back.
  await app.open('/', { platform: 'web' });
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await reviewCash(page, '40');
  await standIn.fail({ path: BANKING_COMMAND, loseReply: true });
  await button(page, /^Pay/).click();
  await expect(title(page, 'Your money is on its way')).toBeVisible({ timeout: 40_000 });
  await expect(page.getByText('You’ll find it in your activity')).toBeVisible();
  await standIn.endFaults();
  // Nothing lies behind the receipt: not the transfer, which could be sent a second time.
  await page.goBack();
  await dialog(page).getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('total-balance')).toContainText('$4,449.20');
});

test('money that was sent without an answer may be on its way, whatever the same offer is refused for later', async ({
  page,
  standIn,
}) => {
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await reviewCash(page, '40');
  await standIn.fail({ path: BANKING_COMMAND, status: 503 });
  await button(page, /^Pay/).click();
  await expect(dialog(page)).toContainText('We can’t see your transfer yet', { timeout: 60_000 });
  await dialog(page).getByRole('button').last().click();
  await standIn.endFaults();
  await standIn.moveClock({ advanceMs: 6 * 60_000 });

  // As they were told, they look at their account first.
  const home = 'https://link.tamlo.example/link/home';
  await page.evaluate((address) => postMessage({ link: address }, '*'), home);
  await openMenuItem(page, 'Send money abroad');
  await reviewCash(page, '40');
  const mayBeOut = /^(?!.*(hasn’t moved|Nothing was sent)).*already used.*may be on its way/s;
  await standIn.fail({ path: BANKING_COMMAND, status: 400 });
  await button(page, /^Pay/).click();
  await acknowledge(page, mayBeOut);
  for (const _ of ['warning', 'questions']) await page.goBack();
  await goOn(page);
  await acknowledge(page, mayBeOut);
});

test('another amount waits until a transfer that may still come can’t come any more', async ({
  page,
  standIn,
}) => {
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await reviewCash(page, '40');
  await standIn.fail({ path: BANKING_COMMAND, status: 503 });
  await button(page, /^Pay/).click();
  await expect(dialog(page)).toContainText('We can’t see your transfer yet', { timeout: 60_000 });
  await dialog(page).getByRole('button').last().click();
  await standIn.endFaults();

  for (const _ of ['warning', 'questions', 'receiver', 'offer']) await page.goBack();
  await typeAmount(sent(page), '60');
  await expect(received(page)).toHaveValue('60');
  await goOn(page);
  await goOn(page);
  await answerAndReview(page);
  await button(page, /^Pay/).click();
  await acknowledge(
    page,
    /This transfer wasn’t sent.*\$42\.99 to Lucía Ortega at .* may have gone through.*try this one again at \d/s,
  );

  await standIn.moveClock({ advanceMs: 5 * 60_000 });
  await button(page, /^Pay/).click();
  await title(page, 'Your money is on its way').waitFor();
  await button(page, 'Done').click();
  await dialog(page).getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('total-balance')).toContainText('$4,429.20');
  expect(await commandsSent(standIn, COMPLETE)).toHaveLength(2);
});

test('who sends for the first time is made known to the provider, which needs an address', async ({
  page,
  standIn,
}) => {
  await standIn.changeBanking(phone, { user: { global_transfer: {} } });
  const address = { city: 'Springdale', state: 'AR', postal_code: '72764', country_code: 'USA' };
  await standIn.changeProfile(phone, { home_address: { ...address, address1: '' } });
  await signIn(page, SENDER);
  // Home leads to the countries, whoever presses there.
  await button(page, /^Send money abroad/).click();
  await title(page, 'Send money around the world').waitFor();
  await page.goBack();
  await openMenuItem(page, 'Send money abroad');
  await title(page, 'Send money around the world').waitFor();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Get started').click();
  await acknowledge(page, 'Your profile has no home address');
  await standIn.changeProfile(phone, {
    home_address: { ...address, address1: '218 Maple Street' },
  });
  await button(page, 'Get started').click();
  await title(page, 'Where is the money going?').waitFor();
});

test('with the amount first, money goes to a province and a postal code with letters, and can be taken back', async ({
  page,
  standIn,
}) => {
  await standIn.setFlags({ 'global-transfer-amount-first-enabled': true });
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await button(page, 'Canada').click();
  await page.getByLabel(/^Search states/).fill('ont');
  await button(page, 'Ontario').click();
  await button(page, /^USD/).click();
  await dialog(page).getByRole('radio', { name: /^CAD/ }).click();
  await expect(dialog(page)).toHaveCount(0);
  await page.keyboard.type('2000');
  await expect(page.getByTestId('global-transfer-currency-amount-amount')).toContainText(
    'doesn’t hold enough',
  );
  for (const _ of '000') await page.keyboard.press('Backspace');
  await page.keyboard.type('72.4');
  await expect(page.getByText('About 200.00 USD, and a fee')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await goOn(page);
  await expect(received(page)).toHaveValue('272.40');
  await expect(offer(page)).toContainText('$201.99');
  await goOn(page);
  await enterReceiver(page, 'Noah', 'Roy');
  await page.getByLabel('Transit number').fill('00012');
  await page.getByLabel('Account number').fill('1234567');
  await page.getByLabel('Postal code').fill('K1A 0B1');
  await goOn(page);
  await answerAndReview(page);
  await expect(page.getByTestId('global-transfer-summary-receiver')).toContainText(
    'Ontario, Canada',
  );
  const updates = await commandsSent(standIn, 'UPDATE_GLOBAL_TRANSFER');
  expect(updates[1]).toMatchObject({ receiver: { address: { postal_code: 'K1A 0B1' } } });
  await button(page, /^Pay/).click();
  await title(page, 'Your money is on its way').waitFor();
  await button(page, 'Done').click();
  await dialog(page).getByRole('button', { name: 'Done' }).click();

  await button(page, /Total balance/).click();
  await page.getByTestId('spend-activity').getByText('Noah Roy').first().click();
  await button(page, 'Cancel transfer').click();
  await page.getByRole('radio', { name: 'The amount is wrong' }).click();
  await button(page, 'Cancel transfer').click();
  await expect(page.getByText('You get a full refund').first()).toBeVisible();
  await expect(page.getByTestId('global-transfer-details')).toContainText('Canceled');
  await expect(button(page, 'Cancel transfer')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('spend-activity')).toContainText('Refunded transfer abroad');
});

test('the last look shows the number of a mobile wallet', async ({ page }) => {
  await signIn(page, SENDER);
  await openMenuItem(page, 'Send money abroad');
  await chooseCountry(page, 'Colombia');
  await chooseDelivery(page, 'Mobile wallet');
  await goOn(page);
  await enterReceiver(page);
  await page.getByLabel('Mobile phone number').fill('3105551234');
  await goOn(page);
  await answerAndReview(page);
  await expect(page.getByTestId('global-transfer-summary-receiver')).toContainText(
    'Plata Móvil, +57 3105551234',
  );
});

test('where the provider asks nothing, no empty page comes between', async ({ page, standIn }) => {
  await signIn(page, SENDER);
  await standIn.fail({
    path: '/zarrow/banking/global-transfer/diligence',
    status: 200,
    body: { fields: [] },
  });
  await openMenuItem(page, 'Send money abroad');
  await chooseCountry(page, 'El Salvador');
  await goOn(page);
  await enterReceiver(page);
  await readWarning(page);
  await page.goBack();
  await page.goBack();
  await expect(page.getByLabel('First name')).toBeVisible();
});

test('a form that this version can’t read says so, and keeps what was typed', async ({
  page,
  standIn,
}) => {
  await signIn(page, SENDER);
  await standIn.fail({
    path: '/zarrow/banking/global-transfer/deposit-fields',
    status: 200,
    body: {
      fields: [{ key: 'receiver.address.postalCode', data_type: 'string', field_label: 'Zip' }],
    },
  });
  await openMenuItem(page, 'Send money abroad');
  await chooseCountry(page, 'India');
  await goOn(page);
  await enterReceiver(page);
  await page.getByLabel('Zip').fill('560001');
  await goOn(page);
  await acknowledge(page, 'Nothing was sent. Update the app');
  await expect(page.getByLabel('Zip')).toHaveValue('560001');
});

import type { Page, Route } from '@playwright/test';
import { heardByPartner } from './support/hostPage.ts';
import {
  choosePasscode,
  openCheckout,
  press,
  proveNumber,
  tellWhoYouAre,
} from './support/openCheckout.ts';
import { openGallery } from './support/openGallery.ts';
import {
  CARD_VAULT_FRAMES,
  CARD_VAULT_SCRIPTS,
  playCardVault,
  typeCardIntoVault,
  vaultField,
} from './support/playCardVault.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const REAL = { partners: 'real' } as const;
const addButton = (page: Page) => page.getByRole('button', { name: 'Add card' });
const outcome = (page: Page) => page.getByTestId('outcome');

test('a card is refused, then another one is taken, once, and only the vault sees them', async ({
  app,
  page,
  standIn,
}) => {
  const lines: string[] = [];
  page.on('console', (message) => lines.push(message.text()));
  const asked = await playCardVault(page.context());
  await app.open('/', REAL);
  await signIn(page, 'checking only');
  await openGallery(app, 'CardData');
  await typeCardIntoVault(page, '4000000000000002');
  await addButton(page).click();
  await expect(outcome(page)).toHaveText('Your bank declined this card. Try another one.');

  await typeCardIntoVault(page, '4242424242424242');
  await addButton(page).dblclick();
  await expect(outcome(page)).toContainText('4242');
  const sent = asked.filter((url) => url.includes('verygoodproxy'));
  expect(sent).toHaveLength(2);
  expect(lines.join() + JSON.stringify(await standIn.requests())).not.toMatch(
    /4242424242|40000000/,
  );
});

test('a wrong number is told under its field once that is left, and Tab goes through all fields', async ({
  app,
  page,
}) => {
  await playCardVault(page.context());
  await app.open('/?gallery=CardData', REAL);
  const error = page.getByTestId('card-number-error');
  await expect(vaultField(page, 'Card number')).toBeVisible();
  // A press on the label is one on the field.
  await page.getByText('Card number').click({ force: true });
  await page.keyboard.type('4242');
  await expect(error).toBeHidden();
  await page.keyboard.press('Tab');
  await expect(error).toBeVisible();
  await expect(page.locator('[aria-live=assertive]')).toHaveText(await error.innerText());

  // From one frame to another the focus takes a moment, and a key pressed before is lost.
  const goTo = async (field: string, key = 'Tab') => {
    await page.keyboard.press(key);
    await expect(vaultField(page, field)).toBeFocused();
  };
  await expect(vaultField(page, 'Expires')).toBeFocused();
  await page.keyboard.type('12/39');
  await goTo('Security code');
  await page.keyboard.type('123');
  await goTo('Expires', 'Shift+Tab');
  await goTo('Card number', 'Shift+Tab');
  await page.keyboard.type('4242424242424242');
  await expect(error).toBeHidden();
  await goTo('Expires');
  await goTo('Security code');
  await page.keyboard.press('Tab');
  await expect(addButton(page)).toBeFocused();
});

for (const [what, address] of [
  ['the vault’s script', CARD_VAULT_SCRIPTS],
  ['its frames', CARD_VAULT_FRAMES],
] as const) {
  test(`where ${what} can’t be had, the fields say so and are asked for until they come`, async ({
    app,
    page,
  }) => {
    const context = page.context();
    await playCardVault(context);
    const refuse = (route: Route) => route.abort();
    await context.route(address, refuse);
    app.expectError(/card fields didn’t load/);
    await app.open('/?gallery=CardData', REAL);
    const explanation = page.getByText(/card fields aren’t loading/).first();
    await expect(explanation).toBeVisible({ timeout: 30_000 });
    await context.unroute(address, refuse);
    await expect(vaultField(page, 'Card number')).toBeVisible({ timeout: 45_000 });
    await expect(explanation).toBeHidden();
  });
}

test('where the vault’s first host keeps silent, the second one is asked', async ({
  app,
  page,
}) => {
  await playCardVault(page.context());
  await page.context().route('https://js.verygoodvault.com/vgs-collect/**', () => {});
  app.expectError(/card fields didn’t load/);
  await app.open('/?gallery=CardData', REAL);
  await expect(vaultField(page, 'Card number')).toBeVisible({ timeout: 30_000 });
});

test('a shopper joins the wallet in a partner’s checkout with a card that the vault takes', async ({
  app: _app,
  page,
}) => {
  await playCardVault(page.context());
  const frame = await openCheckout(page, { code: 'visit', keep: true, ...REAL });
  await proveNumber(frame);
  await tellWhoYouAre(frame);
  await press(frame, 'Continue');
  await choosePasscode(frame);

  await typeCardIntoVault(frame, '4000000000000002');
  await press(frame, 'Add card');
  await expect(frame.getByText('Your bank declined this card. Try another one.')).toBeVisible();
  await press(frame, 'OK');
  await typeCardIntoVault(frame);
  await press(frame, 'Add card');
  await press(frame, 'Done');
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([
      { application_status: 'APPROVED', payment_method_id: expect.stringContaining('4242') },
    ]);
});

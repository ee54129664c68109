import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test.use({ hasTouch: true });

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const amount = (page: Page, name: RegExp) => page.getByRole('radio', { name });

/** As a habit does it: in the same place, whatever stands there by then. */
async function tapTwice(page: Page, name: string) {
  const { x = 0, y = 0, width = 0, height = 0 } = (await button(page, name).boundingBox()) ?? {};
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  const browser = await page.context().newCDPSession(page);
  const tap = () => [
    browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints }),
    browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
  ];
  // A busy page answers the first one late, and no finger waits for that.
  const first = tap();
  await page.waitForTimeout(200);
  await Promise.all([...first, ...tap()]);
}

/** iPhones say of each tap that it is the first. */
const countNoTaps = (page: Page) =>
  page.addInitScript(() => {
    const { get } = Object.getOwnPropertyDescriptor(UIEvent.prototype, 'detail') ?? {};
    Object.defineProperty(UIEvent.prototype, 'detail', {
      get() {
        return Math.min(get?.call(this), 1);
      },
    });
  });

for (const phone of ['an iPhone', 'another phone']) {
  test(`who taps twice by habit on ${phone} pays nothing that they haven’t read`, async ({
    app,
    page,
    standIn,
  }) => {
    if (phone === 'an iPhone') await countNoTaps(page);
    await app.open();
    await signIn(page, 'everything');
    await button(page, /^tamlo credit card|^Credit card/i).tap();
    await button(page, 'Make a payment').tap();

    // Neighbours that are tapped quickly are both meant, though the finger hardly moves from one to the other.
    await amount(page, /Current balance/).tap({ position: { x: 4, y: 40 } });
    await amount(page, /Statement balance/).tap({ position: { x: 117, y: 40 } });
    await expect(amount(page, /Statement balance/)).toBeChecked();

    await tapTwice(page, 'Continue');
    await button(page, 'Pay $42.00').waitFor();
    // A payment that was on its way would be seen by then.
    await page.waitForTimeout(1000);
    await expect(button(page, 'Pay $42.00')).toBeEnabled();
    const payments = async () =>
      (await standIn.requests()).filter(
        ({ method, path }) => method === 'POST' && path.endsWith('/payments'),
      );
    expect(await payments()).toEqual([]);
    await button(page, 'Pay $42.00').tap();
    await page.getByRole('dialog', { name: 'You paid $42.00' }).waitFor();
    expect(await payments()).toHaveLength(1);
  });
}

test('whoever taps the round button twice by habit has chosen nothing in the menu', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await tapTwice(page, 'Move money');
  const menu = page.getByRole('dialog', { name: 'Move money' });
  await expect(async () => {
    // On a busy machine, the second tap may come before the menu is up, and closes it.
    if (!(await menu.isVisible())) await button(page, 'Move money').tap({ timeout: 2000 });
    await menu.getByRole('button', { name: /^Get cash/ }).tap({ timeout: 2000 });
  }).toPass();
  await expect(page.getByText('Cash to take out').filter({ visible: true })).toBeVisible();
});

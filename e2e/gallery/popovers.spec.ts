import type { Locator, Page } from '@playwright/test';
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

const tip = (page: Page) => page.getByRole('dialog', { name: 'Tip' });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/** The code for tours is loaded with the first one. */
const LOADED = { timeout: 20_000 };

test('home’s tour points at its card, and whoever ends it lets the next overlay come', async ({
  app,
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openGallery(app, 'Popovers');
  await press(page, 'Start the home tour');
  const header = tip(page).getByRole('heading', { name: /Your account/ });
  await expect(header).toBeFocused(LOADED);
  await expect(page.getByTestId('popovers-turn')).toHaveText('turn: popovers');

  await page.mouse.click(200, 850);
  const question = tip(page).getByText('Finish the tour later?');
  await expect(question).toBeVisible();
  await press(page, 'Close');
  await expect(question).toBeHidden();
  await expect(header).toBeFocused();

  await page.keyboard.press('Escape');
  await press(page, 'Finish later');
  await expect(tip(page)).toBeHidden();
  await expect(page.getByTestId('popovers-turn')).toHaveText('turn: celebrations');
  await expect(page.getByRole('button', { name: 'Start the home tour' })).toBeFocused();
});

test('without its card on the page home’s tour hands its turn on at once', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Popovers');
  await press(page, 'Take the card away');
  await press(page, 'Start the home tour');
  await expect(page.getByTestId('popovers-turn')).toHaveText('turn: celebrations', LOADED);
  await expect(tip(page)).toBeHidden();
});

test('a tour is walked by keyboard, and its highlighted element can be pressed', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Popovers');
  await press(page, 'Start the long tour');
  await expect(tip(page).getByRole('heading', { name: 'Points you’ve earned' })).toBeFocused(
    LOADED,
  );
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(tip(page).getByRole('heading', { name: /^Tip 2 of 3/ })).toBeFocused();
  await press(page, 'Highlighted item');
  await expect(tip(page)).toBeHidden();
  await expect(page.getByTestId('long-tour-news')).toHaveText('completed');
});

test('the card follows its element when the page scrolls or the window changes', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 412, height: 450 });
  await openGallery(app, 'Popovers');
  await press(page, 'Start the long tour');
  const card = tip(page).getByTestId('popover-card-header');
  await expect(card).toBeVisible(LOADED);
  const element = page.getByText('120 points');
  const distance = async () => (await top(card)) - (await top(element));
  const before = { distance: await distance(), element: await top(element) };
  expect(before.distance).toBeLessThan(0);

  await element.evaluate(scrollOn);
  expect(await top(element)).toBeLessThan(before.element);
  await expect.poll(distance).toBe(before.distance);

  await page.setViewportSize({ width: 412, height: 900 });
  await expect.poll(distance).toBeGreaterThan(0);
  await expect(card).toBeInViewport({ ratio: 1 });
});

const top = async (element: Locator) => (await element.boundingBox())?.y ?? Number.NaN;

/** Runs in the page. */
function scrollOn(element: Element) {
  for (let box = element.parentElement; box; box = box.parentElement) box.scrollBy(0, 30);
}

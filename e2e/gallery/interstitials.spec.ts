/*
 * Opens full-page dialogs from the gallery and checks what can be seen of them on small screens,
 * where their text is longer than the window. Further cases follow a welcome whose cards fade in,
 * a product told on pages that are swiped, and a sentence with words that can be pressed. Most of
 * them go through one helper, which presses a sample's label and returns the dialog of the same
 * name.
 */
import type { Page } from '@playwright/test';
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

const SIZES = { phone: [412, 915], 'small phone': [360, 640] } as const;

/**
 * Relies on the dialog being named exactly like the entry that opens it; it doesn't wait for the
 * dialog, which the caller's first expectation does.
 */
async function openSample(page: Page, label: string) {
  await page.getByText(label, { exact: true }).click();
  return page.getByRole('dialog', { name: label });
}

for (const [name, [width, height]] of Object.entries(SIZES)) {
  test(`a long offer scrolls under its buttons on a ${name}`, async ({ app, page }) => {
    await page.setViewportSize({ width, height });
    await openGallery(app, 'Interstitials');
    const offer = await openSample(page, 'Offer');
    const button = offer.getByRole('button', { name: 'Open an account' });
    await expect(button).toBeInViewport({ ratio: 1 });
    const smallPrint = offer.getByText('Early payment depends', { exact: false });
    await smallPrint.scrollIntoViewIfNeeded();
    await expect(smallPrint).toBeInViewport({ ratio: 1 });
    // The button was in full view before the scrolling and has to be so after it, which shows that
    // it stays in place while the text moves.
    await expect(button).toBeInViewport({ ratio: 1 });
    const [above, below] = await Promise.all([smallPrint.boundingBox(), button.boundingBox()]);
    // The text has to end where the button begins, or above it: a line at 500 that is 40 high asks
    // for a button at 540 or lower. Being in the viewport wouldn't show this, as a covered text
    // counts as in view, too.
    expect((above?.y ?? 0) + (above?.height ?? 0)).toBeLessThanOrEqual(below?.y ?? 0);
  });
}

test('a text that is too long for the page begins at its top', async ({ app, page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openGallery(app, 'Interstitials');
  const denial = await openSample(page, 'Denied at length');
  // The icon stands for the top of the text, which would be cut off if the long text were centred
  // in the low window.
  await expect(denial.getByTestId('denied-icon-well')).toBeInViewport({ ratio: 1 });
  await expect(denial.getByRole('button', { name: 'Done' })).toBeInViewport({ ratio: 1 });
});

test('a welcome brings its cards in as it is scrolled', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openGallery(app, 'InterstitialTemplates');
  const welcome = await openSample(page, 'Welcome');
  // The fade is on the element around the card. Opacity isn't inherited, so the card's own
  // computed style wouldn't show it.
  const opacityOf = (testID: string) =>
    welcome.getByTestId(testID).evaluate((card) => {
      const { parentElement } = card;
      return parentElement ? Number(getComputedStyle(parentElement).opacity) : 0;
    });
  // Has to be asked before the card is scrolled to, as that is what brings it in.
  await expect.poll(() => opacityOf('card-3')).toBeLessThan(1);
  await welcome.getByTestId('card-3').scrollIntoViewIfNeeded();
  await expect.poll(() => opacityOf('card-3')).toBe(1);
  await expect(welcome.getByRole('button', { name: 'Start using it' })).toBeInViewport();
});

test('a new product is told page by page', async ({ app, page }) => {
  await openGallery(app, 'InterstitialTemplates');
  const product = await openSample(page, 'New product');
  await expect(product.getByText('Put money aside')).toBeInViewport();
  await page.mouse.move(300, 400);
  await page.mouse.down();
  // Eight steps of 25 pixels each give the page a drag to follow, where a single jump would be one
  // move.
  await page.mouse.move(100, 400, { steps: 8 });
  await page.mouse.up();
  await expect(product.getByText('Spend as always')).toBeInViewport({ ratio: 1 });
  await expect(product.getByText('Put money aside')).not.toBeInViewport();
});

test('words of a sentence are pressed by mouse and by key, and run once', async ({ app, page }) => {
  await openGallery(app, 'Disclaimers');
  const terms = page.getByTestId('sentence-text-container').getByText('terms');
  await terms.click();
  await expect(page.getByTestId('presses')).toHaveText('Pressed: 1');
  // The total goes from 1 to 2, so neither the click nor the key ran the command twice.
  await terms.press('Enter');
  await expect(page.getByTestId('presses')).toHaveText('Pressed: 2');
});

/*
 * Stacks pages, sheets and dialogs in the gallery and checks where the keyboard focus goes when
 * one opens, covers another or closes. Layers are recognised by their aria-modal attribute. The
 * small helpers at the top open and leave them by the Enter key, so that there is a focused button
 * for the focus to return to. Several cases depend on timing: they wait for an animation to be
 * over, press from within the page, or stop its clock.
 */
import type { Page } from '@playwright/test';
import { tabTo } from '../support/keyboard.ts';
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

/**
 * Playwright's press focuses the button first, so whatever opens has a known place to give the
 * focus back to.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).press('Enter');
const boxes = (page: Page) => page.getByTestId('layers-page').getByRole('textbox');
/**
 * Looks upwards from the focused element; a focus that rests on the body gives false.
 */
const isFocusInLayer = (page: Page) =>
  page.evaluate(() => Boolean(document.activeElement?.closest('[aria-modal]')));
const leavePage = (page: Page) =>
  page.getByTestId('layers-page').getByRole('button', { name: 'Close' }).press('Enter');

test('a refused code can be typed again as soon as the dialog has gone', async ({ app, page }) => {
  await openGallery(app, 'Layers');
  await press(page, 'Open the page');
  await expect(boxes(page).first()).toBeFocused();
  // The words are there to be counted: in the second round, the boxes must take a code again after
  // a refusal.
  for (const _ of ['first', 'second']) {
    await page.keyboard.type('1234');
    await page.getByRole('heading', { name: 'That code isn’t right' }).waitFor();
    // On its heading, who listens would hear that twice.
    await expect(page.locator('[aria-modal] > :focus')).toHaveCount(1);
    await press(page, 'OK');
    await expect(boxes(page).first()).toBeFocused();
  }
  await leavePage(page);
  await expect(page.getByRole('button', { name: 'Open the page', exact: true })).toBeFocused();
});

for (const way of ['Open the page above', 'Go on to the page']) {
  test(`from a sheet to a page and back: ${way}`, async ({ app, page }) => {
    await openGallery(app, 'Layers');
    await press(page, 'Open the sheet');
    // Nobody presses a button of a sheet that is still on its way.
    await expect.poll(() => isFocusInLayer(page)).toBe(true);
    await page.waitForTimeout(1000);
    await press(page, way);
    await expect(boxes(page).first()).toBeFocused();
    // By then the sheet has gone, if it was closed.
    await page.waitForTimeout(1000);
    // If the closing sheet took the focus back, these keys would miss the boxes. The 2 in the
    // second box also shows that the first one passed the focus on.
    await page.keyboard.type('12');
    await expect(boxes(page).nth(1)).toHaveValue('2');

    await leavePage(page);
    // A button that went away with its sheet can't have the focus again, so it goes to the one
    // that opened the sheet. Under a page opened above it, the sheet is still there with its own
    // button.
    const opener = way === 'Go on to the page' ? 'Open the sheet' : way;
    await expect(page.getByRole('button', { name: opener, exact: true })).toBeFocused();
  });
}

test('a sheet below a dialog is no dialog until it is uncovered', async ({ app, page }) => {
  const layers = page.locator('[aria-modal]');
  await openGallery(app, 'Layers');
  await press(page, 'Open the sheet');
  await press(page, 'Open the page above');
  await expect(boxes(page).first()).toBeFocused();
  // Two layers are open, but the covered one must have given up its aria-modal.
  await expect(layers).toHaveCount(1);
  await leavePage(page);
  // Both conditions are asked of the same element: uncovered, the sheet has its attribute and its
  // role again.
  await expect(layers.and(page.getByRole('dialog'))).toContainText('Open the page above');
});

test('a button pressed while its sheet still opened has the focus again', async ({ app, page }) => {
  await openGallery(app, 'Layers');
  const opener = page.getByRole('button', { name: 'Open the sheet', exact: true });
  // Within the page, as no test could press so soon.
  await opener.evaluate((element: HTMLElement) => {
    const pressNext = () => {
      const buttons = document.querySelectorAll<HTMLElement>('[aria-modal] button');
      const next = Array.from(buttons).find((each) => each.textContent === 'Open the page above');
      // Tries again in a new task until the sheet's button is in the document. The call from the
      // test doesn't wait for this; the expectation after it does.
      if (!next) return void setTimeout(pressNext);
      next.focus();
      next.click();
    };
    element.focus();
    element.click();
    pressNext();
  });
  await expect(boxes(page).first()).toBeFocused();
  await leavePage(page);
  await expect(
    page.getByRole('button', { name: 'Open the page above', exact: true }),
  ).toBeFocused();
});

test('who listens to a sheet doesn’t get to the page behind it', async ({ app, page }) => {
  await openGallery(app, 'Layers');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await press(page, 'Open the sheet');
  await press(page, 'Open the page above');
  // Role queries leave out what is hidden from assistive technology, so none is found although the
  // sheet is still open below.
  await expect(button('Open the page above')).toHaveCount(0);
  await leavePage(page);
  await expect(button('Open the page above')).toBeFocused();
  // The sheet is open again and hides the page behind it; that button comes back with Escape.
  await expect(button('Open the sheet')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(button('Open the sheet')).toBeFocused();
});

test('who has gone on to a button while a page opens stays there', async ({ app, page }) => {
  const close = page.getByTestId('layers-page').getByRole('button', { name: 'Close' });
  // Must come before the page is opened, so that its timers run on this clock.
  await page.clock.install();
  await openGallery(app, 'Layers');
  await page.getByRole('button', { name: 'Open the page', exact: true }).focus();
  // No test could press so soon while time passes.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.keyboard.press('Enter');
  await close.waitFor();
  await tabTo(close);
  // Lets the timers of one second run while the focus is on the button, so that a late move of the
  // focus to another place would show.
  await page.clock.runFor(1000);
  await page.clock.resume();
  await expect(close).toBeFocused();
});

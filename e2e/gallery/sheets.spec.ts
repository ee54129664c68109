import type { Page } from '@playwright/test';
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test('a choice in a sheet closes it and shows on the screen', async ({ app, page }) => {
  await openGallery(app, 'Sheets');
  const row = page.getByRole('button', { name: /^Pay from/ });
  await row.click();
  await page.getByRole('dialog', { name: 'Pay from' }).getByText('Savings').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(row).toHaveText('Pay from: Savings');
  await expect(row).toBeFocused();
});

const pressBackdrop = (page: Page) => page.mouse.click(200, 40);
const pressEscape = (page: Page) => page.keyboard.press('Escape');

async function swipeDown(page: Page) {
  const header = await page.getByTestId('gallery-action-sheet-header').boundingBox();
  await page.mouse.move(60, (header?.y ?? 0) + 10);
  await page.mouse.down();
  await page.mouse.move(60, 900, { steps: 10 });
  await page.mouse.up();
}

const WAYS: Record<string, (page: Page) => Promise<void>> = {
  'its cross': (page) => page.getByRole('button', { name: 'Close' }).click(),
  'the backdrop': pressBackdrop,
  'a swipe': swipeDown,
  'the Escape key': pressEscape,
};

for (const [way, close] of Object.entries(WAYS)) {
  test(`a sheet closes by ${way}`, async ({ app, page }) => {
    await openGallery(app, 'Sheets');
    await page.getByText('Two heights (dismissed: 0)').click();
    await expect(page.getByText('Row 3', { exact: true })).toBeInViewport();
    await close(page);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByText('Two heights (dismissed: 1)')).toBeVisible();
  });
}

/** Readers lose a sheet as soon as it begins to go. */
const untilGone = (page: Page) =>
  expect(page.getByRole('dialog', { includeHidden: true })).toHaveCount(0);

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test(`no press is lost on a sheet that comes or goes (motion: ${reducedMotion})`, async ({
    app,
    page,
  }) => {
    await page.emulateMedia({ reducedMotion });
    await openGallery(app, 'Sheets');
    const opener = page.getByRole('button', { name: /^Two heights/ });
    const next = await page.getByRole('button', { name: /^Pay from/ }).boundingBox();
    await opener.click();
    await expect(page.getByText('Row 3', { exact: true })).toBeInViewport();
    await pressEscape(page);
    await page.mouse.click((next?.x ?? 0) + 40, (next?.y ?? 0) + 10);
    await expect(page.getByRole('dialog', { name: 'Pay from' })).toBeVisible();
    await pressBackdrop(page);
    await untilGone(page);

    for (const times of [2, 3, 4]) {
      await opener.press('Enter');
      await pressEscape(page);
      await expect(page.getByText(`Two heights (dismissed: ${times})`)).toBeVisible();
      await untilGone(page);
    }
    // One that is still going down comes back up.
    await opener.press('Enter');
    await expect(page.getByText('Row 3', { exact: true })).toBeInViewport();
    await pressEscape(page);
    await opener.press('Enter');
    await pressBackdrop(page);
    await untilGone(page);
  });
}

test('a sheet that may not be dismissed stays', async ({ app, page }) => {
  await openGallery(app, 'Sheets');
  await page.getByText('Not dismissible').click();
  const content = page.getByText('Money you move');
  await expect(content).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Close' })).toHaveCount(0);
  for (const tryToClose of [pressBackdrop, pressEscape, swipeDown]) await tryToClose(page);
  await expect(content).toBeInViewport();
});

test('the Tab key reaches what a half-open sheet hides', async ({ app, page }) => {
  await openGallery(app, 'Sheets');
  await page.getByText('Two heights').click();
  const last = page.getByRole('button', { name: 'Row 30' });
  await expect(last).not.toBeInViewport();
  for (let step = 0; step < 40; step += 1) {
    await page.keyboard.press('Tab');
    if (await last.evaluate((row) => row === document.activeElement)) break;
  }
  await expect(last).toBeInViewport({ ratio: 0.9 });
});

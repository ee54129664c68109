/*
 * Checks the carousels in the gallery through the dot marked as current, which tells the position
 * in each test. Swipes are made with the mouse, and a counter of presses shows whether a drag was
 * taken for a click.
 */
import type { Locator, Page } from '@playwright/test';
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

const markedDot = (carousel: Locator) => carousel.locator('[aria-current=true]');

/**
 * Starts 30 pixels below the carousel's top edge and moves in five steps, so that the page sees a
 * drag and not one jump. A negative distance goes left, to the next item.
 */
async function swipe(page: Page, carousel: Locator, distance: number) {
  const box = await carousel.boundingBox();
  const [x, y] = [206, (box?.y ?? 0) + 30];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance, y, { steps: 5 });
  await page.mouse.up();
}

test('a swipe marks the next dot and presses nothing, a dot leads to its item', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Carousels');
  const tasks = page.getByTestId('tasks');
  await expect(markedDot(tasks)).toHaveAccessibleName('Tile 1 of 4');
  await swipe(page, tasks, -120);
  await expect(markedDot(tasks)).toHaveAccessibleName('Tile 2 of 4');
  await expect(page.getByTestId('presses')).toHaveText('Pressed: 0');

  await tasks.getByRole('button', { name: 'Tile 4 of 4' }).click();
  await expect(tasks.getByText('Earn points')).toBeInViewport({ ratio: 1 });
  // The fourth tile is the last, so a further swipe leaves the mark where it is.
  await swipe(page, tasks, -120);
  await expect(markedDot(tasks)).toHaveAccessibleName('Tile 4 of 4');
  await tasks.getByText('Earn points').click();
  await expect(page.getByTestId('presses')).toHaveText('Pressed: 1');
});

test('a showcase moves on 3 seconds after it last came to rest', async ({ app, page }) => {
  await openGallery(app, 'Carousels');
  const showcase = page.getByTestId('showcase');
  await expect(markedDot(showcase)).toHaveAccessibleName('Tile 1 of 3');
  // Swiping right from the first tile leads to the last, so the showcase goes round, unlike the
  // tasks above.
  await swipe(page, showcase, 150);
  await expect(markedDot(showcase)).toHaveAccessibleName('Tile 3 of 3');
  const rested = Date.now();
  await expect(markedDot(showcase)).toHaveAccessibleName('Tile 1 of 3');
  // The rest is noticed a little after it began, so the measured time can fall short of 3 seconds;
  // 2500 ms allows for that.
  expect(Date.now() - rested).toBeGreaterThan(2500);
  await expect(showcase.getByRole('button', { name: 'Pay bills on time' })).toBeInViewport();
});

test('a carousel that starts empty marks its first item once there are some', async ({
  app,
  page,
}) => {
  await openGallery(app, 'Carousels');
  const growing = page.getByTestId('growing');
  await page.getByTestId('add-tile').click();
  await expect(growing.getByText('Pay bills on time')).toBeVisible();
  await page.getByTestId('add-tile').click();
  // The first tile stays marked when a second one is added.
  await expect(markedDot(growing)).toHaveAccessibleName('Tile 1 of 2');
});

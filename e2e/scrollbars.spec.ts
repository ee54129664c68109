import type { Page } from '@playwright/test';
import { chromiumOptions } from '../scripts/support/chromium.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

// Browsers without a window hide what a computer's window shows.
test.use({
  launchOptions: { ...chromiumOptions(), ignoreDefaultArgs: ['--hide-scrollbars'] },
});

/** How much of home's width its scrollbar takes, and how far its strip reaches beyond the cards. */
async function measureHome(page: Page) {
  const task = page.getByTestId('card-task-carousel-strip').locator('> div > div').first();
  await task.waitFor();
  return page.getByTestId('banking-card').evaluate(
    (card, task) => {
      let home = card.parentElement;
      while (home && getComputedStyle(home).overflowY !== 'auto') home = home.parentElement;
      return {
        scrollbar: home && home.offsetWidth - home.clientWidth,
        beyondCards:
          (task?.getBoundingClientRect().right ?? 0) - card.getBoundingClientRect().right,
      };
    },
    await task.elementHandle(),
  );
}

test('the phone’s pages have no scrollbar', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  expect(await measureHome(page)).toEqual({ scrollbar: 0, beyondCards: 0 });
});

test('beside a scrollbar home’s strip ends where the cards do', async ({ app, page }) => {
  await app.open('/', { platform: 'web' });
  await signIn(page, 'everything');
  const { scrollbar, beyondCards } = await measureHome(page);
  expect(scrollbar).toBeGreaterThan(0);
  expect(beyondCards).toBe(0);
});

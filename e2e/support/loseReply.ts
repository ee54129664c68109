import type { Page } from '@playwright/test';

/** Has the next command of this name carried out, and its reply lost on the way. */
export async function loseReply(page: Page, command: string, onLost = async () => {}) {
  let isLost = false;
  await page.route('**/onboarding/command', async (route) => {
    if (isLost || !route.request().postData()?.includes(`"${command}"`)) return route.fallback();
    isLost = true;
    await route.fetch();
    await onLost();
    await route.abort();
  });
}

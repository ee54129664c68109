import { writeFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { appUrl } from '../e2e/support/appUrl.ts';
import { signIn } from '../e2e/support/signIn.ts';
import { chromiumOptions } from './support/chromium.ts';
import { runCommand } from './support/runCommand.ts';
import { UserError } from './support/UserError.ts';

const FILE = 'assets/app.webp';
const PHONE = { width: 390, height: 844 };
const GAP = 32;

/** Takes the README's picture of the app that APP_URL names: the welcome page beside home. */
await runCommand(async () => {
  if (!process.env.APP_URL) throw new UserError('APP_URL must name a running app.');
  const browser = await chromium.launch(chromiumOptions());
  try {
    const page = await browser.newPage({
      viewport: PHONE,
      deviceScaleFactor: 2,
      reducedMotion: 'reduce',
    });
    const photograph = async () => {
      // Pictures and what lies below come after the words, the later the slower the machine.
      await page.waitForTimeout(10_000);
      return (await page.screenshot()).toString('base64');
    };
    await page.goto(appUrl());
    await page.getByRole('button', { name: 'Sign in' }).waitFor();
    const welcome = await photograph();
    await signIn(page, 'checking only');
    const home = await photograph();

    await page.setViewportSize({ width: 2 * PHONE.width + GAP, height: PHONE.height });
    await page.setContent(`
      <style>
        body { margin: 0; display: flex; justify-content: space-between; }
        img { box-sizing: border-box; height: 100vh; border: 1px solid #33333d; border-radius: 36px; }
      </style>
      ${[welcome, home].map((png) => `<img src="data:image/png;base64,${png}">`).join('')}`);
    const format = { type: 'webp', quality: 90 } as const;
    await writeFile(FILE, await page.screenshot({ omitBackground: true, ...format }));
  } finally {
    await browser.close();
  }
});

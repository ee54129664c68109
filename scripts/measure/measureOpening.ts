import { chromium } from '@playwright/test';
import { signIn } from '../../e2e/support/signIn.ts';
import { appAddress } from '../support/appAddress.ts';
import { chromiumOptions } from '../support/chromium.ts';

/** A phone's network at the edge of its reach. */
const SLOW_NETWORK = {
  offline: false,
  latency: 400,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 750_000 / 8,
};

/** What takes the most code of all that home's cards lead to. */
const SLOWEST = { card: 'invest-card', page: 'invest-landing-screen' };

/** How many seconds a product takes to open on a slow network for a customer who has just come home. */
export async function measureOpening(port: number): Promise<number> {
  const origin = `http://localhost:${port}`;
  // As the browser tests know the stand-in.
  process.env.STAND_IN_URL = origin;
  const browser = await chromium.launch(chromiumOptions());
  try {
    const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Network.enable');
    await devTools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
    await page.goto(appAddress(origin, { wiremockPort: port, e2eShouldSkipCreditCardFTUX: true }));
    await signIn(page, 'everything');
    // Home's own code has come by then, and little else.
    await page.waitForTimeout(2500);
    await page.getByTestId(SLOWEST.card).click();
    const start = performance.now();
    await page.getByTestId(SLOWEST.page).waitFor();
    return (performance.now() - start) / 1000;
  } finally {
    await browser.close();
  }
}

import { randomUUID } from 'node:crypto';
import { test as base, expect, type Page } from '@playwright/test';
import { STAND_IN_PATHS } from '../../src/core/api/constants/standInPaths.ts';
import { accessibilityFaults } from './accessibilityFaults.ts';
import { controlsOutOfReach } from './keyboard.ts';
import { makeOldest } from './oldestBrowser.ts';
import { StandIn } from './StandIn.ts';
import { TestedApp } from './TestedApp.ts';

type Fixtures = {
  /** Whether newcomers choose a product first, which then signs them up itself, as `npm start` has it. */
  hasNewFrontDoor: boolean;
  /** The app; what its last page shows must be accessible and free of errors. */
  app: TestedApp;
  standIn: StandIn;
};

/** While it shows, nobody sees or reaches the page, and Back does nothing. */
const untilLoaderIsGone = (page: Page) =>
  expect(page.getByTestId('fullscreen-loader-backdrop')).toHaveCount(0);

/** A page that has just come may hold the keys for its loader, a moment before that shows. */
const untilKeysAreFree = (page: Page) =>
  expect
    .poll(() =>
      page.evaluate(() => {
        const send = (kind: string) =>
          document.body.dispatchEvent(
            new KeyboardEvent(kind, { key: 'Tab', bubbles: true, cancelable: true }),
          );
        const isFree = send('keydown');
        send('keyup');
        return isFree;
      }),
    )
    .toBe(true);

export const test = base.extend<Fixtures>({
  // The stand-in back end keeps a state of its own for each key.
  extraHTTPHeaders: async ({ extraHTTPHeaders }, use) => {
    await use({ ...extraHTTPHeaders, 'x-sandbox-session': randomUUID() });
  },

  context: async ({ context }, use) => {
    await makeOldest(context);
    await use(context);
  },

  page: async ({ page }, use) => {
    const goBack = page.goBack.bind(page);
    page.goBack = async (options) => {
      await untilLoaderIsGone(page);
      return goBack(options);
    };
    await use(page);
  },

  hasNewFrontDoor: [false, { option: true }],

  standIn: [
    async ({ request, hasNewFrontDoor }, use) => {
      const standIn = new StandIn(request);
      await standIn.setFlags({ 'onboarding-front-door-v2': hasNewFrontDoor });
      await standIn.postLate();
      await use(standIn);
    },
    { auto: true },
  ],

  app: async ({ page, hasNewFrontDoor }, use, testInfo) => {
    // An app under development would reload its page whenever someone saves a file.
    await page.routeWebSocket(/\/hot$/, () => {});
    const app = new TestedApp(page);
    if (hasNewFrontDoor) {
      // Where the flags take longer than a newcomer is let wait for them, they meet the other one.
      const open = app.open.bind(app);
      app.open = async (...address) => {
        const flags = page.waitForResponse((reply) => reply.url().includes(STAND_IN_PATHS.FLAGS));
        await open(...address);
        await flags;
      };
    }
    await use(app);
    if (testInfo.status !== testInfo.expectedStatus) return;
    await untilKeysAreFree(page);
    await untilLoaderIsGone(page);
    const faults = await accessibilityFaults(page);
    expect.soft(await controlsOutOfReach(page), 'controls that Tab never reaches').toEqual([]);
    // What scrolls has become a stop for the keyboard by the first Tab at the latest.
    expect
      .soft(faults.length > 0 ? await accessibilityFaults(page) : faults, 'accessibility faults')
      .toEqual([]);
    expect.soft(app.unexpectedErrors(), 'errors in the console').toEqual([]);
  },
});

export { expect };

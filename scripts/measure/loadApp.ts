import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, Page } from '@playwright/test';
import { WEB_BUILD } from '../support/exportWeb.ts';

/** What the app marks once its first screen can be used. */
const USABLE = 'first-usable-screen';

/** Opens the app with an empty cache and tells what it took to get to the first usable screen. */
export async function loadApp(browser: Browser, address: string, processorSlowdown: number) {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: processorSlowdown });
  await page.goto(address, { waitUntil: 'networkidle' });
  await page
    .waitForFunction((mark) => performance.getEntriesByName(mark).length > 0, USABLE, {
      timeout: 3000,
    })
    .catch(() => {});
  const { urls, ...times } = await readTimeline(page);
  await page.close();

  const scripts = urls.filter((url) => url.endsWith('.js'));
  return {
    ...times,
    javascriptKilobytes: sum(scripts.map(gzippedSize)) / 1000,
    requests: urls.length,
  };
}

function readTimeline(page: Page) {
  return page.evaluate(async (mark) => {
    const longTasks = await new Promise<PerformanceEntryList>((resolve) => {
      new PerformanceObserver((list) => resolve(list.getEntries())).observe({
        type: 'longtask',
        buffered: true,
      });
      setTimeout(() => resolve([]), 100);
    });
    const [usable] = performance.getEntriesByName(mark);
    const usableAt = usable?.startTime ?? performance.now();
    const loaded = ['navigation', 'resource']
      .flatMap((type) => performance.getEntriesByType(type))
      .filter(({ startTime }) => startTime < usableAt);
    return {
      isMarked: usable !== undefined,
      usableAt,
      firstPaintAt: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
      longTaskTime: longTasks
        .filter(({ startTime }) => startTime < usableAt)
        .reduce((total, { duration }) => total + duration, 0),
      urls: loaded.map(({ name }) => name),
    };
  }, USABLE);
}

const gzippedSize = (url: string) =>
  gzipSync(readFileSync(join(WEB_BUILD, decodeURI(new URL(url).pathname)))).length;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

import { launch } from 'chrome-launcher';
import lighthouse from 'lighthouse';
import { chromiumOptions } from '../support/chromium.ts';

/** What the app marks once its first screen can be used. */
const USABLE = 'first-usable-screen';

const TIMES = [
  'first-contentful-paint',
  'largest-contentful-paint',
  'speed-index',
  'total-blocking-time',
  'cumulative-layout-shift',
];

export type PageFigures = Awaited<ReturnType<typeof measurePage>>;

type Timing = { name: string; startTime: number };
type Request = { resourceType: string; transferSize: number; networkRequestTime: number };

/** Opens a page with an empty cache, and tells how quick it is and what the app takes until it can be used. */
export async function measurePage(address: string) {
  const { executablePath, args } = chromiumOptions();
  const chrome = await launch({
    chromePath: executablePath,
    chromeFlags: ['--headless', '--no-sandbox', ...args],
  });
  try {
    const result = await lighthouse(address, {
      port: chrome.port,
      onlyCategories: ['performance'],
      logLevel: 'error',
    });
    if (!result || result.lhr.runtimeError) {
      throw new Error(result?.lhr.runtimeError?.message ?? 'Lighthouse gave no result');
    }
    const { audits, categories } = result.lhr;
    const rowsOf = <Row>(audit: string) =>
      (audits[audit]?.details as { items?: Row[] } | undefined)?.items ?? [];

    const usable = rowsOf<Timing>('user-timings').find(({ name }) => name === USABLE);
    if (!usable) throw new Error('The app never marked its first screen');
    const requests = rowsOf<Request>('network-requests').filter(
      ({ networkRequestTime }) => networkRequestTime < usable.startTime,
    );
    const scripts = requests.filter(({ resourceType }) => resourceType === 'Script');
    return {
      score: Math.round((categories.performance?.score ?? 0) * 100),
      times: TIMES.map((id) => ({
        title: audits[id]?.title ?? id,
        value: audits[id]?.displayValue ?? '',
      })),
      javascriptKilobytes: Math.ceil(
        scripts.reduce((total, { transferSize }) => total + transferSize, 0) / 1000,
      ),
      requests: requests.length,
    };
  } finally {
    chrome.kill();
  }
}

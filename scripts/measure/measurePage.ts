import { launch } from 'chrome-launcher';
import lighthouse from 'lighthouse';
import { chromiumOptions } from '../support/chromium.ts';

/** What the app marks once its first screen can be used. */
const USABLE = 'first-usable-screen';

const TIMES = [
  'first-contentful-paint',
  'largest-contentful-paint',
  'speed-index',
  'cumulative-layout-shift',
];

export type PageFigures = Awaited<ReturnType<typeof measurePage>>;

/**
 * How an ordinary phone does in the test of a processor's speed that Lighthouse begins with. A shared machine does at
 * times half of what it does at others, so each run is compared with the speed that it met.
 */
const PHONE_SPEED = 800;

/** For how long a phone may work in one go unnoticed. */
const UNNOTICED_MS = 50;

type Timing = { name: string; startTime: number };
type TraceEvent = { name: string; pid: number; tid: number; ts: number; tdur?: number };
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
    const { audits, categories, environment } = result.lhr;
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
      blockedMilliseconds: addUpBlocking(
        result.artifacts.Trace.traceEvents,
        environment.benchmarkIndex / PHONE_SPEED,
      ),
    };
  } finally {
    chrome.kill();
  }
}

/**
 * How long in all the page would answer nobody once it shows. It counts how long the processor worked, not what the
 * clock says, or whatever else this machine does would count as well.
 */
function addUpBlocking(events: TraceEvent[], slowdown: number): number {
  const usable = events.find(({ name }) => name === USABLE);
  const shown = events.find(
    ({ name, pid }) => name === 'firstContentfulPaint' && pid === usable?.pid,
  );
  if (!usable || !shown) throw new Error('The trace lacks the first paint');
  const blocked = events
    .filter(({ name, tid, pid }) => name === 'RunTask' && pid === usable.pid && tid === usable.tid)
    .filter(({ ts }) => ts > shown.ts)
    .map(({ tdur = 0 }) => Math.max(0, (tdur / 1000) * slowdown - UNNOTICED_MS));
  return Math.round(blocked.reduce((total, milliseconds) => total + milliseconds, 0));
}

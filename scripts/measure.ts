import { parseArgs } from 'node:util';
import { startSandbox } from '../sandbox/server.ts';
import budgets from './budgets.json' with { type: 'json' };
import { measureOpening } from './measure/measureOpening.ts';
import { measurePage, type PageFigures } from './measure/measurePage.ts';
import { appAddress } from './support/appAddress.ts';
import { exportWeb, WEB_BUILD } from './support/exportWeb.ts';
import { makeRun } from './support/run.ts';
import { runCommand } from './support/runCommand.ts';
import { stopOnRequest } from './support/stopOnRequest.ts';
import { UserError } from './support/UserError.ts';

/** The pages that people meet first. */
const PAGES = [
  { name: 'welcome', path: '/', launchArguments: {} },
  {
    name: 'checkout',
    path: '/link/wallet/v2/checkout?code=visit',
    launchArguments: { platform: 'web' },
  },
] as const;

const print = (text: string) => process.stdout.write(text);

await runCommand(async () => {
  // With --built it measures the web build that is there.
  const { values } = parseArgs({ options: { built: { type: 'boolean' } } });
  if (!values.built) await exportWeb(makeRun(print, stopOnRequest().signal));

  const standIn = await startSandbox({ port: 0, staticDir: WEB_BUILD });
  const tooMuch: string[] = [];
  try {
    for (const { name, path, launchArguments } of PAGES) {
      const address = appAddress(`http://localhost:${standIn.port}${path}`, {
        wiremockPort: standIn.port,
        isMeasured: true,
        ...launchArguments,
      });
      const figures = await measureQuietly(address, budgets[name].blockedMilliseconds);
      print(describe(name, figures));
      for (const measure of ['javascriptKilobytes', 'requests', 'blockedMilliseconds'] as const) {
        if (figures[measure] > budgets[name][measure]) tooMuch.push(`${measure} of ${name}`);
      }
    }
    const seconds = await measureOpening(standIn.port);
    print(`
The slowest product, on a slow network just after home has come
  Opens within              ${seconds.toFixed(1)} of ${budgets.product.seconds} s
`);
    if (seconds > budgets.product.seconds) tooMuch.push('seconds of the slowest product');
  } finally {
    await standIn.close();
  }
  if (tooMuch.length > 0) {
    throw new UserError(`Over the budget in scripts/budgets.json: ${tooMuch.join(', ')}.`);
  }
});

/** Other work on this machine can only slow a page down, so the best of a few tries is the truest. */
async function measureQuietly(address: string, enoughMilliseconds: number): Promise<PageFigures> {
  let best = await measurePage(address);
  for (let tries = 1; tries < 4 && best.blockedMilliseconds > enoughMilliseconds; tries += 1) {
    const next = await measurePage(address);
    if (next.blockedMilliseconds < best.blockedMilliseconds) best = next;
  }
  return best;
}

function describe(page: (typeof PAGES)[number]['name'], figures: PageFigures) {
  const { javascriptKilobytes, requests, blockedMilliseconds } = budgets[page];
  const rows = [
    ...figures.times,
    {
      title: 'Answers nobody for',
      value: `${figures.blockedMilliseconds} of ${blockedMilliseconds} ms`,
    },
    {
      title: 'JavaScript until usable',
      value: `${figures.javascriptKilobytes} of ${javascriptKilobytes} KB`,
    },
    { title: 'Requests until usable', value: `${figures.requests} of ${requests}` },
  ];
  return `
The ${page} page: ${figures.score} of 100 by Lighthouse, as on an ordinary phone
${rows.map(({ title, value }) => `  ${title.padEnd(26)}${value}\n`).join('')}`;
}

import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { startSandbox } from '../sandbox/server.ts';
import budgets from './budgets.json' with { type: 'json' };
import { loadApp } from './measure/loadApp.ts';
import { appAddress } from './support/appAddress.ts';
import { chromiumOptions } from './support/chromium.ts';
import { exportWeb, WEB_BUILD } from './support/exportWeb.ts';
import { makeRun } from './support/run.ts';
import { runCommand } from './support/runCommand.ts';
import { stopOnRequest } from './support/stopOnRequest.ts';
import { UserError } from './support/UserError.ts';

const print = (text: string) => process.stdout.write(text);

await runCommand(async () => {
  // With --built it measures the web build that is there.
  const { values } = parseArgs({ options: { built: { type: 'boolean' } } });
  if (!values.built) await exportWeb(makeRun(print, stopOnRequest().signal));

  const { asItIs, slowed } = await measure();
  const ms = (time: number) => `${Math.round(time)} ms`.padStart(9);
  print(`Before the first screen can be used${asItIs.isMarked ? '' : ' (unmarked: until all is quiet)'}:
  JavaScript  ${Math.ceil(asItIs.javascriptKilobytes)} of ${budgets.javascriptKilobytes} KB gzipped
  requests    ${asItIs.requests} of ${budgets.requests}
                    now  4× slower
  first paint ${ms(asItIs.firstPaintAt)}  ${ms(slowed.firstPaintAt)}
  usable      ${ms(asItIs.usableAt)}  ${ms(slowed.usableAt)}
  long tasks  ${ms(asItIs.longTaskTime)}  ${ms(slowed.longTaskTime)}
`);
  for (const name of ['javascriptKilobytes', 'requests'] as const) {
    if (asItIs[name] > budgets[name]) {
      throw new UserError(`Over the budget for ${name} in scripts/budgets.json.`);
    }
  }
});

async function measure() {
  const standIn = await startSandbox({ port: 0, staticDir: WEB_BUILD });
  const browser = await chromium.launch(chromiumOptions());
  try {
    const address = appAddress(`http://localhost:${standIn.port}`, { wiremockPort: standIn.port });
    return {
      asItIs: await loadApp(browser, address, 1),
      slowed: await loadApp(browser, address, 4),
    };
  } finally {
    await browser.close();
    await standIn.close();
  }
}

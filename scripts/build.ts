import { CONTENT_POLICY, writeContentPolicies } from './support/contentPolicy.ts';
import { CUSTOMERS_BUILD, exportWeb } from './support/exportWeb.ts';
import { makeRun } from './support/run.ts';
import { runCommand } from './support/runCommand.ts';
import { stopOnRequest } from './support/stopOnRequest.ts';

/** Makes the web app for customers, or for whom EXPO_PUBLIC_APP_ENV says. */
await runCommand(async () => {
  const run = makeRun((text) => process.stdout.write(text), stopOnRequest().signal);
  await exportWeb(run, CUSTOMERS_BUILD, process.env.EXPO_PUBLIC_APP_ENV || 'production');
  await writeContentPolicies(CUSTOMERS_BUILD);
  process.stdout.write(
    `\nThe web app lies in ${CUSTOMERS_BUILD}, and its policy in ${CONTENT_POLICY}.\n`,
  );
});

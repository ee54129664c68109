import { CONTENT_POLICY, writeContentPolicies } from './support/contentPolicy.ts';
import { CUSTOMERS_BUILD, exportWeb } from './support/exportWeb.ts';
import { requireSettings } from './support/requireSettings.ts';
import { makeRun } from './support/run.ts';
import { runCommand } from './support/runCommand.ts';
import { stopOnRequest } from './support/stopOnRequest.ts';

/** Makes the web app for customers, or for whom EXPO_PUBLIC_APP_ENV says. */
await runCommand(async () => {
  requireSettings('web');
  // The bundler alone would read an `.env` file: with its settings, the app would ask whom the policy stops.
  process.env.EXPO_NO_DOTENV = 'true';
  const run = makeRun((text) => process.stdout.write(text), stopOnRequest().signal);
  await exportWeb(run, CUSTOMERS_BUILD, process.env.EXPO_PUBLIC_APP_ENV || 'production');
  await writeContentPolicies(CUSTOMERS_BUILD);
  process.stdout.write(
    `\nThe web app lies in ${CUSTOMERS_BUILD}, and its policy in ${CONTENT_POLICY}.\n`,
  );
});

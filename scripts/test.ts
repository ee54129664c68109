import { availableParallelism } from 'node:os';
import { runCommand } from './support/runCommand.ts';
import { stopOnRequest } from './support/stopOnRequest.ts';
import { clearReports, totalOfReports } from './test/reports.ts';
import { chooseSteps, runSteps } from './test/runSteps.ts';
import { steps } from './test/steps.ts';

await runCommand(async () => {
  const chosen = chooseSteps(steps, process.argv.slice(2));
  clearReports();
  const failed = await runSteps(chosen, {
    cores: availableParallelism(),
    print: (text) => process.stdout.write(text),
    stop: stopOnRequest().signal,
  });
  if (failed.length > 0) {
    process.stdout.write(`\nFailed: ${failed.join(', ')}\n`);
    process.exitCode = 1;
  }
  const total = totalOfReports();
  if (total) process.stdout.write(`\n${total}\n`);
});

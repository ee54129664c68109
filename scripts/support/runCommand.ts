import { UserError } from './UserError.ts';

/** Runs a command's main function; what goes wrong ends it with a message and a failing exit code. */
export async function runCommand(main: () => Promise<void>) {
  try {
    await main();
  } catch (error) {
    process.stderr.write(`${describe(error)}\n`);
    process.exitCode = 1;
  }
}

function describe(error: unknown) {
  if (error instanceof UserError) return error.message;
  return error instanceof Error ? error.stack : String(error);
}

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { UserError } from '../support/UserError.ts';
import { printTroubles } from './printTroubles.ts';

type Server = {
  name: string;
  address: string;
  command: string;
  args: string[];
  env?: Record<string, string>;
  /** Whether it tells its troubles as errors only, and nothing else it prints is worth reading. */
  isQuiet?: boolean;
};

/**
 * Starts a server that lives until the signal. `ready` settles when it answers, `ended` when it
 * stops: an error, unless it was asked to.
 */
export function startServer(
  { name, address, command, args, env, isQuiet = false }: Server,
  stop: AbortSignal,
) {
  const child = spawn(command, args, {
    stdio: ['ignore', isQuiet ? 'ignore' : 'pipe', 'inherit'],
    signal: stop,
    shell: process.platform === 'win32',
    // Without a terminal of its own it would leave the colours out.
    env: { ...process.env, ...env, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }) },
  });
  if (child.stdout) void printTroubles(child.stdout, (text) => process.stdout.write(text));
  const ended = once(child, 'exit').then(
    () => {
      if (!stop.aborted) throw new UserError(`${name} ended; its last lines say why.`);
    },
    (error: Error) => {
      if (!stop.aborted) throw new UserError(`${name} can't start: ${error.message}`);
    },
  );
  return { ended, ready: Promise.race([ended, untilItAnswers(address, stop)]) };
}

async function untilItAnswers(address: string, stop: AbortSignal) {
  while (!stop.aborted) {
    try {
      await fetch(address);
      return;
    } catch {
      await sleep(200);
    }
  }
}

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { UserError } from './UserError.ts';

export type Run = (
  command: string,
  args: string[],
  options?: { env?: Record<string, string>; cwd?: string },
) => Promise<void>;

/** Runs programs until they end, handing on what they print; a failing one is an error. */
export function makeRun(print: (text: string) => void, stop: AbortSignal): Run {
  return async (command, args, { env, cwd } = {}) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...env },
      signal: stop,
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
    });
    for (const output of [child.stdout, child.stderr]) output.setEncoding('utf8').on('data', print);
    const [code] = await once(child, 'close');
    if (code !== 0) throw new UserError(`${command} ${args[0]} ended with code ${code}`);
  };
}

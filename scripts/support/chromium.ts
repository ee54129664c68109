import { existsSync } from 'node:fs';
import { getChromePath } from 'chrome-launcher';
import { UserError } from './UserError.ts';

/** How tests and measures start the browser: the installed one, making no requests of its own. */
export const chromiumOptions = () => ({
  executablePath: findChromium(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
});

/** The Chrome or Chromium of this machine: the one CHROME_PATH names, or else an installed one. */
export function findChromium(): string {
  const chosen = process.env.CHROME_PATH;
  if (chosen && !existsSync(chosen)) {
    throw new UserError(`CHROME_PATH names ${chosen}, which doesn't exist.`);
  }
  try {
    return getChromePath();
  } catch {
    throw new UserError(
      'No Chrome or Chromium found. Install one (on Debian: apt-get install chromium) or name it in CHROME_PATH.',
    );
  }
}

import { existsSync } from 'node:fs';
import { getChromePath } from 'chrome-launcher';
import { UserError } from './UserError.ts';

/** Debian's. Some tests need the whole of it. */
export const CHROMIUM = '/usr/bin/chromium';

/** The same browser without a window's interface, which tests would have drawn for nobody. */
export const HEADLESS_SHELL = '/usr/bin/chromium-headless-shell';

/** How tests and measures start the browser: the installed one, making no requests of its own. */
export const chromiumOptions = () => ({
  executablePath:
    !process.env.CHROME_PATH && existsSync(HEADLESS_SHELL) ? HEADLESS_SHELL : findChromium(),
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

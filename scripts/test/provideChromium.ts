import { existsSync } from 'node:fs';
import { findChromium } from '../support/findChromium.ts';
import type { Run } from '../support/run.ts';

/** Makes sure that there is a browser to test in; on Debian, root may simply install one. */
export async function provideChromium(run: Run) {
  try {
    findChromium();
  } catch (error) {
    const canInstall = existsSync('/usr/bin/apt-get') && process.getuid?.() === 0;
    if (!canInstall || process.env.CHROME_PATH) throw error;
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '-y', 'chromium'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
    findChromium();
  }
}

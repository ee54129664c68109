import { spawn } from 'node:child_process';

/** Opens the address in a browser window of a phone's size, with a profile of its own. */
export function openPhoneWindow(browser: string, address: string, stop: AbortSignal) {
  const isRoot = process.getuid?.() === 0;
  const window = spawn(
    browser,
    [
      `--app=${address}`,
      '--window-size=412,915',
      '--user-data-dir=.expo/browser',
      '--no-first-run',
      '--no-default-browser-check',
      // Chromium refuses to start as root with its sandbox on.
      ...(isRoot ? ['--no-sandbox'] : []),
    ],
    { stdio: 'ignore', signal: stop },
  );
  window.on('error', (error) => {
    if (!stop.aborted) process.stderr.write(`The browser can't be opened: ${error.message}\n`);
  });
}

import { findChromium } from './findChromium.ts';

/** How tests and measures start the browser: the installed one, making no requests of its own. */
export const chromiumOptions = () => ({
  executablePath: findChromium(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
});

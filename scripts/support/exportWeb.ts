import { drawFirstPages } from './drawFirstPages.ts';
import { joinSmallScripts } from './joinSmallScripts.ts';
import { minifyScripts } from './minifyScripts.ts';
import type { Run } from './run.ts';
import { shortenScriptNames } from './shortenScriptNames.ts';
import { splitLargeScripts } from './splitLargeScripts.ts';

/** Where the built web app lies, for the browser tests and the measures. */
export const WEB_BUILD = 'dist';

/** Builds the web app as customers get it, except that it takes launch arguments. */
export async function exportWeb(run: Run) {
  await run('expo', ['export', '--platform', 'web', '--no-minify', '--output-dir', WEB_BUILD], {
    env: {
      EXPO_PUBLIC_APP_ENV: 'staging',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
      // To leave out what nobody uses, it holds all the code at once: 4 GB, more than it gets by itself on many machines.
      NODE_OPTIONS: `--max-old-space-size=6144 ${process.env.NODE_OPTIONS ?? ''}`,
    },
  });
  await minifyScripts(WEB_BUILD);
  await joinSmallScripts(WEB_BUILD);
  await splitLargeScripts(WEB_BUILD);
  await shortenScriptNames(WEB_BUILD);
  await drawFirstPages(WEB_BUILD);
}

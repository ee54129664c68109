import type { Run } from './run.ts';

/** Where the built web app lies, for the browser tests and the measures. */
export const WEB_BUILD = 'dist';

/** Builds the web app as customers get it, except that it takes launch arguments. */
export function exportWeb(run: Run) {
  return run('expo', ['export', '--platform', 'web', '--output-dir', WEB_BUILD], {
    env: {
      EXPO_PUBLIC_APP_ENV: 'staging',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
    },
  });
}

import { exportWeb } from '../support/exportWeb.ts';
import { makeAndroidProject } from './makeAndroidProject.ts';
import { provideChromium } from './provideChromium.ts';
import { BROWSER_REPORT, UNIT_REPORT } from './reports.ts';
import type { Step } from './Step.ts';

/** Everything `npm test` checks. What others wait for, or takes longest, starts first. */
export const steps: Step[] = [
  { name: 'web', cores: 3, work: exportWeb },
  {
    name: 'unit',
    cores: 4,
    work: (run) =>
      run('jest', [
        '--maxWorkers=4',
        '--reporters=summary',
        '--json',
        `--outputFile=${UNIT_REPORT}`,
      ]),
  },
  { name: 'chromium', cores: 0, work: provideChromium },
  {
    name: 'lint',
    cores: 1,
    work: (run) =>
      run('biome', ['ci', '--error-on-warnings', '--reporter=concise', '--colors=off']),
  },
  {
    name: 'types',
    cores: 1,
    work: async (run) => {
      await run('tsc', ['-p', 'tsconfig.json']);
      await run('tsc', ['-p', 'tsconfig.web.json']);
      await run('tsc', ['-p', 'tsconfig.tools.json']);
    },
  },
  { name: 'prebuild', cores: 1, work: makeAndroidProject },
  {
    name: 'android',
    cores: 3,
    work: (run) =>
      run('expo', ['export', '--platform', 'android', '--output-dir', 'build/android']),
  },
  {
    name: 'measure',
    after: ['web', 'chromium'],
    cores: 1,
    showsOutput: true,
    work: (run) => run('node', ['scripts/launch.mjs', 'measure', '--built']),
  },
  {
    name: 'browser',
    after: ['web', 'chromium'],
    cores: 6,
    work: (run) =>
      run('playwright', ['test', '--reporter=dot,json'], {
        env: { PLAYWRIGHT_JSON_OUTPUT_FILE: BROWSER_REPORT },
      }),
  },
];

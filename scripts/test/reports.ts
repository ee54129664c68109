import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';

export const UNIT_REPORT = 'build/unit-tests.json';
export const BROWSER_REPORT = 'build/browser-tests.json';
export const PHONE_REPORT = 'build/phone-tests.json';
export const CUSTOMERS_REPORT = 'build/customers-tests.json';

const WALK_REPORTS = [BROWSER_REPORT, PHONE_REPORT, CUSTOMERS_REPORT];

/** Leaves no report of an earlier run, and a folder that the test runners can write to. */
export function clearReports() {
  for (const report of [UNIT_REPORT, ...WALK_REPORTS]) {
    rmSync(report, { force: true });
    mkdirSync(dirname(report), { recursive: true });
  }
}

/** The plain total of all tests, or nothing when none of them ran. */
export function totalOfReports(): string | undefined {
  const unit = read(UNIT_REPORT);
  const walks = WALK_REPORTS.flatMap((report) => read(report)?.stats ?? []);
  if (!unit && walks.length === 0) return undefined;
  const count = (...ends: string[]) =>
    sum(...walks.flatMap((stats) => ends.map((end) => stats[end])));
  const passed = sum(unit?.numPassedTests, count('expected', 'flaky'));
  // A file that can't even be loaded has no tests to count.
  const failed = sum(unit?.numFailedTests, unit?.numRuntimeErrorTestSuites, count('unexpected'));
  return `${passed} passed, ${failed} failed`;
}

const sum = (...counts: (number | undefined)[]) =>
  counts.reduce<number>((total, count) => total + (count ?? 0), 0);

function read(report: string) {
  return existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : undefined;
}

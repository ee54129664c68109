import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { commonStrings } from './commonStrings';
import * as stringTable from './stringTable';

const SOURCES = join(__dirname, '../..');
const LITERAL_KEY = /\btemplateTs1\(\s*'([^']+)'/g;

const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
  .filter((path) => /\.tsx?$/.test(path) && !/\.test\.tsx?$/.test(path))
  .map((path) => ({ path, source: readFileSync(join(SOURCES, path), 'utf8') }));

/** Loads every module that brings texts and watches what it adds. */
function loadTables(): Record<string, string>[] {
  const addStrings = jest.spyOn(stringTable, 'addStrings');
  for (const { path, source } of files) {
    if (/^addStrings\(/m.test(source)) require(join(SOURCES, path));
  }
  return [commonStrings, ...addStrings.mock.calls.map(([texts]) => texts)];
}

const keys = loadTables().flatMap(Object.keys);

test('every key written out in the code has a text', () => {
  const known = new Set(keys);
  const missing = files.flatMap(({ path, source }) =>
    Array.from(source.matchAll(LITERAL_KEY), ([, key = '']) => key)
      .filter((key) => !known.has(key))
      .map((key) => `${path}: ${key}`),
  );
  expect(missing).toEqual([]);
});

test('no key stands in two tables', () => {
  const seen = new Set<string>();
  expect(keys.filter((key) => seen.has(key) || !seen.add(key))).toEqual([]);
});

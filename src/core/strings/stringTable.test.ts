import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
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

const sourceOf = new Map(files.map(({ path, source }) => [path.replace(/\.tsx?$/, ''), source]));
const STATIC_IMPORT =
  /^(?:import|export)(?! type\b)\s(?:[^;'"]*\sfrom\s)?'(@\/|\.[^']*)([^']*)';/gm;

/** A file with all that is there before it runs. What loads later, or elsewhere, doesn't count. */
function loadedWith(path: string, seen = new Set<string>()) {
  const source = sourceOf.get(path);
  if (source === undefined || seen.has(path)) return seen;
  seen.add(path);
  for (const [, start = '', rest = ''] of source.matchAll(STATIC_IMPORT)) {
    loadedWith(start === '@/' ? rest : join(dirname(path), start), seen);
  }
  return seen;
}

/** The store, without which nothing is drawn, brings some of its own. */
const ALWAYS_THERE = [...loadedWith('core/strings/stringTable'), 'core/store/slices/appSlice'];

test('no file relies on another to load its texts', () => {
  const tables = Array.from(sourceOf).filter(([, source]) => /^addStrings\(/m.test(source));
  const tablesOf = (key: string) =>
    tables.filter(([, source]) => new RegExp(`\\b${key}:`).test(source)).map(([path]) => path);
  const foreign = Array.from(sourceOf).flatMap(([path, source]) => {
    const written = new Set(Array.from(source.matchAll(LITERAL_KEY), ([, key = '']) => key));
    const wanted = Array.from(written).filter((key) => !(key in commonStrings));
    const loaded = wanted.length > 0 && loadedWith(path, new Set(ALWAYS_THERE));
    return wanted
      .filter((key) => loaded && !tablesOf(key).some((table) => loaded.has(table)))
      .map((key) => `${path}: ${key} is in ${tablesOf(key)}`);
  });
  expect(foreign).toEqual([]);
});

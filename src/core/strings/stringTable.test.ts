import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseSync, types as t } from '@babel/core';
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

const texts = loadTables();
const keys = texts.flatMap(Object.keys);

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

/** Every text that a call can ask for, where its key is written out. */
function keysIn(key: t.Node | undefined): string[] {
  if (t.isStringLiteral(key)) return [key.value];
  if (t.isConditionalExpression(key)) return [key.consequent, key.alternate].flatMap(keysIn);
  return [];
}

/** The names of what a call puts into its text, or nothing where they aren't written out. */
function namesIn(variables: t.Node | undefined): string[] | undefined {
  if (!variables) return [];
  if (!t.isObjectExpression(variables)) return undefined;
  const names = variables.properties.map(
    (property) => t.isObjectProperty(property) && t.isIdentifier(property.key) && property.key.name,
  );
  return names.every((name) => name !== false) ? names : undefined;
}

test('every call gives what its text has a place for', () => {
  const textOf: Record<string, string> = Object.assign({}, ...texts);
  const parserOpts = { plugins: ['typescript' as const, 'jsx' as const] };
  const missing: string[] = [];
  for (const { path, source } of files) {
    if (!source.includes('templateTs1(')) continue;
    t.traverseFast(parseSync(source, { configFile: false, parserOpts }) as t.File, (node) => {
      if (!t.isCallExpression(node)) return;
      if (!t.isIdentifier(node.callee, { name: 'templateTs1' })) return;
      const [key, variables] = node.arguments;
      const given = namesIn(variables);
      for (const wanted of keysIn(key)) {
        for (const [, name = ''] of (textOf[wanted] ?? '').matchAll(/\$\{([^}]+)\}/g)) {
          if (given?.includes(name) === false) missing.push(`${path}: ${wanted} without ${name}`);
        }
      }
    });
  }
  expect(missing).toEqual([]);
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

import { mkdir, mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { joinSmallScripts } from './joinSmallScripts';
import { minifyScript } from './minifyWorker';
import { shortenScriptNames } from './shortenScriptNames';
import { splitLargeScripts } from './splitLargeScripts';

const FOLDER = '/_expo/static/js/web/';
const LAST_WORDS = '\n(function(){var s=typeof document!=="undefined"})();\n';

let build: string;
beforeEach(async () => {
  build = await mkdtemp(join(tmpdir(), 'tamlo-scripts-'));
});
afterEach(() => rm(build, { recursive: true }));

/** Scripts by name: their modules, and the files that each asks for later by the module that it wants. */
type Scripts = Record<
  string,
  { modules: number[]; later?: Record<number, string[]>; size?: number }
>;

async function writeBuild(scripts: Scripts) {
  await mkdir(join(build, FOLDER), { recursive: true });
  const tags = ['runtime-0', 'index-0'].map(
    (name) => `<script src="${FOLDER}${name}.js" defer></script>`,
  );
  await writeFile(join(build, 'index.html'), tags.join(''));
  for (const [name, { modules, later = {}, size = 500 }] of Object.entries(scripts)) {
    const paths = Object.fromEntries(
      Object.entries(later).map(([id, names]) => [id, names.map((each) => `${FOLDER}${each}.js`)]),
    );
    const code = modules.map(
      (id) =>
        `\n__d(function (global, require) {\n  return '${'x'.repeat(size)}';\n},${id},${JSON.stringify({ paths })});`,
    );
    const script = await minifyScript(code.join('') + LAST_WORDS, {});
    await writeFile(join(build, FOLDER, `${name}.js`), script);
  }
}

/** What the build's scripts hold now, by their new names. */
async function readBuild() {
  const scripts = new Map<string, string>();
  for (const name of await readdir(join(build, FOLDER)))
    scripts.set(FOLDER + name, await readFile(join(build, FOLDER, name), 'utf8'));
  const modulesOf = (path: string) =>
    [...(scripts.get(path) ?? '').matchAll(/\},(\d+),\{/g)].map(([, id]) => Number(id));
  const later = new Map<number, string[]>();
  for (const code of scripts.values())
    for (const [, id, list = ''] of code.matchAll(/"(\d+)":(\[[^\]]+\])/g))
      later.set(Number(id), JSON.parse(list));
  return { scripts, modulesOf, later };
}

const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

test('a product comes in few files, none of them large, and no code comes twice', async () => {
  const shared = Object.fromEntries(
    numbers(10, 69).map((id) => [`__shared-${id}`, { modules: [id] }]),
  );
  const names = (from: number, to: number) => numbers(from, to).map((id) => `__shared-${id}`);
  await writeBuild({
    'runtime-0': { modules: [0] },
    'index-0': { modules: [1], later: { 2: ['AppStack-0'] } },
    'AppStack-0': {
      modules: [2],
      later: { 3: ['CryptoStack-0', ...names(10, 49)], 4: ['InvestStack-0', ...names(30, 69)] },
    },
    'CryptoStack-0': { modules: [3, 70, 71, 72], size: 40_000 },
    'InvestStack-0': { modules: [4] },
    ...shared,
  });
  await joinSmallScripts(build);
  await splitLargeScripts(build);
  await shortenScriptNames(build);

  const { scripts, modulesOf, later } = await readBuild();
  const all = [...scripts.keys()].flatMap(modulesOf);
  expect(all.toSorted((a, b) => a - b)).toEqual([...numbers(0, 4), ...numbers(10, 72)]);
  for (const [id, wanted] of [
    [3, [3, 70, 71, 72, ...numbers(10, 49)]],
    [4, [4, ...numbers(30, 69)]],
  ] as const) {
    const files = later.get(id) ?? [];
    expect(files.length).toBeLessThan(6);
    expect(files.flatMap(modulesOf)).toEqual(expect.arrayContaining([...wanted]));
    // Without these the loader takes a file for broken.
    for (const file of files) expect(scripts.get(file)).toMatch(/\}\)\(\);\n$/);
  }
  for (const code of scripts.values()) expect(code.length).toBeLessThan(101_000);
});

test('a build whose scripts look otherwise is refused: nothing would be joined, and nobody would notice', async () => {
  await writeBuild({ 'index-0': { modules: [1] } });
  await expect(joinSmallScripts(build)).rejects.toThrow('No built script asks for another');
  await writeFile(join(build, FOLDER, 'index-0.js'), 'define(1,function(){})');
  await expect(joinSmallScripts(build)).rejects.toThrow('have no modules');
});

test('a script that browsers keep never asks for files of another build', async () => {
  const namesWith = async (deepest: string) => {
    await rm(build, { recursive: true });
    await writeBuild({
      'index-0': { modules: [1], later: { 2: ['Product-0'], 4: ['Other-0'] } },
      'Product-0': { modules: [2], later: { 3: [deepest] } },
      [deepest]: { modules: [3] },
      'Other-0': { modules: [4] },
    });
    await shortenScriptNames(build);
    return (await readdir(join(build, FOLDER))).toSorted();
  };
  const [before, after] = [await namesWith('Details-1'), await namesWith('Details-2')];
  expect(before.filter((name) => after.includes(name))).toEqual([expect.stringMatching(/^Other-/)]);
});

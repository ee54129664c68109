import { createHash } from 'node:crypto';
import { readdir, readFile, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const FOLDER = '/_expo/static/js/web/';
const LIST = /\["\/_expo\/static\/js\/web\/[^\]]*\]/g;
/** What is opened while little of the code has come yet, by how its own file is called. */
const EARLY = /\/(?:LaterSections|OnboardBankingStack|OnboardingWalletStack)-/;
const SMALL_BYTES = 10_000;

/**
 * The bundler puts what a set of screens shares into a file of its own, so that a first stack consists of 150
 * files, most of them tiny. Here each such stack gets its small ones in one file. Other screens go on
 * asking for those that they need, and don't where these have come already.
 */
export async function joinSmallScripts(build: string) {
  const folder = join(build, FOLDER);
  const names = (await readdir(folder)).filter((name) => name.endsWith('.js'));
  const small = new Set<string>();
  for (const name of names)
    if ((await stat(join(folder, name))).size < SMALL_BYTES) small.add(FOLDER + name);

  const joined = new Map<string, string[]>();
  for (const name of names) {
    const code = await readFile(join(folder, name), 'utf8');
    const changed = code.replaceAll(LIST, (text) => {
      const paths: string[] = JSON.parse(text);
      if (!EARLY.test(paths[0] ?? '')) return text;
      const parts = paths.filter((path) => small.has(path));
      const id = createHash('md5').update(parts.join()).digest('hex');
      joined.set(`${FOLDER}joined-${id}.js`, parts);
      return JSON.stringify([
        ...paths.filter((path) => !small.has(path)),
        `${FOLDER}joined-${id}.js`,
      ]);
    });
    if (changed !== code) await writeFile(join(folder, name), changed);
  }
  for (const [path, parts] of joined) {
    const codes = await Promise.all(parts.map((part) => readFile(join(build, part), 'utf8')));
    const end = `(${tellLoaded})(${JSON.stringify(parts)});`;
    await writeFile(join(build, path), [...codes, end].join('\n'));
  }
}

/** Runs in the page: the bundler's loader asks for none of these any more. */
function tellLoaded(paths: string[]) {
  const loaded = Reflect.get(globalThis, '__expo_chunk_completion__') as Set<string>;
  for (const path of paths) loaded.add(new URL(path, document.baseURI).href);
}

import { createHash } from 'node:crypto';
import { readdir, readFile, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const FOLDER = '/_expo/static/js/web/';
const LIST = /\["\/_expo\/static\/js\/web\/[^\]]*\]/g;
/** What is opened while little of the code has come yet, by how its own file is called. */
const EARLY = /\/(?:LaterSections|OnboardBankingStack|OnboardingWalletStack)-/;
const SMALL_BYTES = 10_000;
/** Some 100 KB: between them a slow phone can answer the customer. */
const FILES_IN_ONE = 50;

/**
 * The bundler puts what a set of screens shares into a file of its own, so that a first stack consists of 150
 * files, most of them tiny. Here each such stack gets its small ones in a few files. Other screens go on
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
      const files = paths.filter((path) => !small.has(path));
      for (let start = 0; start < parts.length; start += FILES_IN_ONE) {
        const some = parts.slice(start, start + FILES_IN_ONE);
        const file = `${FOLDER}joined-${createHash('md5').update(some.join()).digest('hex')}.js`;
        joined.set(file, some);
        files.push(file);
      }
      return JSON.stringify(files);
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

import { createHash } from 'node:crypto';
import { readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const FOLDER = '/_expo/static/js/web/';
const ADDRESS = /\/_expo\/static\/js\/web\/([\w$.@-]+\.js)/g;

/**
 * The first files list the addresses of hundreds of others, whose long fingerprints can't be compressed: 35 KB
 * of the code that a partner's shoppers wait for. A few digits tell the files apart as well.
 */
export async function shortenScriptNames(build: string) {
  const folder = join(build, FOLDER);
  const scripts = new Map<string, string>();
  for (const name of await readdir(folder))
    if (name.endsWith('.js')) scripts.set(name, await readFile(join(folder, name), 'utf8'));
  const named = new Map([...scripts].map(([name, code]) => [name, findNames(code)]));
  const short = new Map([...scripts.keys()].map((name) => [name, shorten(name, named)]));
  if (new Set(short.values()).size < short.size) throw new Error('Two scripts have one name');

  const rewrite = (text: string) =>
    text.replaceAll(
      ADDRESS,
      (address, name: string) => FOLDER + (short.get(name) ?? address.slice(FOLDER.length)),
    );
  const page = join(build, 'index.html');
  await writeFile(page, rewrite(await readFile(page, 'utf8')));
  for (const [name, shortName] of short) {
    await writeFile(join(folder, name), rewrite(scripts.get(name) ?? ''));
    await rename(join(folder, name), join(folder, shortName));
  }
}

const findNames = (code: string) =>
  new Set([...code.matchAll(ADDRESS)].map(([, name = '']) => name));

/**
 * "Name-0123456789abcdef….js" becomes "Name-01234567.js". Browsers keep a file for as long as it has its name, so
 * the digits are made from the names of all that it leads to: one that it asks for may be gone in the next build.
 */
function shorten(name: string, named: Map<string, Set<string>>): string {
  const reached = new Set([name]);
  for (const each of reached) for (const next of named.get(each) ?? []) reached.add(next);
  const digits = createHash('md5')
    .update([name, ...[...reached].sort()].join())
    .digest('hex');
  const [word = ''] = name.replace('__shared', 's').split('-');
  return `${word}-${digits.slice(0, 8)}.js`;
}

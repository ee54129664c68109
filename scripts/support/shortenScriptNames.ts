import { createHash } from 'node:crypto';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  changeAddresses,
  findAddresses,
  readScripts,
  SCRIPT_FOLDER,
  writeScripts,
} from './builtScripts.ts';

/**
 * The first files list the addresses of hundreds of others, whose long fingerprints can't be compressed: 35 KB
 * of the code that a partner's shoppers wait for. A few digits tell the files apart as well.
 */
export async function shortenScriptNames(build: string) {
  const scripts = await readScripts(build);
  const named = new Map([...scripts].map(([path, code]) => [path, new Set(findAddresses(code))]));
  const short = new Map([...scripts.keys()].map((path) => [path, shorten(path, named)]));
  if (new Set(short.values()).size < short.size) throw new Error('Two scripts have one name');

  const rewrite = (text: string) => changeAddresses(text, (path) => short.get(path) ?? path);
  const page = join(build, 'index.html');
  await writeFile(page, rewrite(await readFile(page, 'utf8')));
  const renamed = [...scripts].map(
    ([path, code]) => [short.get(path) ?? path, rewrite(code)] as const,
  );
  await writeScripts(build, scripts, new Map(renamed));
}

/**
 * "Name-0123456789abcdef….js" becomes "Name-01234567.js". Browsers keep a file for as long as it has its name, so
 * the digits are made from the names of all that it leads to: one that it asks for may be gone in the next build.
 */
function shorten(path: string, named: Map<string, Set<string>>): string {
  const reached = new Set([path]);
  for (const each of reached) for (const next of named.get(each) ?? []) reached.add(next);
  const digits = createHash('md5')
    .update([path, ...[...reached].sort()].join())
    .digest('hex');
  const name = path.slice(SCRIPT_FOLDER.length);
  const [word = ''] = name.replace('__shared', 's').split('-');
  return `${SCRIPT_FOLDER}${word}-${digits.slice(0, 8)}.js`;
}

import { createHash } from 'node:crypto';
import { readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const FOLDER = '/_expo/static/js/web/';
const ADDRESS = /\/_expo\/static\/js\/web\/([\w$.@-]+\.js)/g;

/**
 * The first files list the addresses of a thousand others, whose long fingerprints can't be compressed: 35 KB
 * of the code that a partner's shoppers wait for. A few digits tell the files apart as well.
 */
export async function shortenScriptNames(build: string) {
  const folder = join(build, FOLDER);
  const names = (await readdir(folder)).filter((name) => name.endsWith('.js'));
  const short = new Map(names.map((name) => [name, shorten(name)]));
  if (new Set(short.values()).size < names.length) throw new Error('Two scripts have one name');

  const rewrite = async (file: string) => {
    const text = await readFile(file, 'utf8');
    const changed = text.replaceAll(
      ADDRESS,
      (address, name: string) => FOLDER + (short.get(name) ?? address.slice(FOLDER.length)),
    );
    if (changed !== text) await writeFile(file, changed);
  };
  await rewrite(join(build, 'index.html'));
  for (const [name, shortName] of short) {
    await rewrite(join(folder, name));
    await rename(join(folder, name), join(folder, shortName));
  }
}

/** "Name-0123456789abcdef….js" becomes "Name-01234567.js", with digits made from the whole of the old name. */
function shorten(name: string): string {
  const [word = ''] = name.replace('__shared', 's').split('-');
  return `${word}-${createHash('md5').update(name).digest('hex').slice(0, 8)}.js`;
}

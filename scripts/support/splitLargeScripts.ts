import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const SCRIPTS = /<script src="(\S+)" defer><\/script><script src="(\S+)\.js" defer><\/script>/;
const FOLDER = '/_expo/static/js/web/';
const ADDRESS = /"\/_expo\/static\/js\/web\/[^"]+"/g;
const MODULE = '\n__d(';
/** With this a script tells the bundler's loader that it has come whole. */
const LAST_WORDS = /\n\(function\(\)\{var s=typeof document[^\n]+\n?$/;

const FIRST_PART_LENGTH = 200_000;
const PART_LENGTH = 100_000;

/**
 * The bundler puts all the code of the first screen into one script, which a slow phone takes a quarter of a
 * second to read before it does anything else. In parts it can answer the customer in between. Of what comes
 * later, a tap would have to wait for the whole of a large script that is on its way ahead of need.
 */
export async function splitLargeScripts(build: string) {
  await splitFirstScript(build);

  const scripts = new Map<string, string>();
  for (const name of await readdir(join(build, FOLDER)))
    if (name.endsWith('.js'))
      scripts.set(FOLDER + name, await readFile(join(build, FOLDER, name), 'utf8'));
  const partsOf = new Map<string, string[]>();
  for (const [path, code] of [...scripts]) {
    const [lastWords] = LAST_WORDS.exec(code) ?? [];
    if (!lastWords || code.length <= PART_LENGTH) continue;
    const parts = split(code.replace(LAST_WORDS, ''), PART_LENGTH);
    const paths = parts.map((_, index) => path.replace(/\.js$/, `-${index + 1}.js`));
    for (const [index, part] of parts.entries()) scripts.set(paths[index] ?? '', part + lastWords);
    scripts.delete(path);
    partsOf.set(path, paths);
    await rm(join(build, path));
  }
  for (const [path, code] of scripts) {
    const changed = code.replace(
      ADDRESS,
      (address) =>
        (partsOf.get(JSON.parse(address)) ?? []).map((part) => JSON.stringify(part)).join() ||
        address,
    );
    await writeFile(join(build, path), changed);
  }
}

async function splitFirstScript(build: string) {
  const page = join(build, 'index.html');
  const html = await readFile(page, 'utf8');
  const [tags, bundler, path] = SCRIPTS.exec(html) ?? [];
  if (!tags || !path) throw new Error('The built page names no scripts');

  const parts = split(await readFile(join(build, `${path}.js`), 'utf8'), FIRST_PART_LENGTH);
  await rm(join(build, `${path}.js`));
  await Promise.all(
    parts.map((part, index) => writeFile(join(build, `${path}-${index + 1}.js`), part)),
  );
  // Named in tags, they would be asked for before the picture of what shows first.
  const scripts = [bundler, ...parts.map((_, index) => `${path}-${index + 1}.js`)];
  await writeFile(
    page,
    html.replace(tags, `<script>(${startApp})(${JSON.stringify(scripts)})</script>`),
  );
}

/** Parts of whole modules, none longer than this unless a module is. */
function split(code: string, length: number): string[] {
  const parts = [''];
  const [first = '', ...modules] = code.split(MODULE);
  for (const piece of [first, ...modules.map((module) => MODULE + module)]) {
    if (parts[0] && parts[0].length + piece.length > length) parts.unshift('');
    parts[0] += piece;
  }
  return parts.reverse();
}

/** Runs in the page. The first thing there is to see doesn't wait for the scripts that come after it. */
async function startApp(scripts: string[]) {
  const page = document.getElementById('first-page');
  const showFirstPage = async () => {
    await page?.querySelector('img')?.decode();
    if (!page) return;
    await new Promise((goOn) => requestAnimationFrame(() => setTimeout(goOn)));
    // Drawing a long page takes longer than that.
    await new Promise((goOn) =>
      new PerformanceObserver(goOn).observe({ type: 'paint', buffered: true }),
    );
  };
  const isShown = showFirstPage().catch(() => {});
  await Promise.race([isShown, new Promise((goOn) => setTimeout(goOn, 1000))]);
  for (const src of scripts)
    document.body.append(Object.assign(document.createElement('script'), { src, async: false }));
}

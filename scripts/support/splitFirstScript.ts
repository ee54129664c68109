import { readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const SCRIPTS = /<script src="(\S+)" defer><\/script><script src="(\S+)\.js" defer><\/script>/;
const MODULE = '\n__d(';
const PART_LENGTH = 200_000;

/**
 * The bundler puts all the code of the first screen into one script, which a slow phone takes a quarter of a
 * second to read before it does anything else. In parts it can answer the customer in between.
 */
export async function splitFirstScript(build: string) {
  const page = join(build, 'index.html');
  const html = await readFile(page, 'utf8');
  const [tags, bundler, path] = SCRIPTS.exec(html) ?? [];
  if (!tags || !path) throw new Error('The built page names no scripts');

  const parts = [''];
  const [first = '', ...modules] = (await readFile(join(build, `${path}.js`), 'utf8')).split(
    MODULE,
  );
  for (const code of [first, ...modules.map((module) => MODULE + module)]) {
    if (parts[0] && parts[0].length + code.length > PART_LENGTH) parts.unshift('');
    parts[0] += code;
  }
  parts.reverse();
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

/** Runs in the page. The first thing there is to see doesn't wait for the scripts that come after it. */
async function startApp(scripts: string[]) {
  const page = document.getElementById('first-page');
  const showFirstPage = async () => {
    await page?.querySelector('img')?.decode();
    if (page) await new Promise((goOn) => requestAnimationFrame(() => setTimeout(goOn)));
  };
  const isShown = showFirstPage().catch(() => {});
  await Promise.race([isShown, new Promise((goOn) => setTimeout(goOn, 1000))]);
  for (const src of scripts)
    document.body.append(Object.assign(document.createElement('script'), { src, async: false }));
}

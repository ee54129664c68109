import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  type BuiltScripts,
  changeLater,
  findTags,
  isLastWords,
  isModule,
  joinStatements,
  readScripts,
  splitStatements,
  writeScripts,
} from './builtScripts.ts';

const FIRST_PART_LENGTH = 200_000;
const PART_LENGTH = 100_000;

/**
 * The bundler puts all the code of the first screen into one script, which a slow phone takes a quarter of a
 * second to read before it does anything else. In parts it can answer the customer in between. Of what comes
 * later, a tap would have to wait for the whole of a large script that is on its way ahead of need.
 */
export async function splitLargeScripts(build: string) {
  const page = join(build, 'index.html');
  const html = await readFile(page, 'utf8');
  const { tags, loader, first } = findTags(html);
  const scripts = await readScripts(build);

  const partsOf = new Map<string, string[]>();
  const parts: BuiltScripts = new Map();
  for (const [path, code] of scripts) {
    const codes = split(code, path === first ? FIRST_PART_LENGTH : PART_LENGTH);
    const paths =
      codes.length > 1
        ? codes.map((_, index) => path.replace(/\.js$/, `-${index + 1}.js`))
        : [path];
    partsOf.set(path, paths);
    for (const [index, part] of paths.entries()) parts.set(part, codes[index] ?? '');
  }
  for (const [path, code] of parts)
    parts.set(
      path,
      changeLater(code, (paths) => paths.flatMap((old) => partsOf.get(old) ?? old)),
    );
  await writeScripts(build, scripts, parts);

  // Named in tags, they would be asked for before the picture of what shows first. In the script's text, they would make
  // it another one with each release, and a content policy knows it by its text.
  const started = [loader, ...(partsOf.get(first) ?? [])].join(' ');
  await writeFile(
    page,
    html.replace(tags, () => `<script data-starts="${started}">(${startApp})()</script>`),
  );
}

/** Parts of whole modules, none longer than this unless a module is. Each ends as the whole does. */
function split(code: string, length: number): string[] {
  const statements = splitStatements(code);
  const lastWords = statements.filter(isLastWords).slice(-1);
  const parts: string[][] = [[]];
  let partLength = 0;
  for (const statement of statements.filter((each) => !isLastWords(each))) {
    if (isModule(statement) && partLength > 0 && partLength + statement.length > length) {
      parts.push([]);
      partLength = 0;
    }
    parts.at(-1)?.push(statement);
    partLength += statement.length;
  }
  return parts.map((part) => joinStatements([...part, ...lastWords]));
}

/** Runs in the page. The first thing there is to see doesn't wait for the scripts that come after it. */
async function startApp() {
  const scripts = document.currentScript?.dataset.starts?.split(' ') ?? [];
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

  const add = (src: string) =>
    new Promise<boolean>((tell) => {
      const script = document.createElement('script');
      script.onload = () => tell(true);
      script.onerror = () => tell(false);
      document.body.append(Object.assign(script, { src, async: false }));
    });
  const trouble = document.createElement('p');
  trouble.setAttribute('role', 'status');
  trouble.style.cssText =
    'position:fixed;inset:0 0 auto;margin:0;padding:16px;visibility:visible;background:#24242e;color:#fff;font:16px/1.5 sans-serif;text-align:center';
  /** A page that the browser kept may name files that a release has replaced. */
  const isReplaced = async () => {
    const page = await fetch(location.href, {
      cache: 'no-store',
      headers: { accept: 'text/html' },
    });
    return page.ok && !(await page.text()).includes(scripts.join(' '));
  };
  /** What is lost on its way is asked for again, with all that ran in vain where it was the loader. */
  async function addAll(paths: string[], tries = 1) {
    const areHere = await Promise.all(paths.map(add));
    const isInVain = paths[0] === scripts[0] && !areHere[0];
    const lost = paths.filter((_, index) => isInVain || !areHere[index]);
    if (lost.length === 0) return trouble.remove();
    if (tries === 3) {
      document.body.append(trouble);
      trouble.textContent = 'Tamlo can’t load right now. Check your connection. We’ll keep trying.';
    }
    if (tries % 3 === 0 && (await isReplaced().catch(() => false))) return location.reload();
    await new Promise((goOn) => setTimeout(goOn, 1000));
    await addAll(lost, tries + 1);
  }
  Object.assign(window, { __isFirstCodeHere: addAll(scripts) });
}

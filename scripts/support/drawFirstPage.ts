import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { startSandbox } from '../../sandbox/server.ts';
import { appAddress } from './appAddress.ts';
import { chromiumOptions } from './chromium.ts';

const PLACE = '<template id="welcome">';

/**
 * Writes the welcome screen into the built app's page, as the app itself draws it, so that newcomers see
 * it before any code has come.
 */
export async function drawFirstPage(build: string) {
  const standIn = await startSandbox({ port: 0, staticDir: build });
  const browser = await chromium.launch(chromiumOptions());
  try {
    const page = await browser.newPage({
      viewport: { width: 412, height: 915 },
      reducedMotion: 'reduce',
    });
    await page.goto(appAddress(`http://localhost:${standIn.port}`, { wiremockPort: standIn.port }));
    await page.getByRole('button', { name: 'Sign in' }).waitFor();
    await page.waitForLoadState('networkidle');
    await page.waitForFunction(() => !document.querySelector('#root [style*="opacity: 0"]'));
    const welcome = await page.evaluate(copyApp);

    const file = join(build, 'index.html');
    const html = await readFile(file, 'utf8');
    await writeFile(
      file,
      html.replace(PLACE, () => PLACE + welcome),
    );
  } finally {
    await browser.close();
    await standIn.close();
  }
}

/** What the app has drawn, with the style rules that concern it. Runs in the page. */
function copyApp(): string {
  const root = document.getElementById('root');
  if (!root) throw new Error('The page has no place for the app');
  const elements = [...root.querySelectorAll('*')];
  const typefaces = new Set(elements.map((element) => getComputedStyle(element).fontFamily));

  const concerns = (rule: CSSRule) => {
    if (rule instanceof CSSStyleRule)
      return elements.some((element) => element.matches(rule.selectorText));
    const family = rule instanceof CSSFontFaceRule && rule.style.getPropertyValue('font-family');
    return family && [...typefaces].some((families) => families.includes(family));
  };
  const rules = [...document.styleSheets]
    .flatMap((sheet) => [...sheet.cssRules])
    .filter(concerns)
    .map((rule) => rule.cssText);
  return `<style>${rules.join('')}</style>${root.innerHTML}`;
}

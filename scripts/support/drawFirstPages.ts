import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { startSandbox } from '../../sandbox/server.ts';
import { appAddress } from './appAddress.ts';
import { chromiumOptions } from './chromium.ts';

/** What is first seen, by the button that shows that it's there. */
const PAGES = [
  { id: 'welcome', path: '/', button: 'Sign in' },
  { id: 'checkout', path: '/link/wallet/v2/checkout?code=visit', button: 'Continue' },
];

/** What the back end says of a shopper comes later: the page greets everybody, and promises nothing. */
const NOT_FOR_ALL = ':has(> [data-testid=tamlo-deal-banner-banner-icon])';
const REFERRAL = '**/onboarding/command';

/**
 * Writes what newcomers first see into the built app's page, as the app itself draws it, so that it's there
 * before any code has come.
 */
export async function drawFirstPages(build: string) {
  const standIn = await startSandbox({ port: 0, staticDir: build });
  const browser = await chromium.launch(chromiumOptions());
  try {
    const pages = await Promise.all(
      PAGES.map(async ({ id, path, button }) => {
        const page = await browser.newPage({
          viewport: { width: 412, height: 915 },
          reducedMotion: 'reduce',
        });
        // A build for customers would ask the real services, and be counted.
        await page.route(/^https:/, (route) => route.abort());
        await page.route(REFERRAL, (route) =>
          route.fulfill({ json: { application_id: 'drawn', user: { phone_number: '' } } }),
        );
        await page.goto(
          appAddress(`http://localhost:${standIn.port}${path}`, {
            wiremockPort: standIn.port,
            platform: 'web',
          }),
        );
        await page.getByRole('button', { name: button }).waitFor();
        // Pictures and icons come after the words.
        await page.waitForTimeout(3000);
        await page.addStyleTag({ content: `${NOT_FOR_ALL} { visibility: hidden }` });
        return { id, drawn: await page.evaluate(copyApp) };
      }),
    );
    const file = join(build, 'index.html');
    let html = await readFile(file, 'utf8');
    for (const { id, drawn } of pages)
      html = html.replace(`<template id="${id}">`, (place) => place + drawn);
    await writeFile(file, html);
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
  // The screen below that of a link is there, too, but not shown.
  for (const element of elements)
    if (getComputedStyle(element).display === 'none') element.remove();
  const html = root.innerHTML.replaceAll(`width: ${window.innerWidth}px`, 'width: 100%');
  return `<style>${rules.join('')}</style>${html}`;
}

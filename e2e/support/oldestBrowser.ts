import compatibility, { type Identifier } from '@mdn/browser-compat-data' with { type: 'json' };
import type { BrowserContext } from '@playwright/test';

/** The README names it as the oldest that the app serves. */
const BROWSER = 'safari_ios';
const VERSION = 16.4;

/** Versions of this browser have one digit after the dot, if any. */
const toNumber = (version: string) => Number(version.replace('≤', ''));

function isLacked({ __compat }: Pick<Identifier, '__compat'>): boolean {
  const [support] = [__compat?.support[BROWSER] ?? []].flat();
  if (!support) return false;
  const { version_added: added, flags } = support;
  return !added || added === 'preview' || Boolean(flags) || toNumber(added) > VERSION;
}

/** What a page finds by name, such as "Promise", "Element.checkVisibility" or "ReadableStream.@@asyncIterator". */
const lacked = [compatibility.api, compatibility.javascript.builtins ?? {}]
  .flatMap((owners) => Object.entries<Identifier>(owners))
  .flatMap(([owner, { __compat, ...members }]) =>
    isLacked({ __compat })
      ? [owner]
      : Object.entries<Identifier>(members)
          .filter(([name, member]) => name !== owner && isLacked(member))
          .map(([name]) => `${owner}.${name}`),
  )
  // Tests steer the page with what needs the first. Without the other, Chrome's page crashes when a frame closes.
  .filter((name) => !['URL.parse_static', 'Error.captureStackTrace'].includes(name));

/**
 * Takes from a browser's pages all functions and objects that the oldest one hasn't got, and of its styles the one by
 * which fields grow. Without the others, things only look a little different.
 */
export const makeOldest = (context: BrowserContext) => context.addInitScript(takeAway, lacked);

/** Runs in the page. */
function takeAway(names: string[]) {
  const all = globalThis as unknown as Record<string, { prototype?: object } | undefined>;
  for (const path of names) {
    const [owner = '', name = owner] = path.split('.');
    const isGlobal = name === owner || owner === 'Window';
    const [member = '', isStatic] = name.split('_');
    const key = member.startsWith('@@')
      ? (Symbol as unknown as Record<string, symbol>)[member.slice(2)]
      : member;
    // Of JavaScript's own, such as "Promise.withResolvers", the name doesn't say where it stands.
    const places = isGlobal ? [all] : [all[owner], isStatic ? undefined : all[owner]?.prototype];
    for (const place of places) {
      if (place && key && Object.getOwnPropertyDescriptor(place, key)?.configurable) {
        Reflect.deleteProperty(place, key);
      }
    }
  }
  // A style can only be overruled.
  const styles = new CSSStyleSheet();
  styles.replaceSync('* { field-sizing: fixed !important }');
  document.adoptedStyleSheets.push(styles);
}

import type { BrowserContext, FrameLocator, Page } from '@playwright/test';
import { STAND_IN_PATHS } from '../../src/core/api/constants/standInPaths.ts';
import { standInUrl } from './appUrl.ts';

const HOST = 'https://js.verygoodvault.com';
/** The host, and another that is asked when it doesn't answer. */
export const CARD_VAULT_SCRIPTS = /^https:\/\/js3?\.verygoodvault\.com\//;
export const CARD_VAULT_FRAMES = `${HOST}/field.html*`;

/**
 * What a page gets as the vault's script: inputs in frames of its host, which the page has to give a size, and one
 * request with what was typed.
 */
function playScript(host: string) {
  type State = Record<'isValid' | 'isEmpty' | 'isFocused', boolean>;
  type Field = {
    frame: HTMLIFrameElement;
    state: State;
    arrive: () => void;
    give?: (typed: string) => void;
  };

  function create(vaultId: string, environment: string, onStates: (states: object) => void) {
    const fields = new Map<string, Field>();
    let route = '';
    const states = () =>
      Object.fromEntries(Array.from(fields, ([name, { state }]) => [name, state]));
    const hear = ({ source, data }: MessageEvent) => {
      const field = [...fields.values()].find(({ frame }) => frame.contentWindow === source);
      if (!field) return;
      if (data === 'there') field.arrive();
      else if (data.state) {
        field.state = data.state;
        onStates(states());
      } else field.give?.(data.typed);
    };
    addEventListener('message', hear);
    return {
      field(selector: string, options: { name: string; ariaLabel: string }) {
        const place = document.querySelector(selector);
        if (!place || fields.has(options.name)) throw new Error(`No place for ${options.name}`);
        const frame = document.createElement('iframe');
        frame.src = `${host}/field.html#${encodeURIComponent(JSON.stringify(options))}`;
        frame.title = options.ariaLabel;
        place.append(frame);
        const promise = new Promise<void>((arrive) => {
          fields.set(options.name, {
            frame,
            state: { isValid: false, isEmpty: true, isFocused: false },
            arrive,
          });
        });
        return {
          promise,
          delete() {
            frame.remove();
            fields.delete(options.name);
          },
        };
      },
      setRouteId(id: string) {
        route = id && `-${id}`;
      },
      async submit(
        path: string,
        {
          data,
          headers,
          method,
        }: { data: object; headers: Record<string, string>; method: string },
        onReply: (status: number | string, reply: unknown) => void,
        onInvalid: (errors: object) => void,
      ) {
        if ([...fields.values()].some(({ state }) => !state.isValid)) return onInvalid(states());
        const typed: Record<string, string> = {};
        for (const [name, field] of fields) {
          typed[name] = await new Promise((give) => {
            field.give = give;
            field.frame.contentWindow?.postMessage('read', host);
          });
        }
        const proxy = `https://${vaultId}${route}.${environment}.verygoodproxy.com`;
        const reply = await fetch(proxy + path, {
          method,
          headers: { ...headers, 'content-type': 'application/json' },
          body: JSON.stringify({ ...data, ...typed }),
        }).catch(() => undefined);
        if (!reply) return onReply('Network Error', null);
        onReply(reply.status, await reply.json());
      },
      unmount: () => removeEventListener('message', hear),
    };
  }
  Object.assign(window, { VGSCollect: { create } });
}

/** One input, within its frame. */
function playField() {
  const { ariaLabel, autoComplete, autoFocus, css, hideValue, type } = JSON.parse(
    decodeURIComponent(location.hash.slice(1)),
  );
  const LENGTHS: Record<string, number> = { 'card-number': 16, 'card-expiration-date': 4 };
  const input = document.createElement('input');
  Object.assign(input, {
    ariaLabel,
    autocomplete: autoComplete,
    type: hideValue ? 'password' : '',
  });
  for (const [name, value] of Object.entries(css)) input.style.setProperty(name, String(value));
  /** Of a card's number every second digit from the right counts double. */
  const isCardNumber = (digits: string) =>
    Array.from(digits, Number)
      .reverse()
      .map((digit, index) => (index % 2 ? digit * 2 - (digit > 4 ? 9 : 0) : digit))
      .reduce((total, digit) => total + digit, 0) %
      10 ===
    0;
  const tell = () => {
    const digits = input.value.replace(/\D/g, '');
    const isValid =
      digits.length === (LENGTHS[type] ?? 3) && (type !== 'card-number' || isCardNumber(digits));
    const isFocused = document.hasFocus() && document.activeElement === input;
    parent.postMessage({ state: { isValid, isEmpty: !digits, isFocused } }, '*');
  };
  input.oninput = tell;
  input.onfocus = tell;
  input.onblur = () => setTimeout(tell);
  addEventListener('message', () => parent.postMessage({ typed: input.value }, '*'));
  document.body.append(input);
  if (autoFocus) input.focus();
  parent.postMessage('there', '*');
}

const STYLE =
  'html, body { height: 100%; margin: 0 } input { border: 0; outline: 0; background: none }';
const FIELD = `<!doctype html><html lang="en"><title>Card field</title><style>${STYLE}</style><body><script>(${playField})()</script></body></html>`;

/**
 * Plays the card vault: serves its script, and hands what that sends to the stand-in back end. Gives the addresses
 * that it was asked at.
 */
export async function playCardVault(context: BrowserContext): Promise<string[]> {
  const asked: string[] = [];
  // It counts there what its script does.
  await context.route(/\.verygood\.systems\//, (route) => route.fulfill());
  await context.route(CARD_VAULT_SCRIPTS, (route) => {
    const isField = route.request().url().includes('/field.html');
    if (!isField) asked.push(route.request().url());
    return isField
      ? route.fulfill({ contentType: 'text/html', body: FIELD })
      : route.fulfill({ contentType: 'text/javascript', body: `(${playScript})('${HOST}')` });
  });
  await context.route(/\.verygoodproxy\.com\//, async (route) => {
    const url = route.request().url();
    asked.push(url);
    const { pathname } = new URL(url);
    const address = standInUrl() + STAND_IN_PATHS.CARD_VAULT + pathname;
    const response = await route.fetch({ url: address }).catch(() => undefined);
    // The stand-in has lost the answer.
    if (!response) return route.abort();
    const headers = { ...response.headers(), 'access-control-allow-origin': '*' };
    await route.fulfill({ response, headers });
  });
  return asked;
}

/** An input within the frame that the vault has drawn for it. */
export const vaultField = (page: Page | FrameLocator, name: string) =>
  page.frameLocator(`iframe[title^="${name}"]:visible`).getByRole('textbox', { name });

export async function typeCardIntoVault(page: Page | FrameLocator, number = '4242424242424242') {
  await vaultField(page, 'Card number').fill(number);
  await vaultField(page, 'Expires').fill('12/39');
  await vaultField(page, 'Security code').fill('123');
}

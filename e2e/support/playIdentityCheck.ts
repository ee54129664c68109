import type { Page } from '@playwright/test';
import { standInUrl } from './appUrl.ts';

/**
 * Plays the firm that checks identities at its own address, for an app started with `partners: 'real'`. In its page
 * lies that of the stand-in, so that the back end hears of the check.
 */
export const playIdentityCheck = (page: Page) =>
  page.context().route('https://inquiry.withpersona.com/**', async (route) => {
    const { pathname, searchParams } = new URL(route.request().url());
    if (pathname !== '/widget') {
      const url = `${standInUrl()}/identity-check${pathname}`;
      return route.fulfill({ response: await route.fetch({ url }) });
    }
    const id = searchParams.get('inquiry-id');
    const token = searchParams.get('session-token');
    return route.fulfill({
      contentType: 'text/html',
      body: `<!doctype html><html lang="en"><title>Identity check</title>
<script>(${script})('/inquiries/${id}#session-token=${token}', ${SLIDE_MS})</script></html>`,
    });
  });

/** Where a test takes the check. */
export const findCheck = (page: Pick<Page, 'frameLocator'>) =>
  page.frameLocator('iframe[title="Identity check"]').frameLocator('iframe');

/** The firm's window slides in, and a press on the way would miss. */
const SLIDE_MS = 400;

/** Runs in the firm's page, and passes on how the check ended. */
function script(address: string, slideMs: number) {
  const tell = (name: string, rest: object) => parent.postMessage({ name, ...rest }, '*');
  const show = () => {
    const frame = document.createElement('iframe');
    frame.title = 'Your ID';
    frame.src = address;
    frame.style.cssText = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0';
    document.documentElement.append(frame);
  };
  window.addEventListener('message', ({ data }) => {
    if (data.action === 'open') setTimeout(show, slideMs);
    if (typeof data !== 'string') return;
    const { type, message, code, ...metadata } = JSON.parse(data);
    if (type === 'complete') tell('complete', { metadata });
    else if (type === 'cancelled') tell('exit', { metadata });
    else tell('error', { error: { status: 0, message, code } });
  });
  tell('load', {});
  tell('ready', { metadata: {} });
}

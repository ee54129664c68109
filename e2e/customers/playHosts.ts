import { readFileSync } from 'node:fs';
import type { BrowserContext, Route } from '@playwright/test';
import { CONTENT_POLICY } from '../../scripts/support/contentPolicy.ts';
import { STAND_IN_PATHS } from '../../src/core/api/constants/standInPaths.ts';
import { standInUrl } from '../support/appUrl.ts';
import { playPlaces } from './playPlaces.ts';
import { SERVICES } from './services.ts';
import { customersSettings } from './settings.ts';

/** Where customers find the app. */
export const APP = `https://${customersSettings.EXPO_PUBLIC_LINK_HOST}`;

const takeAll = (route: Route) => route.fulfill({ json: {} });
const keepWaiting = () => new Promise<void>(() => {});

/** Who answers at a host: the stand-in, below a path, or a function. */
const PLAYED: Record<string, string | ((route: Route) => Promise<void>)> = {
  ...SERVICES,
  [new URL(APP).host]: '',
  'maps.googleapis.com': playPlaces,
  'clientstream.launchdarkly.com': keepWaiting,
  'events.launchdarkly.com': takeAll,
  'browser-intake-datadoghq.com': takeAll,
};
const WEBSITE = /^(www|help|web|widgets)\./;

/**
 * Answers all that a build for customers asks, each host by the service of the stand-in that plays it. Gives the
 * addresses that nobody plays. A test can play a partner by a route of its own, which goes before these.
 */
export async function playHosts(context: BrowserContext): Promise<string[]> {
  const unknown: string[] = [];
  await context.route(/^https:/, async (route) => {
    const url = new URL(route.request().url());
    const player =
      PLAYED[url.host] ??
      (WEBSITE.test(url.host)
        ? `${STAND_IN_PATHS.WEBSITES}/${url.host.replace('.test', '.example')}`
        : undefined);
    if (player === undefined) {
      unknown.push(url.href);
      return route.abort();
    }
    if (typeof player === 'function') return player(route);
    const response = await route.fetch({
      url: standInUrl() + player + url.pathname.replace(/^\/api\//, '/') + url.search,
      maxRedirects: 0,
    });
    const headers = { ...response.headers() };
    if (url.origin === APP) headers['content-security-policy'] = policyFor(url.pathname);
    await route.fulfill({ response, headers });
  });
  return unknown;
}

/** As a server sends it, but with the stand-in's chats and partners' pages, which lie on this machine. */
function policyFor(path: string): string {
  const policies = readFileSync(CONTENT_POLICY, 'utf8').matchAll(/^ {2}(\S+) "(.+)";$/gm);
  const byPath = Object.fromEntries([...policies].map(([, at, policy]) => [at, policy]));
  const policy: string = byPath[path] ?? byPath.default;
  return policy.replace(/(?<=(connect|frame)-src )/g, 'http://localhost:* ws://localhost:* ');
}

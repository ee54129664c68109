import { html } from 'hono/html';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { practicePage } from '../../framework/practicePage.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { hostPage } from './hostPage.ts';

const AT = STAND_IN_PATHS.WEBSITES;

/** The pages for customers that stand outside the app: help, terms, cash machines. */
export const websites: Service = {
  at: AT,
  routes: [
    openGet('/www.grovane.example/checkout', hostPage),
    openGet('/*', ({ path }) => {
      const address = path.slice(AT.length + 1);
      const title = address.split('/').at(-1)?.replaceAll('-', ' ') ?? '';
      const body = html`<main><h1>${title}</h1><p>Customers would read ${address} here.</p></main>`;
      return practicePage({ title: 'A page outside the app', body: `${body}`, script: '' })();
    }),
  ],
};

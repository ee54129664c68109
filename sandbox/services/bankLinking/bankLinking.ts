import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { sessionPage } from './sessionPage.ts';

/** Plays the firm that links banks: whoever is in front of the page says how it ends. */
export const bankLinking: Service = {
  at: STAND_IN_PATHS.BANK_LINKING,
  routes: [
    openGet(
      '/session',
      () => new Response(sessionPage, { headers: { 'content-type': 'text/html; charset=utf-8' } }),
    ),
  ],
};

import { openGet, openPost, type Route } from '../../../framework/route.ts';
import { CARD_CHECK_PATH, cardCheckPage } from './cardCheckPage.ts';
import { endFunding } from './cardFundings.ts';

/** Plays the card's bank, which knows its customer without the app's session. */
export const cardCheckRoutes: Route[] = [
  openGet(
    CARD_CHECK_PATH,
    () => new Response(cardCheckPage, { headers: { 'content-type': 'text/html; charset=utf-8' } }),
  ),
  openPost<{ is_confirmed: boolean }>(CARD_CHECK_PATH, ({ state, params, body }) => {
    endFunding(state, params.fundingId ?? '', body.is_confirmed);
  }),
];

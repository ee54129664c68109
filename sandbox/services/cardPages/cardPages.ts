import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { cardPagePaths } from '../../../src/core/settings/cardPagePaths.ts';
import { addresses } from '../../../src/core/settings/settings.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { cardNumberPage } from './cardNumberPage.ts';
import { pinPage, successPage } from './pinPages.ts';

const { VANTU_WEB_URL, MARQETA_WIDGET_HOST } = addresses;
const {
  CARD_CLIENT_CARD_PATH,
  CARD_CLIENT_PIN_PATH,
  CARD_CLIENT_PIN_WEB_PATH,
  CARD_CLIENT_PIN_SUCCESS_WEB_PATH,
} = cardPagePaths;

const pathOf = (host: string, path: string) => `/${new URL(host).host}/${path}`;

/** The pages that know what the app may not: a card's number and its PIN. */
export const cardPages: Service = {
  at: STAND_IN_PATHS.WEBSITES,
  routes: [
    openGet(pathOf(VANTU_WEB_URL, CARD_CLIENT_CARD_PATH), cardNumberPage),
    openGet(pathOf(VANTU_WEB_URL, CARD_CLIENT_PIN_PATH), pinPage),
    openGet(pathOf(MARQETA_WIDGET_HOST, CARD_CLIENT_PIN_WEB_PATH), pinPage),
    openGet(pathOf(VANTU_WEB_URL, CARD_CLIENT_PIN_SUCCESS_WEB_PATH), successPage),
  ],
};

import { needed, neededOnPhones } from './settings.ts';

/**
 * Hosts whose links open in the app, and the hosted pages that show and manage cards. The stand-in
 * back end reads them too, so nothing is imported here that only the app's bundler can find.
 */
export const linkSettings = {
  LINK_HOST: needed.LINK_HOST,
  LINK_HOST_LEGACY_VANTU: needed.LINK_HOST_LEGACY_VANTU,
  LINK_HOST_LEGACY_DROVANA: needed.LINK_HOST_LEGACY_DROVANA,

  BRANCH_APPLINKS: needed.BRANCH_APPLINKS,
  BRANCH_APPLINKS_ALTERNATE: needed.BRANCH_APPLINKS_ALTERNATE,
  BRANCH_APPLINKS_ALTERNATE_VANTU: needed.BRANCH_APPLINKS_ALTERNATE_VANTU,
  BRANCH_APPLINKS_CORE_VANTU: needed.BRANCH_APPLINKS_CORE_VANTU,
  BRANCH_APPLINKS_VANTU: needed.BRANCH_APPLINKS_VANTU,
  BRANCH_APPLINKS_TAMLO: needed.BRANCH_APPLINKS_TAMLO,

  VANTU_WEB_URL: needed.WEB_URL,
  CARD_CLIENT_CARD_PATH: 'cards/show',
  CARD_CLIENT_PIN_PATH: 'cards/pin',
  CARD_CLIENT_PIN_WEB_PATH: 'widgets/pin',
  CARD_CLIENT_PIN_SUCCESS_WEB_PATH: 'cards/pin/success',
  MARQETA_WIDGET_HOST: needed.MARQETA_WIDGET_HOST,
  MARQETA_APP_ID: needed.MARQETA_APP_ID,
  CARD_SWITHCER_KNOT_CLIENT_ID: neededOnPhones.KNOT_CLIENT_ID,
  CARD_SWITHCER_KNOT_ENVIRONMENT: neededOnPhones.KNOT_ENVIRONMENT,
};

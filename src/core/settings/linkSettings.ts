/**
 * Hosts whose links open in the app, and the hosted pages that show and manage cards. The stand-in
 * back end reads them too, so nothing is imported here that only the app's bundler can find.
 */
export const linkSettings = {
  LINK_HOST: 'link.tamlo.example',
  LINK_HOST_LEGACY_VANTU: 'link.vantu.example',
  LINK_HOST_LEGACY_DROVANA: 'link.drovana.example',

  BRANCH_APPLINKS: 'go.tamlo.example',
  BRANCH_APPLINKS_ALTERNATE: 'go-alternate.tamlo.example',
  BRANCH_APPLINKS_ALTERNATE_VANTU: 'go-alternate.vantu.example',
  BRANCH_APPLINKS_CORE_VANTU: 'go-core.vantu.example',
  BRANCH_APPLINKS_VANTU: 'go.vantu.example',
  BRANCH_APPLINKS_TAMLO: 'get.tamlo.example',

  VANTU_WEB_URL: process.env.EXPO_PUBLIC_WEB_URL ?? 'https://web.vantu.example',
  CARD_CLIENT_CARD_PATH: 'cards/show',
  CARD_CLIENT_PIN_PATH: 'cards/pin',
  CARD_CLIENT_PIN_WEB_PATH: 'widgets/pin',
  CARD_CLIENT_PIN_SUCCESS_WEB_PATH: 'cards/pin/success',
  MARQETA_WIDGET_HOST: process.env.EXPO_PUBLIC_MARQETA_WIDGET_HOST ?? 'https://widgets.example',
  MARQETA_APP_ID: process.env.EXPO_PUBLIC_MARQETA_APP_ID ?? '',
  CARD_SWITHCER_KNOT_CLIENT_ID: process.env.EXPO_PUBLIC_KNOT_CLIENT_ID ?? '',
  CARD_SWITHCER_KNOT_ENVIRONMENT: process.env.EXPO_PUBLIC_KNOT_ENVIRONMENT ?? 'development',
};

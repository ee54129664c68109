/** Below the web front and the card processor's site, the same for every deployment. The stand-in reads them, too. */
export const cardPagePaths = {
  CARD_CLIENT_CARD_PATH: 'cards/show',
  CARD_CLIENT_PIN_PATH: 'cards/pin',
  CARD_CLIENT_PIN_WEB_PATH: 'widgets/pin',
  CARD_CLIENT_PIN_SUCCESS_WEB_PATH: 'cards/pin/success',
};

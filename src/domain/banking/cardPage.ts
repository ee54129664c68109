/*
 * Builds the address of the card page from optional parts, keeping a fixed order of fields and
 * encoding the values in the query, except for the access token.
 */
import { config } from '@/core/settings/config';

type CardPage = {
  backgroundColor?: string;
  cardClientPath?: string;
  cardState?: string;
  /**
   * Must come already encoded, as it goes in unchanged: encoding a%2Fb again would give a%252Fb.
   */
  clientAccessToken?: string;
  name?: string;
  cardProductToken?: string;
  fontColor?: string;
};

/** The page that shows a card's number. No part of the app sees it. */
export function getCardWebViewUri(page: CardPage): string {
  const { cardClientPath = '', clientAccessToken = '', fontColor = 'white' } = page;
  // The default keeps a missing value from being written out as the word "undefined".
  const encoded = (value = '') => encodeURIComponent(value);
  return [
    `${config.CARD_PAGES_URL}/${cardClientPath}?background_color=${encoded(page.backgroundColor)}`,
    `card_state=${encoded(page.cardState)}`,
    `client_access_token=${clientAccessToken}`,
    `name=${encoded(page.name)}`,
    `card_product_token=${encoded(page.cardProductToken)}`,
    `font_color=${encoded(fontColor)}`,
  ].join('&');
}

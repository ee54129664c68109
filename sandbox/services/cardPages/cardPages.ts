import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { linkSettings } from '../../../src/core/settings/linkSettings.ts';
import { practicePage } from '../../framework/practicePage.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { cardNumberPage } from './cardNumberPage.ts';

const { VANTU_WEB_URL, MARQETA_WIDGET_HOST, CARD_CLIENT_CARD_PATH } = linkSettings;
const { CARD_CLIENT_PIN_PATH, CARD_CLIENT_PIN_WEB_PATH, CARD_CLIENT_PIN_SUCCESS_WEB_PATH } =
  linkSettings;

const TELL_APP = `(window.ReactNativeWebView ?? parent).postMessage('pin-success', '*');`;

/** A browser's page leads on to ours, which tells the app; on the phone it tells by itself. */
const pinPage = practicePage({
  title: 'Choose a PIN',
  body: `
<main>
  <h1>Choose a PIN</h1>
  <p>This is where the card processor would take the PIN. For practice, any is right.</p>
</main>
<button id="pass">Save PIN</button>`,
  script: `
    document.getElementById('pass').addEventListener('click', () => {
      const next = new URLSearchParams(location.search).get('success_url');
      if (next) location.href = next;
      else ${TELL_APP}
    });`,
});

const successPage = practicePage({
  title: 'PIN saved',
  body: '<main><h1>Your PIN is saved</h1></main>',
  script: TELL_APP,
});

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

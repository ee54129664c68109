import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { practicePage, reportOutcome } from '../../framework/practicePage.ts';
import { openGet, openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { switchPayment } from './switches.ts';

const MERCHANTS = ['Reelhouse', 'Northline Rail', 'Larkbox Music'];

const SCRIPT = `
  ${reportOutcome}
  const events = [];
  for (const button of document.querySelectorAll('[data-merchant]')) {
    button.addEventListener('click', () => {
      fetch(location.pathname, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ session: query.get('session') }),
      });
      events.push({ name: 'knot:onSuccess', merchant: button.dataset.merchant });
      button.textContent = button.dataset.merchant + ': switched';
      button.disabled = true;
    });
  }
  on('refresh', () => events.push({ name: 'knot:onEvent', event: 'refresh session request' }));
  on('break', () => events.push({ name: 'knot:onError', errorCode: 'MERCHANT_DOWN' }));
  on('pass', () => report(events));
  on('cancel', () => report(events));
`;

const sessionPage = practicePage({
  title: 'Switch your card',
  body: `
<button id="cancel" aria-label="Cancel">×</button>
<main>
  <h1>Where do you pay?</h1>
  <p>This is where the customer would sign in to a merchant, which then charges the new card. For practice, choose one.</p>
</main>
${MERCHANTS.map((name) => `<button data-merchant="${name}">${name}</button>`).join('\n')}
<button id="refresh">Let the session grow old</button>
<button id="break">Have a merchant fail</button>
<button id="pass">Done</button>`,
  script: SCRIPT,
});

/** Plays the firm that tells merchants of a new card: whoever is in front of the page says how it ends. */
export const cardSwitcher: Service = {
  at: STAND_IN_PATHS.CARD_SWITCHER,
  routes: [
    openGet('/session', sessionPage),
    openPost<{ session: string }>('/session', ({ state, body }) =>
      switchPayment(state, body.session),
    ),
  ],
};

import type { CardWalletStatusReply } from '@/platform/deviceWallet/cardWallet';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { perState } from '../../framework/perState.ts';
import { practicePage, reportOutcome } from '../../framework/practicePage.ts';
import { openGet, openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const SCRIPT = `
  ${reportOutcome}
  const amount = Number(query.get('amount'));
  const dollars = amount.toLocaleString('en-US', { style: 'currency', currency: 'USD' });
  document.getElementById('label').textContent = query.get('label');
  document.getElementById('pass').textContent = 'Pay ' + dollars;
  on('pass', () => report({ token: Math.round(amount * 100) + ':' + crypto.randomUUID() }));
  on('cancel', () => report({ failure: 'The customer closed the wallet' }));
  on('break', () => report({ failure: 'The wallet has no card that can pay' }));
`;

const walletSheetPage = practicePage({
  title: 'Your phone’s wallet',
  body: `
<button id="cancel" aria-label="Cancel">×</button>
<main>
  <h1 id="label"></h1>
  <p>This is where the phone would show the cards in its wallet. For practice, the Fairway Bank card ending in 9021 pays.</p>
</main>
<button id="pass"></button>
<button id="break">Break off with an error</button>`,
  script: SCRIPT,
});

const ADD_CARD_SCRIPT = `
  ${reportOutcome}
  document.getElementById('last-four').textContent = query.get('last-four');
  on('pass', async () => {
    await fetch('cards/' + encodeURIComponent(query.get('card-id')), { method: 'POST' });
    report({});
  });
  on('cancel', () => report({ error: 'Cancelled' }));
  on('break', () => report({ error: 'The wallet refused the card' }));
`;

const addCardPage = practicePage({
  title: 'Add to your phone’s wallet',
  body: `
<button id="cancel" aria-label="Cancel">×</button>
<main>
  <h1>Add your card ending in <span id="last-four"></span></h1>
  <p>This is where the phone would add the card to its wallet. For practice, say how it ends.</p>
</main>
<button id="pass">Add card</button>
<button id="break">Break off with an error</button>`,
  script: ADD_CARD_SCRIPT,
});

const cardsIn = perState(() => new Set<string>());

/** Plays the wallet of a phone: whoever is in front of its sheet says how the payment ends. */
export const deviceWallet: Service = {
  at: STAND_IN_PATHS.DEVICE_WALLET,
  routes: [
    openGet('/sheet', walletSheetPage),
    openGet('/add-card', addCardPage),
    openGet<CardWalletStatusReply>('/cards/:cardId', ({ state, params }) => ({
      status: cardsIn(state).has(params.cardId ?? '') ? 'CARD_ALREADY_EXISTS' : 'CARD_DOESNT_EXIST',
    })),
    openPost('/cards/:cardId', ({ state, params }) => {
      cardsIn(state).add(params.cardId ?? '');
    }),
  ],
};

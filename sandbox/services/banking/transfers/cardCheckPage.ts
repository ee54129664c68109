import { BANKING_BASE_URL } from '../../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../../src/core/api/constants/standInPaths.ts';
import { practicePage } from '../../../framework/practicePage.ts';

export const CARD_CHECK_PATH = '/card-checks/:fundingId';

/** Where the customer confirms a card payment to the card's bank, at the address the app came by. */
export const cardCheckUrl = (headers: Headers, fundingId: string) =>
  `http://${headers.get('host')}${STAND_IN_PATHS.ZARROW}/${BANKING_BASE_URL}${CARD_CHECK_PATH.replace(':fundingId', fundingId)}`;

/** Tells how it ended in its address, and to the window that shows it. */
const SCRIPT = `
  const end = async (result) => {
    const reply = await fetch(location.pathname, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ is_confirmed: result === 'confirmed' }),
    });
    const outcome = reply.ok ? result : 'failed';
    history.replaceState(null, '', '?result=' + outcome);
    document.querySelector('h1').textContent = outcome === 'confirmed' ? 'Payment confirmed' : 'Payment not made';
    document.querySelector('p').textContent = 'You can go back to the app.';
    for (const button of document.querySelectorAll('button')) button.remove();
    const text = JSON.stringify({ type: 'card-check', result: outcome });
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  document.getElementById('pass').addEventListener('click', () => end('confirmed'));
  document.getElementById('refuse').addEventListener('click', () => end('declined'));
`;

export const cardCheckPage = practicePage({
  title: 'Confirm your payment',
  body: `
<main>
  <h1>Is this you?</h1>
  <p>This is where the card’s bank would ask the customer to confirm. For practice, choose how it ends.</p>
</main>
<button id="pass">Confirm the payment</button>
<button id="refuse">Decline it</button>`,
  script: SCRIPT,
});

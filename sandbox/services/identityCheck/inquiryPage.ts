/*
 * Builds the page on which somebody chooses how an identity check ends. Passing and failing are
 * first posted to the server and reported once it accepts them; cancelling and breaking off are
 * reported straight from the page.
 */
import { practicePage, reportOutcome } from '../../framework/practicePage.ts';

/**
 * Runs in the browser. The decision goes to the page's own path plus `/decision`, with the session
 * token from the page's query. A failed check is still reported as `complete`, with the status
 * `failed`; `error` is for a refused decision or a break.
 */
const SCRIPT = `
  ${reportOutcome}
  const fail = (message) => report({ type: 'error', message, code: 'stand_in' });
  const decide = async (is_passed) => {
    const reply = await fetch(location.pathname + '/decision', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ session_token: query.get('session-token'), is_passed }),
    });
    if (reply.ok) report({ type: 'complete', status: is_passed ? 'completed' : 'failed' });
    else fail('The decision was refused');
  };
  on('cancel', () => report({ type: 'cancelled', sessionToken: query.get('session-token') }));
  on('pass', () => decide(true));
  on('refuse', () => decide(false));
  on('break', () => fail('The check broke off'));
`;

const DOCUMENT = `
  <svg viewBox="0 0 152 104" aria-hidden="true" fill="none" stroke="#1d4fd7" stroke-width="4">
    <rect x="4" y="4" width="144" height="96" rx="14" fill="#eef3ff"/>
    <circle cx="46" cy="42" r="13"/><path d="M22 80c2-30 46-30 48 0M92 36h34M92 54h34M92 72h20"/>
  </svg>`;

export const inquiryPage = practicePage({
  title: 'Identity check',
  body: `
<button id="cancel" aria-label="Cancel">×</button>
<main>
  ${DOCUMENT}
  <h1>Let’s check it’s you</h1>
  <p>This is where the customer would photograph an ID and their face. For practice, choose how the check ends.</p>
</main>
<button id="pass">Pass the check</button>
<button id="refuse">Fail the check</button>
<button id="break">Break off with an error</button>`,
  script: SCRIPT,
});

const STYLE = `
  * { box-sizing: border-box }
  body { display: flex; flex-direction: column; min-height: 100vh; max-width: 480px; margin: auto;
    padding: 16px 24px 32px; font: 16px/1.5 system-ui, sans-serif; color: #1b2333; background: #fff }
  h1 { margin: 24px 0 8px; font-size: 26px; line-height: 1.2 }
  p { margin: 0; color: #4d586e }
  main { flex: 1; display: flex; flex-direction: column; justify-content: center }
  svg { width: 152px; align-self: center }
  button { width: 100%; min-height: 52px; margin-top: 12px; border: 1px solid #c3cad8; border-radius: 12px;
    font: inherit; font-weight: 600; color: inherit; background: #fff; cursor: pointer }
  button:focus-visible { outline: 3px solid #8ab0ff; outline-offset: 2px }
  #pass { border-color: #1d4fd7; color: #fff; background: #1d4fd7 }
  #cancel { width: 44px; min-height: 44px; margin: 0 0 0 -12px; border: 0; font-size: 24px; font-weight: 400 }
`;

const SCRIPT = `
  const query = new URLSearchParams(location.hash.slice(1));
  const returnTo = query.get('return-to');
  const report = (outcome) => {
    const text = JSON.stringify(outcome);
    if (returnTo) location.href = returnTo + '?outcome=' + encodeURIComponent(text);
    else parent.postMessage(text, '*');
  };
  const cancel = () => report({ type: 'cancelled', sessionToken: query.get('session-token') });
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
  const on = (id, action) => document.getElementById(id).addEventListener('click', action);
  on('cancel', cancel);
  on('pass', () => decide(true));
  on('refuse', () => decide(false));
  on('break', () => fail('The check broke off'));
  addEventListener('keydown', ({ key }) => key === 'Escape' && cancel());
`;

const DOCUMENT = `
  <svg viewBox="0 0 152 104" aria-hidden="true" fill="none" stroke="#1d4fd7" stroke-width="4">
    <rect x="4" y="4" width="144" height="96" rx="14" fill="#eef3ff"/>
    <circle cx="46" cy="42" r="13"/><path d="M22 80c2-30 46-30 48 0M92 36h34M92 54h34M92 72h20"/>
  </svg>`;

export const inquiryPage = `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Identity check</title>
<style>${STYLE}</style>
<button id="cancel" aria-label="Cancel">×</button>
<main>
  ${DOCUMENT}
  <h1>Let’s check it’s you</h1>
  <p>This is where the customer would photograph an ID and their face. For practice, choose how the check ends.</p>
</main>
<button id="pass">Pass the check</button>
<button id="refuse">Fail the check</button>
<button id="break">Break off with an error</button>
<script>${SCRIPT}</script>
</html>`;

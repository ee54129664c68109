import { practicePage } from '../../framework/practicePage.ts';

/** Ends by leading to the app's address. */
const SCRIPT = `
  const query = new URLSearchParams(location.hash.slice(1));
  const leave = (status) => {
    location.href = query.get('callback') + '?status=' + status;
  };
  const transfer = (declinedCode) =>
    fetch('transfers', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ token: query.get('token'), declinedCode }),
    }).then(({ ok }) => leave(ok ? 'success' : 'auth_expired'));
  const on = (id, action) => document.getElementById(id).addEventListener('click', action);
  on('pass', () => transfer());
  on('wrong-pin', () => transfer('portingAccountPinRequiredOrInvalid'));
  on('locked', () => transfer('portingPhoneNumberPortProtected'));
  on('expire', () => leave('auth_expired'));
  on('cancel', () => leave('user_aborted'));
`;

export const transferPage = practicePage({
  title: 'Transfer your number',
  body: `
<button id="cancel" aria-label="Cancel">×</button>
<main>
  <h1>Transfer your number</h1>
  <p>This is where the customer would give the account number and the transfer PIN that the old carrier has. For practice, choose how it ends.</p>
</main>
<button id="pass">Transfer my number</button>
<button id="wrong-pin">Give a wrong PIN</button>
<button id="locked">Have a locked number</button>
<button id="expire">Wait until the visit expires</button>`,
  script: SCRIPT,
});

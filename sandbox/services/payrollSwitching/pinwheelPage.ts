import { practicePage } from '../../framework/practicePage.ts';
import { employerButtons, employerScript } from './employers.ts';

/** Stands within the app's screen and tells it of each step as it happens. */
const SCRIPT = `
  const token = new URLSearchParams(location.hash.slice(1)).get('token');
  const tell = (type, details) => {
    const text = JSON.stringify({ type, ...details });
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  const event = (name, meta) => tell('event', { name, meta });
  ${employerScript}
  onEmployer(async (employer) => {
    event('select_employer', { selectedEmployerName: employer });
    event('screen_transition', { screenName: 'LOGIN', selectedPlatformName: 'Paylane' });
    tell('login', { meta: { accountId: 'account-1', platformId: 'platform-1' } });
    event('input_allocation', { action: 'full_switch', allocation: { type: 'remainder' } });
    if (!(await switchPay(token, employer)))
      return tell('error', { error: { code: 'token', message: 'The token has expired' } });
    tell('success', { meta: { accountId: 'account-1' } });
    document.querySelector('h1').textContent = 'All set';
    document.querySelector('p').textContent = employer + ' pays to your new account from now on.';
    for (const button of document.querySelectorAll('[data-employer], #break')) button.remove();
    document.getElementById('pass').hidden = false;
  });
  const on = (id, action) => document.getElementById(id).addEventListener('click', action);
  on('break', () => tell('error', { error: { code: 'platform', message: 'Payroll is down' } }));
  on('pass', () => tell('exit'));
  on('cancel', () => tell('exit', { meta: { code: 'closed', message: 'The customer left' } }));
  addEventListener('keydown', ({ key }) => key === 'Escape' && document.getElementById('cancel').click());
  event('open');
`;

export const pinwheelPage = practicePage({
  title: 'Find your employer',
  body: `
<button id="cancel" aria-label="Cancel">×</button>
<main>
  <h1>Find your employer</h1>
  <p>This is where the customer would sign in to their employer’s payroll, which then pays to the new account. For practice, choose one.</p>
</main>
${employerButtons}
<button id="break">Have payroll fail</button>
<button id="pass" hidden>Done</button>`,
  script: SCRIPT,
});

import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { practicePage, reportOutcome } from '../../framework/practicePage.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** As "<bank>:<last four>:<subtype>[:<check>]", which the banking service understands. */
const ACCOUNTS = {
  'Harbor Bank, checking 1290': 'Harbor Bank:1290:checking',
  'Fairway Bank, checking 6612': 'Fairway Bank:6612:checking',
  'Birchwood Bank, savings 7041, by small deposits': 'Birchwood Bank:7041:savings:micro-deposits',
  'Millbrook Bank, checking 2874, checked by itself': 'Millbrook Bank:2874:checking:automatic',
  'Quarry Street Bank, checking 5518, by hand': 'Quarry Street Bank:5518:checking:review',
  'Ashgrove Bank, checking 8806, refused': 'Ashgrove Bank:8806:checking:refused',
};

const SCRIPT = `
  ${reportOutcome}
  const token = query.get('link-token');
  const isToVerify = token.startsWith('verify');
  document.getElementById(isToVerify ? 'link' : 'verify').remove();
  // The financial-devices service is told no more than the token.
  const succeed = (name, accounts) =>
    report({
      type: 'success',
      publicToken: ['public-' + crypto.randomUUID(), ...accounts.map(({ id }) => id)].join('/'),
      institution: { name },
      accounts,
    });
  // A token opens one session.
  if (localStorage.getItem(token)) report({ type: 'exit', errorCode: 'INVALID_LINK_TOKEN' });
  localStorage.setItem(token, 'used');
  on('cancel', () => report({ type: 'exit' }));
  on('break', () =>
    report({ type: 'exit', errorCode: 'INSTITUTION_DOWN', errorMessage: 'The bank does not answer' }));
  if (isToVerify) {
    on('confirm', () => succeed('', []));
    on('known', () => report({ type: 'exit', errorCode: 'MICRODEPOSITS_ALREADY_VERIFIED' }));
  }
  for (const button of document.querySelectorAll('[data-account]')) {
    const id = button.dataset.account;
    const [bank, mask, subtype] = id.split(':');
    button.addEventListener('click', () => succeed(bank, [{ id, mask, subtype }]));
  }
`;

const sessionPage = practicePage({
  title: 'Link your bank',
  body: `
<button id="cancel" aria-label="Cancel">×</button>
<main>
  <h1>Your bank</h1>
  <p>This is where the customer would sign in to another bank. For practice, choose how it ends.</p>
</main>
<div id="link">
  ${Object.entries(ACCOUNTS)
    .map(([name, id]) => `<button data-account="${id}">${name}</button>`)
    .join('\n  ')}
</div>
<div id="verify">
  <button id="confirm">Confirm the small deposits</button>
  <button id="known">They are confirmed already</button>
</div>
<button id="break">Break off with an error</button>`,
  script: SCRIPT,
});

/** Plays the firm that links banks: whoever is in front of the page says how it ends. */
export const bankLinking: Service = {
  at: STAND_IN_PATHS.BANK_LINKING,
  routes: [openGet('/session', sessionPage)],
};

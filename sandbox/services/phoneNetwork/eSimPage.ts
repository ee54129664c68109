import { practicePage, reportOutcome } from '../../framework/practicePage.ts';

const SCRIPT = `
  ${reportOutcome}
  on('pass', () =>
    fetch('esims', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ activationCode: query.get('activation-code') }),
    }).then(({ ok }) => report(ok ? { isAdded: true } : { code: 'ACTIVATION_CODE_ERROR' })));
  on('unheard', () => report({ isAdded: true }));
  on('fail', () => report({ code: '2' }));
  on('cancel', () => report({ code: '4' }));
`;

export const eSimPage = practicePage({
  title: 'Add an eSIM',
  body: `
<button id="cancel" aria-label="Don’t add it">×</button>
<main>
  <h1>Add this eSIM to your phone?</h1>
  <p>This is where the phone would ask whether to add the line. For practice, choose how it ends.</p>
</main>
<button id="pass">Add it</button>
<button id="unheard">Add it while the network is slow</button>
<button id="fail">Let the download fail</button>`,
  script: SCRIPT,
});

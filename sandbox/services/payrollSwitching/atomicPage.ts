import { practicePage, reportOutcome } from '../../framework/practicePage.ts';
import { employerButtons, employerScript } from './employers.ts';

const SCRIPT = `
  ${reportOutcome}
  ${employerScript}
  onEmployer(async (employer) => {
    const isSwitched = await switchPay(query.get('token'), employer);
    const interactions = ['Search for a company', 'Choose ' + employer];
    report({ interactions, ...(isSwitched ? { taskId: 'task-1' } : { reason: 'token expired' }) });
  });
  on('cancel', () => report({ interactions: [], reason: 'closed' }));
`;

export const atomicPage = practicePage({
  title: 'Switch your direct deposit',
  body: `
<button id="cancel" aria-label="Cancel">×</button>
<main>
  <h1>Who pays you?</h1>
  <p>This is where the customer would sign in to their employer’s payroll, which then pays to the new account. For practice, choose one.</p>
</main>
${employerButtons}`,
  script: SCRIPT,
});

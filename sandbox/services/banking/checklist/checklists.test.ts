import { afterAll, beforeAll, expect, test } from '@jest/globals';
import type { BankingActivationChecklist } from '@/domain/activationChecklist/endpoints';
import { openSandbox } from '../../../testing/openSandbox.ts';

const PATH = '/zarrow/banking/activation-checklists';
let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test('a step counts once the account shows it done; who leaves the checklist sees no more of it', async () => {
  const { access_token: token } = await sandbox.signIn('checking only');
  const read = async (): Promise<BankingActivationChecklist> =>
    (await sandbox.get(PATH, { token })).body[0];
  const { checklist_id, completed_tasks } = await read();
  const send = (path: string, id: string) =>
    sandbox.post(`${PATH}/${path}`, { checklist_id: id }, { token });

  await sandbox.post(
    '/zarrow/banking/command',
    { command_name: 'CREATE_POCKET', pocket_name: 'Trip', type: 'Saving' },
    { token },
  );
  await send('enroll', checklist_id);
  expect(await read()).toMatchObject({
    completed_tasks: completed_tasks + 1,
    progress_status: 'IN_PROGRESS',
    visible: true,
  });

  expect((await send('dismiss', 'another')).status).toBe(404);
  await send('dismiss', checklist_id);
  expect((await read()).visible).toBe(false);
});

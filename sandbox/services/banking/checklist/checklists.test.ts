import { afterAll, beforeAll, expect, test } from '@jest/globals';
import type { BankingActivationChecklist } from '@/domain/activationChecklist/endpoints';
import { customerWho, openSandbox } from '../../../testing/openSandbox.ts';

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

test('a card that is replaced meanwhile adds no step', async () => {
  sandbox.startAfresh();
  const { access_token: token } = await sandbox.signIn('checking only');
  const countSteps = async () => (await sandbox.get(PATH, { token })).body[0].total_tasks;
  const before = await countSteps();
  const [{ card_id }] = (await sandbox.get('/zarrow/banking/cards', { token })).body;
  const command = { command_name: 'REPLACE_DAMAGED_CARD', card_id };
  expect((await sandbox.post('/zarrow/banking/command', command, { token })).status).toBe(200);
  expect(await countSteps()).toBe(before);
});

const FINISHED = {
  user: { is_direct_deposit_setup_completed: true },
  pockets: [
    { name: 'Trip', type: 'Saving' },
    { name: 'Pay Autosave', type: 'PayAutosave', pay_autosave_settings: { enabled: true } },
  ],
};
const DAY = 86_400_000;

test.each([
  ['in time', 1, [], 25],
  ['in time, and is then put away', 1, ['dismiss'], 25],
  ['too late', 15, [], 0],
  ['after it was left', 1, ['dismiss first'], 0],
])('a checklist that is finished %s', async (_, days, acts, bonus) => {
  sandbox.startAfresh();
  let token = '';
  const pass = async (days: number) => {
    await sandbox.post('/sandbox/clock', { advanceMs: days * DAY });
    token = (await sandbox.signIn('checking only')).access_token;
  };
  const leave = async () => {
    const [{ checklist_id }] = (await sandbox.get(PATH, { token })).body;
    await sandbox.post(`${PATH}/dismiss`, { checklist_id }, { token });
  };
  await pass(0);
  await sandbox.get(PATH, { token });
  const balance = async () =>
    (await sandbox.get('/zarrow/banking/pockets', { token })).body[0].balance;

  await pass(days);
  const before = await balance();
  if (acts.includes('dismiss first')) await leave();
  await sandbox.post('/sandbox/banking', {
    phone: customerWho('checking only').phone,
    ...FINISHED,
  });
  if (acts.includes('dismiss')) await leave();
  await pass(3);
  expect((await balance()) - before).toBeCloseTo(bonus, 2);
});

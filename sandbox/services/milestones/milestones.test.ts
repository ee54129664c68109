import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { openSandbox } from '../../testing/openSandbox.ts';

const PATH = '/halden/milestones/v1';
let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test('a milestone is there to celebrate until that is noted', async () => {
  const { access_token: token } = await sandbox.signIn('checking only');
  const left = async () =>
    (await sandbox.get(`${PATH}?is_celebrated=false`, { token })).body.milestones.length;
  const { body } = await sandbox.get(`${PATH}/GOALS_FIRST_SAVINGS_GOAL`, { token });
  expect(await left()).toBe(1);

  const { milestone_id } = body.milestone;
  const celebrate = (id: string) =>
    sandbox.send('PUT', PATH, { milestone_id: id, is_celebrated: true }, { token });
  expect((await celebrate('unknown')).status).toBe(404);
  await celebrate(milestone_id);
  expect(await left()).toBe(0);
});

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

test('only the first savings goal is celebrated as the first', async () => {
  const { access_token: token } = await sandbox.signIn('everything');
  const { body } = await sandbox.get(`${PATH}/GOALS_FIRST_SAVINGS_GOAL`, { token });
  expect(body.milestone.is_celebrated).toBe(true);
});

test('an answer to a poll is counted with those of others', async () => {
  const { access_token: token } = await sandbox.signIn('collects points');
  const answer = (answer_option_id: string) =>
    sandbox.send(
      'PUT',
      `${PATH}/pollResponse`,
      { community_poll_id: 'poll-spending', answer_option_id },
      { token },
    );
  const { body } = await answer('groceries');
  expect(body.results.map(({ vote_total }: { vote_total: number }) => vote_total)).toEqual([3, 1]);
  expect((await answer('unknown')).status).toBe(404);
});

import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

const INSIGHTS = '/zarrow/creditinsights';
const APPLICATIONS = '/halden/credit-score/v1/applications';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test('nobody’s credit report is asked for before they agree, nor told to others', async () => {
  const { access_token: token } = await sandbox.signIn('checking only');
  const enroll = (accepted_tcs: object[]) =>
    sandbox.post(
      `${INSIGHTS}/command`,
      { command_name: 'ENROLL_CREDIT_INSIGHT', accepted_tcs },
      { token },
    );
  expect((await enroll([])).body.type).toBe('TERMS_NOT_ACCEPTED');
  expect((await enroll([{ name: 'CREDIT_REPORT_AUTHORIZATION', version: 2 }])).status).toBe(200);

  const others = `${INSIGHTS}/v2/credit-score-snapshot/vantu_credit_insights-2125550102`;
  expect((await sandbox.get(others, { token })).status).toBe(404);
});

test('an application is gone on with, and decided once', async () => {
  const { access_token: token } = await sandbox.signIn('wallet only');
  const start = async () =>
    (await sandbox.post(APPLICATIONS, { attribution: {} }, { token })).body.application;
  const { application_id, required_tcs } = await start();
  expect((await start()).application_id).toBe(application_id);

  const path = `${APPLICATIONS}/${application_id}`;
  const submit = (accepted_tcs: object[]) =>
    sandbox.send('PATCH', `${path}/submit`, { accepted_tcs }, { token });
  expect((await submit([])).status).toBe(400);
  expect((await submit(required_tcs)).body.application.state).toBe('APPROVED');
  expect((await sandbox.get(path, { token })).body.application.state).toBe('APPROVED');
  expect(await start()).toMatchObject({ application_id, state: 'APPROVED' });
});

test('a newcomer’s report begins with the first score, and grows by the month without changing its past', async () => {
  sandbox.startAfresh();
  await sandbox.post('/sandbox/clock', { now: '2027-01-31T20:00:00Z' });
  const { phone } = customerWho('checking only');
  await sandbox.post('/sandbox/enrollments', { phone, enrollment: 'vantu_credit_insights' });
  const readReport = async () => {
    const { access_token: token } = await sandbox.signIn('checking only');
    const read = async (path: string) =>
      (await sandbox.get(`${INSIGHTS}${path}/vantu_credit_insights-${phone}`, { token })).body;
    const { scores } = await read('/v3/credit-insight-score-history');
    const { tradelines } = await read('/v2/credit-age-tradeline');
    return { scores, tradelines };
  };
  const first = await readReport();
  expect(first.scores).toMatchObject([{ date: '2027-01-01T00:00:00.000Z', credit_score: 684 }]);

  await sandbox.post('/sandbox/clock', { now: '2027-04-01T20:00:00Z' });
  const later = await readReport();
  expect(later.scores).toHaveLength(4);
  expect(later.scores[0]).toEqual(first.scores[0]);
  expect([first, later].map(({ tradelines }) => tradelines[0].payments_on_time)).toEqual([14, 17]);
});

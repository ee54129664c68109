import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { openSandbox } from '../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

const SERVICE = '/halden/referrals/v1';

test('customers of the same name have links of their own, so that nobody gets another’s points', async () => {
  const campaign = 'campaign_id=referral-campaign-1';
  const codes: string[] = [];
  for (let count = 0; count < 2; count += 1) {
    const { body: user } = await sandbox.post('/test-data/user', { accountType: 'DEBIT_ONLY' });
    const customer = { ...user, phone: user.phone.slice(-10) };
    const token = (await sandbox.signInAs(customer)).access_token;
    const { body } = await sandbox.get(`${SERVICE}/referrer-code?${campaign}`, { token });
    codes.push(body.referral_code);
  }
  expect(new Set(codes).size).toBe(2);
  for (const code of codes) {
    const landing = `${SERVICE}/landing?${campaign}&referral_code=${encodeURIComponent(code)}`;
    expect((await sandbox.get(landing)).status).toBe(200);
  }
});

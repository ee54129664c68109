import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import type { Situation } from '../../customers/Customer.ts';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(() => sandbox.startAfresh());
afterAll(() => sandbox.close());

async function signIn(situation: Situation) {
  const { phone } = customerWho(situation);
  const { access_token: token } = await sandbox.signIn(situation);
  const read = async (path: string) => (await sandbox.get(path, { token })).body;
  const [{ pocket_id, balance }] = await read('/zarrow/banking/pockets');
  const { features } = await read(`/zarrow/banking/users/user-${phone}`);
  return {
    balance,
    withheld: features
      .filter(({ availability }: { availability: { applied_codes: string[] } }) =>
        availability.applied_codes.includes('ACCOUNT_OVERDRAWN'),
      )
      .map(({ feature }: { feature: string }) => feature),
    mailCheck: () =>
      sandbox.post(
        '/zarrow/banking/command',
        { command_name: 'MAIL_A_CHECK', pocket_id, amount: 1 },
        { token },
      ),
    phoneLine: async () => {
      const { wireless_id } = (await sandbox.post('/halden/wireless/v1/accounts', {}, { token }))
        .body;
      return (await read(`/halden/wireless/v1/accounts/${wireless_id}/subscription`)).status;
    },
  };
}

test('money that comes in gives back what the bank withheld, and turns the phone line on again', async () => {
  const who = 'out of money';
  const before = await signIn(who);
  expect(before.withheld).toEqual(expect.arrayContaining(['VANTU_TO_VANTU', 'MAIL_A_CHECK']));
  expect(await before.mailCheck()).toMatchObject({ body: { type: 'ACCOUNT_OVERDRAWN' } });
  expect(await before.phoneLine()).toBe('restricted');

  const gift = { description: 'Gift', category: 'Transfer', trn_code: '1', cents: 300_00 };
  await sandbox.post('/sandbox/banking', { phone: customerWho(who).phone, bookings: [gift] });
  await sandbox.passDays(1);
  const after = await signIn(who);
  expect(after.withheld).toEqual([]);
  expect(await after.phoneLine()).toBe('active');
});

test('a check that comes back takes its money along, also what was spent of it', async () => {
  const who = 'phone plan without money';
  const { phone } = customerWho(who);
  const check = { receiptNumber: '1', cents: 100_00, isReturnedLater: true };
  await sandbox.post('/sandbox/banking', { phone, check });
  await sandbox.passDays(2);
  expect((await signIn(who)).balance).toBe(109.8);
  await sandbox.post('/sandbox/banking', { phone, purchase: { merchant: 'Grovane', amount: 60 } });
  await sandbox.passDays(3);
  const { balance, withheld } = await signIn(who);
  expect(balance).toBe(-50.2);
  expect(withheld).not.toEqual([]);
});

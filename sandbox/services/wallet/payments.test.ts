import { afterAll, beforeAll, expect, test } from '@jest/globals';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { openSandbox } from '../../testing/openSandbox.ts';

const PAYMENTS = '/halden/payments/v1';
const DAY = 24 * 60 * 60 * 1000;
let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test('a register takes its money though nobody asks how it goes, and settles it with its points in a day', async () => {
  let { access_token: token } = await sandbox.signIn('everything');
  const read = async (path: string) => (await sandbox.get(path, { token })).body;
  const pass = async (advanceMs: number) => {
    await sandbox.post('/sandbox/clock', { advanceMs });
    token = (await sandbox.signIn('everything')).access_token;
  };
  const latest = async () =>
    (await read(`${PAYMENTS}/wallet/vantu_wallet-2125550102`)).payments.data[0];
  const points = async () => (await read('/halden/rewards/v1/ledger/summary')).available_balance;
  const before = await points();

  const order = { card_id: 'wallet-card-credit', qr_code: 'GROVANEPAY.1.PS.0417' };
  const { body } = await sandbox.post(`${PAYMENTS}/payment`, order, { token });
  await pass(5000);
  const { session_id } = body.payment;
  expect(await latest()).toMatchObject({ session_id, state: 'PENDING' });
  const bonus = (await points()) - before;

  await pass(DAY);
  expect(await latest()).toMatchObject({ session_id, state: 'SETTLED', total_points: 71 });
  expect(await points()).toBe(before + bonus + 71);
});

const CREDIT_CARDS = '/halden/credit-card/v1/accounts/vantu_credit_card-2125550102/cards';

test('a frozen credit card pays at no register, also where it was frozen on the way', async () => {
  sandbox.startAfresh();
  const { access_token: token } = await sandbox.signIn('everything');
  const order = { card_id: 'wallet-card-credit', qr_code: 'GROVANEPAY.1.PS.0417' };
  const start = () => sandbox.post(`${PAYMENTS}/payment`, order, { token });
  const turn = (act: string) =>
    sandbox.post(`${CREDIT_CARDS}/credit-card-physical/${act}`, {}, { token });

  const { session_id } = (await start()).body.payment;
  expect((await turn('freeze')).status).toBe(200);
  await sandbox.post('/sandbox/clock', { advanceMs: 5000 });
  const { body } = await sandbox.get(`${PAYMENTS}/payment/${session_id}`, { token });
  expect(body.payment.session_status).toBe('REFUSED');
  expect((await start()).status).toBe(422);

  await turn('unfreeze');
  expect((await start()).status).toBe(200);
});

test('a card that takes the place of a lost one pays from the wallet once it is activated', async () => {
  sandbox.startAfresh();
  const { access_token: token } = await sandbox.signIn('everything');
  const account = '/halden/credit-card/v1/accounts/vantu_credit_card-2125550102';
  const readCards = async () =>
    (await sandbox.get('/halden/wallet/v1/cards', { token })).body.cards;
  const readDefault = async () =>
    (await sandbox.get('/halden/wallet/v1/default-card/vantu_wallet-2125550102', { token })).body
      .default_card_id;
  const card_id = 'wallet-card-credit';
  await sandbox.send(
    'PUT',
    '/halden/wallet/v1/default-card/vantu_wallet-2125550102',
    { card_id },
    { token },
  );
  const numbers = new Set();
  for (const lost of ['credit-card-physical', 'credit-card-physical-next']) {
    await sandbox.post(`${account}/cards/${lost}/report-lost`, {}, { token });
    expect(await readCards()).not.toContainEqual(
      expect.objectContaining({ card_id: await readDefault() }),
    );

    const activate = `/vault/credit-card/v1/accounts/mine/cards/${lost}-next/activate-with-cvv`;
    await sandbox.post(activate, { CARD_CVC: '123' }, { token });
    const renewed = (await readCards()).find((card: WalletCard) => card.cc_card_type);
    expect(renewed).toMatchObject({ state: 'ACTIVE' });
    expect(await readDefault()).toBe(renewed.card_id);

    const order = { card_id: renewed.card_id, qr_code: 'GROVANEPAY.1.PS.0417' };
    await sandbox.post(`${PAYMENTS}/payment`, order, { token });
    await sandbox.post('/sandbox/clock', { advanceMs: 5000 });
    const { transactions } = (await sandbox.get(`${account}/transactions`, { token })).body;
    expect(transactions[0].client_display.details).toContainEqual(
      expect.objectContaining({ value: `Card ending in ${renewed.last_4}` }),
    );
    numbers.add(renewed.last_4);
  }
  expect(numbers.size).toBe(2);
});

import { type ChildProcess, spawn } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { runInThisContext } from 'node:vm';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { vantuApi } from '@/core/api/families/vantuApi';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { loginPasswordless, startPhonePasswordless } from '@/core/auth/signInRequests';
import { getSession } from '@/core/session/getSession';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { setSession } from '@/core/session/setSession';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { bankingCardsApi } from '@/domain/banking/bankingCardsApi';
import { bankingLinkedAccountsApi } from '@/domain/banking/bankingLinkedAccountsApi';
import type { BankingDebitCard } from '@/domain/banking/debitCards';
import { createPaymentDesk, type Payment } from '@/domain/transfers/execution/createPaymentDesk';

jest.mock('@/platform/readLaunchArguments', () => ({
  readLaunchArguments: () => ({ wiremockPort: '1' }),
}));
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));
jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/legacyKeychain');
jest.mock('@/platform/device/getDeviceCarrier', () => ({ getDeviceCarrier: async () => '' }));
jest.mock('expo-crypto', () => ({
  getRandomBytes: jest.requireActual('node:crypto').randomBytes,
  randomUUID: jest.requireActual('node:crypto').randomUUID,
}));
// The stand-in counts reads where a back end takes its time, so nobody needs to wait.
jest.mock('@/core/time/timeConstants', () => ({
  ...jest.requireActual('@/core/time/timeConstants'),
  ONE_SEC_IN_MS: 200,
  HALF_SEC_IN_MS: 20,
}));

export const store = createStore();
vantuStore.setStore(store);

let standIn: ChildProcess;
let port: string | undefined;

beforeAll(async () => {
  standIn = spawn('node', ['sandbox/main.ts', '--port', '0'], { stdio: 'pipe' });
  const [greeting] = standIn.stdout ? await once(standIn.stdout, 'data') : [];
  port = /localhost:(\d+)/.exec(String(greeting))?.[1];
  // On a busy machine, the stand-in takes a while to start.
}, 120_000);

afterAll(async () => {
  // Nothing is read any more.
  store.dispatch(customerLeft());
  standIn.kill();
  await once(standIn, 'exit');
});

type Fate = 'heard' | 'refused' | 'carried out without a reply';
let fate: Fate = 'heard';

/** Says what becomes of the commands within a task. */
export async function withFate<Result>(next: Fate, task: () => Promise<Result>) {
  const fateBefore = fate;
  fate = next;
  try {
    return await task();
  } finally {
    fate = fateBefore;
  }
}

/** For what a command rests on, whatever becomes of the command itself. */
export const heard = <Result>(task: () => Promise<Result>) => withFate('heard', task);

/** A customer of the stand-in. */
export type Customer = {
  phone: string;
  userId: string;
  /** What the account has in place of its debit card. */
  cards?: Partial<BankingDebitCard>[];
  /** What the account shows in addition. */
  bookings?: object[];
  /** The last digits of the number on file. */
  taxId?: string;
  /** For whom the back end opens an account just then. */
  accountType?: 'DEBIT_ONLY';
};

/** Signs in to a state of the stand-in that nobody has used. */
export async function signIn(customer: Customer) {
  const { phone, userId, cards, bookings, taxId, accountType } = customer;
  const state = randomUUID();
  // The phone's fetch has no phone under it here; Node's own takes its place.
  const reach: typeof fetch = runInThisContext('fetch');
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const isCommand = request.method !== 'GET';
    if (isCommand && fate === 'refused') return Response.json({}, { status: 400 });
    const reply = await reach(request.url.replace('localhost:1', `localhost:${port}`), {
      method: request.method,
      headers: { ...Object.fromEntries(request.headers), 'x-sandbox-session': state },
      body: isCommand ? await request.text() : undefined,
    });
    if (!isCommand || fate === 'heard') return reply;
    // The second that the app waits before it looks is cut short here, but not what the back end does in it.
    await reach(`http://localhost:${port}/sandbox/clock`, {
      method: 'POST',
      headers: { 'x-sandbox-session': state },
      body: JSON.stringify({ advanceMs: 1000 }),
    });
    throw new TypeError('Failed to fetch');
  };
  if (accountType) {
    const body = JSON.stringify({ accountType });
    const headers = { 'content-type': 'application/json' };
    await fetch('http://localhost:1/test-data/user', { method: 'POST', headers, body });
  }
  if (cards || bookings) {
    const body = JSON.stringify({ phone, cards, bookings });
    await fetch('http://localhost:1/sandbox/banking', { method: 'POST', body });
  }
  if (taxId) {
    const body = JSON.stringify({ phone, profile: { last_four_ssn: taxId } });
    await fetch('http://localhost:1/sandbox/profile', { method: 'POST', body });
  }
  store.dispatch(customerLeft());
  await startPhonePasswordless(phone);
  await setSession(await loginPasswordless({ username: phone, otp: '123456', realm: 'sms' }));
  await loginWithPasscodeAndSetSession({ passcode: '4826' });
  store.dispatch(updateUserId(userId));
  // Home has read these.
  const { getBankingCards } = bankingCardsApi.endpoints;
  const { getBankingLinkedAccounts } = bankingLinkedAccountsApi.endpoints;
  await store.dispatch(getBankingCards.initiate({ userId }));
  await store.dispatch(getBankingLinkedAccounts.initiate({ userId, nameWithoutLastFour: true }));
}

type Sent = { name: string; send: () => Promise<{ error?: unknown }> };

/** What a customer does on one occasion; each command may rest on those before it. */
type Visit = [what: string, customer: Customer, commands: Sent[]];

export type Visits = {
  /** The app looks for these commands where the reply is lost. */
  lookedFor: Visit[];
  /** Payments, whose replies are lost in tests of their own, and what can't be looked for. */
  others?: Visit[];
};

/** A command with its arguments, which may depend on what the one before has left. */
export const command = <Args>(
  {
    name,
    initiate,
  }: { name: string; initiate: (args: Args, options: { track: false }) => unknown },
  args: NoInfer<Args> | (() => Promise<NoInfer<Args>>),
): Sent => ({
  name,
  send: async () => {
    const given = typeof args === 'function' ? await (args as () => Promise<Args>)() : args;
    return store.dispatch(initiate(given, { track: false }) as never);
  },
});

/** As all screens pay. */
export const throughDesk = (payment: Sent, trail: () => Promise<Payment['trail']>): Sent => ({
  name: payment.name,
  async send() {
    return createPaymentDesk(store)
      .pay({
        name: randomUUID(),
        amount: 25,
        payee: 'Somebody',
        check: 'as often as asked',
        trail: await trail(),
        async send() {
          const { error } = await payment.send();
          if (error) throw error;
        },
      })
      .then(
        () => ({}),
        (error) => ({ error }),
      );
  },
});

/** For endpoints that their module keeps to itself. */
export const endpointNamed = (name: string) => {
  const families = [vantuApi, vantuHaldenApi].map(({ endpoints }) => endpoints as object);
  const endpoint = families.find((endpoints) => name in endpoints)?.[name as never];
  return { ...(endpoint as unknown as Parameters<typeof command<object>>[0]), name };
};
export const ask = async <Reply>(name: string, args: object): Promise<Reply> => {
  const request = endpointNamed(name).initiate(args, { track: false });
  return ((await store.dispatch(request as never)) as { data: Reply }).data;
};

/** Takes what was typed to the vault, which the stand-in plays too. */
export const typed = (path: () => Promise<string>, fields: object) => async () => {
  const session = await getSession();
  const reply = await fetch(`http://localhost:1${STAND_IN_PATHS.CARD_VAULT}${await path()}`, {
    method: 'POST',
    headers: {
      authorization: `Bearer ${session?.token.accessToken}`,
      'content-type': 'application/json',
    },
    body: JSON.stringify(fields),
  });
  const answer = await reply.json();
  return { code: reply.status, ...(reply.ok ? { body: answer } : { error: answer }) };
};

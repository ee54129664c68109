import { type ChildProcess, spawn } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { runInThisContext } from 'node:vm';
import { readNow } from '@/core/api/baseQuery/commands';
import { isReplyLost } from '@/core/api/lostReply';
import { loginPasswordless, startPhonePasswordless } from '@/core/auth/signInRequests';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { setSession } from '@/core/session/setSession';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { bankingChecklistApi } from '@/domain/activationChecklist/bankingChecklistApi';
import { bankingCardsApi } from '@/domain/banking/bankingCardsApi';
import { bankingLinkedAccountsApi } from '@/domain/banking/bankingLinkedAccountsApi';
import { cardCommands } from '@/domain/banking/commands/cardCommands';
import { linkedAccountCommands } from '@/domain/banking/commands/linkedAccountCommands';
import { pocketCommands } from '@/domain/banking/commands/pocketCommands';
import type { BankingDebitCard } from '@/domain/banking/debitCards';
import { billPayApi } from '@/domain/billPay/billPayApi';

jest.mock('@/platform/readLaunchArguments', () => ({
  readLaunchArguments: () => ({ wiremockPort: '1' }),
}));
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));
jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/legacyKeychain');
jest.mock('@/platform/device/getDeviceCarrier', () => ({ getDeviceCarrier: async () => '' }));
jest.mock('expo-crypto', () => ({ getRandomBytes: jest.requireActual('node:crypto').randomBytes }));
// The stand-in counts reads where a back end takes its time, so nobody needs to wait.
jest.mock('@/core/time/timeConstants', () => ({
  ...jest.requireActual('@/core/time/timeConstants'),
  ONE_SEC_IN_MS: 200,
  HALF_SEC_IN_MS: 20,
}));

const store = createStore();
vantuStore.setStore(store);

type Sent = { name: string; send: () => Promise<{ error?: unknown }> };

/** A command with its arguments, which may depend on what the one before has left. */
const command = <Args>(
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

const { getBankingCards } = bankingCardsApi.endpoints;
const { getBankingLinkedAccounts } = bankingLinkedAccountsApi.endpoints;

/** A customer of the stand-in. */
type Customer = {
  phone: string;
  userId: string;
  /** What the account has in place of its debit card. */
  cards?: Partial<BankingDebitCard>[];
};

const CARLOS = { phone: '+12125550101', userId: 'user-2125550101' };
const EVELYN = { phone: '+12125550102', userId: 'user-2125550102' };
const OMAR = { phone: '+12125550103', userId: 'user-2125550103' };
const CARLOS_WITH_TEMPORARY_CARD = { ...CARLOS, cards: [{ is_temporary: true }] };

const mailing_address = {
  address1: '218 Maple Street',
  address2: '',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};
const cards = cardCommands.endpoints;
const card = { card_id: `card-${EVELYN.phone}` };
const cardOnItsWay = { card_id: `next-card-${OMAR.phone}` };

const pockets = pocketCommands.endpoints;
const pocket = (name: string) => ({ pocket_id: `pocket-${name}-${EVELYN.userId}` });
const icon = { icon: 'Car', color: 'colorC' };

const outside = linkedAccountCommands.endpoints;
const bank = (lastFour: string) => async () => {
  const args = { userId: EVELYN.userId, nameWithoutLastFour: true };
  const accounts = await readNow(store, getBankingLinkedAccounts, args);
  const account = accounts.find((one) => one.account_number_last_four === lastFour);
  return { linked_account_id: account?.linked_account_id ?? '' };
};

const biller = { name: 'Ozark Gas', account_number: 'G-1', phone_number: '+14795550170' };
const waterBiller = { ...biller, biller_id: 'springdale-water' };
const checklist = { user_id: CARLOS.userId, checklist_id: `checklist-${CARLOS.userId}` };

/**
 * What customers do, one after the other. Payments aren't here, which have tests of their own, nor what
 * changes nothing that could be looked at.
 */
const VISITS: [what: string, customer: Customer, commands: Sent[]][] = [
  [
    'a debit card',
    EVELYN,
    [
      command(cards.bankingCommandFreezeCard, card),
      command(cards.bankingCommandUnfreezeCard, card),
      command(cards.bankingCommandReplaceDamagedCard, card),
      command(cards.bankingCommandReplaceStolenCard, card),
      command(pockets.bankingCommandTerminatePocketVirtualCard, {
        pocket_virtual_card_id: `virtual-card-${EVELYN.userId}`,
      }),
      command(cards.bankingCommandUpgradeToBuilderCard, { mailing_address, autopay_enabled: true }),
    ],
  ],
  [
    'a new debit card',
    OMAR,
    [
      command(cards.bankingCommandReplaceMissingCard, cardOnItsWay),
      command(cards.bankingCommandActivateCard, { last_four: '8206', expiration_date: '09/29' }),
    ],
  ],
  [
    'a card for a temporary one',
    CARLOS_WITH_TEMPORARY_CARD,
    [command(cards.bankingCommandOrderPermanentCard, { mailing_address })],
  ],
  [
    'savings',
    EVELYN,
    [
      command(pockets.bankingCommandCreatePocket, {
        pocket_name: 'Car',
        type: 'Saving',
        pocket_icon_config: icon,
      }),
      command(pockets.bankingCommandSetFirstPocketGoal, { ...pocket('car'), goal_amount: 900 }),
      command(pockets.bankingCommandUpdatePocketGoal, { ...pocket('car'), goal_amount: 0 }),
      command(pockets.bankingCommandRenamePocket, {
        ...pocket('car'),
        pocket_name: 'Old car',
        pocket_icon_config: icon,
      }),
      command(pockets.bankingCommandDeletePocket, pocket('car')),
      command(pockets.bankingCommandRemovePocketMember, {
        ...pocket('shared-savings'),
        member_user_id: EVELYN.userId,
      }),
      command(pockets.bankingCommandRenameLoan, {
        pocket_id: `loan-trailhead-cycles-${EVELYN.userId}`,
        pocket_name: 'Bicycle',
      }),
    ],
  ],
  [
    'saving by itself, and what covers purchases',
    EVELYN,
    [
      command(pockets.bankingCommandDisablePayAutosavePocket, pocket('pay-autosave')),
      command(pockets.bankingCommandEnablePayAutosavePocket, pocket('pay-autosave')),
      command(pockets.bankingCommandSetUpPayAutosave, { amount_type: 'PERCENTAGE', amount: 5 }),
      command(pockets.bankingCommandDisableCardAutoSave, pocket('savings')),
      command(pockets.bankingCommandEnableCardAutoSave, pocket('savings')),
      command(pockets.bankingCommandEnableCardOverdraft, pocket('checking')),
      command(pockets.bankingCommandDisableCardOverdraft, pocket('checking')),
      command(pockets.bankingCommandEnableCardSavingsBackUp, { user_id: EVELYN.userId }),
      command(pockets.bankingCommandDisableCardSavingsBackUp, { user_id: EVELYN.userId }),
    ],
  ],
  [
    'accounts and cards outside',
    EVELYN,
    [
      command(outside.bankingCommandLinkPlaidAccount, {
        plaid_account_id: 'Harbor Bank:1234:checking',
        plaid_public_token: 'token',
      }),
      command(outside.bankingCommandVerifyPlaidSameDayDeposit, bank('3305')),
      command(outside.bankingCommandUnlinkLinkedAccount, bank('1234')),
      command(outside.bankingCommandRemoveWalletDevice, { device_id: 'wallet-device-dunmore' }),
    ],
  ],
  [
    'billers',
    EVELYN,
    [
      command(billPayApi.endpoints.billPayCommandAddBiller, biller),
      command(billPayApi.endpoints.billPayCommandUpdateBiller, waterBiller),
      command(billPayApi.endpoints.billPayCommandRemoveBiller, waterBiller),
    ],
  ],
  [
    'the checklist',
    CARLOS,
    [
      command(bankingChecklistApi.endpoints.enrollIntoChecklist, checklist),
      command(bankingChecklistApi.endpoints.dismissChecklist, checklist),
    ],
  ],
];

let standIn: ChildProcess;
let port: string | undefined;

beforeAll(async () => {
  standIn = spawn('node', ['sandbox/main.ts', '--port', '0'], { stdio: 'pipe' });
  const [greeting] = standIn.stdout ? await once(standIn.stdout, 'data') : [];
  port = /localhost:(\d+)/.exec(String(greeting))?.[1];
});

afterAll(async () => {
  standIn.kill();
  await once(standIn, 'exit');
});

/** What becomes of the next command. */
let fate: 'heard' | 'refused' | 'carried out without a reply' = 'heard';

/** Signs in to a state of the stand-in that nobody has used. */
async function signIn({ phone, userId, cards }: Customer) {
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
    if (isCommand && fate !== 'heard') throw new TypeError('Failed to fetch');
    return reply;
  };
  if (cards) {
    const body = JSON.stringify({ phone, cards });
    await fetch('http://localhost:1/sandbox/banking', { method: 'POST', body });
  }
  store.dispatch(customerLeft());
  await startPhonePasswordless(phone);
  await setSession(await loginPasswordless({ username: phone, otp: '123456', realm: 'sms' }));
  await loginWithPasscodeAndSetSession({ passcode: '4826' });
  store.dispatch(updateUserId(userId));
  // Home has read these.
  await store.dispatch(getBankingCards.initiate({ userId }));
  await store.dispatch(getBankingLinkedAccounts.initiate({ userId, nameWithoutLastFour: true }));
}

test.each(VISITS)('%s', async (_, customer, commands) => {
  await signIn(customer);
  for (const { name, send } of commands) {
    fate = 'refused';
    const refusal = await send();
    fate = 'carried out without a reply';
    const { error } = await send();
    fate = 'heard';
    expect({ name, isRefused: refusal.error && !isReplyLost(refusal.error), error }).toEqual({
      name,
      isRefused: true,
      error: undefined,
    });
  }
});

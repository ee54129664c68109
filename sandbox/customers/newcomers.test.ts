import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { decodeJwt } from 'jose';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { KELVRA_USER_ID_JWT_KEY, USER_LEGACY_ENROLLMENTS } from '../../src/core/session/claims.ts';
import type { ChecklistTask } from '../../src/domain/activationChecklist/endpoints.ts';
import { customerWho, openSandbox } from '../testing/openSandbox.ts';
import type { Situation } from './Customer.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;
let idToken: string | undefined;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());
beforeEach(() => sandbox.startAfresh());

const PERSON = {
  first_name: 'Nadia',
  last_name: 'Newman',
  email: 'nadia.newman@example.com',
  dob: '1990-01-31',
  ssn: '123454321',
};
const HOME = {
  address1: '1 Elm St',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};

async function ask(method: string, path: string, body?: object) {
  const reply = await sandbox.send(method, path, body, { token });
  if (reply.status < 400) return reply.body;
  throw new Error(`${method} ${path}: ${reply.status} ${JSON.stringify(reply.body)}`);
}
const post = (path: string, body: object = {}) => ask('POST', path, body);
const send = (service: string, command_name: string, body: object = {}) =>
  post(`/zarrow/${service}/command`, { command_name, ...body });

/** Signs the newcomer in, as often as it takes new tokens to tell of an account. */
async function signIn(times = 1) {
  const newcomer = { ...customerWho('new'), passcode: '7391' };
  for (let count = 0; count < times; count += 1) {
    ({ access_token: token, id_token: idToken } = await sandbox.signInAs(newcomer));
  }
}

async function signUp() {
  await signIn();
  await send('authentication', 'CREATE_USER');
  await signIn(2);
}

async function verifyEmail() {
  const { email } = PERSON;
  const { code: otp } = customerWho('new');
  await send('authentication', 'START_EMAIL_OWNERSHIP', { email });
  const proof = await send('authentication', 'VERIFY_EMAIL_OWNERSHIP', { email, otp });
  await send('authentication', 'UPDATE_EMAIL', proof);
  const { [KELVRA_USER_ID_JWT_KEY]: userId } = decodeJwt<Record<string, string>>(token);
  await ask('GET', `/zarrow/authentication/users/${userId}`);
  await ask('GET', `/zarrow/authentication/users/${userId}`);
}

const giveTaxId = () => ask('PATCH', '/zarrow/profile/user/onboarding/ssn', PERSON);

async function giveDetails() {
  const tell = (what: string, body: object) => ask('PATCH', `/zarrow/profile/user/${what}`, body);
  await tell('onboarding/name', PERSON);
  await tell('onboarding/email', PERSON);
  await tell('onboarding/dob', PERSON);
  await tell('open/home-address', HOME);
}

async function apply(product_intent: EnrollmentKey, mail = HOME, referrer_details?: object) {
  const start = { product_intent, referrer_details };
  const { application_id } = await send('onboarding', 'START_APPLICATION', start);
  const application = `/zarrow/onboarding/applications/${application_id}`;
  const [{ person_id, tcs_required }] = (await ask('GET', application)).people;
  const of = { application_id, person_id };
  await send('onboarding', 'UPDATE_PERSON_NAME', { ...of, ...PERSON });
  await send('onboarding', 'UPDATE_PERSON_EMAIL', { ...of, ...PERSON });
  await send('onboarding', 'UPDATE_PERSON_SSN', { ...of, ...PERSON });
  await send('onboarding', 'UPDATE_PERSON_DOB', { ...of, ...PERSON });
  await send('onboarding', 'UPDATE_HOME_ADDRESS', { ...of, ...HOME });
  await send('onboarding', 'UPDATE_MAILING_ADDRESS', { ...of, ...mail });
  await ask('GET', application);
  await ask('GET', application);
  for (const document of tcs_required) {
    await send('onboarding', 'ACCEPT_TERMS_AND_CONDITIONS', document);
  }
  await send('onboarding', 'SUBMIT_APPLICATION', { ...of, tcs: tcs_required });
  await signIn(5);
}

const openChecking = () => apply('vantu_banking');

async function receiveGift() {
  const { phone } = customerWho('new');
  const gift = { description: 'Gift', category: 'Transfer', trn_code: '1', cents: 100_00 };
  await sandbox.post('/sandbox/banking', { phone, bookings: [gift] });
}

/** What a customer does in the app for each product's account. */
const SIGN_UPS: Partial<Record<EnrollmentKey, () => Promise<unknown>>> = {
  vantu_banking: openChecking,
  async vantu_credit_builder() {
    await apply('vantu_credit_builder');
    const latest = '/zarrow/onboarding/credit-builder-applications/latest';
    // The application shows a little later.
    await sandbox.get(latest, { token });
    await ask('GET', latest);
    const { credit_builder_id, offer, tcs_required } = await ask('GET', latest);
    const { linked_account } = await send('onboarding', 'CB_LINK_PLAID_ACCOUNT', {
      plaid_account_id: 'Harbor Bank:4410:checking',
    });
    const { linked_account_id } = linked_account;
    const names = [...tcs_required, { name: 'LOAN_AUTO_PAY_AGREEMENT_HTML' }];
    await send('onboarding', 'CB_ACCEPT', {
      credit_builder_id,
      offer,
      selected_payment: {
        details: { type: 'BANKING_PLAID_LINKED_ACCOUNT_AGGREGATE', linked_account_id },
        autopay_enabled: true,
      },
      tcs: Object.fromEntries(names.map(({ name }) => [name, true])),
    });
  },
  async vantu_wallet() {
    const { application_id } = await send('onboarding', 'CREATE_TAMLO_GROVANE_ANONYMOUS_REFERRAL', {
      grovane_auth_code: 'visit',
    });
    await giveDetails();
    await send('onboarding', 'SUBMIT_TAMLO_APPLY', { application_id });
  },
  async vantu_credit_insights() {
    const applications = '/halden/credit-score/v1/applications';
    await giveDetails();
    await giveTaxId();
    const { application } = await post(applications, { attribution: {} });
    const accepted = { accepted_tcs: application.required_tcs };
    await ask('PATCH', `${applications}/${application.application_id}/submit`, accepted);
  },
  async vantu_credit_card() {
    const applications = '/halden/credit-card/v1/applications';
    await giveDetails();
    await giveTaxId();
    const { application } = await post(applications, { application_flow: 'DIRECT_APPLY' });
    const device = { device_fingerprint: 'device' };
    await post(`${applications}/${application.application_id}/submit`, device);
  },
  async vantu_partner_pos_loan() {
    const loan = '/posloan/v1/applications/loan-450';
    await post(`/halden${loan}/start`, { id_token: idToken });
    const applicant = { ...PERSON, address: HOME };
    await ask('PATCH', `/halden${loan}/submit`, { applicant });
    await ask('PUT', `/halden${loan}/selected-offer`, { offer_id: 'offer-three' });
    const payment_method = await post(`/vault${loan}/card`, { CARD_NUMBER: '4242424242424242' });
    await post(`/halden${loan}/accept`, { payment_method, autopay_enabled: true });
  },
  async vantu_crypto() {
    await openChecking();
    await verifyEmail();
    const applications = '/halden/crypto/v1/applications';
    const { application_id, accepted_tcs } = await post(applications);
    const { version } = accepted_tcs.zero_hash_tcs;
    const tcs = { accepted_tcs: { zero_hash_tcs: { version, accepted_at: '2026-01-01' } } };
    const path = `${applications}/${application_id}`;
    await post(`${path}/agreements`, { application_id, tcs });
    await post(`${path}/submission`, { application_id });
    await ask('GET', path);
    await ask('GET', path);
  },
  async vantu_invest() {
    await openChecking();
    const applications = '/halden/invest/v1/applications';
    const { application } = await post(applications);
    const path = `${applications}/${application.application_id}`;
    await ask('PATCH', path, {
      regulatory_status: 'NONE',
      employment_status: 'EMPLOYED',
      yearly_income: '25000',
      networth: '25000',
      employer_address: { ...HOME, address2: 'Suite 2' },
    });
    await ask('PATCH', `${path}/submit`, { accepted_tcs: application.tcs });
    await ask('GET', path);
    await ask('GET', path);
  },
  async vantu_cash_advance() {
    await openChecking();
    await post('/halden/cash-advance/v1/opt-in');
  },
  async tamlo_wireless() {
    await openChecking();
    await receiveGift();
    const { wireless_id } = await post('/halden/wireless/v1/accounts');
    const subscription = `/halden/wireless/v1/accounts/${wireless_id}/subscription`;
    await post(subscription);
    await ask('GET', subscription);
    await ask('GET', subscription);
  },
};

const CUSTOMER = [
  '/zarrow/profile/user',
  '/zarrow/profile/user/limited',
  '/zarrow/authentication/users/:userId',
];
/** What comes later: what customers tell or choose where it is asked for, and the first bill of a card. */
const LATER = [
  'annual_income_dollars',
  'last_four_ssn',
  'preferred_name',
  'sim_installed_at',
  'statement',
  'username',
];

/** What the app reads of each account, and whose is the one to compare with. */
const READS: [EnrollmentKey, Situation, string[]][] = [
  [
    'vantu_banking',
    'checking only',
    [
      '/zarrow/banking/pockets',
      '/zarrow/banking/cards',
      '/zarrow/banking/users/:userId',
      '/zarrow/banking/users/:userId/features',
      '/zarrow/banking/users/:userId/plus-status',
      '/zarrow/banking/users/:userId/physical-card',
      '/zarrow/banking/activation-checklists',
      '/zarrow/onboarding/who-am-i',
      '/halden/wallet/v1/cards/wallet-card-debit',
    ],
  ],
  ['vantu_wallet', 'wallet only', []],
  [
    'vantu_credit_builder',
    'credit builder at risk',
    ['/zarrow/banking/pockets', '/zarrow/banking/cards', '/zarrow/banking/credit-builder-pockets'],
  ],
  [
    'vantu_credit_insights',
    'identity on file',
    [
      '/zarrow/creditinsights/credit-score/:account',
      '/zarrow/creditinsights/v2/credit-score-snapshot/:account',
    ],
  ],
  [
    'vantu_credit_card',
    'everything',
    [
      '/halden/credit-card/v1/accounts/:account',
      '/halden/credit-card/v1/accounts/:account/cards',
      '/halden/wallet/v1/cards/wallet-card-credit',
    ],
  ],
  [
    'vantu_partner_pos_loan',
    'everything',
    [
      '/halden/posloan/v1/accounts/:account/summary',
      '/halden/posloan/v1/accounts/:account/loans',
      '/halden/posloan/v1/accounts/:account/loans/loan.1',
    ],
  ],
  [
    'vantu_invest',
    'invests',
    ['/halden/invest/v1/accounts/:account', '/halden/invest/v1/accounts/users'],
  ],
  ['vantu_crypto', 'trades crypto', []],
  ['vantu_cash_advance', 'everything', ['/halden/cash-advance/v1/accounts/:account']],
  [
    'tamlo_wireless',
    'has a phone plan',
    [
      '/halden/wireless/v1/accounts/:account/subscription',
      '/halden/wireless/v1/accounts/:account/payments',
    ],
  ],
];

async function readAll(paths: string[], product: EnrollmentKey) {
  const claims = decodeJwt<Record<string, string>>(token);
  const userId = claims[KELVRA_USER_ID_JWT_KEY] ?? '';
  const [account] = [JSON.parse(claims[USER_LEGACY_ENROLLMENTS] ?? '{}')[product]].flat();
  expect(account).toMatchObject({ display_status: 'ON' });
  const replies = paths.map(async (path) => {
    const own = path.replace(':userId', userId).replace(':account', account.id);
    return [path, await ask('GET', own)];
  });
  return Object.fromEntries(await Promise.all(replies));
}

/** Every field that the one has and the other lacks; of lists, the first entry counts. */
function missingIn(own: unknown, other: unknown, at = ''): string[] {
  // What is left out may be false.
  if (other === undefined || other === null || other === true) return [];
  if (own === undefined || own === null) return [at];
  if (typeof other !== 'object') return [];
  const fields = Array.isArray(other) ? Object.entries(other).slice(0, 1) : Object.entries(other);
  return fields
    .filter(([name]) => !LATER.includes(name))
    .flatMap(([name, value]) =>
      missingIn((own as Record<string, unknown>)[name], value, `${at} ${name}`.trim()),
    );
}

test.each(READS)('who signs up for %s has all that "%s" has', async (product, holder, reads) => {
  await signUp();
  await SIGN_UPS[product]?.();
  await signIn(5);
  const own = await readAll([...CUSTOMER, ...reads], product);
  token = (await sandbox.signIn(holder)).access_token;
  const others = await readAll([...CUSTOMER, ...reads], product);
  expect(missingIn(own, others)).toEqual([]);
});

const enterNewPasscode = async () => {
  const { status, decision_id } = await send('authentication', 'START_PASSCODE_RESET');
  if (status !== 'LAST_FOUR_TIN') return [status];
  const answer = { decision_id, type: status, last4_tin: PERSON.ssn.slice(-4) };
  return [status, (await send('authentication', 'SUBMIT_PASSCODE_RESET_STEP_UP', answer)).status];
};

test.each<[EnrollmentKey, string[]]>([
  ['vantu_banking', ['LAST_FOUR_TIN', 'SET_PASSCODE']],
  ['vantu_credit_insights', ['LAST_FOUR_TIN', 'SET_PASSCODE']],
  ['vantu_credit_card', ['LAST_FOUR_TIN', 'SET_PASSCODE']],
  ['vantu_partner_pos_loan', ['LAST_FOUR_TIN', 'SET_PASSCODE']],
  // Nobody asks for a tax id there.
  ['vantu_wallet', ['IDENTITY_VERIFICATION']],
])('who signed up for %s gets a new passcode by what they gave', async (product, steps) => {
  await signUp();
  await SIGN_UPS[product]?.();
  await signIn(5);
  expect(await enterNewPasscode()).toEqual(steps);
});

const POST_BOX = { ...HOME, address1: 'PO Box 12' };

test.each([
  ['goes along with who has it sent home', HOME, undefined],
  ['stays with another address', POST_BOX, POST_BOX],
])('after a move mail %s', async (_, given, expected) => {
  await signUp();
  await apply('vantu_banking', given);
  const home_address = { ...HOME, address1: '9 Oak St' };
  await ask('PATCH', '/zarrow/profile/user/open/home-address', home_address);
  const profile = await ask('GET', '/zarrow/profile/user');
  expect(profile).toMatchObject({ home_address });
  expect(profile.mailing_address).toEqual(expected);
});

test('the debit card comes into a wallet that was there first', async () => {
  const readCards = async () => (await ask('GET', '/halden/wallet/v1/cards')).cards ?? [];
  await signUp();
  await SIGN_UPS.vantu_wallet?.();
  await signIn(3);
  expect([await readCards(), await ask('GET', '/zarrow/banking/cards')]).toEqual([[], []]);
  await openChecking();
  const [{ last_four }] = await ask('GET', '/zarrow/banking/cards');
  expect(await readCards()).toMatchObject([{ last_4: last_four, state: 'ACTIVE' }]);
});

test('the first card pays by phone until it has come by mail, and is then activated', async () => {
  await signUp();
  await openChecking();
  const readCard = async () => (await ask('GET', '/zarrow/banking/cards'))[0];
  const isStepDone = async () => {
    const [{ tasks }] = await ask('GET', '/zarrow/banking/activation-checklists');
    return tasks.find((task: ChecklistTask) => task.client_key === 'activate-card')?.is_completed;
  };
  expect(await readCard()).toMatchObject({ state: 'UNACTIVATED', shipment: { status: 'ORDERED' } });
  expect(await isStepDone()).toBe(false);
  await receiveGift();
  const { phone } = customerWho('new');
  const purchase = { merchant: 'Luma Coffee', amount: 6 };
  expect((await sandbox.post('/sandbox/banking', { phone, purchase })).status).toBe(200);

  await sandbox.post('/sandbox/clock', { advanceMs: 8 * 24 * 60 * 60 * 1000 });
  await signIn();
  const { last_four, shipment } = await readCard();
  expect(shipment).toEqual({ status: 'ARRIVED' });
  await send('banking', 'ACTIVATE_CARD', { last_four, expiration_date: '09/29' });
  await readCard();
  await readCard();
  expect(await readCard()).toMatchObject({ state: 'ACTIVE' });
  expect(await isStepDone()).toBe(true);
});

test('a first card that came damaged is closed once the next one is activated', async () => {
  await signUp();
  await openChecking();
  const readCards = () => ask('GET', '/zarrow/banking/cards');
  const [{ card_id }] = await readCards();
  await send('banking', 'REPLACE_DAMAGED_CARD', { card_id });
  const [, { last_four }] = await readCards();
  await send('banking', 'ACTIVATE_CARD', { last_four, expiration_date: '09/29' });
  await readCards();
  await readCards();
  expect(await readCards()).toMatchObject([{ state: 'TERMINATED' }, { state: 'ACTIVE' }]);
});

const DAY = 86_400_000;
const pass = async (days: number) => {
  await sandbox.post('/sandbox/clock', { advanceMs: days * DAY });
  await signIn();
};

test.each([
  ['when the checklist was over', 16, 9],
  ['meanwhile, and ends it in its last hours', 3.2, 13.9],
])(
  'who reports the first card as lost %s has time for it again',
  async (_, lostAfter, doneAfter) => {
    await signUp();
    await openChecking();
    const readChecklist = async () =>
      (await ask('GET', '/zarrow/banking/activation-checklists'))[0];
    await readChecklist();
    await pass(lostAfter);
    const [{ card_id }] = await ask('GET', '/zarrow/banking/cards');
    await send('banking', 'REPLACE_MISSING_CARD', { card_id });
    expect((await readChecklist()).expire_in_days).toBe(14);

    await pass(doneAfter);
    const { last_four } = (await ask('GET', '/zarrow/banking/cards'))[1];
    await send('banking', 'ACTIVATE_CARD', { last_four, expiration_date: '09/29' });
    await sandbox.post('/sandbox/banking', {
      phone: customerWho('new').phone,
      user: { is_direct_deposit_setup_completed: true },
      pockets: [
        { name: 'Trip', type: 'Saving' },
        { name: 'Pay Autosave', type: 'PayAutosave', pay_autosave_settings: { enabled: true } },
      ],
      bookings: [{ description: 'Card', category: 'Transfer', trn_code: '110', cents: 100_00 }],
    });
    await sandbox.post('/sandbox/banking', {
      phone: customerWho('new').phone,
      purchase: { merchant: 'Luma Coffee', amount: 4 },
    });
    await pass(1);
    expect((await ask('GET', '/zarrow/banking/pockets'))[0].balance).toBe(121);
  },
);

test.each([
  ['a large paycheck', 500, 1, 2500],
  ['a second one, which brings no more', 500, 2, 2500],
  ['a small one', 499, 1, 0],
])('an invitation is worth points to both after %s', async (_, amount, times, points) => {
  const referrer = 'checking only';
  const readPoints = async () =>
    (await ask('GET', '/halden/rewards/v1/ledger/summary')).available_balance;
  token = (await sandbox.signIn(referrer)).access_token;
  const { features } = await ask(
    'GET',
    `/zarrow/banking/users/user-${customerWho(referrer).phone}`,
  );
  expect(features).toContainEqual(expect.objectContaining({ feature: 'REFER_A_FRIEND_V2' }));
  const [{ campaign_id }] = (await ask('GET', '/halden/rewards/v1/campaigns')).promo_tiles;
  await post('/halden/referrals/v1/invitations', {
    name: 'Nadia',
    phone_numbers: [`+1${customerWho('new').phone}`],
    current_active_campaign_id: campaign_id,
  });

  const codes = `/halden/referrals/v1/referrer-code?campaign_id=${campaign_id}`;
  const { referral_code } = await ask('GET', codes);

  await signUp();
  await apply('vantu_banking', HOME, { referral_code, campaign_id });
  const [{ account_number: psnNumber }] = await ask('GET', '/zarrow/banking/pockets');
  for (let time = 0; time < times; time += 1) {
    await sandbox.post('/test-data/finxact/rpc/ach', { psnNumber, institution: 'Grovane', amount });
  }
  expect(await readPoints()).toBe(points);

  token = (await sandbox.signIn(referrer)).access_token;
  expect(await readPoints()).toBe(points);
  const progress = points ? { points_earned: points } : { rewards_status: 'JOINED' };
  const search = { current_active_campaign_id: campaign_id };
  const { invited } = await post('/halden/referrals/v1/invitations/search', search);
  expect(invited).toMatchObject([{ name: 'Nadia', ...progress }]);
});

test('the wallet’s bonus greets who has just opened one, and not who has paid with it for weeks', async () => {
  const readBonus = async () => (await ask('GET', '/halden/rewards/v1/campaigns')).welcome_bonus;
  await signUp();
  expect(await readBonus()).toEqual([]);
  await SIGN_UPS.vantu_wallet?.();
  await signIn(3);
  expect(await readBonus()).toMatchObject([{ title: 'Earn 500 points' }]);
  token = (await sandbox.signIn('wallet only')).access_token;
  expect(await readBonus()).toEqual([]);
});

test('who sets up paying people has a user name of their own from then on', async () => {
  const read = async () => (await ask('GET', '/zarrow/banking/users/user-2125550100')).username;
  await signUp();
  await openChecking();
  expect(await read()).toBeUndefined();
  await send('banking', 'VANTU_TO_VANTU_COMPLETE_ONBOARDING');
  expect(await read()).toBe('nadia100');
});

test.each<[EnrollmentKey, string]>([
  ['vantu_crypto', '/halden/crypto/v1/applications'],
  ['vantu_invest', '/halden/invest/v1/applications'],
])('who closed their account of %s applies for another', async (enrollment, applications) => {
  await signUp();
  await SIGN_UPS[enrollment]?.();
  await signIn(3);
  const { phone } = customerWho('new');
  await sandbox.post('/sandbox/enrollments', { phone, enrollment, isLeft: true });
  const begun = await post(applications);
  expect((begun.application ?? begun).state).toBe('STARTED');
});

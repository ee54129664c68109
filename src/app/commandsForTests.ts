import { type ChildProcess, spawn } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { runInThisContext } from 'node:vm';
import { readMember } from '@/core/api/apiErrorPredicates';
import { readNow } from '@/core/api/baseQuery/commands';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { vantuApi } from '@/core/api/families/vantuApi';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { loginPasswordless, startPhonePasswordless } from '@/core/auth/signInRequests';
import { commsCommandsApi } from '@/core/comms/commsCommandsApi';
import {
  selectActiveCashAdvanceAccountIdFromEnrollment,
  selectCreditCardEnrollmentId,
  selectCryptoEnrollmentId,
  selectLoansAccountId,
} from '@/core/enrollments/enrollmentIdSelectors';
import { injectedMilestonesApi } from '@/core/milestones/milestonesApi';
import { profileMutations } from '@/core/profile/profileMutations';
import { getSession } from '@/core/session/getSession';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { setSession } from '@/core/session/setSession';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { bankingChecklistApi } from '@/domain/activationChecklist/bankingChecklistApi';
import { authUserCommands } from '@/domain/authUser/authUserCommands';
import { bankingApi } from '@/domain/banking/bankingApi';
import { bankingCardsApi } from '@/domain/banking/bankingCardsApi';
import { bankingLinkedAccountsApi } from '@/domain/banking/bankingLinkedAccountsApi';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import { bankingWalletDevicesApi } from '@/domain/banking/bankingWalletDevicesApi';
import { cardCommands } from '@/domain/banking/commands/cardCommands';
import { checkDepositCommands } from '@/domain/banking/commands/checkDepositCommands';
import { linkedAccountCommands } from '@/domain/banking/commands/linkedAccountCommands';
import { mailedCheckCommands } from '@/domain/banking/commands/mailedCheckCommands';
import { pocketCommands } from '@/domain/banking/commands/pocketCommands';
import { transferCommands } from '@/domain/banking/commands/transferCommands';
import { typedCardCommands } from '@/domain/banking/commands/typedCardCommands';
import { verificationCommands } from '@/domain/banking/commands/verificationCommands';
import type { BankingDebitCard } from '@/domain/banking/debitCards';
import { latestTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import { billPayApi } from '@/domain/billPay/billPayApi';
import { cashAdvanceApi } from '@/domain/cashAdvance/cashAdvanceApi';
import { creditBuilderCommands } from '@/domain/creditBuilder/creditBuilderCommands';
import { convertSelectedPaymentToDetails } from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import {
  creditBuilderApplicationCommands,
  readCreditBuilderApplication,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import type {
  CreditBuilderApplication,
  CreditBuilderOffer,
} from '@/domain/creditBuilder/onboarding/endpoints';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import { cryptoApplicationsApi } from '@/domain/crypto/cryptoApplicationsApi';
import { cryptoOrdersApi } from '@/domain/crypto/cryptoOrdersApi';
import type {
  DisputableTransactionsReply,
  DisputeQuestionnaireReply,
} from '@/domain/disputes/endpoints';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { financialDevicesApi } from '@/domain/financialDevices/financialDevicesApi';
import { globalTransferApi } from '@/domain/globalTransfer/globalTransferApi';
import { investAccountApi } from '@/domain/invest/investAccountApi';
import { investApplicationApi } from '@/domain/invest/investApplicationApi';
import { investOrdersApi } from '@/domain/invest/investOrdersApi';
import '@/domain/creditInsights/enrollCreditInsights';
import '@/domain/disputes/disputesApi';
import '@/domain/invest/investApi';
import { AmountType, PaymentSourceType, ScheduleType } from '@/domain/loans/endpoints';
import { loanAutopayCommands } from '@/domain/loans/loanAutopayCommands';
import { injectedPayLaterHaldenApi } from '@/domain/payLater/loanPaymentsApi';
import { campaignCommands } from '@/domain/points/campaignCommands';
import { pointsLedgerApi } from '@/domain/points/pointsLedgerApi';
import { getInAppLoan, inAppLoanCommands } from '@/domain/posLoan/inApp/inAppLoanApi';
import { posLoanApplicationApi } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanCommandsApi } from '@/domain/posLoan/posLoanCommandsApi';
import { offerCommands } from '@/domain/rewards/offerCommands';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '@/domain/transactions/trnCodes';
import type { PosLoanFinancialDevice } from '@/domain/transfers/accounts/posLoanFinancialDevice';
import { createPaymentDesk, type Payment } from '@/domain/transfers/execution/createPaymentDesk';
import type { SendReply } from '@/domain/vantuToVantu/endpoints';
import { onboardingCommands } from '@/domain/vantuToVantu/onboardingCommands';
import { sendApi } from '@/domain/vantuToVantu/sendApi';
import { haldenPaymentsApi } from '@/domain/wallet/haldenPaymentsApi';
import { haldenWalletApi } from '@/domain/wallet/haldenWalletApi';
import { haldenWirelessApi } from '@/domain/wireless/wirelessApi';
import { transactionCommands } from '@/modules/transactions/details/transactionCommands';

// With this port the app's addresses begin with `localhost:1`. That is a mark for the fetch in
// `signIn`, which swaps it for the port the child process got; the number isn't known yet when the
// modules load.
jest.mock('@/platform/readLaunchArguments', () => ({
  readLaunchArguments: () => ({ wiremockPort: '1' }),
}));
// An empty state says neither that there is a network nor that there is none.
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));
jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/legacyKeychain');
jest.mock('@/platform/device/getDeviceCarrier', () => ({ getDeviceCarrier: async () => '' }));
// Jest lifts this call above the imports, so the factory can't use the `randomUUID` imported at
// the top and fetches Node's module itself. The ids stay random, which keeps one order or payment
// apart from the next.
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

/**
 * One store serves the whole test file. It isn't made anew for the next customer; `signIn`
 * dispatches `customerLeft` instead.
 */
export const store = createStore();
// For code that reaches for the store by itself instead of being given one. It has to be the same
// store, or commands and the selectors used here would look at different data.
vantuStore.setStore(store);

/**
 * `send` can be kept in a table and called later. A command that fails resolves with `error` and
 * doesn't reject; working out its arguments may reject all the same, where a preparation is
 * unwrapped.
 */
export type Sent = { name: string; send: () => Promise<{ error?: unknown }> };

/** A command with its arguments, which may depend on what the one before has left. */
export const command = <Args>(
  {
    name,
    initiate,
  }: { name: string; initiate: (args: Args, options: { track: false }) => unknown },
  args: NoInfer<Args> | (() => Promise<NoInfer<Args>>),
): Sent => ({
  name,
  // Arguments given as a function are worked out at this moment and not when the table is built,
  // when nobody is signed in and no earlier command has run. With `track: false` RTK Query keeps
  // no entry for the result in the store, so the reply is what the returned promise gives.
  send: async () => {
    const given = typeof args === 'function' ? await (args as () => Promise<Args>)() : args;
    return store.dispatch(initiate(given, { track: false }) as never);
  },
});

const { getBankingCards } = bankingCardsApi.endpoints;
const { getBankingLinkedAccounts } = bankingLinkedAccountsApi.endpoints;

/** A customer of the stand-in. */
export type Customer = {
  phone: string;
  /**
   * Has to fit the phone: `user-` and its digits without the country code, as +12125550101 goes
   * with user-2125550101. `signIn` puts it into the store as it stands, and the ids of pockets are
   * built from it.
   */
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

/**
 * Other ids repeat these digits, some of them written out by hand, such as
 * `vantu_wallet-2125550102` and `vantu_credit_builder-2125550102` for `EVELYN`. Whoever changes a
 * phone has to change the `userId` and those ids with it.
 */
export const CARLOS = { phone: '+12125550101', userId: 'user-2125550101' };
export const EVELYN = { phone: '+12125550102', userId: 'user-2125550102' };
/** Has the last digits of a tax id with a fraud alert. */
const MARISOL = { phone: '+12125550133', userId: 'user-2125550133', taxId: '0014' };
const DARIO = { phone: '+12125550111', userId: 'user-2125550111' };
const AMARA = { phone: '+12125550134', userId: 'user-2125550134' };
const MILO = { phone: '+12125550170', userId: 'user-2125550170' };
const ROSA = { phone: '+12125550135', userId: 'user-2125550135' };
export const NORA = { phone: '+12125550160', userId: 'user-2125550160' };
const THEO = { phone: '+12125550161', userId: 'user-2125550161' };
const OMAR = { phone: '+12125550103', userId: 'user-2125550103' };
/** The first account that the back end opens. */
const TERRY = {
  phone: '+12125557000',
  userId: 'user-2125557000',
  accountType: 'DEBIT_ONLY' as const,
};
/**
 * The same phone and user as `CARLOS`, with a wish for other cards. As each sign-in gets a state
 * of its own, the temporary card doesn't show in his other visits.
 */
const CARLOS_WITH_TEMPORARY_CARD = { ...CARLOS, cards: [{ is_temporary: true }] };

/**
 * Named as the commands name the field, so that it can be passed on in shorthand as `{
 * mailing_address }`. Where an address has to differ in one line, it is spread and that line is
 * overridden.
 */
const mailing_address = {
  address1: '218 Maple Street',
  address2: '',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};
/**
 * The digits are those of `NORA`, so whatever spreads this has to be sent while she is signed in.
 */
export const investor = { account_id: 'vantu_invest-2125550160' };
export const trades = investOrdersApi.endpoints;
const brokerage = investAccountApi.endpoints;
/**
 * Each call makes another `order_id`, so that orders don't pass for one another. The amount is in
 * dollars: 10.07 here is what the trail in `OTHERS` gives as 1007 cents, and the two have to be
 * changed together.
 */
const orderOfShares = () =>
  ({
    ...investor,
    order_id: randomUUID(),
    type: 'MARKET',
    side: 'BUY',
    symbol: 'GRV',
    source: 'POCKET',
    pocket_id: `pocket-checking-${NORA.userId}`,
    amount: 10.07,
    amount_type: 'NOTIONAL',
    placed_outside_market_hours: false,
  }) as const;
/** It waits until tomorrow. */
async function orderShares() {
  // An order has to be there before it can be cancelled, even where the cancelling itself is to be
  // refused or lose its reply. So the preparation runs as 'heard', and the former fate is put back
  // before `command` sends what is really tried.
  const fateOfNext = fate;
  fate = 'heard';
  const order = orderOfShares();
  // `unwrap` makes a failed order reject here, so that no cancelling goes out for an order that
  // was never placed.
  await store.dispatch(trades.placeInvestOrder.initiate(order, { track: false })).unwrap();
  fate = fateOfNext;
  return { ...investor, order_id: order.order_id };
}
const beneficiary = {
  name: 'Ana Quill',
  email: 'ana@example.com',
  phone: '+12125550199',
  type: 'PERSON',
  percentage: 1,
  dob: '1990-04-12',
} as const;
const investApplication = investApplicationApi.endpoints;
/**
 * Begins an application and gives back what the two commands of the visit need of it, the id and
 * the terms. Each of them calls this for itself, so neither depends on a value kept from the
 * other. The creation runs as 'heard', because its reply is needed whatever is to become of the
 * command.
 */
const begunApplication = async () => {
  const fateOfNext = fate;
  fate = 'heard';
  const begin = investApplication.createApplication.initiate(undefined, { track: false });
  const { application } = await store.dispatch(begin).unwrap();
  fate = fateOfNext;
  return { applicationId: application?.application_id ?? '', tcs: application?.tcs ?? [] };
};

const abroad = globalTransferApi.endpoints;
/** Each time another transfer: cash in El Salvador, which asks for little. */
async function prepareTransferAbroad() {
  // The amount is used twice, for the quote and for the update that follows. `fate` isn't touched
  // in here, though the update is a command like others; `sendAbroad` sets 'heard' around the
  // whole preparation.
  const send_amount = { value: 50, currency_code: 'USD' };
  const destination = { destination_country_code: 'SLV', receive_currency_code: 'USD' };
  const quote = { ...destination, quote_by: 'SEND_AMOUNT', amount: send_amount } as const;
  // The quote comes first, because it gives the transaction whose id the update and the completion
  // have to name. Of several offers the first is taken.
  const { transactions = [] } = await readNow(store, abroad.startGlobalTransfer, quote);
  const transaction_id = transactions[0]?.transaction_id ?? '';
  // Repeats the destination of the quote, then adds how the money is paid out, to whom, and an
  // answer to each question asked. Both questions get the same filler `X`.
  const update = {
    ...destination,
    transaction_id,
    service_option_code: 'WILL_CALL',
    send_amount,
    receiver: { name: { first_name: 'Ana', last_name: 'Luna' } },
    diligence: ['RLTIONSHP_TO_RECIVR', 'PURPSE_OF_TRNSCTION'].map((key) => ({ key, value: 'X' })),
  };
  const { global_transfer_id } = await store
    .dispatch(abroad.updateGlobalTransfer.initiate(update, { track: false }))
    .unwrap();
  // Both ids are needed: the completion takes exactly this pair.
  return { global_transfer_id, transaction_id };
}

/** To be taken back. */
async function sendAbroad() {
  // Sends money all the way first, since only a completed transfer has a reference number to
  // cancel it by. The preparation, the completion and the look at the list all run as 'heard'; the
  // cancelling that follows gets the former fate.
  const fateOfNext = fate;
  fate = 'heard';
  const order = await prepareTransferAbroad();
  const { reference_number } = await store
    .dispatch(abroad.completeGlobalTransfer.initiate(order, { track: false }))
    .unwrap();
  // The row is found by its description, which is the receiver's first and last name from the
  // preparation. `ROSA` has to be given, as `transaction` looks into the pocket of `CARLOS`
  // otherwise.
  const { trn_id, sequence_number, type } = await transaction('Ana Luna', ROSA);
  fate = fateOfNext;
  return {
    reference_number,
    reason: 'NOT_NEEDED',
    transaction: { transactionId: trn_id, sequenceNumber: sequence_number, type },
  };
}

const cards = cardCommands.endpoints;
/**
 * Cards are named after the phone with its plus sign, pockets after the user id:
 * `card-+12125550102`, but `pocket-savings-user-2125550102`.
 */
const card = { card_id: `card-${EVELYN.phone}` };
const cardOnItsWay = { card_id: `next-card-${OMAR.phone}` };

const pockets = pocketCommands.endpoints;
/**
 * `pocket('car')` gives `{ pocket_id: 'pocket-car-user-2125550102' }`, ready to be spread into
 * arguments. A pocket that is created as 'Car' is spoken of as `car` by the commands after it, so
 * the id comes from the name in small letters and can be foreseen. It stays the same when the
 * pocket is renamed 'Old car'. These ids are those of `EVELYN`.
 */
const pocket = (name: string) => ({ pocket_id: `pocket-${name}-${EVELYN.userId}` });
const icon = { icon: 'Car', color: 'colorC' };

const typedCards = typedCardCommands.endpoints;
const outside = linkedAccountCommands.endpoints;
/**
 * The id of an added card isn't known beforehand, so the list is read when the command is sent.
 * The last entry is taken to be the card that the command before has added; the verification has
 * to follow the adding directly.
 */
const newestCardOutside = async () => {
  const { getBankingWalletDevicesSources } = bankingWalletDevicesApi.endpoints;
  const args = { userId: EVELYN.userId, oneTimeUse: 'false' as const };
  return (await readNow(store, getBankingWalletDevicesSources, args)).at(-1)?.device_id ?? '';
};
/**
 * `bank('1234')` is called when the table is built, but the function it returns reads the accounts
 * at sending. It can therefore find an account that an earlier command of the same visit has
 * linked. The four digits have to be unique among the accounts, as the first match is taken.
 */
const bank = (lastFour: string) => async () => {
  const args = { userId: EVELYN.userId, nameWithoutLastFour: true };
  const accounts = await readNow(store, getBankingLinkedAccounts, args);
  const account = accounts.find((one) => one.account_number_last_four === lastFour);
  return { linked_account_id: account?.linked_account_id ?? '' };
};

const biller = { name: 'Ozark Gas', account_number: 'G-1', phone_number: '+14795550170' };
/**
 * An update carries the full details and not just what changes, so the biller with this id takes
 * on the name and number of `biller`. `PAYMENTS` pays a bill to the same id.
 */
const waterBiller = { ...biller, biller_id: 'springdale-water' };
const creditCards = haldenOnboardingApi.endpoints;
/**
 * A function, because the id comes with the customer's enrollments and isn't in the store before
 * somebody has signed in.
 */
const account = async () => ({
  account_id: selectCreditCardEnrollmentId(store.getState()) ?? '',
});
/**
 * Makes the function that `command` calls at sending. The spreads are in order: the account, the
 * card, then `more`, which would win over both. Left out, `more` adds nothing, as spreading
 * undefined gives no fields.
 */
const ofCreditCard =
  <More extends object>(card_id: string, more?: More) =>
  async () => ({ ...(await account()), card_id, ...(more as More) });

/** Takes what was typed to the vault, which the stand-in plays too. */
const typed = (path: () => Promise<string>, fields: object) => async () => {
  // This request goes past the endpoints of the store, so the token of the session is put in by
  // hand.
  const session = await getSession();
  // `path` is awaited here, because it may need an account id from the store. The address carries
  // the mark `localhost:1`, so the fetch of `signIn` sends it on with the customer's state. As a
  // POST it falls under `fate` too.
  const reply = await fetch(`http://localhost:1${STAND_IN_PATHS.CARD_VAULT}${await path()}`, {
    method: 'POST',
    headers: {
      authorization: `Bearer ${session?.token.accessToken}`,
      'content-type': 'application/json',
    },
    body: JSON.stringify(fields),
  });
  const answer = await reply.json();
  // Endpoints that take a `submit` get the status beside either a body or an error. A refused
  // request has an empty object as its answer and gives `{ code: 400, error: {} }`. A lost reply
  // doesn't come this far, since the fetch above rejects.
  return { code: reply.status, ...(reply.ok ? { body: answer } : { error: answer }) };
};
/**
 * The outer call fixes the end of the path, and the inner one puts in the account id when the
 * request is made. Called in the table with the id at hand it would come too early.
 */
const pathOfCreditCard = (path: string) => async () =>
  `/credit-card/v1/accounts/${(await account()).account_id}/cards/${path}`;

const wallet = haldenWalletApi.endpoints;
/**
 * The wallet's visit changes the address of this card and then removes it, in that order; the
 * other way round there would be no card left to change.
 */
const fairway = { card_id: 'wallet-card-fairway' };

const loanPayments = injectedPayLaterHaldenApi.endpoints;
const laterLoan = async () => ({
  accountId: selectLoansAccountId(store.getState()) ?? '',
  loanId: 'loan.1',
});
/**
 * The counterpart of `ofCreditCard` for loans: it adds the ids of account and loan to the rest of
 * the arguments when the command is sent.
 */
const ofLaterLoan =
  <More extends object>(more: More) =>
  async () => ({ ...(await laterLoan()), ...more });
const lenders = { financial_device_id: 'vostrel-card', funding_source_id: 'vostrel-card' };

const loan = { pocket_id: `loan-trailhead-cycles-${EVELYN.userId}` };
/**
 * `paidFrom('checking')` has the minimum payment taken from that pocket on the due date. The visit
 * enables this with 'checking' and updates it with 'savings', so that the update changes something
 * that can be seen.
 */
const paidFrom = (source: string) => ({
  ...loan,
  payment_source: PaymentSourceType.Pocket,
  payment_source_id: pocket(source).pocket_id,
  amount_type: { type: AmountType.MinimumPayment },
  schedule_type: ScheduleType.DueDate,
  tc_version: 1,
});

const loanAutopay = loanAutopayCommands.endpoints;

const coins = cryptoOrdersApi.endpoints;
const coinAccount = cryptoApplicationsApi.endpoints;
/**
 * The first command of the visit creates this application, and the next two name it by the id
 * written out here instead of reading it from the reply. They depend on the first one having run
 * in the same state.
 */
const coinApplication = { application_id: `crypto-application-1-${CARLOS.userId}` };

const partnerLoan = posLoanCommandsApi.endpoints;
/** The words of its id have the lender ask for all of it. */
const ordered = { posLoanId: 'loan-450-correct-email-sms-match' };
const { getPosLoan, getPosLoanPaymentMethods } = posLoanApplicationApi.endpoints;
/**
 * Sent with the application and once more, unchanged, as the correction that the lender asks for.
 */
const applicant = {
  first_name: 'Evelyn',
  last_name: 'Hartley',
  email: 'evelyn@example.com',
  dob: '1990-04-12',
  ssn: '',
  address: mailing_address,
};

const creditBuilder = creditBuilderCommands.endpoints;
const builder = { pocket_id: 'vantu_credit_builder-2125550102' };
/**
 * The order of the spreads matters: `builder` comes after `paidFrom` and replaces the loan's
 * `pocket_id` with the credit builder's, and the custom amount replaces the minimum payment. So
 * `builtFrom('savings', 25)` pays 25 from savings into the credit builder, on the due date as for
 * the loan.
 */
const builtFrom = (source: string, amount: number) => ({
  ...paidFrom(source),
  ...builder,
  amount_type: { type: AmountType.Custom, amount },
});

const application = creditBuilderApplicationCommands.endpoints;
/** The offer comes some reads after the application. */
const decided = async (): Promise<CreditBuilderApplication & { credit_builder_id: string }> => {
  // The id is optional in the reply, so it is taken out and put back as a string that is sure to
  // be there, as the commands want it.
  const { credit_builder_id = '', ...rest } = await readCreditBuilderApplication(store);
  return rest.state === 'SUBMITTED' ? decided() : { ...rest, credit_builder_id };
};
/**
 * Waits for the offer and accepts it with all terms it asks for: a required `{ name: 'A' }`
 * becomes `{ A: 'acceptance' }`. The payments come out of the checking pocket of `MARISOL`, who
 * has to be the one signed in.
 */
const acceptance = async () => {
  const { credit_builder_id, offer, tcs_required = [] } = await decided();
  return {
    credit_builder_id,
    offer: offer as CreditBuilderOffer,
    selected_payment: {
      details: convertSelectedPaymentToDetails(`pocket-checking-${MARISOL.userId}`),
      autopay_enabled: false,
    },
    tcs: Object.fromEntries(tcs_required.map(({ name }) => [name, 'acceptance'])),
  };
};

const shopLoan = inAppLoanCommands.endpoints;
const shopOrder = { pos_loan_id: 'loan-450-income-match' };
/** The lender takes some reads for each of its steps. */
const loanIn =
  <More extends object>(state: string, more?: More) =>
  async (): Promise<typeof shopOrder & More> => {
    // Reads again until the lender is at exactly the state named. A loan that is already past it
    // wouldn't come back to it, so the commands have to stand in the lender's order: STARTED,
    // INCOME_VERIFICATION, FACTA, then APPROVED. Each round is a read, which is also what moves
    // the lender on.
    const loan = await readNow(store, getInAppLoan, { posLoanId: shopOrder.pos_loan_id });
    return loan.state === state ? { ...shopOrder, ...(more as More) } : loanIn(state, more)();
  };
/**
 * Turns names into accepted terms, one for each: `agreedTo('PRIVACY_NOTICE')` gives a list with a
 * single entry, whose `name` and `tc_id` are both 'PRIVACY_NOTICE'.
 */
const agreedTo = (...names: string[]) =>
  names.map((name) => ({ name, tc_id: name, accepted_at: '2026-01-01T00:00:00Z' }));

const devices = financialDevicesApi.endpoints;
const bankWhere = (isMeant: (device: FinancialDevice) => boolean) => async () => {
  const args = { user_id: EVELYN.userId, device_type: ['BANK_ACCOUNT' as const] };
  const { data } = await readNow(store, devices.getFinancialDevices, args);
  const device = data.find(isMeant);
  return { financial_device_id: device?.financial_device_id ?? '' };
};

const campaigns = campaignCommands.endpoints;
const offers = offerCommands.endpoints;
/**
 * Claiming and giving back send the same offer and the same place, so both go by this one object.
 * The claim adds the station and the time to it.
 */
const gasOffer = { upside_offer_id: 'offer-1', near: { latitude: 36.2, longitude: -94.1 } };

const checklist = { user_id: CARLOS.userId, checklist_id: `checklist-${CARLOS.userId}` };

const phonePlan = haldenWirelessApi.endpoints;
/**
 * The id is written out with the digits of `MILO`, and the later commands of the visit name the
 * plan by it without reading it first.
 */
const line = { wirelessId: 'tamlo_wireless-2125550170' };
/**
 * What the number is moved with. The visit later sends the same with another `donorProvider`, so
 * that the update leaves a visible difference.
 */
const ownNumber = { ...line, phoneNumber: '+12125550170', donorProvider: 'Farline' };

/** Until the plan is bought, only the replies tell of its number. */
async function beginPhonePlan() {
  // The account and the number's move have to be there before the plan can be bought, so both run
  // as 'heard' whatever awaits the purchase. Their results aren't looked at here. What is returned
  // are the arguments of the purchase.
  const fateOfNext = fate;
  fate = 'heard';
  await store.dispatch(phonePlan.createAccount.initiate(undefined, { track: false }));
  await store.dispatch(phonePlan.createPorting.initiate(ownNumber, { track: false }));
  fate = fateOfNext;
  return line;
}

const CARLOS_WITH_PAYMENTS = {
  ...CARLOS,
  bookings: [
    {
      description: 'From Ana',
      trn_code: TRN_CODE.VANTU_TO_VANTU_RECEIVE,
      vantu_to_vantu_details: { vantu_to_vantu_id: 'p-1' },
      cents: 5_00,
    },
    {
      description: 'Ridgeway',
      trn_code: TRN_CODE.BANK_TRANSFER_OUT,
      type: 'PendingTransaction',
      is_cancelable: true,
      cents: -100_00,
    },
  ],
};
const transactions = transactionCommands.endpoints;
/**
 * Looks through the latest transactions of a checking pocket and gives the first with this
 * description. The description has to be in the list, since the cast promises a row and callers
 * use its fields at once. Without a second argument the pocket is that of `CARLOS`.
 */
const transaction = async (description: string, { userId } = CARLOS) => {
  const { getBankingPocketsPocketIdCombinedTransactions } = bankingPocketsApi.endpoints;
  const list = latestTransactionsRequest({ pocketId: `pocket-checking-${userId}`, userId }, true);
  const rows = await readNow(store, getBankingPocketsPocketIdCombinedTransactions, list);
  return rows.transactions.find(
    (one) => one.description === description,
  ) as TransactionListTransaction;
};
/**
 * Takes the first of the customer's recurring transfers. The visit has no command before this one,
 * so the transfer has to be there from the start. The cancelling needs its type as well as its id.
 */
const plan = async () => {
  const { getBankingRecurringTransfers } = bankingApi.endpoints;
  const [first] = await readNow(store, getBankingRecurringTransfers, { userId: EVELYN.userId });
  return { id: first?.id ?? '', transfer_type: first?.transfer_type ?? '' };
};

const profile = profileMutations.endpoints;
const users = authUserCommands.endpoints;
const people = onboardingCommands.endpoints;
/**
 * The update goes by id, while the milestone is known here by its name, so it is read first. The
 * customer is `EVELYN` in both.
 */
const milestone = async () => {
  const args = { name: 'VANTU_TO_VANTU_FIRST_TRANSFER' as const, userId: EVELYN.userId };
  const reached = await readNow(store, injectedMilestonesApi.endpoints.getMilestoneByName, args);
  const milestone_id = reached.milestone?.milestone_id ?? '';
  return { milestone_id, user_id: EVELYN.userId, is_celebrated: true };
};

/**
 * What customers do, by whom and on which occasion; each command may rest on those before it. Payments aren't here,
 * which are looked for in ways of their own, nor what changes nothing that could be looked at.
 */
export const VISITS: [what: string, customer: Customer, commands: Sent[]][] = [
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
      command(typedCards.linkRetailCard, {
        submit: typed(async () => '/banking/command', {
          command_name: 'LINK_RETAIL_CARD',
          CARD_NUMBER: '4242424242424242',
        }),
      }),
      command(cards.bankingCommandUpgradeToBuilderCard, { mailing_address, autopay_enabled: true }),
    ],
  ],
  [
    'a new debit card',
    OMAR,
    [
      command(cards.bankingCommandReplaceMissingCard, cardOnItsWay),
      command(cards.bankingCommandActivateCard, { last_four: '8207', expiration_date: '09/29' }),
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
      command(outside.bankingCommandRemoveWalletDevice, { device_id: 'wallet_device-dunmore' }),
      command(typedCards.addDebitCard, {
        submit: typed(async () => '/banking/command', { CARD_NUMBER: '4000000000000003' }),
      }),
      command(outside.verifyBankingWalletDevice, async () => ({
        device_id: await newestCardOutside(),
        verification_data: { otp: '123456' },
      })),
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
    'a credit card',
    EVELYN,
    [
      command(creditCards.freezeCreditCard, ofCreditCard('credit-card-physical')),
      command(creditCards.unfreezeCreditCard, ofCreditCard('credit-card-physical')),
      command(creditCards.reportCardStolen, ofCreditCard('credit-card-physical')),
      command(
        creditCards.activateCreditCardByCode,
        ofCreditCard('credit-card-physical-next', { activation_code: '123456' }),
      ),
      command(creditCards.reportCardLost, ofCreditCard('credit-card-physical-next')),
      command(
        creditCards.activateCreditCard,
        ofCreditCard('credit-card-physical-next-next', {
          submit: typed(pathOfCreditCard('credit-card-physical-next-next/activate-with-cvv'), {
            CARD_CVC: '123',
          }),
        }),
      ),
      command(
        creditCards.renewCreditCardNumber,
        ofCreditCard('credit-card-virtual', {
          lastFour: '5309',
          submit: typed(pathOfCreditCard('generate-new-virtual-card'), {}),
        }),
      ),
      command(creditCards.setUpAutopay, async () => ({
        ...(await account()),
        financial_device_id: pocket('checking').pocket_id,
        autopay_type: 'BALANCE' as const,
      })),
      command(creditCards.unenrollAutopay, account),
      command(creditCards.linkGrovanePlus, async () => ({
        ...(await account()),
        email: 'evie.brooks@example.com',
      })),
    ],
  ],
  [
    'the wallet',
    EVELYN,
    [
      command(wallet.setWalletDefaultCard, {
        card_id: 'wallet-card-credit',
        wallet_id: 'vantu_wallet-2125550102',
      }),
      command(wallet.updateWalletCardAddress, {
        ...fairway,
        billing_address: { ...mailing_address, address2: 'Unit 7' },
      }),
      command(wallet.removeWalletCard, fairway),
      command(wallet.addWalletCard, {
        submit: typed(async () => '/wallet/v1/card', { CARD_NUMBER: '4242424242424242' }),
      }),
    ],
  ],
  [
    'purchases that are paid later',
    EVELYN,
    [
      command(
        loanPayments.updateLoanAutopay,
        ofLaterLoan({ autopay_status: 'AUTOPAY_ON', type: 'VOSTREL', ...lenders } as const),
      ),
      command(
        loanPayments.updateLoanAutopay,
        ofLaterLoan({ autopay_status: 'AUTOPAY_OFF' } as const),
      ),
      command(
        loanPayments.linkPayLaterBankAccountPlaid,
        ofLaterLoan({
          public_token: 'token',
          account_id: 'account',
          account_number_last_4: '1290',
          institution_name: 'Harbor Bank',
        }),
      ),
      command(
        loanPayments.linkPayLaterCard,
        ofLaterLoan({
          submit: typed(
            async () => {
              // Worked out when the card is submitted. `ofLaterLoan` gives the command the same
              // two ids, but the vault takes them as part of its path.
              const { accountId, loanId } = await laterLoan();
              return `/posloan/v1/accounts/${accountId}/loans/${loanId}/card`;
            },
            { CARD_NUMBER: '4242424242424242' },
          ),
        }),
      ),
    ],
  ],
  [
    'a loan that pays itself, and cash advance',
    EVELYN,
    [
      command(loanAutopay.bankingCommandEnablePocketAutopay, paidFrom('checking')),
      command(loanAutopay.bankingCommandUpdatePocketAutopay, paidFrom('savings')),
      command(loanAutopay.bankingCommandDisablePocketAutopay, loan),
      command(cashAdvanceApi.endpoints.optOutCashAdvance, { user_id: EVELYN.userId }),
      command(cashAdvanceApi.endpoints.optInCashAdvance, { user_id: EVELYN.userId }),
    ],
  ],
  [
    'the credit builder',
    EVELYN,
    [
      command(creditBuilder.creditBuilderCommandUpdateAutopay, builtFrom('checking', 40)),
      command(creditBuilder.creditBuilderCommandDisableAutopay, builder),
      command(creditBuilder.creditBuilderCommandEnableAutopay, builtFrom('savings', 25)),
      command(creditBuilder.creditBuilderCommandSetAsideFunds, {
        credit_builder_pocket_id: builder.pocket_id,
        set_aside_funds_payment_source_id: pocket('savings').pocket_id,
        set_aside_amount: 50,
      }),
    ],
  ],
  [
    'a credit builder to open',
    { ...MARISOL, taxId: undefined },
    [
      command(application.creditBuilderCommandApply, { user_id: MARISOL.userId }),
      command(application.creditBuilderCommandlinkPlaidAccount, {
        user_id: MARISOL.userId,
        credit_builder_id: 'application',
        plaid_account_id: 'Harbor Bank:1234:checking',
        plaid_public_token: 'token',
      }),
      command(application.creditBuilderCommandAcceptCBApplication, acceptance),
    ],
  ],
  [
    'a loan for an order at a shop’s, after a fraud alert',
    CARLOS,
    [
      command(shopLoan.startInAppLoan, shopOrder),
      command(
        shopLoan.submitInAppLoan,
        loanIn('STARTED', {
          tcs: agreedTo(
            'ESIGN_DISCLOSURE_AND_CONSENT',
            'PRIVACY_NOTICE',
            'CREDIT_REPORT_AUTHORIZATION',
          ),
        }),
      ),
      command(
        shopLoan.submitInAppLoanIncome,
        loanIn('INCOME_VERIFICATION', { income_interval: 'MONTHLY' as const, income_amount: 4000 }),
      ),
      command(shopLoan.acknowledgeInAppLoanAlert, loanIn('FACTA')),
      command(shopLoan.linkInAppLoanBank, {
        ...shopOrder,
        user_id: CARLOS.userId,
        account_number: '000123456',
        routing_number: '021000021',
        idempotency_key: 'numbers',
      }),
      command(
        shopLoan.acceptInAppLoan,
        loanIn('APPROVED', {
          selected_offer_id: 'offer-three',
          payment_method: {
            details: convertSelectedPaymentToDetails(`pocket-checking-${CARLOS.userId}`),
            autopay_enabled: false,
          },
          tcs: [],
        }),
      ),
    ],
  ],
  [
    'accounts that pay bills',
    EVELYN,
    [
      command(devices.addBankAccountDevicePlaid, {
        plaid_public_token: 'public/Harbor Bank:1290:checking',
        lastFour: '1290',
      }),
      command(devices.addBankAccountDeviceManually, {
        account_number: '123456789',
        routing_number: '021000089',
      }),
      command(
        devices.deleteFinancialDevice,
        bankWhere(({ device_subtype }) => device_subtype === 'MANUAL_EXTERNAL'),
      ),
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
  [
    'payments that are taken back or answered',
    CARLOS_WITH_PAYMENTS,
    [
      command(transactions.cancelTransaction, () => transaction('Ridgeway')),
      command(transactions.replyToPayment, async () => ({
        transaction: await transaction('From Ana'),
        paymentId: 'p-1',
        message: 'Thanks',
      })),
    ],
  ],
  [
    'points and offers',
    AMARA,
    [
      command(campaigns.activateCampaign, { campaign_id: 'tap-bakery' }),
      command(campaigns.deactivateCampaign, { campaign_id: 'tap-bakery' }),
      command(pointsLedgerApi.endpoints.autoRedeemPoints, {
        is_enabled: true,
        pocket_id: `pocket-savings-${AMARA.userId}`,
      }),
      command(offers.chooseVantuTapOffer, { offer_id: 'choose-books', is_active: true }),
      command(offers.claimUpsideOffer, {
        ...gasOffer,
        upside_location_id: 'site-1',
        accepted_at: '2031-05-04T12:00:00Z',
      }),
      command(offers.unclaimUpsideOffer, gasOffer),
    ],
  ],
  ['money sent abroad', ROSA, [command(abroad.cancelGlobalTransfer, sendAbroad)]],
  [
    'coins that are bought again and again',
    EVELYN,
    [
      command(coins.createCryptoRecurringOrder, {
        ...pocket('checking'),
        target_currency: 'BTC',
        purchase_amount: 10,
        frequency: 'WEEKLY',
        start_date: '2031-05-04',
      }),
      command(coins.deleteCryptoRecurringOrder, async () => {
        const { recurring_orders } = await readNow(store, coins.getRecurringOrders, {
          symbols: ['BTC'],
        });
        return { recurring_order_id: recurring_orders[0]?.recurring_order_id ?? '' };
      }),
    ],
  ],
  [
    'shares',
    NORA,
    [
      command(brokerage.addToWatchlist, { ...investor, symbol: 'PLVR' }),
      command(brokerage.deleteFromWatchlist, { ...investor, symbol: 'PLVR' }),
      command(brokerage.addEditBeneficiary, { ...investor, beneficiaries: [beneficiary] }),
      command(brokerage.saveTrustedContact, {
        ...investor,
        trusted_contact: { full_name: 'Ana', email: 'ana@example.com', phone: '+12125550199' },
      }),
      command(trades.cancelInvestOrder, orderShares),
      command(trades.createInvestRecurringOrder, {
        ...investor,
        user_id: NORA.userId,
        symbol: 'GRV',
        amount: 10,
        pocket_id: `pocket-checking-${NORA.userId}`,
        frequency: 'WEEKLY',
        side: 'BUY',
        type: 'MARKET',
      }),
      command(trades.deleteInvestRecurringOrder, async () => {
        // Read for its id, as with the coins: the command before has set up the recurring order
        // that is deleted now.
        const held = await readNow(store, trades.getInvestRecurringOrders, investor);
        return { ...investor, recurring_order_id: held.recurring_orders[0]?.id ?? '' };
      }),
    ],
  ],
  [
    'a brokerage account to open',
    THEO,
    [
      command(investApplication.updateInvestApplicationData, async () => {
        // The id is fetched in the course of sending, so the data goes to an application that has
        // been begun by then.
        const { applicationId } = await begunApplication();
        return {
          data: {
            applicationId,
            regulatory_status: 'NONE' as const,
            employment_status: 'RETIRED',
            yearly_income: 'LOW',
            networth: 'LOW',
          },
        };
      }),
      command(investApplication.submitInvestApplicationData, async () => {
        const { applicationId, tcs } = await begunApplication();
        // The terms go back as they came with the application, each with an `accepted_at` added,
        // so their names and versions needn't be written out here.
        return { applicationId, accepted_tcs: tcs.map((terms) => ({ ...terms, accepted_at: '' })) };
      }),
    ],
  ],
  [
    'a crypto account to open',
    CARLOS,
    [
      command(coinAccount.createCryptoOnboardingApplication, undefined),
      command(coinAccount.submitCryptoOnboardingApplicationAgreements, {
        ...coinApplication,
        tcs: {
          accepted_tcs: {
            zero_hash_tcs: {
              name: 'ZERO_HASH_USER_AGREEMENT',
              version: '4',
              url: '',
              accepted_at: '2031-05-04T12:00:00.000Z',
            },
          },
        },
      }),
      command(coinAccount.submitCryptoOnboardingApplication, coinApplication),
    ],
  ],
  [
    'a plan',
    EVELYN,
    [command(transferCommands.endpoints.bankingCommandCancelRecurringTransfer, plan)],
  ],
  [
    'who the customer is, and what they want to hear',
    EVELYN,
    [
      command(profile.updateProfileUserOnboardingName, { firstName: 'Eve', lastName: 'Brooks' }),
      command(profile.updateProfileUserOpenHomeAddress, {
        ...mailing_address,
        address1: '9 Oak Lane',
      }),
      command(users.authenticationCommandUpdateUsername, { username: 'evebrooks' }),
      command(commsCommandsApi.endpoints.updateCommsSubscriptionPreferences, {
        user_id: EVELYN.userId,
        type: 'UPDATE_SUBSCRIPTION_GROUP',
        subscription_details: [
          {
            channel: 'PUSH',
            subscription_group_details: [
              { group_name: 'PUSH_OFFER_UPDATES', subscription_status: 'UNSUBSCRIBED' },
            ],
          },
        ],
      }),
      command(injectedMilestonesApi.endpoints.updateMilestone, milestone),
      command(users.authenticationCommandDisassociateEmail, { user_id: EVELYN.userId }),
    ],
  ],
  [
    'getting ready to pay people',
    CARLOS,
    [
      command(people.bankingCommandCompleteVantuToVantuOnboarding, { user_id: CARLOS.userId }),
      command(people.bankingCommandCompleteExternalSendOnboarding, { user_id: CARLOS.userId }),
      command(abroad.globalTransferCreateConsumerProfile, undefined),
    ],
  ],
  [
    'a phone plan',
    MILO,
    [
      command(phonePlan.createSubscription, beginPhonePlan),
      command(phonePlan.updatePorting, { ...ownNumber, donorProvider: 'Northbell' }),
      command(phonePlan.cancelPorting, line),
      command(phonePlan.updateSubscription, { ...line, financialDeviceId: 'wallet-card-debit' }),
      command(phonePlan.cancelSubscription, line),
      command(phonePlan.resumeSubscription, line),
    ],
  ],
  [
    'a loan in a partner’s page',
    EVELYN,
    [
      command(partnerLoan.startPosLoan, ordered),
      command(partnerLoan.submitPosLoanApplication, { ...ordered, applicant }),
      command(partnerLoan.submitPosLoanDataCorrection, { ...ordered, applicant }),
      command(partnerLoan.submitPosLoanEmailOTP, { ...ordered, otp: '123456' }),
      command(partnerLoan.submitPosLoanSmsOTP, { ...ordered, otp: '123456' }),
      command(partnerLoan.ackPosLoanFacta, ordered),
      command(partnerLoan.linkPosLoanManualAccount, {
        ...ordered,
        account_number: '000123456',
        routing_number: '110000000',
      }),
      command(partnerLoan.selectOffer, async () => {
        // The lender makes its offers in the course of the steps above, so the choice has to come
        // after them. The first offer is taken.
        const { application } = await readNow(store, getPosLoan, ordered);
        return { ...ordered, offerId: application.offers?.[0]?.offer_id ?? '' };
      }),
      command(partnerLoan.acceptPosLoan, async () => {
        // The account that was just added isn't listed yet by the back end.
        const { data } = getPosLoanPaymentMethods.select(ordered)(store.getState());
        // `select` looks into the store without sending a request, so it gives what the commands
        // before have left there. The cast promises a first entry: an account has to have been
        // added earlier in the visit.
        const [payment_method] = (data?.payment_methods ?? []) as [PosLoanFinancialDevice];
        return { ...ordered, payment_method, autopay_enabled: true };
      }),
    ],
  ],
];

const money = transferCommands.endpoints;
/**
 * Gives the bare id for any customer, as `pocket-checking-user-2125557000` for `TERRY`, where
 * `pocket` gives an object and belongs to `EVELYN`.
 */
const checkingOf = ({ userId }: Customer) => `pocket-checking-${userId}`;
/**
 * Gives the first card that is AVAILABLE and passes over those in another state, wherever they
 * stand in the list. It is read at sending, so for `TERRY` it finds the card that his first
 * command adds.
 */
const cardOutside = async ({ userId }: Customer) => {
  const { getBankingWalletDevicesSources } = bankingWalletDevicesApi.endpoints;
  const cards = await readNow(store, getBankingWalletDevicesSources, {
    userId,
    oneTimeUse: 'false',
  });
  return cards.find(({ device_status }) => device_status.status === 'AVAILABLE')?.device_id ?? '';
};
const bankOutside = async ({ userId }: Customer) => {
  // The same arguments as in `signIn` and `bank`. RTK Query files its results by endpoint and
  // arguments, so all of them share one entry, which linking an account can bring up to date.
  const args = { userId, nameWithoutLastFour: true };
  const banks = await readNow(store, getBankingLinkedAccounts, args);
  // An account that isn't ACTIVE, for example one that still has to be verified, can't be the
  // source or the goal of these payments and is passed over.
  return banks.find(({ status }) => status === 'ACTIVE')?.linked_account_id ?? '';
};

/** As all screens pay. */
const throughDesk = (payment: Sent, trail: () => Promise<Payment['trail']>): Sent => ({
  name: payment.name,
  async send() {
    // The trail holds what a payment can be told by, such as its kind, its account and its cents.
    // It is worked out before the payment is sent, because it needs ids from the store. Amount and
    // payee are fillers and are the same for all payments; the command inside has its own amount.
    const order = { name: randomUUID(), amount: 25, payee: 'Somebody', trail: await trail() };
    const send = async () => {
      // A command resolves even when it has failed, so its `error` is thrown here. Otherwise the
      // desk would take a refused payment for one that went through.
      const { error } = await payment.send();
      if (error) throw error;
    };
    // Turns the outcome back into the form of `Sent`: `{}` for a payment that went through, `{
    // error }` for one that didn't. Whoever goes through the table can treat it like a plain
    // command.
    return createPaymentDesk(store)
      .pay({ ...order, check: 'as often as asked', send })
      .then(
        () => ({}),
        (error) => ({ error }),
      );
  },
});

/**
 * A week from now, so that the first transfer lies in the future on whatever day the tests run.
 * The scheduled payment of the credit card takes the first ten characters of it, which are year,
 * month and day.
 */
const repeated = () => ({
  first_transfer_date: new Date(Date.now() + 7 * 24 * 60 * 60_000).toISOString(),
  frequency: 'WEEKLY' as const,
});
/**
 * Called within argument functions, at sending; before the sign-in there is no such account in the
 * store.
 */
const advanceAccount = () => selectActiveCashAdvanceAccountIdFromEnrollment(store.getState()) ?? '';
/**
 * The 5000 cents are the `amount: 50` of the commands that use this. The two are written in
 * different units and have to be changed together.
 */
const cashAdvanceTrail = async () => ({
  type: 'cash-advance' as const,
  pocketId: checkingOf(EVELYN),
  isMoneyOut: false,
  cents: 5000,
});
/**
 * The loan payment names no amount of its own; the option chosen here settles what is paid. Of the
 * options on offer it is the one for the next payment.
 */
const settlement = async () => {
  const options = await readNow(store, loanPayments.getSettlementOptions, await laterLoan());
  return options.find(({ type }) => type === 'NEXT_PAYMENT')?.settlement_option_id ?? '';
};
/**
 * The first payment that is still PENDING is the one to cancel, so the table schedules one for a
 * later day just before. The cancelling goes by the account, the id and the date of that row.
 */
const scheduledPayment = async () => {
  const { account_id } = await account();
  const reply = await readNow(store, creditCards.getCreditCardTransactions, { account_id });
  const payment = reply.transactions.find(({ status }) => status === 'PENDING');
  return {
    accountId: account_id,
    paymentId: payment?.transaction_id ?? '',
    date: payment?.transaction_date,
  };
};

const creditCardTrail = async () => ({
  type: 'credit-card-payment' as const,
  creditCardAccountId: (await account()).account_id,
  cents: 2500,
});

/** For endpoints that their module keeps to itself. */
const endpointNamed = (name: string) => {
  // Modules inject their endpoints into one of these two families when they load. That is why some
  // are imported at the top without taking anything from them: without those imports the names
  // wouldn't be found here.
  const families = [vantuApi, vantuHaldenApi].map(({ endpoints }) => endpoints as object);
  // The first family that has the name wins. If neither has it, the spread below adds nothing and
  // the command is left with a name alone; a mistyped name therefore shows when it is sent and not
  // when the table is built.
  const endpoint = families.find((endpoints) => name in endpoints)?.[name as never];
  return { ...(endpoint as unknown as Parameters<typeof command<object>>[0]), name };
};
/**
 * Sends a request by its name and gives its data alone. The caller states the type of the reply
 * and takes it apart at once, so this is for steps that have to succeed.
 */
const ask = async <Reply>(name: string, args: object): Promise<Reply> => {
  const request = endpointNamed(name).initiate(args, { track: false });
  return ((await store.dispatch(request as never)) as { data: Reply }).data;
};

/** Cents by which the stand-in holds a payment back until the customer has proven something, or takes a part. */
const TYPED_CODE = 0.09;
/**
 * Added to whole dollars: `heldPush` sends 22 + 0.08, which is 22.08. Another amount of dollars
 * would do as well, as long as these cents are kept.
 */
const CARD_CODE = 0.08;
/**
 * `partOfFunding` asks for 20 + 0.05, which is 20.05, and gets the id of a funding that can be
 * captured in part.
 */
const PARTLY_ALLOWED = 0.05;

/**
 * Makes a payment that is held back, and gives what proves or cancels it. One payment serves both
 * ways, so it has the username that the internal one goes by and the phone number for the external
 * one. The new key with each call keeps the payments of the visit apart.
 */
const held = (way: 'Internal' | 'External') => async () => {
  const payment = {
    user_id: EVELYN.userId,
    source_pocket_id: checkingOf(EVELYN),
    amount: 12 + TYPED_CODE,
    idempotency_key: randomUUID(),
    recipient_username: 'bobchen',
    recipient_phone_number: '+14795550188',
  };
  // The way becomes part of the endpoint's name: 'Internal' gives
  // `bankingCommandVantuToVantuInternalSend`.
  const name = `bankingCommandVantuToVantu${way}Send`;
  // A payment to a person that is held back comes as a normal reply with a `verification` in it.
  // Card payments differ: they report it as an error, as `heldPush` shows.
  const { vantu_to_vantu_id, verification } = await ask<SendReply>(name, payment);
  const { verification_id = '', verification_type = 'OTP' } = verification ?? {};
  const proof = { verification_type, verification_data: { otp: '123456' } };
  // Verifying and cancelling take the same fields from here, so the typed code goes along in both.
  return { user_id: EVELYN.userId, vantu_to_vantu_id, verification_id, ...proof };
};
const heldPush = async () => {
  const push = {
    source_pocket_id: checkingOf(EVELYN),
    amount: 22 + CARD_CODE,
    destination_wallet_id: await cardOutside(EVELYN),
    idempotency_key: randomUUID(),
  };
  const start = money.bankingCommandPocketToDebitCardStartSend.initiate(push, { track: false });
  // Not unwrapped, because the error is what is wanted: the id of the payment that waits stands in
  // its data.
  const { error } = await store.dispatch(start);
  // The error may have any of several shapes, so `readMember` goes down to `data` and then to the
  // id instead of relying on a type.
  return { debit_oct_out_id: String(readMember(error, 'data', 'debit_oct_out_id')), otp: '123456' };
};
/**
 * Asks a card for more than it is allowed to give, so that the command has a part to capture. Like
 * `heldPush` it expects to be turned down and goes on with the id it finds in the error.
 */
const partOfFunding = async () => {
  const funding = {
    pocket_id: checkingOf(EVELYN),
    amount: 20 + PARTLY_ALLOWED,
    idempotency_key: randomUUID(),
    payment_type: 'WALLET_DEVICE' as const,
    payment_token: { device_id: await cardOutside(EVELYN) },
  };
  const start = money.bankingCommandDebitCardToPocketStartSend.initiate(funding, { track: false });
  const { error } = await store.dispatch(start);
  const debit_card_funding_id = String(readMember(error, 'data', 'debit_card_funding_id'));
  // `capture: true` takes the part that was allowed.
  return { debit_card_funding_id, capture: true };
};
const checks = checkDepositCommands.endpoints;
/**
 * Goes the way of a check up to its last step: a session, then the item with both pictures. The
 * session's token is needed for the item, and the item's batch for what follows. Confirming and
 * updating each start with a check of their own.
 */
const photographedCheck = async () => {
  const device = { device_identifier: 'phone', time_zone: 'America/New_York' };
  const request = { ...device, account_holder_attributes: [] };
  const { rdc_session_token } = await store
    .dispatch(checks.bankingCommandStartRdcSession.initiate(request, { track: false }))
    .unwrap();
  // Kept in a variable, because the command that follows sends the same fields again with the
  // batch and the pocket added. The pictures are plain words.
  const item = {
    ...device,
    rdc_session_token,
    deposit_to_account_number_index: 0,
    amount: 30,
    front_base64_image: 'front',
    back_base64_image: 'back',
    description: '',
  };
  const { deposit_batch_id } = await store
    .dispatch(checks.bankingCommandCreateRdcDepositItem.initiate(item, { track: false }))
    .unwrap();
  // The pocket is named only at this point; the item itself says by an index where the money goes.
  return { ...item, deposit_batch_id, pocket_id: checkingOf(EVELYN) };
};

/** What moves money. Its replies are lost in tests of its own. */
export const PAYMENTS: typeof VISITS = [
  [
    'first steps and first payments',
    TERRY,
    [
      command(typedCards.addDebitCard, {
        submit: typed(async () => '/banking/command', { CARD_NUMBER: '4000000000000010' }),
      }),
      command(money.bankingCommandDebitCardToPocketStartSend, async () => ({
        pocket_id: checkingOf(TERRY),
        amount: 120,
        idempotency_key: randomUUID(),
        payment_type: 'WALLET_DEVICE' as const,
        payment_token: { device_id: await cardOutside(TERRY) },
      })),
      command(outside.bankingCommandLinkPlaidAccount, {
        plaid_account_id: 'Harbor Bank:1234:checking',
        plaid_public_token: 'token',
      }),
      command(money.bankingCommandCreditPocketFromLinkedAccountOneTime, async () => ({
        pocket_id: checkingOf(TERRY),
        amount: 80,
        linked_account_id: await bankOutside(TERRY),
      })),
      command(pockets.bankingCommandCreatePocket, {
        pocket_name: 'Boat',
        type: 'Saving',
        pocket_icon_config: icon,
      }),
      command(money.bankingCommandTransferFundsOwnedPocketOneTime, {
        origin_pocket_id: checkingOf(TERRY),
        destination_pocket_id: `pocket-boat-${TERRY.userId}`,
        amount: 15,
      }),
      command(money.bankingCommandDebitPocketToLinkedAccountOneTime, async () => ({
        pocket_id: checkingOf(TERRY),
        amount: 21,
        linked_account_id: await bankOutside(TERRY),
      })),
      command(money.bankingCommandPocketToDebitCardStartSend, async () => ({
        source_pocket_id: checkingOf(TERRY),
        amount: 22,
        destination_wallet_id: await cardOutside(TERRY),
        idempotency_key: randomUUID(),
      })),
      command(pockets.bankingCommandSetUpPayAutosave, { amount_type: 'PERCENTAGE', amount: 5 }),
      command(people.bankingCommandCompleteVantuToVantuOnboarding, { user_id: TERRY.userId }),
      command(sendApi.endpoints.bankingCommandVantuToVantuInternalSend, {
        user_id: TERRY.userId,
        source_pocket_id: checkingOf(TERRY),
        amount: 12,
        recipient_username: 'bobchen',
      }),
    ],
  ],
  [
    'payments of what is owed',
    EVELYN,
    [
      throughDesk(
        command(creditCards.creditCardMakeAPayment, async () => ({
          accountId: (await account()).account_id,
          payment: {
            payment_type: 'ONE_TIME' as const,
            amount: 25,
            financial_device_id: checkingOf(EVELYN),
          },
        })),
        creditCardTrail,
      ),
      command(money.bankingCommandTransferFundsOwnedPocketOneTime, {
        origin_pocket_id: checkingOf(EVELYN),
        destination_pocket_id: loan.pocket_id,
        amount: 20,
      }),
      command(money.bankingCommandTransferFundsCreditBuilderV2OneTime, {
        origin_pocket_id: checkingOf(EVELYN),
        destination_pocket_id: builder.pocket_id,
        amount: 25,
      }),
      throughDesk(
        command(pointsLedgerApi.endpoints.redeemPoints, {
          points: 500,
          pocket_id: checkingOf(EVELYN),
          idempotency_key: randomUUID(),
        }),
        async () => ({ type: 'points-redemption', cents: 500 }),
      ),
      throughDesk(
        command(creditCards.creditCardMakeAPayment, async () => ({
          accountId: (await account()).account_id,
          payment: {
            payment_type: 'SCHEDULED' as const,
            amount: 10,
            financial_device_id: checkingOf(EVELYN),
            date: repeated().first_transfer_date.slice(0, 10),
          },
        })),
        creditCardTrail,
      ),
      command(creditCards.creditCardCancelPayment, scheduledPayment),
      throughDesk(
        command(pointsLedgerApi.endpoints.redeemPointsCreditCard, async () => ({
          points: 500,
          ...(await account()),
          idempotency_key: randomUUID(),
        })),
        async () => ({ type: 'points-redemption', cents: 500 }),
      ),
      command(money.bankingCommandDebitCardToLoanStartPayment, async () => ({
        ...loan,
        amount: 20,
        payment_token: { device_id: await cardOutside(EVELYN) },
        idempotency_key: randomUUID(),
      })),
      throughDesk(
        command(loanPayments.makeLoanPayment, async () => ({
          ...(await laterLoan()),
          payment_method: { type: 'VOSTREL', ...lenders },
          settlement_option_id: await settlement(),
        })),
        async () => {
          const { accountId: loansAccountId, loanId } = await laterLoan();
          return { type: 'loan-payment', loansAccountId, loanId, cents: 2500 };
        },
      ),
    ],
  ],
  [
    'an advance, and paying it back',
    EVELYN,
    [
      throughDesk(
        command(cashAdvanceApi.endpoints.requestCashAdvance, async () => ({
          account_id: advanceAccount(),
          amount: 50,
          fee: 1.5,
          pocket_id: checkingOf(EVELYN),
          idempotency_key: randomUUID(),
        })),
        cashAdvanceTrail,
      ),
      throughDesk(
        command(cashAdvanceApi.endpoints.payCashAdvance, async () => ({
          account_id: advanceAccount(),
          amount: 50,
          pocket_id: checkingOf(EVELYN),
          idempotency_key: randomUUID(),
        })),
        cashAdvanceTrail,
      ),
    ],
  ],
  [
    'transfers that repeat',
    EVELYN,
    [
      command(money.bankingCommandTransferFundsOwnedPocketRecurring, {
        origin_pocket_id: checkingOf(EVELYN),
        destination_pocket_id: pocket('savings').pocket_id,
        amount: 15,
        ...repeated(),
      }),
      command(money.bankingCommandCreditPocketFromLinkedAccountRecurring, async () => ({
        pocket_id: checkingOf(EVELYN),
        linked_account_id: await bankOutside(EVELYN),
        amount: 16,
        ...repeated(),
      })),
      command(money.bankingCommandDebitPocketToLinkedAccountRecurring, async () => ({
        pocket_id: checkingOf(EVELYN),
        linked_account_id: await bankOutside(EVELYN),
        amount: 17,
        ...repeated(),
      })),
    ],
  ],
  [
    'bills, checks and people outside the app',
    EVELYN,
    [
      command(billPayApi.endpoints.billPayCommandPayBill, {
        biller_id: waterBiller.biller_id,
        pocket_id: checkingOf(EVELYN),
        amount: 18,
        idempotency_key: randomUUID(),
      }),
      command(mailedCheckCommands.endpoints.bankingCommandMailACheck, {
        pocket_id: checkingOf(EVELYN),
        recipient_name: 'Ana López',
        recipient_address: mailing_address,
        amount: 20,
        idempotency_key: randomUUID(),
      }),
      command(sendApi.endpoints.bankingCommandVantuToVantuExternalSend, {
        user_id: EVELYN.userId,
        source_pocket_id: checkingOf(EVELYN),
        amount: 12,
        recipient_phone_number: '+14795550188',
      }),
    ],
  ],
  [
    'a purchase with the wallet',
    EVELYN,
    [
      command(haldenPaymentsApi.endpoints.initiatePayment, {
        card_id: 'wallet-card-credit',
        qr_code: 'GROVANEPAY.1.PS.0417',
      }),
    ],
  ],
  [
    'payments that are held back at first',
    EVELYN,
    [
      command(sendApi.endpoints.bankingCommandVerifyInternalSend, held('Internal')),
      command(sendApi.endpoints.bankingCommandVerifyExternalSend, held('External')),
      command(
        verificationCommands.endpoints.bankingCommandVantuToVantuCancelCustomerVerification,
        held('External'),
      ),
      command(
        verificationCommands.endpoints.bankingCommandDebitOctCompleteCustomerVerification,
        heldPush,
      ),
      command(
        verificationCommands.endpoints.bankingCommandDebitOctCancelCustomerVerification,
        heldPush,
      ),
      command(money.bankingCommandDebitCardToPocketCapturePartial, partOfFunding),
    ],
  ],
  [
    'checks',
    EVELYN,
    [
      command(checks.bankingCommandConfirmRdcDeposit, photographedCheck),
      command(checks.bankingCommandUpdateRdcDeposit, photographedCheck),
    ],
  ],
  [
    'money that arrives abroad',
    ROSA,
    [command(abroad.completeGlobalTransfer, prepareTransferAbroad)],
  ],
  [
    'coins',
    EVELYN,
    [
      throughDesk(
        command(coins.createOrder, async () => {
          const estimate = coins.orderEstimate.initiate(
            {
              amount: 10,
              currency: 'USD',
              source: { currency: 'USD', type: 'POCKET', source_id: checkingOf(EVELYN) },
              destination: {
                currency: 'BTC',
                type: 'CRYPTOCURRENCY',
                destination_id: checkingOf(EVELYN),
              },
            },
            { track: false },
          );
          return { quote_id: (await store.dispatch(estimate).unwrap()).quote_id };
        }),
        async () => ({
          type: 'crypto-order',
          cryptoId: selectCryptoEnrollmentId(store.getState()) ?? '',
          symbol: 'BTC',
          isSell: false,
          cents: 1000,
        }),
      ),
    ],
  ],
];

/**
 * Gathers a filled-in form in the order the app needs it: first the questionnaire, which opens a
 * claim and gives its id, then the transactions that can be disputed, then the answers. Both
 * requests go through `ask`, so their replies have to arrive.
 */
async function fillInDispute() {
  const userId = EVELYN.userId;
  const pocketId = checkingOf(EVELYN);
  const { claim_id: claimId } = await ask<DisputeQuestionnaireReply>(
    'generateTransactionDisputeForm',
    { userId },
  );
  const { pages } = await ask<{ pages: DisputableTransactionsReply[] }>(
    'getDisputableTransactions',
    { userId, pocketId },
  );
  // The list comes in pages; the first transaction of the first page will do, whichever it is.
  const charge = pages[0]?.transactions[0];
  // The answer carries the transaction's own id, token and amount, so the claim is about the full
  // sum of this one charge.
  const pick = {
    id: 'transaction',
    transaction_id: charge?.trn_id,
    marqeta_token: charge?.marqetaToken,
    dispute_amount: charge?.amount,
  };
  // Two questions are answered, each by its id: which transaction it is, and why, here that it was
  // charged twice.
  const responses = [
    { question_id: 'transactions', answers: [pick] },
    { question_id: 'reason', answers: [{ id: 'duplicate' }] },
  ];
  return { userId, pocketId, claimId, form: { responses } };
}

/** What is neither a payment nor looked for where its reply is lost. */
export const OTHERS: typeof VISITS = [
  [
    'where a credit builder’s savings go',
    EVELYN,
    [
      command(creditBuilder.creditBuilderCommandSetLoanPayoutDestination, {
        ...builder,
        payment_source: PaymentSourceType.Pocket,
        payment_source_id: pocket('savings').pocket_id,
      }),
    ],
  ],
  [
    'a fraud alert on the way to a credit builder',
    MARISOL,
    [
      command(application.creditBuilderCommandApply, { user_id: MARISOL.userId }),
      command(application.creditBuilderCommandAckFacta, decided),
    ],
  ],
  [
    'the number of a phone plan',
    MILO,
    [command(phonePlan.createAccount, undefined), command(phonePlan.createPorting, ownNumber)],
  ],
  [
    'the rest of the profile',
    EVELYN,
    [
      command(profile.updateProfileUserOnboardingEmail, { email: 'eve@example.com' }),
      command(profile.updateProfileUserOnboardingDOB, { dob: '1990-04-13' }),
      command(profile.updateProfileUserOnboardingSSN, { ssn: '123456789' }),
      command(profile.updateProfileUserOnboardingSSNLast4, { ssnLastFour: '1234' }),
      command(profile.updateProfileUserOnboardingIncome, { annualIncomeDollars: 51_000 }),
      command(profile.updateProfileUserOpenMailingAddress, mailing_address),
    ],
  ],
  [
    'where somebody lives whose details are locked',
    DARIO,
    [
      command(profile.updateProfileUserRestrictedHomeAddress, mailing_address),
      command(profile.updateProfileUserRestrictedMailingAddress, mailing_address),
    ],
  ],
  [
    'how the customer signs in',
    EVELYN,
    [
      command(users.authenticationCommandUpdateEmail, async () => {
        const email = 'eve.brooks@example.com';
        await store.dispatch(
          users.authenticationCommandStartEmailOwnership.initiate({ email }, { track: false }),
        );
        const answer = { email, otp: '123456' };
        const proof = await store
          .dispatch(
            users.authenticationCommandVerifyEmailOwnership.initiate(answer, { track: false }),
          )
          .unwrap();
        return { ...proof, user_id: EVELYN.userId, contact: email };
      }),
      command(users.authenticationCommandUpdatePhoneNumber, async () => {
        const phone_number = '+14795550144';
        await store.dispatch(
          users.authenticationCommandStartPhoneNumberOwnership.initiate(
            { phone_number },
            { track: false },
          ),
        );
        const answer = { phone_number, otp: '123456' };
        const proof = await store
          .dispatch(
            users.authenticationCommandVerifyPhoneNumberOwnership.initiate(answer, {
              track: false,
            }),
          )
          .unwrap();
        return { ...proof, user_id: EVELYN.userId, contact: phone_number };
      }),
      command(users.authenticationCommandDisassociatePhoneNumber, { user_id: EVELYN.userId }),
    ],
  ],
  [
    'a dispute, and people from the address book',
    EVELYN,
    [
      command(endpointNamed('submitDisputeIntakeForm'), fillInDispute),
      command(people.bankingCommandSyncContacts, {
        user_id: EVELYN.userId,
        phone_numbers: [CARLOS.phone],
      }),
    ],
  ],
  [
    'a credit card that is damaged, and a bank that tells what it holds',
    EVELYN,
    [
      command(creditCards.replaceCard, ofCreditCard('credit-card-physical')),
      command(
        devices.verifyBankAccountDevicePlaid,
        bankWhere(({ account_number_last4 }) => account_number_last4 === '3305'),
      ),
      command(outside.bankingCommandMakeLinkedAccountBalanceInquiry, async () => ({
        linked_account_id: await bankOutside(EVELYN),
      })),
    ],
  ],
  [
    'an order for shares, and where an investor works',
    NORA,
    [
      throughDesk(command(trades.placeInvestOrder, orderOfShares()), async () => ({
        type: 'invest-order',
        accountId: investor.account_id,
        symbol: 'GRV',
        isSell: false,
        cents: 1007,
      })),
      command(endpointNamed('updateProfileUser'), { employer_address: { ...mailing_address } }),
    ],
  ],
  [
    'a card that pays a loan in a partner’s page',
    EVELYN,
    [
      command(partnerLoan.startPosLoan, ordered),
      command(partnerLoan.addPosLoanCard, {
        ...ordered,
        submit: typed(async () => `/posloan/v1/applications/${ordered.posLoanId}/card`, {
          CARD_NUMBER: '4242424242424242',
        }),
      }),
    ],
  ],
  [
    'a credit score',
    CARLOS,
    [
      command(endpointNamed('enrollCreditInsights'), {
        accepted_tcs: [{ name: 'CREDIT_REPORT_AUTHORIZATION', version: 2 }],
      }),
    ],
  ],
];

/**
 * One process for the whole test file. Visits don't disturb each other in it, as each sign-in
 * sends a key of its own for its state.
 */
let standIn: ChildProcess;
/**
 * Known once the process has greeted. The fetch of `signIn` reads it with each request, so nobody
 * may sign in before `beforeAll` is done.
 */
let port: string | undefined;

beforeAll(async () => {
  // Port 0 has the system pick a free one, so that test files which run side by side don't compete
  // for a port.
  standIn = spawn('node', ['sandbox/main.ts', '--port', '0'], { stdio: 'pipe' });
  // Waits for the first output, which also tells that the process is up. `once` gives the
  // arguments of the event as a list; the first is a buffer, hence the `String` below.
  const [greeting] = standIn.stdout ? await once(standIn.stdout, 'data') : [];
  // The port is read from the greeting: `localhost:51234` gives '51234'. The greeting has to name
  // the address in its first piece of output.
  port = /localhost:(\d+)/.exec(String(greeting))?.[1];
});

afterAll(async () => {
  // Nothing is read any more.
  store.dispatch(customerLeft());
  // The listener of the next line is set in time, because the exit is reported in a later turn of
  // the event loop.
  standIn.kill();
  // Waits until the process is gone, so that it doesn't outlive the test file.
  await once(standIn, 'exit');
});

type Fate = 'heard' | 'refused' | 'carried out without a reply';
/**
 * Shared by all requests, and changed for a while by preparations such as `orderShares`. So
 * commands have to be sent one after another: one that ran beside a preparation would meet the
 * wrong fate.
 */
let fate: Fate = 'heard';

/** Says what becomes of the next commands. */
export function setFate(next: Fate) {
  // Holds until the next call. `signIn` posts its test data under the same fate, so it has to be
  // 'heard' while a customer signs in.
  fate = next;
}

/** Signs in to a state of the stand-in that nobody has used. */
export async function signIn(customer: Customer) {
  const { phone, userId, cards, bookings, taxId, accountType } = customer;
  // The key of the state, sent along with each request. The same customer can sign in again and
  // finds nothing of what was done in an earlier visit.
  const state = randomUUID();
  // The phone's fetch has no phone under it here; Node's own takes its place.
  const reach: typeof fetch = runInThisContext('fetch');
  // Set anew with each sign-in, as the function holds on to `state`. All that follows in here goes
  // through it, so the test data ends up in the state the customer will use.
  globalThis.fetch = async (input, init) => {
    // Callers may give an address with options or a finished request; this makes one form of both.
    const request = new Request(input, init);
    // Whatever isn't a GET counts as a command. Reads pass under every fate, so the app can still
    // look up what has become of a command.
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
    // A fetch whose connection fails rejects with a TypeError, so the app meets the same thing
    // here as with a lost network.
    throw new TypeError('Failed to fetch');
  };
  // Comes first, as the account has to be there before anything can be changed on it. The request
  // names no phone: in a fresh state the first account opened gets the number of `TERRY`.
  if (accountType) {
    const body = JSON.stringify({ accountType });
    const headers = { 'content-type': 'application/json' };
    await fetch('http://localhost:1/test-data/user', { method: 'POST', headers, body });
  }
  // Fields that are undefined are left out by `JSON.stringify`, so a customer with bookings alone
  // leaves the cards as they are.
  if (cards || bookings) {
    const body = JSON.stringify({ phone, cards, bookings });
    await fetch('http://localhost:1/sandbox/banking', { method: 'POST', body });
  }
  // The visit that opens a credit builder sets `taxId` to undefined for `MARISOL`. This step is
  // then skipped, and her application meets no fraud alert.
  if (taxId) {
    const body = JSON.stringify({ phone, profile: { last_four_ssn: taxId } });
    await fetch('http://localhost:1/sandbox/profile', { method: 'POST', body });
  }
  // Comes before the sign-in, so that the store is done with the former customer when the session
  // and the user id of the new one arrive.
  store.dispatch(customerLeft());
  // The steps rest on each other: a code is asked for, the code is traded for a session, and with
  // that session set the passcode is entered.
  await startPhonePasswordless(phone);
  await setSession(await loginPasswordless({ username: phone, otp: '123456', realm: 'sms' }));
  await loginWithPasscodeAndSetSession({ passcode: '4826' });
  // Selectors and requests go by this id, so it is set before the two reads below and before any
  // command of a visit.
  store.dispatch(updateUserId(userId));
  // Home has read these.
  await store.dispatch(getBankingCards.initiate({ userId }));
  // Neither read is unsubscribed, so RTK Query keeps both lists in the store and can read them
  // again when a command makes them out of date.
  await store.dispatch(getBankingLinkedAccounts.initiate({ userId, nameWithoutLastFour: true }));
}

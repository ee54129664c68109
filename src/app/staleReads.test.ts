import { readdirSync, readFileSync } from 'node:fs';
// First, as it also says what stands in for the phone.
import { VISITS } from './commandsForTests';
import { type Customer, signIn, store } from './commandsForTests/harness';

import '@/core/comms/commsSubscriptionsApi';
import '@/domain/banking/cashBarcodeApi';
import '@/domain/creditCard/creditCardStatementsApi';
import '@/domain/documents/documentsApi';
import '@/domain/loans/posLoanApi';
import '@/domain/payLater/payLaterApi';
import '@/domain/points/pointsApi';
import '@/domain/rewards/rewardsOffersApi';
import '@/domain/wallet/haldenPaymentsApi';
import {
  selectActiveCashAdvanceAccountIdFromEnrollment,
  selectActiveWalletId,
  selectCreditBuilderIds,
  selectCreditCardEnrollmentId,
  selectCryptoEnrollmentId,
  selectInvestEnrollmentId,
  selectLoansAccountId,
  selectWirelessEnrollmentId,
} from '@/core/enrollments/enrollmentIdSelectors';
import { apiFamilies, customersFamilies } from '@/core/store/createStore';
import { latestTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';

/** How long the stand-in's lists take to follow a command. The app looks a little later. */
const LATE_MS = 60;
jest.mock('@/core/api/constants/generalConstants', () => ({
  ...jest.requireActual('@/core/api/constants/generalConstants'),
  TRANSFER_POST_CREATE_DELAY_MS: 80,
  READ_ON_AFTER_MS: { early: [80], late: [180, 250] },
}));
// The checks of a store under development would take longer than all the reads.
jest.mock('@reduxjs/toolkit', () => {
  const toolkit = jest.requireActual('@reduxjs/toolkit');
  const unchecked = { immutableCheck: false, serializableCheck: false };
  return {
    ...toolkit,
    configureStore: (options: { middleware: (ofDefault: () => unknown) => unknown }) =>
      toolkit.configureStore({
        ...options,
        middleware: (ofDefault: (checks: object) => unknown) =>
          options.middleware(() => ofDefault(unchecked)),
      }),
  };
});

type Definition = { type: 'query' | 'infinitequery' | 'mutation'; providesTags?: unknown };

/** What the app asks the back end, by its name. */
function findEndpoints(): [name: string, definition: Definition][] {
  for (const file of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
    const isOfCustomers =
      /^(core|domain|modules|tabs)\/.*\.ts$/.test(file) && !/\.(test|web)\./.test(file);
    if (
      isOfCustomers &&
      /injectEndpoints\(|createApi\(/.test(readFileSync(`src/${file}`, 'utf8'))
    ) {
      require(`../${file}`);
    }
  }
  return apiFamilies
    .filter(({ reducerPath }) => reducerPath !== 'asyncStorageApi')
    .flatMap((api) => {
      const found: [string, Definition][] = [];
      const note = (name: string) => (definition: Definition) =>
        void found.push([name, definition]);
      const names = Object.keys(api.endpoints);
      (api as unknown as { enhanceEndpoints: (more: object) => void }).enhanceEndpoints({
        endpoints: Object.fromEntries(names.map((name) => [name, note(name)])),
      });
      return found;
    });
}

test('each read says what it hangs on, or that it is asked for once', () => {
  const reads = findEndpoints().filter(([, { type }]) => type !== 'mutation');
  const silent = reads.filter(([, { providesTags }]) => providesTags === undefined);
  expect(silent.map(([name]) => name)).toEqual([]);
  // Whatever bears another is never renewed.
  const known = customersFamilies.flatMap(({ tagTypes }) => tagTypes);
  const unknown = reads.filter(
    ([, { providesTags: tags }]) =>
      Array.isArray(tags) && tags.some((tag) => !known.includes(tag.type ?? tag)),
  );
  expect(unknown.map(([name]) => name)).toEqual([]);
});

/** What changes nothing that a read shows, or not by itself. */
const CHANGE_NOTHING_SHOWN = [
  // They send a code or a link, or take it for a proof with which something else is done.
  'authenticationCommandStartMagicLinkStepUp',
  'authenticationCommandCompleteMagicLinkStepUp',
  'authenticationCommandStartEmailOwnership',
  'authenticationCommandVerifyEmailOwnership',
  'authenticationCommandStartPhoneNumberOwnership',
  'authenticationCommandVerifyPhoneNumberOwnership',
  'authenticationCommandStartPasscodeReset',
  'authenticationCommandSubmitPasscodeResetStepUp',
  'verifyAccountRecoveryOtp',
  'authenticationCommandStartAccountMerge',
  'verifyIVRComm',
  'startIdentityVerification',
  'resendBankingWalletDeviceCode',
  'bankingCommandResendSendCode',
  'bankingCommandVerifyRecipient',
  'bankingCommandDebitOctResendVerificationCode',
  'resendPosLoanEmailOTP',
  'resendPosLoanSmsOTP',
  'verifyCreditCardOnboardingSSN',
  // A passcode shows nowhere.
  'authenticationCommandSetPasscode',
  'authenticationCommandResetPasscode',
  // Nothing of the customer has been read yet, or all is read anew with the session that they bring.
  'authenticationCommandCreateUserV2',
  'authenticationCommandClaimUnauthenticatedUser',
  'authenticationCommandVerifyAccountMerge',
  'submitPartnerLeadOAuthCode',
  'authenticationWebhookOauthAccept',
  // They only ask.
  'checkDupeAccount',
  'checkDupeAccountV2',
  'profileCommandVerifyAddress',
  'verifyAddress',
  'orderEstimate',
  'updateGlobalTransfer',
  'getInAppLoanDisclosure',
  'getDealsLatest',
  'generateTransactionDisputeForm',
  // They open a partner's page, or a session there.
  'bankingCommandCreatePinwheelAccessToken',
  'bankingCommandCreateAtomicAccessToken',
  'bankingCommandCardSwitchingCreateEditSession',
  'addCardToPartnerWallet',
  'createGigsConnectSession',
  // Money moves when a cashier has scanned the barcode, or the check is confirmed.
  'bankingCommandCreateCashInBarcode',
  'bankingCommandCreateCashOutBarcode',
  'bankingCommandStartRdcSession',
  'bankingCommandCreateRdcDepositItem',
  'bankingCommandCancelRdcDeposit',
  // We note what the customer did or thinks.
  'creditBuilderCommandTrackSawInfo',
  'creditCardOnboardingTrackFOOCAction',
  'createKardAttribution',
  'answerPoll',
  // The pages of an application follow it themselves, and read anew what it has opened.
  'createApplication',
  'createPosLoanApplication',
  'deleteRecoverableRejection',
  'startCreditScoreOnboardingApplication',
  'submitCreditScoreApplication',
  'startUserApplication',
  'startApplication',
  'startCrossSellApplication',
  'assignDDAPartnerBank',
  'startLeadApplication',
  'syncLeadToExistingApplication',
  'updatePersonName',
  'updatePersonEmail',
  'updatePersonDob',
  'updatePersonSsn',
  'updateHomeAddress',
  'updateMailingAddress',
  'updateProductType',
  'acceptTermsAndConditions',
  'submitApplication',
  'submitAdditionalPiiStepup',
  'cancelDocumentReview',
  'submitTamloApply',
  'claimTamloGrovaneReferral',
  'claimTamloCrewlineReferral',
  'createTamloGrovaneReferral',
  'createTamloGrovaneAnonymousReferral',
  'createTamloCrewlineAnonymousReferral',
  'createCreditCardOnboardingApplication',
  'submitCreditCardOnboardingApplication',
  'acceptCreditCardOnboardingApplication',
  'creditCardPersonaSubmit',
  'creditCardUpdateApplicationEmail',
  'grantConsent',
  // So does a chat.
  'createInteraction',
  'updateInteraction',
  'sendEvent',
  'sendMessage',
  'disconnectChat',
  'sendChatMessage',
  'generateChatUrl',
  'escalateToAgent',
  'performSupportAction',
  'initiateFileUpload',
  // The page reads anew what is left of the pay, and the account when the advance is there.
  'createAdvance',
  'fennixControllerCreateFennixAdvance',
  // They write into what shows it.
  'declineQuickScreenOffer',
  'recordReferAFriendInvitation',
];

test('each command is run below, or changes nothing that shows', () => {
  const commands = findEndpoints().filter(([, { type }]) => type === 'mutation');
  const run = VISITS.flatMap(([, , sent]) => sent);
  const known = [...new Set([...run.map(({ name }) => name), ...CHANGE_NOTHING_SHOWN])];
  expect(known.sort()).toEqual([...new Set(commands.map(([name]) => name))].sort());
});

type Read = { name: string; args?: unknown };
type Endpoint = {
  initiate: (args: unknown, options?: object) => never;
  select: (args: unknown) => (state: unknown) => { data?: unknown };
};

const endpointOf = ({ name }: Read) => {
  const endpoints = apiFamilies.map((api) => api.endpoints as Record<string, Endpoint>);
  const endpoint = endpoints.find((one) => name in one)?.[name];
  if (!endpoint) throw new Error(`There is no ${name}`);
  return endpoint;
};
/** The time of day is left out, as it moves by itself. */
const shownBy = (read: Read) =>
  JSON.stringify(endpointOf(read).select(read.args)(store.getState()).data)?.replace(
    /T\d\d:\d\d:[\d.]+Z/g,
    '',
  );
const readAll = (reads: Read[], options?: object) =>
  Promise.all(reads.map((read) => store.dispatch(endpointOf(read).initiate(read.args, options))));
const ANEW = { subscribe: false, forceRefetch: true };

/** What the app can show of the customer's products. Prices are left out, which move by themselves. */
function readsOf({ userId }: Customer): Read[] {
  const state = store.getState();
  const checking = { pocketId: `pocket-checking-${userId}`, userId };
  const loan = { pocketId: `loan-trailhead-cycles-${userId}`, userId };
  const groups: [args: unknown, names: string[]][] = [
    [
      { userId },
      [
        'getAuthenticationUser',
        'getBankingActivationChecklist',
        'getBankingCards',
        'getBankingCheckDeposits',
        'getBankingPockets',
        'getBankingRecurringTransfers',
        'getBankingUserPhysicalCard',
        'getBankingUserPlusStatus',
        'getBankingUserRoundups',
        'getBankingUsersUserId',
        'getBillers',
        'getCashOutLimits',
        'getCommsSubscriptionPreferences',
        'getLoanDisclosures',
        'getLoanPockets',
        'getLoanSpendingPower',
        'getMilestones',
        'getPointsLedgerEntries',
        'getPointsLedgerSummary',
        'getPosLoanFeatures',
        'getProfileFeatureFlags',
        'getRewardsOffersV2',
        'getTransactionsLifetimeValues',
        'getUserACHTransferLimits',
        'getUserDebitAFTSendLimitsV2',
        'getUserDebitOCTSendLimitsV2',
        'getUserUserIdFeatures',
        'getUserVantuToVantuSendLimits',
      ],
    ],
    [
      undefined,
      ['getAccountUser', 'getProfileUser', 'getCryptoApplications', 'getRedemptionOptions'],
    ],
    [{ userId }, ['getVantuToVantuUserContacts', 'getVantuToVantuRecentContacts']],
    [{ userId, mode: 'EARN' }, ['getUserCampaigns']],
    [{ userId, nameWithoutLastFour: true }, ['getBankingLinkedAccounts']],
    [{ userId, oneTimeUse: 'false' }, ['getBankingWalletDevicesSources']],
    [{ user_id: userId, device_type: ['BANK_ACCOUNT'] }, ['getFinancialDevices']],
    [checking, ['getPocketActivity', 'getDisputeStatus']],
    [{ pocketId: checking.pocketId }, ['getBankingPocketsPocketIdSearchMetaData']],
    [latestTransactionsRequest(checking, true), ['getBankingPocketsPocketIdCombinedTransactions']],
    [loan, ['getLoanActivityFeedWithSchedule']],
  ];
  const addProduct = (key: string, id: string | null | undefined, names: string[]) => {
    if (id) groups.push([{ [key]: id }, names]);
  };
  addProduct('pocketIds', selectCreditBuilderIds(state), ['getCreditBuilderPockets']);
  addProduct('account_id', selectCreditCardEnrollmentId(state), [
    'getAccountAutopay',
    'getAutopayEligibility',
    'getCreditCardAccount',
    'getCreditCardAccountOsnProfile',
    'getCreditCards',
    'getCreditCardTransactions',
    'getCreditCardTransactionsMerchants',
  ]);
  const wallet = selectActiveWalletId(state);
  addProduct('wallet_id', wallet, ['getCardTransactions', 'getWalletDefaultCard']);
  if (wallet) groups.push([{ includeRemoved: false }, ['getWalletCards']]);
  addProduct('accountId', selectLoansAccountId(state), [
    'getLoansAccountSummary',
    'getLoansOverview',
    'getPurchasePower',
  ]);
  addProduct('cash_advance_account_id', selectActiveCashAdvanceAccountIdFromEnrollment(state), [
    'getCashAdvanceAccount',
  ]);
  addProduct('crypto_id', selectCryptoEnrollmentId(state), ['getCryptoOrders']);
  addProduct('account_id', selectInvestEnrollmentId(state), [
    'getBeneficiaries',
    'getInvestRecurringOrders',
    'getTrustedContact',
  ]);
  addProduct('wirelessId', selectWirelessEnrollmentId(state), [
    'getCheckoutQuotes',
    'getPayments',
    'getSubscription',
  ]);
  return groups.flatMap(([args, names]) => names.map((name) => ({ name, args })));
}

let requestsUnderWay = 0;
let requestsSent = 0;

async function fallBehind() {
  await fetch('http://localhost:1/sandbox/late-books', {
    method: 'POST',
    body: JSON.stringify({ forMs: LATE_MS }),
  });
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    requestsUnderWay += 1;
    requestsSent += 1;
    return send(...request).finally(() => {
      requestsUnderWay -= 1;
    });
  };
}

/** Ends once what a command has touched was read anew. One quiet moment may be the machine's, which was busy elsewhere. */
async function settle() {
  let quietMoments = 0;
  while (quietMoments < 2) {
    const sentBefore = requestsSent;
    await new Promise((resolve) => setTimeout(resolve, 130));
    const isQuiet = requestsUnderWay === 0 && requestsSent === sentBefore;
    quietMoments = isQuiet ? quietMoments + 1 : 0;
  }
}

/** What the flow itself reads anew at its end, and a name that nobody is told of themselves. */
const SEEN_TO = [
  'updateProfileUserOnboardingName: getLoanPockets',
  'updateProfileUserOnboardingName: getCreditBuilderPockets',
  'globalTransferCreateConsumerProfile: getBankingUsersUserId',
  'submitPosLoanApplication: getBankingUsersUserId',
  'submitPosLoanApplication: getProfileUser',
  'submitPosLoanApplication: getLoanPockets',
  'submitPosLoanApplication: getCreditBuilderPockets',
  'submitDisputeIntakeForm: getDisputeStatus',
  'bankingCommandDebitOctCompleteCustomerVerification: ',
  'initiatePayment: ',
  // The stand-in lists it at the third reading, however late that is.
  'addBankAccountDevicePlaid: getBankingLinkedAccounts',
];

test.each(VISITS)(
  'what shows is right without a reload: %s',
  async (_, customer, commands) => {
    await signIn(customer);
    const reads = readsOf(customer);
    await readAll(reads);
    await fallBehind();
    const old: string[] = [];
    for (const { name, send } of commands) {
      const { error } = await send();
      if (error) old.push(`${name} failed: ${JSON.stringify(error)}`);
      await settle();
      const shown = reads.map(shownBy);
      await readAll(reads, ANEW);
      old.push(
        ...reads
          .filter((read, at) => shownBy(read) !== shown[at])
          .map((read) => `${name}: ${read.name}`),
      );
    }
    expect(old.filter((one) => !SEEN_TO.some((known) => one.startsWith(known)))).toEqual([]);
  },
  60_000,
);

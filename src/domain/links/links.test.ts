/*
 * Checks where links lead, from the text of the link to the names and params of the screens. Each
 * case passes through follow, which builds a fresh store and context, finds the link's audience,
 * routes it and sums up the outcome. The tables cover signed-in customers and everybody else;
 * single tests cover deferred links, noted onboarding details and unknown paths. Ids in the links,
 * such as late or p2, refer to the loans and pockets that follow sets up.
 */
import { createStore } from '@/core/store/createStore';
import { getAllBankingAvailabilityFlagsWithStatus } from '@/domain/banking/availability/availabilityFlags';
import { BANKING_FEATURE_AVAILABLE } from '@/domain/banking/availability/availabilityStatuses';
import { type BankingPocket, PocketType } from '@/domain/banking/endpoints';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import type { BankingSwitches } from './bankingLinkHandlers';
import type { LinkContext, LinkDependencies } from './LinkContext';
import type { LinkState } from './LinkState';
import { audienceOf, routeLink } from './routeLink';

// Keeps log output out of the test report for the whole run of this file. Only console.log is
// replaced, so console.warn and console.error still print.
jest.spyOn(console, 'log').mockImplementation(() => {});

/**
 * A link carries the partner's id and the details screen receives the other one, so
 * link/pay-later/late has to end at loan-late. Had both been equal, the table couldn't tell
 * whether the loan was looked up at all.
 */
const loan = (id: string, state: string, pause_reason?: string) =>
  ({ loan_id: `loan-${id}`, partner_loan_id: id, state, pause_reason }) as PayLaterLoan;
/**
 * Without a status the pocket counts as active. That is why p1, p2 and p4 are usable and only p3
 * is turned down for its status.
 */
const pocket = (pocket_id: string, type: PocketType, status?: 'FROZEN') =>
  ({ pocket_id, type, status }) as BankingPocket;

/**
 * Whatever is given is spread over the defaults in follow, so a case names only what differs.
 * Outages go into down, apart from banking, since they are merged feature by feature: an outage of
 * BILL_PAY leaves the others available.
 */
type Changes = {
  banking?: Partial<Omit<BankingSwitches, 'bankingFlagsAvailability'>>;
  /** Features that are out of service, with what is wrong. */
  down?: Partial<BankingSwitches['bankingFlagsAvailability']>;
  dependencies?: Partial<LinkDependencies>;
  flags?: { isV2?: boolean; hasFrontDoor?: boolean; isLDFlagsInitialized?: boolean };
};

/** Follows a link, and tells where it leads as "Welcome, Onboarding > Screen {parameters}". */
function follow(link: string, { banking, down, dependencies, flags = {} }: Changes = {}) {
  // Routing writes partner, product and campaign details to the store. With a shared one, what an
  // earlier link noted could pass for the result of a later one.
  const store = createStore();
  const deferred: string[] = [];
  const context: LinkContext = {
    dispatch: store.dispatch,
    // Records the path in place of storing it, so a case can check both that a link was put off
    // and in which form.
    deferLink: (path) => deferred.push(path),
    dependencies: {
      isPayLaterLoansReady: true,
      isPointsReady: true,
      isRewardsReady: true,
      isRewardsEligible: true,
      isBankingUserFeaturesReady: true,
      isBankingPocketsReady: true,
      ...dependencies,
    },
    userData: {
      allPayLaterLoans: [
        loan('late', 'DELINQUENT'),
        loan('new', 'PENDING'),
        loan('done', 'SETTLED'),
        loan('hidden', 'HIDDEN'),
        loan('stopped', 'PAUSED', 'OTHER'),
        loan('returned', 'PAUSED', 'RETURN'),
      ],
      pockets: [
        pocket('p1', PocketType.Spending),
        pocket('p2', PocketType.Saving),
        pocket('p3', PocketType.Saving, 'FROZEN'),
        pocket('p4', PocketType.PosLoan),
      ],
      banking: {
        isDownstateEnabled: true,
        bankingFlagsAvailability: {
          ...getAllBankingAvailabilityFlagsWithStatus(BANKING_FEATURE_AVAILABLE),
          ...down,
        },
        isNewTransferExperienceEnabled: true,
        isGlobalTransferEnabled: true,
        isGlobalTransferOnboardingCompleted: true,
        isRdcEnabled: true,
        isNewCheckDepositExperienceEnabled: true,
        isWebBuild: false,
        ...banking,
      },
    },
    flags: {
      // An omitted flag reads as off, which makes the older onboarding without the front door the
      // starting point for the tables.
      getOnboardingV2Enabled: () => flags.isV2 === true,
      getFrontDoorEnabled: () => flags.hasFrontDoor === true,
      getEcomV2Enabled: () => true,
      isLDFlagsInitialized: flags.isLDFlagsInitialized ?? true,
    },
    launchUtms: { utm_source: 'launch' },
  };
  // The audience is asked for first, because routeLink needs it. A path without one skips routing,
  // so place is undefined and nothing is deferred.
  const audience = audienceOf(link, false);
  const state = audience && routeLink(link, audience, context);
  // Taken after routing, as a state read earlier would lack what the link has just written. In
  // noted the campaign values are spread last and would win over an onboarding field of the same
  // name.
  const { onboarding, utms } = store.getState();
  return {
    place: state && describeState(state),
    deferred,
    audience,
    noted: { ...onboarding?.onboarding, ...utms.utms },
  };
}

/**
 * Routes that lie on one another are joined by commas and nested ones by arrows: Welcome below
 * Onboarding, which holds a screen, reads "Welcome, Onboarding > Screen". An index narrows this to
 * the one route it points at. Params of a route that has a nested state aren't shown, so a case
 * can't check those.
 */
const describeState = ({ routes, index }: LinkState): string =>
  (index === undefined ? routes : routes.slice(index, index + 1))
    .map(({ name, params, state }) =>
      state
        ? `${name} > ${describeState(state)}`
        : params && JSON.stringify(params) !== '{}'
          ? `${name} ${JSON.stringify(params)}`
          : name,
    )
    .join(', ');

/**
 * Where customers end up when a feature is switched off, out of service or not for them. The link
 * to home leads there too, whatever screen its query names.
 */
const BALANCE = 'Landing > HomeTab > Balance';

// Many rows come in pairs that differ in one condition. A payment link opens the repayment sheet
// for the DELINQUENT loan but not for the PENDING one, and a PAUSED loan gets its own screen
// unless the reason is RETURN. An outage of ADD_MONEY_ACH_IN closes add-money, while one of
// MOVE_MONEY_ACH_OUT doesn't. An undefined place means that the link belongs to customers but
// opens nothing, as with the hidden loan or the frozen pocket p3.
describe('links of signed-in customers', () => {
  test.each<[string, string | undefined, Changes?]>([
    [
      'link/pay-later/late?make_payment=true',
      'PayLater > InProgressLoanDetails {"triggerRepaymentSheet":true,"loanId":"loan-late"}',
    ],
    [
      'link/pay-later/new?make_payment=true',
      'PayLater > InProgressLoanDetails {"triggerRepaymentSheet":false,"loanId":"loan-new"}',
    ],
    ['link/pay-later/new/manage', 'PayLater > ManageLoan {"loanId":"loan-new"}'],
    [
      'link/pay-later/done?make_payment=true',
      'PayLater > CompletedLoanDetails {"loanId":"loan-done"}',
    ],
    ['link/pay-later/stopped', 'PayLater > PausedPayment {"loanId":"loan-stopped"}'],
    [
      'link/pay-later/returned',
      'PayLater > InProgressLoanDetails {"triggerRepaymentSheet":false,"loanId":"loan-returned"}',
    ],
    ['link/pay-later/hidden', undefined],
    ['link/pay-later/stranger', undefined],
    [
      'link/pay-later/purchase-power',
      'PayLater > PayLaterPurchasePower',
      { dependencies: { isPayLaterLoansReady: false } },
    ],
    ['link/pay-later/barcode/b7?x=1', 'PayLater > PosLoanInStoreBarcodeScreen {"loanId":"b7"}'],
    [
      'link/loan/p4/repayment',
      'LoanDetail > LoanDetails {"pocketId":"p4","triggerRepaymentSheet":"repayment"}',
    ],

    ['link/points/campaign', 'Landing > VantuUpsTab > Discover'],
    ['link/rewards/upside-offer?id=o%261', 'Rewards > UpsideOffer {"offerId":"o&1"}'],
    ['link/rewards/upside-offer?id=o1', BALANCE, { dependencies: { isRewardsEligible: false } }],

    ['link/banking/billpay', 'MoveMoney > BillPay'],
    ['link/banking/billpay', BALANCE, { down: { BILL_PAY: 'VENDOR_SERVICE_OUTAGE' } }],
    [
      'link/banking/billpay',
      'MoveMoney > BillPay',
      { down: { BILL_PAY: 'LEDGER_OUTAGE' }, banking: { isDownstateEnabled: false } },
    ],
    [
      'link/banking/add-money',
      'MoveMoney > AddMoney',
      { down: { MOVE_MONEY_ACH_OUT: 'VENDOR_SERVICE_OUTAGE' } },
    ],
    ['link/banking/add-money', BALANCE, { down: { ADD_MONEY_ACH_IN: 'LEDGER_OUTAGE' } }],
    [
      'link/banking/transfer-money',
      'MoveMoney > Transfer',
      { banking: { isNewTransferExperienceEnabled: false } },
    ],
    ['link/banking/refer-a-friend', BALANCE, { banking: { isDownstateEnabled: false } }],
    ['link/banking/checkdeposit', BALANCE, { banking: { isWebBuild: true } }],
    ['link/global-transfer/onboarding', 'GlobalTransfer > GlobalTransferCountrySelectScreen'],
    [
      'link/global-transfer/countries',
      'GlobalTransfer > GlobalTransferFTUXScreen',
      { banking: { isGlobalTransferOnboardingCompleted: false } },
    ],

    ['link/pocket/p1', 'Landing > HomeTab > Banking'],
    ['link/pocket/p2', 'SavePocket > SavePocketDetails {"pocketId":"p2"}'],
    ['link/pocket/p3', undefined],
    ['link/pocket/p4', undefined],
    [
      'link/transaction/spend/t1/2/CARD',
      'Landing > HomeTab > Banking {"initPage":"checking"}, TransactionDetails {"trnId":"t1","sequenceNumber":2,"type":"CARD"}',
    ],
    [
      'link/transaction/p1/t1/2/GLOBAL_TRANSFER',
      'Landing > HomeTab > Banking {"initPage":"checking"}, GlobalTransferTransactionDetails {"trnId":"t1","sequenceNumber":2,"type":"GLOBAL_TRANSFER"}',
    ],
    ['link/debittransactionactivity', 'PocketTransactions {"pocketId":"p1"}'],
    ['link/home?screen=Profile&utm_source=mail', BALANCE],
  ])('%s leads to %s', (link, place, ...[changes]) => {
    // The changes are taken from a rest parameter because Jest hands a done callback to a function
    // that declares more parameters than the row has values. A short row would otherwise get that
    // callback as its changes and never finish. The empty list must match in length, so a link
    // that was deferred fails here.
    expect(follow(link, changes)).toMatchObject({ place, deferred: [], audience: 'customer' });
  });

  test.each<[string, keyof LinkDependencies]>([
    ['link/pay-later/late?make_payment=true', 'isPayLaterLoansReady'],
    ['link/points/screen', 'isPointsReady'],
    ['link/rewards/near-you', 'isRewardsReady'],
    ['link/gasrewardsmay24', 'isBankingUserFeaturesReady'],
    ['link/banking/billpay', 'isBankingUserFeaturesReady'],
    ['link/pocket/p2', 'isBankingPocketsReady'],
  ])('%s waits for its data', (link, dependency) => {
    // Only the named dependency is missing and the others stay ready, so the row proves which data
    // the link waits for.
    const { place, deferred } = follow(link, { dependencies: { [dependency]: false } });
    // The link must be kept once and whole, with its query, or opening it later would lose details
    // such as make_payment=true.
    expect({ place, deferred }).toEqual({ place: undefined, deferred: [link] });
  });
});

// The rows include links with missing or unknown values, which must not open a half-filled screen.
// An empty reset token, an unknown partner or the product banking in place of vantu_banking all
// lead to Welcome, and a consent link without its id leads to the expired screen. Where Welcome
// comes before another route, it lies beneath that screen. With the front door on, a link without
// a product opens it, while vantu_banking goes straight to the name.
describe('links for everybody else', () => {
  test.each<[string, string, Changes?]>([
    ['link/auth/reset-passcode?token=t1', 'PasscodeReset {"resetToken":"t1"}'],
    ['link/auth/reset-passcode?token=', 'Welcome'],
    ['link/oauth/authorize?client_id=c1', 'Welcome'],
    ['link/partner-lead/callback?partner=STRANGER&productType=vantu_banking', 'Welcome'],
    ['link/partner-lead/callback?partner=ORRIN&productType=vantu_banking,vantu_wallet', 'Welcome'],

    [
      'link/web/onboarding?partner=GROVANE_MONEY_SERVICES&consentId=c1&code=x',
      'Onboarding > QuilletOnboardingGrantConsentScreen {"consentId":"c1"}',
    ],
    [
      'link/web/onboarding?partner=GROVANE_MONEY_SERVICES',
      'Onboarding > QuilletOnboardingConsentExpiredScreen',
    ],
    ['link/web/onboarding?code=x', 'WalletLatestOffer'],
    [
      'link/refer-a-friend?product=vantu_banking&referralCode=r1&campaignId=c1',
      'ReferAFriendWebMarketing {"campaignId":"c1","product":"vantu_banking","referralCode":"r1"}',
    ],
    ['link/refer-a-friend?product=banking&referralCode=r1&campaignId=c1', 'Welcome'],
    [
      'link/wallet/checkout?crewlineData=d',
      'Onboarding > OnboardingWalletStack > WalletEcomOnboardingLandingScreen',
    ],
    ['link/wallet/v2/checkout?crewlineData=d', 'Welcome'],
    [
      'link/credit-card/onboarding?applicationFlow=PRE_QUALIFICATION',
      'Welcome, Onboarding > CreditCardOnboarding > CreditCardOnboardingInterstitialScreen',
    ],
    [
      'link/credit-card/onboarding?applicationFlow=DIRECT_APPLY',
      'Welcome, Onboarding > CreditCardOnboarding > CreditCardOrganicOnboardingLandingScreen {"creditCardApplicationFlow":"DIRECT_APPLY"}',
    ],

    [
      'link/onboarding?phoneNumber=5550100&productIntent=vantu_wallet',
      'Welcome, Onboarding > StartPhonePasswordlessOnboardingScreen {"phoneNumber":"5550100"}',
      { flags: { hasFrontDoor: true } },
    ],
    [
      'link/onboarding',
      'Welcome, Onboarding > OnboardingFrontDoorV2Screen',
      { flags: { isV2: true, hasFrontDoor: true } },
    ],
    [
      'link/onboarding?productIntent=vantu_banking',
      'Welcome, Onboarding > OnboardBanking > OnboardBankingName',
      { flags: { isV2: true, hasFrontDoor: true } },
    ],
  ])('%s leads to %s', (link, place, ...[changes]) => {
    // The audience is part of the check because the same screens could be reached with the wrong
    // one. As above, nothing may be deferred.
    expect(follow(link, changes)).toMatchObject({ place, deferred: [], audience: 'signedOut' });
  });

  test('a link that skips the welcome screen keeps the rest of itself for later', () => {
    // The phone number is an empty string since the link has none. What is kept has lost its
    // leading slash and bypassWelcome; with the latter still in it, the link would ask for the
    // phone number again when opened. The rest, a=b+c, must stay as it was written.
    expect(follow('/link/home?a=b+c&bypassWelcome=true')).toMatchObject({
      place: 'StartPhonePasswordless {"phoneNumber":""}',
      deferred: ['link/home?a=b+c'],
    });
    // Here the parameter has no value and is the only one, so the question mark has to go along
    // with it.
    expect(follow('link/home?bypassWelcome').deferred).toEqual(['link/home']);
  });

  test('an onboarding waits until it is known which version is on', () => {
    // The flags themselves are off here, but that can't be relied on before they are loaded: the
    // link must not be routed to the older version on the strength of a default.
    const { place, deferred } = follow('link/onboarding', {
      flags: { isLDFlagsInitialized: false },
    });
    // Both halves matter: no screen opens yet, and the link is kept exactly once.
    expect({ place, deferred }).toEqual({ place: undefined, deferred: ['link/onboarding'] });
  });

  test('what a link says of an onboarding is noted for it', () => {
    // Two values in this link compete: its product disagrees with its partner, and utm_source is
    // given twice.
    const { noted } = follow(
      'link/onboarding?partner=GROVANE_SHOPPER_POS_LOAN&productIntent=vantu_banking&leadId=l1&utm_source=a&utm_source=b',
    );
    // The partner decides the product, so vantu_banking becomes vantu_pos_loan. Of the two sources
    // the last one, b, is kept, and the launch value doesn't replace it. leadId is stored under
    // another name, applicationLeadId.
    expect(noted).toMatchObject({
      partner: 'GROVANE_SHOPPER_POS_LOAN',
      productIntent: 'vantu_pos_loan',
      applicationLeadId: 'l1',
      utm_source: 'b',
    });
  });
});

test('a path that no one knows is for nobody', () => {
  // Undefined differs from a customer's link that opens nothing: there the audience is known and
  // only the place is missing.
  expect(follow('link/no-such-screen').audience).toBeUndefined();
});

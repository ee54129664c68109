/*
 * Picks the route on which a customer goes on after signing in within an onboarding. An ordered
 * list pairs a test on the gathered data with a function that decides the route, and the first
 * pair whose test accepts the data decides alone. Some deciders answer with a fixed start screen.
 * Others hand over to the application or loan deciders once an account, an application or a loan
 * calls for it. The tests overlap, so the order of the list is part of the logic. Data that fits
 * no pair ends in an error, not in a default screen.
 */
import { readEnrollments } from '@/core/enrollments/enrollmentQueries';
import { baseLogger } from '@/core/logger/baseLogger';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { isPosLoanFlow, isPosLoanPrequalFlow, Partner } from '@/core/products/partner';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import type { Session } from '@/core/session/types';
import { keepInTab } from '@/core/storage/keepInTab';
import { WhoAmIStatus } from '../endpoints';
import { existingPosLoanFromWhoAmI } from '../isUserOnboarding';
import { isPreV1FrontDoorState } from '../readiness';
import { determineOnboardingStateFromApplicationStatus } from './applicationScreens';
import { determinePreFrontDoorState } from './coreKyc';
import { determineOpenAccountState, determineState } from './determineState';
import type { DetermineStateData, OnboardingRoute } from './determineStateData';
import {
  determinePosLoanOnboardingState,
  determinePosLoanPrequalState,
  UNEXPECTED,
} from './posLoanScreens';

export const DETERMINE_USER_STATE_ERROR = 'DETERMINE_USER_STATE_ERROR';

/**
 * The decider may rely on what its test has checked, as both are given the same data.
 */
type Kind = {
  isOfKind: (data: DetermineStateData) => boolean;
  decide: (data: DetermineStateData) => OnboardingRoute;
};

/** Where someone who has just signed in within an onboarding goes on, by what brought them. */
export function determineUserState(data: DetermineStateData): OnboardingRoute {
  // The list is declared further down and read only on a call, when the module has loaded. It has
  // to stay below the deciders it names, because those are constants read while the list is built.
  const kind = KINDS.find(({ isOfKind }) => isOfKind(data));
  if (kind) return kind.decide(data);
  const { productIntent, partner } = data;
  // A partner without an entry of its own gets here, for example VANTU without a product intent.
  // Values that are not set appear in the message as "undefined".
  throw new Error(
    `Onboarding - Unable to determine user state - productIntent: ${productIntent}, partner: ${partner}, whoAmIDDAStatus: ${checkingStatusOf(data)}`,
  );
}

/**
 * Yields undefined when any level is absent, so the comparisons with a status below fail and the
 * customer counts as one who has not applied.
 */
const checkingStatusOf = ({ whoAmI }: DetermineStateData) =>
  whoAmI?.products?.demand_deposit_accounts?.status;

/**
 * Undefined is listed on purpose: without a partner, a customer with no stated intent is organic
 * too. The wallet is left out because it also depends on the entry point.
 */
const ORGANIC_INTENTS: (ProductType | undefined)[] = [
  undefined,
  PRODUCT_TYPES.VANTU_BANKING,
  PRODUCT_TYPES.VANTU_CREDIT_BUILDER,
  PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS,
];

/**
 * A wallet customer without a partner is organic from the entry point 'organic', but not from
 * 'ecom'. The latter falls through to the plain wallet entry further down the list.
 */
export const isOrganicUser = ({ partner, productIntent, tamloEntryPoint }: DetermineStateData) =>
  !partner &&
  (ORGANIC_INTENTS.includes(productIntent) ||
    (productIntent === PRODUCT_TYPES.TAMLO && tamloEntryPoint === 'organic'));

/**
 * The checks run from the strongest claim to the weakest: an open account, then an earlier front
 * door state, then an application or an enabled front door. A new application is started only when
 * none of them holds.
 */
export function determineOrganicUserState(data: DetermineStateData): OnboardingRoute {
  const openAccount = determineOpenAccountState(data.whoAmI);
  if (openAccount) return openAccount;
  if (isPreV1FrontDoorState(data)) return determinePreFrontDoorState(data);
  const status = checkingStatusOf(data);
  const hasApplied = status === WhoAmIStatus.Denied || status === WhoAmIStatus.InProgress;
  // Someone denied or in progress is sent on from what exists even with the front door off, so no
  // second application is begun.
  if (hasApplied || data.frontDoorEnabled || data.productIntent === PRODUCT_TYPES.TAMLO) {
    return determineState(data);
  }
  return {
    name:
      data.productIntent === PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS
        ? 'CreditScoreOnboardingStartApplicationScreen'
        : 'OnboardingStartApplicationScreen',
  };
}

const START_BY_PARTNER: OnboardingRoute = { name: 'OnboardingStartPartnerApplicationScreen' };

const logger = baseLogger.extend('Determine state');

/**
 * Guards deciders that are exported and can be called without their test. Within the list the
 * partner is already matched, so the error branch serves direct calls: it logs and still returns a
 * screen instead of throwing.
 */
function withPartner(
  decide: (data: DetermineStateData) => OnboardingRoute,
): (data: DetermineStateData) => OnboardingRoute {
  return (data) => {
    if (data.partner) return decide(data);
    logger.error('Should not be calling this with an undefined partner.');
    return UNEXPECTED;
  };
}

const isOfPartner =
  (expected: Partner) =>
  ({ partner }: DetermineStateData) =>
    partner === expected;

export const isCheckDepositOnboardingUser = isOfPartner(Partner.GROVANE_MONEY_SERVICES);
/**
 * Only a denial counts here. Any other status, or none, begins by the partner.
 */
export const determineCheckDepositOnboardingUserState = withPartner((data) =>
  checkingStatusOf(data) === WhoAmIStatus.Denied
    ? { name: 'ApplicationDeniedScreen' }
    : START_BY_PARTNER,
);

/** An application goes on where it stood. Where there is none, it begins by the partner. */
const resumeOrStart = withPartner(({ application }) =>
  application && application.status !== 'APPLICATION_STARTED'
    ? determineOnboardingStateFromApplicationStatus({ application })
    : START_BY_PARTNER,
);

/**
 * This partner and the next two share one decider. No application, or one still in
 * APPLICATION_STARTED, opens the partner's start screen; any later status is turned into the
 * screen that belongs to it.
 */
export const isGrovaneShopperOnboardingUser = isOfPartner(Partner.GROVANE_SHOPPER);
export const determineGrovaneShopperOnboardingUserState = resumeOrStart;
export const isVantuCrewlineOnboardingUser = isOfPartner(Partner.ORRIN);
export const determineVantuCrewlineOnboardingUserState = resumeOrStart;
export const isGrovaneAssociateOnboardingUser = isOfPartner(Partner.GROVANE_ASSOCIATE);
export const determineGrovaneAssociateOnboardingUserState = resumeOrStart;

/** Whoever left before the card was taken enters it again. */
const isStoreCardUser = isOfPartner(Partner.GROVANE_RETAIL);
/**
 * A missing application counts like a missing card activation, so both lead to the card details.
 */
const determineStoreCardUserState = (data: DetermineStateData): OnboardingRoute =>
  data.application?.card_activation
    ? determineState(data)
    : { name: 'OnboardingActivateCardDetails' };

/** Set once a driver has begun there. */
export const driverInTab = keepInTab('DID_TESSEL_DDA_ONBOARDING_THIS_SESSION');

export const isGrovaneTesselOnboardingUser = isOfPartner(Partner.GROVANE_TESSEL);
/**
 * Here a started application is the one that resumes, and only if this tab holds the driver's
 * mark. With either condition missing the partner's start screen opens, whatever the application's
 * status.
 */
export const determineGrovaneTesselOnboardingUserState = withPartner(({ application }) =>
  application?.status === 'APPLICATION_STARTED' && driverInTab.read()
    ? determineOnboardingStateFromApplicationStatus({ application })
    : START_BY_PARTNER,
);

/** Whoever joins by the second version is asked for all that is missing within the wallet's own steps. */
export const isWalletOnboardingUserV2 = ({
  productIntent,
  tamloV2EntryPoint,
}: DetermineStateData) => productIntent === PRODUCT_TYPES.TAMLO && !!tamloV2EntryPoint;

/**
 * Takes the wallet customers whom the entries above left over. A partner listed earlier wins over
 * the wallet intent.
 */
export const isWalletOnboardingUser = ({ productIntent }: DetermineStateData) =>
  productIntent === PRODUCT_TYPES.TAMLO;
export const determineWalletOnboardingUserState = ({
  isCrewlineCrossSell,
}: DetermineStateData): OnboardingRoute => ({
  name: 'OnboardingWalletStack',
  params: { screen: isCrewlineCrossSell ? 'CrewlineStartUserScreen' : 'WalletStartUser' },
});

export function determinePosLoanOnboardingUserState({
  whoAmI,
  posLoanId,
  application,
}: DetermineStateData): OnboardingRoute {
  const loan = whoAmI && existingPosLoanFromWhoAmI(whoAmI);
  // The link must name the very loan the customer holds. With loan 'l' on record and 'other' in
  // the link, a new loan application starts instead of showing the wrong loan.
  if (!loan || loan.pos_loan_id !== posLoanId) {
    return {
      name: 'OnboardingPosLoanStack',
      params: { screen: 'StartPosLoanApplicationScreen' },
    };
  }
  // The loan's own partner picks the decider, not the partner in the data.
  const decide: (held?: OnboardingApplication, posLoan?: typeof loan) => OnboardingRoute =
    isPosLoanPrequalFlow(loan.partner)
      ? determinePosLoanPrequalState
      : determinePosLoanOnboardingState;
  return decide(application, loan);
}

/** The first that fits counts. */
const KINDS: Kind[] = [
  {
    isOfKind: isWalletOnboardingUserV2,
    // Has to come first: a second-version customer with the entry point 'organic' also passes the
    // organic and the plain wallet tests, and would otherwise never reach this screen.
    decide: () => ({ name: 'OnboardingWalletStack', params: { screen: 'WalletStartUserV2' } }),
  },
  { isOfKind: isOrganicUser, decide: determineOrganicUserState },
  { isOfKind: isCheckDepositOnboardingUser, decide: determineCheckDepositOnboardingUserState },
  { isOfKind: isGrovaneShopperOnboardingUser, decide: determineGrovaneShopperOnboardingUserState },
  { isOfKind: isVantuCrewlineOnboardingUser, decide: determineVantuCrewlineOnboardingUserState },
  {
    isOfKind: isGrovaneAssociateOnboardingUser,
    decide: determineGrovaneAssociateOnboardingUserState,
  },
  { isOfKind: isStoreCardUser, decide: determineStoreCardUserState },
  { isOfKind: isGrovaneTesselOnboardingUser, decide: determineGrovaneTesselOnboardingUserState },
  { isOfKind: isWalletOnboardingUser, decide: determineWalletOnboardingUserState },
  {
    isOfKind: ({ partner }) => isPosLoanFlow(partner),
    decide: determinePosLoanOnboardingUserState,
  },
];

/** Whether the wallet is all that a customer has. */
export const isWalletOnlyUser = async (session: Session): Promise<boolean> =>
  Object.keys(await readEnrollments(session)).join() === PRODUCT_TYPES.TAMLO;

/*
 * Picks the next onboarding route from the application, the partner, the pay-later loan and the
 * entry point. determineState tests the special flows before the general ones, so the first match
 * wins and the order of its branches matters. The hooks gather its input from the store, the flags
 * and the profile; they differ in whether the profile is fetched at the call or was loaded with
 * the screen. The functions at the end read a who-am-I reply to tell whether an earlier checking
 * application must be loaded and whether an open account still lacks its passcode.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useLDFlag } from '@/core/flags/useLDFlag';
import { baseLogger } from '@/core/logger/baseLogger';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplication,
  selectDDACrossSellEntryPoint,
  selectHasReviewedDDACrossSellEmailScreen,
  selectHasReviewedDDACrossSellNameScreen,
  selectIsInDDACrossSellReapply,
  selectOnboarding,
  selectOnboardingFrontDoor,
  selectPartner,
  selectProductIntent,
  selectTamloEntryPoint,
  selectTamloV2EntryPoint,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow, isPosLoanPrequalFlow, Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import {
  checkingPageAfterSubmission,
  questionsUpToNext,
  selectApplicant,
} from '../banking/checkingPages';
import { type PosLoanSummary, type WhoAmI, WhoAmIStatus } from '../endpoints';
import { useGetProfileUser, useLazyGetProfileUser } from '../signUp/profileByScope';
import { selectWhoAmI } from '../whoAmISelectors';
import {
  determineCreditBuilderApplicationState,
  determineDDACrossSellKYCState,
  determineDDACrossSellReapplyRoute,
  determineGrovaneAssociateOnboardingState,
  determineGrovaneRetailOnboardingState,
  determineGrovaneShopperOnboardingState,
  determineGrovaneTesselOnboardingState,
  determineOnboardingStateFromApplicationStatus,
  determineQuilletOnboardingState,
  determineVantuCrewlineOnboardingState,
} from './applicationScreens';
import type { DetermineStateData, OnboardingRoute } from './determineStateData';
import { determinePosLoanOnboardingState, determinePosLoanPrequalState } from './posLoanScreens';

/** The next screen of whoever is in onboarding; there always is one. */
export function determineState(data: DetermineStateData): OnboardingRoute {
  const { application, partner, posLoan, productIntent } = data;
  // Either sign is enough, a loan at hand or a partner of that flow. It precedes the check for a
  // missing application because the loan deciders accept an undefined one.
  if (posLoan || isPosLoanFlow(partner)) {
    // The partner of the data outranks the one noted on the loan, which is asked only when the
    // first is null or undefined.
    return isPosLoanPrequalFlow(partner ?? posLoan?.partner)
      ? determinePosLoanPrequalState(application, posLoan)
      : determinePosLoanOnboardingState(application, posLoan);
  }
  if (data.DDACrossSellEntryPoint) {
    // Gives false outside a reapplication and undefined once both screens are reviewed; either way
    // the decision by status follows. It also stands before startOf, so a cross-sell without an
    // application is answered by the cross-sell rules.
    const review = data.isInDDACrossSellReapply && determineDDACrossSellReapplyRoute(data);
    return review || determineDDACrossSellKYCState(data);
  }
  // An application that hasn't begun is begun, not unexpected.
  if (!application) return startOf(data);

  // A partner without a case leaves the switch and is treated by product below, where having a
  // partner rules out the checking pages.
  switch (partner) {
    case Partner.GROVANE_MONEY_SERVICES:
      // Takes the whole data, so the profile reaches the search for missing steps; the other
      // partner deciders get the application only.
      return awaitFunding(determineQuilletOnboardingState(data));
    case Partner.GROVANE_RETAIL:
      return determineGrovaneRetailOnboardingState(application, data.isSsnOptional);
    case Partner.GROVANE_SHOPPER:
      return determineGrovaneShopperOnboardingState(application);
    case Partner.GROVANE_ASSOCIATE:
      return determineGrovaneAssociateOnboardingState(application);
    case Partner.GROVANE_TESSEL:
      return determineGrovaneTesselOnboardingState(application);
    case Partner.ORRIN:
      return determineVantuCrewlineOnboardingState(application);
    default:
  }
  // What the application was made for outweighs what the customer picked in this visit; the intent
  // fills in when the application names no product.
  const product = application.product_type ?? productIntent;
  if (product === PRODUCT_TYPES.VANTU_CREDIT_BUILDER) {
    return determineCreditBuilderApplicationState(application);
  }
  // The checking pages are for customers who came by themselves: no partner, no referral, and the
  // flag on. An expired application is kept out, as the common table sends it back to the start.
  const isOwn = !partner && !application.referral_context && data.hasOwnApplications;
  return isOwn &&
    product === PRODUCT_TYPES.VANTU_BANKING &&
    application.status !== 'APPLICATION_EXPIRED'
    ? resumeChecking(application, data)
    : determineOnboardingStateFromApplicationStatus(data);
}

/** Goes on with it where the applicant left, by the pages on which it was begun. */
function resumeChecking(
  application: OnboardingApplication,
  { checkingApplicant = {} }: DetermineStateData,
): OnboardingRoute {
  // When there are no questions to return to, the stack is the name page with the page for the
  // time after submission on top.
  const pages = questionsUpToNext(application) ?? [
    'OnboardBankingName',
    checkingPageAfterSubmission(application, checkingApplicant),
  ];
  // The last page is the one shown and the others lie beneath it for going back. Three pages give
  // index 2, the two of the fallback give index 1.
  const routes = pages.map((name) => ({ name }));
  // All at once: a page that opened the next one while its stack is new would be overruled by it.
  return { name: 'OnboardBanking', params: { state: { index: routes.length - 1, routes } } };
}

/** The service desk puts money into a new account, which decides how the visit ends. */
const awaitFunding = (route: OnboardingRoute): OnboardingRoute =>
  route.name === 'QuilletOnboardingSuccessfulScreen'
    ? { name: 'QuilletOnboardingAwaitFundingScreen' }
    : route;

function startOf({ partner, productIntent, tamloEntryPoint }: DetermineStateData): OnboardingRoute {
  // A partner comes before the wallet, so a partner's customer with a wallet intent still starts
  // the partner's application. The wallet needs both the intent and an entry point; with one alone
  // the general start screen opens.
  if (partner) return { name: 'OnboardingStartPartnerApplicationScreen' };
  if (productIntent === PRODUCT_TYPES.TAMLO && tamloEntryPoint) {
    return { name: 'OnboardingWalletStack', params: { screen: 'WalletStartUser' } };
  }
  return { name: 'OnboardingStartApplicationScreen' };
}

/** What the store knows for the decision; the same record while nothing of it changes. */
export const selectDetermineStateData = createSelector(
  [
    selectDDACrossSellEntryPoint,
    selectOnboardingFrontDoor,
    selectIsInDDACrossSellReapply,
    selectHasReviewedDDACrossSellEmailScreen,
    selectHasReviewedDDACrossSellNameScreen,
    selectTamloEntryPoint,
    selectTamloV2EntryPoint,
    selectProductIntent,
  ],
  (
    DDACrossSellEntryPoint,
    onboardingFrontDoorState,
    isInDDACrossSellReapply,
    hasReviewedEmailScreen,
    hasReviewedNameScreen,
    tamloEntryPoint,
    tamloV2EntryPoint,
    productIntent,
  ): DetermineStateData => ({
    DDACrossSellEntryPoint,
    onboardingFrontDoorState,
    isInDDACrossSellReapply,
    hasReviewedEmailScreen,
    hasReviewedNameScreen,
    tamloEntryPoint,
    tamloV2EntryPoint,
    productIntent,
  }),
);

/** What else the decision depends on. */
export const useDetermineStateFlags = () => ({
  checkingApplicant: useAppSelector(selectApplicant),
  frontDoorEnabled: useBooleanFlag('onboarding-fe-front-door-enabled') ?? false,
  hasOwnApplications: useLDFlag('onboarding-front-door-v2', false),
});

const kycLogger = baseLogger.extend('KYC');

/** Decides from what the profile says at the moment. */
export function useLazyDetermineState() {
  // Flags and partner are those of the last render, whereas the profile and the store record are
  // fetched inside the returned function, the record only after the profile has arrived.
  const flags = useDetermineStateFlags();
  const partner = useAppSelector(selectPartner);
  const getData = useLazySelector(selectDetermineStateData);
  const getProfile = useLazyGetProfileUser();

  return async (held: { application?: OnboardingApplication; posLoan?: PosLoanSummary }) => {
    try {
      const profileUserOnboarding = await getProfile();
      // Later spreads win over earlier ones. The store record comes last but carries no
      // application, loan or partner, so it can't displace what the caller holds.
      return determineState({
        ...flags,
        profileUserOnboarding,
        ...held,
        partner,
        ...getData(),
      });
    } catch (error) {
      kycLogger.error('Failed to lazy determine state', { error });
      // Logged and thrown again: the caller gets a rejection and no route, and must handle it.
      throw error;
    }
  };
}

/** Decides from the profile that the screen has loaded. */
export function useDetermineState() {
  const flags = useDetermineStateFlags();
  const tamloEntryPoint = useAppSelector(selectTamloEntryPoint);
  const partner = useAppSelector(selectPartner);
  const { data: profile, isLoading } = useGetProfileUser();

  // Flags, entry point and partner are spread after the caller's data and replace it. Only the
  // profile works the other way round: the caller's wins, and the loaded one fills the gap. While
  // isLoading is true that one may still be undefined, so wait for it before asking.
  const getNextRoute = (data: DetermineStateData): OnboardingRoute =>
    determineState({
      ...data,
      ...flags,
      tamloEntryPoint,
      partner,
      profileUserOnboarding: data.profileUserOnboarding ?? profile,
    });
  return { isLoading, getNextRoute };
}

/**
 * Builds a new object at each render, unlike selectDetermineStateData, so it should not serve as
 * an effect's dependency as a whole.
 */
export function useGetDetermineStateData() {
  return {
    DDACrossSellEntryPoint: useAppSelector(selectDDACrossSellEntryPoint),
    dispatch: useAppDispatch(),
    onboardingFrontDoorState: useAppSelector(selectOnboardingFrontDoor),
    signupState: useAppSelector(selectOnboarding),
    hasReviewedEmailScreen: useAppSelector(selectHasReviewedDDACrossSellEmailScreen),
    hasReviewedNameScreen: useAppSelector(selectHasReviewedDDACrossSellNameScreen),
    isInDDACrossSellReapply: useAppSelector(selectIsInDDACrossSellReapply),
  };
}

const logger = baseLogger.extend('Onboarding');

type Existing = { application?: OnboardingApplication; whoAmI?: WhoAmI; partner?: Partner };

/** Whether the checking application that a customer began earlier must be read. */
export function shouldLoadExistingApplication({ application, whoAmI, partner }: Existing): boolean {
  const checking = whoAmI?.products?.demand_deposit_accounts;
  const wallet = whoAmI?.products?.vantu_wallet;
  // Nothing to load when the application is already held or when the reply gives no id to read it
  // by.
  if (application || !checking?.application_id) return false;
  // The application knows whether a card from a store was taken, whose PIN comes after all else.
  if (partner) return partner === Partner.GROVANE_RETAIL;
  const isDenied = checking.status === WhoAmIStatus.Denied;
  // Must stand before the next line, which answers true for every denial. Denied for checking but
  // finished with the wallet gives false; denied with the wallet unfinished gives true.
  if (isDenied && wallet?.status === WhoAmIStatus.OnboardingComplete) return false;
  if (isDenied || checking.status === WhoAmIStatus.InProgress) return true;
  // One that has expired begins anew; one that is open lacks but a passcode.
  logger.error(
    'Should load existing application - Failed to determine response, defaulting to false.',
  );
  return false;
}

/**
 * The two passcode screens live in different navigators, so each route names its navigator and
 * passes the screen as a parameter.
 */
const PASSCODE_OF_CHECKING: OnboardingRoute = {
  name: 'OnboardBanking',
  params: { screen: 'OnboardBankingSetPasscode' },
};
const PASSCODE_OF_WALLET: OnboardingRoute = {
  name: 'OnboardingWalletStack',
  params: { screen: 'WalletOnboardingSetPasscodeScreen' },
};

/**
 * For whoever left between the approval and the passcode, which is all that their account lacks: at the
 * front door they would apply for it a second time.
 */
export function determineOpenAccountState({ products }: WhoAmI = {}): OnboardingRoute | undefined {
  // Checking is looked at first, so a customer who has finished both products gets its passcode
  // screen. Undefined, also for a missing reply, means that no open account waits and the caller
  // decides otherwise.
  const { OnboardingComplete } = WhoAmIStatus;
  if (products?.demand_deposit_accounts?.status === OnboardingComplete) return PASSCODE_OF_CHECKING;
  return products?.vantu_wallet?.status === OnboardingComplete ? PASSCODE_OF_WALLET : undefined;
}

/**
 * Memoised on its three inputs, so the error log in shouldLoadExistingApplication is written when
 * one of them changes and not at every read of the store.
 */
export const selectShouldLoadApplication = createSelector(
  [selectApplication, selectWhoAmI, selectPartner],
  (application, whoAmI, partner) => shouldLoadExistingApplication({ application, whoAmI, partner }),
);

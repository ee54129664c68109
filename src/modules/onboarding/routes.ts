/*
 * Declares which params each onboarding screen takes, so that the compiler can check navigation
 * calls and the props of screens. Screens are grouped by the part of the flow they belong to, and
 * the groups are intersected into one flat list. That list is joined with the products' own stacks
 * and nested under the two names by which the stack can be opened. A screen with undefined takes
 * no params, and one whose type merely includes undefined can be opened with or without them.
 * Nothing here exists at run time.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import type { PiiField } from '@/core/onboarding/OnboardingApplication';
import type { ProductType } from '@/core/products/productTypes';
import type { ExitSpeedbumpParams } from '@/domain/onboarding/useExitOnboarding';
import type { GlobalTransferStackRoutes } from '@/modules/globalTransfer/routes';
import type { GrovaneShopperRoutes, OnboardBankingRoutes } from '@/modules/onboardBanking/routes';
import type { CreditBuilderOnboardingStackRoutes } from '@/modules/onboardCreditBuilder/routes';
import type { CreditCardOnboardingRoutes } from '@/modules/onboardCreditCard/routes';
import type {
  CreditScoreOnboardingRoutes,
  CreditScoreProfileRoutes,
} from '@/modules/onboardCreditScore/routes';
import type { InAppLoanStackRoutes } from '@/modules/onboardPosLoanInApp/routes';
import type { WalletOnboardingRoutes } from '@/modules/onboardWallet/routes';
import type { AccountRecoveryStackRoutes } from '@/modules/signIn/recovery/routes';

/**
 * As the whole object may be missing, a screen has to allow for undefined params before it reads
 * editMode.
 */
type EditMode = { editMode?: boolean } | undefined;
/**
 * Here the params can't be left out: the caller must say whether this is an edit, while the
 * address may be missing, as when nothing is there to fill in.
 */
type AddressFormParams = { editMode: boolean; address?: FormAddress };

/**
 * The groups are type aliases rather than interfaces, because React Navigation's ParamListBase
 * needs an index signature, which TypeScript infers for aliases only.
 */
type SignUpRoutes = {
  StartPhonePasswordlessOnboardingScreen:
    | { phoneNumber?: string; partner?: string; productIntent?: ProductType }
    | undefined;
  /** `codeSentAt` is when the first code was sent, in milliseconds since the epoch. */
  CompletePhonePasswordlessOnboardingScreen: { codeSentAt: number };
  OnboardingStartUserAuthScreen: undefined;
  OnboardingDetermineUserStateScreen: undefined;
  /**
   * Required, so this screen can't be opened without the address to show.
   */
  CompleteEmailAccountRecoveryScreen: { obfuscatedEmail: string };
  ExistingAccountLinked: undefined;
  ExistingAccountSSNMismatch: undefined;
};

type FrontDoorRoutes = {
  FirstLastNameScreen: EditMode;
  EmailScreen: EditMode;
  OnboardingFrontDoorScreen: undefined;
  OnboardingFrontDoorV2Screen: undefined;
  OnboardingStartApplicationScreen: undefined;
  OnboardingStartPartnerApplicationScreen: undefined;
};

/**
 * Home and mailing address each have a search, an edit and a confirmation screen. Only the edit
 * screens can be handed an address; the others take at most the edit mode.
 */
type KycRoutes = {
  OnboardingHomeAddressSearchScreen: EditMode;
  OnboardingEditHomeAddressScreen: AddressFormParams;
  HomeAddressConfirmationScreen: EditMode;
  OnboardingMailingAddressSearchScreen: EditMode;
  OnboardingEditMailingAddressScreen: AddressFormParams;
  MailingAddressConfirmationScreen: EditMode;
  /**
   * The two flags are independent, so either can be given without the other.
   */
  IdentityScreen: { editMode?: boolean; shouldShowNoSsnActionSheet?: boolean } | undefined;
  OrganicApplicationReviewScreen: undefined;
  PartnerApplicationReviewScreen: undefined;
  CreditBuilderReviewScreen: undefined;
};

type OutcomeRoutes = {
  OnboardingApplicationApprovedScreen: undefined;
  VantuCashAutoLinkedAccountScreen: undefined;
  ApplicationDeniedScreen: undefined;
  ManualReviewRequiredScreen: undefined;
  EmployerDataRequestedScreen: undefined;
  ContactCustomerServiceScreen: undefined;
  UnexpectedApplicationStateScreen: undefined;
  OnboardingIdentityVerificationStepUpScreen: undefined;
  FullSsnStepupScreen: undefined;
  /**
   * The only outcome that takes params, as the screen must be told which field to verify.
   */
  VerifyPiiStepupScreen: { stepUpType: PiiField };
};

/** For those who activate a card bought in a store. */
type ActivateCardRoutes = {
  /**
   * None of these screens takes params, so whatever one step learns must reach the next by another
   * way than the route.
   */
  OnboardingActivateCardLanding: undefined;
  OnboardingActivateCardExistingAccount: undefined;
  OnboardingActivateCardExistingAccountVerifySSN: undefined;
  OnboardingActivateCardDetails: undefined;
  OnboardingActivateCardInfo: undefined;
  OnboardingActivateCardSetPin: undefined;
  OnboardingRetailActivateCardSkipIDVModal: undefined;
};

/** For those who chose the wallet at the front door. */
type WalletRoutes = {
  TamloOnboardingHomeAddressSearchScreen: undefined;
  /**
   * Unlike AddressFormParams this has no editMode, and the params can be left out altogether, so
   * the two edit screens can't be swapped without changing their callers.
   */
  TamloOnboardingEditHomeAddressScreen: { address?: FormAddress } | undefined;
  TamloDeniedScreen: undefined;
};

/** For customers of the partner's service desk. */
type QuilletRoutes = {
  /**
   * The consent id must come with the route, so a link or call without it doesn't fit this type.
   */
  QuilletOnboardingGrantConsentScreen: { consentId: string };
  QuilletOnboardingConsentExpiredScreen: undefined;
  QuilletOnboardingExitModal: undefined;
  QuilletOnboardingReviewScreen: undefined;
  QuilletOnboardingAwaitFundingScreen: undefined;
  /**
   * No transfer is handed over here: useContinueTransfer looks it up with the consent id in the
   * store, so the screen can also be opened again from the success page.
   */
  QuilletGlobalTransferLoadingScreen: undefined;
  /** In dollars. */
  QuilletOnboardingSuccessCardScreen: { cardFundAmount: number };
  OnboardingSetRetailCardPinScreen: undefined;
  /**
   * The flags are true or absent, never false, so a caller leaves out what it doesn't know. The
   * first comes from useContinueTransfer, and either one makes the success page count the money as
   * there.
   */
  QuilletOnboardingSuccessfulScreen: { hasPaidForTransfer?: true; hasPin?: true } | undefined;
  QuilletOnboardingApplicationDeniedScreen: undefined;
  QuilletOnboardingExistingAccountScreen: undefined;
  QuilletOnboardingExistingAccountLinkedScreen: undefined;
};

/**
 * Names must be unique across the groups. A screen declared twice would have both param types at
 * once, and undefined together with an object leaves a type that no value fits.
 */
export type OnboardingRoutes = SignUpRoutes &
  FrontDoorRoutes &
  KycRoutes &
  OutcomeRoutes &
  ActivateCardRoutes &
  QuilletRoutes &
  WalletRoutes &
  AccountRecoveryStackRoutes;

/** The products that have an onboarding of their own, in the same stack. */
type ProductStackRoutes = CreditBuilderOnboardingStackRoutes &
  GlobalTransferStackRoutes &
  CreditScoreProfileRoutes &
  InAppLoanStackRoutes & {
    /**
     * Each of these is a navigator of its own. Its params name a screen inside it, with that
     * screen's params, and without them it opens where it starts by itself.
     */
    OnboardBanking: NavigatorScreenParams<OnboardBankingRoutes> | undefined;
    GrovaneShopper: NavigatorScreenParams<GrovaneShopperRoutes> | undefined;
    OnboardingWalletStack: NavigatorScreenParams<WalletOnboardingRoutes> | undefined;
    CreditScoreOnboarding: NavigatorScreenParams<CreditScoreOnboardingRoutes> | undefined;
    CreditCardOnboarding: NavigatorScreenParams<CreditCardOnboardingRoutes> | undefined;
  };

/** The stack's name where nobody is signed in, and over the signed-in app. */
export type OnboardingStackRoutes = {
  /**
   * To reach a screen inside, a caller passes its name and params, for example screen EmailScreen
   * with params where editMode is true.
   */
  Onboarding: NavigatorScreenParams<OnboardingRoutes & ProductStackRoutes> | undefined;
  /**
   * Takes the same screens as Onboarding, so a screen added to a group above can be named through
   * both.
   */
  InAppOnboarding: NavigatorScreenParams<OnboardingRoutes & ProductStackRoutes> | undefined;
  /** Stands beside the stack, as the onboardings of all products open it. */
  ExitSpeedbumpModal: ExitSpeedbumpParams | undefined;
};

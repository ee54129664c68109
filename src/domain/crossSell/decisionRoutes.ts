import {
  ApplicationStatus,
  type OnboardingApplication,
  type PiiField,
} from '@/core/onboarding/OnboardingApplication';
import type { CrossSellTrigger } from './entryPoint';

/** These were never sent, or can be replaced by a new one. */
const NOT_UNDER_WAY: ApplicationStatus[] = [
  ApplicationStatus.Started,
  ApplicationStatus.TCsRequired,
  ApplicationStatus.Expired,
  ApplicationStatus.Denied,
];

/** Whether an application is with the bank, or was approved there: none may be sent beside it. */
export const isUnderWay = ({ status }: OnboardingApplication) => !NOT_UNDER_WAY.includes(status);

/** A screen of the offer's stack. */
export type CrossSellScreen = {
  route: string;
  params?: object;
  /** Why the customer sees no more than that the application is in. */
  errorMessage?: string;
  /** The bank has changed its terms since they were accepted, which nobody would notice there. */
  hasNewTerms?: boolean;
};

type Decided = { application: OnboardingApplication; trigger?: CrossSellTrigger };

/** In a shop's checkout nobody can prove who they are; they hear where they can. */
const CHECKOUT_NOTICE: CrossSellScreen = { route: 'DDACrossSellEcomStepUpSpeedbump' };

const inQuestion = (errorMessage: string): CrossSellScreen => ({
  route: 'CrossSellBankingApplicationError',
  errorMessage: `Failed to navigate: ${errorMessage}`,
});

const VERIFY_SCREENS: Record<string, string> = {
  name: 'CrossSellBankingVerifyName',
  dob: 'CrossSellBankingVerifyDOB',
  tin: 'CrossSellBankingVerifySSN',
};

/** Where a decision leads that opens no account yet, for those who answered every question. */
export function handleApplicationStatus({ application, trigger }: Decided): CrossSellScreen {
  const isInCheckout = trigger === 'TAMLO_ECOM';
  switch (application.status) {
    case ApplicationStatus.Denied:
      return { route: 'CrossSellBankingApplicationDenied' };
    case ApplicationStatus.ManualReviewRequired:
      return isInCheckout ? CHECKOUT_NOTICE : { route: 'CrossSellBankingManualReview' };
    case ApplicationStatus.IdentityVerificationRequired:
      return isInCheckout
        ? CHECKOUT_NOTICE
        : { route: 'CrossSellBankingStartIdentityVerification' };
    case ApplicationStatus.TCsRequired:
      return { route: 'CrossSellBankingReview', hasNewTerms: true };
    // Nobody else would ask for it.
    case ApplicationStatus.FullSsnRequested:
      return { route: 'CrossSellBankingVerifySSN' };
    case ApplicationStatus.VerifyPiiRequired: {
      const field = application.step_up_data?.pii_fields?.[0];
      if (!field) return inQuestion('No pii step up type provided');
      const route = VERIFY_SCREENS[field];
      return route ? { route } : inQuestion('unexpected pii type');
    }
    default:
      return inQuestion('unexpected application status');
  }
}

const UNEXPECTED_STATUS = 'Unexpected status during DDA Cross Sell application decisioning';

/** The same for those whose identity is on file, who have pages of their own. */
export function handleKnownCustomerStatus(decided: Decided): CrossSellScreen {
  const screen = handleApplicationStatus(decided);
  switch (screen.route) {
    case 'CrossSellBankingApplicationDenied':
      return { route: 'DDACrossSellApplicationDenied' };
    case 'CrossSellBankingManualReview':
      return { route: 'DDACrossSellManualReviewRequired' };
    case 'CrossSellBankingStartIdentityVerification':
      return { route: 'DDANonKYCCrossSellIDVStepUpScreen' };
    case 'CrossSellBankingReview':
      return { ...screen, route: 'CrossSellBankingMailingAddress' };
    case 'CrossSellBankingVerifyName':
      return verifyKnown('name');
    case 'CrossSellBankingVerifyDOB':
      return verifyKnown('dob');
    case 'CrossSellBankingVerifySSN':
      return verifyKnown('tin');
    default:
      return screen.errorMessage ? { ...screen, errorMessage: UNEXPECTED_STATUS } : screen;
  }
}

const verifyKnown = (stepUpType: PiiField): CrossSellScreen => ({
  route: 'DDACrossSellVerifyPiiStepupScreen',
  params: { stepUpType },
});

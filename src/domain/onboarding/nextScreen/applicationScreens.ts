/*
 * Turns an application into the route of the next onboarding screen. Most statuses are looked up
 * in a table; the common function around it treats those that need more than the status. The
 * cross-sell, credit builder and partner deciders answer their special cases first and hand the
 * rest to that function, so a change to it reaches them all. A missing application gives
 * UNEXPECTED, except in the reapply route, which starts a new one.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import type { ProfileUser } from '@/core/profile/types';
import { isWeb } from '@/platform/os';
import { isAddressReadyToSubmit, isApplicationReadyToSubmit } from '../readiness';
import type { OnboardingRoute } from './determineStateData';
import { firstMissingStep, UNEXPECTED } from './posLoanScreens';

/** Where an applicant goes on, by the status of the application. */

type Inputs = { application?: OnboardingApplication; profileUserOnboarding?: ProfileUser };

const logger = baseLogger.extend('Onboarding determineOnboardingStateFromApplicationStatus');

/**
 * Started applications and those waiting for a PII check are answered before this table is read. A
 * status with no entry ends in the logged fallback, so a new status needs a line here or a branch
 * of its own.
 */
const SCREEN_OF: Partial<Record<ApplicationStatus, string>> = {
  APPLICATION_APPROVED: 'OnboardingApplicationApprovedScreen',
  APPLICATION_DENIED: 'ApplicationDeniedScreen',
  APPLICATION_EXPIRED: 'OnboardingStartUserAuthScreen',
  APPLICATION_DOCUMENT_REVIEW_SUBMITTED: 'ManualReviewRequiredScreen',
  APPLICATION_MANUAL_REVIEW_REQUIRED: 'ManualReviewRequiredScreen',
  APPLICATION_IDENTITY_VERIFICATION_REQUIRED: 'OnboardingIdentityVerificationStepUpScreen',
  APPLICATION_TCS_REQUIRED: 'OrganicApplicationReviewScreen',
  APPLICATION_PENDING: 'OrganicApplicationReviewScreen',
  APPLICATION_SUBMITTED: 'OrganicApplicationReviewScreen',
  APPLICATION_FULL_SSN_REQUESTED: 'FullSsnStepupScreen',
  APPLICATION_EMPLOYER_DATA_REQUESTED: 'EmployerDataRequestedScreen',
};

export function determineOnboardingStateFromApplicationStatus(inputs: Inputs): OnboardingRoute {
  const { application } = inputs;
  if (!application) return UNEXPECTED;
  const { status, people, step_up_data } = application;
  // The status says too little here: the screen depends on which answers the application and
  // profile still lack.
  if (status === ApplicationStatus.Started) return determineKYCStateForStartedApplications(inputs);
  if (status === ApplicationStatus.VerifyPiiRequired) {
    // Only the first listed field is asked for. With two in the list, the second has its turn once
    // the back end puts it first.
    const stepUpType = step_up_data?.pii_fields?.[0];
    if (stepUpType) return { name: 'VerifyPiiStepupScreen', params: { stepUpType } };
    logger.error(
      "Unexpected Application response object. Status is 'APPLICATION_VERIFY_PII_REQUIRED' but PII step-up type is missing",
      { stepUpType },
    );
    // The step-up screen takes the field's type as its parameter, so there is nothing to open
    // without one.
    return UNEXPECTED;
  }
  const screen = SCREEN_OF[status];
  if (screen) return { name: screen };
  // people may be empty, hence the optional access: the log must not throw before the fallback
  // route is returned.
  logger.error('Unexpected inputs for application. Routing the user to a new application.', {
    status,
    user_id: people[0]?.user_id,
  });
  return { name: 'OnboardingStartApplicationScreen' };
}

export const determineKYCStateForStartedApplications = ({
  application,
  profileUserOnboarding,
}: Inputs): OnboardingRoute =>
  application
    ? firstMissingStep({ application, profile: profileUserOnboarding, needsMailingAddress: true })
    : UNEXPECTED;

/** In a partner's page the customer can't prove who they are; they hear where they can. */
const STEP_UPS: ApplicationStatus[] = [
  ApplicationStatus.DocumentReviewResubmissionRequired,
  ApplicationStatus.DocumentReviewRequired,
  ApplicationStatus.IdentityVerificationRequired,
];

/** The checking account offered beside another product. */
export function determineDDACrossSellKYCState(inputs: Inputs): OnboardingRoute {
  const status = inputs.application?.status;
  if (!status) return UNEXPECTED;
  // Has to precede the common function, whose table would send an identity check to the step-up
  // screen on the web as well.
  if (isWeb() && STEP_UPS.includes(status)) {
    return { name: 'EmbeddedCrossSell', params: { screen: 'DDACrossSellEcomStepUpSpeedbump' } };
  }
  if (status === ApplicationStatus.Denied) {
    return { name: 'TamloDDACrossSellApplicationDeniedScreen' };
  }
  if (status === ApplicationStatus.Approved) {
    return { name: 'TamloDDACrossSellApplicationApprovedScreen' };
  }
  // Whatever is left, a started application included, has no cross-sell page and takes the common
  // way.
  return determineOnboardingStateFromApplicationStatus(inputs);
}

type Reapply = {
  application?: OnboardingApplication;
  hasReviewedNameScreen?: boolean;
  hasReviewedEmailScreen?: boolean;
};

/** Whoever was denied before looks their name and e-mail over first. Nothing when they have. */
export function determineDDACrossSellReapplyRoute(reapply: Reapply): OnboardingRoute | undefined {
  // The order is name, then e-mail, one screen per call. Undefined tells determineState to go on
  // to the decision by status.
  if (!reapply.application) return { name: 'OnboardingStartApplicationScreen' };
  if (!reapply.hasReviewedNameScreen) return { name: 'FirstLastNameScreen' };
  if (!reapply.hasReviewedEmailScreen) return { name: 'EmailScreen' };
  return undefined;
}

export function determineCreditBuilderApplicationState(
  application?: OnboardingApplication,
): OnboardingRoute {
  if (!application) return UNEXPECTED;
  return application.status === ApplicationStatus.Started
    ? determineCreditBuilderApplicationStartedState(application)
    : determineOnboardingStateFromApplicationStatus({ application });
}

export function determineCreditBuilderApplicationStartedState(
  application: OnboardingApplication,
): OnboardingRoute {
  // The address check below reads the first person, so an application without people stops here.
  const person = application.people[0];
  if (!person) return UNEXPECTED;
  if (isApplicationReadyToSubmit(application)) return { name: 'CreditBuilderReviewScreen' };
  // Reached only when something is still missing. With the address complete the identity screen is
  // next; otherwise the common search for the first missing step takes over.
  if (isAddressReadyToSubmit(person.address)) return { name: 'IdentityScreen' };
  return determineKYCStateForStartedApplications({ application });
}

type Screens = { review: string; denied: string; approved: string };

/** A flow that ends on pages of its own; for all else it goes the common way. */
const makeDecider =
  ({ review, denied, approved }: Screens) =>
  (inputs: Inputs, isTaxIdOptional = false): OnboardingRoute => {
    const { application } = inputs;
    if (!application) return UNEXPECTED;
    const { status } = application;
    // A started application that isn't ready falls through to the common function, which finds the
    // step it lacks.
    if (status === 'APPLICATION_STARTED') {
      if (isApplicationReadyToSubmit(application, isTaxIdOptional)) return { name: review };
    }
    // Denied and approved must be caught before the common function, which would answer with the
    // general pages of its table.
    if (status === 'APPLICATION_DENIED') return { name: denied };
    if (status === 'APPLICATION_APPROVED') return { name: approved };
    return determineOnboardingStateFromApplicationStatus(inputs);
  };

export const determineQuilletOnboardingState = makeDecider({
  review: 'QuilletOnboardingReviewScreen',
  denied: 'QuilletOnboardingApplicationDeniedScreen',
  approved: 'QuilletOnboardingSuccessfulScreen',
});

/**
 * The denied and approved pages are the same as in SCREEN_OF, so for a partner with these screens
 * only a started application that is ready to submit is decided here in its own right.
 */
const USUAL: Screens = {
  review: 'OrganicApplicationReviewScreen',
  denied: 'ApplicationDeniedScreen',
  approved: 'OnboardingApplicationApprovedScreen',
};

/**
 * Fixes the screens once and takes the bare application. No profile is handed on, so missing steps
 * are judged from the application alone, unlike in the Quillet decider, which takes the full
 * inputs.
 */
const makePartnerDecider = (screens: Screens) => {
  const decide = makeDecider(screens);
  return (application?: OnboardingApplication, isTaxIdOptional?: boolean) =>
    decide({ application }, isTaxIdOptional);
};

export const determineGrovaneShopperOnboardingState = makePartnerDecider(USUAL);
export const determineGrovaneAssociateOnboardingState = makePartnerDecider(USUAL);
export const determineGrovaneTesselOnboardingState = makePartnerDecider(USUAL);
/**
 * Departs from the usual screens in the review alone; a later key in the literal replaces the one
 * spread before it.
 */
export const determineVantuCrewlineOnboardingState = makePartnerDecider({
  ...USUAL,
  review: 'PartnerApplicationReviewScreen',
});
/** The card from the store gets its PIN whatever was decided. */
export const determineGrovaneRetailOnboardingState = makePartnerDecider({
  ...USUAL,
  denied: 'OnboardingActivateCardSetPin',
  approved: 'OnboardingActivateCardSetPin',
});

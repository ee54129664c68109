/*
 * Turns a loan's state, and then its application, into the next screen. A prequalification looks
 * up its own few states first and leaves the rest to the ordinary loan decision. That one goes by
 * the loan as long as its state names a screen, and otherwise looks for the first step the
 * application still lacks. The step search takes its options from the caller, so the same order
 * can serve applications that need a mailing address and those that don't.
 */
import { convertApplicationAddressToFormAddress } from '@/core/forms/address/addressShapes';
import { baseLogger } from '@/core/logger/baseLogger';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { ONBOARDING_COUNTRY_CODE } from '@/core/onboarding/onboardingConstants';
import { isPosLoanInStoreFlow } from '@/core/products/partner';
import type { ProfileUser } from '@/core/profile/types';
import type { PosLoanSummary } from '../endpoints';
import {
  isAddressReadyToSubmit,
  isApplicationReadyToSubmit,
  isEmailReadyToSubmit,
  isIdentityReadyToSubmit,
  isNameReadyToSubmit,
  isPhoneReadyToSubmit,
} from '../readiness';
import type { OnboardingRoute } from './determineStateData';

/** Where a pay-later customer goes on, by the state of the loan and then of the application. */

const posLoanScreen = (screen: string): OnboardingRoute => ({
  name: 'OnboardingPosLoanStack',
  params: { screen, params: undefined },
});

/**
 * Also the fallback of the sign-in deciders and of the code that replaces a waiting screen, so its
 * name must stay a registered screen.
 */
export const UNEXPECTED: OnboardingRoute = { name: 'UnexpectedApplicationStateScreen' };

/**
 * Only the states whose screens differ from those of an ordinary loan belong here. Any other state
 * falls through to the ordinary decision.
 */
const PREQUAL_SCREENS: Partial<Record<string, string>> = {
  APPROVED: 'PosLoanPrequalItemSuccessScreen',
  DECLINED: 'PosLoanPrequalDeniedScreen',
};

export function determinePosLoanPrequalState(
  application?: OnboardingApplication,
  loan?: PosLoanSummary,
): OnboardingRoute {
  const screen = PREQUAL_SCREENS[loan?.state ?? ''];
  return screen ? posLoanScreen(screen) : determinePosLoanOnboardingState(application, loan);
}

/**
 * Holds the states that lead to one screen whatever else is known. FACTA, ACCEPTED and STARTED
 * depend on further fields of the loan and are decided in code.
 */
const LOAN_SCREENS: Partial<Record<string, string>> = {
  EXPIRED: 'PosLoanOnboardingSessionExpiredModal',
  WITHDRAWN: 'PosLoanOnboardingSystemErrorScreen',
  FAILED: 'PosLoanOnboardingSystemErrorScreen',
  INCOME_VERIFICATION: 'PosLoanPrequalIncomeCheckScreen',
  APPROVED: 'PosLoanOnboardingOfferSelectionScreen',
  DECLINED: 'PosLoanOnboardingApplicationDeniedScreen',
  OPEN: 'StartPosLoanApplicationScreen',
};

export function determinePosLoanOnboardingState(
  application?: OnboardingApplication,
  loan?: PosLoanSummary,
): OnboardingRoute {
  // At the till the amount has grown by the tax, which is told first.
  if (loan?.state === 'APPROVED' && isPosLoanInStoreFlow(loan.partner)) {
    // Has to precede the table, which also knows APPROVED and would open the offer selection
    // instead.
    return posLoanScreen('PosLoanInStoreApprovalScreen');
  }
  const screen = LOAN_SCREENS[loan?.state ?? ''];
  if (screen) return posLoanScreen(screen);
  if (loan?.state === 'FACTA') return determinePosLoanFactaState(loan.facta_case);
  if (loan?.state === 'ACCEPTED') {
    return posLoanScreen(
      isPosLoanInStoreFlow(loan.partner)
        ? 'PosLoanInStoreBarcodeScreen'
        : 'PosLoanOnboardingCheckoutReadyScreen',
    );
  }
  // A started loan of an unverified user passes on to the application below, as does a loan in a
  // state not handled here.
  if (loan?.state === 'STARTED' && loan.verified_user) {
    return posLoanScreen('PosLoanOnboardingExistingUserScreen');
  }
  return application
    ? determineKYCStateForStartedPosLoanApplications(application)
    : posLoanScreen('StartPosLoanApplicationScreen');
}

/** The customer’s credit file holds a fraud alert, which names a phone number or doesn't. */
export const determinePosLoanFactaState = (factaCase?: string): OnboardingRoute =>
  posLoanScreen(
    factaCase === 'FACTA_MATCHING_NUMBER'
      ? 'PosLoanOnboardingFactaConsentScreen'
      : 'PosLoanOnboardingFactaPhoneNumberScreen',
  );

const logger = baseLogger.extend('Determine KYC State For Started Applications');

/** The first step that isn't complete. Loans do without a mailing address. */
export function determineKYCStateForStartedPosLoanApplications(
  application: OnboardingApplication,
  profile?: ProfileUser,
): OnboardingRoute {
  const partner = application.referral_context?.partner;
  return firstMissingStep({ application, profile, phoneParams: { partner } });
}

/**
 * Leaving out needsMailingAddress means that no mailing address is asked for.
 */
type Steps = {
  application: OnboardingApplication;
  profile?: ProfileUser;
  needsMailingAddress?: boolean;
  phoneParams?: object;
};

/** The steps by which an application is filled in, in their order. */
export function firstMissingStep(steps: Steps): OnboardingRoute {
  const { application, profile, needsMailingAddress, phoneParams } = steps;
  // Only the first person on the application is looked at. An empty list gives the unexpected
  // screen.
  const person = application.people[0];
  if (!person) return UNEXPECTED;
  // Readiness is asked first, so the steps below run only while something is lacking. Their order
  // decides what comes next: with email and date of birth both missing, the email screen opens.
  if (isApplicationReadyToSubmit(application)) return { name: 'OrganicApplicationReviewScreen' };
  if (!isPhoneReadyToSubmit(person.phone_number)) {
    return {
      name: 'StartPhonePasswordlessOnboardingScreen',
      params: { phoneNumber: '', ...phoneParams },
    };
  }
  if (!isNameReadyToSubmit(person.first_name, person.last_name)) {
    return { name: 'FirstLastNameScreen' };
  }
  if (!isEmailReadyToSubmit(person.email)) return { name: 'EmailScreen' };
  if (!isAddressReadyToSubmit(person.address)) return homeAddressStep(profile);
  if (needsMailingAddress && !isAddressReadyToSubmit(person.mailing_address)) {
    return { name: 'OnboardingMailingAddressSearchScreen' };
  }
  // Date of birth and tax id share one screen, so lacking either leads there.
  if (!isIdentityReadyToSubmit(person.dob, person.ssn)) return { name: 'IdentityScreen' };
  const { application_id, status } = application;
  // Reached when the application isn't ready though each step here is satisfied, for instance when
  // readiness demands something that no step asks for. The customer gets a screen all the same.
  logger.error('unexpected app state in onboarding flow', { application_id, status });
  return UNEXPECTED;
}

/** An address that the profile knows needs no search. */
function homeAddressStep(profile?: ProfileUser): OnboardingRoute {
  const known = profile?.home_address;
  if (!known) return { name: 'OnboardingHomeAddressSearchScreen' };
  // A profile may lack the second line or the country, so both are filled in before the
  // conversion; an empty country is replaced as well.
  const address = convertApplicationAddressToFormAddress({
    ...known,
    address2: known.address2 || '',
    country_code: known.country_code || ONBOARDING_COUNTRY_CODE,
  });
  // With editMode false, opening the route doesn't count as a correction, so a screen of this name
  // further down is gone back to.
  return { name: 'OnboardingEditHomeAddressScreen', params: { editMode: false, address } };
}

import { PosLoanChannel } from '@/core/products/partner';
import {
  isContactInfoReadyToSubmit,
  isPosLoanProfileReadyToSubmit,
  isProfileIdentityReady,
  isProfileNameReady,
} from './applicationsProfile';
import {
  type CardDeclinedReply,
  DOWN_PAYMENT_DECLINED,
  type PosLoanApplication,
  type PosLoanApplicationsProfile,
  type PosLoanDeclineReason,
  type PosLoanState,
} from './endpoints';
import type { selectedOfferPaymentMethodsAllowed } from './posLoanOffers';
import { posLoanOnboardingLogger } from './posLoanOnboardingLogger';
import type { PosLoanOnboardingRoute } from './routes';

const SYSTEM_ERROR: PosLoanOnboardingRoute = { name: 'PosLoanOnboardingSystemErrorScreen' };

const AFTER_APPROVAL: Record<string, PosLoanOnboardingRoute> = {
  [PosLoanChannel.IN_STORE]: { name: 'PosLoanInStoreApprovalScreen' },
  [PosLoanChannel.PREQUAL]: { name: 'PosLoanPrequalSuccessScreen' },
};

const DECLINES: Partial<Record<PosLoanDeclineReason, PosLoanOnboardingRoute>> = {
  DELINQUENT: { name: 'PosLoanOnboardingApplicationDeclinedForDeliquencyScreen' },
  SECURITY_FREEZE: { name: 'PosLoanOnboardingApplicationDeclinedForSecurityFreezeScreen' },
  CREDIT_SCORE: { name: 'PosLoanOnboardingApplicationDeclinedCreditScoreCrossSellScreen' },
  PROFILE_MISMATCH: { name: 'PosLoanOnboardingProfileMismatchErrorScreen' },
};

const UNDECIDED: PosLoanOnboardingRoute = { name: 'PosLoanOnboardingPendingDecisionScreen' };

/** The others can't go on. */
const BY_STATE: Partial<
  Record<PosLoanState, (application: PosLoanApplication) => PosLoanOnboardingRoute>
> = {
  OPEN: () => ({ name: 'PosLoanOnboardingStartApplicationScreen' }),
  PROCESSING: () => UNDECIDED,
  PENDING_DECISION: () => UNDECIDED,
  EMAIL_OTP_STEPUP: () => ({ name: 'PosLoanOnboardingEmailOTPStepupScreen' }),
  SMS_OTP_STEPUP: () => ({ name: 'PosLoanOnboardingSmsOTPStepupScreen' }),
  IDV_STEPUP: ({ persona }) => ({
    name: 'PosLoanOnboardingVerifyIdentityScreen',
    params: { ...persona },
  }),
  DATA_CORRECTION_STEPUP: () => ({ name: 'PosLoanOnboardingDataCorrectionScreen' }),
  INCOME_VERIFICATION: () => ({ name: 'PosLoanPrequalIncomeCheckScreen' }),
  FACTA_MATCH_STEPUP: () => ({ name: 'PosLoanOnboardingFactaConsentScreen' }),
  FACTA_MISMATCH_STEPUP: () => ({ name: 'PosLoanOnboardingFactaPhoneNumberScreen' }),
  APPROVED: ({ partner_channel = '' }) =>
    AFTER_APPROVAL[partner_channel] ?? { name: 'PosLoanOnboardingOfferSelectionScreen' },
  DECLINED: ({ partner_channel, decline_reason }) =>
    partner_channel === PosLoanChannel.PREQUAL
      ? { name: 'PosLoanPrequalDeniedScreen' }
      : ((decline_reason && DECLINES[decline_reason]) ?? {
          name: 'PosLoanOnboardingApplicationDeniedScreen',
        }),
  ACCEPTED: ({ partner_channel }) => ({
    name:
      partner_channel === PosLoanChannel.IN_STORE
        ? 'PosLoanInStoreBarcodeScreen'
        : 'PosLoanOnboardingCheckoutReadyScreen',
  }),
  EXPIRED: () => ({ name: 'PosLoanOnboardingSessionExpiredModal' }),
};

/** The next page of a loan that is applied for in a partner's page. */
export function determinePosLoanOnboardingStateV2(
  application: PosLoanApplication,
  profile?: PosLoanApplicationsProfile,
): PosLoanOnboardingRoute {
  if (application.state === 'STARTED') {
    return application.verified_user
      ? { name: 'PosLoanOnboardingExistingUserScreen' }
      : determineKYCStateForStartedPosLoanApplicationsV2(application, profile);
  }
  return BY_STATE[application.state]?.(application) ?? SYSTEM_ERROR;
}

/** The first question that hasn't been answered. */
export function determineKYCStateForStartedPosLoanApplicationsV2(
  application?: PosLoanApplication,
  profile?: PosLoanApplicationsProfile,
): PosLoanOnboardingRoute {
  if (application?.state !== 'STARTED' || !profile) {
    posLoanOnboardingLogger.error(
      'Pay Later Onboarding - Failure - Unexpected app state in onboarding flow',
      { posLoanId: application?.application_id, state: application?.state },
    );
    return SYSTEM_ERROR;
  }
  if (isPosLoanProfileReadyToSubmit(profile)) {
    return { name: 'PosLoanOnboardingProfileBeforeKCYReviewScreen' };
  }
  if (!isProfileNameReady(profile)) return { name: 'PosLoanOnboardingFirstLastNameScreen' };
  if (!isContactInfoReadyToSubmit(profile)) return { name: 'PosLoanOnboardingContactInfoScreen' };
  // Whoever gave the date of birth already is asked for the tax id alone.
  return !isProfileIdentityReady(profile) && profile.dob?.value
    ? { name: 'PosLoanOnboardingSsnScreen' }
    : { name: 'PosLoanOnboardingIdentityScreen' };
}

/** Where the shopper adds something that the chosen offer takes. */
export function determinePosLoanOnboardingOfferSelectionNextScreen({
  isAchAllowed,
  isDebitAllowed,
}: ReturnType<typeof selectedOfferPaymentMethodsAllowed>): PosLoanOnboardingRoute {
  if (!isAchAllowed) return { name: 'PosLoanOnboardingDebitCardEntryScreen' };
  return isDebitAllowed
    ? { name: 'PosLoanOnboardingPaymentTypeSelectionScreen' }
    : { name: 'PosLoanOnboardingAchManualEntryScreen' };
}

/** Where the shopper learns that their card was refused. */
export function determinePosLoanOnboardingCardDeclinedNextScreen({
  status,
  reason_title: reasonTitle,
  reason_text: reasonText,
}: CardDeclinedReply): PosLoanOnboardingRoute {
  const isDownPayment = status === DOWN_PAYMENT_DECLINED;
  posLoanOnboardingLogger.info(
    isDownPayment
      ? 'Pay Later Onboarding - Success - Debit card declined for offer with downpayment '
      : 'Pay Later Onboarding - Success - Debit card declined ',
    { declined_status: status },
  );
  return {
    name: isDownPayment
      ? 'PosLoanOnboardingDownpaymentCardDeclineScreen'
      : 'PosLoanOnboardingNonDownpaymentCardDeclineScreen',
    params: { reasonTitle, reasonText },
  };
}

import type { OnboardBankingRoutes } from '../../routes';

type Steps = Partial<Record<keyof OnboardBankingRoutes, number>>;

/** The sign-in is the step between the name and the ways to reach the applicant. */
export const PROGRESS_STEPS = {
  OnboardBankingName: 0,
  OnboardBankingContactInfo: 2,
  OnboardBankingIdentityInterstitial: 3,
  OnboardBankingIdentity: 3,
} as const satisfies Steps;
export const TOTAL_STEPS = 4;

/** For those who come from the welcome page and have proven their number there. */
export const PROGRESS_STEPS_NO_OTP: Steps = {
  OnboardBankingName: 0,
  OnboardBankingContactInfo: 1,
  OnboardBankingIdentityInterstitial: 2,
  OnboardBankingIdentity: 2,
};
export const TOTAL_STEPS_NO_OTP = 3;

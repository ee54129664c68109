import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardBankingRoutes } from '../../routes';

/* What the header of each page of the application shows. */

type Routes = readonly (keyof OnboardBankingRoutes)[];

const SCREENS_WITHOUT_HEADER_TITLE: Routes = [
  'OnboardBankingVerifyName',
  'OnboardBankingVerifyDOB',
  'OnboardBankingVerifySSN',
  'OnboardBankingApplicationDenied',
  'OnboardBankingManualReview',
  'OnboardBankingRecoveryInitialOTP',
  'OnboardBankingRecoveryEmailOTP',
  'OnboardBankingReferAFriendSuccess',
];

const SCREENS_WITHOUT_BACK_NAVIGATION: Routes = [
  'OnboardBankingWelcomeInterstitial',
  'OnboardBankingVerifyName',
  'OnboardBankingVerifyDOB',
  'OnboardBankingVerifySSN',
  'OnboardBankingApplicationDenied',
  'OnboardBankingManualReview',
  'OnboardBankingStartIdentityVerification',
];

const SCREENS_BEFORE_USER_AUTHENTICATION: Routes = [
  'OnboardBankingWelcomeInterstitial',
  'OnboardBankingName',
];

const isOneOf = (routes: readonly string[], name: string) => routes.includes(name);

export const canGoBack = (name: string) => !isOneOf(SCREENS_WITHOUT_BACK_NAVIGATION, name);

export const hasHeaderTitle = (name: string) => !isOneOf(SCREENS_WITHOUT_HEADER_TITLE, name);

/** What is asked before the customer leaves. Only after the sign-in there is something to come back to. */
export const getExitModalLabels = (name: string) => ({
  header: templateTs1('onboardingExitSpeedbumpHeader'),
  primaryBody: isOneOf(SCREENS_BEFORE_USER_AUTHENTICATION, name)
    ? templateTs1('onboardingExitSpeedbumpPreAuthSubheader')
    : templateTs1('onboardingExitSpeedbumpPostAuthSubheader'),
});

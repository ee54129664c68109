import { templateTs1 } from '@/core/strings/templateTs1';
import type { InAppOnboardBankingRoutes } from '../../routes';

/* What the header of each page of the application shows. */

type Routes = readonly (keyof InAppOnboardBankingRoutes)[];

const SCREENS_WITHOUT_BACK_NAVIGATION: Routes = [
  'InAppOnboardBankingInterstitial',
  'InAppOnboardBankingVerifyName',
  'InAppOnboardBankingVerifyDOB',
  'InAppOnboardBankingVerifySSN',
  'InAppOnboardBankingApplicationDenied',
  'InAppOnboardBankingManualReview',
  'InAppOnboardBankingStartIdentityVerification',
];

const SCREENS_BEFORE_USER_AUTHENTICATION: Routes = [
  'InAppOnboardBankingInterstitial',
  'InAppOnboardBankingName',
  'InAppOnboardBankingContactInfo',
  'InAppOnboardBankingIdentity',
];

const isOneOf = (routes: readonly string[], name: string) => routes.includes(name);

export const canGoBack = (name: string) => !isOneOf(SCREENS_WITHOUT_BACK_NAVIGATION, name);

/** What is asked before the customer leaves. */
export const getExitModalLabels = (name: string) => ({
  header: templateTs1('onboardingExitSpeedbumpHeader'),
  primaryBody: isOneOf(SCREENS_BEFORE_USER_AUTHENTICATION, name)
    ? templateTs1('onboardingExitSpeedbumpPreAuthSubheader')
    : templateTs1('onboardingExitSpeedbumpPostAuthSubheader'),
});

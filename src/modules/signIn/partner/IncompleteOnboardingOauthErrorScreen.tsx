import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRefuseOauth } from './useRefuseOauth';
import './strings';

/** Another service wants access to an account that isn't open yet. */
export const IncompleteOnboardingOauthErrorScreen = () => (
  <LowContentInterstitialTemplate
    title={templateTs1('onboardingIncompletePageTitle')}
    subtitle={templateTs1('onboardingIncompletePageSubtitle')}
    iconName="AccountSupport"
    backgroundColor="backgroundPrimary"
    primaryButtonLabel={templateTs1('done')}
    {...useRefuseOauth()}
    testID="incomplete-onboarding-oauth"
  />
);

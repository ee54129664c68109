import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { DisclaimerTextWithLink } from 'vantu-ui/molecules/disclaimers';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** What the customer agrees to by the button below. */
export const CashInterstitialTermsAndConditions = () => (
  <Disclaimer textAlign="left" testID="quillet-consent">
    <DisclaimerTextWithLink
      disclaimerParts={[
        templateTs1('genericOnboardingTermsAndConditionsPart1'),
        {
          text: templateTs1('genericOnboardingPrivacyPoliciesLinkText'),
          url: config.VANTU_PRIVACY_NOTICE,
          testID: 'quillet-consent-privacy',
        },
        templateTs1('genericOnboardingTermsAndConditionsPart2'),
        {
          text: templateTs1('genericOnboardingTermsOfServiceLinkText'),
          url: config.VANTU_TERMS_OF_SERVICE,
          testID: 'quillet-consent-terms',
        },
        templateTs1('genericOnboardingTermsAndConditionsPart3'),
      ]}
      onPress={openUrlInBrowser}
    />
  </Disclaimer>
);

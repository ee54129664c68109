/*
 * Gives each outcome of the support-call question its own closing screen. The exported screens
 * only choose texts, icon and analytics names; `ResultPage` lays them out, adds the optional link
 * to the subtitle and goes back when the customer is done. They take no params, so whoever
 * navigates here picks the outcome by picking the route.
 */
import { useNavigation } from '@react-navigation/native';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import type { IconName } from 'vantu-ui/icons/icons';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { useOpenLink } from '@/core/links/useOpenLink';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * `testID` names the whole page, and the link inside the subtitle gets it with '-subtitle' added.
 */
type Result = {
  title: string;
  /**
   * With a `link`, this must stop before the end of its sentence, because a space, the link and a
   * dot follow: 'Here’s' and 'how to keep it safe' become 'Here’s how to keep it safe.' Without
   * one it is shown as it is and needs its own full stop.
   */
  subtitle: string;
  /** Ends the subtitle, and leads to how accounts are kept safe. */
  link?: { text: string; analytics: string };
  icon: IconName;
  analytics: string;
  testID: string;
};

/**
 * Read once when the module loads, and filled into the timeout and already-responded texts under
 * this same name.
 */
const phoneNumber = config.CUSTOMER_SUPPORT_PHONE;

/** Says what became of the question that a call with support raised. */
function ResultPage({ title, subtitle, link, icon, analytics, testID }: Result) {
  // The question was replaced by this screen, so going back leads to whatever lay beneath the
  // question, not to the question again.
  const { goBack } = useNavigation();
  const openLink = useOpenLink();
  return (
    <LowContentInterstitialTemplate
      backgroundColor="backgroundPrimary"
      iconName={icon}
      title={title}
      subtitle={
        link ? (
          <>
            {subtitle}
            {templateTs1('space')}
            <InlineLink
              underline={false}
              onPress={() => openLink(config.VANTU_KEEP_YOUR_ACCOUNT_SAFE_PASSCODE_URL)}
              analytics={[link.analytics]}
              testID={`${testID}-subtitle`}
            >
              {link.text}
            </InlineLink>
            {templateTs1('dot')}
          </>
        ) : (
          subtitle
        )
      }
      primaryButtonLabel={templateTs1('done')}
      primaryAnalyticsKey={analytics}
      onContinue={goBack}
      testID={testID}
    />
  );
}

export const IVRIdentificationVerifiedScreen = () => (
  <ResultPage
    title={templateTs1('customerSupportIVRVerificationVerifiedTitle')}
    subtitle={templateTs1('customerSupportIVRVerificationVerifiedSubtitle')}
    icon="GenericCheckCircle"
    analytics="IVRIdentificationVerifiedDone"
    testID="ivr-identification-verified-screen"
  />
);

/**
 * Reached by every 'DENY' that went through, and by an 'APPROVE' that the service answers with
 * 'DENIED'.
 */
export const IVRIdentificationNotVerifiedScreen = () => (
  <ResultPage
    title={templateTs1('customerSupportIVRVerificationNotVerifiedTitle')}
    subtitle={templateTs1('customerSupportIVRVerificationNotVerifiedSubtitle')}
    link={{
      text: templateTs1('customerSupportIVRVerificationNotVerifiedSubtitleLink'),
      analytics: 'IVRIdentificationNotVerifiedKeepYourAccountSafe',
    }}
    icon="GenericShieldLock"
    analytics="IVRIdentificationNotVerifiedDone"
    testID="ivr-identification-not-verified-screen"
  />
);

/**
 * Reached in two ways: the question had expired before it was shown, or it expired before an
 * 'APPROVE' arrived.
 */
export const IVRIdentificationTimeoutScreen = () => (
  <ResultPage
    title={templateTs1('customerSupportIVRVerificationTimeoutTitle')}
    subtitle={templateTs1('customerSupportIVRVerificationTimeoutSubtitle', { phoneNumber })}
    link={{
      text: templateTs1('customerSupportIVRVerificationTimeoutSubtitleLink'),
      analytics: 'IVRIdentificationTimeoutKeepYourAccountSafe',
    }}
    icon="AccountSupport"
    analytics="IVRIdentificationTimeoutDone"
    testID="ivr-identification-timeout-screen"
  />
);

/**
 * Has no link, so its subtitle is a finished text with its own full stop.
 */
export const IVRIdentificationAlreadyRespondedScreen = () => (
  <ResultPage
    title={templateTs1('customerSupportIVRVerificationAlreadyRespondedTitle')}
    subtitle={templateTs1('customerSupportIVRVerificationAlreadyRespondedSubtitle', {
      phoneNumber,
    })}
    icon="AccountSupport"
    analytics="IVRIdentificationAlreadyRespondedDone"
    testID="ivr-identification-already-responded-screen"
  />
);

/*
 * Words the consent to an identity check for two places, the step-up and the screens of
 * applicants. Both fill the same `ConsentText`, which joins the pieces in a fixed order and makes
 * links of two of them; they differ in their strings, their alignment and the colour of the links.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface ConsentTextProps extends Omit<TextProps, 'children'> {
  /** The sentence up to the first link. */
  beginning: string;
  /**
   * The text of the first link, all of which can be pressed.
   */
  waiver: string;
  /**
   * It stands between the links and brings its own spaces, as JSX adds none there.
   */
  and: string;
  privacyPolicy: string;
  /** Otherwise links are in the colour of the brand. */
  linkColor?: ColorKey;
}

/**
 * The label comes from the same string as the button of `StepUpScreen`, so the sentence names what
 * the customer sees. No `linkColor` is given, so the links keep the brand's.
 */
export const FooterDisclaimer = () => (
  <ConsentText
    textAlign="center"
    beginning={templateTs1('identityVerificationStepUpDisclaimer1', {
      buttonText: templateTs1('identityVerificationStepUpButton'),
    })}
    waiver={templateTs1('identityVerificationStepUpLink1')}
    and={templateTs1('identityVerificationStepUpDisclaimerAnd')}
    privacyPolicy={templateTs1('identityVerificationStepUpLink2')}
  />
);

/** For the screens on which applicants verify their identity. */
export const PersonaDisclaimer = ({ marginBottom = 'm' }: { marginBottom?: SpacingKey }) => (
  <ConsentText
    textAlign="left"
    linkColor="contentTertiary"
    marginBottom={marginBottom}
    beginning={templateTs1('onboardingIdentityVerificationStepUpDisclaimer1', {
      buttonText: templateTs1('onboardingIdentityVerificationStepUpButton'),
    })}
    waiver={templateTs1('onboardingIdentityVerificationStepUpLink1')}
    and={templateTs1('onboardingIdentityVerificationStepUpDisclaimerAnd')}
    privacyPolicy={templateTs1('onboardingIdentityVerificationStepUpLink2')}
  />
);

/**
 * It may stand below the components, since it is read only when one of them renders, after the
 * whole module has run.
 */
const openWaiver = () =>
  openUrlInBrowser(config.PERSONA_BIOMETRIC_CONSENT_AND_CLASS_ACTION_WAIVER_URL);
const openPrivacyPolicy = () => openUrlInBrowser(config.PERSONA_PRIVACY_POLICY_URL);

/** What the customer agrees to by having their identity checked. */
function ConsentText(props: ConsentTextProps) {
  // `linkColor` is for the links alone, so it is kept from `Text`. What is left goes there, such
  // as the `marginBottom` of "m" from `PersonaDisclaimer`.
  const { beginning, waiver, and, privacyPolicy, linkColor, ...text } = props;
  return (
    <Text variant="title-xs-regular" color="contentTertiary" {...text}>
      {beginning}
      <InlineLink
        accessibilityRole="link"
        color={linkColor}
        onPress={openWaiver}
        analytics={['IdentityVerificationConsentWaiverLink']}
        testID="consent-waiver"
      >
        {waiver}
      </InlineLink>
      {and}
      <InlineLink
        accessibilityRole="link"
        color={linkColor}
        onPress={openPrivacyPolicy}
        analytics={['IdentityVerificationPrivacyPolicyLink']}
        testID="consent-privacy-policy"
      >
        {privacyPolicy}
      </InlineLink>
    </Text>
  );
}

/*
 * Draws one sentence of small text from four pieces of wording and makes two of them links, each
 * of which opens an address from the config in the browser.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';

interface ConsentTextProps extends Omit<TextProps, 'children'> {
  /** The sentence up to the first link. */
  beginning: string;
  waiver: string;
  /**
   * Any space around this word must be in the string, as JSX drops the line breaks between the
   * pieces.
   */
  and: string;
  privacyPolicy: string;
}

const openWaiver = () =>
  openUrlInBrowser(config.PERSONA_BIOMETRIC_CONSENT_AND_CLASS_ACTION_WAIVER_URL);
const openPrivacyPolicy = () => openUrlInBrowser(config.PERSONA_PRIVACY_POLICY_URL);

/** What the customer agrees to by having their identity checked. */
export function ConsentText(props: ConsentTextProps) {
  // The wording is taken out so that `Text` gets only its own props; these come after the
  // defaults, so a caller's `color` wins.
  const { beginning, waiver, and, privacyPolicy, ...text } = props;
  return (
    <Text variant="title-xs-regular" color="contentTertiary" {...text}>
      {beginning}
      <InlineLink
        accessibilityRole="link"
        onPress={openWaiver}
        analytics={['IdentityVerificationConsentWaiverLink']}
        testID="consent-waiver"
      >
        {waiver}
      </InlineLink>
      {and}
      <InlineLink
        accessibilityRole="link"
        onPress={openPrivacyPolicy}
        analytics={['IdentityVerificationPrivacyPolicyLink']}
        testID="consent-privacy-policy"
      >
        {privacyPolicy}
      </InlineLink>
    </Text>
  );
}

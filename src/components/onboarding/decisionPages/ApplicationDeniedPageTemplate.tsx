/*
 * Lays out a denial as a Confirmation with an optional disclaimer, a main button and an optional
 * second one in the footer. Title and subtitle may be plain strings or nodes, and each kind takes
 * its own way onto the page. DecisionText gives string subtitles their look and is exported so
 * that other pages can build paragraphs that match.
 */
import type { ReactNode } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { DisclaimerText } from 'vantu-ui/molecules/disclaimers';
import { Confirmation } from 'vantu-ui/templates/Confirmation';

export interface ApplicationDeniedPageProps {
  /**
   * Goes only into the default testID, so it changes nothing when a testID is passed.
   */
  partner?: string;
  title?: ReactNode;
  subtitle?: ReactNode;
  footerDisclaimer?: string;
  onContinue?: () => void;
  continueText?: string;
  ctaLoading?: boolean;
  /**
   * Decides whether the second button shows: a handler without this text draws nothing.
   */
  secondaryCTAText?: string;
  onSecondaryCTAPress?: () => void;
  /**
   * Stem of the ids of the page, the disclaimer and the second button: "x" gives "x-confirmation",
   * "x-disclaimer" and "x-cta-button". The main button's id is fixed.
   */
  testID?: string;
}

/** Tells a customer that their application was denied. */
export function ApplicationDeniedPageTemplate(props: ApplicationDeniedPageProps) {
  const {
    partner,
    title,
    subtitle,
    footerDisclaimer,
    secondaryCTAText,
    testID = `${partner}-application-denied-page`,
    ctaLoading,
    onContinue,
    continueText,
    onSecondaryCTAPress,
  } = props;
  // Only a string goes into Confirmation's title. A node leaves that title empty and is drawn as
  // the first child instead, above the subtitle.
  const isPlainTitle = typeof title === 'string';
  return (
    <Confirmation
      icon="AccountSupport"
      title={isPlainTitle ? title : ''}
      footer={
        <>
          {footerDisclaimer ? (
            <DisclaimerText marginBottom="m" testID={`${testID}-disclaimer`}>
              {footerDisclaimer}
            </DisclaimerText>
          ) : null}
          <Button
            loading={ctaLoading}
            analytics={['OnboardingApplicationDeniedDoneButton']}
            onPress={onContinue}
            testID="onboarding-application-denied-done-button"
          >
            {continueText}
          </Button>
          {secondaryCTAText ? (
            <Button
              variant="tertiary"
              analytics={['OnboardingApplicationDeniedSecondaryButton']}
              onPress={onSecondaryCTAPress}
              testID={`${testID}-cta-button`}
            >
              {secondaryCTAText}
            </Button>
          ) : null}
        </>
      }
      testID={`${testID}-confirmation`}
    >
      {isPlainTitle ? null : title}
      {typeof subtitle === 'string' ? <DecisionText>{subtitle}</DecisionText> : subtitle}
    </Confirmation>
  );
}

/** One paragraph of what such a page says. */
export const DecisionText = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <Text
    variant="body-m-regular"
    color="contentSecondary"
    textAlign="center"
    marginBottom="m"
    paddingHorizontal="s"
    testID={testID}
  >
    {children}
  </Text>
);

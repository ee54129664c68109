/*
 * Shows a declined applicant one of three pages, depending on what they came for. The screen reads
 * the context and first name from the store once and hands them to a presentation that works from
 * its props alone, which lets the tests render each case directly. The pages share one way to the
 * help center but differ in how they offer it: as a button, or as a link within the text.
 */
import { useState } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { ApplicationNotApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationNotApprovedPageTemplate';
import type { QuilletContext } from '@/core/onboarding/OnboardingState';
import {
  selectApplicationPersonFirstName,
  selectApplicationQuilletContext,
} from '@/core/onboarding/onboardingSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SupportBadge } from '../SupportBadge';
import '@/components/onboarding/decisionPages/strings';
import '../strings';

export function QuilletOnboardingApplicationDeniedScreen() {
  // With no context in the store the check page is shown, as for a customer who came with a check.
  const context = useAppSelector(selectApplicationQuilletContext) ?? 'CHECK';
  // The check title starts with this value, so the fallback has to read well before “, we can’t
  // open an account for you”.
  const firstName = useAppSelector(selectApplicationPersonFirstName) ?? templateTs1('sorry');
  // Leaving forgets the application, and the page is still seen then.
  const [shown] = useState({ context, firstName });
  // State keeps the values of the first render. Read live, a cleared GLOBAL_TRANSFER would turn
  // into CHECK, and the page would start to speak of a check.
  return <QuilletOnboardingApplicationDeniedPresentation {...shown} />;
}

const openHelp = () => openUrlInBrowser(config.HELP_CENTER_APPLICATION_DENIED_URL);

interface Props {
  context: QuilletContext;
  /**
   * May hold the fallback word instead of a name, and only the check title uses it.
   */
  firstName: string;
}

/** Says what becomes of what the customer came for, now that there is no account. */
export function QuilletOnboardingApplicationDeniedPresentation({ context, firstName }: Props) {
  // Handled first because this page has a different template, without a footer button.
  if (context === 'GLOBAL_TRANSFER') return <GlobalTransfersOnboardingApplicationDenied />;
  // Whatever is neither GLOBAL_TRANSFER nor GENERIC ends in the check branch, so a context added
  // to the type would get the check texts unless it has a case here.
  return context === 'GENERIC' ? (
    <ApplicationNotApprovedPageTemplate
      image={<SupportBadge />}
      title={templateTs1('genericOnboardingApplicationDeniedTitle')}
      subtitle={templateTs1('genericOnboardingApplicationDeniedSubtitle')}
      customActionText={templateTs1('genericOnboardingApplicationDeniedAction')}
      customActionOnPress={openHelp}
      buttonColor={getProductButtonColor('Cash')}
      testID="generic-application-denied-screen"
    />
  ) : (
    <ApplicationNotApprovedPageTemplate
      image={<SupportBadge />}
      title={templateTs1('checkDepositOnboardingApplicationDeniedTitle', { firstName })}
      subtitle={templateTs1('checkDepositOnboardingApplicationDeniedSubtitle')}
      customActionText={templateTs1('checkDepositOnboardingApplicationDeniedAction')}
      customActionOnPress={openHelp}
      buttonColor={getProductButtonColor('Cash')}
      testID="check-deposit-application-denied-screen"
    />
  );
}

/**
 * The sentence is put together from three strings around the link. The first ends in a space and
 * the last is only the full stop, so they must keep their order and that space. The link has the
 * role of a link, and the test for this page counts no buttons.
 */
const GlobalTransfersOnboardingApplicationDenied = () => (
  <InformationWithFooterTemplate
    image={<SupportBadge />}
    title={templateTs1('retailGlobalTransferOnboardingDeniedTitle')}
    subtitle={
      <Text variant="title-s-regular" color="contentSecondary" textAlign="center" marginTop="s">
        {templateTs1('retailGlobalTransferOnboardingDeniedBody1')}
        <InlineLink product="Cash" accessibilityRole="link" onPress={openHelp} testID="denied-help">
          {templateTs1('retailGlobalTransferOnboardingDeniedBody2')}
        </InlineLink>
        {templateTs1('retailGlobalTransferOnboardingDeniedBody3')}
      </Text>
    }
    hideFooterButton
    testID="global-transfer-application-denied-screen"
  />
);

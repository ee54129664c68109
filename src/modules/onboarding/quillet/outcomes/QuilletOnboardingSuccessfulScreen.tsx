import { useEffect } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { ApplicationApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationApprovedPageTemplate';
import { Partner } from '@/core/products/partner';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOnContinueFromApplicationApproved } from './useOnContinueFromApplicationApproved';
import '../strings';

/** The visit at the desk has led to an account. */
export function QuilletOnboardingSuccessfulScreen() {
  useEffect(() => triggerHaptic('notificationSuccess'), []);
  return (
    <ApplicationApprovedPageTemplate
      partner={Partner.GROVANE_MONEY_SERVICES}
      title={
        <Text
          accessibilityRole="header"
          variant="title-l-bold-corvel"
          textAlign="center"
          marginTop="xl"
        >
          {templateTs1('onboardingResetPasscodeCompleteTitle')}
        </Text>
      }
      subtitle={templateTs1('quilletOnboardingSuccessfulSubtitle')}
      image={
        <VANTUIcon
          name="GenericCheckCircle"
          color="productBrandPrimary"
          size="_interstitialIcon"
          testID="quillet-successful-icon"
        />
      }
      continueText={templateTs1('quilletOnboardingSuccessfulContinueText')}
      onContinue={useOnContinueFromApplicationApproved()}
    />
  );
}

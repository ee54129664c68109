import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { ApplicationApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationApprovedPageTemplate';
import { selectQuilletContext } from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectHasCompletedGlobalTransfer } from '@/domain/globalTransfer/globalTransferSlice';
import type { OnboardingRoutes } from '../../routes';
import { useOnContinueFromApplicationApproved } from './useOnContinueFromApplicationApproved';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'QuilletOnboardingSuccessfulScreen'>;

/** The visit at the desk has led to an account; a transfer abroad for which somebody came isn't sent by that. */
export function QuilletOnboardingSuccessfulScreen({ route }: Props) {
  const hasSent = useAppSelector(selectHasCompletedGlobalTransfer);
  const isForTransfer = useAppSelector(selectQuilletContext) === 'GLOBAL_TRANSFER' && !hasSent;
  const titleForTransfer = route.params?.hasPaidForTransfer
    ? 'quilletTransferPaidTitle'
    : 'quilletOnboardingPollingForCardFundStatusTitle';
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
          {templateTs1(isForTransfer ? titleForTransfer : 'onboardingResetPasscodeCompleteTitle')}
        </Text>
      }
      subtitle={templateTs1(
        isForTransfer ? 'quilletTransferNotSentSubtitle' : 'quilletOnboardingSuccessfulSubtitle',
      )}
      image={<IconCircle name="GenericCheckCircle" testID="quillet-successful-icon" />}
      continueText={templateTs1('quilletOnboardingSuccessfulContinueText')}
      onContinue={useOnContinueFromApplicationApproved()}
    />
  );
}

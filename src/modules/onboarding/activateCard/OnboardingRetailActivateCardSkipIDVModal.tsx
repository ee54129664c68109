import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import {
  selectApplicationId,
  selectApplicationPersonId,
} from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCancelDocumentReviewMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { usePostCancelIDVDecisioningPoll } from '@/domain/onboarding/submission/postIdvDecisioning';
import type { OnboardingRoutes } from '../routes';
import './strings';

const logger = new EnhancedLogger({ namespace: 'OnboardingRetailSkipIDVModal', teamTag: 'SOAP' });

type Props = NativeStackScreenProps<OnboardingRoutes, 'OnboardingRetailActivateCardSkipIDVModal'>;

/** Whoever bought a card may use it without proving who they are. */
export function OnboardingRetailActivateCardSkipIDVModal({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const skipCheck = useSkipCheck();
  const runOneAtATime = useOneAtATime();
  const skip = async () => {
    try {
      await skipCheck();
      navigation.replace('OnboardingActivateCardSetPin');
    } catch (error) {
      logger.error('Failed to skip IDV review', { error });
      navigation.goBack();
      dispatch(showErrorModal());
    }
  };
  return (
    <SpeedBumpModal
      isVisible
      header={templateTs1('onboardingRetailIdentityVerificationModalTitle')}
      subheader={templateTs1('onboardingRetailIdentityVerificationModalSubtitle')}
      primaryButton={templateTs1('onboardingRetailIdentityVerificationModalPrimaryButton')}
      secondaryButton={templateTs1('onboardingRetailIdentityVerificationModalSecondaryButton')}
      onPrimaryPress={() => navigation.goBack()}
      onSecondaryPress={() => runOneAtATime(skip)}
      onRequestClose={() => navigation.goBack()}
      testID="skip-verification"
    />
  );
}

function useSkipCheck() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const getPersonId = useLazySelector(selectApplicationPersonId);
  const [cancelReview] = useCancelDocumentReviewMutation();
  const awaitDecision = usePostCancelIDVDecisioningPoll();
  return async () => {
    const application_id = getApplicationId();
    const person_id = getPersonId();
    if (!application_id) throw new Error('Missing application_id');
    if (!person_id) throw new Error('Missing person_id');
    const { error } = await cancelReview({ application_id, person_id });
    if (error) throw new Error('Failed to cancel document review');
    await awaitDecision(application_id);
  };
}

import { useNavigation } from '@react-navigation/native';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { ErrorType, isClientError } from '@/core/errors/ClientError';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { crossSellBankingLogger as logger } from '@/domain/crossSell/crossSellLogger';
import { useAccountRecoveryMerge } from '@/domain/onboarding/accountMerge/useAccountRecoveryMerge';
import { useSubmitBankingApplication } from '@/domain/onboarding/banking/useSubmitBankingApplication';
import {
  type ReviewedDetails,
  useUpdateReviewPersonalInfo,
} from '@/domain/onboarding/banking/useUpdateReviewPersonalInfo';
import { TaxIdRefusedError } from '@/domain/onboarding/onboardingErrors';
import { explainUnsent } from '@/domain/onboarding/submission/applicationInDoubt';
import { useReadApplicationToSend } from '@/domain/onboarding/submission/newTerms';
import { useCrossSellWave } from '../endings/useCrossSellWave';
import { usePrepareOutcome } from '../endings/usePrepareOutcome';

const FAILED = 'Failed submitting application for banking cross sell flow';

/** Without one of these nothing can be sent. */
const LACKING: Partial<Record<ErrorType, string>> = {
  [ErrorType.NoApplication]: 'No application',
  [ErrorType.NoPersonID]: 'No person',
  [ErrorType.NoUserID]: 'No user',
};

/**
 * Gives what the last button does: it saves what was corrected and submits the application, unless the
 * customer has another account, which is brought together with this one first.
 */
export function useSubmitReview() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const readApplication = useReadApplicationToSend();
  const updateReviewPersonalInfo = useUpdateReviewPersonalInfo();
  const { confirmAccountRecoveryWithEntryPoint } = useAccountRecoveryMerge();
  const submitInWave = useSubmitInWave();

  return async (formData: ReviewedDetails) => {
    try {
      const application = await readApplication((found) =>
        updateReviewPersonalInfo({ application: found, formData }),
      );
      // Once it is in, the account that is found may be the one that it has opened.
      const isOpen = application.status === ApplicationStatus.Started;
      if (isOpen && (await confirmAccountRecoveryWithEntryPoint('walletDDACrossSell'))) {
        navigation.navigate('AccountRecovery', { screen: 'ConfirmEmailAccountRecoveryMerge' });
        return;
      }
      await submitInWave(application);
    } catch (error) {
      if (error instanceof TaxIdRefusedError) throw error;
      const lacking = isClientError(error) && LACKING[error.type];
      logger.error(lacking ? `Failed to submit application: ${lacking}` : FAILED, { error });
      dispatch(showErrorModal(explainUnsent(error)));
    }
  };
}

function useSubmitInWave() {
  const submitApplication = useSubmitBankingApplication();
  const prepareOutcome = usePrepareOutcome();
  const runUnderWave = useCrossSellWave(FAILED);

  return (application: OnboardingApplication) =>
    runUnderWave(async () => {
      const submitted = await submitApplication({ application, isCrossSell: true });
      const goOn = await prepareOutcome(submitted);
      return {
        isApproved: submitted.status === ApplicationStatus.Approved,
        goOn: () => {
          triggerHaptic('notificationSuccess');
          return goOn();
        },
      };
    });
}

import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { BankingStepUp } from '@/components/onboarding/banking/BankingStepUp';
import { useCorrection } from '@/components/onboarding/banking/useCorrection';
import { useSubmissionWave } from '@/components/onboarding/banking/useSubmissionWave';
import { IdentityVerificationTemplate } from '@/components/onboarding/IdentityVerificationTemplate';
import { useIdentityCheck } from '@/components/onboarding/stepUps/useIdentityCheck';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import type { CorrectedDetails } from '@/domain/onboarding/banking/useVerifyPIIAndResubmit';
import { usePollForApplicationDecisioningWithLoaderUX } from '@/domain/onboarding/decisions';
import type { OnboardBankingRoutes } from '../../routes';
import { useOnboardBankingNavigation } from '../stack/useOnboardBankingNavigation';
import { TEST_IDS } from '../testIds';

export const OnboardBankingVerifyNameScreen = () => (
  <BankingStepUp detail="name" onSubmit={useStepUp()} testID={TEST_IDS.VERIFY_NAME} />
);
export const OnboardBankingVerifyDOBScreen = () => (
  <BankingStepUp detail="dob" onSubmit={useStepUp()} testID={TEST_IDS.VERIFY_DOB} />
);
export const OnboardBankingVerifySSNScreen = () => (
  <BankingStepUp detail="tin" onSubmit={useStepUp()} testID={TEST_IDS.VERIFY_SSN} />
);

/** Gives a function that sends the detail and shows what is decided then. */
function useStepUp() {
  const navigation = useNavigation<NativeStackNavigationProp<OnboardBankingRoutes>>();
  const correct = useCorrection();
  const openNextScreen = useOnboardBankingNavigation();
  const runUnderWave = useSubmissionWave({
    logger,
    onTimedOut: () => navigation.navigate('OnboardBankingApplicationError'),
  });
  return (details: CorrectedDetails) =>
    runUnderWave(async () => {
      const application = await correct(details);
      return {
        isApproved: application.status === ApplicationStatus.Approved,
        goOn: () => openNextScreen({ application }),
      };
    });
}

export function OnboardBankingStartIdentityVerificationScreen() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const awaitDecision = usePollForApplicationDecisioningWithLoaderUX({ loaderVariant: 'opaque' });
  const openNextScreen = useOnboardBankingNavigation();
  useDisableBackNavigation();
  const { start, isLoading } = useIdentityCheck({
    product: 'Cash',
    onChecked: async () =>
      openNextScreen(
        await awaitDecision(
          getApplicationId() ?? '',
          ApplicationStatus.IdentityVerificationRequired,
        ),
      ),
  });
  return <IdentityVerificationTemplate onButtonPress={start} isLoading={isLoading} />;
}

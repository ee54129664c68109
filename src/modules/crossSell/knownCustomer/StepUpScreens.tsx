import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { BankingStepUp } from '@/components/onboarding/banking/BankingStepUp';
import { useCorrection } from '@/components/onboarding/banking/useCorrection';
import { useSubmissionWave } from '@/components/onboarding/banking/useSubmissionWave';
import { IdentityVerificationTemplate } from '@/components/onboarding/IdentityVerificationTemplate';
import { useIdentityCheck } from '@/components/onboarding/stepUps/useIdentityCheck';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import {
  useHandleDDANonKYCCrossSellDecisioning,
  useOpenOutcome,
  usePrepareKnownCustomerOutcome,
} from '@/domain/crossSell/outcomes';
import { usePollForApplicationDecisioningWithLoaderUX } from '@/domain/onboarding/decisions';
import type { CrossSellRoutes } from '../routes';

const logger = new EnhancedLogger({ namespace: 'Onboarding PII Stepup', teamTag: 'DOR' });

type Props = NativeStackScreenProps<CrossSellRoutes, 'DDACrossSellVerifyPiiStepupScreen'>;

/** Asks a known customer once more for what the bank couldn't confirm. */
export function DDACrossSellVerifyPiiStepupScreen({ route }: Props) {
  const correct = useCorrection();
  const prepareOutcome = usePrepareKnownCustomerOutcome();
  const open = useOpenOutcome();
  const submitInWave = useSubmissionWave({
    logger,
    onTimedOut: () => open({ route: 'CrossSellBankingApplicationError' }),
  });
  return (
    <BankingStepUp
      detail={route.params.stepUpType}
      onSubmit={(details) =>
        submitInWave(async () => ({ goOn: await prepareOutcome(await correct(details)) }))
      }
      testID="dda-cross-sell-verify-pii-stepup"
    />
  );
}

/** Has the identity checked of a known customer, and shows what is decided then. */
export function DDANonKYCCrossSellIDVStepUpScreen() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const awaitDecision = usePollForApplicationDecisioningWithLoaderUX({ loaderVariant: 'opaque' });
  const showOutcome = useHandleDDANonKYCCrossSellDecisioning();
  const { start, isLoading } = useIdentityCheck({
    product: 'Cash',
    async onChecked() {
      const id = getApplicationId();
      if (!id) throw new Error('No application to decide');
      const { application } = await awaitDecision(
        id,
        ApplicationStatus.IdentityVerificationRequired,
      );
      await showOutcome(application);
    },
  });
  return <IdentityVerificationTemplate onButtonPress={start} isLoading={isLoading} />;
}

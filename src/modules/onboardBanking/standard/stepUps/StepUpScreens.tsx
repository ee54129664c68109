import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { PiiField } from '@/core/onboarding/OnboardingApplication';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import type { OnboardBankingRoutes } from '../../routes';
import { DetailStepUp, IdentityStepUp } from '../../StepUps';
import { useOnboardBankingNavigation } from '../stack/useOnboardBankingNavigation';
import { TEST_IDS } from '../testIds';

export const OnboardBankingVerifyNameScreen = () => (
  <StepUp detail="name" testID={TEST_IDS.VERIFY_NAME} />
);
export const OnboardBankingVerifyDOBScreen = () => (
  <StepUp detail="dob" testID={TEST_IDS.VERIFY_DOB} />
);
export const OnboardBankingVerifySSNScreen = () => (
  <StepUp detail="tin" testID={TEST_IDS.VERIFY_SSN} />
);

function StepUp(step: { detail: PiiField; testID: string }) {
  const { navigate } = useNavigation<NavigationProp<OnboardBankingRoutes>>();
  return (
    <DetailStepUp
      {...step}
      logger={logger}
      onTimedOut={() => navigate('OnboardBankingApplicationError')}
      openNextScreen={useOnboardBankingNavigation()}
    />
  );
}

export const OnboardBankingStartIdentityVerificationScreen = () => (
  <IdentityStepUp openNextScreen={useOnboardBankingNavigation()} />
);

import { BankingSubmissionStep } from '@/components/onboarding/banking/BankingSubmissionStep';
import { TEST_IDS } from '../testIds';
import { useIdentityStep } from './useIdentityStep';

export const OnboardBankingIdentityScreen = () => (
  <BankingSubmissionStep
    analyticsKey="OnboardBankingIdentitySubmitButton"
    onSubmit={useIdentityStep()}
    testID={TEST_IDS.IDENTITY}
  />
);

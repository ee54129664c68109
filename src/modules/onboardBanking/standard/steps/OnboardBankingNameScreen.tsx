import { BankingNameStep } from '@/components/onboarding/banking/BankingNameStep';
import { PrivacyLine } from '@/components/onboarding/banking/PrivacyLine';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { TEST_IDS } from '../testIds';
import { useNameStep } from './useNameStep';

export function OnboardBankingNameScreen() {
  const application = useAppSelector(selectApplication);
  const { first_name = '', last_name = '' } = application?.people[0] ?? {};
  return (
    <BankingNameStep
      analyticsKey="OnboardBankingNameSubmitButton"
      knownNames={{ firstName: first_name, lastName: last_name }}
      onSubmit={useNameStep()}
      disclaimer={<PrivacyLine />}
      testID={TEST_IDS.NAME}
    />
  );
}

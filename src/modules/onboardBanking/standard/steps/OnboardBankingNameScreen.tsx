import { BankingNameStep } from '@/components/onboarding/banking/BankingNameStep';
import { PrivacyLine } from '@/components/onboarding/banking/PrivacyLine';
import { selectApplicationPerson } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { TEST_IDS } from '../testIds';
import { useNameStep } from './useNameStep';

export function OnboardBankingNameScreen() {
  const { first_name = '', last_name = '' } = useAppSelector(selectApplicationPerson) ?? {};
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

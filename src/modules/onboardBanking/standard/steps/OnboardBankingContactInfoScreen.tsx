import { BankingContactInfoStep } from '@/components/onboarding/banking/BankingContactInfoStep';
import { knownContactInfoOf } from '@/components/onboarding/banking/knownContactInfo';
import { selectApplicationPerson } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { TEST_IDS } from '../testIds';
import { useContactInfoStep } from './useContactInfoStep';
import { useOnboardBankingAddressValidation } from './useOnboardBankingAddressValidation';

export function OnboardBankingContactInfoScreen() {
  const person = useAppSelector(selectApplicationPerson);
  return (
    <BankingContactInfoStep
      {...useOnboardBankingAddressValidation()}
      analyticsKey="OnboardBankingContactInfoSubmitButton"
      knownContactInfo={knownContactInfoOf(person)}
      onSubmit={useContactInfoStep()}
      testID={TEST_IDS.CONTACT_INFO}
    />
  );
}

import {
  BankingContactInfoStep,
  type ContactInfo,
} from '@/components/onboarding/banking/BankingContactInfoStep';
import { BankingNameStep } from '@/components/onboarding/banking/BankingNameStep';
import { PrivacyLine } from '@/components/onboarding/banking/PrivacyLine';
import type { Names } from '@/components/onboarding/NameFields';
import { selectApplicationPerson } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useUpdateContactInfo } from '@/domain/onboarding/banking/useUpdateContactInfo';
import { useUpdateNameIfNeeded } from '@/domain/onboarding/banking/useUpdateNameIfNeeded';
import { TEST_IDS } from '../testIds';
import { EmptyPage } from './EmptyPage';
import { useCrossSellBankingAddressValidation } from './useCrossSellBankingAddressValidation';
import { useKnownContactInfo } from './useKnownContactInfo';
import { useIdentityPage, useSaveAndGoOn } from './useSaveAndGoOn';

/* What is asked again after a denial, as any of it may have been the reason. */

export function CrossSellBankingNameScreen() {
  const { first_name = '', last_name = '' } = useAppSelector(selectApplicationPerson) ?? {};
  const submit = useSaveAndGoOn<Names>(
    useUpdateNameIfNeeded(),
    () => 'CrossSellBankingContactInfo',
  );
  return (
    <BankingNameStep
      analyticsKey="CrossSellBankingNameSubmitButton"
      knownNames={{ firstName: first_name, lastName: last_name }}
      onSubmit={submit}
      disclaimer={<PrivacyLine />}
      testID={TEST_IDS.NAME}
    />
  );
}

export function CrossSellBankingContactInfoScreen() {
  const knownContactInfo = useKnownContactInfo();
  const validations = useCrossSellBankingAddressValidation();
  const submit = useSaveAndGoOn<ContactInfo>(useUpdateContactInfo(), useIdentityPage());
  return knownContactInfo ? (
    <BankingContactInfoStep
      {...validations}
      analyticsKey="CrossSellBankingContactInfoSubmitButton"
      knownContactInfo={knownContactInfo}
      onSubmit={submit}
      testID={TEST_IDS.CONTACT_INFO}
    />
  ) : (
    <EmptyPage />
  );
}

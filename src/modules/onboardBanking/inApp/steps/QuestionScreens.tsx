import {
  BankingContactInfoStep,
  type ContactInfo,
} from '@/components/onboarding/banking/BankingContactInfoStep';
import { BankingNameStep } from '@/components/onboarding/banking/BankingNameStep';
import { BankingSubmissionStep } from '@/components/onboarding/banking/BankingSubmissionStep';
import { knownContactInfoOf } from '@/components/onboarding/banking/knownContactInfo';
import { PrivacyLine } from '@/components/onboarding/banking/PrivacyLine';
import type { Names } from '@/components/onboarding/NameFields';
import { useAddressValidations } from '@/core/forms/addressVerification/useAddressValidations';
import { selectApplication, selectApplicationPerson } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { useUpdateContactInfo } from '@/domain/onboarding/banking/useUpdateContactInfo';
import { useUpdateNameIfNeeded } from '@/domain/onboarding/banking/useUpdateNameIfNeeded';
import { TEST_IDS } from '../testIds';
import { useIdentityStep } from './useIdentityStep';
import { useSaveAndGoOn } from './useSaveAndGoOn';

export function InAppOnboardBankingNameScreen() {
  const { first_name = '', last_name = '' } = useAppSelector(selectApplicationPerson) ?? {};
  const getApplication = useLazySelector(selectApplication);
  const updateName = useUpdateNameIfNeeded();
  const submit = useSaveAndGoOn(
    (names: Names) => updateName({ ...names, application: getApplication() }),
    'InAppOnboardBankingContactInfo',
  );
  return (
    <BankingNameStep
      analyticsKey="InAppOnboardBankingNameSubmitButton"
      withBanner={false}
      knownNames={{ firstName: first_name, lastName: last_name }}
      onSubmit={submit}
      disclaimer={<PrivacyLine />}
      testID={TEST_IDS.NAME}
    />
  );
}

export function InAppOnboardBankingContactInfoScreen() {
  const person = useAppSelector(selectApplicationPerson);
  const getApplication = useLazySelector(selectApplication);
  const updateContactInfo = useUpdateContactInfo();
  const [validations] = useAddressValidations();
  const submit = useSaveAndGoOn(
    (contact: ContactInfo) => updateContactInfo({ ...contact, application: getApplication() }),
    'InAppOnboardBankingIdentityInterstitial',
  );
  return (
    <BankingContactInfoStep
      {...validations}
      analyticsKey="InAppOnboardBankingContactInfoSubmitButton"
      withBanner={false}
      knownContactInfo={knownContactInfoOf(person)}
      onSubmit={submit}
      testID={TEST_IDS.CONTACT_INFO}
    />
  );
}

export const InAppOnboardBankingIdentityScreen = () => (
  <BankingSubmissionStep
    analyticsKey="InAppOnboardBankingIdentitySubmitButton"
    withBanner={false}
    onSubmit={useIdentityStep()}
    testID={TEST_IDS.IDENTITY}
  />
);

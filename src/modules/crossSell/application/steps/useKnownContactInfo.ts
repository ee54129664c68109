import { useEffect, useEffectEvent, useState } from 'react';
import type { ContactInfoForm } from '@/components/onboarding/banking/BankingContactInfoStep';
import { knownContactInfoOf } from '@/components/onboarding/banking/knownContactInfo';
import { isEmptyAddress } from '@/core/forms/address/getPreferredMailingAddress';
import { useLoader } from '@/core/loader/useLoader';
import { selectApplicationPerson } from '@/core/onboarding/onboardingSelectors';
import { selectProfileUser } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { crossSellBankingLogger as logger } from '@/domain/crossSell/crossSellLogger';
import { useProfileAddressesPrecheck } from '@/domain/onboarding/banking/useProfileAddressesPrecheck';
import { getAddressesFormDefaultValuesFromPrecheckResult } from './addressDefaults';

/**
 * How a customer is reached, for a form to begin with: as they said in this application before, or else
 * as the profile says, as far as the bank would take it. Nothing, under the loader, until that is known.
 */
export function useKnownContactInfo(): Partial<ContactInfoForm> | undefined {
  const person = useAppSelector(selectApplicationPerson);
  const profile = useAppSelector(selectProfileUser);
  const precheck = useProfileAddressesPrecheck();
  const [known, setKnown] = useState(() =>
    person?.address ? knownContactInfoOf(person) : undefined,
  );

  const readProfile = useEffectEvent(async () => {
    const result = await precheck({
      homeAddress: profile?.home_address,
      mailingAddress: profile?.mailing_address,
    }).catch((error: unknown) => {
      // The customer types them, then.
      logger.warn('The addresses on file couldn’t be checked', { error });
      return undefined;
    });
    const { defaultValues } = getAddressesFormDefaultValuesFromPrecheckResult(result);
    const { homeAddress } = defaultValues;
    setKnown({
      ...defaultValues,
      email: person?.email ?? profile?.email ?? '',
      homeAddress: homeAddress && !isEmptyAddress(homeAddress) ? homeAddress : undefined,
    });
  });

  const isKnown = known !== undefined;
  useEffect(() => {
    if (!isKnown) void readProfile();
  }, [isKnown]);
  useLoader({ isLoading: !isKnown });
  return known;
}

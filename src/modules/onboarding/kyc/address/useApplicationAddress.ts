import {
  convertApplicationAddressToFormAddress,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import {
  selectApplicationPersonHomeAddress,
  selectApplicationPersonMailingAddress,
} from '@/core/onboarding/onboardingSelectors';
import type { AddressType } from '@/core/profile/types';
import { useAppSelector } from '@/core/store/hooks';

/** What the application has already, in a form's words. */
export function useApplicationAddress(type: AddressType): FormAddress | undefined {
  const address = useAppSelector(
    type === 'HOME' ? selectApplicationPersonHomeAddress : selectApplicationPersonMailingAddress,
  );
  return address && convertApplicationAddressToFormAddress(address);
}

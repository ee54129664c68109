/*
 * Turns the person stored in an application into starting values for the contact form, converting
 * addresses to the form's shape. Without a person the e-mail is empty, the addresses are undefined
 * and the switch is off.
 */
import { convertApplicationAddressToFormAddress } from '@/core/forms/address/addressShapes';
import { addressesMatch } from '@/core/forms/address/compareAddresses';
import type { OnboardingPerson } from '@/core/onboarding/OnboardingApplication';
import type { ContactInfoForm } from './BankingContactInfoStep';

type Reachable = Partial<Pick<OnboardingPerson, 'email' | 'address' | 'mailing_address'>>;

/** What an application has already of how the applicant is reached, as the form shows it. */
export function knownContactInfoOf(person?: Reachable): Partial<ContactInfoForm> {
  const { email = '', address, mailing_address } = person ?? {};
  const homeAddress = address && convertApplicationAddressToFormAddress(address);
  // True only when both addresses exist and differ. A mailing address equal to the home address
  // therefore leaves the switch off and isn't filled in.
  const isSentElsewhere =
    homeAddress !== undefined &&
    mailing_address !== undefined &&
    !addressesMatch(homeAddress, mailing_address);
  return {
    email,
    homeAddress,
    sendCardToDifferentAddress: isSentElsewhere,
    mailingAddress: isSentElsewhere
      ? convertApplicationAddressToFormAddress(mailing_address)
      : undefined,
  };
}

import type { AddressesForm } from '@/components/onboarding/banking/AddressCollectionFields';
import { convertToAddressFormSchema } from '@/core/forms/address/addressShapes';
import type { AddressesPrecheck } from '@/domain/onboarding/banking/useProfileAddressesPrecheck';

type Prefill = {
  prefillType: 'NONE' | 'HOME_ONLY' | 'HOME_AND_MAILING';
  defaultValues: AddressesForm;
};

const NONE: Prefill = { prefillType: 'NONE', defaultValues: { sendCardToDifferentAddress: false } };

/** What an address form begins with, as the post writes it; nothing that the bank wouldn't take. */
export function getAddressesFormDefaultValuesFromPrecheckResult(
  precheck?: AddressesPrecheck,
): Prefill {
  if (!precheck?.homeAddress.isValid) return NONE;
  const { homeAddress: home, mailingAddress: mailing } = precheck;
  const homeAddress = toForm(home);
  const areUsable = isUsable(home) && isUsable(mailing);
  if (!mailing.isValid || (areUsable && isSame(home, mailing))) {
    return {
      prefillType: 'HOME_ONLY',
      defaultValues: { homeAddress, sendCardToDifferentAddress: false },
    };
  }
  if (!areUsable) return NONE;
  return {
    prefillType: 'HOME_AND_MAILING',
    defaultValues: {
      homeAddress,
      mailingAddress: toForm(mailing),
      sendCardToDifferentAddress: true,
    },
  };
}

type Prechecked = AddressesPrecheck['homeAddress'];

const isUsable = ({ isValid, isStandardized, suggestedVerifiedAddress }: Prechecked) =>
  isValid && (!isStandardized || suggestedVerifiedAddress !== undefined);

const toForm = ({ suggestedVerifiedAddress }: Prechecked) =>
  convertToAddressFormSchema(suggestedVerifiedAddress ?? {});

const isSame = (one: Prechecked, other: Prechecked) =>
  Object.values(toForm(one)).join('\n') === Object.values(toForm(other)).join('\n');

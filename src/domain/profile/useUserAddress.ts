/*
 * Finds the customer's home or mailing address in the store and brings it into the shape that
 * address forms take. One selector picks the record that holds the address, and the field
 * selectors and hooks all go through it. The hooks then convert the result and format its country
 * code, in two memoized steps.
 */
import { useMemo } from 'react';
import { selectIsWalletUserWithoutDDAOrNoEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { convertToAddressFormSchema, type FormAddress } from '@/core/forms/address/addressShapes';
import { withCountryCode } from '@/core/forms/address/countryCodes';
import { selectProfileUser } from '@/core/profile/profileSelectors';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectBankingUserV2 } from '@/domain/bankingUser/bankingUserSelectors';

const FIELD = { HOME: 'home_address', MAILING: 'mailing_address' } as const;

/** Customers of the checking account have their address there, even when it's empty. */
export const selectUserAddress = (type: AddressType) => (state: RootState) => {
  // There is no falling back: if the chosen record isn't there, the result is undefined even when
  // the other record has an address.
  const holder = selectIsWalletUserWithoutDDAOrNoEnrollments(state)
    ? selectProfileUser(state)
    : selectBankingUserV2(state);
  return holder?.[FIELD[type]];
};

/**
 * Only undefined counts as having none. An address object whose fields are all empty still gives
 * true.
 */
export const selectUserHasAddressWithType = (type: AddressType) => (state: RootState) =>
  selectUserAddress(type)(state) !== undefined;

const makeSelectField =
  (field: keyof ApplicationAddress) => (type: AddressType) => (state: RootState) =>
    selectUserAddress(type)(state)?.[field];

export const selectUserAddressAddressLine1 = makeSelectField('address1');
export const selectUserAddressAddressLine2 = makeSelectField('address2');
export const selectUserAddressCity = makeSelectField('city');
export const selectUserAddressState = makeSelectField('state');
export const selectUserAddressPostalCode = makeSelectField('postal_code');
export const selectUserAddressCountry = makeSelectField('country_code');

type Options = { threeDigitCountryCode?: boolean };

function useUserAddress(type: AddressType, options: Options = {}) {
  const known = useAppSelector(selectUserAddress(type));
  // The country stands after the spread, so it replaces whatever the conversion gave. Without this
  // memo each render would make a new object, and the memo in useFormatCountryCode would never
  // hold.
  const address = useMemo(
    () => ({ ...convertToAddressFormSchema(known ?? {}), country: known?.country_code }),
    [known],
  );
  // Only the flag inside the options becomes a dependency there, so callers may pass a new options
  // object on each render.
  return useFormatCountryCode({ address, ...options });
}

/** The signed-in customer's addresses; every line is empty while none is known. */
export const useHomeAddress = (options?: Options) => useUserAddress('HOME', options);
export const useMailingAddress = (options?: Options) => useUserAddress('MAILING', options);

type Args = { address: FormAddress; threeDigitCountryCode?: boolean };

/** Forms start again from an address that changes identity, so it keeps it. */
export const useFormatCountryCode = ({ address, threeDigitCountryCode }: Args): FormAddress =>
  useMemo(
    () => withCountryCode(address, { threeDigitCountryCode }),
    [address, threeDigitCountryCode],
  );

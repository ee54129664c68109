import { selectBankingUserV2 } from '@/core/bankingUser/bankingUserSelectors';
import { selectIsWalletUserWithoutDDAOrNoEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { selectProfileUser } from '@/core/profile/profileSelectors';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';
import type { RootState } from '@/core/store/rootReducer';

const FIELD = { HOME: 'home_address', MAILING: 'mailing_address' } as const;

/** Customers of the checking account have their address there, even when it's empty. */
export const selectUserAddress = (type: AddressType) => (state: RootState) => {
  const holder = selectIsWalletUserWithoutDDAOrNoEnrollments(state)
    ? selectProfileUser(state)
    : selectBankingUserV2(state);
  return holder?.[FIELD[type]];
};

const makeSelectField =
  (field: keyof ApplicationAddress) => (type: AddressType) => (state: RootState) =>
    selectUserAddress(type)(state)?.[field];

export const selectUserHasAddressWithType = (type: AddressType) => (state: RootState) =>
  selectUserAddress(type)(state) !== undefined;

export const selectUserAddressAddressLine1 = makeSelectField('address1');
export const selectUserAddressAddressLine2 = makeSelectField('address2');
export const selectUserAddressCity = makeSelectField('city');
export const selectUserAddressState = makeSelectField('state');
export const selectUserAddressPostalCode = makeSelectField('postal_code');
export const selectUserAddressCountry = makeSelectField('country_code');

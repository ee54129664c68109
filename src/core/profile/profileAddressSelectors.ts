import { createSelector } from '@reduxjs/toolkit';
import { getPreferredMailingAddress } from '@/core/forms/address/getPreferredMailingAddress';
import type { RootState } from '@/core/store/rootReducer';
import { selectProfileUser } from './profileSelectors';
import type { AddressType, ApplicationAddress } from './types';

const selectAddress = (state: RootState, type: AddressType) => {
  const profile = selectProfileUser(state);
  return type === 'HOME' ? profile?.home_address : profile?.mailing_address;
};

const makeSelectField =
  (field: keyof ApplicationAddress) => (type: AddressType) => (state: RootState) =>
    selectAddress(state, type)?.[field];

export const selectProfileUserHasAddressWithType = (type: AddressType) => (state: RootState) =>
  selectAddress(state, type) !== undefined;

export const selectProfileUserAddressAddressLine1 = makeSelectField('address1');
export const selectProfileUserAddressAddressLine2 = makeSelectField('address2');
export const selectProfileUserAddressCity = makeSelectField('city');
export const selectProfileUserAddressState = makeSelectField('state');
export const selectProfileUserAddressPostalCode = makeSelectField('postal_code');
export const selectProfileUserAddressCountry = makeSelectField('country_code');

/** Where to send the customer's post. */
export const selectPreferredMailingAddress = createSelector(selectProfileUser, (profile) =>
  getPreferredMailingAddress({
    profileMailingAddress: profile?.mailing_address,
    profileHomeAddress: profile?.home_address,
  }),
);

/*
 * Selects single fields of the customer's home or mailing address from the cached banking user.
 * The exported selectors are called in two steps, first with the address type and then with the
 * state.
 */
import type { AddressType, ApplicationAddress } from '@/core/profile/types';
import type { RootState } from '@/core/store/rootReducer';
import { selectBankingUserV2 } from './bankingUserSelectors';

const selectAddress = (state: RootState, type: AddressType) => {
  const user = selectBankingUserV2(state);
  return type === 'HOME' ? user?.home_address : user?.mailing_address;
};

/**
 * makeSelectField('city')('HOME')(state) reads home_address.city, and gives undefined if the
 * record, the address or the field is absent.
 */
const makeSelectField =
  (field: keyof ApplicationAddress) => (type: AddressType) => (state: RootState) =>
    selectAddress(state, type)?.[field];

/**
 * False can also mean that the record isn't loaded yet.
 */
export const selectBankingUserHasAddressWithTypeV2 = (type: AddressType) => (state: RootState) =>
  selectAddress(state, type) !== undefined;

export const selectBankingUserAddressAddressLine1V2 = makeSelectField('address1');
export const selectBankingUserAddressAddressLine2V2 = makeSelectField('address2');
export const selectBankingUserAddressCityV2 = makeSelectField('city');
export const selectBankingUserAddressStateV2 = makeSelectField('state');
export const selectBankingUserAddressPostalCodeV2 = makeSelectField('postal_code');
export const selectBankingUserAddressCountryV2 = makeSelectField('country_code');

import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  AUTHENTICATION_USER_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { isSamePlace } from '@/core/forms/address/isSamePlace';
import { PROFILE_PATHS } from '@/core/profile/endpoints';
import { type ProfileCopy, profileUpdate } from '@/core/profile/profileMutations';
import { getProfileUserSelect, profileQueries } from '@/core/profile/profileQueries';
import type { ApplicationAddress } from '@/core/profile/types';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectBankingUserV2 } from '@/domain/bankingUser/bankingUserSelectors';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';

/** An empty second line is left out. */
const tidy = ({ address2, ...address }: ApplicationAddress): ApplicationAddress =>
  address2 ? { ...address, address2 } : address;

/** What pages show anew; the checking account has a record of its own. Who signs up goes on with what was typed. */
function readShownRecord(store: ApiStore) {
  const state = store.getState();
  if (selectBankingUserV2(state)) {
    const { getBankingUsersUserId } = bankingUsersApi.endpoints;
    return readNow(store, getBankingUsersUserId, { userId: selectUserId(state) });
  }
  return getProfileUserSelect(state)
    ? readNow(store, profileQueries.endpoints.getProfileUser, undefined)
    : undefined;
}

const addressUpdate = (
  path: string,
  /** Those that may be written into. */
  copies: ProfileCopy[],
  field: 'home_address' | 'mailing_address',
) =>
  profileUpdate(path, copies, (address: ApplicationAddress) => ({ [field]: tidy(address) }), tidy, {
    touches: copies.includes('getProfileUser')
      ? [BANKING_USER_CACHE_TAG]
      : [BANKING_USER_CACHE_TAG, AUTHENTICATION_USER_CACHE_TAG],
    async isShown(address, store) {
      const record = await readShownRecord(store);
      return !record || isSamePlace(record[field], address);
    },
  });

/** Where the customer lives and gets mail. Which of them may be sent depends on how far the profile may still be changed. */
export const addressCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    updateProfileUserOpenHomeAddress: build.mutation<void, ApplicationAddress>(
      addressUpdate(
        PROFILE_PATHS.UPDATE_OPEN_HOME_ADDRESS,
        ['getProfileUserOnboarding', 'getProfileUser'],
        'home_address',
      ),
    ),
    updateProfileUserOpenMailingAddress: build.mutation<void, ApplicationAddress>(
      addressUpdate(
        PROFILE_PATHS.UPDATE_OPEN_MAILING_ADDRESS,
        ['getProfileUserOnboarding'],
        'mailing_address',
      ),
    ),
    updateProfileUserRestrictedHomeAddress: build.mutation<void, ApplicationAddress>(
      addressUpdate(
        PROFILE_PATHS.UPDATE_RESTRICTED_HOME_ADDRESS,
        ['getProfileUser'],
        'home_address',
      ),
    ),
    updateProfileUserRestrictedMailingAddress: build.mutation<void, ApplicationAddress>(
      addressUpdate(
        PROFILE_PATHS.UPDATE_RESTRICTED_MAILING_ADDRESS,
        ['getProfileUser'],
        'mailing_address',
      ),
    ),
  }),
});

export const {
  useUpdateProfileUserOpenHomeAddressMutation,
  useUpdateProfileUserOpenMailingAddressMutation,
  useUpdateProfileUserRestrictedHomeAddressMutation,
  useUpdateProfileUserRestrictedMailingAddressMutation,
} = addressCommands;

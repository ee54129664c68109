import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { getAuthUserSelect } from './authUserQueries';

/** Over the cached record of the signed-in customer; each gives nothing while there is none. */
export const selectAuthUser = (state: RootState) => getAuthUserSelect(state, selectUserId(state));

export const selectAuthUserEmail = (state: RootState) => selectAuthUser(state)?.email;
export const selectAuthUserPhoneNumber = (state: RootState) => selectAuthUser(state)?.phone_number;
export const selectAuthUserHasPasscode = (state: RootState) => selectAuthUser(state)?.has_passcode;

import { PROFILE_BASE_URL } from '@/core/api/constants/generalConstants';
import type { ProfileUser } from './types';
import { type ProfileCopy, writeIntoCopies } from './writeIntoCopies';

/** An endpoint that changes fields of the profile. It sends what it writes, unless it says otherwise. */
export const profileUpdate = <Argument>(
  path: string,
  copies: ProfileCopy[],
  fieldsOf: (argument: Argument) => Partial<ProfileUser>,
  bodyOf: (argument: Argument) => object = fieldsOf,
) => ({
  query: (argument: Argument) => ({
    url: `/${PROFILE_BASE_URL}${path}`,
    method: 'PATCH',
    body: bodyOf(argument),
  }),
  onQueryStarted: writeIntoCopies(fieldsOf, copies),
});

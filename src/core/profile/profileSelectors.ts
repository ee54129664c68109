import { differenceInYears, parseISO } from 'date-fns';
import type { RootState } from '@/core/store/rootReducer';
import { getProfileUserSelect } from './profileCopies';

/** Over the account copy of the profile; each gives nothing while it isn't loaded. */
export const selectProfileUser = getProfileUserSelect;

export const selectProfileUserEmail = (state: RootState) => selectProfileUser(state)?.email;
export const selectProfileUserPhoneNumber = (state: RootState) =>
  selectProfileUser(state)?.phone_number;
export const selectProfileUserMonogramColor = (state: RootState) =>
  selectProfileUser(state)?.monogram_color_name;

export function selectIsTamloUserOverEighteen(state: RootState): boolean {
  const dob = selectProfileUser(state)?.dob;
  return dob !== undefined && differenceInYears(new Date(), parseISO(dob)) >= 18;
}

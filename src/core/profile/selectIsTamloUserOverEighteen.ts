import { differenceInYears } from 'date-fns/differenceInYears';
import { parseISO } from 'date-fns/parseISO';
import type { RootState } from '@/core/store/rootReducer';
import { selectProfileUser } from './profileSelectors';

/** By itself, as the first screen reads the profile and would have to wait for the date library. */
export function selectIsTamloUserOverEighteen(state: RootState): boolean {
  const dob = selectProfileUser(state)?.dob;
  return dob !== undefined && differenceInYears(new Date(), parseISO(dob)) >= 18;
}

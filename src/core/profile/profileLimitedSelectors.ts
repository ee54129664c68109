import type { RootState } from '@/core/store/rootReducer';
import { profileQueries } from './profileQueries';

const selectReply = profileQueries.endpoints.getProfileUserLimited.select();
const selectLimited = (state: RootState) => selectReply(state).data;

export const selectProfileUserPreferredNameLimited = (state: RootState) =>
  selectLimited(state)?.preferred_name;
export const selectProfileUserFullLegalNameLimited = (state: RootState) =>
  selectLimited(state)?.full_legal_name;
/** ISO text. */
export const selectProfileUserLimitedFirstEnrollmentDate = (state: RootState) =>
  selectLimited(state)?.first_enrollment_date;

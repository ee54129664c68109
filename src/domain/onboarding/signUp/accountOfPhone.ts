import { differenceInCalendarDays } from 'date-fns';
import { parseToLocalDate } from '@/core/dates/readDate';
import { useGetProfileUserLimitedQuery } from '@/core/profile/profileQueries';
import {
  selectProfileUserFullLegalNameLimited,
  selectProfileUserLimitedFirstEnrollmentDate,
  selectProfileUserPreferredNameLimited,
} from '@/core/profile/profileSelectors';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useAuthenticationCommandDisassociatePhoneNumberMutation } from '@/domain/authUser/authUserCommands';

/** In days. A younger account is surely still its owner's. */
export const DISSOCIATION_MINIMUM_ACCOUNT_AGE = 30;

/** Whose account the phone number has, as far as a one-time code lets one know. */
export function useGetNames() {
  const { isFetching: isLoading } = useGetProfileUserLimitedQuery();
  const preferredName = useAppSelector(selectProfileUserPreferredNameLimited);
  const fullLegalName = useAppSelector(selectProfileUserFullLegalNameLimited);
  return { preferredName, fullLegalName, isLoading };
}

export function useAccountAge() {
  const { isFetching: isLoading } = useGetProfileUserLimitedQuery();
  const firstEnrollment = useAppSelector(selectProfileUserLimitedFirstEnrollmentDate);
  return { accountAge: daysSince(firstEnrollment), isLoading };
}

/** How many days of the calendar ago an account got its first product; 0 when it has none. */
export function daysSince(firstEnrollment: string | undefined, today = new Date()): number {
  const firstDay = firstEnrollment && parseToLocalDate(firstEnrollment);
  return firstDay ? differenceInCalendarDays(today, firstDay) : 0;
}

interface Callbacks {
  onSuccess: () => unknown;
  onError?: () => unknown;
}

/** Takes the phone number from the account that has it. */
export function useDisassociatePhoneNumber({ onSuccess, onError }: Callbacks) {
  const getUserId = useLazySelector(selectUserId);
  const [disassociate, { isLoading }] = useAuthenticationCommandDisassociatePhoneNumberMutation();
  const disassociatePhoneNumber = async () => {
    const { error } = await disassociate({ user_id: getUserId() });
    await (error ? onError?.() : onSuccess());
  };
  return { disassociatePhoneNumber, isLoading };
}

import { useEffect } from 'react';
import { selectProfileUserPreferredName } from '@/core/profile/profileNameSelectors';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import {
  selectProfileUserEmail,
  selectProfileUserPhoneNumber,
} from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { keepSignInDetails } from './keepSignInDetails';

/** Keeps what greets a returning customer in step with their profile. */
export function useStoreUserInfoForPasscodeSignIn({ skip }: { skip: boolean }) {
  useGetProfileUserQuery(undefined, { skip });
  const userId = useAppSelector(selectUserId);
  const firstName = useAppSelector(selectProfileUserPreferredName);
  const email = useAppSelector(selectProfileUserEmail);
  const phoneNumber = useAppSelector(selectProfileUserPhoneNumber);

  useEffect(() => {
    void keepSignInDetails(userId, { firstName, email, phoneNumber });
  }, [userId, firstName, email, phoneNumber]);
}

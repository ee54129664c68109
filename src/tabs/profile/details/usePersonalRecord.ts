/*
 * Gathers the customer's contact details from several queries and selectors into one record. The
 * banking addresses and the signed-in user's email and phone come first, and the profile fills in
 * what they lack. The profile itself is returned too, so that consumers can tell a value still
 * loading from one that is missing.
 */
import {
  selectIsPayLaterUserWithoutDDA,
  selectIsWalletUserWithoutDDA,
} from '@/core/enrollments/enrollmentSelectors';
import { convertApplicationAddressToFormAddress } from '@/core/forms/address/addressShapes';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import type { ApplicationAddress } from '@/core/profile/types';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useAuthUserEmail, useAuthUserPhoneNumber } from '@/domain/authUser/authUserQueries';
import { useGetUserUserIdFeaturesQuery } from '@/domain/bankingUser/bankingUsersApi';
import { useBankingUserQuery } from '@/domain/bankingUser/useBankingUserQuery';
import { selectUserAddress } from '@/domain/profile/useUserAddress';

/** What is known of the customer, each detail from the service that keeps it. */
export function usePersonalRecord() {
  const userId = useAppSelector(selectUserId);
  const isWalletOnly = useAppSelector(selectIsWalletUserWithoutDDA);
  const isPayLaterOnly = useAppSelector(selectIsPayLaterUserWithoutDDA);
  const bankingHomeAddress = useAppSelector(selectUserAddress('HOME'));
  const bankingMailingAddress = useAppSelector(selectUserAddress('MAILING'));

  const bankingUser = useBankingUserQuery();
  // The result is not read here; the call is made for its request, which is skipped for customers
  // who match either selector.
  useGetUserUserIdFeaturesQuery({ userId }, { skip: isWalletOnly || isPayLaterOnly });
  const { data: profile, isError } = useGetProfileUserQuery();
  const email = useAuthUserEmail();
  const phone = useAuthUserPhoneNumber();

  // An error counts as failure only when there is no profile to show. Email and phone use `||`, so
  // an empty string also falls back to the profile, whereas an address falls back only on null or
  // undefined.
  return {
    profile,
    hasFailed: isError && !profile,
    email: email.email || profile?.email,
    phoneNumber: phone.phoneNumber || profile?.phone_number,
    homeAddress: toFormAddress(bankingHomeAddress ?? profile?.home_address),
    mailingAddress: toFormAddress(bankingMailingAddress ?? profile?.mailing_address),
    isAddressLoading: !profile || bankingUser.isLoading,
  };
}

/**
 * Passes undefined through, so that a row without an address can show its fallback text.
 */
const toFormAddress = (address: ApplicationAddress | undefined) =>
  address && convertApplicationAddressToFormAddress(address);

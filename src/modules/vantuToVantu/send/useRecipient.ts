import { skipToken } from '@reduxjs/toolkit/query/react';
import { formatContactPhoneForApi } from '@/core/format/phone';
import { selectProfileUserPhoneNumber } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectBankingUserUsername } from '@/domain/bankingUser/bankingUserSelectors';
import { isPayablePhoneNumber } from '@/domain/vantuToVantu/directory/phoneNumbers';
import type { Recipient } from '@/domain/vantuToVantu/directory/recipients';
import { useFindVantuToVantuUserQuery } from '@/domain/vantuToVantu/vantuToVantuApi';
import type { VantuToVantuTransferRouteParams } from '../routes';

/** Why nothing can be sent to whom the screen was opened for. */
export type RecipientProblem = 'unknown' | 'self' | 'foreign number';

type Found = {
  recipient?: Recipient;
  problem?: RecipientProblem;
  /** The person couldn't be looked up. */
  hasFailed?: boolean;
};

/** Whom the screen pays. A link is only believed as to the user name; the rest is looked up. */
export function useRecipient(params: VantuToVantuTransferRouteParams): Found {
  const { username, phoneNumber, firstName = '', lastName = '', displayName } = params;
  const userId = useAppSelector(selectUserId);
  const ownUsername = useAppSelector(selectBankingUserUsername);
  const ownPhoneNumber = useAppSelector(selectProfileUserPhoneNumber);
  const preferredName = params.preferredName || firstName;
  const isKnown = params.source !== 'QRCode' && preferredName !== '';
  const lookUp = useFindVantuToVantuUserQuery(
    username && !isKnown ? { userId, search: username } : skipToken,
  );

  if (!username) {
    if (!phoneNumber) return { problem: 'unknown' };
    if (!isPayablePhoneNumber(phoneNumber)) return { problem: 'foreign number' };
    if (formatContactPhoneForApi(phoneNumber) === ownPhoneNumber) return { problem: 'self' };
    return { recipient: { displayName, firstName, lastName, phoneNumber } };
  }
  if (isSameName(username, ownUsername)) return { problem: 'self' };
  if (isKnown) {
    return {
      recipient: {
        username,
        first_name: firstName,
        last_name: lastName,
        preferred_name: preferredName,
      },
    };
  }
  const { currentData: user, isError } = lookUp;
  if (user === undefined) return { hasFailed: isError };
  // The search also finds people by their phone numbers.
  return user && isSameName(user.username, username) ? { recipient: user } : { problem: 'unknown' };
}

const isSameName = (one?: string, other?: string) =>
  one?.trim().toLowerCase() === other?.trim().toLowerCase();

/*
 * Decides whether to offer crypto, from banking status, age, home jurisdiction and the feature's
 * own switches, and supplies the row's texts.
 */
import { selectIsBankingCompleteUser } from '@/core/bankingUser/bankingUserSelectors';
import { useGetBankingUsersUserIdQuery } from '@/core/bankingUser/bankingUsersApi';
import { selectIsCryptoUser } from '@/core/enrollments/enrollmentSelectors';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { selectIsTamloUserOverEighteen } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isCryptoFeatureEnabled } from '@/domain/crypto/isCryptoFeatureEnabled';
import { useCanUserViewCrypto } from '@/domain/crypto/useCanUserViewCrypto';
import { useUserLivesInValidJurisdiction } from '@/domain/crypto/useUserLivesInValidJurisdiction';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

export function useDisplayCryptoDiscoverMore(): DiscoverMoreDisplay {
  const userId = useAppSelector(selectUserId);
  const isComplete = useAppSelector(selectIsBankingCompleteUser);
  const isCryptoUser = useAppSelector(selectIsCryptoUser);
  const isAdult = useAppSelector(selectIsTamloUserOverEighteen);
  // Calling the hook first makes it run on each render. With the operands swapped, a disabled
  // feature would skip it and upset React's order of hooks. The comparison with true treats an
  // undecided answer as no.
  const canView = useCanUserViewCrypto() === true && isCryptoFeatureEnabled();
  const livesInValidJurisdiction = useUserLivesInValidJurisdiction();
  // Neither this nor the profile query gives its data to display; they only tell the caller that
  // the selectors above may not have their final answers yet.
  const user = useGetBankingUsersUserIdQuery({ userId }, { skip: !userId });
  const profile = useGetProfileUserQuery();
  return {
    display: isComplete && canView && !isCryptoUser && isAdult && livesInValidJurisdiction,
    isLoading: user.isLoading || profile.isLoading,
    primaryLabel: templateTs1('discoverMoreCrypto'),
    secondaryLabel: templateTs1('discoverMoreCryptoSubheader'),
  };
}

/*
 * Decides whether to offer investing to adults with active, non-lite banking who don't invest yet,
 * and supplies the row's texts.
 */
import { selectIsBankingLiteUser } from '@/core/bankingUser/bankingUserSelectors';
import { useGetBankingUsersUserIdQuery } from '@/core/bankingUser/bankingUsersApi';
import {
  selectIsBankingActiveUser,
  selectIsInvestUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useInvestEntryPointsEnabled } from '@/core/flags/booleanFlags';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { selectIsTamloUserOverEighteen } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

/** Dollars. */
const LEAST_ORDER = '1';

export function useDisplayInvestDiscoverMore(): DiscoverMoreDisplay {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isLite = useAppSelector(selectIsBankingLiteUser);
  const isInvestUser = useAppSelector(selectIsInvestUser);
  const isAdult = useAppSelector(selectIsTamloUserOverEighteen);
  // A flag without a value counts as off.
  const isOn = useInvestEntryPointsEnabled() === true;
  // Skipped without active banking, where display is false in any case; the request would only
  // keep isLoading true for longer. With it, the query's loading state tells the caller that the
  // lite check may still change.
  const user = useGetBankingUsersUserIdQuery({ userId }, { skip: !userId || !isBankingActive });
  const profile = useGetProfileUserQuery();
  return {
    display: isBankingActive && !isLite && !isInvestUser && isOn && isAdult,
    isLoading: user.isLoading || profile.isLoading,
    primaryLabel: templateTs1('discoverMoreInvestHeader'),
    secondaryLabel: templateTs1('discoverMoreInvestSubheader', { minBuyAmount: LEAST_ORDER }),
  };
}

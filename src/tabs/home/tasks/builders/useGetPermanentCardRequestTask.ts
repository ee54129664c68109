/*
 * Suggests ordering the permanent card and leads to the address confirmation. The card query
 * contributes only its loading state; whether to suggest anything is read from the store by two
 * selectors, and both must agree.
 */
import { useNavigation } from '@react-navigation/native';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFeatureUserIsCardCanReplace } from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectIsTempCardReplacementNotRequested } from '@/domain/bankingUser/bankingUserSelectors';
import { useGetBankingUserPhysicalCardQuery } from '@/domain/bankingUser/bankingUsersApi';
import type { TaskResult } from '../BalanceTask';
import '../strings';

const KEY = 'permanent-card-task-cell';

/** For customers who still pay with the temporary card. */
export function useGetPermanentCardRequestTask(): TaskResult {
  const { navigate } = useNavigation();
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  // Without an active banking account the query is skipped and isLoading is false, so such a
  // customer doesn't hold up the other tasks.
  const { isLoading } = useGetBankingUserPhysicalCardQuery({ userId }, { skip: !isBankingActive });
  const isNotRequested = useAppSelector(selectIsTempCardReplacementNotRequested);
  const canReplace = useAppSelector(selectFeatureUserIsCardCanReplace);
  // A replacement that was already requested, or a feature that is off, ends in no task, while
  // isLoading is still passed on so that callers know whether this may change.
  if (!isNotRequested || !canReplace) return { isLoading };
  return {
    isLoading,
    task: {
      key: KEY,
      testID: KEY,
      header: templateTs1('permanentCardTaskHeader'),
      subheader: templateTs1('permanentCardTaskSubheader'),
      analytics: ['TaskButtonOrderCard'],
      onPress: () => navigate('ConfirmPermanentCard', { screen: 'ConfirmPermanentCardAddress' }),
    },
  };
}

import {
  selectIsBankingActiveUser,
  selectIsCreditCardOnlyUser,
  selectIsCreditInsightsWalletUser,
  selectIsPayLaterUserWithoutDDA,
  selectIsWalletUser,
  selectIsWalletUserWithoutDDA,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectIsBankingLiteUser } from './bankingUserSelectors';
import { useGetBankingUsersUserIdQuery } from './bankingUsersApi';

/** The banking service knows nothing of customers who never had the checking account. */
const selectIsUnknownToBanking = (state: RootState) =>
  selectIsWalletUserWithoutDDA(state) ||
  selectIsPayLaterUserWithoutDDA(state) ||
  selectIsCreditCardOnlyUser(state) ||
  selectIsCreditInsightsWalletUser(state);

/** Whether the customer has the small form of the checking account; not before it is known. */
export function useIsJHookLiteUser({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const isUnknown = useAppSelector(selectIsUnknownToBanking);
  const isLite = useAppSelector(selectIsBankingLiteUser);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isWallet = useAppSelector(selectIsWalletUser);
  const { isLoading } = useGetBankingUsersUserIdQuery(
    { userId },
    { skip: skip || !userId || isUnknown },
  );
  return { isJHookLiteUser: !isLoading && isLite && (isBankingActive || isWallet), isLoading };
}

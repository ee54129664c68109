/*
 * Decides whether to offer the plus level of checking to active banking customers who haven't set
 * up direct deposit, and picks the second text by whether they hold a cash rewards card.
 */
import { selectApyConstants } from '@/core/api/sharedConstants/plusConstants';
import {
  selectBankingUserHasCompletedDirectDepositSetup,
  selectBankingUserIsPaycheckUser,
} from '@/core/bankingUser/bankingUserSelectors';
import { useGetBankingUsersUserIdQuery } from '@/core/bankingUser/bankingUsersApi';
import { useIsJHookLiteUser } from '@/core/bankingUser/useIsJHookLiteUser';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useIsPlusUser } from '@/core/managers/useIsPlusUser';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toAPY } from '@/domain/banking/pockets/pocketInterest';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { CASH_PLUS_PERCENT } from '@/domain/points/cashPlusPercent';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

export function useDisplayVantuCashPlusDiscoverMore(): DiscoverMoreDisplay {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isSetUp = useAppSelector(selectBankingUserHasCompletedDirectDepositSetup);
  const isPaycheckUser = useAppSelector(selectBankingUserIsPaycheckUser);
  const lite = useIsJHookLiteUser();
  const plus = useIsPlusUser({});
  // Nothing is fetched without active banking, because the row is hidden then whatever the answer.
  // Otherwise only isLoading is used, while the setup and paycheck facts come from selectors.
  const user = useGetBankingUsersUserIdQuery({ userId }, { skip: !userId || !isBankingActive });
  // Undefined until the constants are in the store. Only the card holders' text uses the rate, and
  // it gets an empty string if the rate is missing or 0; other customers see CASH_PLUS_PERCENT,
  // which needs no request.
  const apy = useAppSelector(selectApyConstants)?.savings.plus.apy;
  const { isCashRewards } = useCreditCardAccount();
  return {
    display:
      isBankingActive && !isSetUp && !lite.isJHookLiteUser && !isPaycheckUser && !plus.isPlusUser,
    isLoading: lite.isLoading || user.isLoading || plus.isLoading,
    primaryLabel: templateTs1('discoverMoreVantuCashPlusHeader'),
    // Card holders have cash back already.
    secondaryLabel: isCashRewards
      ? templateTs1('discoverMoreVantuCashPlusCCSubheader', { apyValue: apy ? toAPY(apy) : '' })
      : templateTs1('discoverMoreVantuCashPlusSubheader', {
          cashbackOfferPercentage: String(CASH_PLUS_PERCENT),
        }),
  };
}

/*
 * Tells screens how the default credit builder account stands and how its autopay is set up. The
 * status hook takes only the risk from the autopay hook and combines it with the pocket and two
 * enrollment flags, so both hooks judge the same account.
 */
import {
  selectIsActiveCreditBuilderUser,
  selectIsCreditInsightsUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { getAccountName } from '@/domain/transfers/texts/accountTexts';
import {
  selectCreditBuilderPocketAutopayAmount,
  useDefaultCreditBuilderPocket,
} from './creditBuilderSelectors';
import { creditBuilderStatusOf, isAutoPayAtRisk } from './creditBuilderStatus';

export function useCreditBuilderStatus() {
  const { pocket } = useDefaultCreditBuilderPocket();
  // This local name hides the imported function of the same name, but only inside this hook.
  const { isAutoPayAtRisk } = useCreditBuilderAutoPaySummary();
  return {
    ...creditBuilderStatusOf(pocket, isAutoPayAtRisk),
    isActiveCreditBuilderUser: useAppSelector(selectIsActiveCreditBuilderUser),
    isCreditInsightsUser: useAppSelector(selectIsCreditInsightsUser),
  };
}

/** How the account's payments make themselves. */
export function useCreditBuilderAutoPaySummary() {
  const userId = useAppSelector(selectUserId);
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  const autoPayAmount = useAppSelector(
    selectCreditBuilderPocketAutopayAmount(pocketIds, pocket?.pocket_id ?? ''),
  );
  // An empty id keeps the selector call in place on each render, even where no autopay is set up.
  const autoPayAccountId = pocket?.auto_pay?.payment_source_id ?? '';
  const autoPayAccount = useAppSelector(
    selectTransferAccountById({ userId, accountId: autoPayAccountId }),
  );
  const availableBalance = autoPayAccount?.availableBalance;
  // Having autopay depends on `auto_pay` being there, not on its paying account being found, so it
  // can be enabled while the account and its balance are undefined.
  return {
    isAutoPayEnabled: pocket?.auto_pay !== undefined,
    autoPayAmount,
    autoPayAccountId,
    autoPayAccount,
    autoPayAccountName: getAccountName(autoPayAccount),
    autoPayPocketBalance: availableBalance,
    isAutoPayAtRisk: isAutoPayAtRisk(pocket, { autoPayAmount, availableBalance }),
  };
}

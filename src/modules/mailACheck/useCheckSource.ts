/*
 * Works out whether a pocket can pay for a mailed check of the given amount. Two queries load the
 * pockets and the fee, a selector picks the pocket from the store, and the amount rules weigh them
 * together. The caller gets the verdict along with separate flags for the two loads.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingFeeQuery } from '@/domain/banking/bankingFeesApi';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { getFeeAmount, leaveForFee } from '@/domain/banking/fees';
import { selectInitialAddMoneyDestinationPocket } from '@/domain/transfers/accounts/pocketAccountLists';
import { runMailACheckAmountRulesV2 } from '@/domain/transfers/rules/mailACheckRules';

const anew = { refetchOnMountOrArgChange: true };

/** The pocket that pays for a check, its fee, and whether it holds enough for both. */
export function useCheckSource(amount: number) {
  const userId = useAppSelector(selectUserId);
  const pockets = useGetBankingPocketsQuery({ userId }, anew);
  const fee = useGetBankingFeeQuery({ userId, service: 'MAIL_A_CHECK' }, anew);
  const pocket = useAppSelector(selectInitialAddMoneyDestinationPocket({ userId }));
  // A pocket that isn't there yet counts as holding 0, so the maximum is worked out from 0 until
  // it arrives.
  const rules = runMailACheckAmountRulesV2({
    amount,
    maxAmount: leaveForFee(pocket?.availableBalance ?? 0, fee.data),
    fee: getFeeAmount(fee.data),
    from: pocket,
  });
  // A load counts as failed when it left no data at all; an error while earlier data is still held
  // raises neither flag. A refusal that the rules don't want displayed gives no text, though
  // isEnough is still false.
  return {
    pocket,
    fee: fee.data,
    isEnough: rules.allow,
    refusal: !rules.allow && rules.display ? rules.reason : undefined,
    hasFailed: pockets.isError && !pockets.data,
    hasFeeFailed: fee.isError && !fee.data,
  };
}

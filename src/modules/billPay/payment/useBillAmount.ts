import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useGetBillersQuery } from '@/domain/billPay/billPayApi';
import { selectInitialTransferMoneySourcePocket } from '@/domain/transfers/accounts/pocketAccountLists';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { runMailACheckAmountRulesV2 } from '@/domain/transfers/rules/mailACheckRules';
import { getTransferRulesTextError } from '@/domain/transfers/texts/resultTexts';
import { toPaymentDate } from './paymentDays';

const anew = { refetchOnMountOrArgChange: true };

/** Who is paid how much, from which pocket and when, and whether that can be done. */
export function useBillAmount(billerId: string, amount: number) {
  const userId = useAppSelector(selectUserId);
  const [pocketId, setPocketId] = useState<string>();
  const [day, setDay] = useState<Date>();
  const billers = useGetBillersQuery({ userId }, anew);
  const pockets = useGetBankingPocketsQuery({ userId }, anew);
  const biller = billers.data?.find(({ biller_id }) => biller_id === billerId);
  const pocket = useAppSelector(selectInitialTransferMoneySourcePocket({ userId, pocketId }));
  const rules = runMailACheckAmountRulesV2({
    amount,
    // By a day ahead, more money may have come in.
    maxAmount: day ? Number.POSITIVE_INFINITY : pocket?.availableBalance,
    from: pocket,
  });
  const isBillerMissing = !biller && !billers.isFetching;
  return {
    biller,
    pocket,
    setPocket: ({ id }: TransferAccount) => setPocketId(id),
    day,
    setDay,
    paymentDate: day && toPaymentDate(day),
    refusal:
      pocket && !rules.allow ? getTransferRulesTextError(rules.errorType, rules.reason) : undefined,
    canContinue: rules.allow && biller !== undefined,
    hasFailed: isBillerMissing || (pockets.isError && !pockets.data),
  };
}

import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { sumDollars, toCurrencyFormat } from '@/core/format/currency';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCashAdvanceFee } from '@/domain/cashAdvance/getCashAdvanceFee';
import { useCashAdvanceAccount } from '@/domain/cashAdvance/useCashAdvanceAccount';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { calculateBalanceAfterCashAdvanceTransfer } from '../amountRules';
import { useMoveAdvance } from '../move/useMoveAdvance';
import type { CashAdvanceRoutes } from '../routes';
import { useReceivingPocket } from './useReceivingPocket';
import { useRequestHeader } from './useRequestHeader';

type Params = CashAdvanceRoutes['CashAdvanceReviewAdvanceRequestScreen'];

/** Nothing is left to ask for, so the way back doesn't lead there. */
const SHOW_WHAT_IS_OWED = {
  keepHistoryBefore: 'CashAdvanceRequestAmountScreen',
  newRoutes: [{ name: 'CashAdvanceActivityScreen' }],
};

/** All that the customer agrees to, and the advance itself. */
export function useReviewAdvance(params: Params) {
  const resetNavigation = useResetNavigation();
  const account = useCashAdvanceAccount();
  const { pocket, hasFailed } = useReceivingPocket();
  const { isMoving, move } = useMoveAdvance({
    idempotencyKey: params.idempotencyKey,
    leave: () => resetNavigation(SHOW_WHAT_IS_OWED),
  });
  useRequestHeader({ name: 'CashAdvanceReview' });

  const { cashAdvanceAmount: amount, cashAdvanceRequestFeePercentage: feePercentage } = params;
  const fee = getCashAdvanceFee(amount, feePercentage);
  const total = toCurrencyFormat(sumDollars([amount, fee]));
  const dueDate =
    account.cashAdvanceDueDate &&
    formatDateHideCurrentYearInLocalTimezone(account.cashAdvanceDueDate);
  const terms = {
    amount: toCurrencyFormat(amount),
    fee: toCurrencyFormat(fee),
    feePercentage,
    total,
    dueDate,
    pocketName: getAccountDisplayName(pocket),
    balanceAfter:
      pocket &&
      toCurrencyFormat(calculateBalanceAfterCashAdvanceTransfer(pocket.availableBalance, amount)),
  };

  function confirm() {
    if (!pocket) return;
    void move(
      { kind: 'advance', accountId: params.cashAdvanceAccountId, pocket, amount, fee },
      templateTs1('cashAdvanceReceivedText', { amount: terms.amount, name: terms.pocketName }),
    );
  }
  return {
    terms,
    hasFailed: hasFailed || (account.hasFailed && !account.isKnown),
    canConfirm: pocket !== undefined && account.isKnown && !isMoving,
    confirm,
  };
}

export type AdvanceTerms = ReturnType<typeof useReviewAdvance>['terms'];

import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import type { CashAdvanceAccountView } from '@/domain/cashAdvance/useCashAdvanceAccount';

type Account = Omit<CashAdvanceAccountView, 'isKnown' | 'hasFailed' | 'cashAdvanceUnpaidBalance'>;

const INTRODUCTION = { screen: 'CashAdvanceFTUXScreen' };

function targetOf(account: Account) {
  const { cashAdvanceAccountId } = account;
  if (!cashAdvanceAccountId) return account.canRequestCashAdvance ? INTRODUCTION : undefined;
  if (account.isCashAdvanceWithdrawnAndNeedsPayment) return { screen: 'CashAdvanceActivityScreen' };
  if (account.isOptedOutOfCashAdvance) return INTRODUCTION;
  return {
    screen: 'CashAdvanceRequestAmountScreen',
    params: {
      cashAdvanceAccountId,
      cashAdvanceRequestFeePercentage: account.cashAdvanceRequestFeePercentage,
      cashAdvanceRequestMinLimit: account.cashAdvanceRequestMinLimit,
      cashAdvanceRequestMaxLimit: account.cashAdvanceRequestMaxLimit,
      showBackButton: false,
    },
  };
}

/** What a press on the strip does; nothing where it leads nowhere. */
export function useCashAdvanceNavigation(account: Account): (() => void) | undefined {
  const target = targetOf(account);
  const open = useOpenRoute('CashAdvance', target);
  return target && open;
}

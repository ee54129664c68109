import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { useCreditBuilderSavings } from '@/domain/creditBuilder/useCreditBuilderSavings';
import { getPocketAccountName } from '@/domain/transfers/texts/pocketAccountName';
import { usePayoutAccount } from '../accounts/usePayoutAccount';
import './strings';

/** Says where the savings of an account that is over are. Where there are none, it says nothing. */
export function useSavingsNews(pocket?: CreditBuilderPocket): string | undefined {
  const { isSent, amount, sentAt } = useCreditBuilderSavings(pocket);
  const { account } = usePayoutAccount(pocket);
  const to = account ? getPocketAccountName(account) : templateTs1('creditBuilderSavingsYou');
  if (!amount) return isSent ? templateTs1('creditBuilderSavingsSentSome', { to }) : undefined;
  const saved = { amount: toCurrencyFormat(amount), to };
  if (sentAt) {
    const date = formatDateHideCurrentYearInLocalTimezone(sentAt);
    return templateTs1('creditBuilderSavingsSent', { ...saved, date });
  }
  return pocket?.credit_builder_loan_terms?.payout_status === 'FAILED'
    ? templateTs1('creditBuilderSavingsFailed', saved)
    : templateTs1('creditBuilderSavingsOnTheirWay', saved);
}

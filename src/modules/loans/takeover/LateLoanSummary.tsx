/*
 * Shows the name of a late loan and the date since when it is due, in a small card. It takes only
 * the loan's id and finds the loan in the store itself, so it follows the list without its parent
 * passing the loan down.
 */
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RowList } from 'vantu-ui/molecules/RowList';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectAllPosLoanPockets } from '@/domain/loans/loanPocketSelectors';
import { receivableOf } from '@/domain/loans/loanRules';
import './strings';

/** Which loan it is about, and since when it is late. */
export function LateLoanSummary({ pocketId, testID }: { pocketId: string; testID: string }) {
  const loans = useAppSelector(selectAllPosLoanPockets(useAppSelector(selectUserId)));
  const loan = loans.find(({ pocket_id }) => pocket_id === pocketId);
  // Until the loan is in the list there is nothing to name, so no empty card appears. The hooks
  // stand above this return, as React needs them called on every render.
  if (!loan) return null;
  const dueSince = receivableOf(loan)?.oldest_overdue_payment_date;
  const rows = [
    { label: templateTs1('delinquentLoanTakeoverLoan'), value: loan.name },
    {
      label: templateTs1('delinquentLoanTakeoverDueSince'),
      value: dueSince && toDateFormatInLocalTimezone(dueSince, 'lt_month_sn_day_lex'),
    },
  ];
  // A row with no value is left out, which happens to the date when nothing is overdue.
  return (
    <Card variant="flat" marginHorizontal="m" paddingVertical="s" testID={testID}>
      <RowList data={rows.filter(({ value }) => value)} />
    </Card>
  );
}

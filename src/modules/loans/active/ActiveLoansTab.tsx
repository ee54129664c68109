import { useBooleanFlag } from '@/core/flags/useBooleanFlag';
import { LayoutTabBarPaddingBox } from '@/core/layout/LayoutTabBarPaddingBox';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getIsLoanPaused } from '@/domain/loans/loanRules';
import { LoansBalance } from '../card/LoansBalance';
import { LoanPocketList } from '../list/LoanPocketList';
import { useLoans } from '../useLoans';
import { useLoanTargets } from '../useLoanTargets';
import { LoanActiveEmptyState } from './LoanActiveEmptyState';
import { LoansBulletin } from './LoansBulletin';
import { LoansTaskCarousel } from './LoansTaskCarousel';
import { LoanTerms } from './LoanTerms';

/** The loans that are being paid back. */
export function ActiveLoansTab() {
  const { activeLoans } = useLoans();
  const { openDetails, openRepayment } = useLoanTargets();
  const arePaymentsOff = useBooleanFlag('money-movement-ui-features-disabled') === true;
  if (activeLoans.length === 0) return <LoanActiveEmptyState />;
  const [onlyLoan] = activeLoans.length === 1 ? activeLoans : [];
  return (
    <>
      <LoansTaskCarousel />
      <LoansBulletin
        pausedLoans={activeLoans.filter(getIsLoanPaused)}
        loanPaymentsEnabled={!arePaymentsOff}
      />
      <LoansBalance loans={activeLoans} />
      <LoanPocketList
        title={templateTs1('loansListTitle')}
        loans={activeLoans}
        sortLoansBy="next_due_date"
        onCellPress={openDetails}
        onPayPress={arePaymentsOff ? undefined : openRepayment}
      />
      {onlyLoan ? <LoanTerms loan={onlyLoan} /> : null}
      <LayoutTabBarPaddingBox />
    </>
  );
}

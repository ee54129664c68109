import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { LayoutTabBarPaddingBox } from '@/core/layout/tabBar';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getIsLoanPaused } from '@/domain/loans/loanRules';
import { LoanPocketList } from './LoanPocketList';
import { LoansBalance } from './LoansBalance';
import { LoansBulletin } from './LoansBulletin';
import { LoansTaskCarousel } from './LoansTaskCarousel';
import { LoanTerms } from './LoanTerms';
import { useLoans } from './useLoans';
import { useLoanTargets } from './useLoanTargets';
import './strings';

/** The loans that are being paid back, or argued about. */
export function ActiveLoansTab() {
  const { activeLoans, openLoans } = useLoans();
  const { openDetails, openRepayment } = useLoanTargets();
  const arePaymentsOff = useBooleanFlag('money-movement-ui-features-disabled') === true;
  if (openLoans.length === 0) return <LoanActiveEmptyState />;
  const [onlyLoan] = openLoans.length === 1 ? openLoans : [];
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
        loans={openLoans}
        sortLoansBy="next_due_date"
        onCellPress={openDetails}
        onPayPress={arePaymentsOff ? undefined : openRepayment}
      />
      {onlyLoan ? <LoanTerms loan={onlyLoan} /> : null}
      <LayoutTabBarPaddingBox />
    </>
  );
}

const LoanActiveEmptyState = () => (
  <Box alignItems="center" gap="xs" paddingHorizontal="m" paddingVertical="xxl">
    <VANTUIcon
      name="GenericCheckCircle"
      product="Loans"
      size="_interstitialIcon"
      testID="AccountSupportIcon"
    />
    <Text
      variant="title-m-bold"
      textAlign="center"
      accessibilityRole="header"
      testID="pos-loan-empty-state-header"
    >
      {templateTs1('posLoanEmptyStateHeader')}
    </Text>
    <Text
      variant="body-m-regular"
      color="contentSecondary"
      textAlign="center"
      testID="pos-loan-empty-state-description"
    >
      {templateTs1('posLoanEmptyStateDescription')}
    </Text>
  </Box>
);

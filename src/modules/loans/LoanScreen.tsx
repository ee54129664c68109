import { useEffect } from 'react';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/headerHeight';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { SegmentedControlScrollLayout } from '@/core/layout/SegmentedControlScrollLayout';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { sumPosLoanBalances } from '@/domain/loans/loanBalance';
import { ActiveLoansTab } from './active/ActiveLoansTab';
import { CompletedLoanTab } from './completed/CompletedLoanTab';
import { LoansPage } from './LoansPage';
import { LOAN_TAB_TABS } from './loanTabs';
import { useLazyLoanQueries } from './useLazyLoanQueries';
import { useLoanLoadEvent } from './useLoanLoadEvent';
import { useLoans } from './useLoans';
import './strings';

const logger = baseLogger.extend('Loan Screen');

/** What the customer bought and pays back in parts. */
export function LoanScreen() {
  const { userId, isKnown, hasFailed, activeLoans } = useLoans();
  const { isLoading, trigger } = useLazyLoanQueries({ userId });
  useScreenFocusTimer('Loan');
  useLoanLoadEvent(
    sumPosLoanBalances(activeLoans),
    activeLoans,
    isKnown ? 'loaded' : hasFailed ? 'disabled' : 'loading',
  );
  useEffect(() => {
    if (hasFailed) logger.error('Unable to load the loans');
  }, [hasFailed]);
  return (
    <SegmentedControlScrollLayout
      headerHeight={HEADER_HEIGHT}
      options={[templateTs1('loansTabActive'), templateTs1('loansTabCompleted')]}
      initialIndex={LOAN_TAB_TABS.activeLoan}
      analytics={['Loan']}
      enableRefresh
      refreshing={isLoading}
      onRefresh={trigger}
      testID="loan-screen"
    >
      <LoansPage>
        <ActiveLoansTab />
      </LoansPage>
      <LoansPage>
        <CompletedLoanTab />
      </LoansPage>
    </SegmentedControlScrollLayout>
  );
}

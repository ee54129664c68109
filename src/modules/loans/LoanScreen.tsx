import { useEffect, useState } from 'react';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { LoadEventState } from '@/core/analytics/ScreenLoadMiddleware';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { SegmentedControlScrollLayout } from '@/core/layout/SegmentedControlScrollLayout';
import { baseLogger } from '@/core/logger/baseLogger';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLazyGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getPosLoanPocketNextPaymentAmount, sumPosLoanBalances } from '@/domain/loans/loanRules';
import { ActiveLoansTab } from './ActiveLoansTab';
import { CompletedLoanTab } from './CompletedLoanTab';
import { LoansPage } from './LoansPage';
import { useLoans } from './useLoans';
import './strings';

/** Places of the tabs on the loans screen. */
const LOAN_TAB_TABS = { activeLoan: 0, completedLoan: 1 } as const;

const logger = baseLogger.extend('Loan Screen');

/** What the customer bought and pays back in parts. */
export function LoanScreen() {
  const { userId, query, activeLoans } = useLoans();
  const hasFailed = query.isError;
  const { isLoading, trigger } = useLazyLoanQueries({ userId });
  useScreenFocusTimer('Loan');
  useLoanLoadEvent(
    sumPosLoanBalances(activeLoans),
    activeLoans,
    query.currentData ? 'loaded' : hasFailed ? 'disabled' : 'loading',
  );
  useEffect(() => {
    if (hasFailed) logger.error('Unable to load the loans');
  }, [hasFailed]);
  return (
    <SegmentedControlScrollLayout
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

/** What a pull on the loans screen does. */
function useLazyLoanQueries({ userId }: { userId: string }) {
  const [getLoanPockets] = useLazyGetLoanPocketsQuery();
  const [isLoading, setIsLoading] = useState(false);
  const reload = async () => {
    setIsLoading(true);
    await getLoanPockets({ userId });
    setIsLoading(false);
  };
  return { isLoading, trigger: useRefetchOrDelay(reload) };
}

function useLoanLoadEvent(
  loanBalance: number,
  loans: LoanPocket[],
  status: LoadEventState['status'],
) {
  const properties = {
    NextPayment: getPosLoanPocketNextPaymentAmount(loans),
    LoanBalance: loanBalance,
  };
  useLoadEvent('BalanceLoans', status === 'loaded' ? { status, properties } : { status });
}

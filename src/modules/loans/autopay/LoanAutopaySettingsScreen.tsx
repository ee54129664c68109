import { useHeaderHeight } from '@react-navigation/elements';
import type { StaticScreenProps } from '@react-navigation/native';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { LoadedLoan } from '../LoadedLoan';
import type { LoanDetailRoutes } from '../routes';
import { LoanManageAutoPayWidget } from './LoanManageAutoPayWidget';
import { useAutopayAgreement } from './useAutopayAgreement';
import './strings';

type Props = StaticScreenProps<LoanDetailRoutes['LoanAutopaySettings']>;

/** Has a loan paid by itself. */
export const LoanAutopaySettingsScreen = ({ route }: Props) => (
  <LoadedLoan pocketId={route.params.pocketId} testID="loan-autopay">
    {(loan) => <LoanAutopaySettings loan={loan} />}
  </LoadedLoan>
);

function LoanAutopaySettings({ loan }: { loan: LoanPocket }) {
  const headerHeight = useHeaderHeight();
  const { agreement, hasFailed, refetch } = useAutopayAgreement();
  return (
    <ScrollLayout headerHeight={headerHeight} testID="loan-autopay">
      <PageTitle
        title={templateTs1('loanAutopayTitle')}
        subtitle={templateTs1('loanAutopayText', { name: loan.name })}
        testID="loan-autopay-header"
      />
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('loanAutopayTermsFailed')}
          onRetry={refetch}
          testID="loan-autopay-agreement-failed"
        />
      ) : null}
      {/* Turning it off takes no agreement. */}
      {hasFailed && !loan.auto_pay ? null : (
        <LoanManageAutoPayWidget loan={loan} agreement={agreement} />
      )}
    </ScrollLayout>
  );
}

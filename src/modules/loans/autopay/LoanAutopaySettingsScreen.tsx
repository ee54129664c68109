import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ManageAutopay } from '@/components/autopay/ManageAutopay';
import { useAutopayAgreement } from '@/components/autopay/useAutopayAgreement';
import { usePocketAutopay } from '@/components/autopay/usePocketAutopay';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import {
  useBankingCommandDisablePocketAutopayMutation,
  useBankingCommandEnablePocketAutopayMutation,
  useBankingCommandUpdatePocketAutopayMutation,
} from '@/domain/loans/loanAutopayCommands';
import { getNextAutopayDate } from '@/domain/loans/loanDueDates';
import { getIsLoanPaused, isOverdue } from '@/domain/loans/loanRules';
import { LoadedLoan } from '../LoadedLoan';
import type { LoanDetailRoutes } from '../routes';
import './strings';

type Props = StaticScreenProps<LoanDetailRoutes['LoanAutopaySettings']>;

/** Has a loan paid by itself. */
export const LoanAutopaySettingsScreen = ({ route }: Props) => (
  <LoadedLoan pocketId={route.params.pocketId} testID="loan-autopay">
    {(loan) => <LoanAutopaySettings loan={loan} />}
  </LoadedLoan>
);

function LoanAutopaySettings({ loan }: { loan: LoanPocket }) {
  const { agreement, hasFailed, refetch } = useAutopayAgreement();
  const autopay = useLoanAutopay(loan);
  const isLate = isOverdue(loan) && !getIsLoanPaused(loan);
  return (
    <ScrollLayout testID="loan-autopay">
      <PageTitle
        title={templateTs1('loanAutopayTitle')}
        subtitle={
          isLate
            ? templateTs1('autopayLateText')
            : templateTs1('loanAutopayText', { name: loan.name })
        }
        testID="loan-autopay-header"
      />
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('autopayTermsFailed')}
          onRetry={refetch}
          testID="loan-autopay-agreement-failed"
        />
      ) : null}
      {/* Turning it off takes no agreement. */}
      {hasFailed && !loan.auto_pay ? null : (
        <ManageAutopay
          pocket={loan}
          autopay={autopay}
          agreement={agreement}
          nextDate={getNextAutopayDate(loan)}
          product="Loans"
          testID="loan-autopay"
        />
      )}
    </ScrollLayout>
  );
}

function useLoanAutopay(loan: LoanPocket) {
  const navigation = useNavigation();
  const [enable] = useBankingCommandEnablePocketAutopayMutation();
  const [update] = useBankingCommandUpdatePocketAutopayMutation();
  const [disable] = useBankingCommandDisablePocketAutopayMutation();
  return usePocketAutopay({
    pocket: loan,
    product: 'Loans',
    commands: { enable, update, disable },
    describe: () => (loan.auto_pay ? templateTs1('autoPayUpdatedToast') : turnedOnText(loan)),
    onSaved: () => {
      if (navigation.isFocused()) navigation.goBack();
    },
  });
}

function turnedOnText(loan: LoanPocket): string {
  const next = getNextAutopayDate(loan);
  if (!next) return templateTs1('posLoanAutoPayOnWithoutDateToast');
  const date = toDateFormatInLocalTimezone(next, 'lt_month_sn_day_lex');
  return templateTs1('posLoanAutoPayOnWithDateToast', { date });
}

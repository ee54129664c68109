import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { LoadedLoan } from '../LoadedLoan';
import type { LoanDetailRoutes, LoanHostScreen } from '../routes';
import { useDelinquentLoanAlertSeen } from '../takeover/useDelinquentLoanAlert';
import { RepaymentChoices } from './RepaymentChoices';
import { useLoanRepayment } from './useLoanRepayment';
import { type PaidLoan, usePaidFeedback } from './usePaidFeedback';
import { usePayLoan } from './usePayLoan';
import './strings';

type Props = StaticScreenProps<LoanDetailRoutes['LoanRepaymentScreen']>;

/** Pays a loan back: how much, and from which account. */
export const LoanRepaymentScreen = (props: Props) => (
  <LoadedLoan pocketId={props.route.params.pocketId} testID="loan-repayment">
    {(loan) => <LoanRepayment {...props} loan={loan} />}
  </LoadedLoan>
);

function LoanRepayment({ loan, route }: Props & { loan: LoanPocket }) {
  const payment = usePayLoan();
  // A payment that is being made changes all of it, and may just have paid the rest.
  const isPaying = payment.isBusy || payment.paid !== undefined;
  const repayment = useLoanRepayment(loan, isPaying);
  const { account, amount, left, canPay, options, onItsWay, owed } = repayment;
  const arePaymentsOff = useBooleanFlag('money-movement-ui-features-disabled') === true;
  const leave = useLeaveRepayment(loan, route.params.hostScreen);
  useTellOnceMade(payment.paid, leave);
  if (owed.hasFailed && !isPaying) {
    return (
      <ScrollLayout testID="loan-repayment">
        <LoadFailedCard
          title={templateTs1('loanRepaymentLoadFailed')}
          testID="loan-repayment-load-failed"
        />
      </ScrollLayout>
    );
  }
  if (options.length === 0 && !owed.isLoading && !isPaying) {
    return (
      <ScrollLayout testID="loan-repayment">
        <ListMessage
          title={templateTs1('loanRepaymentNothingTitle')}
          text={
            onItsWay > 0
              ? templateTs1('loanRepaymentAllOnItsWay', { amount: toCurrencyFormat(onItsWay) })
              : undefined
          }
          testID="loan-repayment-nothing"
        />
      </ScrollLayout>
    );
  }
  return (
    <ScrollLayout
      keyboardShouldPersistTaps="handled"
      testID="loan-repayment"
      footer={
        <CarefulButton
          color="productLoans"
          disabled={!canPay || arePaymentsOff || payment.paid !== undefined}
          loading={payment.isBusy}
          onPress={() => account && payment.pay({ ...repayment, loan, account }, left)}
          analytics={['LoanRepaymentPay']}
          testID="loan-repayment-pay"
        >
          {amount > 0 && (isPaying || !owed.isLoading)
            ? templateTs1('loanRepaymentSubmit', { amount: toCurrencyFormat(amount) })
            : templateTs1('loanRepaymentSubmitNone')}
        </CarefulButton>
      }
    >
      <PageTitle
        title={templateTs1('loanRepaymentAmountTitle')}
        subtitle={arePaymentsOff ? templateTs1('loanRepaymentUnavailable') : loan.name}
        testID="loan-repayment-header"
      />
      <RepaymentChoices repayment={repayment} isPaying={isPaying} />
    </ScrollLayout>
  );
}

/** The screen can't be left before it has been drawn as no longer busy. */
function useTellOnceMade(paid: PaidLoan | undefined, leave: () => void) {
  const tell = usePaidFeedback();
  const finish = useEffectEvent(() => {
    if (!paid) return;
    leave();
    tell(paid);
  });
  useEffect(() => {
    if (paid) finish();
  }, [paid]);
}

/** Goes back to where the payment was asked for; a warning about it is over by now. */
function useLeaveRepayment({ pocket_id }: LoanPocket, hostScreen?: LoanHostScreen) {
  const navigation = useNavigation();
  const markAsSeen = useDelinquentLoanAlertSeen(pocket_id);
  return () => {
    if (hostScreen?.startsWith('DelinquentLoan')) {
      // While money from another bank is on its way, the loan is still late, and the customer would be warned again.
      void markAsSeen();
      navigation.navigate('Landing', undefined, { pop: true });
    } else {
      navigation.goBack();
    }
  };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getPaymentMethodName, isBankAccount } from '@/domain/payLater/paymentMethods';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { createLoanPaymentDesk } from './createLoanPaymentDesk';
import { explainLoanPaymentError } from './explainLoanPaymentError';
import { usePaySheet } from './PaySheetContext';
import './strings';

/** Pays the loan as the customer has chosen in the sheet, and hands on to what says that it's done. */
export function useMakeLoanPayment() {
  const { accountId, loanId, loan, settlementOption, paymentMethod, ...paySheet } = usePaySheet();
  const store = useAppStore();
  const [payOnce] = useState(() => createLoanPaymentDesk(store));
  const { make, isBusy, isMade } = usePaymentUnderWay({
    sendingText: templateTs1('loanPaySending'),
    checkingText: templateTs1('loanPayStillSending'),
    explain: explainLoanPaymentError,
    logger: payLaterLogger,
    failure: 'Pay Later Core - Failure - Payment',
  });

  const leave = useEffectEvent(() => {
    payLaterLogger.info('Pay Later Core - Success - Payment', { loanId });
    const { closePaySheet, parentNavigation } = paySheet;
    closePaySheet();
    if (paymentMethod && isBankAccount(paymentMethod)) {
      parentNavigation.navigate('PayLater', {
        screen: 'PayLaterAchPaymentSubmitted',
        params: { accountName: getPaymentMethodName(paymentMethod) },
      });
    } else {
      parentNavigation.setParams({ showLoanPaymentSuccessExperience: true });
    }
  });
  useEffect(() => {
    if (isMade) leave();
  }, [isMade]);

  const order =
    loan && settlementOption && settlementOption.amount > 0 && paymentMethod
      ? {
          loan: { accountId, loanId },
          purchase: loan.loan_name,
          option: settlementOption,
          method: paymentMethod,
        }
      : undefined;
  return {
    pay: () => order && make((onReplyLost) => payOnce(order, onReplyLost)),
    canPay: order !== undefined && !isMade,
    isBusy,
  };
}

import { useNavigation } from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useCelebration } from '@/core/celebrations/useCelebration';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getPosLoanBalanceWithAccruedInterest } from '@/domain/loans/loanRules';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import '@/core/strings/commonStrings';
import './strings';

export type PaidLoan = {
  /** As it was before. */
  loan: LoanPocket;
  amount: number;
  account: TransferAccount;
  isFirstPayment: boolean;
};

const FIRST_LOAN_PAYMENT = 'FIRST_LOAN_PAYMENT';

/** Says that a loan was paid: the first time with confetti, and with the way to autopay if that is off. */
export function usePaidFeedback() {
  const { navigate } = useNavigation();
  const toast = useToast();
  const { show } = useCelebration();

  return ({ loan, amount, account, isFirstPayment }: PaidLoan) => {
    const isPaidOff = amount >= getPosLoanBalanceWithAccruedInterest(loan);
    if (!isFirstPayment || isPaidOff || account.isLinkedAccount) {
      toast.show({ ...toastOf({ loan, amount, account }, isPaidOff), product: 'Loans' });
      return;
    }
    const button = (name: 'TurnOnAutopay' | 'Done') =>
      [
        'CelebratoryScreenCTA',
        { CelebratoryEvent: FIRST_LOAN_PAYMENT, CelebratoryScreenButton: name },
      ] as const;
    const paid = { amount: toCurrencyFormat(amount), name: loan.name };
    const invitation = {
      body: templateTs1('loanFirstPaymentCelebrationBody', paid),
      mainButton: templateTs1('loanFirstPaymentCelebrationMainCTA'),
      mainButtonAnalytics: button('TurnOnAutopay'),
      onMainButtonPress: () =>
        navigate('LoanDetail', {
          screen: 'LoanAutopaySettings',
          params: { pocketId: loan.pocket_id },
        }),
      linkButton: templateTs1('done'),
      linkButtonAnalytics: button('Done'),
    };
    show({
      eventName: FIRST_LOAN_PAYMENT,
      showConfetti: true,
      confettiType: 'pink',
      dialogContent: {
        title: templateTs1('loanFirstPaymentCelebrationTitle'),
        product: 'Loans',
        testID: 'first-loan-payment-celebration',
        ...(loan.auto_pay
          ? {
              body: templateTs1('loanFirstPaymentCelebrationShortBody', paid),
              mainButton: templateTs1('done'),
              mainButtonAnalytics: button('Done'),
            }
          : invitation),
      },
    });
  };
}

/** Money from another bank is only on its way. */
function toastOf(paid: Omit<PaidLoan, 'isFirstPayment'>, isPaidOff: boolean) {
  const amount = toCurrencyFormat(paid.amount);
  const { name } = paid.loan;
  if (paid.account.isLinkedAccount) {
    return {
      header: templateTs1('loanPaymentOnItsWayToast', { amount }),
      subheader: templateTs1('loanPaymentOnItsWayToastText'),
    };
  }
  return {
    header: templateTs1('loanPaidToast', { amount }),
    subheader: templateTs1(isPaidOff ? 'loanPaidOffToastText' : 'loanPaidToastText', { name }),
  };
}

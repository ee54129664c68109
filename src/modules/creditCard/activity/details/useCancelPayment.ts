import { StackActions, useNavigation } from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { explainFailure } from '@/core/api/explainFailure';
import { dollarsToPennies, safeToCurrencyFormat } from '@/core/format/currency';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardCancelPaymentMutation } from '@/domain/creditCard/creditCardApi';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { forgetCanceled } from '@/domain/transfers/execution/doubts';
import './strings';

const logger = baseLogger.extend('CreditCardMakeAPayment');

const GO_TO_CARD = StackActions.popTo('Landing', {
  screen: 'HomeTab',
  params: { screen: 'CreditCardHome', initial: false },
});

/** Cancels a payment, and shows what is owed now once that is certain. */
export function useCancelPayment({
  transaction_id,
  transaction_date,
  amount,
}: CreditCardTransaction) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const toast = useToast();
  const userId = useAppSelector(selectUserId);
  const accountId = useCreditCardAccountId();
  const [sendCancel, { isLoading }] = useCreditCardCancelPaymentMutation();

  async function cancel() {
    if (!accountId || isLoading) return;
    const { error } = await sendCancel({
      paymentId: transaction_id,
      accountId,
      date: transaction_date,
    });
    if (error) {
      logger.error('Failed to cancel crcd payment', { error, team: 'CRCD' });
      const explanation = explainFailure(error, templateTs1('creditCardCancelPaymentThing'), {
        headerText: templateTs1('creditCardCancelPaymentRefusedHeader'),
        subheaderText: templateTs1('creditCardCancelPaymentRefusedText'),
      });
      dispatch(showErrorModal({ ...explanation, product: 'CreditCard' }));
      return;
    }
    // Made again, it is a new one.
    await forgetCanceled(
      userId,
      (trail) =>
        trail.type === 'credit-card-payment' &&
        trail.creditCardAccountId === accountId &&
        trail.cents === dollarsToPennies(Math.abs(amount)),
    );
    if (navigation.isFocused()) navigation.dispatch(GO_TO_CARD);
    const canceled = safeToCurrencyFormat({ value: Math.abs(amount) });
    toast.show({
      header: templateTs1('creditCardCancelPaymentToastTitle', { amount: canceled }),
      product: 'CreditCard',
      duration: 5,
    });
  }
  return { cancel, isCanceling: isLoading };
}

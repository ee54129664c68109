import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { readMember } from '@/core/api/apiErrorPredicates';
import { isFinalRefusal } from '@/core/api/isFinalRefusal';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardCancelPaymentMutation } from '@/domain/creditCard/creditCardApi';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import './strings';

const logger = baseLogger.extend('CreditCardMakeAPayment');

const GO_TO_CARD = StackActions.popTo('Landing', {
  screen: 'HomeTab',
  params: { screen: 'CreditCardHome', initial: false },
});

/** Cancels a payment, and shows what is owed now once that is certain. */
export function useCancelPayment({ transaction_id, amount }: CreditCardTransaction) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const toast = useToast();
  const accountId = useCreditCardAccountId();
  const [sendCancel, { isLoading }] = useCreditCardCancelPaymentMutation();
  const isInDoubt = useRef(false);

  async function cancel() {
    if (!accountId || isLoading) return;
    const { error } = await sendCancel({ paymentId: transaction_id, accountId });
    // An earlier try whose answer was lost may have taken the payment away.
    const isGone = isInDoubt.current && readMember(error, 'status') === 404;
    if (!error || isGone) {
      if (navigation.isFocused()) navigation.dispatch(GO_TO_CARD);
      const canceled = safeToCurrencyFormat({ value: Math.abs(amount) });
      toast.show({
        header: templateTs1('creditCardCancelPaymentToastTitle', { amount: canceled }),
        product: 'CreditCard',
        duration: 5,
      });
      return;
    }
    logger.error('Failed to cancel crcd payment', { error, team: 'CRCD' });
    isInDoubt.current ||= !isFinalRefusal(error);
    const outcome = isFinalRefusal(error) ? 'Refused' : 'Unconfirmed';
    dispatch(
      showErrorModal({
        headerText: templateTs1(`creditCardCancelPayment${outcome}Header`),
        subheaderText: templateTs1(`creditCardCancelPayment${outcome}Text`),
        product: 'CreditCard',
      }),
    );
  }
  return { cancel, isCanceling: isLoading };
}

import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanAutopayDetails, PayLaterPaymentMethod } from '@/domain/payLater/endpoints';
import { refreshLoan, useUpdateLoanAutopayMutation } from '@/domain/payLater/loanPaymentsApi';
import { type PayLaterLoanKey, payLaterApi } from '@/domain/payLater/payLaterApi';
import {
  getPaymentMethodLast4 as last4Of,
  getPaymentMethodName as nameOf,
} from '@/domain/payLater/paymentMethods';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { isReplyLost } from '@/domain/transfers/execution/lostReplies';
import { toAutopayMethod } from './autopayDetails';
import './strings';

/** Has a loan paid by a card or an account from now on, or by the customer again. */
export function useSaveAutopay(
  key: PayLaterLoanKey,
  onSaved: (payer?: PayLaterPaymentMethod) => void,
) {
  const dispatch = useAppDispatch();
  const [update] = useUpdateLoanAutopayMutation();
  const [saving, setSaving] = useState<'on' | 'off'>();
  const runAlone = useOneAtATime();

  const save = (payer?: PayLaterPaymentMethod) =>
    runAlone(async () => {
      setSaving(payer ? 'on' : 'off');
      const { error } = await update({
        ...key,
        ...(payer
          ? { autopay_status: 'AUTOPAY_ON', ...toAutopayMethod(payer) }
          : { autopay_status: 'AUTOPAY_OFF' }),
      });
      setSaving(undefined);
      if (!error) {
        // The lender's books follow later, and the screens shouldn't tell the old state until then.
        dispatch(
          payLaterApi.util.updateQueryData('getLoanById', key, (loan) => {
            loan.autopay_enabled = payer !== undefined;
            loan.autopay_details = payer && toDetails(payer);
          }),
        );
        onSaved(payer);
        return;
      }
      payLaterLogger.error('Pay Later Core - Failure - Update Autopay', { error });
      const isUnknown = isReplyLost(error);
      if (isUnknown) refreshLoan(dispatch, key);
      const texts = isUnknown ? 'manageLoanAutopayUnknown' : 'manageLoanAutopayNotChanged';
      dispatch(
        showErrorModal({
          headerText: templateTs1(texts),
          subheaderText: templateTs1(`${texts}Text`),
          buttonText: templateTs1('ok'),
          product: 'Loans',
        }),
      );
    });
  return { save, saving };
}

const toDetails = (payer: PayLaterPaymentMethod): LoanAutopayDetails => ({
  display_name: `${nameOf(payer)} ${last4Of(payer)}`,
  ...(payer.device_type === 'CARD'
    ? payer.brand && { card: { last_digits: payer.last_4, brand: payer.brand } }
    : { bank_account: { last_digits: last4Of(payer), bank_name: nameOf(payer) } }),
});

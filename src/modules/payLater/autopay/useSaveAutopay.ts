import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import type { PayLaterPaymentMethod } from '@/domain/payLater/endpoints';
import { useUpdateLoanAutopayMutation } from '@/domain/payLater/loanPaymentsApi';
import type { PayLaterLoanKey } from '@/domain/payLater/payLaterApi';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { toAutopayMethod } from './autopayDetails';

/** Has a loan paid by a card or an account from now on, or by the customer again. */
export function useSaveAutopay(
  key: PayLaterLoanKey,
  onSaved: (payer?: PayLaterPaymentMethod) => void,
) {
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
      if (error) payLaterLogger.error('Pay Later Core - Failure - Update Autopay', { error });
      else onSaved(payer);
    });
  return { save, saving };
}

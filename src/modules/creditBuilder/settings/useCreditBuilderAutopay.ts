import { usePocketAutopay } from '@/components/autopay/usePocketAutopay';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useCreditBuilderCommandDisableAutopayMutation,
  useCreditBuilderCommandEnableAutopayMutation,
  useCreditBuilderCommandUpdateAutopayMutation,
} from '@/domain/creditBuilder/creditBuilderCommands';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Credit Builder Autopay', teamTag: 'CRED' });

/** Has the credit builder paid by itself: so much each month, from an account of the customer's choice. */
export function useCreditBuilderAutopay(pocket: CreditBuilderPocket, onSaved?: () => void) {
  const [enable] = useCreditBuilderCommandEnableAutopayMutation();
  const [update] = useCreditBuilderCommandUpdateAutopayMutation();
  const [disable] = useCreditBuilderCommandDisableAutopayMutation();
  const before = pocket.auto_pay;
  return usePocketAutopay({
    pocket,
    product: 'CreditBuilder',
    commands: { enable, update, disable },
    describe({ account }) {
      if (!before) return templateTs1('creditBuilderAutopayOnToast');
      return account.id === before.payment_source_id
        ? templateTs1('autoPayPaymentAmountChangedToast')
        : templateTs1('autoPayPaymentMethodChangedToast');
    },
    onSaved,
    onFailed: (error) =>
      logger.warn(`Failed to ${before ? 'Update' : 'Enable'} Autopay for Credit Builder`, {
        error,
      }),
  });
}

import { usePocketAutopay } from '@/components/autopay/usePocketAutopay';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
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
      if (!before) return turnedOnText(pocket);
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

function turnedOnText({ credit_builder_payment_summary: summary }: CreditBuilderPocket): string {
  if (!summary?.due_date || summary.due_status === 'OVERDUE') {
    return templateTs1('creditBuilderAutopayOnShortToast');
  }
  const date = toDateFormatInLocalTimezone(summary.due_date, 'lt_month_sn_day_lex');
  return templateTs1('creditBuilderAutopayOnToast', { date });
}

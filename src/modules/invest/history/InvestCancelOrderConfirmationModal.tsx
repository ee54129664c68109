import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useCancelInvestOrderMutation,
  useDeleteInvestRecurringOrderMutation,
} from '@/domain/invest/investOrdersApi';
import { forgetCanceled } from '@/domain/transfers/execution/doubts';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Invest: cancel order', teamTag: 'INVST' });

interface Props {
  /** A recurring one counts where both are given. */
  orderId?: string;
  recurringOrderId?: string;
  symbol: string;
  /** Dollars. */
  amount: number;
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** The back end has accepted it. */
  onCancel: () => void;
}

/** Takes back an order that waits, or ends a recurring one. */
export function InvestCancelOrderConfirmationModal(props: Props) {
  const { orderId, recurringOrderId, symbol, amount, isVisible, setIsVisible, onCancel } = props;
  const account_id = useAppSelector(selectInvestEnrollmentId);
  const userId = useAppSelector(selectUserId);
  const [cancelOrder, canceling] = useCancelInvestOrderMutation();
  const [endRecurring, ending] = useDeleteInvestRecurringOrderMutation();
  const recurring = recurringOrderId !== undefined;
  const isLoading = canceling.isLoading || ending.isLoading;
  const close = () => setIsVisible(false);
  const details = { symbol, amount, recurring };

  async function confirm() {
    if (!account_id) return;
    const { error } = recurring
      ? await endRecurring({ recurring_order_id: recurringOrderId, account_id })
      : await cancelOrder({ order_id: orderId ?? '', account_id });
    close();
    // What went wrong, and whether it still stands, has been told by then.
    if (error) {
      const context = { error, symbol, investAccountId: account_id };
      return logger.error('Failed to cancel order', context);
    }
    if (!recurring) {
      await forgetCanceled(userId, (_, __, key) => key === orderId);
    }
    onCancel();
  }

  return (
    <ConfirmDialog
      visible={isVisible}
      icon="GenericWarningTriangle"
      product="Invest"
      title={templateTs1(
        recurring ? 'investCancelRecurringOrderModalHeading' : 'investCancelOrderModalHeading',
      )}
      body={templateTs1(
        recurring ? 'investCancelRecurringOrderModalBody' : 'investCancelOrderModalBody',
      )}
      onCloseButton={isLoading ? undefined : close}
      closeButtonAnalytics={['InvestCancelTransactionDialogCloseButton', details]}
      confirmButtonText={templateTs1('investCancelOrderModalConfirm')}
      onConfirmPress={() => void confirm()}
      confirmButtonLoading={isLoading}
      confirmButtonAnalytics={['InvestCancelTransactionDialogConfirmButton', details]}
      cancelButtonText={templateTs1('investCancelOrderModalCancel')}
      onCancelPress={close}
      cancelButtonDisabled={isLoading}
      cancelButtonAnalytics={['InvestCancelTransactionDialogCancelButton', details]}
      testID="cancel-order-confirm-dialog"
    />
  );
}

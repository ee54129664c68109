import { useNavigation } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useLoader } from '@/core/loader/useLoader';
import type { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { isDebitCardToPocketTransfer } from '@/domain/transfers/accounts/transferTypes';
import { useCardCheck } from '@/domain/transfers/progress/useCardCheck';
import { useTransferProgress } from '@/domain/transfers/progress/useTransferProgress';
import { useTransferToast } from '../progress/useTransferToast';
import './strings';

export type MakeTransferOptions = {
  product?: ProductName;
  /** Under which name failures are logged. */
  logger?: EnhancedLogger;
  /** In place of the toast that tells of a success. */
  onMoved?: () => void;
};

/** Sends a transfer, keeps the screen still meanwhile, and leaves it after a success. */
export function useMakeTransfer({ product = 'Cash', logger, onMoved }: MakeTransferOptions = {}) {
  const navigation = useNavigation();
  const showToast = useTransferToast(product);
  const completeTask = useChecklistOptimisticCacheUpdate();
  const { send, isUnderWay, isSending, isChecking, stepUp } = useTransferProgress({
    card: { confirmWithBank: useCardCheck() },
    asksForCode: true,
    logsRecurrence: true,
    logger,
    product,
    onMoved(transfer, transferType) {
      if (isDebitCardToPocketTransfer(transferType)) completeTask('debit-funding');
      if (navigation.isFocused()) navigation.goBack();
      if (onMoved) onMoved();
      else showToast(transfer, transferType);
    },
  });

  useLoader({
    isLoading: isSending,
    variant: isChecking ? 'opaque' : 'translucent',
    skipDelay: true,
    loadingText: isChecking
      ? {
          title: templateTs1('transferCheckingTitle'),
          subtitle: templateTs1('transferCheckingSubtitle'),
        }
      : undefined,
  });
  return { makeTransfer: send, isBusy: isUnderWay, stepUp };
}

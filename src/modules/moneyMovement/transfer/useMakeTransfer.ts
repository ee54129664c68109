import { useNavigation } from '@react-navigation/native';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { isDebitCardToPocketTransfer } from '@/domain/transfers/accounts/transferTypes';
import { useCardCheck } from '../progress/useCardCheck';
import { useTransferProgress } from '../progress/useTransferProgress';
import { useTransferToast } from '../progress/useTransferToast';
import './strings';

/** Sends a transfer, keeps the screen still meanwhile, and leaves it after a success. */
export function useMakeTransfer() {
  const navigation = useNavigation();
  const showToast = useTransferToast('Cash');
  const completeTask = useChecklistOptimisticCacheUpdate();
  const { send, isUnderWay, isSending, isChecking, stepUp } = useTransferProgress({
    card: { confirmWithBank: useCardCheck() },
    asksForCode: true,
    logsRecurrence: true,
    onMoved(transfer, transferType) {
      if (isDebitCardToPocketTransfer(transferType)) completeTask('debit-funding');
      if (navigation.isFocused()) navigation.goBack();
      showToast(transfer, transferType);
    },
  });

  useLoader({
    isLoading: isSending,
    variant: isChecking ? 'opaque' : 'translucent',
    loadingText: isChecking
      ? {
          title: templateTs1('transferCheckingTitle'),
          subtitle: templateTs1('transferCheckingSubtitle'),
        }
      : undefined,
  });
  return { makeTransfer: send, isBusy: isUnderWay, stepUp };
}

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { showErrorModal } from '@/core/app/appSlice';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import {
  isDebitCardToPocketTransfer,
  type TransferType,
} from '@/domain/transfers/accounts/transferTypes';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import { logTransferFailure } from '@/domain/transfers/execution/logTransferFailure';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import { TransferStage } from '@/domain/transfers/execution/TransferStage';
import { useTransferMutation } from '@/domain/transfers/execution/useTransferMutation';
import { useTransferToast } from '@/domain/transfers/execution/useTransferToast';
import { usePartialDebit } from '../addMoney/usePartialDebit';
import { explainCardCheck } from '../checkout3ds/explainCardCheck';
import { useCardCheck } from '../checkout3ds/useCardCheck';
import '../navigation/routes';
import { isDebitAFTPartialAuthError } from '@/domain/transfers/rules/transferErrors';
import '@/domain/transfers/texts/transferStrings';

/** Sends a transfer, keeps the screen still meanwhile, and tells how it ended. */
export function useMakeTransfer() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const showToast = useTransferToast('Cash');
  const completeTask = useChecklistOptimisticCacheUpdate();
  const { release } = usePartialDebit();
  const confirmWithBank = useCardCheck();
  const { executeTransfer, isMutationLoading } = useTransferMutation();
  const [stage, setStage] = useState<TransferStage>(TransferStage.Initial);
  const [isChecking, setIsChecking] = useState(false);

  useLoader({
    isLoading: isMutationLoading,
    variant: isChecking ? 'opaque' : 'translucent',
    loadingText: isChecking
      ? {
          title: templateTs1('transferCheckingTitle'),
          subtitle: templateTs1('transferCheckingSubtitle'),
        }
      : undefined,
  });

  const makeTransfer = (transfer: Transfer) => {
    setStage(TransferStage.Processing);
    setIsChecking(false);
    const onSuccess = (transferType: TransferType) => {
      if (isDebitCardToPocketTransfer(transferType)) completeTask('debit-funding');
      setStage(TransferStage.Completed);
      navigation.goBack();
      showToast(transfer, transferType);
    };
    const confirmAtBank = async (url: string) => {
      const ending = await confirmWithBank(transfer, url);
      if (ending === 'added') return onSuccess('debit-card-to-pocket');
      setStage(TransferStage.Initial);
      dispatch(showErrorModal(explainCardCheck(ending, 'Cash')));
    };
    return executeTransfer({
      ...transfer,
      onReplyLost: () => setIsChecking(true),
      onSuccess,
      onDebitPending(url) {
        setStage(TransferStage.Pending);
        void confirmAtBank(url);
      },
      onError(error) {
        setStage(TransferStage.Failed);
        // Only adding money offers the part that a card's bank allows.
        if (isDebitAFTPartialAuthError(error)) {
          const { amount: allowed, debit_card_funding_id: debitCardFundingId } = error.data;
          release({ amount: allowed, debitCardFundingId });
        }
        logTransferFailure(transfer, error, {
          meta: { recurring_transfer_config: transfer.recurringTransfer },
        });
        dispatch(showErrorModal(explainTransferError(error)));
      },
    });
  };
  return { makeTransfer, isBusy: isMutationLoading || stage === TransferStage.Completed };
}

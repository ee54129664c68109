import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCancelRecurringTransfer } from './useCancelRecurringTransfer';
import { type ShownRecurringTransfer, useRecurringTransfers } from './useRecurringTransfers';
import './strings';

const ERROR_TEXTS = {
  failed: ['recurringTransferCancelFailedHeader', 'recurringTransferCancelFailedSubHeader'],
  unconfirmed: [
    'recurringTransferCancelUnconfirmedHeader',
    'recurringTransferCancelUnconfirmedSubHeader',
  ],
} as const;

/** Everything that the details of a recurring transfer show and do. */
export function useRecurringTransferDetailsScreen(transferId: string) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { show } = useToast();
  const { transfers, hasFailed, refetch } = useRecurringTransfers({ isAnew: false });
  const { isCancelling, executeCancelRecurringTransfer } = useCancelRecurringTransfer();
  const [isAsking, setIsAsking] = useState(false);
  // It leaves the list before the screen has gone.
  const [leaving, setLeaving] = useState<ShownRecurringTransfer>();
  const isBusy = useRef(false);
  useLoader({ isLoading: isCancelling });
  const transfer = leaving ?? transfers?.find(({ id }) => id === transferId);

  async function cancel() {
    if (!transfer || isBusy.current) return;
    isBusy.current = true;
    setIsAsking(false);
    setLeaving(transfer);
    const outcome = await executeCancelRecurringTransfer({
      transferId,
      transferType: transfer.transfer_type,
    });
    if (outcome === 'cancelled') {
      if (navigation.isFocused()) navigation.goBack();
      show({ header: templateTs1('recurringTransferCanceledToast'), product: 'Cash' });
      return;
    }
    isBusy.current = false;
    setLeaving(undefined);
    const [header, subheader] = ERROR_TEXTS[outcome];
    const texts = { headerText: templateTs1(header), subheaderText: templateTs1(subheader) };
    dispatch(showErrorModal({ ...texts, product: 'Cash' }));
  }

  return {
    transfer,
    isLoading: !transfers && !hasFailed,
    hasFailed,
    retry: refetch,
    isAsking,
    ask: () => setIsAsking(true),
    keep: () => setIsAsking(false),
    cancel: () => void cancel(),
  };
}

import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TransferType } from '../accounts/transferTypes';
import { getTransferCompleteSuccessMessage, getTransferToastHeader } from '../texts/resultTexts';
import { isRepeated } from './isRepeated';
import type { Transfer } from './Transfer';

/** Tells the customer what has moved, is on its way, or is set up to repeat. */
export function useTransferToast(product: ProductName) {
  const { show } = useToast();
  return (transfer: Transfer, transferType: TransferType) => {
    const { recurringTransfer } = transfer;
    const repeats = isRepeated(recurringTransfer);
    show({
      // Nothing has started yet of a transfer that is only planned.
      header: getTransferToastHeader(repeats ? undefined : transferType),
      subheader: getTransferCompleteSuccessMessage({
        ...transfer,
        transferFrequency: repeats ? recurringTransfer.frequency : undefined,
      }),
      product,
    });
  };
}

import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import { isRepeated } from '@/domain/transfers/recurringTransfers';
import {
  getTransferCompleteSuccessMessage,
  getTransferToastHeader,
} from '@/domain/transfers/texts/resultTexts';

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

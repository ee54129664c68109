import type { ProductName } from 'vantu-ui/theme/productNames';
import {
  isDebitCardToPocketTransfer,
  type TransferType,
} from '@/domain/transfers/accounts/transferTypes';

/** Who pays for a phone plan by card goes straight to the cards. */
export const getInitialAddMoneyRouteName = (product?: ProductName, transferType?: TransferType) =>
  product === 'Wireless' && isDebitCardToPocketTransfer(transferType)
    ? 'TransferAccountSelectorSheet'
    : 'TransferSpeedSelectorSheet';

import type { LinkedAccount } from '@/domain/banking/endpoints';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';

/** What the customer is about to remove, one of the three, and how that is done. */
export type Removal = {
  accountToRemove?: LinkedAccount;
  walletDeviceToRemove?: TransferAccount;
  deviceToRemove?: FinancialDevice;
  asyncRemoval: () => Promise<unknown>;
  /** Asks the back end anew. */
  isStillListed: () => Promise<boolean>;
  /** Takes it off the lists at hand, without waiting for them to be read again. */
  optimisticUpdate: () => void;
  successMessage: string;
};

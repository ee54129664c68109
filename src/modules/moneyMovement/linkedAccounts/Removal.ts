import type { LinkedAccount } from '@/modules/banking/endpoints/linkedAccountTypes';
import type { TransferAccount } from '@/modules/banking/transferAccounts/TransferAccount';
import type { FinancialDevice } from '@/modules/financialDevices/FinancialDevice';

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

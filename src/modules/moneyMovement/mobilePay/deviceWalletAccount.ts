import { DebitCardTransferAccount } from '@/domain/transfers/accounts/TransferAccount';

/** Stands for whichever card the customer will pick in the phone's wallet: all that limits cards limits it. */
export const deviceWalletAccount = new DebitCardTransferAccount({
  device_id: 'device-wallet',
  device_type: 'DEBIT',
  info: {},
  device_status: { status: 'AVAILABLE' },
});

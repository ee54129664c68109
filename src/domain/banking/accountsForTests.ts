import {
  DebitCardTransferAccount,
  LinkedTransferAccount,
  PocketTransferAccount,
} from '@/domain/transfers/accounts/TransferAccount';
import type { BankingPocket, LinkedAccount, WalletDevice } from './endpoints';

/** The checking pocket, unless told otherwise. */
export const makePocket = (rest: Partial<BankingPocket> = {}): BankingPocket => ({
  pocket_id: 'checking',
  name: 'Checking',
  type: 'Spending',
  is_default: true,
  balance: 100,
  available_balance: 100,
  context_user_relation: 'OWNER',
  members: [],
  active_features: ['transfer_out', 'ach_out'],
  ...rest,
});

export const makeLinkedAccount = (rest: Partial<LinkedAccount> = {}): LinkedAccount => ({
  linked_account_id: 'bank',
  account_name: 'Fairway checking',
  display_name: 'Fairway Bank',
  account_number_last_four: '6612',
  status: 'ACTIVE',
  permissions: ['ODFI_PULL', 'ODFI_PUSH'],
  ...rest,
});

export const makeCard = (
  info: WalletDevice['info'] = {},
  status: WalletDevice['device_status']['status'] = 'AVAILABLE',
): WalletDevice => ({
  device_id: 'card',
  device_type: 'DEBIT',
  info: {
    issuer: 'Fairway Bank',
    last4: '4417',
    display_name: 'Fairway debit',
    network: 'VISA',
    verifier: 'CHECKOUT',
    ...info,
  },
  device_status: { status },
});

export const pocketAccount = (rest?: Partial<BankingPocket>) =>
  new PocketTransferAccount(makePocket(rest));
export const linkedAccount = (rest?: Partial<LinkedAccount>) =>
  new LinkedTransferAccount(makeLinkedAccount(rest));
export const cardAccount = (...args: Parameters<typeof makeCard>) =>
  new DebitCardTransferAccount(makeCard(...args));

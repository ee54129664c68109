import type { BankingPocket, LinkedAccount, WalletDevice } from '@/domain/banking/endpoints';
import {
  getPosLoanFinancialDeviceId,
  getPosLoanFinancialDisplayNameForDebit,
  getPosLoanFinancialNameForBankAccount,
  getPosLoanFinancialNameForDebit,
  type PosLoanFinancialDevice,
} from './posLoanFinancialDevice';

/**
 * Where money comes from or goes to. The flags tell what an account works like; which record it
 * wraps, only its class does.
 */
export type TransferAccount =
  | PocketTransferAccount
  | LinkedTransferAccount
  | DebitCardTransferAccount
  | FinancialDeviceDebitCardTransferAccount
  | FinancialDeviceBankTransferAccount;

export class PocketTransferAccount {
  readonly isPocketAccount = true;
  readonly isLinkedAccount = false;
  readonly isDebitCard = false;
  readonly id: string;
  readonly name: string;
  readonly displayName = undefined;
  readonly availableBalance: number;
  readonly accountNumberLastFour = '';

  constructor(readonly account: BankingPocket) {
    this.id = account.pocket_id;
    this.name = account.name;
    this.availableBalance = account.available_balance;
  }
}

export class LinkedTransferAccount {
  readonly isPocketAccount = false;
  readonly isLinkedAccount = true;
  readonly isDebitCard = false;
  readonly id: string;
  readonly name: string;
  readonly displayName: string;
  /** Dollars; a screen that asked the other bank writes the answer here. */
  availableBalance?: number;
  readonly accountNumberLastFour: string;

  constructor(readonly account: LinkedAccount) {
    this.id = account.linked_account_id;
    this.name = account.account_name;
    this.displayName = account.display_name ?? '';
    this.availableBalance = account.available_balance;
    this.accountNumberLastFour = account.account_number_last_four;
  }
}

export class DebitCardTransferAccount {
  readonly isPocketAccount = false;
  readonly isLinkedAccount = false;
  readonly isDebitCard = true;
  readonly id: string;
  readonly name: string;
  readonly displayName: string;
  readonly availableBalance = undefined;
  readonly accountNumberLastFour: string;

  constructor(readonly account: WalletDevice) {
    const { issuer, display_name, last4 } = account.info;
    this.id = account.device_id;
    this.name = issuer ?? 'Debit';
    this.displayName = display_name ?? '';
    this.accountNumberLastFour = last4 ?? '';
  }
}

/** A card that pays loans. */
export class FinancialDeviceDebitCardTransferAccount {
  readonly isPocketAccount = false;
  readonly isLinkedAccount = false;
  readonly isDebitCard = true;
  readonly id: string;
  readonly name: string;
  readonly displayName: string;
  readonly availableBalance = undefined;
  readonly accountNumberLastFour: string;

  constructor(readonly account: PosLoanFinancialDevice) {
    this.id = getPosLoanFinancialDeviceId(account);
    this.name = getPosLoanFinancialNameForDebit(account);
    this.displayName = getPosLoanFinancialDisplayNameForDebit(account);
    this.accountNumberLastFour = account.last_4 ?? '';
  }
}

/** A bank account that pays loans. */
export class FinancialDeviceBankTransferAccount {
  readonly isPocketAccount = false;
  readonly isLinkedAccount = true;
  readonly isDebitCard = false;
  readonly id: string;
  readonly name: string;
  readonly displayName = undefined;
  readonly availableBalance = undefined;
  readonly accountNumberLastFour: string;

  constructor(readonly account: PosLoanFinancialDevice) {
    this.id = getPosLoanFinancialDeviceId(account);
    this.name = getPosLoanFinancialNameForBankAccount(account);
    this.accountNumberLastFour = account.account_number_last_4 ?? '';
  }
}

export const toFinancialDeviceAccount = (device: PosLoanFinancialDevice) =>
  device.device_type === 'CARD'
    ? new FinancialDeviceDebitCardTransferAccount(device)
    : new FinancialDeviceBankTransferAccount(device);

/** Someone who is paid, listed where accounts are. */
export type TransferDestination = {
  name: string;
  address: { city?: string; state?: string };
};

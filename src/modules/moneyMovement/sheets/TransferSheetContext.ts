import { createContext, useContext } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { RecurringTransferState } from '@/domain/transfers/recurringTransfers';
import type { MobilePaySheet } from '../mobilePay/MobilePaySheet';
import type { SheetPage } from './SheetPage';
import type { LinkedAccountBalances } from './useExecuteLinkedAccountsBalanceInquiry';

/** A screen outside the sheet. */
export type ParentTarget =
  | { name: 'MoveMoney'; params: { screen: string; params?: object } }
  | { name: 'Plaid'; params: { action: 'LINK' } }
  | { name: 'DebitCard'; params: { screen: 'AddDebitCardScreen'; params: object } };

/** What the screen that moves money shares with the pages of its sheet. */
export type TransferSheet = MobilePaySheet & {
  /** "to" takes money out of the customer's pockets, "out" brings it in from outside. */
  direction: 'to' | 'out';
  /** Dollars. */
  transferAmount: number;
  fromAccount?: TransferAccount;
  toAccount?: TransferAccount;
  /** The screen was opened for this destination and no other. */
  isToAccountFixed?: boolean;
  isRecurrent: boolean;
  /** The transfer is being made: nothing may change meanwhile. */
  isTransferRequestLoading: boolean;
  /** Its reply was lost, and the accounts are being looked at. */
  isCheckingTransfer: boolean;
  setFromAccount: (account: TransferAccount) => void;
  setToAccount: (account: TransferAccount) => void;
  parentNavigate: (target: ParentTarget) => void;
  onTransferPress: () => void;
  linkedAccountsWithBalance?: LinkedAccountBalances;
  recurringTransferState: RecurringTransferState;
  setRecurringTransferState: (
    change: (state: RecurringTransferState) => RecurringTransferState,
  ) => void;
  closeBottomSheet: () => void;
  product: ProductName;
  enableExternalLinkedAccountRow: boolean;
};

type SheetContext = TransferSheet & {
  /** Goes on to another page of the sheet. */
  openPage: (page: SheetPage) => void;
  goBack: () => void;
};

export const TransferSheetContext = createContext<SheetContext | undefined>(undefined);

export function useTransferSheet(): SheetContext {
  const sheet = useContext(TransferSheetContext);
  if (!sheet) {
    throw new Error('useTransferSheet must be used within the TransferSheetContext.Provider.');
  }
  return sheet;
}

import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createContext, useContext, useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import type { RecurringTransferState } from '@/domain/transfers/recurringTransfers';
import type { LinkedAccountBalances } from './useExecuteLinkedAccountsBalanceInquiry';

export type SheetPageName =
  /** By card or by bank. */
  | 'TransferSpeedSelectorSheet'
  /** Which card, or which bank. */
  | 'TransferAccountSelectorSheet'
  /** Which of the customer's own pockets. */
  | 'TransferSourceSelectorSheet'
  /** Into which of them, where the money stays with the customer's pockets. */
  | 'TransferDestinationSelectorSheet'
  | 'RecurringTransferDetailsSheet'
  | 'RecurringTransferFrequencySheet'
  | 'RecurringTransferDateSelectorSheet'
  | 'OtherTransferOptionsSheet'
  // Of money that goes into a savings goal
  | 'SavePocketTransferSourceSelectorSheet'
  | 'SavePocketTransferAccountSelectorSheet'
  | 'SavePocketRecurringTransferDetailsSheet'
  | 'SavePocketRecurringTransferFrequencySheet'
  | 'SavePocketRecurringTransferDateSelectorSheet';

/** A page of the sheet, under the name by which it is reported. */
export type SheetPage = {
  name: SheetPageName;
  params: { isRecurrent: boolean; transferType?: TransferType; closeOnSelect?: boolean };
};

/** What a screen that takes money from the phone's wallet shares with the pages of its sheet. */
type MobilePaySheet = {
  /** The screen wants the wallet offered, and it can pay. */
  enableMobilePaymentRow?: boolean;
  isMobilePaySelected?: boolean;
  setIsMobilePaySelected?: (isSelected: boolean) => void;
  /** Opens the wallet, and makes the transfer with what it gives. */
  onTransferWithMobilePayPress?: () => void;
  /** The wallet was closed, or broke off, the last time. */
  wasMobilePayLeft?: boolean;
};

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
  /** The money goes into a savings goal. */
  goal?: {
    /** What it still lacks, in dollars. */
    missing: number;
    /** Why the transfer can't be confirmed as it stands. */
    refusal?: string;
  };
};

type SheetContext = TransferSheet & {
  /** The direction is "to": the money comes from one of the customer's pockets. */
  isMoneyOut: boolean;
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

/** Opens the sheet of a transfer at one of its pages, closes it, or leaves it for another screen. */
export function useTransferSheetHandle() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const sheet = useSheet();
  const [firstPage, setFirstPage] = useState<SheetPageName>('TransferSpeedSelectorSheet');
  return {
    actionSheetRef: sheet.actionSheetRef,
    firstPage,
    openAt(page: SheetPageName) {
      setFirstPage(page);
      sheet.openSheet();
    },
    closeSheet: sheet.closeSheet,
    parentNavigate({ name, params }: ParentTarget) {
      sheet.closeSheet();
      navigation.navigate(name, params);
    },
  };
}

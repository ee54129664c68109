import { createContext, useContext } from 'react';
import type { PaymentThresholds } from './amounts';
import type { PaySheetChoices } from './paySheetSlice';

/** What the pages of the sheet share: what is owed, and what the customer has chosen so far. */
export type PaySheetContextValue = PaySheetChoices & {
  isLoading: boolean;
  /** The card account's own id, to which payments go. */
  accountId?: string;
  thresholds: PaymentThresholds;
  /** There has been a statement. */
  hasCycled: boolean;
  /** A day, such as "2025-09-07". */
  dueDate?: string;
  isPastDue: boolean;
  pastDueDays?: number;
  /** The first day possible means now. */
  paymentDate: string;
  choose: (choices: PaySheetChoices) => void;
  closePaySheet: () => void;
  /** The sheet can't be closed while a payment is being made. */
  setIsPaying: (isPaying: boolean) => void;
  /** Opens a screen for adding accounts; afterwards the sheet opens again with what was chosen. */
  leaveToLink: (screen: string, params?: object) => void;
};

export const PaySheetContext = createContext<PaySheetContextValue | undefined>(undefined);

export function usePaySheet(): PaySheetContextValue {
  const paySheet = useContext(PaySheetContext);
  if (!paySheet) throw new Error('usePaySheet must be used within a PaySheetProvider');
  return paySheet;
}

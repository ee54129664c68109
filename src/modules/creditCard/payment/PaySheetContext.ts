import { createContext, useContext } from 'react';
import type { Reading } from '@/components/paySheet/useFreshReading';
import type { Owed } from './amounts';
import type { PaySheetChoices } from './paySheetSlice';

/** What the pages of the sheet share: what is owed, and what the customer has chosen so far. */
export type PaySheetContextValue = PaySheetChoices & {
  owed: Reading;
  /** The card account's own id, to which payments go. */
  accountId?: string;
  /** Whether the chosen amount can still be paid: it may have been, on another device. */
  isPayable: boolean;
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
  /** Opens a screen for adding accounts; afterwards the sheet opens again with what was chosen. */
  leaveToLink: (screen: string, params?: object) => void;
} & Owed;

export const PaySheetContext = createContext<PaySheetContextValue | undefined>(undefined);

export function usePaySheet(): PaySheetContextValue {
  const paySheet = useContext(PaySheetContext);
  if (!paySheet) throw new Error('usePaySheet must be used within a PaySheetProvider');
  return paySheet;
}

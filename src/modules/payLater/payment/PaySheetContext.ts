import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { createContext, useContext } from 'react';
import type { Reading } from '@/components/paySheet/useFreshReading';
import type {
  PayLaterLoanWithSchedule,
  PayLaterPaymentMethod,
  SettlementOption,
} from '@/domain/payLater/endpoints';
import type { PaymentMethods } from '../methods/PaymentMethodList';

/** What the pages of the sheet share: what is owed, and what the customer has chosen so far. */
export type PaySheetContextValue = {
  /** The customer's account with the lender. */
  accountId: string;
  loanId: string;
  owed: Reading;
  loan?: PayLaterLoanWithSchedule;
  /** The amounts that the lender takes, and the chosen one. */
  amounts: SettlementOption[];
  settlementOption?: SettlementOption;
  /** What was chosen isn't offered anymore. */
  mustChooseAnew: boolean;
  setSettlementOption: (option: SettlementOption) => void;
  methods: PaymentMethods;
  paymentMethod?: PayLaterPaymentMethod;
  setPaymentMethod: (method: PayLaterPaymentMethod) => void;
  closePaySheet: () => void;
  /** Of the screen below the sheet. */
  parentNavigation: Pick<NavigationProp<ParamListBase>, 'navigate' | 'setParams'>;
};

export const PaySheetContext = createContext<PaySheetContextValue | undefined>(undefined);

export function usePaySheet(): PaySheetContextValue {
  const paySheet = useContext(PaySheetContext);
  if (!paySheet) throw new Error('usePaySheet must be used within a PaySheetProvider');
  return paySheet;
}

import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { createContext, useContext } from 'react';
import type { Reading } from '@/components/paySheet/useFreshReading';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { AmountOption } from './amountOptions';
import type { CreditBuilderPaymentControl } from './useExecuteCreditBuilderPayment';

/** What the steps of the sheet share. */
type RepaymentSheet = {
  owed: Reading;
  /** The account that is paid; absent until it is loaded. */
  pocket?: CreditBuilderPocket;
  /** Dollars that other banks have yet to deliver. */
  onItsWay: number;
  /** What pays it: as chosen, else the usual one. */
  account?: TransferAccount;
  isAccountLoading: boolean;
  setPaymentMethod: (account: TransferAccount) => void;
  options: AmountOption[];
  /** Dollars: as chosen, else the first option. Absent where the customer must choose anew. */
  amountToPay?: number;
  /** Something was paid elsewhere since the customer chose. */
  mustChooseAnew: boolean;
  setAmountToPay: (amount: number) => void;
  payment: CreditBuilderPaymentControl;
  /** Of the screen below the sheet. */
  parentNavigation: NavigationProp<ParamListBase>;
};

export const CreditBuilderRepaymentSheetContext = createContext<RepaymentSheet | undefined>(
  undefined,
);

export function useCreditBuilderRepaymentSheetContext(): RepaymentSheet {
  const sheet = useContext(CreditBuilderRepaymentSheetContext);
  if (!sheet) throw new Error('The credit builder is paid within its sheet only');
  return sheet;
}

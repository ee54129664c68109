import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import {
  configureModule,
  openedSheet,
  selectJustLinkedDevice,
} from '@/domain/financialDevices/financialDevicesSlice';
import { useInitialFinancialDevice } from '@/domain/financialDevices/useFinancialDevices';
import { getPaymentThresholds } from './amounts';
import { PaySheetContext, type PaySheetContextValue } from './PaySheetContext';
import { getInitialPaymentDate } from './paymentDays';
import {
  clearSheetState,
  goBackToSheet,
  type PaySheetChoices,
  selectPaySheetState,
} from './paySheetSlice';

interface PaySheetProviderProps
  extends Pick<PaySheetContextValue, 'closePaySheet' | 'setIsPaying'> {
  children: ReactNode;
  /** Of the screen below the sheet. */
  parentNavigation: Pick<NavigationProp<ParamListBase>, 'navigate'>;
}

/** Keeps what the customer chooses as long as the sheet is open. */
export function PaySheetProvider(props: PaySheetProviderProps) {
  const { children, closePaySheet, setIsPaying, parentNavigation } = props;
  const dispatch = useAppDispatch();
  const [choices, choose] = useChoices();
  const { account, ccAccountId, isLoading: isAccountLoading } = useCreditCardAccount();
  const { device, isLoading: isDeviceLoading } = useInitialFinancialDevice();

  const leaveToLink = (screen: string, params?: object) => {
    // The screen below must have lost the focus first, or it would open the sheet at once.
    parentNavigation.navigate('FinancialDevices', {
      screen,
      params: { ...params, openedFromSheet: true },
    });
    dispatch(goBackToSheet(choices));
    closePaySheet();
  };
  return (
    <PaySheetContext
      value={{
        isLoading: isAccountLoading || isDeviceLoading,
        accountId: ccAccountId,
        thresholds: getPaymentThresholds(account),
        hasCycled: account?.statement !== undefined,
        dueDate: account?.statement?.due_date,
        isPastDue: (account?.past_due?.past_due_amount ?? 0) > 0,
        pastDueDays: account?.past_due?.past_due_days,
        ...choices,
        paymentSource: choices.paymentSource ?? device,
        paymentDate: choices.paymentDate ?? getInitialPaymentDate(),
        choose,
        closePaySheet,
        setIsPaying,
        leaveToLink,
      }}
    >
      {children}
    </PaySheetContext>
  );
}

/** Begins with what was chosen before the customer left to add an account, once, and with that account. */
function useChoices() {
  const store = useAppStore();
  const [choices, setChoices] = useState<PaySheetChoices>(() => {
    const { shouldOpenSheet: _, ...kept } = selectPaySheetState(store.getState());
    const added = selectJustLinkedDevice(store.getState());
    return { ...kept, paymentSource: added ?? kept.paymentSource };
  });
  useEffect(() => {
    store.dispatch(clearSheetState());
    store.dispatch(openedSheet());
    store.dispatch(configureModule('CreditCard'));
  }, [store]);
  const choose = (next: PaySheetChoices) => setChoices((last) => ({ ...last, ...next }));
  return [choices, choose] as const;
}

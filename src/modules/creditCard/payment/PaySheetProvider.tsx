/*
 * Holds the state that the pages of the pay sheet share, and joins it with what the server says is
 * owed. The customer's choices live in the component's state while the sheet is open; the store
 * carries them only across a visit to the screens for adding an account. On each render the
 * account, its transactions and the linked accounts are put together with the choices, so whether
 * the amount is payable, the account and the day follow fresh data.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { ANEW, useFreshReading } from '@/components/paySheet/useFreshReading';
import { usePaySheetFrame } from '@/components/paySheet/usePaySheetFrame';
import { useAsTimePasses } from '@/core/hooks/useAsTimePasses';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import {
  useGetCreditCardAccountQuery,
  useGetCreditCardTransactionsQuery,
} from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import {
  configureModule,
  openedSheet,
  selectJustLinkedDevice,
} from '@/domain/financialDevices/financialDevicesSlice';
import { useInitialFinancialDevice } from '@/domain/financialDevices/useFinancialDevices';
import { isStillPayable } from './amounts';
import { getEarlierPayments, getOwed } from './earlierPayments';
import { PaySheetContext } from './PaySheetContext';
import { getInitialPaymentDate } from './paymentDays';
import {
  clearSheetState,
  goBackToSheet,
  type PaySheetChoices,
  selectPaySheetState,
} from './paySheetSlice';

/** Keeps what the customer chooses as long as the sheet is open. */
export function PaySheetProvider({ children }: { children: ReactNode }) {
  const { close: closePaySheet } = usePaySheetFrame();
  // Of the screen below the sheet.
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useAppDispatch();
  const [choices, choose] = useChoices();
  const { account, earlier, sources, suggestedSource, owed } = useOwedOnCard();
  const amounts = getOwed(account, earlier);
  // The bank may close for the day while the sheet is open.
  const firstDay = useAsTimePasses(getInitialPaymentDate);
  // Days as texts sort by date. A chosen "2025-09-05" turns into "2025-09-06" once that is the
  // first day possible, while "2025-09-10" stays.
  const { amountToPay, paymentDate } = choices;

  const leaveToLink = (screen: string, params?: object) => {
    // The screen below must have lost the focus first, or it would open the sheet at once.
    navigation.navigate('FinancialDevices', {
      screen,
      params: { ...params, openedFromSheet: true },
    });
    // Stores the bare choices, without the suggested account or the adjusted day, so that both are
    // worked out afresh on return.
    dispatch(goBackToSheet(choices));
    closePaySheet();
  };
  // The order of the fields matters: paymentSource and paymentDate come after the choices and
  // replace them. The account is the current record with the chosen id, else the one as chosen,
  // else the suggestion.
  return (
    <PaySheetContext
      value={{
        owed,
        accountId: account?.cc_account_id,
        ...amounts,
        isPayable: amountToPay !== undefined && isStillPayable(amountToPay, amounts),
        hasCycled: account?.statement !== undefined,
        dueDate: account?.statement?.due_date,
        isPastDue: (account?.past_due?.past_due_amount ?? 0) > 0,
        pastDueDays: account?.past_due?.past_due_days,
        ...choices,
        paymentSource:
          sources.find(
            ({ financial_device_id: id }) => id === choices.paymentSource?.financial_device_id,
          ) ??
          choices.paymentSource ??
          suggestedSource,
        paymentDate: paymentDate && paymentDate > firstDay ? paymentDate : firstDay,
        choose,
        closePaySheet,
        leaveToLink,
      }}
    >
      {children}
    </PaySheetContext>
  );
}

/** What is owed, what is paid already, and what can pay the rest. */
function useOwedOnCard() {
  const account_id = useCreditCardAccountId() ?? '';
  const query = useGetCreditCardAccountQuery({ account_id }, { ...ANEW, skip: !account_id });
  const account = query.data?.account;
  // Only the account tells whether the transactions may be viewed, so their query waits for it.
  const isActivityShown = account?.user_features?.can_view_cc_transactions === true;
  const activity = useGetCreditCardTransactionsQuery(
    { account_id },
    { ...ANEW, skip: !isActivityShown },
  );
  const { device, devices = [], ...sources } = useInitialFinancialDevice();
  // Transactions that aren't queried are left out of the reading, so that it depends only on what
  // is really asked for.
  return {
    account,
    earlier: getEarlierPayments(activity.data?.transactions),
    sources: devices,
    suggestedSource: device,
    owed: useFreshReading([query, sources, ...(isActivityShown ? [activity] : [])]),
  };
}

/** Begins with what was chosen before the customer left to add an account, once, and with that account. */
function useChoices() {
  const store = useAppStore();
  // Runs in the first render, before the effect below clears the store. An account just added wins
  // over the one chosen before.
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
  // Fields that aren't passed keep their value: a new day leaves the amount alone.
  const choose = (next: PaySheetChoices) => setChoices((last) => ({ ...last, ...next }));
  return [choices, choose] as const;
}

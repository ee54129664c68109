import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import {
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useEffect,
  useEffectEvent,
} from 'react';
import { ANEW, useFreshReading } from '@/components/paySheet/useFreshReading';
import { usePaySheetFrame } from '@/components/paySheet/usePaySheetFrame';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import {
  useGetAutopayFundingSourcesQuery,
  useGetSettlementOptionsQuery,
} from '@/domain/payLater/loanPaymentsApi';
import { useGetLoanByIdQuery } from '@/domain/payLater/payLaterApi';
import {
  clearGoBackToSheet,
  clearSelectedPaymentMethodId,
  selectSelectedPaymentMethodId,
  selectShouldOpenPayLaterPaySheet,
} from '@/domain/payLater/payLaterPaySheetSlice';
import { getPayLaterPaymentMethodId } from '@/domain/payLater/paymentMethods';
import { findChosen, getCentsLeft, type Offer, withoutRepeats } from './amountOptions';
import { PaySheetContext } from './PaySheetContext';

export type PaySheetChoices = { offer?: Offer; methodId?: string };

interface PaySheetProviderProps {
  loanId: string;
  choices: PaySheetChoices;
  choose: Dispatch<SetStateAction<PaySheetChoices>>;
  children: ReactNode;
}

/** Loads what can be paid and with what, for the sheet to choose from. */
export function PaySheetProvider(props: PaySheetProviderProps) {
  const { children, loanId, choices, choose } = props;
  const { close: closePaySheet } = usePaySheetFrame();
  // Of the screen below the sheet.
  const parentNavigation = useNavigation<NavigationProp<ParamListBase>>();
  const { offer, methodId } = choices;
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const key = { accountId, loanId };
  const loan = useGetLoanByIdQuery(key, { ...ANEW, skip: !accountId });
  const options = useGetSettlementOptionsQuery(key, { ...ANEW, skip: !accountId });
  const sources = useGetAutopayFundingSourcesQuery(key, { ...ANEW, skip: !accountId });
  const owed = useFreshReading([loan, options]);
  const amounts = withoutRepeats(options.currentData ?? []);
  const centsLeft = loan.currentData ? getCentsLeft(loan.currentData) : 0;
  const settlementOption = findChosen(amounts, centsLeft, offer);
  useBeginning(choose);
  const isKnown = !owed.isLoading && !owed.hasFailed;
  useKeepOffered(choose, isKnown && settlementOption && { ...settlementOption, centsLeft });

  const { currentData: methods = [] } = sources;
  // A method that was just added may take a moment to be listed. Until then no other takes its place.
  const paymentMethod = methodId
    ? methods.find((method) => getPayLaterPaymentMethodId(method) === methodId)
    : methods[0];
  return (
    <PaySheetContext
      value={{
        ...key,
        closePaySheet,
        parentNavigation,
        owed,
        loan: loan.currentData,
        amounts,
        settlementOption,
        mustChooseAnew: amounts.length > 0 && !settlementOption,
        setSettlementOption: (option) =>
          choose((others) => ({ ...others, offer: { ...option, centsLeft } })),
        methods: {
          list: methods,
          isLoading: sources.isFetching && !paymentMethod,
          hasFailed: sources.isError,
        },
        paymentMethod,
        setPaymentMethod: (method) =>
          choose((others) => ({ ...others, methodId: getPayLaterPaymentMethodId(method) })),
      }}
    >
      {children}
    </PaySheetContext>
  );
}

/** Once an amount was offered, it counts as chosen: what the lender offers may change under the customer's finger. */
function useKeepOffered(choose: PaySheetProviderProps['choose'], offer: Offer | false | undefined) {
  const keep = useEffectEvent(() => offer && choose((others) => ({ offer, ...others })));
  const isOffered = Boolean(offer);
  useEffect(() => {
    if (isOffered) keep();
  }, [isOffered]);
}

/** Whoever has left the sheet to add something to pay with goes on with that; anyone else chooses an amount anew. */
function useBeginning(choose: PaySheetProviderProps['choose']) {
  const store = useAppStore();
  useEffect(() => {
    const isBack = selectShouldOpenPayLaterPaySheet(store.getState());
    if (!isBack) choose(({ offer: _, ...others }) => others);
    store.dispatch(clearGoBackToSheet());
    const methodId = selectSelectedPaymentMethodId(store.getState());
    if (!methodId) return;
    choose((others) => ({ ...others, methodId }));
    store.dispatch(clearSelectedPaymentMethodId());
  }, [store, choose]);
}

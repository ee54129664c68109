/*
 * Shows a one-page sheet that moves money from the default spend pocket to the credit line.
 * useOwedOnCreditLine supplies the balance, the minimum and both accounts; CreditLinePayment
 * builds the preset amounts from them, and useKeptChoice holds the chosen one. That amount goes
 * both into the transfer and into the rules that may refuse it. Pressing the button hands the
 * transfer to pay, together with a check that reads the pockets again and sets their balance
 * against the one on the page. After success, finish shows a toast and closes the sheet.
 */
import type { RefObject } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { AmountPage } from '@/components/paySheet/AmountPage';
import { PaySheet } from '@/components/paySheet/PaySheet';
import { PaySheetPages, type PaySheetPageTable } from '@/components/paySheet/PaySheetPages';
import { PaySheetTitle } from '@/components/paySheet/PaySheetTitle';
import { ANEW, useFreshReading } from '@/components/paySheet/useFreshReading';
import { useKeptChoice } from '@/components/paySheet/useKeptChoice';
import { usePaySheetFrame } from '@/components/paySheet/usePaySheetFrame';
import { readNow } from '@/core/api/baseQuery/commands';
import { toCurrencyFormat } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppStore } from '@/core/store/createStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingPocketsApi, useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { requireLeft } from '@/domain/transfers/execution/requireOwed';
import { toPayment } from '@/domain/transfers/execution/transferPayment';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { useActivityAhead } from '@/domain/transfers/execution/useTransferQueries';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import { getCreditLineDuePaymentInfo } from './getCreditLineDuePaymentInfo';
import { findCreditLine, useCreditLine } from './useCreditLine';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'CreditLinePayment', teamTag: 'MONEY' });

/** Pays the credit line back from checking. */
export const CreditLinePaySheet = (props: { actionSheetRef: RefObject<SheetHandle | null> }) => (
  <PaySheet {...props} title={templateTs1('creditLinePayTitle')} analytics={['CreditLinePaySheet']}>
    <PaySheetPages pages={PAGES} />
  </PaySheet>
);

/** All in dollars. */
type Choice = { key: 'minimum' | 'all' | 'custom'; value: number };

function CreditLinePayment() {
  const store = useAppStore();
  const { close } = usePaySheetFrame();
  const toast = useToast();
  const { owed, creditLine, checking, minimum, balance } = useOwedOnCreditLine();
  const { pay, isBusy, isMade } = usePaymentUnderWay({
    words: { name: 'paymentName' },
    logger,
    failure: 'Failed to pay the credit line',
  });
  // The minimum is offered only if it is above 0 and below the balance, so the same sum never
  // appears twice. With 100 owed and 25 due there are two options; with 20 owed and 25 due the
  // minimum is capped at 20, and only 'all' remains. With nothing owed the list is empty.
  const options: Choice[] = [
    { key: 'minimum', value: minimum } as const,
    { key: 'all', value: balance } as const,
  ].filter(({ key, value }) => value > 0 && (key === 'all' || value < balance));
  const { choice, mustChooseAnew, choose } = useKeptChoice<Choice>({
    first: options[0],
    left: balance,
    owed,
    // A preset must match in value as well as key: if the minimum moves from 25 to 30, a choice of
    // 25 is no longer on offer. A custom amount has no option to match, so it counts as offered
    // here.
    isOffered: ({ key, value }) =>
      key === 'custom' || options.some((option) => option.key === key && option.value === value),
    isPaying: isBusy || isMade,
  });
  // No choice means an amount of 0, which disables the button and gives it its neutral text.
  const { key, value: amount = 0 } = choice ?? {};
  // The balance also drops to 0 through this sheet's own payment. Leaving out the busy and made
  // states keeps the page from saying there is nothing to pay while that payment is finishing.
  const isAllPaid = balance <= 0 && !isBusy && !isMade;

  // Stays empty until both accounts are known, and the button is disabled for as long.
  const transfer = creditLine &&
    checking && {
      fromAccount: checking,
      toAccount: creditLine,
      amount,
      recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
      // Holds on to the balance of this render, the one the customer saw when pressing the button.
      check: () => requireUnchanged(store, balance),
    };
  const rules = useTransferRules({
    fromAccount: checking,
    toAccount: creditLine,
    transferAmount: amount,
    recurringTransferState: DEFAULT_RECURRING_TRANSFER_STATE,
  });
  useActivityAhead(checking);
  const inDoubt = usePaymentInDoubt({ to: 'accounts', isBusy });

  // The toast names the amount from the render in which payment started, even if the choice has
  // changed since.
  const finish = () => {
    const header = templateTs1('creditLinePaidToast', { amount: toCurrencyFormat(amount) });
    toast.show({ header, product: 'Cash' });
    close();
  };
  // The reason for a refusal is shown only for an amount above 0, so the customer isn't told off
  // before choosing. The hint to choose anew gives way once everything is paid.
  return (
    <AmountPage
      product="Cash"
      title={templateTs1('creditLinePayTitle')}
      owed={owed}
      options={options.map((option) => ({
        ...option,
        label: toCurrencyFormat(option.value),
        secondaryLabel: templateTs1(
          option.key === 'all' ? 'creditLinePayAll' : 'creditLineMinimumLabel',
        ),
        selected: option.key === key,
      }))}
      onChoose={({ key, value }) => choose({ key, value })}
      custom={
        isAllPaid
          ? undefined
          : {
              isChosen: key === 'custom',
              amount: key === 'custom' ? amount : undefined,
              // Paying exactly the balance is allowed: with 80 owed, 80 passes and 80.01 is
              // refused.
              getRefusal: (value) =>
                value > balance
                  ? templateTs1('creditLinePayAbove', { amount: toCurrencyFormat(balance) })
                  : undefined,
              onSubmit: (value) => choose({ key: 'custom', value }),
            }
      }
      notes={[
        isAllPaid ? templateTs1('creditLinePayNothing') : undefined,
        mustChooseAnew && !isAllPaid ? templateTs1('transferOwedChangedText') : undefined,
        amount > 0 && !rules.allow && rules.display ? rules.reason : undefined,
        inDoubt,
      ]}
      payer={{
        text: templateTs1('creditLinePayFrom', { name: checking?.name }),
        detail: checking && toCurrencyFormat(checking.availableBalance),
      }}
      button={{
        text:
          amount > 0
            ? templateTs1('creditLinePayButton', { amount: toCurrencyFormat(amount) })
            : templateTs1('creditLinePayButtonNone'),
        disabled: !transfer || !rules.allow || amount <= 0 || isMade,
        isBusy,
        // The guard repeats the disabled condition, since transfer may be undefined as far as its
        // type goes.
        onPress: () => transfer && pay(toPayment(store.dispatch, transfer), finish),
        analytics: ['CreditLinePay', { Amount: key }],
      }}
      testID="credit-line-pay-sheet"
    />
  );
}

/** What was paid meanwhile would leave less. */
function requireUnchanged(store: AppStore, balance: number) {
  // Runs when the payment is checked, not during render, so the user id comes straight from the
  // store and not from a hook.
  const userId = selectUserId(store.getState());
  const { getBankingPockets } = bankingPocketsApi.endpoints;
  const reading = readNow(store, getBankingPockets, { userId });
  // A credit line that is no longer among the pockets counts as 0 owed.
  return requireLeft(
    reading.then((pockets) => findCreditLine(pockets)?.balance ?? 0),
    balance,
  );
}

/** What is owed and due, and what checking holds. */
function useOwedOnCreditLine() {
  const userId = useAppSelector(selectUserId);
  const owed = useFreshReading([useGetBankingPocketsQuery({ userId }, ANEW)]);
  const creditLine = useCreditLine();
  const checking = useAppSelector(selectDefaultSpendPocket(userId));
  // Customers without a credit line get a balance of 0, and so no options to choose from.
  const balance = creditLine?.balance ?? 0;
  return {
    owed,
    balance,
    minimum: Math.min(getCreditLineDuePaymentInfo(creditLine).minimumPaymentDue, balance),
    creditLine: creditLine && new PocketTransferAccount(creditLine),
    checking: checking && new PocketTransferAccount(checking),
  };
}

/**
 * CreditLinePaySheet above reads this table only when it renders, by which time the constant is
 * set. The title is a function, so its text is looked up on rendering and not when the module
 * loads.
 */
const PAGES: PaySheetPageTable<{ Amount: undefined }> = {
  Amount: {
    component: CreditLinePayment,
    options: { headerTitle: () => <PaySheetTitle title={templateTs1('creditLinePayTitle')} /> },
  },
};

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { useKeptChoice } from '@/components/paySheet/useKeptChoice';
import { toCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useCashAdvanceAccount } from '@/domain/cashAdvance/useCashAdvanceAccount';
import { selectOwnedPocketTransferCheckingAndSavingAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { getCashAdvancePaymentAmount, runCashAdvancePaymentAmountRules } from '../amountRules';
import { useMoveAdvance } from '../move/useMoveAdvance';
import type { CashAdvanceRoutes } from '../routes';

/** How much is paid back, and out of which pocket. */
export function usePayment(params: CashAdvanceRoutes['CashAdvancePaymentScreen']) {
  const navigation = useNavigation();
  const typed = useKeypadAmount();
  const { pockets, pocket, setPocketId, hasFailed } = useSourcePockets();
  const sourceSheet = useSheet();
  const { isMoving, move } = useMoveAdvance({
    idempotencyKey: params.idempotencyKey,
    leave: navigation.goBack,
  });
  const inDoubt = usePaymentInDoubt({ to: 'cash advance', isBusy: isMoving });
  const account = useCashAdvanceAccount();
  // What is owed may have changed since the screen was opened.
  const owed = account.isKnown ? account.cashAdvanceUnpaidBalance : params.cashAdvanceUnpaidBalance;
  const { mustChooseAnew, choose } = useKeptChoice<string>({ left: owed, isPaying: isMoving });
  const keypad = {
    ...typed,
    setDisplayedAmount(amount: string) {
      typed.setDisplayedAmount(amount);
      choose(amount);
    },
  };

  const { amount } = keypad;
  const rules = runCashAdvancePaymentAmountRules({
    paymentAmount: amount,
    sourceAccount: pocket,
    maxAmountAllowed: owed,
  });

  function pay() {
    if (!pocket) return;
    void move(
      { kind: 'repayment', accountId: params.cashAdvanceAccountId, pocket, amount, owed },
      templateTs1('cashAdvanceRepaidText', { amount: toCurrencyFormat(amount) }),
    );
  }

  const owedText = { amount: toCurrencyFormat(owed) };
  const changed = mustChooseAnew
    ? templateTs1('cashAdvancePaymentOwedChangedText', owedText)
    : undefined;
  return {
    keypad,
    pockets,
    pocket,
    choosePocket: ({ id }: { id: string }) => setPocketId(id),
    sourceSheet,
    refusal: amount > 0 && pocket ? (rules.allow ? changed : rules.reason) : undefined,
    hint: inDoubt ?? templateTs1('cashAdvancePaymentOwedText', owedText),
    /** The most that can be paid. */
    proposal: getCashAdvancePaymentAmount(owed, pocket?.availableBalance ?? 0),
    canPay: amount > 0 && rules.allow && !mustChooseAnew,
    isMoving,
    hasFailed,
    pay,
  };
}

/** The customer's own accounts; the checking account pays unless another one is chosen. */
function useSourcePockets() {
  const userId = useAppSelector(selectUserId);
  const { isError } = useGetBankingPocketsQuery({ userId });
  const pockets = useAppSelector(selectOwnedPocketTransferCheckingAndSavingAccounts(userId));
  const [pocketId, setPocketId] = useState<string>();
  return {
    pockets,
    pocket: pockets.find(({ id }) => id === pocketId) ?? pockets[0],
    setPocketId,
    hasFailed: isError && pockets.length === 0,
  };
}

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { AmountPage } from '@/components/paySheet/AmountPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import { getAccountHint } from '@/domain/transfers/texts/accountTexts';
import { getPocketAccountName } from '@/domain/transfers/texts/pocketAccountName';
import { explainRefusal } from '@/domain/transfers/texts/resultTexts';
import { getAmountRefusal } from './amountOptions';
import { useCreditBuilderRepaymentSheetContext } from './RepaymentSheetContext';
import type { RepaymentSheetNavigation } from './routes';
import './strings';

/** How much to pay and from where, ready to be paid at once. */
export function CreditBuilderRepaymentChooseAmount() {
  const navigation = useNavigation<RepaymentSheetNavigation>();
  const sheet = useCreditBuilderRepaymentSheetContext();
  const { owed, pocket, onItsWay, account, options, amountToPay, setAmountToPay } = sheet;
  const { pay, isBusy } = sheet.payment;
  // It closes with the payment, whose own news is no reason to choose anew.
  const [isSent, setIsSent] = useState(false);
  const rules = useTransferRules({
    fromAccount: account,
    toAccount: pocket && new PocketTransferAccount(pocket),
    transferAmount: amountToPay ?? 0,
    recurringTransferState: DEFAULT_RECURRING_TRANSFER_STATE,
  });
  const inDoubt = usePaymentInDoubt({ to: 'accounts', isBusy });
  // It may have been paid on another device meanwhile.
  const refusal = pocket && amountToPay ? getAmountRefusal(pocket, amountToPay) : undefined;
  const isAllPaid = pocket?.credit_builder_payment_summary?.payments_remaining === 0;
  const isCustom =
    amountToPay !== undefined &&
    options.length > 0 &&
    !options.some(({ value }) => value === amountToPay);
  return (
    <AmountPage
      product="CreditBuilder"
      title={templateTs1('creditBuilderPaymentSheetTitle')}
      owed={owed}
      options={options.map((option) => ({ ...option, selected: option.value === amountToPay }))}
      onChoose={({ value }) => setAmountToPay(value)}
      custom={
        pocket && options.length > 0
          ? {
              isChosen: isCustom,
              amount: isCustom ? amountToPay : undefined,
              getRefusal: (amount) => getAmountRefusal(pocket, amount),
              onSubmit: setAmountToPay,
            }
          : undefined
      }
      notes={[
        options.length === 0
          ? templateTs1(isAllPaid ? 'creditBuilderPayNothing' : 'creditBuilderPayNothingNow')
          : undefined,
        onItsWay > 0
          ? templateTs1('creditBuilderPayOnItsWay', { amount: toCurrencyFormat(onItsWay) })
          : undefined,
        inDoubt,
        sheet.mustChooseAnew && !isSent ? templateTs1('transferOwedChangedText') : undefined,
        isBusy || options.length === 0 ? undefined : refusal,
        amountToPay && !rules.allow && rules.display ? explainRefusal(rules, account) : undefined,
      ]}
      payer={{
        text: account
          ? templateTs1('creditBuilderPayFrom', { name: getPocketAccountName(account) })
          : templateTs1('creditBuilderPayChooseAccount'),
        detail: account && getAccountHint(account),
        isLoading: sheet.isAccountLoading,
        onPress: () => navigation.navigate('CreditBuilderRepaymentSelectPaymentMethod'),
      }}
      button={{
        text: amountToPay
          ? templateTs1('creditBuilderPaySubmit', { amount: toCurrencyFormat(amountToPay) })
          : templateTs1('creditBuilderPaySubmitNone'),
        disabled: !account || !amountToPay || refusal !== undefined || !rules.allow,
        isBusy,
        onPress() {
          if (!account || !amountToPay) return;
          setIsSent(true);
          pay({ account, amount: amountToPay });
        },
        analytics: ['CreditBuilderRepaymentPay'],
      }}
      testID="credit-builder-repayment-amount"
    />
  );
}

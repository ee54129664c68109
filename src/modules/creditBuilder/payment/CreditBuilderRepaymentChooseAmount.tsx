import { useNavigation } from '@react-navigation/native';
import { AmountPage } from '@/components/paySheet/AmountPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { getAccountDescription } from '@/domain/transfers/texts/accountTexts';
import { getPocketAccountName } from '@/domain/transfers/texts/pocketAccountName';
import { getAmountRefusal } from './amountOptions';
import { useCreditBuilderRepaymentSheetContext } from './RepaymentSheetContext';
import type { RepaymentSheetNavigation } from './routes';
import { useExecuteCreditBuilderPayment } from './useExecuteCreditBuilderPayment';
import './strings';

/** How much to pay and from where, ready to be paid at once. */
export function CreditBuilderRepaymentChooseAmount() {
  const navigation = useNavigation<RepaymentSheetNavigation>();
  const sheet = useCreditBuilderRepaymentSheetContext();
  const { owed, pocket, onItsWay, account, options, amountToPay, setAmountToPay } = sheet;
  const { pay, canPay, isBusy, refusal } = useExecuteCreditBuilderPayment();
  const inDoubt = usePaymentInDoubt({ to: 'accounts', isBusy });
  const isCustom = options.length > 0 && !options.some(({ value }) => value === amountToPay);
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
        options.length === 0 ? templateTs1('creditBuilderPayNothing') : undefined,
        onItsWay > 0
          ? templateTs1('creditBuilderPayOnItsWay', { amount: toCurrencyFormat(onItsWay) })
          : undefined,
        inDoubt,
        refusal,
      ]}
      payer={{
        text: account
          ? templateTs1('creditBuilderPayFrom', { name: getPocketAccountName(account) })
          : templateTs1('creditBuilderPayChooseAccount'),
        detail: account && getAccountDescription({ baseAccount: account }),
        isLoading: sheet.isAccountLoading,
        onPress: () => navigation.navigate('CreditBuilderRepaymentSelectPaymentMethod'),
      }}
      button={{
        text: amountToPay
          ? templateTs1('creditBuilderPaySubmit', { amount: toCurrencyFormat(amountToPay) })
          : templateTs1('creditBuilderPaySubmitNone'),
        disabled: !canPay,
        isBusy,
        onPress: pay,
        analytics: ['CreditBuilderRepaymentPay'],
      }}
      testID="credit-builder-repayment-amount"
    />
  );
}

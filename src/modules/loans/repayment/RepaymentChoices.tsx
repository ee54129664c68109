import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PaymentAccountCell } from '@/components/paymentAccounts/PaymentAccountCell';
import { PaymentAccountSheet } from '@/components/paymentAccounts/PaymentAccountSheet';
import { toCurrencyFormat } from '@/core/format/currency';
import { AmountTextInput } from '@/core/forms/inputs/AmountTextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { LoanPaymentCell } from './LoanPaymentCell';
import type { LoanRepayment } from './useLoanRepayment';
import './strings';

type RepaymentChoicesProps = { repayment: LoanRepayment; isPaying: boolean };

/** What a payment pays, and from where. */
export function RepaymentChoices({ repayment, isPaying }: RepaymentChoicesProps) {
  const { list, account, onItsWay, owed, mustChooseAnew, chooseAccount } = repayment;
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const inDoubt = usePaymentInDoubt({ to: 'accounts', isBusy: isPaying });
  return (
    <>
      {owed.isLoading && !isPaying ? (
        <Card variant="flat" testID="loan-payment-amounts-loading">
          {['first', 'second', 'third'].map((key) => (
            <SmallCell key={key} skeleton borderBottom />
          ))}
        </Card>
      ) : (
        <AmountChoice {...repayment} />
      )}
      {mustChooseAnew ? <Notice>{templateTs1('transferOwedChangedText')}</Notice> : null}
      {onItsWay > 0 ? (
        <Notice>
          {templateTs1('loanRepaymentOnItsWay', { amount: toCurrencyFormat(onItsWay) })}
        </Notice>
      ) : null}
      {inDoubt ? <Notice>{inDoubt}</Notice> : null}
      <SectionTitle size="small" title={templateTs1('payFromTitle')} testID="loan-pay-from" />
      <Card variant="flat">
        <PaymentAccountCell
          transferAccount={account}
          isLoading={list.isLoading}
          onPress={openSheet}
          product="Loans"
          testID="loan-payment-account"
        />
      </Card>
      <PaymentAccountSheet
        sheetRef={actionSheetRef}
        list={list}
        selectedId={account?.id}
        product="Loans"
        onSelect={({ id }) => {
          chooseAccount(id);
          closeSheet();
        }}
      />
    </>
  );
}

const Notice = ({ children }: { children: string }) => (
  <Text
    variant="title-xs-regular"
    color="contentSecondary"
    marginHorizontal="s"
    marginVertical="xs"
    accessibilityLiveRegion="polite"
  >
    {children}
  </Text>
);

function AmountChoice(repayment: LoanRepayment) {
  const { options, selectedKey, choose, otherAmount, setOtherAmount, refusal } = repayment;
  const isOther = selectedKey === 'other';
  return (
    <>
      <Card variant="flat">
        {options.map(({ key, description, detail, amount }, index) => (
          <LoanPaymentCell
            key={key}
            description={description}
            detail={detail}
            amount={amount}
            isCustomAmountEntry={key === 'other'}
            isSelected={key === selectedKey}
            borderBottom={index < options.length - 1}
            onPress={() => choose({ key, amount })}
            analytics={['LoanPaymentAmount', { amount: key }]}
            testID={`loan-payment-${key}`}
          />
        ))}
      </Card>
      {isOther ? (
        <Box marginTop="m">
          <AmountTextInput
            label={templateTs1('loanRepaymentAmountLabel')}
            value={otherAmount}
            onChangeText={setOtherAmount}
            isError={refusal !== undefined}
            tooltip={refusal}
            product="Loans"
            testID="loan-payment-other-amount"
          />
        </Box>
      ) : refusal ? (
        <Text
          variant="title-xs-regular"
          color="accentE"
          marginHorizontal="s"
          marginVertical="xs"
          accessibilityLiveRegion="polite"
          testID="loan-payment-refusal"
        >
          {refusal}
        </Text>
      ) : null}
    </>
  );
}

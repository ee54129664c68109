import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { LoadedSettings } from '../LoadedSettings';
import { getCreditLineDuePaymentInfo } from './getCreditLineDuePaymentInfo';
import { useCreditLine } from './useCreditLine';
import { usePayCreditLine } from './usePayCreditLine';
import '../strings';

/** What the customer has borrowed, what is due, and the way to pay it back. */
export function CreditLineBalanceScreen() {
  const creditLine = useCreditLine();
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID="credit-line">
      <LoadedSettings testID="credit-line">
        {creditLine ? (
          <CreditLineBalance creditLine={creditLine} />
        ) : (
          <Text variant="body-m-regular" color="contentSecondary" margin="s">
            {templateTs1('creditLineMissingText')}
          </Text>
        )}
      </LoadedSettings>
    </ScrollLayout>
  );
}

function CreditLineBalance({ creditLine }: { creditLine: BankingPocket }) {
  const { minimumPaymentDue, dueDate } = getCreditLineDuePaymentInfo(creditLine);
  const payment = usePayCreditLine(creditLine);
  const { balance: owed, available_balance: available } = creditLine;
  const minimum = Math.min(minimumPaymentDue, owed);
  return (
    <>
      <Box alignItems="center" gap="xs" paddingVertical="l">
        <Text variant="body-m-regular" color="contentSecondary">
          {templateTs1('creditLineOwedLabel')}
        </Text>
        <Text variant="title-3x-bold" testID="credit-line-owed">
          {toCurrencyFormat(owed)}
        </Text>
      </Box>
      <Card>
        {minimum > 0 ? (
          <SmallCell
            leftColumnPrimaryLabel={templateTs1('creditLineMinimumLabel')}
            leftColumnSecondaryLabel={dueText(creditLine, dueDate)}
            rightColumnPrimaryLabel={toCurrencyFormat(minimum)}
            chevron={false}
            borderBottom
            testID="credit-line-minimum"
          />
        ) : null}
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('creditLineAvailableLabel')}
          rightColumnPrimaryLabel={toCurrencyFormat(available)}
          chevron={false}
          testID="credit-line-available"
        />
      </Card>
      {payment.inDoubt ? (
        <Text variant="body-s-regular" color="contentSecondary" margin="s">
          {payment.inDoubt}
        </Text>
      ) : null}
      <Box gap="s" marginTop="l">
        {minimum > 0 && minimum < owed ? (
          <PayButton kind="minimum" amount={minimum} onPress={payment.choose} />
        ) : null}
        {owed > 0 ? <PayButton kind="all" amount={owed} onPress={payment.choose} /> : null}
      </Box>
      <ConfirmPayment {...payment} />
    </>
  );
}

function dueText({ payment_summary }: BankingPocket, dueDate?: string) {
  if (!dueDate) return undefined;
  const date = toDateFormatInLocalTimezone(dueDate, 'lt_month_sn_day');
  const isLate = payment_summary?.due_status === 'OVERDUE';
  return isLate
    ? { text: templateTs1('creditLineOverdueText', { date }), color: 'accentE' as const }
    : templateTs1('creditLineDueText', { date });
}

interface PayButtonProps {
  kind: 'minimum' | 'all';
  amount: number;
  onPress: (amount: number) => void;
}

const PayButton = ({ kind, amount, onPress }: PayButtonProps) => (
  <Button
    variant={kind === 'minimum' ? 'primary' : 'secondary'}
    color="productCash"
    onPress={() => onPress(amount)}
    analytics={['CreditLinePay', { Amount: kind }]}
    testID={`credit-line-pay-${kind}`}
  >
    {templateTs1(kind === 'minimum' ? 'creditLinePayMinimumButton' : 'creditLinePayAllButton', {
      amount: toCurrencyFormat(amount),
    })}
  </Button>
);

function ConfirmPayment(payment: ReturnType<typeof usePayCreditLine>) {
  const { amount, isConfirming, checking, refusal, pay, cancel } = payment;
  return (
    <ConfirmDialogModal
      isVisible={isConfirming}
      header={templateTs1('creditLineConfirmHeader', { amount: toCurrencyFormat(amount) })}
      primaryBody={
        refusal ||
        templateTs1('creditLineConfirmBody', {
          name: checking?.name,
          amount: toCurrencyFormat(checking?.available_balance ?? 0),
        })
      }
      product="Cash"
      confirmButtonText={templateTs1('pay')}
      confirmButtonDisabled={refusal !== undefined}
      confirmButtonAnalytics={['CreditLineConfirmPayment']}
      onConfirmPress={pay}
      onCancelPress={cancel}
      testID="credit-line-confirm"
    />
  );
}

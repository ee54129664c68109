/*
 * Shows the balance owed on the credit line, the minimum due, the credit still available and a
 * button that opens the payment sheet. The screen takes the line from the store and leaves it to
 * LoadedSettings to wait for the pockets. CreditLineBalance then works out the figures from that
 * one pocket, and dueText words the deadline.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { LoadedSettings } from '../LoadedSettings';
import { CreditLinePaySheet } from './CreditLinePaySheet';
import { getCreditLineDuePaymentInfo } from './getCreditLineDuePaymentInfo';
import { useCreditLine } from './useCreditLine';
import '../strings';

/** What the customer has borrowed, what is due, and the way to pay it back. */
export function CreditLineBalanceScreen() {
  const creditLine = useCreditLine();
  // Both outcomes sit inside LoadedSettings, because a missing line means something only after the
  // pockets have been read; before that it would look the same as a customer without one.
  return (
    <ScrollLayout testID="credit-line">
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
  const { actionSheetRef, openSheet } = useSheet();
  // For a borrowing pocket the balance is the debt, not money held; what can still be drawn is in
  // available_balance.
  const { balance: owed, available_balance: available } = creditLine;
  // The minimum never exceeds the debt: with 25 due but only 10 owed, 10 is shown. With nothing
  // owed it is 0 and the row is left out.
  const minimum = Math.min(minimumPaymentDue, owed);
  // The sheet is rendered outside the check on what is owed. Paying everything brings the debt to
  // 0 and removes the button, and the sheet must not vanish along with it while it is still
  // finishing.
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
      {owed > 0 ? (
        <Box marginTop="l">
          <Button
            color="productCash"
            onPress={openSheet}
            analytics={['CreditLineMakePayment']}
            testID="credit-line-pay"
          >
            {templateTs1('creditLinePayTitle')}
          </Button>
        </Box>
      ) : null}
      <CreditLinePaySheet actionSheetRef={actionSheetRef} />
    </>
  );
}

function dueText({ payment_summary }: BankingPocket, dueDate?: string) {
  // Without a date there is no second label, though the minimum itself is still shown.
  if (!dueDate) return undefined;
  const date = toDateFormatInLocalTimezone(dueDate, 'lt_month_sn_day');
  const isLate = payment_summary?.due_status === 'OVERDUE';
  // Only a late payment needs its own colour and so returns an object; the ordinary case is plain
  // text.
  return isLate
    ? { text: templateTs1('creditLineOverdueText', { date }), color: 'accentE' as const }
    : templateTs1('creditLineDueText', { date });
}

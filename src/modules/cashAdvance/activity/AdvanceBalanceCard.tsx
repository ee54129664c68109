import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashAdvanceAccountView } from '@/domain/cashAdvance/useCashAdvanceAccount';
import '../strings';

interface AdvanceBalanceCardProps {
  account: CashAdvanceAccountView;
  onRepay: () => void;
}

/** What the customer owes, as a balance below zero, and until when. */
export function AdvanceBalanceCard({ account, onRepay }: AdvanceBalanceCardProps) {
  const isOwed = account.isCashAdvanceWithdrawnAndNeedsPayment;
  const { cashAdvanceDueDate: dueDate, isCashAdvanceLate: isLate } = account;
  const dueText =
    dueDate &&
    templateTs1(isLate ? 'cashAdvanceActivityLateText' : 'cashAdvanceActivityDueText', {
      date: formatDateHideCurrentYearInLocalTimezone(dueDate),
    });
  return (
    <Card testID="cash-advance-balance">
      <Header
        skeleton={!account.isKnown}
        eyebrow={templateTs1('cashAdvanceActivityAdvanceBalance')}
        title={safeToCurrencyFormat({ value: -account.cashAdvanceUnpaidBalance })}
        subheader={isOwed ? dueText : undefined}
        rightNode={
          <CircleWell color="productCashPrimary">
            <VANTUIcon name="ProductCashAdvance" size="l" color="productCashExtraDark" />
          </CircleWell>
        }
        testID="cash-advance-balance-header"
      />
      {isOwed ? (
        <>
          <Divider />
          <Box paddingVertical="m">
            <Button
              color="productCash"
              onPress={onRepay}
              analytics={['CashAdvanceActivityRepayButton']}
              testID="cash-advance-repay"
            >
              {templateTs1('cashAdvanceActivityRepayButton')}
            </Button>
          </Box>
        </>
      ) : null}
    </Card>
  );
}

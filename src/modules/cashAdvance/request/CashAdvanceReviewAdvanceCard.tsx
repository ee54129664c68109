import { Divider } from 'vantu-ui/atoms/Divider';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { RowList } from 'vantu-ui/molecules/Row';
import { toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AdvanceTerms } from './useReviewAdvance';
import '../strings';

/** What the customer gets, what it costs, and by when all of it is paid back. */
export const CashAdvanceReviewAdvanceCard = ({ terms }: { terms: AdvanceTerms }) => (
  <Card marginTop="m" testID="cash-advance-review-card">
    <Header
      eyebrow={templateTs1('cashAdvanceReviewTotalLabel')}
      title={terms.total}
      subheader={
        terms.dueDate && templateTs1('cashAdvanceActivityDueText', { date: terms.dueDate })
      }
    />
    <Divider marginVertical="xs" />
    <RowList
      data={[
        { label: templateTs1('cashAdvanceReviewGetLabel'), value: terms.amount },
        {
          label: templateTs1('cashAdvanceReviewFeeLabel', {
            percentage: toFormatValuePattern(terms.feePercentage),
          }),
          value: terms.fee,
        },
        {
          label: templateTs1('cashAdvanceReviewBalanceLabel', { name: terms.pocketName }),
          value: terms.balanceAfter,
          skeleton: terms.balanceAfter === undefined,
        },
      ]}
    />
  </Card>
);

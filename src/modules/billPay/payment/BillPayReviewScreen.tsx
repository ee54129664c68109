import type { StaticScreenProps } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { QuestionPage } from '@/components/QuestionPage';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Biller } from '@/domain/billPay/endpoints';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { describeBillerAccount } from '../describeBillerAccount';
import type { Bill, BillPayRoutes } from '../routes';
import { getArrivalDay, toDay } from './paymentDays';
import { usePayBill } from './usePayBill';
import { useReview } from './useReview';
import '../strings';

type Props = StaticScreenProps<BillPayRoutes['BillPayReview']>;

/** What leaves the account and when: nothing is paid before the customer says so. */
export function BillPayReviewScreen({ route: { params: bill } }: Props) {
  const { biller, pocket, hasFailed, retry } = useReview(bill);
  const { pay, isBusy, isMade } = usePayBill();
  const isAhead = bill.paymentDate !== undefined;
  return (
    <QuestionPage
      title={templateTs1('billPayReviewTitle')}
      subtitle={
        isAhead
          ? templateTs1('billPayReviewAhead', { pocket: getAccountDisplayName(pocket) })
          : templateTs1('billPayReviewToday')
      }
      footer={
        <Button
          color="productCash"
          disabled={!biller || !pocket || isMade}
          loading={isBusy}
          onPress={() => biller && pay(bill, biller)}
          analytics={['BillPayPayButton']}
          testID="bill-pay-pay"
        >
          {templateTs1(isAhead ? 'billPayScheduleButton' : 'billPayPayButton', {
            amount: toCurrencyFormat(bill.amount),
          })}
        </Button>
      }
      testID="bill-pay-review"
    >
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('billPayReviewLoadFailedTitle')}
          onRetry={retry}
          testID="bill-pay-review-load-failed"
        />
      ) : null}
      {biller && pocket ? <BillCard bill={bill} biller={biller} pocket={pocket} /> : null}
      {hasFailed || (biller && pocket) ? null : <TransactionDetailsListSkeleton />}
    </QuestionPage>
  );
}

type BillCardProps = { bill: Bill; biller: Biller; pocket: TransferAccount };

function BillCard({ bill, biller, pocket }: BillCardProps) {
  const { amount, paymentDate } = bill;
  const rows = [
    ['billPayAmountRow', toCurrencyFormat(amount)],
    ['billPayToRow', `${biller.name}\n${describeBillerAccount(biller)}`],
    ['billPayFromRow', getAccountDisplayName(pocket)],
    ['billPayLeavesRow', paymentDate ? toDay(paymentDate) : templateTs1('today')],
    ['billPayArrivesRow', getArrivalDay(biller, paymentDate)],
  ] as const;
  return (
    <Card variant="flat" testID="bill-pay-bill">
      {rows.map(([title, value], index) => (
        <DetailsRow
          key={title}
          title={templateTs1(title)}
          subtitle={value}
          borderBottom={index < rows.length - 1}
          testID={title}
        />
      ))}
    </Card>
  );
}

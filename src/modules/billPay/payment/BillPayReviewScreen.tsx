import type { StaticScreenProps } from '@react-navigation/native';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { FactCell } from '@/components/FactCell';
import { QuestionPage } from '@/components/QuestionPage';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { toCurrencyFormat } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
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
  const { query, retry } = useReview(bill);
  const { biller, pocket } = query.currentData ?? {};
  const { pay, isBusy, isMade } = usePayBill();
  const isAhead = bill.paymentDate !== undefined;
  return (
    <QuestionPage
      title={templateTs1('billPayReviewTitle')}
      subtitle={
        isAhead
          ? pocket && templateTs1('billPayReviewAhead', { pocket: getAccountDisplayName(pocket) })
          : templateTs1('billPayReviewToday')
      }
      footer={
        <CarefulButton
          color="productCash"
          disabled={!biller || isMade}
          loading={isBusy}
          onPress={() => biller && pay(bill, biller)}
          analytics={['BillPayPayButton']}
          testID="bill-pay-pay"
        >
          {templateTs1(isAhead ? 'billPayScheduleButton' : 'billPayPayButton', {
            amount: toCurrencyFormat(bill.amount),
          })}
        </CarefulButton>
      }
      testID="bill-pay-review"
    >
      <Loaded
        query={query}
        skeleton={<TransactionDetailsListSkeleton />}
        failedTitle={templateTs1('billPayReviewLoadFailedTitle')}
        failedTestID="bill-pay-review-load-failed"
        onRetry={retry}
      >
        {(sides) => <BillCard bill={bill} {...sides} />}
      </Loaded>
    </QuestionPage>
  );
}

type BillCardProps = { bill: Bill; biller: Biller; pocket: TransferAccount };

const BillCard = ({ bill: { amount, paymentDate }, biller, pocket }: BillCardProps) => (
  <Card testID="bill-pay-bill">
    <FactCell label={templateTs1('billPayAmountRow')} value={toCurrencyFormat(amount)} />
    <FactCell
      label={templateTs1('billPayToRow')}
      value={biller.name}
      detail={describeBillerAccount(biller)}
    />
    <FactCell label={templateTs1('billPayFromRow')} value={getAccountDisplayName(pocket)} />
    <FactCell
      label={templateTs1('billPayLeavesRow')}
      value={paymentDate ? toDay(paymentDate) : templateTs1('today')}
    />
    <FactCell
      label={templateTs1('billPayArrivesRow')}
      value={getArrivalDay(biller, paymentDate)}
      isLast
    />
  </Card>
);

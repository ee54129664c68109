import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { RowList } from 'vantu-ui/molecules/Row';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { FactCell } from '@/components/FactCell';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { formatOfferCadence } from '@/domain/posLoan/posLoanOffers';
import './strings';

interface OverviewProps {
  testID: string;
  /** Dollars. */
  loanAmount?: number;
  /** Percent. */
  apr?: number;
  interest?: number;
}

/** What is borrowed, and what that costs. */
export const PosLoanReviewOverview = ({ testID, loanAmount, apr, interest }: OverviewProps) => (
  <>
    <SectionTitle
      size="small"
      title={templateTs1('amount')}
      testID="pos-loan-overview-principal-amount"
    />
    <Card variant="flat" backgroundColor="backgroundTertiary" testID={testID}>
      <SmallCell
        chevron={false}
        borderBottom
        LeftColumnPrimary={
          <Text variant="title-xxl-bold">{safeToCurrencyFormat({ value: loanAmount })}</Text>
        }
        testID="pos-loan-amount"
      />
      <FactCell
        label={templateTs1('posLoanAprLabel')}
        value={apr === undefined ? '' : `${apr}%`}
        testID="pos-loan-apr"
      />
      <FactCell
        label={templateTs1('interest')}
        value={safeToCurrencyFormat({ value: interest })}
        isLast
        testID="pos-loan-interest"
      />
    </Card>
  </>
);

/** When how much is to be paid. */
export function PosLoanReviewPaymentSchedule({ offer }: { offer: PosLoanOffer }) {
  const {
    down_payment_amount: downPayment,
    schedule = [],
    total_amount,
    number_of_payments,
    periodic_payment_amount,
  } = offer;
  const rows = schedule.map(({ due_date, amount_due }) => ({
    label: formatDateHideCurrentYearInLocalTimezone(due_date),
    value: toCurrencyFormat(amount_due),
  }));
  // An offer may tell when the first payment is due, and no more.
  if (schedule.length < number_of_payments) {
    rows.push({
      label: templateTs1('posLoanReviewEachPayment'),
      value: templateTs1('posLoanOfferPayment', {
        amount: toCurrencyFormat(periodic_payment_amount),
        cadence: formatOfferCadence(offer),
      }),
    });
  }
  if (downPayment) {
    const label = templateTs1('posLoanReviewDownPayment');
    rows.unshift({ label, value: toCurrencyFormat(downPayment) });
  }
  return (
    <>
      <SectionTitle
        size="small"
        title={templateTs1('posLoanReviewSchedule')}
        testID="pos-loan-schedule"
      />
      <Card
        variant="flat"
        backgroundColor="backgroundTertiary"
        paddingVertical="s"
        testID="pos-loan-schedule-card"
      >
        <RowList
          variant="secondary"
          data={[
            ...rows,
            {
              label: templateTs1('posLoanOfferTotal'),
              value: toCurrencyFormat(total_amount),
              variant: 'primary',
            },
          ]}
          testID="pos-loan-schedule-payments"
        />
      </Card>
    </>
  );
}

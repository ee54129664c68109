import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { PosLoanReviewPaymentSchedule } from './LoanCosts';

const first = { due_date: '2027-03-05', amount_due: 36.87 };

const offer = (schedule: PosLoanOffer['schedule']): PosLoanOffer => ({
  offer_id: 'offer',
  apr: 12.99,
  total_amount: 663.65,
  total_interest_amount: 63.65,
  loan_principal_amount: 600,
  schedule,
  periodic_payment_amount: 36.87,
  number_of_payments: 18,
  cadence: 'MONTHLY',
  rank_order: 0,
});

test.each([
  ['which tells the first payment alone', [first], 1],
  ['which tells all', Array<typeof first>(18).fill(first), 0],
])('a loan, %s, says what each of its payments is', async (_, schedule, count) => {
  await renderInKit(<PosLoanReviewPaymentSchedule offer={offer(schedule)} />);
  expect(screen.queryAllByText(/^\$36\.87 .*18 times$/)).toHaveLength(count);
});

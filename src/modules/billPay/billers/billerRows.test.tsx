import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { ComingPaymentRow } from './billerRows';

const ORDERED = '2026-02-13T15:30:00.000Z';
const LEAVES = '2026-02-14T00:00:00.000Z';

test.each([
  [{ date: LEAVES, user_transaction_date: ORDERED }, '$150.00 leaves your account tomorrow'],
  [{ date: ORDERED, user_transaction_date: LEAVES }, '$150.00 leaves your account tomorrow'],
  [{ date: ORDERED }, '$150.00 is scheduled'],
])('a payment ahead with %j: %s', async (dates, text) => {
  jest.useFakeTimers({ now: Date.parse(ORDERED) });
  const payment = {
    ...dates,
    trn_id: 'bill',
    sequence_number: 1,
    amount: 150,
    category: 'Utilities',
    description: 'Ozark Electric',
    is_debit: true,
    type: 'PendingTransaction',
  } as const;
  await renderInKit(<ComingPaymentRow payment={payment} borderBottom={false} onPress={() => {}} />);
  expect(screen.getByText(text)).toBeTruthy();
});

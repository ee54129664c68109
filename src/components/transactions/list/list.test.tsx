/*
 * Checks the short list, the long list, the cells and the aggregate header by what ends up on the
 * screen. The cases share one set of ten generated rows and override only the fields they are
 * about, so a change to those rows reaches nearly every test here.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { COLORS } from 'vantu-ui/theme/colors';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { CellTemplate, SelectableCell } from '../CellTemplate';
import { TransactionList } from '../TransactionList';
import { InfiniteTransactionList } from './InfiniteTransactionList';
import { TransactionsAggregateHeader } from './TransactionsAggregateHeader';

/**
 * The index runs through amount, description and receipt number, so a row can be told by its text:
 * rows[5] is Check 5 and comes to $5.00.
 */
const rows = Array.from(
  { length: 10 },
  (_, index): TransactionListTransaction => ({
    trn_id: '',
    receipt_number: `receipt-${index}`,
    sequence_number: index,
    amount: index,
    is_debit: false,
    category: 'Check',
    date: '2026-05-04T10:00:00.000Z',
    description: `Check ${index}`,
    trn_code: '120',
    type: 'PendingRDC',
  }),
);

test('a short list shows the latest rows and opens the one pressed', async () => {
  const open = jest.fn();
  await renderInKit(
    <TransactionList items={rows} itemLimit={3} onPressItem={open} testID="list" />,
  );
  // The digit in the pattern keeps the category, which is plain Check, from being counted along
  // with the descriptions.
  expect(screen.queryAllByText(/^Check \d/)).toHaveLength(3);
  await fireEvent.press(screen.getByText('Check 1'));
  expect(open).toHaveBeenCalledWith(rows[1]);
});

// The label is derived from different fields: the first two cases from the bill pay status, where
// a payment issue reads as Failed, and the last from a cancellation date on a pending transaction.
test.each([
  [{ trn_code: '400', bill_pay_status: 'Canceled' }, 'Canceled'],
  [{ trn_code: '400', bill_pay_status: 'Payment issue' }, 'Failed'],
  [{ type: 'PendingTransaction', canceled_date: '2026-05-04T11:00:00.000Z' }, 'Canceled'],
] as const)('a row with %j reads %s', async (fields, status) => {
  const items = rows.slice(0, 1).map((row) => ({ ...row, ...fields }));
  await renderInKit(<TransactionList items={items} testID="list" />);
  expect(screen.getByText(status)).toBeOnTheScreen();
});

test.each([
  ['money that came in', {}, true],
  ['money still on its way', { type: 'PendingTransaction' }, false],
  ['money that went out', { is_debit: true }, false],
] as const)('%s with %j is green: %s', async (_, fields, isGreen) => {
  // Starts from posted money coming in, the one green case; each other case changes a single field
  // to lose the colour.
  const row = { ...rows[5], trn_code: '5555', type: 'PostedTransaction', ...fields } as const;
  await renderInKit(<TransactionList items={[row as TransactionListTransaction]} testID="list" />);
  // The pattern is anchored only at its end, so a sign in front of the dollar amount doesn't
  // matter.
  const green = { color: COLORS.colors.accentG };
  if (isGreen) expect(screen.getByText(/\$5\.00$/)).toHaveStyle(green);
  else expect(screen.getByText(/\$5\.00$/)).not.toHaveStyle(green);
});

// Renders the same row both ways: the description has to appear twice, but the points only once,
// since the selectable cell leaves them out.
test('a row to pick leaves the place and the date the room that its points would take', async () => {
  const earned = { ...rows[1], type: 'PostedTransaction', points: [{ payout: 300 }] };
  const row = { item: earned as TransactionListTransaction, testID: 'list' };
  await renderInKit(
    <>
      <CellTemplate {...row} />
      <SelectableCell {...row} isSelected={false} />
    </>,
  );
  expect(screen.getAllByText('Check 1')).toHaveLength(2);
  expect(screen.getAllByText('+300 points')).toHaveLength(1);
});

// Headings are counted, so a title shown both above the list and in the message would fail. False
// as custom header removes the title without putting anything in its place, and an empty list gets
// the text back only through its error message.
test.each([
  [{}, 'All transactions'],
  [{ CustomHeaderComponent: false as const }, undefined],
  [{ items: [] }, undefined],
  [{ items: [], showErrorState: true, cardSubHeaderText: 'Try again later.' }, 'All transactions'],
])('a long list with %j is headed %s', async (props, title) => {
  await renderInKit(<InfiniteTransactionList items={rows.slice(0, 2)} {...props} testID="list" />);
  expect(screen.queryAllByText('All transactions')).toHaveLength(title ? 1 : 0);
});

// The first case is there for rounding, as 0.1 + 0.2 is slightly more than 0.3 in floating point.
// It also covers the singular; the other two cover the sign on either side of zero.
test.each([
  [0.3, 0.1 + 0.2, 1, '$0.00', '1 transaction on May 4, 2026'],
  [10, 12.5, 2, '-$2.50', '2 transactions on May 4, 2026'],
  [12.5, 10, 2, '+$2.50', '2 transactions on May 4, 2026'],
])('%d in and %d out come to %s', async (money_in, money_out, transaction_count, net, count) => {
  await renderInKit(
    <TransactionsAggregateHeader
      transactionsAggregate={{
        start_date: '2026-05-04',
        end_date: '2026-05-04T18:00:00.000Z',
        money_in,
        money_out,
        transaction_count,
      }}
    />,
  );
  expect(screen.getByText(net)).toBeTruthy();
  expect(screen.getByText(count)).toBeTruthy();
});

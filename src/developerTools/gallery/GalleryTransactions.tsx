import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { MiniMap } from '@/components/map/MiniMap';
import { SelectableCell } from '@/components/transactions/CellTemplate';
import { InfiniteTransactionList } from '@/components/transactions/list/InfiniteTransactionList';
import { TransactionList } from '@/components/transactions/TransactionList';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { GallerySample } from './GallerySample';

type Row = TransactionListTransaction;

const HOUR_IN_MS = 3_600_000;
const ignore = () => {};

const draw = (fields: Partial<Row>, index: number): Row => ({
  trn_id: `row-${index}`,
  sequence_number: 1,
  amount: 5.75,
  is_debit: true,
  category: 'Coffee Shops',
  date: new Date(Date.now() - index * index * 3 * HOUR_IN_MS).toISOString(),
  description: 'Luma Coffee',
  trn_code: '200',
  type: 'PostedTransaction',
  client_display: { title: 'Luma Coffee', description: 'Springdale, AR' },
  ...fields,
});

const named = (title: string, description?: string) => ({ client_display: { title, description } });

const ROWS: Row[] = [
  { type: 'PendingTransaction', category: 'Gas', ...named('Harbor Gas', 'Rogers, AR') } as const,
  { rewards: [{ amount: 0.1 }, { amount: 0.2 }], points: [{ payout: 1200 }] },
  {
    trn_code: '100',
    category: 'Paycheck',
    is_debit: false,
    amount: 1_234_567.89,
    ...named('Northwind Payroll'),
  },
  {
    amount: 24_310.5,
    category: 'Home Improvement',
    ...named(
      'Hollingsworth & Daughters Building Supplies of Greater Fayetteville',
      'Fayetteville-Springdale-Rogers Metropolitan Area, AR',
    ),
  },
  { trn_code: '400', bill_pay_status: 'Payment issue', ...named('Brightline Electric') },
  {
    trn_code: '120',
    category: 'Check',
    is_debit: false,
    rdc_status: 'DECLINED' as const,
    ...named('Check deposit'),
  },
  { is_disputed: true, category: 'Clothing', ...named('Pine & Thread', 'Fayetteville, AR') },
  { trn_code: '210', category: 'Cash', amount: 60, ...named('ATM withdrawal', 'Rogers, AR') },
  { trn_code: '800', amount: 20, ...named('Bought bitcoin') },
  { trn_code: '030', ...named('To Ann Porter', 'Pizza night') },
  { trn_code: '019', category: 'Transfer', ...named('To Savings') },
  { trn_code: '6000', is_debit: false, amount: 6.12, ...named('Cash back') },
  { trn_code: '450', is_debit: false, amount: 0.42, ...named('Interest') },
].map(draw);

const SHOP = { latitude: 36.1867, longitude: -94.1288 };
const LOGO = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="12" fill="#2563eb"/></svg>')}`;

export const GalleryTransactions = () => (
  <>
    <GallerySample label="Every kind of row">
      <TransactionList
        items={ROWS}
        onPressItem={ignore}
        showAllButton
        onShowAll={ignore}
        testID="activity"
      />
    </GallerySample>
    <GallerySample label="To pick from">
      <Choice />
    </GallerySample>
    <GallerySample label="Summary of a period">
      <InfiniteTransactionList
        items={ROWS.slice(0, 2)}
        transactionsAggregate={{
          start_date: '2026-05-01',
          end_date: '2026-05-31',
          money_in: 1840,
          money_out: 2160.4,
          transaction_count: 2,
        }}
        isFetching
        scrollEnabled={false}
        testID="summary"
      />
    </GallerySample>
    <GallerySample label="Nothing found">
      <InfiniteTransactionList
        items={[]}
        showEmptyList
        cardHeaderText="No transactions"
        cardSubHeaderText="Try another name or fewer filters."
        scrollEnabled={false}
        testID="nothing"
      />
    </GallerySample>
    <GallerySample label="Loading">
      <TransactionList items={[]} skeleton testID="loading" />
    </GallerySample>
    <GallerySample label="Where it was, with the shop’s picture as the pin">
      <Card>
        <MiniMap coordinates={SHOP} marker={{ size: 'large', imageUrl: LOGO }} />
      </Card>
    </GallerySample>
    <GallerySample label="No activity yet">
      <Box gap="m">
        <TransactionList items={[]} testID="none" />
        <TransactionList items={[]} vantuUpType="ROUND_UP" testID="no-round-ups" />
      </Box>
    </GallerySample>
  </>
);

function Choice() {
  const [picked, setPicked] = useState<readonly string[]>([]);
  const toggle = ({ trn_id }: Row) =>
    setPicked((ids) =>
      ids.includes(trn_id) ? ids.filter((id) => id !== trn_id) : [...ids, trn_id],
    );
  return (
    <Card>
      {ROWS.slice(1, 4).map((item, index) => (
        <SelectableCell
          key={item.trn_id}
          item={item}
          isSelected={picked.includes(item.trn_id)}
          onPressItem={toggle}
          showBottomBorder={index < 2}
          testID="choice"
        />
      ))}
    </Card>
  );
}

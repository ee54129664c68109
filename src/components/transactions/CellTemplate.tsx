import { memo } from 'react';
import { isCryptoRecurringBuy } from '@/domain/crypto/cryptoOrders';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionVariant, isCanceled } from '@/domain/transactions/getTransactionVariant';
import { toTransactionAmount, transactionCellDate } from '@/domain/transactions/transactionFormats';
import { transactionClientDisplayLocation } from '@/domain/transactions/transactionTexts';
import { buildPointsTileProps, buildRewardsTileProps } from './getEarnings';
import { forceTrnsCategory } from './getTransactionIcon';
import { TransactionCell, type TransactionCellProps } from './TransactionCell';

export type RowProps = {
  item: TransactionListTransaction;
  onPressItem?: (item: TransactionListTransaction) => void;
  /** Of the list. */
  testID: string;
  showBottomBorder?: boolean;
};

type CellTemplateProps = RowProps &
  Pick<TransactionCellProps, 'isSelectable' | 'isSelected' | 'chevron' | 'analytics'>;

const titleOf = ({ client_display, description }: TransactionListTransaction): string =>
  client_display?.title || description || '';

const shownDate = (item: TransactionListTransaction) => item.user_transaction_date ?? item.date;

/** What a row says, for where there is no need to draw it. */
export const describeRow = (item: TransactionListTransaction): string =>
  [
    titleOf(item),
    transactionClientDisplayLocation(item),
    transactionCellDate(shownDate(item)),
    toTransactionAmount(item.amount, item.is_debit),
  ].join(' ');

/** Draws a row the same way in every list. */
export const CellTemplate = ({ item, onPressItem, testID, ...rest }: CellTemplateProps) => (
  <TransactionCell
    amount={item.amount}
    isDebit={item.is_debit}
    category={forceTrnsCategory(item.trn_code, item.category, item.bill_pay_status)}
    date={shownDate(item)}
    description={titleOf(item)}
    location={transactionClientDisplayLocation(item)}
    trnCode={item.trn_code}
    variant={getTransactionVariant(item)}
    rdcStatus={item.rdc_status}
    isCanceled={isCanceled(item)}
    isDisputed={item.is_disputed}
    isCryptoRecurring={isCryptoRecurringBuy(item.crypto_details)}
    rewards={buildRewardsTileProps(item)}
    points={buildPointsTileProps(item)}
    loanTransactionType={item.loan_transaction_type}
    onPress={onPressItem && (() => onPressItem(item))}
    testID={`${testID}-cell-${item.trn_id}`}
    {...rest}
  />
);

/** A row that leads to its details, as far as there are any. */
export const renderCell = (row: RowProps) => (
  <CellTemplate {...row} chevron={row.onPressItem !== undefined} />
);

/**
 * A row to pick. In a long list only the row that was pressed is drawn anew, so the others keep the
 * handler of an earlier drawing: it must update what is picked from its latest state.
 */
export const SelectableCell = memo(
  (props: RowProps & { isSelected: boolean }) => <CellTemplate {...props} isSelectable />,
  (drawn, wanted) => drawn.isSelected === wanted.isSelected,
);

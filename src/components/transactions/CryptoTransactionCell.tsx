import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getCryptoSymbolIconName,
  getCurrencyName,
  isCryptoRecurringBuy,
} from '@/domain/crypto/cryptoOrders';
import type { CryptoOrder } from '@/domain/crypto/endpoints';
import { toTransactionAmount, transactionCellDate } from '@/domain/transactions/transactionFormats';
import { StruckAmount } from './TransactionCell';
import '@/domain/crypto/strings';

interface CryptoTransactionCellProps {
  transaction: CryptoOrder;
  onPress?: () => void;
  /** For a cell whose card takes the press. */
  chevron?: boolean;
  borderBottom?: boolean;
  testID: string;
}

/** One order to buy or sell a coin. */
export function CryptoTransactionCell(props: CryptoTransactionCellProps) {
  const { transaction: order, onPress, borderBottom = true, testID } = props;
  const isBuy = order.destination.type === 'CRYPTOCURRENCY';
  const isCanceled = order.status === 'CANCELED';
  const coin = (isBuy ? order.destination : order.source).currency;
  const icon = getCryptoSymbolIconName(coin);
  const label = templateTs1(isBuy ? 'cryptoTransactionBuyLabel' : 'cryptoTransactionSellLabel', {
    currencyName: getCurrencyName(coin),
  });
  const amount = toTransactionAmount(order.total_amount, false, !isBuy);
  return (
    <BigCell
      LeftmostColumn={
        icon && (
          <CircleWell color="productCryptoPrimary" testID="crypto-icon-circle-well">
            <VANTUIcon
              name={icon}
              size="l"
              color="productCryptoExtraDark"
              testID="crypto-generic-currency-icon"
            />
          </CircleWell>
        )
      }
      leftColumnPrimaryLabel={isCanceled ? { text: label, color: 'contentSecondary' } : label}
      leftColumnSecondaryLabel={noteOn(order)}
      leftColumnTertiaryLabel={transactionCellDate(order.created_at)}
      rightColumnPrimaryLabel={amount}
      {...(isCanceled && {
        RightColumnPrimary: <StruckAmount amount={amount} testID={testID} />,
        rightColumnSecondaryLabel: {
          text: templateTs1('cryptoTransactionCanceledLabel'),
          color: 'accentE',
        },
      })}
      italicized={order.status === 'IN_PROGRESS'}
      chevron={props.chevron ?? onPress !== undefined}
      borderBottom={borderBottom}
      onPress={onPress}
      analytics={['CryptoTransactionCell', { name: order.order_id }]}
      testID={testID}
    />
  );
}

function noteOn(order: CryptoOrder): string | undefined {
  if (order.status === 'IN_PROGRESS') return templateTs1('cryptoTransactionPendingLabel');
  return isCryptoRecurringBuy(order) ? templateTs1('cryptoRecurringBuy') : undefined;
}

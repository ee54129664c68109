import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCryptoAccountId } from '@/domain/crypto/cryptoAvailability';
import { orderHistory } from '@/domain/crypto/cryptoOrders';
import { useGetCryptoOrdersQuery } from '@/domain/crypto/cryptoOrdersApi';
import type { CryptoNavigation } from '../routes';
import './strings';

interface CryptoTransactionHistoryCellProps {
  symbol: string;
  /** The page asks to look for an order, which may be one of another coin. */
  isOrderSought: boolean;
  navigation: CryptoNavigation;
}

/** Leads from a coin's page to the orders of this coin, once there are any. */
export function CryptoTransactionHistoryCell(props: CryptoTransactionHistoryCellProps) {
  const { symbol, isOrderSought, navigation } = props;
  const cryptoId = useCryptoAccountId();
  const { currentData } = useGetCryptoOrdersQuery(
    { crypto_id: cryptoId ?? '' },
    { skip: !cryptoId },
  );
  if (orderHistory(currentData?.orders, symbol).length === 0 && !isOrderSought) return null;
  return (
    <Card marginHorizontal="gutter" testID="crypto-transaction-history-cell">
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('cryptoTransactionHistoryTitle')}
        onPress={() =>
          navigation.navigate('CryptoTransactionHistory', {
            symbol: isOrderSought ? undefined : symbol,
            fromSettings: false,
          })
        }
        analytics={['CryptoTransactionHistoryCell', { symbol }]}
        testID="crypto-transaction-history-cell"
      />
    </Card>
  );
}

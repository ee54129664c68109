/*
 * Lists the active recurring buys of one coin, a row for each, and renders nothing when there are
 * none. The buys come from a shared hook for all coins and are narrowed here by symbol. Pressing a
 * row opens the general recurring buys screen, not that single order.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getRecurringBuyCellTertiaryLabel } from '@/domain/crypto/recurring/recurringBuys';
import { useCryptoActiveRecurringBuys } from '../recurring/useCryptoActiveRecurringBuys';
import type { CryptoNavigation } from '../routes';
import './strings';

interface CryptoRecurringAndRoundUpsCardProps {
  symbol: string;
  navigation: CryptoNavigation;
}

/** What is bought of a coin by itself; nothing for who buys by hand only. */
export function CryptoRecurringAndRoundUpsCard(props: CryptoRecurringAndRoundUpsCardProps) {
  const { symbol, navigation } = props;
  // With no data yet, or after a failed load, the empty list keeps the card hidden; no skeleton or
  // error takes its place.
  const { currentData = [] } = useCryptoActiveRecurringBuys();
  const buys = currentData.filter(({ target_currency }) => target_currency === symbol);
  // Returning here avoids drawing an empty card frame.
  if (buys.length === 0) return null;
  // The last row goes without a border: of three buys, those at index 0 and 1 have one and index 2
  // has none.
  return (
    <Card marginHorizontal="gutter" marginTop="m" testID="crypto-coin-recurring-card">
      {buys.map((buy, index) => (
        <SmallCell
          key={buy.recurring_order_id}
          LeftmostColumn={
            <VANTUIcon name="MoneyMovementRecurring" size="sxl" color="productCryptoPrimary" />
          }
          leftColumnPrimaryLabel={templateTs1('cryptoCoinRecurringBuy', {
            amount: toCurrencyFormat(buy.purchase_amount),
          })}
          leftColumnSecondaryLabel={getRecurringBuyCellTertiaryLabel(buy)}
          borderBottom={index < buys.length - 1}
          onPress={() => navigation.navigate('CryptoRecurringBuys')}
          analytics={['CryptoDetailsRecurringBuy', { symbol }]}
          testID={`crypto-coin-recurring-${index}`}
        />
      ))}
    </Card>
  );
}

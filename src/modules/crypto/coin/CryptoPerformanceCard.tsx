/*
 * Shows one coin's holding: its value, the amount owned, the total change, the average price paid
 * and the current price. The holding comes from useCryptoAssetDetails and the current price from a
 * separate market data query, so either can arrive without the other. A failed portfolio gives an
 * error card, no holding of value gives nothing, and otherwise both sources meet in the rows of
 * AssetPerformance. The string imports run for their side effect, registering labels that
 * templateTs1 looks up.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { AssetPerformance } from '@/components/marketData/AssetPerformance';
import { PerformanceLabel } from '@/components/PerformanceLabel';
import { safeToCurrencyFormat, toFixedCurrencyString } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetMarketDataAllPricesQuery } from '@/domain/marketData/marketDataApi';
import '@/components/marketData/strings';
import '../landing/strings';
import './strings';
import { useCryptoAssetDetails } from './useCryptoAssetDetails';

/** What the customer has of a coin; nothing for who has none. */
export function CryptoPerformanceCard({ symbol }: { symbol: string }) {
  const { portfolioData: holding, hasPortfolioFailed } = useCryptoAssetDetails(symbol);
  // Only the current price row depends on this query; until it answers, that row shows the default
  // text while the rest of the card stands.
  const { currentData } = useGetMarketDataAllPricesQuery({ type: 'cryptocurrencies', symbol });
  // Must come before the check for a holding: a failed load leaves the holding undefined too, and
  // would otherwise look like owning none.
  if (hasPortfolioFailed) {
    return (
      <Box marginHorizontal="gutter">
        <LoadFailedCard title={templateTs1('cryptoMyCryptoFailed')} testID="crypto-coin-failed" />
      </Box>
    );
  }
  // The fallbacks let a missing holding and a missing value both count as 0 in the next check.
  const { usd_value = 0, total_change_amount_usd: change } = holding ?? {};
  if (!holding || usd_value <= 0) return null;
  const { total_change_percent: percent } = holding;
  // Compared with undefined because a change of 0 is known and keeps its row; the row goes only
  // when both the dollars and the percentage are missing.
  const isChangeKnown = change !== undefined || percent !== undefined;
  // Coins are held in small fractions, such as 0.00012345, so the amount asks for a precision of
  // 8.
  const amount = toFixedCurrencyString({ value: holding.cryptocurrency_amount, precision: 8 });
  return (
    <AssetPerformance
      marginHorizontal="gutter"
      sectionTitle={templateTs1('cryptoMyCryptoTitle')}
      valueLabel={templateTs1('totalValue')}
      value={usd_value}
      valueSubLabel={templateTs1('cryptoOwnedAmountLabel', { amount, symbol })}
      changeLabel={templateTs1('totalChange')}
      change={change}
      changeSubLabel={percent}
      labelColor="productCryptoPrimary"
      rowData={[
        ...(isChangeKnown
          ? [
              {
                label: templateTs1('investmentTodayChange'),
                RightNode: (
                  <PerformanceLabel
                    value={change}
                    performance={percent}
                    primaryTextVariant="title-s-bold"
                    primaryColorPositive="green"
                    primaryColorNegative="red"
                    iconColorPositive="green"
                    iconColorNegative="red"
                    marginTop="none"
                  />
                ),
                testID: 'total-change-row',
              },
            ]
          : []),
        {
          label: templateTs1('investmentAveragePrice'),
          RightNode: <Price value={holding.average_price} />,
          testID: 'today-change-row',
        },
        {
          label: templateTs1('investmentCurrentPrice'),
          RightNode: <Price value={currentData?.prices[0]?.last} />,
          testID: 'today-change-dollar-row',
        },
      ]}
    />
  );
}

/** A price that isn't known isn't zero. */
const Price = ({ value }: { value?: number }) => (
  <Text variant="title-s-bold" color="contentPrimary">
    {safeToCurrencyFormat({ value, defaultValue: templateTs1('currencyDefaultValue') })}
  </Text>
);

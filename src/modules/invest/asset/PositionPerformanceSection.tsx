import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { AssetPerformance } from '@/components/marketData/AssetPerformance';
import { PerformanceLabel } from '@/components/PerformanceLabel';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getOfferedShares, usePosition } from '@/domain/invest/usePosition';
import '@/components/marketData/strings';
import './strings';

/** What the customer has of a share; nothing for who has none. */
export function PositionPerformanceSection({ symbol }: { symbol: string }) {
  const { position, hasFailed } = usePosition(symbol);
  if (hasFailed) {
    return (
      <Box marginHorizontal="gutter">
        <LoadFailedCard
          title={templateTs1('investPositionFailed')}
          testID="invest-position-failed"
        />
      </Box>
    );
  }
  const { market_value = 0, open_quantity: shares = 0, cost_basis } = position ?? {};
  if (!position || market_value <= 0) return null;
  const { unrealized_day_PL: dayChange, unrealized_day_PL_percent: dayPercent } = position;
  const isDayKnown = dayChange !== undefined || dayPercent !== undefined;
  const offered = getOfferedShares(position);
  return (
    <Box marginHorizontal="gutter">
      <AssetPerformance
        sectionTitle={templateTs1('investMyInvestment')}
        valueLabel={templateTs1('totalValue')}
        value={market_value}
        valueSubLabel={`${toShortNumber(shares)} ${templateTs1('investPositionPerformanceSectionShares')}`}
        changeLabel={templateTs1('totalChange')}
        change={position.unrealized_PL}
        changeSubLabel={position.unrealized_PL_percent}
        labelColor="productInvestPrimary"
        rowData={[
          ...(isDayKnown
            ? [
                {
                  label: templateTs1('investPositionTodaysChangeLabel'),
                  RightNode: (
                    <PerformanceLabel
                      value={dayChange}
                      performance={dayPercent}
                      primaryTextVariant="title-s-bold"
                    />
                  ),
                  testID: 'total-change-row',
                },
              ]
            : []),
          {
            label: templateTs1('investPositionCostLabel'),
            RightNode: (
              <Price
                value={shares > 0 && cost_basis !== undefined ? cost_basis / shares : undefined}
              />
            ),
            testID: 'avg-cost-row',
          },
          {
            label: templateTs1('investPositionPriceLabel'),
            RightNode: <Price value={position.market_price} />,
            testID: 'share-price-row',
          },
        ]}
      />
      {offered > 0 ? (
        <Text variant="title-xs-regular" color="contentSecondary" marginBottom="m">
          {templateTs1('investPositionOffered', { shares: toShortNumber(offered) })}
        </Text>
      ) : null}
    </Box>
  );
}

/** More digits find no room on a phone; whoever sells all sees every one. */
const toShortNumber = (shares: number) =>
  shares.toLocaleString('en-US', { maximumFractionDigits: 4 });

const Price = ({ value }: { value?: number }) => (
  <Text variant="title-s-bold" color="contentPrimary">
    {safeToCurrencyFormat({ value, defaultValue: templateTs1('currencyDefaultValue') })}
  </Text>
);

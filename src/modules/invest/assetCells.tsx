import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { InvestLogoWithFallback } from '@/components/marketData/InvestLogoWithFallback';
import { PerformanceLabel } from '@/components/PerformanceLabel';
import type { AssetCategoryData, AssetCellData } from '@/domain/invest/assetRecords';

interface AssetCellProps {
  asset: AssetCellData;
  showSymbol?: boolean;
  showPerformance?: boolean;
  /** The figure is what something is worth, which goes neither up nor down. */
  hideValueIcon?: boolean;
  showDivider?: boolean;
  onPress: () => void;
  analytics: AnalyticsPair;
}

/** A share or fund in a list. */
export function AssetCell(props: AssetCellProps) {
  const { name, symbol, instrument_id, imageUrl, performance, value } = props.asset;
  const hasFigure = performance !== undefined || value !== undefined;
  const testID = `landing-asset-list-item-${instrument_id}`;
  return (
    <SmallCell
      LeftmostColumn={<InvestLogoWithFallback logoUrl={imageUrl} testID={`${testID}-logo`} />}
      leftColumnPrimaryLabel={name}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={props.showSymbol ? symbol : undefined}
      RightColumnPrimary={
        props.showPerformance && hasFigure ? (
          <PerformanceLabel
            performance={performance}
            value={value}
            hideIcon={props.hideValueIcon}
            marginTop="none"
          />
        ) : undefined
      }
      borderBottom={props.showDivider}
      onPress={props.onPress}
      analytics={props.analytics}
      testID={testID}
    />
  );
}

interface CategoryCellProps {
  category: AssetCategoryData;
  onPress: () => void;
  analytics: AnalyticsPair;
  shouldShowBorderBottom?: boolean;
}

/** What several shares have in common, and leads to them. */
export const CategoryCell = (props: CategoryCellProps) => (
  <SmallCell
    LeftmostColumn={
      <VANTUIcon name={props.category.icon} size="sxl" color={props.category.iconColor} />
    }
    leftColumnPrimaryLabel={props.category.name}
    multilinePrimaryLabel
    borderBottom={props.shouldShowBorderBottom}
    onPress={props.onPress}
    analytics={props.analytics}
    testID={`landing-asset-list-item-${props.category.id}`}
  />
);

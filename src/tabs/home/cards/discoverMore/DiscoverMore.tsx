import { Divider } from 'vantu-ui/atoms/Divider';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell, RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { EyebrowCell } from 'vantu-ui/molecules/cells/EyebrowCell';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DiscoverMoreItem, DiscoverMoreName } from './rows';
import { useDiscoverMoreItems } from './useDiscoverMoreItems';
import { useDiscoverMoreNavigation } from './useDiscoverMoreNavigation';
import './strings';

/** The products that the customer doesn't hold yet and may take up now. */
export function DiscoverMore() {
  const open = useDiscoverMoreNavigation();
  const {
    fixedItems,
    expandableItems = [],
    isLoading,
    shouldShowDiscoverMore,
  } = useDiscoverMoreItems();
  const items = [...fixedItems, ...expandableItems];
  useDiscoverMoreLoadEvent(isLoading, items);
  if (!isLoading && (!shouldShowDiscoverMore || fixedItems.length === 0)) return null;
  return (
    <>
      <SectionTitle title={templateTs1('discoverMore')} testID="discover-more-title" />
      {isLoading ? (
        <DiscoverMoreSkeleton />
      ) : (
        <Card
          backgroundColor="translucent"
          variant="flat"
          analytics={['DiscoverMoreCard']}
          testID="discover-more-card-expandable-card"
        >
          {items.map((item) => (
            <DiscoverMoreCell key={item.name} {...item} onPress={open} withDivider={false} />
          ))}
        </Card>
      )}
    </>
  );
}

type DiscoverMoreCellProps = Omit<DiscoverMoreItem, 'defaultOrder'> & {
  onPress: (name: DiscoverMoreName) => void;
  withDivider?: boolean;
};

function DiscoverMoreCell(props: DiscoverMoreCellProps) {
  const {
    name,
    iconName,
    product,
    primaryLabel,
    secondaryLabel,
    testID,
    analytics,
    onPress,
    withDivider = true,
  } = props;
  return (
    <>
      {withDivider ? <Divider color="borderPrimary" /> : null}
      <EyebrowCell
        chevron
        leftColumnPrimaryLabel={primaryLabel}
        leftColumnSecondaryLabel={secondaryLabel}
        multilineSecondaryLabel
        LeftmostColumn={<DiscoverMoreIcon iconName={iconName} product={product} testID={testID} />}
        onPress={() => onPress(name)}
        analytics={analytics}
        testID={testID}
      />
    </>
  );
}

type DiscoverMoreIconProps = Pick<DiscoverMoreItem, 'iconName' | 'product' | 'testID'>;

const DiscoverMoreIcon = ({ iconName, product, testID }: DiscoverMoreIconProps) => (
  <CircleWell
    size="default"
    color={getProductColor({ product, variant: 'Primary' }).themeColorKey}
    testID={`${testID}-circle-well`}
  >
    <VANTUIcon
      name={iconName}
      size="sxl"
      color={getProductColor({ product, variant: darkShadeOf(product) }).themeColorKey}
      testID={`${testID}-cell-icon`}
    />
  </CircleWell>
);

/** Credit builder has one dark shade only. */
const darkShadeOf = (product: ProductName) => (product === 'CreditBuilder' ? 'ExtraDark' : 'Dark');

function DiscoverMoreSkeleton() {
  useComponentTimeTracking({ key: 'Discover More' });
  return (
    <Card testID="discover-more-card-skeleton">
      {[1, 2].map((row) => (
        <SkeletonCellTemplate
          key={row}
          leftColumnLabels={['Primary', 'Secondary']}
          LeftmostColumn={
            <RoundSkeleton size="default" testID={`discover-more-round-skeleton-${row}L`} />
          }
          RightmostColumn={
            <RoundSkeleton size="default" testID={`discover-more-round-skeleton-${row}R`} />
          }
          testID={`discover-more-cell-${row}-skeleton`}
        />
      ))}
    </Card>
  );
}

function useDiscoverMoreLoadEvent(isLoading: boolean, items: DiscoverMoreItem[]) {
  const names = items.map(({ name }) => name);
  const properties = {
    DiscoverMoreCreditBuilder: getWaitlistState(names.includes('CreditBuilder')),
    DiscoverMoreCreditInsights: getWaitlistState(names.includes('CreditScore')),
    DiscoverMoreFirstPosition: names[0],
    DiscoverMoreFeatures: names,
  };
  useLoadEvent(
    'HomeDiscoverMore',
    isLoading ? { status: 'loading' } : { status: 'loaded', properties },
  );
}

const getWaitlistState = (appears: boolean) => (appears ? 'appears' : 'does_not_appear');

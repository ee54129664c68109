/*
 * Draws a titled section in one of three states: skeleton rows while loading, a card of rows when
 * there are items, or an empty-state card. It knows nothing of what an item is, so the caller
 * supplies the drawing of a row and, if wanted, its key. The title stands above all three states
 * and is left out when there is none. Items are neither sorted nor cut here, so the caller passes
 * just the ones to show.
 */
import { Fragment, type ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { EMPTY_STATE_ICONS, NullStateCard, type NullStateIcon } from './NoTransactionsCard';
import { SkeletonCell } from './SkeletonCell';

interface ActivitySnapshotProps<Item> {
  title?: string;
  /** Leads to all the activity. */
  titleLink?: string;
  onTitleLinkPress?: () => void;
  titleLinkAnalytics?: AnalyticsPair;
  /**
   * Shown as they come, in this order and in full.
   */
  items: readonly Item[];
  /**
   * The border separates rows, so the last one goes without: of three items, those at index 0 and
   * 1 get true and the one at index 2 gets false. A single item gets false.
   */
  renderItem: (item: Item, place: { showBottomBorder: boolean }) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  /**
   * Wins over the items: while it is true, skeletons are drawn even if there are rows to show.
   */
  isLoading?: boolean;
  emptyPrimaryLabel: string;
  emptySecondaryLabel: string;
  /**
   * Only a missing list falls back to the usual icons; an empty one is passed on as it is and
   * gives a card without icons.
   */
  emptyStateIcons?: readonly NullStateIcon[];
  product?: ProductName;
  testID: string;
}

const PLACEHOLDERS = ['first', 'second', 'third'];
/**
 * Fallback key by position. It suits lists that keep their order; where rows can be inserted or
 * moved, pass a keyExtractor, or React will tie a row's state to its place and not to its item.
 */
const byIndex = (_: unknown, index: number) => String(index);

/** The latest of any activity, on a card of its own. */
export function ActivitySnapshot<Item>(props: ActivitySnapshotProps<Item>) {
  const {
    title,
    items,
    keyExtractor = byIndex,
    isLoading,
    product,
    testID,
    titleLink,
    onTitleLinkPress,
    titleLinkAnalytics,
    renderItem,
    emptyPrimaryLabel,
    emptySecondaryLabel,
    emptyStateIcons,
  } = props;
  return (
    <Box testID={testID}>
      {title ? (
        <SectionTitle
          title={title}
          link={titleLink}
          onPress={onTitleLinkPress}
          analytics={titleLinkAnalytics}
          product={product}
          skeleton={isLoading}
          testID={`${testID}-section`}
        />
      ) : null}
      {isLoading ? (
        <Card>
          {PLACEHOLDERS.map((name) => (
            <SkeletonCell key={name} testID={`${testID}-skeleton`} />
          ))}
        </Card>
      ) : items.length > 0 ? (
        <Card>
          {items.map((item, index) => (
            <Fragment key={keyExtractor(item, index)}>
              {renderItem(item, { showBottomBorder: index < items.length - 1 })}
            </Fragment>
          ))}
        </Card>
      ) : (
        <NullStateCard
          header={emptyPrimaryLabel}
          subtitle={emptySecondaryLabel}
          icons={emptyStateIcons ?? EMPTY_STATE_ICONS}
          showIconBorder
          testID={`${testID}-empty-state`}
        />
      )}
    </Box>
  );
}

/*
 * Lays out a paged list of rows on one card, along with its title, header, loading rows and
 * message. InfiniteTransactionListBase decides which of these show and hands the rest to
 * CardFlatList, which adds the card's style and passes everything on to EndlessList. While nothing
 * is known yet, a skeleton built on the same CardFlatList stands in, so both states share one card
 * look.
 */
import type { ReactElement, ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { EndlessList } from 'vantu-ui/organisms/list/EndlessList';
import type { EndlessListProps } from 'vantu-ui/organisms/list/endlessListProps';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type TransactionsAggregate,
  TransactionsAggregateHeader,
} from './TransactionsAggregateHeader';
import './strings';

/**
 * The part of the kit list's props that callers may set directly; header, placeholder, empty and
 * onEndReached are left out because the base works them out itself.
 */
type KitListProps<Item> = Pick<
  EndlessListProps<Item>,
  | 'contentContainerStyle'
  | 'describeItem'
  | 'error'
  | 'footer'
  | 'isFetching'
  | 'items'
  | 'onRefresh'
  | 'onScroll'
  | 'refreshing'
  | 'renderItem'
  | 'scrollEnabled'
  | 'testID'
>;

export type InfiniteTransactionListBaseProps<Item> = KitListProps<Item> & {
  /**
   * Without one, rows are keyed by position, which holds only as long as new rows join at the end.
   * Rows that can be inserted or reordered need keys of their own.
   */
  keyExtractor?: EndlessListProps<Item>['keyExtractor'];
  /** Heads the list, or what stands in place of its rows. */
  cardHeaderText?: string;
  cardSubHeaderText?: string;
  /** Stands above the rows; the title gives way to it, even to an empty one. */
  CustomHeaderComponent?: ReactElement | false | null;
  /**
   * Heads the card with the period's totals and, like a custom header, takes the title's place. It
   * shows only if CustomHeaderComponent is falsy.
   */
  transactionsAggregate?: TransactionsAggregate;
  shouldShowTitle?: boolean;
  /** Nothing is known of the list yet. */
  skeleton?: boolean;
  /**
   * Also holds back isFetching, so the list isn't told of a fetch while it is known to be empty.
   */
  showEmptyList?: boolean;
  showErrorState?: boolean;
  /** Fetches the next page; leave it out once there is none. */
  oneEndReached?: () => unknown;
};

const byPosition = (_: unknown, index: number) => String(index);

/** A long history of any kind of row, on one card. */
export function InfiniteTransactionListBase<Item>(props: InfiniteTransactionListBaseProps<Item>) {
  const {
    keyExtractor = byPosition,
    cardHeaderText = templateTs1('allTransactionsHeader'),
    cardSubHeaderText,
    CustomHeaderComponent,
    transactionsAggregate,
    shouldShowTitle = true,
    skeleton = false,
    showEmptyList = false,
    showErrorState = false,
    isFetching = false,
    oneEndReached,
    ...list
  } = props;
  // Returns before items is read. The function calls no hooks of its own, so leaving early here
  // breaks no hook order.
  if (skeleton) {
    return (
      <InfiniteTransactionListSkeleton
        numberOfItems={5}
        headerShown={shouldShowTitle}
        scrollEnabled={list.scrollEnabled}
      />
    );
  }
  // The custom header is compared with undefined, not tested for truth: null or false also hides
  // the title. With no items the title stays away too, since a message would carry the same text
  // and it would appear twice.
  const hasTitle =
    shouldShowTitle &&
    CustomHeaderComponent === undefined &&
    !transactionsAggregate &&
    list.items.length > 0;
  // Stays undefined unless the caller asks for the empty or the error state, so an empty items
  // array alone brings up no message.
  let message: ReactNode;
  if (showEmptyList || showErrorState) {
    message = <ListMessage title={cardHeaderText} text={cardSubHeaderText} />;
  }
  // A list that scrolls fills the space it is given; one with scrolling off takes the height of
  // its rows, so it can stand inside another scrolling page.
  return (
    <Box flex={list.scrollEnabled === false ? undefined : 1}>
      {hasTitle ? <SectionTitle title={cardHeaderText} testID={`${list.testID}-header`} /> : null}
      <CardFlatList
        {...list}
        keyExtractor={keyExtractor}
        header={
          CustomHeaderComponent ||
          (transactionsAggregate && (
            <TransactionsAggregateHeader
              transactionsAggregate={transactionsAggregate}
              testID={`${list.testID}-aggregate`}
            />
          ))
        }
        isFetching={isFetching && !showEmptyList}
        placeholder={<InfiniteTransactionRowSkeleton />}
        empty={message}
        onEndReached={oneEndReached}
      />
    </Box>
  );
}

interface InfiniteTransactionListSkeletonProps {
  numberOfItems?: number;
  headerShown?: boolean;
  scrollEnabled?: boolean;
}

/** Stands for a long list while it loads. */
function InfiniteTransactionListSkeleton(props: InfiniteTransactionListSkeletonProps) {
  const { numberOfItems = 0, headerShown = true, scrollEnabled } = props;
  // Sits in the skeleton and not in the list, so the tracker is mounted just as long as the
  // loading state shows.
  useComponentTimeTracking({ key: 'Infinite Transactions List' });
  return (
    <Box flex={scrollEnabled === false ? undefined : 1}>
      {headerShown ? <CardTitle title="" skeleton /> : null}
      <CardFlatList
        items={Array.from({ length: numberOfItems }, (_, index) => index)}
        keyExtractor={String}
        renderItem={() => <InfiniteTransactionRowSkeleton />}
        scrollEnabled={scrollEnabled}
      />
    </Box>
  );
}

/** One of the rows. */
const InfiniteTransactionRowSkeleton = () => (
  <SkeletonCellTemplate
    LeftmostColumn={<RoundSkeleton />}
    leftColumnLabels={['Primary', 'Secondary', 'Tertiary']}
    rightColumnLabels={['Primary', 'Secondary']}
  />
);

type CardFlatListProps<Item> = EndlessListProps<Item> & {
  backgroundColor?: ColorKey;
  borderColor?: ColorKey;
  borderWidth?: number;
  cardVariant?: 'elevated' | 'flat';
};

/** A long list that is one card. */
function CardFlatList<Item>(props: CardFlatListProps<Item>) {
  const {
    backgroundColor = 'backgroundSecondary',
    borderColor = 'borderTertiary',
    borderWidth,
    cardVariant = 'elevated',
    contentContainerStyle,
    ...list
  } = props;
  // Colours arrive as theme keys and are looked up here, so the card follows the current theme.
  const { cardVariants, colors, spacing } = useDesignTheme();
  const card = {
    ...cardVariants.defaults,
    ...cardVariants[cardVariant],
    backgroundColor: colors[backgroundColor],
    borderColor: colors[borderColor],
    borderWidth,
    paddingHorizontal: spacing.s,
  };
  // The caller's style comes last in the array and so wins over the card's own wherever both set
  // the same property.
  return <EndlessList {...list} contentContainerStyle={[card, contentContainerStyle]} />;
}

import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../atoms/Box';
import { Card } from '../molecules/cards/Card';
import { SectionTitle } from '../molecules/SectionTitle';
import type { ColorKey } from '../theme/colors';
import { positionKey } from '../utils/positionKey';

interface StaticListProps<Item> extends Omit<BoxProps, 'backgroundColor' | 'children'> {
  items: readonly Item[];
  renderItem: (info: { item: Item; index: number; items: readonly Item[] }) => ReactNode;
  title?: ReactNode;
  /** Stands below every item but the last. */
  itemSeparatorComponent?: ReactNode;
  cardBorderWidth?: number;
  backgroundColor?: ColorKey;
}

/** A short list whose items stand on a card each. */
export function StaticList<Item>(props: StaticListProps<Item>) {
  const {
    items,
    renderItem,
    title,
    itemSeparatorComponent,
    cardBorderWidth,
    backgroundColor = 'backgroundPrimary',
    ...rest
  } = props;
  return (
    <Box {...rest}>
      {typeof title === 'string' ? (
        <SectionTitle title={title} testID="static-list-section-title" />
      ) : (
        title
      )}
      {items.map((item, index) => (
        <Card
          key={positionKey('item', index)}
          testID="static-list-item"
          backgroundColor={backgroundColor}
          marginBottom="m"
          borderWidth={cardBorderWidth}
        >
          {renderItem({ item, index, items })}
          {index < items.length - 1 ? itemSeparatorComponent : null}
        </Card>
      ))}
    </Box>
  );
}

import { Fragment, type ReactNode } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface Props<Item> {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  delimiter?: string;
  color?: ColorKey;
}

/** Names things in one sentence: "A", "A and B", "A, B, and C". */
export const PunctuatedInlineList = <Item,>({
  items,
  renderItem,
  delimiter = ',',
  color,
}: Props<Item>) => (
  <Text variant="title-s-medium" color={color}>
    {items.map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the items of a sentence keep their places.
      <Fragment key={index}>
        {renderItem(item, index)}
        {separatorAfter(index, items.length, delimiter)}
      </Fragment>
    ))}
  </Text>
);

function separatorAfter(index: number, count: number, delimiter: string): string {
  if (index === count - 1) return '';
  if (index < count - 2) return `${delimiter} `;
  return `${count > 2 ? delimiter : ''} ${templateTs1('crewlineInlineListConjunctionAnd')} `;
}

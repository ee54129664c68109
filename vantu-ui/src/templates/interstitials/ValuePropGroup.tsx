import type { ComponentProps } from 'react';
import { Card } from '../../molecules/cards/Card';
import type { ColorKey } from '../../theme/colors';
import { ValuePropGroupItem, type ValuePropItem } from './ValuePropGroupItem';

interface ValuePropGroupProps extends Omit<ComponentProps<typeof Card>, 'children'> {
  items?: readonly ValuePropItem[];
  backgroundColor?: ColorKey;
}

/** What speaks for an offer, one below the other. */
export function ValuePropGroup(props: ValuePropGroupProps) {
  const { items = [], backgroundColor = 'backgroundPrimary', testID, ...card } = props;
  return (
    <Card
      {...card}
      testID={testID}
      variant="flat"
      marginBottom="none"
      marginHorizontal="m"
      paddingVertical="mega"
      gap="l"
      backgroundColor={backgroundColor}
    >
      {items.map((item) => (
        <ValuePropGroupItem key={item.id} {...item} testID={`${testID}-item-${item.id}`} />
      ))}
    </Card>
  );
}

import type { ComponentProps } from 'react';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { CircleWell, type CircleWellSize } from '../../molecules/CircleWell';
import { Card } from '../../molecules/cards/Card';
import { useProductContext } from '../../organisms/interstitial/ProductProvider';
import type { ColorKey } from '../../theme/colors';
import type { IconSize } from '../../theme/iconSizes';

export interface ValuePropItem {
  id: string;
  title: string;
  subtitle?: string;
  icon?: {
    name: IconName;
    color?: ColorKey;
    size?: IconSize;
    /** Puts the icon in a well of this colour. */
    wellColor?: ColorKey;
    wellSize?: CircleWellSize;
  };
}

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

type ValuePropGroupItemProps = ValuePropItem & { testID?: string };

/** One thing that speaks for an offer. */
export function ValuePropGroupItem({ title, subtitle, icon, testID }: ValuePropGroupItemProps) {
  const product = useProductContext();
  const drawing = icon ? (
    <VANTUIcon
      name={icon.name}
      color={icon.color}
      size={icon.size ?? 'xxl'}
      product={product}
      testID={`${testID}-icon`}
    />
  ) : null;
  return (
    <Box
      justifyContent="space-between"
      alignItems="center"
      gap="s"
      marginHorizontal="jumbo"
      marginBottom="s"
      testID={testID}
    >
      {icon?.wellColor ? (
        <CircleWell size={icon.wellSize} color={icon.wellColor} testID={`${testID}-icon-well`}>
          {drawing}
        </CircleWell>
      ) : (
        drawing
      )}
      <Text variant="title-m-bold-corvel" textAlign="center">
        {title}
      </Text>
      {subtitle ? (
        <Text variant="title-s-regular" color="contentTertiary" textAlign="center">
          {subtitle}
        </Text>
      ) : null}
    </Box>
  );
}

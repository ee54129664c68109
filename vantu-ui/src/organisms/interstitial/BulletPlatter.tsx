/*
 * Draws a flat card with one cell per item, each with a title and, if given, a subtitle and an
 * icon. The product is read once from the context and handed to the icons, so the platter has to
 * stand inside a `ProductProvider` even when no item has an icon. An item's `testID` names its
 * cell and, with a suffix, its icon and the well.
 */
import type { ComponentProps, ReactNode } from 'react';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { CircleWell, type CircleWellSize } from '../../molecules/CircleWell';
import { Card } from '../../molecules/cards/Card';
import { SmallCell } from '../../molecules/cells/baseCells';
import type { ColorKey } from '../../theme/colors';
import type { IconSize } from '../../theme/iconSizes';
import type { ProductName } from '../../theme/productNames';
import { useProductContext } from './ProductProvider';

interface BulletIconProps {
  name: IconName;
  /** The product's own colour when absent. */
  color?: ColorKey;
  size?: IconSize;
  /** Puts the icon in a well of this colour. */
  wellColor?: ColorKey;
  /**
   * Has no effect without `wellColor`, since only that brings the well.
   */
  wellSize?: CircleWellSize;
}

export interface BulletPlatterItem {
  /**
   * The React key, so it must be unique within `items`.
   */
  id: string;
  testID: string;
  title: ReactNode;
  subtitle?: ReactNode;
  icon?: BulletIconProps;
}

type CardProps = Omit<ComponentProps<typeof Card>, 'children'>;

export interface BulletPlatterProps extends CardProps {
  items: readonly BulletPlatterItem[];
  cellBorderColor?: ColorKey;
}

/** What an offer brings, a line each. */
export function BulletPlatter({ items, cellBorderColor, ...card }: BulletPlatterProps) {
  const product = useProductContext();
  // `card` is spread last, so a caller's margins, padding or variant replace the defaults. A
  // string goes to the cell's label prop and a node to its column prop. The line parts neighbours
  // only: of three items, those at 0 and 1 get it and the one at 2 doesn't.
  return (
    <Card marginHorizontal="m" marginVertical="l" variant="flat" paddingVertical="tiny" {...card}>
      {items.map(({ id, testID, title, subtitle, icon }, index) => (
        <SmallCell
          key={id}
          variant="smallPadded"
          chevron={false}
          multilinePrimaryLabel
          multilineSecondaryLabel
          {...(typeof title === 'string'
            ? { leftColumnPrimaryLabel: title }
            : { LeftColumnPrimary: title })}
          {...(typeof subtitle === 'string'
            ? { leftColumnSecondaryLabel: subtitle }
            : { LeftColumnSecondary: subtitle })}
          LeftmostColumn={
            icon ? <BulletIcon {...icon} product={product} testID={testID} /> : undefined
          }
          borderBottom={index < items.length - 1}
          borderBottomColor={cellBorderColor}
          testID={testID}
        />
      ))}
    </Card>
  );
}

function BulletIcon(props: BulletIconProps & { product: ProductName; testID: string }) {
  const { name, color, size = 'sxl', wellColor, wellSize, product, testID } = props;
  const icon = (
    <VANTUIcon name={name} size={size} color={color} product={product} testID={`${testID}-icon`} />
  );
  if (!wellColor) return icon;
  return (
    <CircleWell size={wellSize} color={wellColor} testID={`${testID}-icon-well`}>
      {icon}
    </CircleWell>
  );
}

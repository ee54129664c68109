import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { DiscoverMoreLook } from './DiscoverMoreItem';

type DiscoverMoreIconProps = Pick<DiscoverMoreLook, 'iconName' | 'product' | 'testID'>;

/** Credit builder has one dark shade only. */
const darkShadeOf = (product: ProductName) => (product === 'CreditBuilder' ? 'ExtraDark' : 'Dark');

export const DiscoverMoreIcon = ({ iconName, product, testID }: DiscoverMoreIconProps) => (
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

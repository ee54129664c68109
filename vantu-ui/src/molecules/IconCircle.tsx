/*
 * Sets an icon of the fixed size `huge` in a `CircleWell`, filled with `circleColor` or else with
 * a colour key derived from the product.
 */
import { VANTUIcon, type VANTUIconProps } from '../atoms/VANTUIcon';
import type { ColorKey } from '../theme/colors';
import { getProductColor } from '../theme/getProductColor';
import { CircleWell } from './CircleWell';

export interface IconCircleProps extends Omit<VANTUIconProps, 'size'> {
  /** The product's own colour when absent. */
  circleColor?: ColorKey;
  /**
   * Without it the well gets no `border`, and its width of 1 doesn't count.
   */
  circleBorderColor?: ColorKey;
}

/** The picture of a page that says how something ended. */
export function IconCircle(props: IconCircleProps) {
  // `product` is taken out and then handed on, so the icon and the well share the `Brand`
  // fallback.
  const { product = 'Brand', circleColor, circleBorderColor, ...icon } = props;
  return (
    <CircleWell
      size="ending"
      color={circleColor ?? getProductColor({ product, variant: 'ExtraDark' }).themeColorKey}
      border={circleBorderColor && { borderColor: circleBorderColor }}
      borderWidth={1}
    >
      <VANTUIcon {...icon} product={product} size="huge" />
    </CircleWell>
  );
}

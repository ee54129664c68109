import { VANTUIcon, type VANTUIconProps } from '../atoms/VANTUIcon';
import { getProductColor } from '../theme/getProductColor';
import { CircleWell } from './CircleWell';

/** The picture of a page that says how something ended. */
export const IconCircle = ({ product = 'Brand', ...icon }: Omit<VANTUIconProps, 'size'>) => (
  <CircleWell
    size="ending"
    color={getProductColor({ product, variant: 'ExtraDark' }).themeColorKey}
  >
    <VANTUIcon {...icon} product={product} size="huge" />
  </CircleWell>
);

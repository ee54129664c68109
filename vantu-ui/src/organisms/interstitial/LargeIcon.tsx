/*
 * Draws one icon in a circle, with the product from the context, inside a box that places it; it
 * needs a `ProductProvider` above.
 */
import { Box, type BoxProps } from '../../atoms/Box';
import type { IconName } from '../../icons/icons';
import { IconCircle } from '../../molecules/IconCircle';
import type { ColorKey } from '../../theme/colors';
import { useProductContext } from './ProductProvider';

export interface LargeIconProps extends BoxProps {
  name: IconName;
  /**
   * When false, `alignItems` is left unset.
   */
  alignCenter?: boolean;
  /** The product's own colour when absent. */
  color?: ColorKey;
  /**
   * The height of the box around the circle, not of the circle.
   */
  containerHeight?: number;
}

/** The picture of a page that has no illustration. */
export function LargeIcon(props: LargeIconProps) {
  const { name, alignCenter = true, color, containerHeight, testID, ...rest } = props;
  const product = useProductContext();
  return (
    <Box
      justifyContent="center"
      alignItems={alignCenter ? 'center' : undefined}
      height={containerHeight}
      {...rest}
    >
      <IconCircle name={name} color={color} product={product} testID={testID} />
    </Box>
  );
}

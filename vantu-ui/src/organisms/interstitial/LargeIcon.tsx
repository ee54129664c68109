import { Box, type BoxProps } from '../../atoms/Box';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import { useProductContext } from './ProductProvider';

export interface LargeIconProps extends BoxProps {
  name: IconName;
  alignCenter?: boolean;
  /** The product's own colour when absent. */
  color?: ColorKey;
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
      <VANTUIcon
        name={name}
        size="_interstitialIcon"
        color={color}
        product={product}
        testID={testID}
      />
    </Box>
  );
}

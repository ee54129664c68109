import { createContext, useContext } from 'react';
import type { IconName } from '../icons/icons';
import { useDrawing } from '../icons/useDrawing';
import type { ColorKey } from '../theme/colors';
import { getProductColor } from '../theme/getProductColor';
import type { IconSize } from '../theme/iconSizes';
import type { ProductName } from '../theme/productNames';
import { useDesignTheme } from '../theme/useDesignTheme';
import { Box } from './Box';

/** How wide the round well around an icon is. */
export const WellSideContext = createContext(Number.POSITIVE_INFINITY);

/** An icon in a well keeps clear of its rim, whichever size it was given. */
const SHARE_OF_WELL = 2 / 3;

export interface VANTUIconProps {
  name: IconName;
  size?: IconSize;
  color?: ColorKey;
  /** Whose primary colour the icon takes when it is given none. */
  product?: ProductName;
  testID?: string;
}

export function VANTUIcon(props: VANTUIconProps) {
  const { name, size = 'default', color, product = 'Brand', testID } = props;
  const { colors, iconSize } = useDesignTheme();
  const mostSide = useContext(WellSideContext) * SHARE_OF_WELL;
  const wanted = iconSize[size] ?? iconSize.default;
  const width = Math.min(wanted.width, mostSide);
  const height = Math.min(wanted.height, mostSide);
  const Drawing = useDrawing(name);
  if (!Drawing) return <Box width={width} height={height} testID={testID} />;
  const key = color || getProductColor({ product, variant: 'Primary' }).themeColorKey;
  return <Drawing width={width} height={height} color={colors[key]} testID={testID} />;
}

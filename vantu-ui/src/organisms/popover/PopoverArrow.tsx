import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { ARROW_HEIGHT } from './placePopover';
import type { PopoverArrowProps } from './popoverArrowProps';

/** The arrow takes its colour from a gradient as wide as the card, so that it looks cut from it. */
export const PopoverArrow = ({ path, width, colors: [from, to] }: PopoverArrowProps) => (
  <Svg width={width} height={ARROW_HEIGHT}>
    <Defs>
      <LinearGradient id="popoverArrow" gradientUnits="userSpaceOnUse" x1={0} x2={width}>
        <Stop offset={0} stopColor={from} />
        <Stop offset={1} stopColor={to} />
      </LinearGradient>
    </Defs>
    <Path d={path} fill="url(#popoverArrow)" />
  </Svg>
);

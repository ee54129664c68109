/*
 * Draws one path over the whole window and leaves a rectangle open where the measured element is.
 * The container fills its parent, so a press in the opening calls onPress too unless something
 * above takes it.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PressableContainer } from '../../atoms/PressableContainer';
import { ShapesView } from '../../icons/ShapesView';
import { getKitString } from '../../strings/getKitString';
import type { Measurements } from './popoverTypes';

interface ChildMaskProps {
  childMeasurements: Measurements;
  topInset: number;
  maskColor: string;
  onPress: () => void;
}

/** Shades the page but for the element that the popover points at. */
export function ChildMask({ childMeasurements, topInset, maskColor, onPress }: ChildMaskProps) {
  const window = useWindowDimensions();
  const { x, y, width, height } = childMeasurements;
  const page = `M0 0H${window.width}V${window.height}H0Z`;
  // Inside the page's outline the even-odd rule leaves this unfilled. An element of 50 by 30 at
  // 20, 100 with an inset of 40 gives M20 60h50v30h-50Z.
  const hole = `M${x} ${y - topInset}h${width}v${height}h${-width}Z`;
  return (
    <PressableContainer
      onPress={onPress}
      accessibilityLabel={getKitString('backdrop')}
      style={StyleSheet.absoluteFill}
      testID="popover-mask"
    >
      <ShapesView
        shapes={[['path', { d: page + hole, fillRule: 'evenodd' }]]}
        width={window.width}
        height={window.height}
        viewBox={`0 0 ${window.width} ${window.height}`}
        color={maskColor}
        fillOpacity={1}
        strokeWidth={0}
      />
    </PressableContainer>
  );
}

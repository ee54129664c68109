import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';

/** A chart is as wide as the screen, or as the card that holds it. */
export function useChartWidth(widest?: number) {
  const { width: windowWidth } = useThemedWindowDimensions();
  const [room, setRoom] = useState(0);
  return {
    chartWidth: Math.min(room, widest ?? windowWidth),
    measureRoom: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
  };
}
